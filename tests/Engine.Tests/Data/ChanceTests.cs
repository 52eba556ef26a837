/*
 * Checks the ranges and the repeatability of ChanceSource. Fixed seeds make each run draw the same
 * numbers, so the checks on spread cannot fail by luck.
 */
namespace Torvel.Engine.Tests;

public sealed class ChanceTests
{
    /// <summary>
    /// The second end is left out in either direction: from 2 down to -1 gives 2, 1 and 0. Equal
    /// ends give that number.
    /// </summary>
    [TestCase(3, 3, new[] { 3 })]
    [TestCase(-1, 2, new[] { -1, 0, 1 })]
    [TestCase(2, -1, new[] { 0, 1, 2 })]
    public void A_whole_range_leaves_out_its_second_end(int from, int before, int[] expected)
    {
        var chance = new ChanceSource(1);
        Assert.That(
            Enumerable.Range(0, 100).Select(_ => chance.Range(from, before)).Distinct(),
            Is.EquivalentTo(expected)
        );
    }

    [Test]
    public void A_seed_fixes_the_draws_and_they_fill_their_range()
    {
        var draws = Draws(7);
        Assert.That(draws, Is.EqualTo(Draws(7)).And.Not.EqualTo(Draws(8)));
        Assert.That(draws.Min(), Is.InRange(-2, -1.9));
        Assert.That(draws.Max(), Is.InRange(2.9, 3));

        static float[] Draws(int seed)
        {
            var chance = new ChanceSource(seed);
            // The ends are given high to low here as well.
            return [.. Enumerable.Range(0, 1000).Select(_ => chance.Range(3f, -2f))];
        }
    }
}
