/*
 * Follows tutorial groups as a player meets them: obeyed, skipped, restarted, queued behind other
 * entries or robbed of their target. Most tests open with Begin, which prepares a save for one
 * group and returns once the group has come up. From there AwaitStep yields the overlay at a step,
 * Obey does what that step shows, and Learn plays the group through, reporting the steps to a
 * callback. Progress is read from the save, where a group is over once its index equals its number
 * of steps; AssertIsOver checks this together with the state of the overlay. Tests that must act
 * before the lesson appears use Start or TestGame.Start instead.
 */
namespace Torvel.Tests;

public sealed class TutorialTests
{
    private static readonly TutorialGroups[] Groups = [.. TUTORIALS_BY_GROUP.Keys];

    /// <summary>
    /// The skipping test presses the skip button at the first awaited step, so a group belongs here
    /// only if it offers the button there.
    /// </summary>
    private static readonly TutorialGroups[] Skippable =
    [
        TutorialGroups.Intro,
        TutorialGroups.BossStartRushHit,
        TutorialGroups.BossGone,
        TutorialGroups.BossDead,
        TutorialGroups.UpgradesReminder,
        TutorialGroups.UseTimeRoulette,
        TutorialGroups.DragonHelperBuy,
        TutorialGroups.Stats,
        TutorialGroups.TreasureHorseUnlock,
        TutorialGroups.TreasureChest,
        TutorialGroups.Potions,
        TutorialGroups.EquipmentRings,
        TutorialGroups.Megaboss,
    ];

    [TestCaseSource(nameof(Groups))]
    public void A_poor_player_gets_through_by_pressing_where_the_finger_points(TutorialGroups group)
    {
        using var game = Begin(group);
        var seen = new List<TutorialTypes>();

        game.Learn(group, seen.Add);

        // Except keeps the order of the group but also drops repeats, so a step type that occurred
        // twice in a group would be expected once. The four types taken out are not among the
        // steps that Learn reports.
        var shownByTheOverlay = TUTORIALS_BY_GROUP[group]
            .Except([
                TutorialTypes.Wait,
                TutorialTypes.ResetCooldownsIntro,
                TutorialTypes.EquipmentWelcome,
                TutorialTypes.EquipmentSummary,
            ]);
        Assert.That(seen, Is.EqualTo(shownByTheOverlay));
        AssertIsOver(game, group);
    }

    /// <summary>
    /// Samples points along the hand while each step is shown and collects the texts that any of
    /// them falls on. The set holds a text once per step, however many moments it stays covered.
    /// </summary>
    [TestCaseSource(nameof(Groups))]
    public void The_hand_covers_no_text_of_what_it_points_at(TutorialGroups group)
    {
        // Down both sides of the forefinger and the palm, in the hand's own measure.
        (float X, float Y)[] hand =
        [
            (-0.1f, -0.1f),
            (0.1f, -0.1f),
            (-0.1f, -0.4f),
            (0.1f, -0.4f),
            (-0.3f, -0.6f),
            (0.5f, -0.6f),
            (-0.1f, -1.1f),
            (0.4f, -1.1f),
        ];
        using var game = Begin(group);
        var finger = game.FindNode("Follower/tutorHand").Get<Sprite>()!;
        HashSet<string> covered = [];

        game.Learn(group, Watch);

        Assert.That(covered, Is.Empty);

        void Watch(TutorialTypes step)
        {
            // Looks before it runs the game, up to 30 times at 0.1 seconds, so about three seconds
            // of the hand's movement are seen. It stops early when the hand goes out.
            for (var moment = 0; moment < 30 && finger.IsOn; moment++, game.Run(0.1f))
            {
                // FlipX mirrors the picture but not the node's transform, so the mirroring is
                // repeated here: (0.5, -0.6) is looked up at (-0.5, -0.6).
                var spots = hand.Select(spot =>
                    finger.Node.ToWorld(new(finger.FlipX ? -spot.X : spot.X, spot.Y, 0)).AsVector2()
                );
                // Text that is not in front of the fade is left out, so the hand may cover it.
                var lit = game.Draw().Where(item => GameDriver.IsText(item) && item.Node.Z < Depths.Fade);
                covered.UnionWith(
                    lit.Where(text => spots.Any(text.Area.Contains)).Select(text => $"{step}: {text.Picture}")
                );
            }
        }
    }

