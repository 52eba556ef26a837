using System.Diagnostics;

namespace Torvel;

/// <summary>
/// Arithmetic between the big integers that hold all amounts and the floats that hold all factors, and a few helpers
/// for lists and texts.
/// </summary>
public static class Utils
{
    /// <summary>Factors count in thousandths: a big integer never becomes a floating-point number.</summary>
    private const int Thousandths = 1000;

    private const int IntLimit = 999_999_999;
    private const long LongLimit = 999_999_999_999_999_999;

    /// <summary>The factor keeps three decimals and is at most 2,147,483.647; the result is truncated.</summary>
    public static BigInteger MultiplyBigIntegerByFloat(BigInteger a, float b) =>
        TakeThousandths(a, (int)Math.Round(b * Thousandths));

    /// <summary>Can differ from the float form by a thousandth of <paramref name="a"/>.</summary>
    public static BigInteger MultiplyBigIntegerByDouble(BigInteger a, double b) =>
        TakeThousandths(a, (int)Math.Round(b * Thousandths));

    /// <summary>A fraction cut to three decimals, not a percentage: 1 means equal, and it can exceed 1.</summary>
    public static float GetBigIntegerPercentage(BigInteger maxValue, BigInteger currentValue)
    {
        if (maxValue.IsZero)
            return 0;

        var count =
            IsNarrow(currentValue) && IsNarrow(maxValue)
                ? long.CreateSaturating(
                    Int128.CreateTruncating(currentValue) * Thousandths / Int128.CreateTruncating(maxValue)
                )
                : long.CreateSaturating(currentValue * Thousandths / maxValue);
        return (float)count / Thousandths;
    }

    /// <summary>For bonuses, most of which are 0: adding even that would make a new big number.</summary>
    public static BigInteger Sum(params ReadOnlySpan<BigInteger> terms)
    {
        var sum = BigInteger.Zero;
        foreach (var term in terms)
        {
            if (!term.IsZero)
                sum = sum.IsZero ? term : sum + term;
        }
        return sum;
    }

    /// <summary>Includes both ends.</summary>
    public static BigInteger GetRandom(BigInteger startValue, BigInteger endValue) =>
        startValue + MultiplyBigIntegerByFloat(endValue - startValue, Chance.Value());

    /// <summary>Unlike <see cref="Math.Clamp(int, int, int)"/> it takes crossed bounds: the upper one wins.</summary>
    public static T Clamp<T>(T currentValue, T minValue, T maxValue)
        where T : IComparisonOperators<T, T, bool>
    {
        var raised = currentValue < minValue ? minValue : currentValue;
        return raised > maxValue ? maxValue : raised;
    }

    /// <summary>Clamps to nine digits.</summary>
    public static int ConvertBigIntegerToInt(BigInteger value) =>
        Math.Clamp(int.CreateSaturating(value), -IntLimit, IntLimit);

    /// <summary>Clamps to eighteen digits.</summary>
    public static long ConvertBigIntegerToLong(BigInteger value) =>
        Math.Clamp(long.CreateSaturating(value), -LongLimit, LongLimit);

    public static ulong ConvertBigIntegerToUlong(BigInteger value) => ulong.CreateSaturating(value);

    /// <summary>-1, 0 or 1; a difference of exactly <paramref name="e"/> counts as equal.</summary>
    public static int CompareFloatApprox(float a, float b, float e) => SignBeyond(a - b, e);

    /// <inheritdoc cref="CompareFloatApprox"/>
    public static int CompareDoubleApprox(double a, double b, double e) => SignBeyond(a - b, e);

    /// <summary>The entry at <paramref name="index"/>, or the nearest one that exists.</summary>
    public static T AtClamped<T>(this IReadOnlyList<T> list, int index) => list[Clamp(index, 0, list.Count - 1)];

    /// <summary>An entry drawn evenly from a list that isn't empty.</summary>
    public static T AnyOne<T>(this IReadOnlyList<T> list) => list[Chance.Range(0, list.Count)];

    public static void ShuffleList<T>(IList<T> list)
    {
        for (var i = list.Count - 1; i >= 0; i--)
        {
            var other = Chance.Range(0, i + 1);
            (list[i], list[other]) = (list[other], list[i]);
        }
    }

    /// <summary>Nothing calls it.</summary>
    public static string TruncateString(string targetString, int maxLength) =>
        targetString.Length > maxLength ? targetString[..maxLength] : targetString;

    /// <summary>How long the callback takes, in ticks of the stopwatch. Nothing calls it.</summary>
    public static long GetCallbackTicks(Action callback)
    {
        var stopwatch = Stopwatch.StartNew();
        callback();
        return stopwatch.ElapsedTicks;
    }

    /// <summary>Nothing calls it.</summary>
    public static string PrintList<T>(IReadOnlyCollection<T>? list) =>
        list == null ? "list : null" : $"list: [{string.Join(',', list)}{(list.Count > 0 ? "]" : "")}";

    public static string PrintDictionary<TKey, TValue>(IReadOnlyDictionary<TKey, TValue>? map)
    {
        if (map == null)
            return "dict : null";

        var entries = map.Select(entry => $"{{{entry.Key}:{entry.Value}}}");
        return "dict: {" + string.Join(',', entries) + (map.Count > 0 ? "}" : "");
    }

    /// <summary>Stores a value and tells whether it differs from the one before.</summary>
    public static bool Change<T>(ref T stored, T value)
        where T : IEquatable<T>
    {
        var differs = !stored.Equals(value);
        stored = value;
        return differs;
    }

    private static int SignBeyond(double difference, double tolerance) =>
        Math.Abs(difference) > tolerance ? Math.Sign(difference) : 0;

    /// <summary>Adds one to a counter that stops at the largest number a save holds.</summary>
    public static void CountUp(ref int counter) => counter = Math.Min(counter + 1, IntLimit);

    /// <summary>Its product with an int fits 128 bits, and so needs no new big number at every hit.</summary>
    private static bool IsNarrow(BigInteger value) => value.GetBitLength() < 96;

    private static BigInteger TakeThousandths(BigInteger value, int count) =>
        count == Thousandths ? value
        : IsNarrow(value) ? (BigInteger)(Int128.CreateTruncating(value) * count / Thousandths)
        : value * count / Thousandths;
}
