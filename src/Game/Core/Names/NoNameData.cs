using System.Text.Json.Nodes;

namespace Torvel;

/// <summary>The empty name of an armor that an old save still holds among its equipment.</summary>
public sealed class NoNameData : AbstractNameData
{
    public override JsonObject GetJSON() => [];

    public override NoNameData Copy() => new();

    protected override string BuildName() => "";

    protected override void Read(JsonField json) { }
}
