/*
 * Pairs every artefact with a trial, which is a way to prepare the save and a measure that grows
 * when the artefact works. One test plays each trial three times and asks that both plays with a
 * purchase beat the one without. Play takes every run along the same path: prepared save, artefact
 * section, perhaps a purchase, perhaps a restart, tough enemies, then the measure. The private
 * methods below it are the preparations and measures that the table refers to. Each play starts
 * its own game, so plays share nothing but the table.
 */
using static Torvel.Constants.Gameplay.ArtefactTypes;

namespace Torvel.Tests;

/// <summary>Plays the same scene without an artefact, just after buying it, and after a restart.</summary>
public sealed class ArtefactEffectsTests
{
    /// <summary>
    /// Named both when the dragon is put into the save and when its attack is awaited, so the two
    /// places can't drift apart.
    /// </summary>
    private const DragonHelperTypes SpikeDragon = DragonHelperTypes.BlueCrystal10;
    private const DragonHelperTypes SkullDragon = DragonHelperTypes.WhiteSkeleton15;

    /// <summary>
    /// A measure must be greater with the artefact than without. Where the artefact makes a number
    /// smaller, as with a reload or a boss's pace, the entry negates it, and a plain yes or no goes
    /// through Seen.
    /// </summary>
    private static readonly Dictionary<ArtefactTypes, Trial> Trials = new()
    {
        [AllDamageBonus] = new(game =>
            (double)Gameplay(game).GetActualPlayerDamage(EquipmentAffectedPropertyTypes.HeroDamage)
        ),
        [EnemyCoinsBonus] = new(game => Gameplay(game).TotalRewardMultiplier),
        [AutoAttackHelperMultiplier] = new(game => Strikes(game, game.Find<PlayerController>().AutoAttackHelper)),
        [GhostSwordSummonDuration] = new(
            game => Seen(game.Save().autoTapHelperExpireDate > Time.UtcNow.AddMinutes(GHOST_SWORD_DURATION_MINUTES)),
            save => save.artefactLevelsDictionary[AutoAttackHelperMultiplier] = 1
        ),
        [RageModeAdrenaline] = new(game => Strikes(game, game.Find<PlayerController>()), Enrage),
        [RageModeDurationBonus] = new(game => Seen(game.Save().rageModeTimeLeft > 60), Enrage),
        [StunBoss] = new(game => Seen(StrikeBoss(game).Stunned)),
        [BossBounceBackFromHit] = new(game => StrikeBoss(game, secondsAfter: 0.3f).Node.X),
        [PeriodicArrow] = new(game => MostInFlight(game, ProjectileTypes.Arrow, () => game.Run(0.1f))),
        [PoisonSupport] = new(game => MostInFlight(game, ProjectileTypes.PoisonSupportDrop, () => game.Tap())),
        [CannonMultiShot] = new(game => MostInFlight(game, ProjectileTypes.Cannonball, () => game.Run(0.1f)))
        {
            Powerup = PowerupTypes.Cannon,
        },
        [CannonSplash] = new(DamageBesideTheTarget) { Powerup = PowerupTypes.Cannon },
        [DoubleCannonCooldown] = new(game => -SecondsOfCannonsReload(game)) { Powerup = PowerupTypes.Cannon },
        [CannonDealsMoreDamageToBoss] = new(ExtraShareOfBallOnBoss) { Powerup = PowerupTypes.Cannon },
        [DoubleRapidSlash] = new(game => SecondsInUse(game, PowerupTypes.RapidSlash))
        {
            Powerup = PowerupTypes.RapidSlash,
        },
        [DoubleFreeze] = new(game => SecondsInUse(game, PowerupTypes.Freeze)) { Powerup = PowerupTypes.Freeze },
        [FreezeDealsDamage] = new(game => (double)(Fights.Tough - UseOnBoss(game, PowerupTypes.Freeze).Health))
        {
            Powerup = PowerupTypes.Freeze,
        },
        [PoisonSlowsDownBosses] = new(game => -PaceOfPoisonedBoss(game)) { Powerup = PowerupTypes.Poison },
        [MirrorHorse] = new(game => Seen(game.Find<TreasureHorse>().MirrorModeIsActive)),
        [HorseBounce] = new(game => Seen(game.Find<TreasureHorse>().CanEnemyBounceOff())),
        [DiamondHorse] = new(DiamondsOfManyTrips),
        [IncreaseMaxTreasures] = new(TreasuresAfterADayAway),
        [GoldenDragonFrequency] = new(game => Seen(GoldenDragonComesEarly(game))),
        [SecondDragonReverseSpikes] = new(SpikesOnTheWayBack, save => Fights.AddDragon(save, SpikeDragon)),
        [ControlledSkeletonHeads] = new(SkullBurstsAtATap, save => Fights.AddDragon(save, SkullDragon)),
        [Alchemy] = new(FrogsUsedInAnUnknownMix),
        [ExtendedPotionTime] = new(ExtraSecondsOfAPotion),
        [MoreSkullsForMegabosses] = new(SkullsOfAGhost, StandBeforeAWeakGhost),
        [DoubleRatingFromStars] = new(
            RatingOfKills,
            save => save.actualStatsDictionary[StatTypes.MonstersKilled] = 9_025
        ),
    };

