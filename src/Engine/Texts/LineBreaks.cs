namespace Torvel.Engine;

/// <summary>Where a line may be wrapped.</summary>
internal static class LineBreaks
{
    private const string NeverFirst = "，。、；：！？）》〉」』】〕”’…～％,.;:!?)]%";
    private const string NeverLast = "（《〈「『【〔“‘([+";

    /// <summary>Blanks at a wrap belong to neither line.</summary>
    public static bool IsBlank(int codePoint) => codePoint is ' ' or '\u3000';

    /// <summary>A line may end after blanks, after a hyphen in a word, and beside any Chinese character.</summary>
    public static bool AllowedBetween(int before, int after)
    {
        if (IsBlank(after) || IsOneOf(NeverFirst, after))
            return false;
        if (IsBlank(before))
            return true;
        if (before == '-' && after <= char.MaxValue && char.IsLetter((char)after))
            return true;
        return (IsWide(before) || IsWide(after)) && !IsOneOf(NeverLast, before);
    }

    private static bool IsWide(int codePoint) =>
        codePoint is >= 0x2E80 and <= 0x9FFF or >= 0xF900 and <= 0xFAFF or >= 0xFF00 and <= 0xFFEF or >= 0x20000;

    private static bool IsOneOf(string characters, int codePoint) =>
        codePoint <= char.MaxValue && characters.Contains((char)codePoint);
}
