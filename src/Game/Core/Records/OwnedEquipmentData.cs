/*
 * Ties a piece of equipment to the date it was acquired, and carries both to and from the save.
 */
using System.Text.Json.Nodes;

namespace Torvel;

/// <summary>A sword or ring that the player owns.</summary>
public sealed class OwnedEquipmentData(DateTime newOwnedDate, EquipmentData newData) : IDuplicatable<OwnedEquipmentData>
{
    public OwnedEquipmentData(JsonField json)
        : this(json["od"].AsDate(), new EquipmentData(json["d"])) { }

    public DateTime OwnedDate { get; } = newOwnedDate;
    public EquipmentData Data { get; } = newData;

    public JsonObject GetSerializedJSON() =>
        new() { ["od"] = DayNumber.From(OwnedDate), ["d"] = Data.GetSerializedJSON() };

    /// <summary>
    /// The equipment goes through its own Copy, while the date is a plain value and needs no such
    /// step.
    /// </summary>
    public OwnedEquipmentData Copy() => new(OwnedDate, Data.Copy());
}
