namespace Torvel;

/// <summary>The treasures that the horse brings while nobody watches.</summary>
internal static class OfflineIncome
{
    /// <param name="since">The last income.</param>
    /// <param name="now">The end of the absence; a clock set back earns nothing.</param>
    /// <param name="interval">Seconds for one treasure.</param>
    /// <param name="speedUp">The time of a speed-up, which earns a second share; null without one.</param>
    /// <param name="room">What the chest still takes; below 0 in a doubled one.</param>
    public static int Treasures(
        DateTime since,
        DateTime now,
        float interval,
        (DateTime Start, DateTime End)? speedUp,
        int room
    )
    {
        var away = Math.Max((now - since).TotalSeconds, 0);
        var boosted = speedUp is var (start, end) ? (end - (start > since ? start : since)).TotalSeconds : 0;
        var earned = Math.Floor(away / interval) + Math.Floor(Math.Clamp(boosted, 0, away) / interval);
        return (int)Math.Clamp(earned, 0, Math.Max(room, 0));
    }
}