    [Test]
    public void An_artefact_acts_at_once_and_after_a_restart([Values] ArtefactTypes type)
    {
        // Sets the bar for the other two plays. A measure of 100 asks for more than 103, and 0 for
        // anything above 0. Abs keeps the margin upward for negated measures, so -10 asks for more
        // than -9.7.
        var without = Play(type, buy: false, restart: false);
        var bought = Play(type, buy: true, restart: false);
        // Shows that the effect also comes back from the save, and isn't only applied at the
        // moment of buying.
        var restarted = Play(type, buy: true, restart: true);

        // More than the scenes' small differences in timing can account for.
        Assert.That(new[] { bought, restarted }, Is.All.GreaterThan(without + 0.03 * Math.Abs(without)));
    }

    /// <summary>
    /// The section is opened and closed even when nothing is bought, so that the plays differ only
    /// in the purchase and the restart.
    /// </summary>
    private static double Play(ArtefactTypes type, bool buy, bool restart)
    {
        // The test gets a case for every member of the enum, so a new artefact without an entry in
        // Trials fails here.
        var trial = Trials[type];
        using var game = TestGame.Start(save =>
        {
            // The common fight comes first and the trial's own preparation last, so what the trial
            // sets wins.
            Fights.Prepare(save, trial.Powerup);
            save.skulls = 1000;
            trial.Prepare?.Invoke(save);
        });
        game.Run(1.5f);
        var section = game.OpenArtefacts();
        if (buy)
            game.PressArtefact(type);
        game.Press(section.CloseButton);
        // The measure later gets only the game and looks up its objects afresh, so it holds
        // nothing that was found before the restart.
        if (restart)
            game.Restart();

        // The condition does work too: at each check it refills the queue, so that monsters don't
        // fall while the hero comes to rest. InitialHealth is raised along with Health to keep the
        // two equal.
        game.RunUntil(() =>
        {
            game.Queue().ForEach(monster => monster.Health = monster.InitialHealth = Fights.Tough);
            return game.Find<PlayerController>().State == PlayerController.States.Idle;
        });
        game.Run(1.5f);
        return trial.Measure(game);
    }

    private static GameplayManager Gameplay(TestGame game) => game.Find<GameplayManager>();

    /// <summary>
    /// An effect seen only with the artefact gives 1 against 0 and passes. One that is seen without
    /// it as well gives 1 against a bar of 1.03 and fails.
    /// </summary>
    private static double Seen(bool seen) => seen ? 1 : 0;

    /// <summary>A staged fight begins with his longest wait.</summary>
    private static bool GoldenDragonComesEarly(TestGame game) =>
        game.Save().coinGhostNextAppearanceDate
        < (Time.UtcNow - game.Played).AddSeconds(Balance.CoinGhostMaxAppearInterval);

    /// <summary>
    /// The 60 is also the limit in the trial of RageModeDurationBonus, which looks for more than
    /// the save was given. Change both together.
    /// </summary>
    private static void Enrage(SaveContainer save) => (save.rageModeIsActive, save.rageModeTimeLeft) = (true, 60);

    /// <summary>
    /// Counts attacks through the event that the hero and his helper share as strikers. With 3
    /// strikes in the plain play, a fourth is enough, as 4 is above 3.09.
    /// </summary>
    private static double Strikes(TestGame game, Striker striker)
    {
        var strikes = 0;
        striker.OnAttack += (_, _, _, _) => strikes++;
        game.Run(3);
        return strikes;
    }

    /// <summary>
    /// Bosses walk towards smaller X. A boss thrown back therefore has a greater X a moment after
    /// the tap, while the stun is read at once, with no time run.
    /// </summary>
    private static BossController StrikeBoss(TestGame game, float secondsAfter = 0)
    {
        var boss = game.RushBoss(Fights.Tough);
        game.RunUntil(() => boss.Node.X < 0);
        game.Tap();
        game.Run(secondsAfter);
        return boss;
    }

