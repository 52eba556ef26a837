/*
 * Checks what running potions do to a fight, when their effects end, and how brewing, restarts and
 * the window of active potions treat them. Many tests write a potion's seconds into
 * potionTimeoutsDictionary before Start, measure the effect, let the time pass and measure again.
 * Blows and HurtsWithoutTaps read the `monsters` field, so a test must fill it from Start, and
 * again from MeetToughMonsters once the first ones may be dead. Works chooses the probe that shows
 * whether a potion acts. Some probes tap and let time pass, so they change the fight they measure.
 */
using System.Reflection;
using static Torvel.Constants.Gameplay.PotionTypes;

namespace Torvel.Tests;

public sealed class PotionEffectTests : FightFixture
{
    /// <summary>
    /// Serves both as the time written into the saves and as the time the tests let pass, so the
    /// two stay in step.
    /// </summary>
    private const int Seconds = 30;

    /// <summary>So many that a chance of one in twenty misses them all once in a billion times.</summary>
    private const int ManyTaps = 400;
    /// <summary>
    /// At this pace ManyTaps take about 8 seconds, so the search for a poison drop ends well within
    /// the 30 seconds of a saved potion.
    /// </summary>
    private const float QuickTap = 0.02f;

    /// <summary>Too slow for the bonus of fast tapping.</summary>
    private const float SlowTap = 0.2f;

    /// <summary>
    /// The first entry is the one Blows measures, so it has to be alive and nearest to the hero.
    /// </summary>
    private List<MonsterController> monsters = [];

    /// <summary>
    /// Read by reflection from a private field: renaming that field breaks the tests only when they
    /// run, not when they compile. It is looked up at each use, so nothing stale is held across
    /// Game.Restart.
    /// </summary>
    private PowerupManager Powerups =>
        (PowerupManager)
            typeof(GameplayManager)
                .GetField("powerupManager", BindingFlags.Instance | BindingFlags.NonPublic)!
                .GetValue(Game.Find<GameplayManager>())!;

    /// <summary>Without the tenth that the first dragon adds.</summary>
    private int RewardMultiplier => (int)Game.Find<GameplayManager>().TotalRewardMultiplier;

    /// <summary>
    /// The powerups in `replaced` are checked twice: none may be ready while the potion works, and
    /// all must be ready once it has ended. For cases that name none, both checks pass by
    /// themselves.
    /// </summary>
    [TestCase(HorseRunsFasterFor3Minutes)]
    [TestCase(SpearIsEquippedFor5Minutes, PowerupTypes.Spear)]
    [TestCase(SingleLightningStrikesFor3Minutes, PowerupTypes.Lightning)]
    [TestCase(CoinForEveryHitFor3Minutes)]
    [TestCase(Reward2XForEnemiesFor3Minutes)]
    [TestCase(CriticalChance50For30Sec)]
    [TestCase(Reward10XForEnemiesFor1Minute)]
    [TestCase(FirePotion, PowerupTypes.Fire)]
    [TestCase(RandomPoisonDropsAfterTapsFor3Minutes)]
    [TestCase(SuperTapDamageAfterTapsFor1Minute)]
    [TestCase(EndlessAttackFor1Minute, PowerupTypes.RapidSlash)]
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

        // The full time is run whatever Works has already used up, so the potion is surely over.
        Game.Run(Seconds);
        monsters = MeetToughMonsters(); // lightning has felled the first ones

