/*
 * Pins down the rounding, cutting and clamping of NumberDisplay and of the BigInteger and float
 * helpers in Utils. Each case calls a static helper directly, so no running game is needed.
 */
namespace Torvel.Tests;

public sealed class NumberTests
{
    [TestCase(999, "999")]
    [TestCase(1000, "1K")]
    [TestCase(1050, "1K")] // a first decimal of 0 hides the second
    [TestCase(1500, "1.5K")]
    [TestCase(1999, "1.99K")]
    [TestCase(999_999, "999.99K")]
    [TestCase(10_000_000, "10M")]
    [TestCase(1_234_567_890, "1234.56M")] // beyond the last suffix
    public void Short_numbers_are_cut_and_never_rounded(int value, string text) =>
        Assert.That(NumberDisplay.Shorten(value, ["K", "M"]), Is.EqualTo(text));

    [TestCase(999, "999")]
    [TestCase(1099, "1K")]
    [TestCase(1999, "1.9K")]
    [TestCase(18_160_000, "18M")]
    public void Rough_numbers_keep_a_decimal_only_after_a_single_digit(int value, string text) =>
        Assert.That(NumberDisplay.Shorten(value, ["K", "M"], roughly: true), Is.EqualTo(text));

    /// <summary>
    /// The factor is rounded to thousandths before the product is cut: -7 * 500 / 1000 gives -3.
    /// For 1.0025 the float lands just above 1002.5 thousandths and becomes 1003, while the double
    /// becomes 1002.
    /// </summary>
    [TestCase(1000, 0.0025, 2, 2)] // halves go to the even neighbour
    [TestCase(1000, 0.0035, 4, 4)]
    [TestCase(-7, 0.5, -3, -3)]
    [TestCase(1_000_000, 1.0025, 1_003_000, 1_002_000)]
    [TestCase(1000, 1e30, int.MaxValue, int.MaxValue)]
    [TestCase(1000, double.NaN, 0, 0)]
    public void Factors_count_in_thousandths(int value, double factor, int byFloat, int byDouble)
    {
        Assert.That(Utils.MultiplyBigIntegerByFloat(value, (float)factor), Is.EqualTo((BigInteger)byFloat));
        Assert.That(Utils.MultiplyBigIntegerByDouble(value, factor), Is.EqualTo((BigInteger)byDouble));
    }

    /// <summary>
    /// Divides the second number by the first, in thousandths: 2 / 3 gives 0.666. A whole of 0
    /// gives 0, and the last case is the float nearest to long.MaxValue / 1000.
    /// </summary>
    [TestCase(3, 2, 0.666f)]
    [TestCase(0, 5, 0)]
    [TestCase(5, 10, 2)]
    [TestCase(1, 1e40, 9223372474941440f)]
    public void A_share_is_a_truncated_fraction(double whole, double part, float share) =>
        Assert.That(Utils.GetBigIntegerPercentage(new BigInteger(whole), new BigInteger(part)), Is.EqualTo(share));

    /// <summary>
    /// The limits for int and long are rows of nines below the types' own, so 2,000,000,000 is
    /// clamped although an int could hold it.
    /// </summary>
    [TestCase(1e40, 999_999_999, 999_999_999_999_999_999, ulong.MaxValue)]
    [TestCase(-1e40, -999_999_999, -999_999_999_999_999_999, 0ul)]
    [TestCase(2e9, 999_999_999, 2_000_000_000, 2_000_000_000ul)]
    public void Conversions_clamp(double number, int asInt, long asLong, ulong asUlong)
    {
        var value = new BigInteger(number);
        Assert.That(
            (
                Utils.ConvertBigIntegerToInt(value),
                Utils.ConvertBigIntegerToLong(value),
                Utils.ConvertBigIntegerToUlong(value)
            ),
            Is.EqualTo((asInt, asLong, asUlong))
        );
    }

    /// <summary>
    /// NaN counts as equal, because its comparisons are false.
    /// </summary>
    [TestCase(2, 1, 1)]
    [TestCase(1, 1.5f, 0)]
    [TestCase(1, 2, -1)]
    [TestCase(float.NaN, 1, 0)]
    public void A_difference_of_just_the_tolerance_is_equal(float a, float b, int sign) =>
        Assert.That(Utils.CompareFloatApprox(a, b, 0.5f), Is.EqualTo(sign));
}
