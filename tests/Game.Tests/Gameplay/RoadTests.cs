/*
 * Plays the fight on the road in a headless game and checks what a player would see there: the
 * queue of monsters, the hero's blows, snow, scenery, tap multipliers and timed visitors. Each
 * test shapes the starting save in the callback given to TestGame.Start, lets game time pass with
 * Run, RunUntil, Step or Tap, and then reads live components or a fresh Save(). The Monsters
 * helper gives the tests a common view of the road, so its filter and order decide what "first in
 * the queue" means in them.
 */
namespace Torvel.Tests;

public sealed class RoadTests
{
    [Test]
    public void A_crowd_waits_at_the_start_and_the_hero_rides_up_to_it()
    {
        using var game = TestGame.Start();
        var hero = game.Find<PlayerController>();
        // Checked before any time has run, so the crowd has to come from the start itself and not
        // from later spawning.
        Assert.That(Monsters(game), Has.Count.GreaterThanOrEqualTo(Balance.MonstersToSpawnDuringEnvironmentChange));

        game.RunUntil(() => hero.State == PlayerController.States.Idle, seconds: 10);

        var queue = Monsters(game);
        Assert.That(hero.NearestMonster, Is.SameAs(queue[0]));
        // The monsters form a chain from left to right: for a queue of a, b, c the expected
        // right-hand neighbours are b, c and null. A gap or a wrong order in the links fails here
        // even if the positions are right.
        Assert.That(queue.Select(monster => monster.ActiveMonsterToTheRight), Is.EqualTo(queue.Skip(1).Append(null)));
        Assert.That(queue[0].Node.X, Is.GreaterThan(hero.Node.X));
    }

    /// <summary>
    /// Levels 2 and 3 stand on either side of the change: the flake picture must be missing at one
    /// and drawn at the other after a single step.
    /// </summary>
    [TestCase(2, false)]
    [TestCase(3, true)]
    public void It_snows_in_the_winter_alone(int environmentLevel, bool snows)
    {
        using var game = TestGame.Start(save => save.environmentLevel = environmentLevel);
        game.Step();
        Assert.That(game.Pictures.Contains("fx_flake"), Is.EqualTo(snows));
    }

    [Test]
    public void Taps_clear_the_road_and_more_monsters_come()
    {
        using var game = TestGame.Start(save =>
        {
            // A strong hero kills quickly enough for 300 taps to get through several batches. The
            // objective's counter serves as the kill count, and the target of 1000 leaves it room
            // to climb.
            save.upgradeLevelsDictionary[UpgradeTypes.Hero] = 100;
            save.activeObjectiveTargetValue = 1000;
        });

        game.Tap(times: 300);

        Assert.That(
            (int)game.Save().activeObjectiveCurrentValue,
            Is.GreaterThan(2 * Balance.MonstersToSpawnDuringEnvironmentChange)
        );
        // Together with the count above, this shows that spawning keeps up with killing: a road
        // that was merely emptied would fail.
        Assert.That(Monsters(game), Is.Not.Empty);
    }

    [Test]
    public void A_table_with_empty_rows_neither_hangs_a_rage_nor_empties_the_road()
    {
        using var game = TestGame.Start(save =>
        {
            save.upgradeLevelsDictionary[UpgradeTypes.Hero] = 100;
            (save.rageModeIsActive, save.rageModeTimeLeft, save.activeObjectiveTargetValue) = (true, 60, 1000);
        });
        // Replaced only after the start, so the first crowd stands already and the rows of zero
        // monsters meet the spawning that follows. The kill count can pass three batches only if
        // new monsters still come, and the test can end only if the spawning does.
        ShippedBalance.Replace(ShippedBalance.With(("monsterSpawnRowMin", "0"), ("monsterSpawnRowMax", "0")));

        game.Tap(times: 300);

        Assert.That(
            (int)game.Save().activeObjectiveCurrentValue,
            Is.GreaterThan(3 * Balance.MonstersToSpawnDuringEnvironmentChange)
        );
    }