    /// <summary>
    /// The boss starts with Fights.Tough, so a caller gets the damage by subtracting his health
    /// from it.
    /// </summary>
    private static BossController UseOnBoss(TestGame game, PowerupTypes powerup)
    {
        var boss = game.RushBoss(Fights.Tough);
        game.PressAndWait(game.ButtonOf(powerup), seconds: 1.5f);
        return boss;
    }

    /// <summary>
    /// Takes the peak of fifty samples and not their sum, so a projectile that stays in the air
    /// over several samples isn't counted again. The action has to move the game on; with runs of
    /// 0.1 seconds the samples cover five seconds.
    /// </summary>
    private static double MostInFlight(TestGame game, ProjectileTypes type, Action tenthOfASecond) =>
        Enumerable
            .Range(0, 50)
            .Max(_ =>
            {
                tenthOfASecond();
                return game.InFlight(type);
            });

    /// <summary>
    /// The date is read as soon as the reload begins, so nearly the whole wait is still ahead. As
    /// the caller negates it, a plain reload of 20 seconds counts as -20, and the artefact must
    /// bring it above -19.4.
    /// </summary>
    private static double SecondsOfCannonsReload(TestGame game)
    {
        var button = game.ButtonOf(PowerupTypes.Cannon);
        game.Press(button);
        game.RunUntil(() => button.State == CooldownButton.States.Reloading);
        return (game.Save().powerupManagerDataDictionary[PowerupTypes.Cannon].AvailableDate - Time.UtcNow).TotalSeconds;
    }

    /// <summary>A ball's damage is a whole multiple of this.</summary>
    private static BigInteger CannonDamage(TestGame game) =>
        Gameplay(game).GetActualPlayerDamage(EquipmentAffectedPropertyTypes.CannonDamage);

    /// <summary>In whole balls, so that the hero's idle strikes don't count.</summary>
    private static double DamageBesideTheTarget(TestGame game)
    {
        // Undoes earlier losses, so that only the next ten seconds count.
        var queue = game.Queue();
        queue.ForEach(monster => monster.Health = Fights.Tough);
        game.Run(10);
        // Division of whole numbers drops anything short of a full ball. The monster with the
        // greatest loss is taken for the target and left out: losses of 0, 2 and 5 balls give 2.
        return queue
            .Select(monster => (double)((Fights.Tough - monster.Health) / CannonDamage(game)))
            .Order()
            .SkipLast(1)
            .Sum();
    }

    /// <summary>
    /// Takes what the first loss leaves over after whole balls. If a ball deals 100, a loss of 100
    /// gives 0 and a loss of 120 gives 20. This relies on the bonus not being a whole ball itself.
    /// </summary>
    private static double ExtraShareOfBallOnBoss(TestGame game)
    {
        var boss = game.RushBoss(Fights.Tough);
        boss.Health = Fights.Tough;
        game.RunUntil(() => boss.Health < Fights.Tough);
        return (double)((Fights.Tough - boss.Health) % CannonDamage(game));
    }

    /// <summary>
    /// Rapid slash is kept under the finger until it runs out, while freeze is let go after one
    /// step and gets a boss to work on.
    /// </summary>
    private static double SecondsInUse(TestGame game, PowerupTypes powerup)
    {
        if (powerup == PowerupTypes.Freeze)
            game.RushBoss(Fights.Tough);
        var button = game.ButtonOf(powerup);
        game.RunUntil(() => button.State == CooldownButton.States.Available, seconds: 600);
        // Taken after the wait for the button, so that an earlier cooldown isn't counted as use.
        var start = Time.UtcNow;
        game.Hold(button.WorldArea.Center);
        game.Step();
        if (powerup == PowerupTypes.Freeze)
            game.Release(button.WorldArea.Center);
        game.RunUntil(() => button.State == CooldownButton.States.Reloading);
        return (Time.UtcNow - start).TotalSeconds;
    }

    /// <summary>
    /// Gives the way walked in 0.2 seconds, counted only once the poison has taken hold. The caller
    /// negates it, so a slower boss comes out nearer to zero and thus greater.
    /// </summary>
    private static double PaceOfPoisonedBoss(TestGame game)
    {
        var boss = UseOnBoss(game, PowerupTypes.Poison);
        game.RunUntil(() => boss.IsPoisoned);
        game.Run(0.3f);
        var x = boss.Node.X;
        game.Run(0.2f);
        return x - boss.Node.X;
    }

