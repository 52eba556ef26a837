using System.Globalization;

namespace Torvel;

/// <summary>The short form in which all screens show big numbers.</summary>
public static class NumberDisplay
{
    private const int GroupLength = 3;

    /// <summary>1234 becomes "1.23K". Decimals are cut, never rounded, and a first decimal of 0 hides both.</summary>
    /// <param name="value">Not negative.</param>
    /// <param name="suffixes">Thousands first. Numbers beyond the last one keep it and grow longer.</param>
    public static string Shorten(BigInteger value, IReadOnlyList<string> suffixes)
    {
        var digits = value.ToString(CultureInfo.InvariantCulture);
        if (digits.Length <= GroupLength)
            return digits;

        var groupsCut = Math.Min((digits.Length - 1) / GroupLength, suffixes.Count);
        var leadLength = digits.Length - GroupLength * groupsCut;
        var lead = digits.AsSpan(0, leadLength);
        var decimals = digits.AsSpan(leadLength, 2);
        var suffix = suffixes[groupsCut - 1];
        return decimals[0] == '0' ? $"{lead}{suffix}" : $"{lead}.{decimals.TrimEnd('0')}{suffix}";
    }
}
