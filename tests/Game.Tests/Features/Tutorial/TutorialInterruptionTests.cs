/*
 * Plays tutorial groups to their end while a restart, a window, a falling boss or the golden
 * dragon gets in the way. The tests prepare a save for one group, bring that group up and then
 * leave the playing to PlayUntil, which presses or obeys whatever the overlay shows until a
 * condition holds. A disturbance that has to recur goes in as the meanwhile callback, which runs
 * in each round before the game advances. PlayOut wraps this loop and adds the closing checks on
 * progress, time and the skip button.
 */
namespace Torvel.Tests;

/// <summary>Whatever comes in between, a player who does as shown gets through, and time runs again.</summary>
public sealed class TutorialInterruptionTests
{
    /// <summary>
    /// Counts rounds of PlayUntil, not real presses: a round that finds nothing to press counts
    /// too. At 0.6 seconds a round, 80 rounds are at least 48 seconds of play.
    /// </summary>
    private const int MostPresses = 80;

    private static readonly TutorialGroups[] Groups = [.. TUTORIALS_BY_GROUP.Keys];

    private static readonly TutorialGroups[] GroupsOfAnyMoment =
    [
        .. Groups.Except([TutorialGroups.TreasureHorseHighlight, TutorialGroups.DragonHelperBuy]),
    ];

    [TestCaseSource(nameof(Groups))]
    public void A_restart_at_each_step(TutorialGroups group)
    {
        var steps = TUTORIALS_BY_GROUP[group];
        for (var step = 0; step < steps.Count; step++)
        {
            using var game = TestGame.Start(save => Lessons.Prepare(save, group));
            game.Reach(group);
            // The index is the number of steps done. Some steps may pass without pausing time, so
            // >= lets play run on to a later one that does.
            PlayUntil(game, () => game.Save().tutorialIndexesDictionary[group] >= step && Root.IsTimePaused());

            // The treasure that the horse was throwing is counted, and its moment would never come again.
            game.Restart(prepare: save => save.treasures -= group == TutorialGroups.TreasureHorseHighlight ? 1 : 0);

            // A group that is already complete after the restart would not come up again, so it is
            // reached only if steps are left.
            if (!IsComplete(game, group))
                game.Reach(group);
            PlayOut(game, group);
        }
    }

    [TestCaseSource(nameof(Groups))]
    public void A_window_before_each_step(TutorialGroups group)
    {
        using var game = TestGame.Start(save => Lessons.Prepare(save, group));
        var overlay = game.Find<UITopGUIOverlay>();
        game.Reach(group);
        // Remembers which entries have had their window. Without it an entry that comes back after
        // the message would be interrupted again in later rounds.
        var interrupted = new HashSet<TopGuiOverlayQueueParamsBase>();

        PlayOut(game, group, meanwhile: Interrupt);

        void Interrupt()
        {
            if (overlay.ActiveParams is { Tag: not null } entry && interrupted.Add(entry))
                overlay.EnqueueMiniMessage(UIMiniMessageWindow.Types.VariousWarnings, "", "OK", critical: true);
        }
    }

    [TestCaseSource(nameof(GroupsOfAnyMoment))]
    public void A_boss_who_falls_meanwhile(TutorialGroups group)
    {
        using var game = TestGame.Start(save =>
        {
            Lessons.Prepare(save, group);
            Fights.BeforeBoss(save, save.bossLevel);
            save.upgradeLevelsDictionary[UpgradeTypes.Hero] = 1;
            save.coins = Balance.TorvelUpgradeCostList[0];
        });
        var (overlay, gameplay) = (game.Find<UITopGUIOverlay>(), game.Find<GameplayManager>());
        var boss = game.FightUntil(BossStates.RushingNow);
        // With one point of health left, the next blow in FightOn fells him while the lesson is
        // up.
        boss.Health = 1;

        gameplay.SetActiveTutorial(group);

        // This doesn't go through PlayOut, so the group need not be complete: the overlay must
        // come to rest with monsters queued and time running.
        PlayUntil(game, () => overlay.IsIdle && game.Queue().Count > 0, meanwhile: FightOn);
        Assert.That(Root.IsTimePaused(), Is.False);

        void FightOn()
        {
            LeaveSections(game);
            game.Tap(times: 3);
        }
    }

    [TestCaseSource(nameof(Groups))]
    public void The_golden_dragon_with_his_own_lesson(TutorialGroups group)
    {
        using var game = TestGame.Start(save =>
        {
            Lessons.Prepare(save, group);
            // An index of zero opens both dragon lessons again, on top of the group under test.
            save.tutorialIndexesDictionary[TutorialGroups.GoldenDragon] = 0;
            save.tutorialIndexesDictionary[TutorialGroups.GoldenDragon2] = 0;
        });
        var dragon = game.Find<CoinGhostController>();
        game.Reach(group);
        // Reaching the group may already have set him rushing, as his own lesson needs him in
        // flight.
        if (!dragon.RushingNow)
            dragon.StartRush();
        dragon.GetTransform().X = 0.1f * Screen.Left;

        PlayOut(game, group);

        // The group's end is not enough, as his rush and his own lesson may outlast it; both must
        // end and leave time running.
        PlayUntil(game, () => !dragon.RushingNow && !Root.IsTimePaused(), meanwhile: () => LeaveSections(game));
    }

    private static void LeaveSections(TestGame game)
    {
        // A section is closed only while the overlay is idle, because a lesson that is showing may
        // point into it.
        if (game.Find<UITopGUIOverlay>().IsIdle)
            game.Find<GameplayManager>()
                .ChangeGUISection(null, clearStackForNullSection: true, GameplayBarTypes.Gameplay);
    }

    private static bool IsComplete(TestGame game, TutorialGroups group) =>
        game.Save().tutorialIndexesDictionary[group] == TUTORIALS_BY_GROUP[group].Count;

    private static void PlayOut(TestGame game, TutorialGroups group, Action? meanwhile = null)
    {
        var overlay = game.Find<UITopGUIOverlay>();
        PlayUntil(game, () => overlay.IsIdle, meanwhile);

        Assert.That(IsComplete(game, group));
        Assert.That(Root.IsTimePaused(), Is.False);
        Assert.That(overlay.Tutorial.SkipButton.Visible, Is.False);
    }

    private static void PlayUntil(TestGame game, Func<bool> isThere, Action? meanwhile = null)
    {
        var overlay = game.Find<UITopGUIOverlay>();
        // The condition is tested again after the game has run, so that no press follows once it
        // holds. A press at that point would carry the game past the moment the caller waits for.
        for (var presses = 0; !isThere(); presses++)
        {
            Assert.That(presses, Is.LessThan(MostPresses), $"Stuck at {overlay.ActiveParams}");
            meanwhile?.Invoke();
            game.Run(0.6f);
            if (isThere())
                return;

            // Intersect keeps the order of Pressable, so this takes the last pressable box that
            // belongs to the window. If there is none yet, the press goes to the world's origin.
            // With no step, or a Wait step, the round just lets time pass.
            if (overlay.ActiveParams is TopGuiOverlayQueueParamsWindow { Window: var window })
                game.Press(
                    game.Pressable().Intersect(window.Node.FindAll<TouchBox>()).LastOrDefault()?.WorldBounds.Center
                        ?? Vector2.Zero
                );
            else if (overlay.Tutorial.Type is not (null or TutorialTypes.Wait))
                game.Obey();
        }
    }
}
