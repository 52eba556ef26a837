using System.Text.Json.Nodes;

namespace Torvel;

/// <summary>What the shop's table says of the two damage boosters.</summary>
public sealed class IAPDamageMonetizationData(JsonObject json)
{
    public TimeSpan ShortDuration { get; } = TimeSpan.FromMinutes(MonetizationJson.Number(json["sd"]));
    public TimeSpan LongDuration { get; } = TimeSpan.FromDays(MonetizationJson.Number(json["ld"]));
    public int CommonDamageMultiplier { get; } = (int)MonetizationJson.Number(json["mu"]);

    public override string ToString() =>
        $"[IAPDamageMonetizationData: ShortDuration={ShortDuration}, LongDuration={LongDuration}, "
        + $"CommonDamageMultiplier={CommonDamageMultiplier}]";
}
