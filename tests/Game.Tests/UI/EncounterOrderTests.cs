/*
 * Checks the three encounters that Around gives for a boss level and a mega-boss's lives: the one
 * before, the current one and the next. At level 11 with one life left, boss 10 is behind, the
 * mega-boss is up and boss 11 follows.
 */
namespace Torvel.Tests;

public sealed class EncounterOrderTests
{
    // A mega-boss is named after the lives that it has when it is met.
    [TestCase(1, 2, null, "none boss1 boss2")]
    [TestCase(1, 2, 9, "mega9 boss1 boss2")]
    [TestCase(5, 2, 9, "boss4 boss5 mega2")]
    [TestCase(6, 2, 9, "boss5 mega2 boss6")]
    [TestCase(6, 1, 9, "mega2 boss6 boss7")]
    [TestCase(7, 1, 9, "boss6 boss7 boss8")]
    [TestCase(11, 1, 9, "boss10 mega1 boss11")]
    [TestCase(11, 0, 9, "mega1 boss11 boss12")]
    [TestCase(16, 0, 9, "boss15 boss16 boss17")]
    public void A_mega_boss_comes_after_every_fifth_boss_while_it_lives(
        int bossLevel,
        int lives,
        int? previous,
        string expected
    )
    {
        // Both functions return their argument, so the names show the raw level or lives.
        var order = new EncounterOrder(Interval: 5, InitialLives: 2, level => level, left => left, previous);

        var names = order
            .Around(bossLevel, lives)
            .Select(met => met is var (isMega, type) ? $"{(isMega ? "mega" : "boss")}{type}" : "none");

        Assert.That(string.Join(' ', names), Is.EqualTo(expected));
    }
}