    /// <summary>At the first level about every hundredth trip brings one. Only the horse is moved, to save time.</summary>
    private static double DiamondsOfManyTrips(TestGame game)
    {
        var horse = game.Find<TreasureHorse>();
        var before = game.Save().diamonds;
        var trips = 0;
        // The arrivals counted here are what ends the loop below, as CustomUpdate moves the horse
        // without running the game.
        horse.OnHorseArrived += _ => trips++;
        while (trips < 105)
            horse.CustomUpdate(needToMove: true);
        return (double)(game.Save().diamonds - before);
    }

    /// <summary>
    /// The time away has to be long enough for the limit, and not the hours, to decide the count.
    /// </summary>
    private static double TreasuresAfterADayAway(TestGame game)
    {
        game.Minimise(TimeSpan.FromHours(23));
        return game.Save().treasures;
    }

    /// <summary>
    /// The turn is awaited before the place, since the spikes must belong to the way back and not
    /// to the way out. Single also demands that the prepared dragon is the only active one.
    /// </summary>
    private static double SpikesOnTheWayBack(TestGame game)
    {
        var dragon = game.FindAll<DragonHelperController>().Single(one => one.IsActive);
        game.AwaitAttack(SpikeDragon);
        game.RunUntil(() => dragon.SpriteContainer.Scale.X < 0);
        game.RunUntil(() => dragon.Node.X < -2);
        return Seen(game.Pictures.Contains("skullSpikes"));
    }

    /// <summary>
    /// Success is that no bomb is left, so an attack that never came must not pass for it. Single
    /// sees to that by throwing unless exactly one touch area is on.
    /// </summary>
    private static double SkullBurstsAtATap(TestGame game)
    {
        game.AwaitAttack(SkullDragon);
        game.Run(1);
        game.Press(game.FindAll<InvisibleButton>().Single(area => area.IsOn).Node.Position.AsVector2());
        game.Run(0.15f);
        return Seen(game.InFlight(ProjectileTypes.SkeletonBomb) == 0);
    }

    /// <summary>
    /// Counts what has gone from the stock: 0 if the mix leaves the frogs alone, 1 if it takes one.
    /// </summary>
    private static double FrogsUsedInAnUnknownMix(TestGame game)
    {
        game.Create(IngredientTypes.Grass, IngredientTypes.Frog, IngredientTypes.Egg);
        game.Run(2.2f);
        return PotionsGame.Stock - game.Save().ingredientAmountsDictionary[IngredientTypes.Frog];
    }

    /// <summary>
    /// Some time has run since the brewing, so a plain potion has less than its Duration left. Max
    /// turns that into 0: 178 left of 180 gives 0, and 200 gives 20.
    /// </summary>
    private static double ExtraSecondsOfAPotion(TestGame game)
    {
        const PotionTypes Potion = PotionTypes.HorseRunsFasterFor3Minutes;
        game.Brew(Potion);
        return Math.Max(0, game.Save().potionTimeoutsDictionary[Potion] - Root.PotionsDataDictionary[Potion].Duration);
    }

    /// <summary>The hero is too weak to bring him on by idle strikes.</summary>
    private static void StandBeforeAWeakGhost(SaveContainer save)
    {
        Fights.BeforeMegaBoss(save, lives: 3, kingdom: 2);
        (save.upgradeLevelsDictionary[UpgradeTypes.Hero], save.megaBossHealth) = (2, 1);
    }

    /// <summary>
    /// Play has made the queue tough, so each round weakens it again for the taps to get through.
    /// The skulls are noted after the purchase, which keeps its price out of the result.
    /// </summary>
    private static double SkullsOfAGhost(TestGame game)
    {
        var before = game.Save().skulls;
        game.RunUntil(() =>
        {
            game.Queue().ForEach(monster => monster.Health = 1);
            game.Tap();
            return game.Save().skulls > before;
        });
        return (double)(game.Save().skulls - before);
    }

    private static double RatingOfKills(TestGame game)
    {
        game.Hold(game.OpenRating().StatItemsDictionary[StatTypes.MonstersKilled].Collider.WorldBounds.Center);
        game.Run(4);
        return (double)game.Save().totalRating;
    }

    /// <param name="Measure">Gives more with the artefact than without.</param>
    /// <param name="Prepare">What the scene needs in the save.</param>
    private sealed record Trial(Func<TestGame, double> Measure, Action<SaveContainer>? Prepare = null)
    {
        /// <summary>
        /// Goes to Fights.Prepare, so a trial that presses or watches a powerup has to name it.
        /// </summary>
        public PowerupTypes Powerup { get; init; } = PowerupTypes.Spear;
    }
}
