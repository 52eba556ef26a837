namespace Torvel;

// Remaining times as the player reads them.
public sealed partial class MainManager
{
    /// <summary>One rounded number of days, hours or minutes. Exactly one day still reads as 24 hours.</summary>
    public string GetTimerString(TimeSpan span) =>
        span switch
        {
            { TotalDays: > 1 } => Localization.GetEntryWithParams(Entries.TimerDays, (int)Math.Round(span.TotalDays)),
            { TotalHours: > 1 } => Localization.GetEntryWithParams(
                Entries.TimerHours,
                (int)Math.Round(span.TotalHours)
            ),
            _ => Localization.GetEntryWithParams(Entries.TimerMinutes, (int)Math.Ceiling(span.TotalMinutes)),
        };

    /// <summary>As 00:07:42. Days count as hours, and a time that is over reads as zero.</summary>
    public string GetClockString(TimeSpan span) =>
        span < TimeSpan.Zero ? "00:00:00" : $"{(int)span.TotalHours:00}:{span.Minutes:00}:{span.Seconds:00}";

    /// <summary>Hours, minutes and seconds, without the leading units that are zero. Nothing calls it.</summary>
    public string GetCompactTimerString(TimeSpan span) =>
        span switch
        {
            { TotalHours: >= 1 } => Localization.GetEntryWithParams(
                Entries.TimerCompactHoursMinutesSeconds,
                (int)span.TotalHours,
                span.Minutes,
                span.Seconds
            ),
            { TotalMinutes: >= 1 } => Localization.GetEntryWithParams(
                Entries.TimerCompactMinutesSeconds,
                span.Minutes,
                span.Seconds
            ),
            _ => Localization.GetEntryWithParams(Entries.TimerCompactSeconds, span.Seconds),
        };
}
