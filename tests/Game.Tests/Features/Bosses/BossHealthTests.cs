/*
 * Checks the health of bosses, ghosts and mega-bosses against a table of round numbers. Two tests
 * call HealthRules directly with every factor given; the third starts a game from a save in which
 * a boss has just fallen and reads the health the game itself works out. The expected values rest
 * on monsters of 1000 health at level 1 and 4000 at level 3.
 */
namespace Torvel.Tests;

public sealed class BossHealthTests
{
    private const string Numbers = """
        {
          "bossToEnemyHealthCoef": 10,
          "megabossGhostToEnemyHealthCoef": 20,
          "megabossToEnemyHealthCoef": 50,
          "megabossRushInterval": 4,
          "bossHealthIncrementMultiplier": 0.1,
          "monstersHealthIncrementMultiplier": 0,
          "monstersHealthIncrementMultiplierOverTime": 0.01,
          "nextKingdomMonstersHealthCoeff": 1,
          "nextKingdomBossesHealthCoeff": 2,
          "nextKingdomMegaBossesHealthCoeff": 3,
          "bossUnlocks": [{}]
        }
        """;

    private static readonly BalanceData Table = RoundTable.With(Numbers);

    /// <summary>
    /// The factor rises by 0.1 per boss and starts over after four. Level 3, boss 7, hardening 50,
    /// kingdom factor 2: 4000 * 10 * 1.2 * 1.5 * 2 = 144,000.
    /// </summary>
    [TestCase(1, 1, 0, 1, 10_000)]
    [TestCase(1, 2, 0, 1, 11_000)]
    [TestCase(1, 4, 0, 1, 13_000)]
    [TestCase(1, 5, 0, 1, 10_000)] // the first of the next stretch
    [TestCase(1, 1, 50, 1, 15_000)]
    [TestCase(3, 7, 50, 2, 144_000)]
    public void A_boss_grows_along_his_stretch_and_with_level_hardening_and_kingdom(
        int monstersLevel,
        int bossLevel,
        int hardening,
        float kingdom,
        int health
    ) => Assert.That((int)HealthRules.OfBoss(Table, monstersLevel, bossLevel, hardening, kingdom), Is.EqualTo(health));

    /// <summary>
    /// One life left means the mega-boss with factor 50, more lives a ghost with 20: 4000 * 20 *
    /// 1.5 * 2 = 240,000.
    /// </summary>
    [TestCase(1, 2, 0, 1, 20_000)]
    [TestCase(1, 1, 0, 1, 50_000)]
    [TestCase(1, 1, 50, 1, 75_000)]
    [TestCase(3, 4, 50, 2, 240_000)]
    public void A_ghost_and_the_last_life_each_have_their_own_factor(
        int monstersLevel,
        int lives,
        int hardening,
        float kingdom,
        int health
    ) => Assert.That((int)HealthRules.OfMegaBoss(Table, monstersLevel, lives, hardening, kingdom), Is.EqualTo(health));

    // The third kingdom makes bosses 4 and the mega-boss 9 times as strong; the dragon takes half of that away.
    [TestCase(2, 2, 144_000, 0)]
    [TestCase(4, 2, 120_000, 540_000)]
    [TestCase(4, 1, 120_000, 1_350_000)]
    public void The_foes_after_a_boss_are_as_strong_as_the_road_has_made_them(
        int beaten,
        int lives,
        int boss,
        int megaBoss
    )
    {
        using var game = TestGame.Start(save =>
        {
            RoundTable.Use(Numbers, dragonAbilities: """{"BossHPPercentRemove": 50}""");
            Fights.BeforeBoss(save, beaten, kingdom: 3);
            Fights.AddDragon(save, DragonHelperTypes.PurpleInitial1);
            (save.monstersLevel, save.hardenOverTimeBossCounter, save.megaBossLives) = (2, 49, lives);
            (save.activeObjectiveType, save.bossHealth, save.megaBossHealth) = (ObjectiveData.Types.KillBoss, 0, 0);
        });

        game.RunUntil(() => game.Queue().Count > 0);

        var save = game.Save();
        // The fallen boss has moved level 2 to 3 and hardening 49 to 50. After two bosses: 4000 *
        // 10 * 1.2 * 1.5 * 4 / 2 = 144,000.
        Assert.That(((int)save.bossHealth, (int)save.megaBossHealth), Is.EqualTo((boss, megaBoss)));
        Assert.That((int)game.Queue().Min(monster => monster.InitialHealth), Is.EqualTo(6000));
    }
}
