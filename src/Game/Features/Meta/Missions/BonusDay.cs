namespace Torvel;

/// <summary>One collection of the daily bonus.</summary>
/// <param name="Date">The local day that it uses up.</param>
/// <param name="Day">Its place on the strip, from 1.</param>
/// <param name="Run">How many days in a row have been collected with it.</param>
public readonly record struct BonusDay(DateTime Date, int Day, int Run)
{
    public const int StripLength = 7;

    private const int LongestRun = 1_000_000_000;

    public DateTime NextDate => Date.AddDays(1);

    /// <summary>
    /// The collection that follows this one. It is never dated before the next day, so a clock that is set back under
    /// a waiting bonus can't have that day paid twice.
    /// </summary>
    public BonusDay Next(DateTime today, bool wasCollected)
    {
        var date = today > NextDate ? today : NextDate;
        return wasCollected && date == NextDate
            ? new BonusDay(date, Math.Min(Day + 1, StripLength), Math.Min(Run + 1, LongestRun))
            : new BonusDay(date, 1, 1);
    }
}
