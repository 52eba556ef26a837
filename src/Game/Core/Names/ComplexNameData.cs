using System.Text.Json.Nodes;

namespace Torvel;

/// <summary>A name put together from word lists, and kept as the places of its words.</summary>
public abstract class ComplexNameData(List<int> newIndexesList) : AbstractNameData
{
    protected List<int> IndexesList { get; private set; } = newIndexesList;

    public override JsonObject GetJSON() =>
        new() { ["i"] = new JsonArray([.. IndexesList.Select(index => (JsonNode)index)]) };

    /// <summary>Whether a name can be built from these indexes.</summary>
    protected abstract bool Accepts(List<int> indexes);

    protected override void Read(JsonField json)
    {
        var indexes = json["i"].AsList(index => index.AsInt());
        IndexesList = Accepts(indexes) ? indexes : throw json["i"].Expected("the words of a name");
    }

    protected string Word(ComplexEntries list, int place) =>
        Localization.GetComplexEntryByIndex(list, IndexesList[place]);
}
