/*
 * Keeps a row of texts and a position in it, saves both as numbers, and fetches the text when the
 * base class asks for it.
 */
using System.Text.Json.Nodes;

namespace Torvel;

/// <summary>A name from a numbered row of texts, such as those of the rings.</summary>
public sealed class IndexedEntryNameData : AbstractNameData
{
    private IndexedEntries entry;
    private int index;

    public IndexedEntryNameData(IndexedEntries newEntry, int newIndex) => (entry, index) = (newEntry, newIndex);

    public IndexedEntryNameData(JsonField json) => LoadJSON(json);

    public override JsonObject GetJSON() => new() { ["e"] = (int)entry, ["i"] = index };

    public override IndexedEntryNameData Copy() => new(entry, index);

    protected override string BuildName() => Localization.GetIndexedEntry(entry, index);

    /// <summary>
    /// Only the row is checked against its enumeration; the index is taken as read.
    /// </summary>
    protected override void Read(JsonField json) =>
        (entry, index) = (json["e"].AsNumbered<IndexedEntries>(), json["i"].AsInt());
}
