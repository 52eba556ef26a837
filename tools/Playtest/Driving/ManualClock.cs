namespace Torvel.Driving;

/// <summary>A clock that moves only when it is told to.</summary>
public sealed class ManualClock : TimeProvider
{
    /// <summary>A Monday morning, far from midnight, unless it is set.</summary>
    public DateTime UtcNow { get; set; } = new(2026, 3, 2, 10, 0, 0, DateTimeKind.Utc);

    /// <summary>The player's time zone.</summary>
    public TimeZoneInfo Zone { get; set; } = TimeZoneInfo.Utc;

    public override TimeZoneInfo LocalTimeZone => Zone;

    public override DateTimeOffset GetUtcNow() => new(UtcNow.Ticks, TimeSpan.Zero);

    /// <summary>A negative span sets the clock back.</summary>
    public void Advance(TimeSpan span) => UtcNow += span;
}
