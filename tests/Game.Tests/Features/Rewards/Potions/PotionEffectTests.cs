using System.Reflection;
using Torvel.Driving;
using static Torvel.Constants.Gameplay.PotionTypes;

namespace Torvel.Tests;

public sealed class PotionEffectTests : FightFixture
{
    private const int Seconds = 20;

    private List<MonsterController> monsters = [];

    private PowerupManager Powerups =>
        (PowerupManager)
            typeof(GameplayManager)
                .GetField("powerupManager", BindingFlags.Instance | BindingFlags.NonPublic)!
                .GetValue(Game.Find<GameplayManager>())!;

    /// <summary>Without the tenth that the first dragon adds.</summary>
    private int RewardMultiplier => (int)Game.Find<GameplayManager>().TotalRewardMultiplier;

    [TestCase(HorseRunsFasterFor3Minutes)]
    [TestCase(SpearDeals4xDamageFor3Minutes)]
    [TestCase(CooldownsAre2XFasterFor3Minutes)]
    [TestCase(SpearIsEquippedFor5Minutes, PowerupTypes.Spear)]
    [TestCase(SingleLightningStrikesFor3Minutes, PowerupTypes.Lightning)]
    [TestCase(AllDamage10XFor1Minute)]
    [TestCase(CoinForEveryHitFor3Minutes)]
    [TestCase(Reward2XForEnemiesFor3Minutes)]
    [TestCase(CriticalChance50For30Sec)]
    [TestCase(Reward10XForEnemiesFor1Minute)]
    [TestCase(FirePotion, PowerupTypes.Fire)]
    [TestCase(RandomPoisonDropsAfterTapsFor3Minutes)]
    [TestCase(SuperTapDamageAfterTapsFor1Minute)]
    [TestCase(EndlessAttackFor1Minute, PowerupTypes.RapidSlash)]
    [TestCase(DragonHelperUpgrade)]
    public void A_saved_potion_works_until_its_time_is_up(PotionTypes potion, params PowerupTypes[] replaced)
    {
        monsters = Start(
            save =>
            {
                save.potionTimeoutsDictionary[potion] = Seconds;
                save.monstersLevel += 100; // or they burn before the hero has reached them
            },
            replaced
        );
        Assert.That(Works(potion));
        Assert.That(replaced.Where(Powerups.GetIfPowerupIsReadyToBeUsed), Is.Empty);

        Game.Run(Seconds);

        Assert.That(Game.Save().potionTimeoutsDictionary, Is.Empty);
        Assert.That(Works(potion), Is.False);
        Assert.That(replaced.All(Powerups.GetIfPowerupIsReadyToBeUsed));
    }

    [Test]
    public void Reward_potions_add_up_count_once_when_extended_and_end_one_by_one()
    {
        Start(save =>
        {
            KnowEveryRecipe(save);
            save.potionTimeoutsDictionary[Reward10XForEnemiesFor1Minute] = Seconds;
            save.potionTimeoutsDictionary[Reward2XForEnemiesFor3Minutes] = Seconds;
        });

        Game.Brew(Reward2XForEnemiesFor3Minutes);
        Assert.That(RewardMultiplier, Is.EqualTo(12));
        Game.Run(Seconds);
        Assert.That(RewardMultiplier, Is.EqualTo(2));
    }

    [Test]
    public void The_ambush_halves_the_monsters_on_the_road()
    {
        var nearest = Start(KnowEveryRecipe)[0];

        Game.Brew(EnemiesSpawnDamagedFor5Minutes);
        Game.Run(1);

        Assert.That((double)Lost(nearest) / (double)Tough, Is.EqualTo(0.5).Within(0.01));
    }

    [Test]
    public void A_potion_that_acts_at_once_does_so_again_while_it_is_still_listed()
    {
        Start(
            save =>
            {
                KnowEveryRecipe(save);
                save.potionTimeoutsDictionary[CooldownsReloadImmediately] = 1000;
            },
            PowerupTypes.Lightning
        );
        Game.Press(Game.ButtonOf(PowerupTypes.Lightning));
        Game.RunUntil(() => Powerups.GetIfPowerupIsReloading(PowerupTypes.Lightning));

        Game.Brew(CooldownsReloadImmediately);
        Game.Run(2);

        Assert.That(Powerups.GetIfPowerupIsReadyToBeUsed(PowerupTypes.Lightning));
    }

    [TestCase(BounceBackBossFor1Minute, true)]
    [TestCase(SkullForBoss1, false)]
    public void The_bouncing_potion_throws_a_boss_back_at_the_first_blow(PotionTypes potion, bool thrown)
    {
        Start(save => save.potionTimeoutsDictionary[potion] = 100);
        var boss = Game.RushBoss(Tough);
        Game.Run(1);

        Game.Tap();

        Assert.That(boss.Speed.X > 0, Is.EqualTo(thrown));
    }

