namespace Torvel.Playtest;

/// <summary>How somebody plays.</summary>
/// <param name="Name">As given on the command line.</param>
/// <param name="TapsPerSecond">The pace in a fight.</param>
/// <param name="SessionMinutes">The minutes of play before the game is closed.</param>
/// <param name="SessionHours">The hours of the day at which the game is started.</param>
/// <param name="IsEager">Watches every video on offer and spurs the treasure horse.</param>
internal sealed record Habit(string Name, int TapsPerSecond, int SessionMinutes, int[] SessionHours, bool IsEager)
{
    public static IReadOnlyList<Habit> All { get; } =
    [new("casual", 4, 10, [8, 12, 18, 22], IsEager: false), new("keen", 7, 30, [7, 12, 17, 21], IsEager: true)];

    public DateTime NextSessionAfter(DateTime now) =>
        SessionHours.Append(24 + SessionHours[0]).Select(hour => now.Date.AddHours(hour)).First(start => start > now);
}
