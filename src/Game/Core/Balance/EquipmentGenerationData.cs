using System.Text.Json.Nodes;

namespace Torvel;

/// <summary>The descriptions from which the catalogues of swords, rings and armors are made.</summary>
public sealed class EquipmentGenerationData(JsonField json)
{
    public JsonArray SwordsJSONArray { get; } = json["swords"].AsArray();
    public JsonArray RingsJSONArray { get; } = json["rings"].AsArray();
    public JsonObject ArmorJSON { get; } = json["armor"].AsObject();
}