    [TestCaseSource(nameof(Skippable))]
    public void Skipping_ends_the_group_and_lets_time_run(TutorialGroups group)
    {
        using var game = Begin(group);

        game.Press(game.AwaitStep().SkipButton);

        AssertIsOver(game, group);
        Assert.That(Root.IsTimePaused(), Is.False);
    }

    /// <summary>
    /// The test obeys one step and then skips or learns the rest. In the horse's group the skip
    /// lands on index 2, so index 1 is reported as done without a press from the test. The
    /// completion counts there even when the last step is skipped.
    /// </summary>
    [TestCase(TutorialGroups.BossGone, false, "0 done, 1 done", 0)]
    [TestCase(TutorialGroups.BossGone, true, "0 done, 1 skipped", 0)]
    [TestCase(TutorialGroups.TreasureHorseUnlock, false, "0 done, 1 done, 2 done", 1)]
    [TestCase(TutorialGroups.TreasureHorseUnlock, true, "0 done, 1 done, 2 skipped", 1)]
    public void Each_step_is_reported_and_the_horses_lesson_counts_as_the_tutorials_end(
        TutorialGroups group,
        bool skipsLast,
        string steps,
        int completions
    )
    {
        // These stand in for the real services and keep what they are sent, so that the reports
        // can be read back after play.
        var (analytics, attribution) = (new PlayedAnalytics(), new PlayedAttribution());
        using var game = TestGame.Start(
            save => Lessons.Prepare(save, group),
            new GameSetup { Services = services => services with { Analytics = analytics, Attribution = attribution } }
        );
        game.AwaitStep();
        game.Obey();

        if (skipsLast)
            game.Press(game.AwaitStep().SkipButton);
        else
            game.Learn(group);

        // Pairs the nth index with the nth skipped flag, so index 1 with true becomes "1 skipped".
        // Anything but true reads as done.
        var reported = Reported("index")
            .Zip(Reported("skipped"), (index, skipped) => $"{index} {(skipped is true ? "skipped" : "done")}");
        Assert.That(string.Join(", ", reported), Is.EqualTo(steps));
        Assert.That(Reported("type"), Is.All.EqualTo($"{group}"));
        // With zero completions this asserts that the token was not sent at all.
        Assert.That(attribution.Tokens, Has.Exactly(completions).EqualTo("isTutorialComplete"));

        IEnumerable<object> Reported(string parameter) => analytics.Reported("_tutorialAdvanced", parameter);
    }

    [Test]
    public void A_new_player_is_greeted_and_shown_the_first_boss_but_only_on_the_first_start()
    {
        using var game = TestGame.Start(setup: new GameSetup { NewPlayer = true });
        Assert.That(game.AwaitStep().Type, Is.EqualTo(TutorialTypes.Intro1));
        Assert.That(Root.IsTimePaused());
        game.Learn(TutorialGroups.Intro);
        game.Reach(TutorialGroups.BossStartRushHit);

        // Restarts while the boss lesson is still up. The next step is one that BossGone begins
        // with, so neither the greeting nor the boss lesson is repeated.
        game.Restart();

        // A fight that was left counts as an escape.
        Assert.That(game.AwaitStep().Type, Is.EqualTo(TutorialTypes.UpgradesButton));
    }

    [TestCase(TutorialGroups.DragonHelperBuy, false)]
    [TestCase(TutorialGroups.Stats, true)]
    public void A_finger_draws_back_from_its_target_and_a_mirrored_one_pokes_into_it(
        TutorialGroups group,
        bool mirrored
    )
    {
        using var game = Begin(group);
        var tutorial = game.AwaitStep();
        var finger = game.FindNode("Follower/tutorHand").Get<Sprite>()!;
        // The vector (-sin, cos) is the hand's own upward axis in the world: (0, 1) at 0 degrees
        // and (-1, 0) at 90.
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(finger.Node.LocalRotation));
        List<float> advances = [];
        // The hand moves to and fro, so a single frame proves little. The average over NATIVE_FPS
        // frames tells on which side of the target it spends its time.
        for (var frame = 0; frame < MainManager.NATIVE_FPS; frame++)
        {
            game.Step();
            // The offset from the target along the hand's axis: negative when the hand is drawn
            // back, positive when it reaches past the tip.
            advances.Add(Vector2.Dot(finger.Node.Position.AsVector2() - tutorial.FingerTip!.Value, new(-sin, cos)));
        }