    [Test]
    public void A_hero_left_standing_strikes_every_three_seconds()
    {
        // Monsters of level 100 are meant to outlast the blows, so that the hero stays at the same
        // fight while they are counted.
        using var game = TestGame.Start(save => save.monstersLevel = 100);
        var hero = game.Find<PlayerController>();
        game.RunUntil(() => hero.State == PlayerController.States.Idle, seconds: 10);
        var strikes = 0;
        hero.OnAttack += (_, _, _, _) => strikes++;

        // Counting starts once the hero is idle. At one strike every 3 seconds, 12.5 seconds hold
        // those at 3, 6, 9 and 12, and the spare half second keeps the last one off the edge.
        game.Run(seconds: 12.5f);

        Assert.That(strikes, Is.EqualTo(4));
    }

    [TestCase(true, 0.25f, 1)]
    [TestCase(true, 0.1f, 2)]
    [TestCase(true, 0.05f, 3)]
    [TestCase(false, 0.05f, 1)] // not before the upgrades have been shown
    public void Fast_taps_earn_a_multiplier_that_fades(bool showUpgrades, float secondsEach, int multiplier)
    {
        using var game = TestGame.Start(save => (save.showUpgrades, save.monstersLevel) = (showUpgrades, 100));

        // Tapping goes on for about four seconds at each pace: 16 taps at 0.25 s, 40 at 0.1 s and
        // 80 at 0.05 s. These are 4, 10 and 20 taps a second, which must show x1, x2 and x3.
        game.Tap(times: (int)(4 / secondsEach), secondsEach);
        Assert.That(game.Texts, Has.Some.Contains("taps/s").And.EndsWith($"x{multiplier}"));

        // The rate has to fall back to zero by itself once nobody taps.
        game.Run(seconds: 6);
        Assert.That(game.Shows("0 taps/s"));
    }

    /// <summary>
    /// In the expected start, n is any monster that is not strong and S a strong one. A counter of
    /// 3 puts two ordinary monsters before the strong run, since the third place is already strong;
    /// a counter of 1 puts none.
    /// </summary>
    [TestCase(3, 2, "nnSS")]
    [TestCase(1, 0, "S")] // an interval always ends with a strong one
    public void Strong_monsters_come_in_runs(int untilStrong, int strong, string start)
    {
        using var game = TestGame.Start(save =>
        {
            save.monstersLeftToSpawnBeforeStrongMonsterSpawn = untilStrong;
            save.strongMonstersLeftToSpawnDuringCurrentInterval = strong;
            // The save stands at the last interval of the list, so finishing it must wrap the
            // index round to zero, as the last assertion checks.
            save.strongMonstersSpawnIntervalIndex = Balance.StrongMonstersSpawnIntervalsList.Count - 1;
        });

        var kinds = string.Concat(Monsters(game).Select(monster => monster.Type == MonsterTypes.Strong ? 'S' : 'n'));

        // The three ordinary monsters after the run prove that it stops at its length and that the
        // next interval does not begin with strong ones.
        Assert.That(kinds, Does.StartWith(start + "nnn"));
        Assert.That(game.Save().strongMonstersSpawnIntervalIndex, Is.Zero);
    }

    /// <summary>
    /// Chapters 5 and 6 of the first kingdom give lands 05 and 01, while chapters 1 and 2 of the
    /// second give 06 and 01, so both numbers count. A mega boss objective overrides them with land
    /// 00.
    /// </summary>
    [TestCase(1, 5, ObjectiveData.Types.KillMonstersToMakeBossAppear, "05")]
    [TestCase(1, 6, ObjectiveData.Types.KillMonstersToMakeBossAppear, "01")]
    [TestCase(2, 1, ObjectiveData.Types.KillMonstersToMakeBossAppear, "06")]
    [TestCase(2, 2, ObjectiveData.Types.KillMonstersToMakeBossAppear, "01")]
    [TestCase(1, 2, ObjectiveData.Types.KillMonstersToMakeMegaBossAppear, "00")]
    public void The_land_follows_kingdom_and_chapter(
        int kingdom,
        int environment,
        ObjectiveData.Types objective,
        string land
    )
    {
        using var game = TestGame.Start(save =>
            (save.megaBossLevel, save.environmentLevel, save.activeObjectiveType) = (kingdom, environment, objective)
        );
        Assert.That(game.Pictures, Has.Some.StartsWith($"monster_{land}_"));
        // Land 00 has no numbered background of its own here: the mega boss picture is expected in
        // its place.
        Assert.That(game.Pictures, Does.Contain(land == "00" ? "bgr_megaboss_1" : $"bgr_{land}_1"));
    }

