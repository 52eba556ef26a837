namespace Torvel.Engine;

/// <summary>Dates as they are saved: days since 30 December 1899, exact to the millisecond, without a time zone.</summary>
public static class DayNumber
{
    private static readonly DateTime Earliest = new(100, 1, 1, 0, 0, 0, DateTimeKind.Utc);
    private static readonly double First = Earliest.ToOADate();
    private static readonly double Last = DateTime.MaxValue.ToOADate();

    /// <summary>The number of a date as it stands, whatever its kind. Dates before the year 100 have none and give 0.</summary>
    public static double From(DateTime date) => date < Earliest ? 0 : date.ToOADate();

    /// <summary>The date of a number, as UTC. One out of range gives the nearest date; not-a-number counts as 0.</summary>
    public static DateTime ToDate(double number)
    {
        var date =
            number >= Last
                ? DateTime.MaxValue
                : DateTime.FromOADate(double.IsNaN(number) ? 0 : Math.Max(number, First));
        return DateTime.SpecifyKind(date, DateTimeKind.Utc);
    }
}
