/*
 * Lets monsters, hits, rubies and bosses pay and compares the gain with exact amounts. Each test
 * calls Prepare inside its save callback, so the currency numbers, the empty purse and the
 * multiplier are in place before play begins. The expected amounts are a base of 1000 coins times
 * the multiplier, and for bosses also times a coefficient from Numbers. The boss test starts a
 * game of its own, while the others use the fixture's.
 */
namespace Torvel.Tests;

/// <summary>The coins that foes pay, plainly and with the reward multiplier at 3.</summary>
public sealed class LootTests : FightFixture
{
    private const string Numbers = """
        {
          "bossCurrencyCoef": 5,
          "megaBossGhostCurrencyCoef": 7,
          "megaBossCurrencyCoef": 20
        }
        """;

    [TestCase(MonsterTypes.Normal, 1, 1000)]
    [TestCase(MonsterTypes.Normal, 3, 3000)]
    [TestCase(MonsterTypes.Strong, 3, 3000)]
    public void A_kill_pays_by_the_multiplier(MonsterTypes type, int multiplier, int coins)
    {
        var queue = Start(save =>
        {
            Prepare(save, multiplier);
            // A normal monster pays coins only on a full row of mini coins, so the row starts full
            // for it; a strong one pays by itself and starts with an empty row. A spawn counter of
            // 0 makes the first monster strong, and 100 keeps strong ones away.
            var strong = type == MonsterTypes.Strong;
            (save.monstersLeftToSpawnBeforeStrongMonsterSpawn, save.miniCoins) = strong
                ? (0, 0)
                : (100, TOTAL_MINI_COINS);
        });
        Assert.That(queue[0].Type, Is.EqualTo(type));

        KillNearest();

        Assert.That(Coins(Game), Is.EqualTo(coins));
    }

    [TestCase(1, 1000)]
    [TestCase(3, 3000)]
    public void With_its_potion_a_hit_pays_by_the_multiplier(int multiplier, int coins)
    {
        Start(save =>
        {
            Prepare(save, multiplier);
            save.potionTimeoutsDictionary[PotionTypes.CoinForEveryHitFor3Minutes] = 600;
        });
        var before = Coins(Game);

        Game.Tap();

        Assert.That(Coins(Game) - before, Is.EqualTo(coins));
    }

    [TestCase(false, 1, 1000)]
    [TestCase(true, 1, 3000)]
    [TestCase(true, 3, 9000)]
    public void A_ruby_pays_once_for_a_wound_and_thrice_for_a_kill(bool kills, int multiplier, int coins)
    {
        var queue = Start(save =>
        {
            Prepare(save, multiplier);
            Fights.AddDragon(save, DragonHelperTypes.YellowRoyal19);
            (save.monstersLeftToSpawnBeforeStrongMonsterSpawn, save.miniCoins) = (100, 0);
        });
        // With an empty row of mini coins a kill brings no coins of its own, so the gain is the
        // ruby's alone: 1000 for a wound and 3 × 1000 for a kill, each times the multiplier.
        queue[1].Health = kills ? 1 : Fights.Tough;
        var before = Coins(Game);

        Land(ProjectileTypes.RoyalRuby, on: queue[1]);

        Assert.That(Coins(Game) - before, Is.EqualTo(coins));
    }

    /// <summary>
    /// At a multiplier of 3 a plain boss pays 5 × 1000 × 3 = 15,000, a ghost 7 × 1000 × 3 = 21,000
    /// and a mega boss on his last life 20 × 1000 × 3 = 60,000. The plain boss pays at his defeat
    /// and again on the horse; the other two pay nothing at the defeat itself.
    /// </summary>
    [TestCase(0, 1, 5000, 5000)]
    [TestCase(0, 3, 15_000, 15_000)]
    [TestCase(2, 3, 0, 21_000)] // a ghost's own coins come later, in his chest
    [TestCase(1, 3, 0, 60_000)]
    public void A_boss_who_falls_on_the_horse_pays_by_his_kind(
        int megaBossLives,
        int multiplier,
        int atDefeat,
        int onHorse
    )
    {
        using var game = TestGame.Start(save =>
        {
            Prepare(save, multiplier);
            if (megaBossLives > 0)
                Fights.BeforeMegaBoss(save, megaBossLives, kingdom: 2);
            else
                Fights.BeforeBoss(save, bossLevel: 2, kingdom: 2);
            (save.horseUnlocked, save.artefactLevelsDictionary[ArtefactTypes.HorseBounce]) = (true, 1);
            save.monstersLevel = 1;
        });
        game.FightUntil(BossStates.RushingNow);
        var before = Coins(game);
        var boss = game.FightUntil(BossStates.Defeated);
        Assert.That(Coins(game) - before, Is.EqualTo(atDefeat));

        // The horse is moved onto the body at each check, so the contact does not depend on where
        // the boss falls. His event sets the flag that ends the wait.
        var (horse, bounced) = (game.Find<TreasureHorse>().HorseCollider.Node, false);
        boss.OnHorseContactedWhenDead += _ => bounced = true;
        game.RunUntil(
            () =>
            {
                (horse.X, horse.Y) = (boss.Node.X, boss.Node.Y);
                return bounced;
            },
            seconds: 5
        );

        Assert.That(Coins(game) - before, Is.EqualTo(atDefeat + onHorse));
    }

    private static void Prepare(SaveContainer save, int multiplier)
    {
        RoundTable.Use(Numbers);
        save.coins = 0;
        save.shortMegaRewardBoostEnemyRewardMultiplier = multiplier;
        save.shortMegaRewardBoostExpireDate = Time.UtcNow.AddHours(1);
    }

    /// <summary>
    /// The cast throws on a value beyond int, which the start at 0 coins keeps out of reach.
    /// </summary>
    private static int Coins(GameDriver game) => (int)game.Save().coins;
}