        // The entry must be gone, not merely down to zero.
        Assert.That(Game.Save().potionTimeoutsDictionary, Is.Empty);
        Assert.That(Works(potion), Is.False);
        Assert.That(replaced.All(Powerups.GetIfPowerupIsReadyToBeUsed));
    }

    /// <summary>
    /// Factors are added, not multiplied: 4 from the spear with its damage potion and 10 from the
    /// potion for all damage make 14, not 40. The spear alone doubles a blow, and its damage potion
    /// without the spear changes nothing.
    /// </summary>
    [TestCase(1, SpearDeals4xDamageFor3Minutes)] // no spear to polish
    [TestCase(2, SpearIsEquippedFor5Minutes)]
    [TestCase(4, SpearIsEquippedFor5Minutes, SpearDeals4xDamageFor3Minutes)]
    [TestCase(10, AllDamage10XFor1Minute)]
    [TestCase(14, SpearIsEquippedFor5Minutes, SpearDeals4xDamageFor3Minutes, AllDamage10XFor1Minute)]
    public void The_factors_of_damage_potions_add_up_while_they_run(int factor, params PotionTypes[] potions)
    {
        monsters = Start(Running(potions));
        // Taking the smallest of 20 blows keeps chance extras such as critical hits out of the
        // result, and the half blow of tolerance leaves room for what the sword adds.
        Assert.That(Blows(20).Min(), Is.EqualTo(factor).Within(0.5));

        Game.Run(Seconds);

        Assert.That(Blows(20).Min(), Is.EqualTo(1).Within(0.5));
    }

    [Test]
    public void The_cooldown_potion_cuts_reloads_to_a_tenth_while_it_runs()
    {
        Start(Running(CooldownsAre2XFasterFor3Minutes), PowerupTypes.Lightning);
        var hastened = ReloadSeconds(PowerupTypes.Lightning);

        Game.Run(Seconds);
        // ReloadSeconds presses the button, so the second measurement has to wait until lightning
        // is ready again.
        Game.RunUntil(() => Powerups.GetIfPowerupIsReadyToBeUsed(PowerupTypes.Lightning));

        // The factor held to is 10, not the 2 in the potion's name: a reload of 6 seconds under
        // the potion means 60 without it.
        Assert.That(ReloadSeconds(PowerupTypes.Lightning), Is.EqualTo(10 * hastened).Within(1).Percent);
    }

    [Test]
    public void The_dragon_potion_triples_the_attacks_while_it_runs()
    {
        const DragonHelperTypes Dragon = DragonHelperTypes.PurpleInitial1;
        // The two delegates are joined and run in this order on the same save.
        Start(Running(DragonHelperUpgrade) + (save => Fights.AddDragon(save, Dragon)));
        var furious = SecondsBetweenAttacks();

        Game.Run(Seconds);

        Assert.That(SecondsBetweenAttacks(), Is.EqualTo(3 * furious).Within(15).Percent);

        double SecondsBetweenAttacks()
        {
            // The first attack only starts the clock, so the result is a whole interval and not
            // the rest of one already under way.
            Game.AwaitAttack(Dragon);
            var first = Game.Played;
            Game.AwaitAttack(Dragon);
            return (Game.Played - first).TotalSeconds;
        }
    }

    [Test]
    public void All_potions_together_end_one_by_one_and_leave_nothing_behind()
    {
        var potions = Enum.GetValues<PotionTypes>();

        // The cannon hurts without any potion.
        var powerups = Enum.GetValues<PowerupTypes>().Where(powerup => powerup != PowerupTypes.Cannon).ToArray();
        monsters = Start(
            save =>
            {
                // A potion with the value 5 gets 25 seconds, so different potions run out at
                // different moments, those with higher values first.
                foreach (var potion in potions)
                    save.potionTimeoutsDictionary[potion] = Seconds - (int)potion;
                save.monstersLevel += 100;
            },
            powerups
        );

        Game.Run(Seconds);
        monsters = MeetToughMonsters();
        monsters.ForEach(monster => monster.PoisonDamageAbsorbed = 0); // poison lasts until death

        // Potions without a probe of their own fall to HurtsWithoutTaps, so any damage that comes
        // without taps would fail the check for each of them. That is why the cannon is left out
        // above.
        Assert.That(potions.Where(Works), Is.Empty);
        Assert.That(Blows(20).Min(), Is.EqualTo(1).Within(0.5));
        Assert.That(powerups.Where(Powerups.GetIfPowerupIsReadyToBeUsed), Is.EqualTo(powerups));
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
        // 10 + 2: brewing the potion that already runs must not count it a second time, which
        // would give 14.
        Assert.That(RewardMultiplier, Is.EqualTo(12));
        Game.Run(Seconds);
        // The brew has extended the double reward past this moment, while the tenfold one, saved
        // with the same time, has run out.
        Assert.That(RewardMultiplier, Is.EqualTo(2));
    }

    [Test]
    public void The_ambush_halves_the_monsters_on_the_road_and_wounds_those_that_come()
    {
        monsters = Start(KnowEveryRecipe);

        Game.Brew(EnemiesSpawnDamagedFor5Minutes);
        Game.Run(1);

        Assert.That((double)Lost(monsters[0]) / (double)Fights.Tough, Is.EqualTo(0.5).Within(0.01));
        // Room has to be made on the road before new monsters come; those are told apart by an
        // initial health other than Fights.Tough.
        for (var kills = 0; kills < 4; kills++)
            KillNearest();
        Game.Run(2);
        var newcomers = Game.Queue().Where(monster => monster.InitialHealth != Fights.Tough);
        // Is.Not.Empty is needed because All passes on an empty list. Newcomers keep between about
        // a quarter and three quarters of their health.
        Assert.That(
            newcomers.Select(monster => (double)monster.Health / (double)monster.InitialHealth),
            Is.Not.Empty.And.All.InRange(0.24, 0.76)
        );
    }

    [Test]
    public void A_potion_that_acts_at_once_does_so_again_while_it_is_still_listed()
    {
        Start(
            save =>
            {
                KnowEveryRecipe(save);
                // With this entry in place the brew meets a potion that is already listed, and it
                // must still act instead of only prolonging the entry.
                save.potionTimeoutsDictionary[CooldownsReloadImmediately] = 1000;
            },
            PowerupTypes.Lightning
        );
        UseUpLightning();

        Game.Brew(CooldownsReloadImmediately);
        Game.Run(2);

        Assert.That(Powerups.GetIfPowerupIsReadyToBeUsed(PowerupTypes.Lightning));
    }

    /// <summary>
    /// The skull potion is the counter-check: without the bouncing potion the same blow must not
    /// give the boss a positive X speed.
    /// </summary>
    [TestCase(BounceBackBossFor1Minute, true)]
    [TestCase(SkullForBoss1, false)]
    public void The_bouncing_potion_throws_a_boss_back_at_the_first_blow(PotionTypes potion, bool thrown)
    {
        Start(save => save.potionTimeoutsDictionary[potion] = 100);
        var boss = Game.RushBoss(Fights.Tough);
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
        // Skulls start at zero, so the final count is just what the boss dropped. The ingredient
        // is expected in each case, even with no skull potion running.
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
        // Sets the contact counter to the place of "p" in the reward list, so that the next catch
        // brings a potion.
        using var game = PotionsGame.Start(save =>
            save.coinGhostContactsCounter = Balance.CoinGhostRewardsList.ToList().IndexOf("p")
        );
        game.CatchGoldenDragon();
        game.Run(secondsBeforeClosing);

        game.Restart(TimeSpan.FromDays(1));

        var save = game.Save();
        // Single demands exactly one running potion. Its time may lie up to 4 seconds below the
        // full length, so the day during which the game was closed must not be taken off.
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
            // Potions are entered in list order, so the eighth counts as the newest. The window
            // shows six rows, entries 7 down to 2 by index, and the two oldest drop out.
            foreach (var potion in Root.PotionsDataList.Take(8))
                save.potionTimeoutsDictionary[potion.Type] = 3725;
        });
        Game.PressAndWait(Game.Find<UITopBar>().ActivePotionsButton, seconds: 0.5f);

        var window = Game.Find<ActivePotionsWindow>();
        Assert.That(
            window.Node.FindAll<ActivePotionItem>().Select(row => row.Node.Find<TextMesh>()!.Text),
            Is.EqualTo(Root.PotionsDataList.Take(2..8).Reverse().Select(potion => potion.NameData.GetName()))
        );

        Game.PressAndWait(window.Node.Find<Button>()!, seconds: 0.5f);
        Assert.That(Game.Find<UIGui>().TopGUIOverlay.IsIdle);
    }

    [Test]
    public void A_brewed_second_wind_outlasts_quitting_while_its_flares_fly()
    {
        Start(KnowEveryRecipe, PowerupTypes.Lightning);
        UseUpLightning();
        // Create instead of Brew, because Brew runs on for 2.7 seconds, and here the restart has
        // to follow as soon as the potion is noted as used.
        Game.Create(PotionsGame.RecipeOf(CooldownsReloadImmediately));
        Game.RunUntil(() => Game.Save().usedPotionsList.Contains(CooldownsReloadImmediately), seconds: 3);

        Game.Restart();

        Assert.That(Powerups.GetIfPowerupIsReadyToBeUsed(PowerupTypes.Lightning));
    }

    [TestCase(1)] // still in flight
    [TestCase(4)]
    public void The_golden_dragons_second_wind_refills_once(float secondsBeforeClosing)
    {
        Start(KnowEveryRecipe, PowerupTypes.Lightning);
        UseUpLightning();
        Game.Find<GameplayManager>().CreateMiniPotion(CooldownsReloadImmediately, default);
        Game.Run(secondsBeforeClosing);

        Game.Restart();
        Assert.That(Game.Save().potionTimeoutsDictionary, Is.Empty);
        Assert.That(Powerups.GetIfPowerupIsReadyToBeUsed(PowerupTypes.Lightning));

        // Second round: lightning is used up again, and after another restart it must still be
        // reloading. A refill here would mean that the potion had been applied twice.
        MeetToughMonsters();
        UseUpLightning();
        Game.Restart();
        Game.Run(2);
        Assert.That(Powerups.GetIfPowerupIsReloading(PowerupTypes.Lightning));
    }

    /// <summary>
    /// Lightning must be ready when this is called. It returns only once the reload has begun, so a
    /// later check for readiness proves a refill.
    /// </summary>
    private void UseUpLightning()
    {
        Game.Press(Game.ButtonOf(PowerupTypes.Lightning));
        Game.RunUntil(() => Powerups.GetIfPowerupIsReloading(PowerupTypes.Lightning));
    }

    private static Action<SaveContainer> Running(params PotionTypes[] potions) =>
        save => Array.ForEach(potions, potion => save.potionTimeoutsDictionary[potion] = Seconds);

    /// <summary>
    /// potionsUnlocked counts potions from the start of PotionsDataList, so the full count opens
    /// them all for brewing.
    /// </summary>
    private static void KnowEveryRecipe(SaveContainer save) =>
        (save.potionsAreAvailable, save.potionsUnlocked) = (true, Root.PotionsDataList.Count);

    /// <summary>
    /// Tells whether the potion's effect can be seen right now. Thresholds leave room for chance:
    /// at a critical chance of a half, about 50 of 100 blows are strong, and more than 25 are
    /// enough. The super tap must strike exactly twice in 50 taps. A potion without an arm of its
    /// own is judged by damage that comes without taps, so a new potion of another kind needs its
    /// own arm.
    /// </summary>
    private bool Works(PotionTypes potion) =>
        potion switch
        {
            HorseRunsFasterFor3Minutes => Game.HorsePace() == 4,
            SpearIsEquippedFor5Minutes => Hero.SpearModeIsActive,
            CriticalChance50For30Sec => Blows(100).Count(blow => blow > 1.5) > 25,
            Reward2XForEnemiesFor3Minutes or Reward10XForEnemiesFor1Minute => RewardMultiplier >= 2,
            CoinForEveryHitFor3Minutes => AfterTaps(10, () => Game.Save().coins) >= 10,
            SuperTapDamageAfterTapsFor1Minute => Blows(50).Count(blow => blow > 50) == 2,
            RandomPoisonDropsAfterTapsFor3Minutes => TapsDropPoison(),
            _ => HurtsWithoutTaps(),
        };

    /// <summary>By how much some taps raise a figure.</summary>
    private BigInteger AfterTaps(int taps, Func<BigInteger> figure)
    {
        // `figure` is called before and after the taps, so it must read the game afresh each time
        // and not return a captured value.
        var before = figure();
        Game.Tap(taps);
        return figure() - before;
    }

    /// <summary>What each of some taps takes from the nearest monster, in blows of his level; his sword adds a little.</summary>
    private List<double> Blows(int taps)
    {
        // The unit is a full blow without equipment, so a common blow comes out slightly above 1.
        var plain = (double)Hero.GetActualDamage(PlayerController.FullDamage, includingEquipment: false);
        List<double> blows = [];
        while (blows.Count < taps)
        {
            var before = Lost(monsters[0]);
            // The 100 blows of the critical probe take about 20 seconds at this pace; many more
            // would outlast a saved potion of 30 seconds.
            Game.Tap(secondsEach: SlowTap);
            blows.Add((double)(Lost(monsters[0]) - before) / plain);
        }
        return blows;
    }

    private bool TapsDropPoison()
    {
        // Looks after each tap and stops at the first drop in flight, since a drop could have
        // landed by the end of all the taps.
        for (var taps = 0; taps < ManyTaps && Game.InFlight(ProjectileTypes.PoisonSupportDrop) == 0; taps++)
            Game.Tap(secondsEach: QuickTap);
        return Game.InFlight(ProjectileTypes.PoisonSupportDrop) > 0;
    }

    /// <summary>
    /// The powerup must be ready. The reload is not waited out: its length is the distance from now
    /// to the date at which the powerup becomes available.
    /// </summary>
    private double ReloadSeconds(PowerupTypes powerup)
    {
        Game.Press(Game.ButtonOf(powerup));
        Game.RunUntil(() => Powerups.GetIfPowerupIsReloading(powerup));
        return (Powerups.GetDataDictionaryCopy()[powerup].AvailableDate - Time.UtcNow).TotalSeconds;
    }

    private bool HurtsWithoutTaps()
    {
        // Or the idle hero may strike by himself.
        Game.Tap();
        // Taken after the tap, so that the tap's own damage is not counted. ConvertAll makes the
        // list at once, which keeps the old figures for the comparison after 1.5 seconds.
        var before = monsters.ConvertAll(Lost);
        Game.Run(1.5f);
        return !before.SequenceEqual(monsters.Select(Lost));
    }
}
