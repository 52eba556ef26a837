namespace Torvel.Engine.Tests;

/// <summary>A clock that stands still until it is set, in a zone two hours ahead of UTC.</summary>
public sealed class ManualClock : TimeProvider
{
    public DateTime Now { get; set; } = new(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc);

    public override TimeZoneInfo LocalTimeZone { get; } =
        TimeZoneInfo.CreateCustomTimeZone("Ahead", TimeSpan.FromHours(2), null, null);

    public override DateTimeOffset GetUtcNow() => Now;
}
