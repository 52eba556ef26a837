using System.Globalization;

namespace Torvel;

/// <summary>The short form in which all screens show big numbers.</summary>
public static class NumberDisplay
{
    private const int GroupLength = 3;
    private const int UsualDigits = 128;

    /// <summary>1234 becomes "1.23K". Decimals are cut, never rounded, and a first decimal of 0 hides both.</summary>
    /// <param name="value">Not negative.</param>
    /// <param name="suffixes">Thousands first. Numbers beyond the last one keep it and grow longer.</param>
    /// <param name="roughly">Keeps one decimal after a single digit and none after more: "1.2K", "12K".</param>
    public static string Shorten(BigInteger value, IReadOnlyList<string> suffixes, bool roughly = false)
    {
        // Every hit asks for this, so the digits stay on the stack.
        Span<char> buffer = stackalloc char[UsualDigits];
        var digits = value.TryFormat(buffer, out var length, provider: CultureInfo.InvariantCulture)
            ? buffer[..length]
            : value.ToString(CultureInfo.InvariantCulture).AsSpan();
        if (digits.Length <= GroupLength)
            return digits.ToString();

        var groupsCut = Math.Min((digits.Length - 1) / GroupLength, suffixes.Count);
        var leadLength = digits.Length - GroupLength * groupsCut;
        var lead = digits[..leadLength];
        var decimals = digits.Slice(leadLength, roughly ? 1 : 2);
        var suffix = suffixes[groupsCut - 1];
        return decimals[0] == '0' || (roughly && leadLength > 1)
            ? $"{lead}{suffix}"
            : $"{lead}.{decimals.TrimEnd('0')}{suffix}";
    }
}