    [Test]
    public void An_open_section_stops_the_fight_but_not_the_clock()
    {
        using var game = TestGame.Start(save =>
        {
            (save.rageModeIsActive, save.rageModeTimeLeft) = (true, 10);
            (save.potionsAreAvailable, save.potionResearchStarted) = (true, true);
            // Research ends 30 seconds from now, well inside the 61 seconds run below, and must
            // finish although the section is open.
            save.potionResearchCompleteDate = Time.UtcNow.AddSeconds(30);
            // With every amount at zero, whatever the finished research gives can be read off
            // exactly.
            save.ingredientAmountsDictionary.ChangeValues((_, _) => 0);
        });
        var gui = game.Find<UIGui>();
        gui.ChangeSection(SectionTypes.Advanced, clearStackForNullSection: false, playerLevel: 1);
        // Positions and rage time are taken after the section has opened, so the comparison covers
        // only the time during which the fight should stand still.
        var places = Monsters(game).Select(monster => monster.Node.X).ToList();
        var rageLeft = game.Save().rageModeTimeLeft;

        game.Run(seconds: 61);

        var save = game.Save();
        // Only as many monsters as were noted are compared, from the left, so one that joins at
        // the right end does not matter.
        Assert.That(Monsters(game).Select(monster => monster.Node.X).Take(places.Count), Is.EqualTo(places));
        Assert.That(save.rageModeTimeLeft, Is.EqualTo(rageLeft));
        Assert.That(save.minutesPlayed, Is.EqualTo(BigInteger.One));
        Assert.That(
            (save.potionResearchStarted, save.potionsUnlocked),
            Is.EqualTo((false, Balance.StartPotionsUnlocked + 1))
        );
        // With N potions unlocked at the start, index N of the zero-based list is the one just
        // unlocked. One of each of its ingredients must have been handed out.
        var recipe = Root.PotionsDataList[Balance.StartPotionsUnlocked].NeededIngredientsList;
        Assert.That(recipe.Select(ingredient => save.ingredientAmountsDictionary[ingredient]), Is.All.EqualTo(1));

        game.Press(gui.AdvancedSection.CloseButton);
        // Rage picks up where it stopped, so the time noted earlier plus one second is enough to
        // end it. Its end must also move the short boost on to Waiting.
        game.Run(seconds: rageLeft + 1);

        var later = game.Save();
        Assert.That(
            (later.rageModeIsActive, later.shortMegaRewardBoostState),
            Is.EqualTo((false, ShortBoostStates.Waiting))
        );
    }

    [TestCase(false)]
    [TestCase(true)]
    public void The_golden_dragon_comes_on_time_once_he_is_unlocked(bool unlocked)
    {
        using var game = TestGame.Start(save =>
        {
            // One level below the minimum is the nearest case in which he must stay away; the
            // minimum itself is enough to unlock him.
            save.bossLevel = Balance.CoinGhostMinBossLevelToAppear - (unlocked ? 0 : 1);
            save.coinGhostNextAppearanceDate = Time.UtcNow.AddSeconds(5);
        });
        var dragon = game.Find<CoinGhostController>();
        Assert.That(dragon.RushingNow, Is.False);

        // The date is due after 5 seconds, so at 6 only the boss level can hold him back.
        game.Run(seconds: 6);

        Assert.That(dragon.RushingNow, Is.EqualTo(unlocked));
    }

    /// <summary>
    /// Dead or switched-off monsters are left out, because FindAll may return them too. Sorting by
    /// X puts the one nearest to the hero first, as the hero comes from the left.
    /// </summary>
    private static List<MonsterController> Monsters(TestGame game) =>
        [
            .. game.FindAll<MonsterController>()
                .Where(monster => monster.IsOn && monster.IsStillAlive)
                .OrderBy(monster => monster.Node.X),
        ];
}