        Assert.That((finger.FlipX, advances.Average() > 0), Is.EqualTo((mirrored, mirrored)));
    }

    [Test]
    public void A_restart_in_the_middle_begins_the_group_anew()
    {
        using var game = Begin(TutorialGroups.Potions);
        game.AwaitStep();
        // Moves on to the second step, so that the restart has progress within the group to lose.
        game.Obey();
        Assert.That(game.AwaitStep().Type, Is.EqualTo(TutorialTypes.PotionSelect));

        game.Restart();

        Assert.That(game.AwaitStep().Type, Is.EqualTo(TutorialTypes.PotionSection));
    }

    [Test]
    public void Taps_meant_for_the_monsters_do_not_send_the_narrator_away_unheard()
    {
        using var game = Begin(TutorialGroups.Intro);
        var tutorial = game.Find<TutorialOverlay>();
        game.RunUntil(() => tutorial.Type == TutorialTypes.Intro1);

        // Ten taps must leave the narrator in place and eighteen must move him on. The turning
        // point may lie anywhere between without failing the test.
        game.Tap(times: 10);
        Assert.That(tutorial.Type, Is.EqualTo(TutorialTypes.Intro1));

        game.Tap(times: 8);
        Assert.That(tutorial.Type, Is.EqualTo(TutorialTypes.Intro2));
    }

    [Test]
    public void The_demo_leads_from_the_map_to_the_greeting_and_keeps_its_progress()
    {
        var setup = new GameSetup { NewPlayer = true, Settings = settings => settings with { DemoMode = 1 } };
        using var game = TestGame.Start(setup: setup);
        Assert.That(game.Find<UIMapSection>().Visible);
        Assert.That(game.AwaitStep().Type, Is.EqualTo(TutorialTypes.Intro1));
        game.Learn(TutorialGroups.Intro);
        game.Tap(times: 3);
        var coins = game.Save().coins;

        // The first start showed the map. After the restart the demo scene must open with the map
        // hidden and the coins as they were.
        game.Restart();

        Assert.That(game.Scene, Is.EqualTo(SceneNumber.Demo));
        Assert.That(game.Find<UIMapSection>().Visible, Is.False);
        Assert.That(game.Save().coins, Is.EqualTo(coins));
    }

    [Test]
    public void Brewing_is_not_taught_to_a_player_who_lacks_an_ingredient()
    {
        using var game = TestGame.Start(save =>
        {
            // Prepare sets up all that the lesson needs, so the ingredient has to be taken away
            // after it.
            Lessons.Prepare(save, TutorialGroups.Potions);
            save.ingredientAmountsDictionary[IngredientTypes.Frog] = 0;
        });

        Assert.That(game.Find<UITopGUIOverlay>().IsIdle);
    }

    [Test]
    public void Only_what_is_pointed_at_answers_and_it_goes_back_afterwards()
    {
        using var game = Begin(TutorialGroups.BossGone);
        var gui = game.Gui!;
        // Read before AwaitStep, because a step changes the depth of the button it points at.
        // Obeying must bring the button back to exactly this value.
        var restingDepth = gui.GameplayBar.UpgradesButton.Node.Z;
        var tutorial = game.AwaitStep();

        // Neither a press on another button nor taps on the field may advance the step or change
        // the bar.
        game.Press(gui.GameplayBar.DragonsButton);
        game.Tap(times: 3);
        Assert.That(tutorial.Type, Is.EqualTo(TutorialTypes.UpgradesButton));
        Assert.That(gui.CurrentGameplayBarType, Is.EqualTo(GameplayBarTypes.Gameplay));

        game.Obey();
        Assert.That(gui.GameplayBar.UpgradesButton.Node.Z, Is.EqualTo(restingDepth));
    }

    [Test]
    public void The_row_that_must_be_bought_cannot_be_scrolled_away()
    {
        using var game = Begin(TutorialGroups.FirstArtefactBuy);
        game.AwaitStep();
        game.Obey();
        // FingerTip is the spot pointed at, not the moving hand, so it can be compared exactly. If
        // the list scrolled, the row and this spot would move with it.
        var tip = game.AwaitStep().FingerTip!.Value;

        game.Drag(tip, tip + new Vector2(0, 5));
        game.Wheel(tip, -10);

        Assert.That(game.AwaitStep().FingerTip, Is.EqualTo(tip));
    }

    [Test]
    public void A_step_done_while_it_waits_behind_another_entry_leaves_that_entry_alone()
    {
        // Start rather than Begin, because the window has to be in the queue before the lesson is.
        using var game = Start(TutorialGroups.GoldenDragon);
        var (overlay, dragon) = (game.Find<UITopGUIOverlay>(), game.Find<CoinGhostController>());
        var window = overlay.MiniMessageWindow;
        overlay.EnqueueWindow(window, fade: false);
        dragon.StartRush();
        // The dragon is held for his lesson although the window is still the entry on show, so the
        // step is waiting behind it.
        game.RunUntil(() => dragon.IsPausedByTutorial);

        // Clicks the dragon's touch item directly, past the window on top. That completes the
        // waiting step, which must not close the window.
        dragon.GetTransform().Get<TouchItem>()!.SimulateClick();
        Assert.That(overlay.IsShowing(window));
        // Takes the window away by hand. The step behind it is done and must not appear now.
        overlay.RemoveActiveParams();

        AssertIsOver(game, TutorialGroups.GoldenDragon);
        Assert.That(dragon.IsPausedByTutorial, Is.False);
    }

    [Test]
    public void A_group_whose_target_has_gone_is_taken_back_and_comes_again()
    {
        using var game = Begin(TutorialGroups.GoldenDragon);

        game.Find<CoinGhostController>().Hide();
        game.Run(1);

        Assert.That(Root.IsTimePaused(), Is.False);
        // Reaching the group a second time works only if losing the target did not count as
        // finishing the lesson.
        game.Reach(TutorialGroups.GoldenDragon);
    }

    [Test]
    public void Groups_wait_their_turn_and_one_that_has_lost_its_point_is_dropped()
    {
        using var game = TestGame.Start(save =>
        {
            Lessons.Prepare(save, TutorialGroups.BossGone);
            // Opens two more groups besides BossGone. BossDead loses its point once the coins are
            // spent, so Potions must be the next to show.
            save.potionsAreAvailable = true;
            save.tutorialIndexesDictionary[TutorialGroups.BossDead] = 0;
            save.tutorialIndexesDictionary[TutorialGroups.Potions] = 0;
        });

        // It spends the coins that the second lesson in upgrading needs.
        game.Learn(TutorialGroups.BossGone);

        Assert.That(game.AwaitStep().Type, Is.EqualTo(TutorialTypes.PotionSection));
    }

    private static TestGame Start(TutorialGroups group) => TestGame.Start(save => Lessons.Prepare(save, group));

    private static TestGame Begin(TutorialGroups group)
    {
        var game = Start(group);
        // The caller's using takes over only after the return, so a game that fails to reach the
        // group has to be disposed of here.
        try
        {
            game.Reach(group);
            return game;
        }
        catch
        {
            game.Dispose();
            throw;
        }
    }

    /// <summary>
    /// Runs two seconds first, so that closing entries can leave and a lesson that wrongly follows
    /// can show itself. An untagged entry may still be active. Time is not checked here.
    /// </summary>
    private static void AssertIsOver(TestGame game, TutorialGroups group)
    {
        var overlay = game.Find<UITopGUIOverlay>();
        game.Run(2);
        Assert.That(game.Save().tutorialIndexesDictionary[group], Is.EqualTo(TUTORIALS_BY_GROUP[group].Count));
        Assert.That(overlay.ActiveParams?.Tag, Is.Null);
        Assert.That(overlay.Tutorial.SkipButton.Visible, Is.False);
    }
}
