/*
 * Checks combat rules by their numbers, without starting a game. The rules are called directly;
 * where one depends on earlier turns, the test carries the state from call to call.
 */
namespace Torvel.Tests;

public sealed class CombatRulesTests
{
    [TestCase(999, 0, false)]
    [TestCase(1000, 99, true)]
    [TestCase(1000, 100, false)]
    public void The_tip_needs_many_taps_and_few_on_the_other_side(int here, int there, bool due) =>
        Assert.That(CombatRules.TapsOneSided(here, there), Is.EqualTo(due));

    /// <summary>
    /// The cases fit 0.75 less half of distance over radius: 1.5 of 3 gives 0.75 - 0.25 = 0.5.
    /// Beyond the radius nothing is left.
    /// </summary>
    [TestCase(0, 2, 0.75f)]
    [TestCase(-1, 2, 0.5f)]
    [TestCase(1.5f, 3, 0.5f)]
    [TestCase(2.4f, 2, 0)] // a wide body reaches into the blast
    public void A_blast_falls_off_to_both_sides_and_never_hits_in_full(float distance, float radius, float share) =>
        Assert.That(CombatRules.BlastShare(distance, radius), Is.EqualTo(share));

    /// <summary>
    /// A plain monster takes the given 7, a strong one half its initial health, a boss 6 percent
    /// and a megaboss 1 percent per life. For a boss of 10 that would be 0.6, which is raised to 1.
    /// </summary>
    [TestCase(EnemyTypes.Monster, 1000, 0, 7)]
    [TestCase(EnemyTypes.StrongMonster, 1000, 0, 500)]
    [TestCase(EnemyTypes.Boss, 1000, 0, 60)]
    [TestCase(EnemyTypes.MegaBoss, 1000, 2, 20)]
    [TestCase(EnemyTypes.MegaBoss, 1000, 1, 10)]
    [TestCase(EnemyTypes.Boss, 10, 0, 1)]
    public void Bottled_lightning_goes_by_its_victim(EnemyTypes enemy, int initialHealth, int lives, int damage) =>
        Assert.That(CombatRules.PotionLightningDamage(enemy, 7, initialHealth, lives), Is.EqualTo((BigInteger)damage));

    [TestCase(true, "110110")]
    [TestCase(false, "101010")]
    public void The_small_skull_potion_never_misses_twice(bool lucky, string skulls)
    {
        var turn = SkullPotionTurn.None;
        var paid = "";
        // The returned turn is fed into the next call, and each payment adds a digit. A miss is
        // followed by a payment whatever the luck.
        while (paid.Length < skulls.Length)
        {
            (var amount, turn) = CombatRules.SmallSkullPotion(turn, () => lucky);
            paid += amount;
        }

        Assert.That(paid, Is.EqualTo(skulls));
    }

    [TestCase(3, false, false)]
    [TestCase(9, true, false)]
    [TestCase(14, true, true)]
    [TestCase(22, false, true)]
    public void A_breath_of_fire_sweeps_outwards_and_dies_from_the_near_end(int ticks, bool burnsNear, bool burnsFar)
    {
        var breath = new FireBreath(mouthX: 0, seconds: 2.25f);
        for (var i = 0; i < ticks; i++)
            breath.Tick();

        bool Burns(float x) => breath.Near <= x && x <= breath.Far;
        Assert.That((Burns(2.5f), Burns(6.3f)), Is.EqualTo((burnsNear, burnsFar)));
    }
}
