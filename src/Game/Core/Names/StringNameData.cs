using System.Text.Json.Nodes;

namespace Torvel;

/// <summary>A name whose key comes from the balance table.</summary>
public class StringNameData(string newID) : AbstractNameData
{
    public StringNameData(JsonField json)
        : this(json["i"].AsText()) { }

    /// <summary>The key among the free texts.</summary>
    public string ID { get; private set; } = newID;

    public override JsonObject GetJSON() => new() { ["i"] = ID };

    public override StringNameData Copy() => new(ID);

    protected override string BuildName() => Localization.GetStringEntry(ID);

    protected override void Read(JsonField json) => ID = json["i"].AsText();
}
