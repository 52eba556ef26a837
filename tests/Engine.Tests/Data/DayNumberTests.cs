/*
 * Checks DayNumber, which turns dates into day counts and back. Day zero lies in 1899, and 36526
 * is the first day of 2000.
 */
namespace Torvel.Engine.Tests;

public sealed class DayNumberTests
{
    [Test]
    public void Dates_survive_as_they_stand_and_come_back_as_utc()
    {
        // The local time must come back with the same ticks, marked as UTC but not shifted by a
        // time zone.
        var date = new DateTime(2030, 5, 1, 13, 14, 15, 678, DateTimeKind.Local);
        var read = DayNumber.ToDate(DayNumber.From(date));

        Assert.That((read.Ticks, read.Kind), Is.EqualTo((date.Ticks, DateTimeKind.Utc)));
        Assert.That(DayNumber.ToDate(DayNumber.From(DateTime.MaxValue)), Is.EqualTo(DateTime.MaxValue));
        Assert.That(DayNumber.From(DateTime.MinValue.AddDays(2)), Is.Zero);
    }

    /// <summary>
    /// Numbers out of range stop at the years 100 and 9999, and NaN reads as day zero.
    /// </summary>
    [TestCase(36526.5, 2000)]
    [TestCase(1e300, 9999)]
    [TestCase(double.NegativeInfinity, 100)]
    [TestCase(double.NaN, 1899)]
    public void Every_number_reads_as_a_date(double number, int year) =>
        Assert.That(DayNumber.ToDate(number).Year, Is.EqualTo(year));
}
