namespace Torvel.Playtest;

/// <summary>Where a run ends, as a line of the timeline.</summary>
internal static class Goal
{
    /// <summary>
    /// "kingdom1" is the first kingdom's end, "world3" the third world's start, "end" the fall of the last world's last
    /// mega-boss. Null for anything else.
    /// </summary>
    public static string? Parse(string text) =>
        text == "end" ? Timeline.End
        : NumberAfter("kingdom", text) is > 0 and var kingdom ? Timeline.KingdomDone(kingdom)
        : NumberAfter("world", text) is > 1 and var world ? Timeline.World(world)
        : null;

    private static int NumberAfter(string word, string text) =>
        text.StartsWith(word, StringComparison.Ordinal) && int.TryParse(text[word.Length..], out var number)
            ? number
            : 0;
}
