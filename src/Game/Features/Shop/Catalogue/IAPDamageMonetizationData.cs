using System.Text.Json.Nodes;

namespace Torvel;

/// <summary>What the shop's table says of the two damage boosters.</summary>
public sealed class IAPDamageMonetizationData(JsonObject json)
{
    private const int LongestDays = 3650;

    public TimeSpan ShortDuration { get; } = TimeSpan.FromMinutes(MonetizationJson.Number(json["sd"]));
    public TimeSpan LongDuration { get; } = TimeSpan.FromDays(MonetizationJson.Number(json["ld"]));
    public int CommonDamageMultiplier { get; } = (int)MonetizationJson.Number(json["mu"]);

    /// <summary>A purchase adds them to a date, which must stay within the calendar.</summary>
    public bool HasSoundDurations =>
        ShortDuration.TotalDays is >= 0 and <= LongestDays && LongDuration.TotalDays is >= 0 and <= LongestDays;

    public override string ToString() =>
        $"[IAPDamageMonetizationData: ShortDuration={ShortDuration}, LongDuration={LongDuration}, "
        + $"CommonDamageMultiplier={CommonDamageMultiplier}]";
}
