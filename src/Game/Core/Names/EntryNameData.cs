/*
 * Saves a fixed text's number under "e" and looks the text up again whenever the base class needs
 * the name built.
 */
using System.Text.Json.Nodes;

namespace Torvel;

/// <summary>A name that is one of the fixed texts.</summary>
public sealed class EntryNameData : AbstractNameData
{
    private Entries entry;

    public EntryNameData(Entries newEntry) => entry = newEntry;

    public EntryNameData(JsonField json) => LoadJSON(json);

    public override JsonObject GetJSON() => new() { ["e"] = (int)entry };

    public override EntryNameData Copy() => new(entry);

    protected override string BuildName() => Localization.GetEntry(entry);

    /// <summary>
    /// A number that is no member of Entries throws here.
    /// </summary>
    protected override void Read(JsonField json) => entry = json["e"].AsNumbered<Entries>();
}