    [TestCase(SkullForBoss1, 1)]
    [TestCase(SkullForBoss2, 2)]
    [TestCase(SkullForBoss3, 3)]
    [TestCase(CriticalChance50For30Sec, 0)]
    public void A_boss_drops_an_ingredient_and_the_skulls_of_the_running_potion(PotionTypes potion, int skulls)
    {
        Start(save => (save.potionTimeoutsDictionary[potion], save.skulls) = (100, 0));
        var stock = Game.Save().ingredientAmountsDictionary.Values.Sum();
        Game.RushBoss(health: 1);

        Game.Tap();

        Assert.That((int)Game.Save().skulls, Is.EqualTo(skulls));
        Assert.That(Game.Save().ingredientAmountsDictionary.Values.Sum(), Is.EqualTo(stock + 1));
    }

    [TestCase(1)] // still in flight
    [TestCase(3)]
    public void The_golden_dragons_potion_is_short_free_and_survives_a_restart(float secondsBeforeClosing)
    {
        using var game = PotionsGame.Start(save =>
            save.coinGhostContactsCounter = Balance.CoinGhostRewardsList.ToList().IndexOf("p")
        );
        game.CatchGoldenDragon();
        game.Run(secondsBeforeClosing);

        game.Restart(TimeSpan.FromDays(1));

        var save = game.Save();
        Assert.That(
            save.potionTimeoutsDictionary.Values.Single(),
            Is.EqualTo(Balance.CoinGhostMiniPotionLength - 2).Within(2)
        );
        Assert.That(save.ingredientAmountsDictionary.Values, Is.All.EqualTo(PotionsGame.Stock));
    }

    [Test]
    public void The_window_lists_the_newest_potions_first_as_far_as_its_rows_go()
    {
        Start(save =>
        {
            foreach (var potion in Root.PotionsDataList.Take(8))
                save.potionTimeoutsDictionary[potion.Type] = 3725;
        });
        Game.Press(Game.Find<UITopBar>().ActivePotionsButton);
        Game.Run(0.5f);

        var window = Game.Find<ActivePotionsWindow>();
        Assert.That(
            window.Node.FindAll<ActivePotionItem>().Select(row => row.Node.Find<TextMesh>()!.Text),
            Is.EqualTo(Root.PotionsDataList.Take(2..8).Reverse().Select(potion => potion.NameData.GetName()))
        );

        Game.Press(window.Node.Find<Button>()!);
        Game.Run(0.5f);
        Assert.That(Game.Find<UIGui>().TopGUIOverlay.IsIdle);
    }

    private static void KnowEveryRecipe(SaveContainer save) =>
        (save.potionsAreAvailable, save.potionsUnlocked) = (true, Root.PotionsDataList.Count);

    private bool Works(PotionTypes potion) =>
        potion switch
        {
            HorseRunsFasterFor3Minutes => Game.Find<TreasureHorse>().SpeedPotionApplied,
            SpearDeals4xDamageFor3Minutes => Hero.SuperSpearPotionApplied,
            CooldownsAre2XFasterFor3Minutes => Powerups.AllPowerupsOneThirdCooldownsTempBooster,
            SpearIsEquippedFor5Minutes => Hero.SpearModeIsActive,
            AllDamage10XFor1Minute => Hero.Damage10XPotionApplied,
            CriticalChance50For30Sec => Hero.Critical50PotionApplied,
            Reward2XForEnemiesFor3Minutes or Reward10XForEnemiesFor1Minute => RewardMultiplier >= 2,
            DragonHelperUpgrade => Game.FindAll<DragonHelperController>().Any(dragon => dragon.FuryMode),
            CoinForEveryHitFor3Minutes => AfterTaps(10, () => Game.Save().coins) >= 10,
            SuperTapDamageAfterTapsFor1Minute => AfterTaps(26, () => Lost(monsters[0]))
                > 100 * AfterTaps(1, () => Lost(monsters[0])),
            RandomPoisonDropsAfterTapsFor3Minutes => Enumerable
                .Range(0, 180)
                .Any(_ => AfterTaps(1, () => InFlight(ProjectileTypes.PoisonSupportDrop)) > 0),
            _ => HurtsWithoutTaps(),
        };

    /// <summary>By how much some taps raise a figure.</summary>
    private BigInteger AfterTaps(int taps, Func<BigInteger> figure)
    {
        var before = figure();
        Game.Tap(taps);
        return figure() - before;
    }

    private bool HurtsWithoutTaps()
    {
        var before = monsters.ConvertAll(Lost);
        Game.Run(2);
        return !before.SequenceEqual(monsters.Select(Lost));
    }
}
