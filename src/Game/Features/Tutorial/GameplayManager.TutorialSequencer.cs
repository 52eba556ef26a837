namespace Torvel;

// Runs the tutorial groups that the game asks for, one at a time, and counts their steps.
public sealed partial class GameplayManager
{
    /// <summary>They belong to the very first start: who comes back later isn't shown them.</summary>
    private static readonly TutorialGroups[] FirstStartTutorials =
    [
        TutorialGroups.Intro,
        TutorialGroups.BossStartRushHit,
    ];

    /// <summary>They make sense only at the moment that asks for them.</summary>
    private static readonly TutorialGroups[] MomentaryTutorials =
    [
        TutorialGroups.DragonHelperBuy,
        TutorialGroups.TreasureHorseHighlight,
        TutorialGroups.CloseMap,
    ];

    private TutorialScript? activeTutorialScript;

    /// <summary>Queues all of the group's entries, whatever its progress and its precondition.</summary>
    internal void SetActiveTutorial(TutorialGroups group)
    {
        activeTutorial = (group, 0);
        activeTutorialScript = WriteTutorialScript(group);
        if (group is TutorialGroups.GoldenDragon or TutorialGroups.GoldenDragon2)
            coinGhost.IsPausedByTutorial = true;
        activeTutorialScript.Enqueue();
    }

    private void WireTutorial()
    {
        Overlay.Tutorial.OnSkip += SkipTutorial;
        Overlay.Tutorial.OnStepLost += WithdrawTutorial;
        Overlay.OnFadeTapped += HandleTopGUIOverlayOnFadeTapped;
        gui.OnCurrentGameplayBarTypeChanged += HandleGUIOnCurrentGameplayBarTypeChanged;
        WireRetiredTutorials();
    }

    /// <summary>After a start each group is either over or begins with its first step.</summary>
    private void RestoreTutorialStates()
    {
        foreach (var group in TUTORIALS_BY_GROUP.Keys)
        {
            if (RetiredTutorials.Contains(group) || (introShown && FirstStartTutorials.Contains(group)))
                MarkTutorialGroupComplete(group);
            RewindTutorialGroup(group);
        }
    }

    private void RewindTutorialGroup(TutorialGroups group)
    {
        if (!GetIfTutorialGroupIsComplete(group))
            tutorialIndexesDictionary[group] = 0;
    }

    private void StartTutorials(bool isFirstStart)
    {
        enableTutorials = true;
        if (isFirstStart)
            ShowTutorialGroup(TutorialGroups.Intro);
        foreach (var group in TUTORIALS_BY_GROUP.Keys.Where(earlyTutorialsHashset.Contains))
            ShowTutorialGroup(group);
        earlyTutorialsHashset.Clear();
        TryToShowAnyTutorial();

        // It would stay white behind a step, which stops time.
        if (Root.IsTimePaused())
            miniPool.EndFlashEffect();
    }

    private void TryToShowAnyTutorial()
    {
        foreach (var group in tutorialIndexesDictionary.Keys.Except(MomentaryTutorials).ToList())
            ShowTutorialGroup(group);
    }

    /// <summary>Asks for a group. One that isn't possible now is forgotten, and has to be asked for again.</summary>
    private void ShowTutorialGroup(TutorialGroups group)
    {
        if (activeTutorialGroupsList.Contains(group) || !IsTutorialDue(group))
            return;

        activeTutorialGroupsList.Add(group);
        if (activeTutorial is null)
            SetActiveTutorial(group);
    }

    private bool IsTutorialDue(TutorialGroups group) =>
        !GetIfTutorialGroupIsComplete(group) && CheckTutorialShowPossibility(group);

    /// <summary>Reports a deed. It counts only when it is the present step of the running group.</summary>
    private void HideTutorial(TutorialGroups group, TutorialTypes type)
    {
        var steps = TUTORIALS_BY_GROUP[group];
        if (activeTutorial is not var (running, step) || running != group || steps[step] != type)
            return;

        var script = activeTutorialScript!;
        TrackTutorialStep(group, step, skipped: false);

        // The game may have marked the group as complete while it runs.
        tutorialIndexesDictionary[group] = Math.Max(tutorialIndexesDictionary[group], step + 1);
        if (step + 1 < steps.Count)
            activeTutorial = (group, step + 1);
        else
            FinishTutorial(group);

        // Last, so that the fade stays up between two groups.
        script.RemoveThrough(step);
    }

    private void SkipTutorial()
    {
        if (activeTutorial is not var (group, step))
            return;

        var script = activeTutorialScript!;
        TrackTutorialStep(group, step, skipped: true);
        if (group is TutorialGroups.BossGone or TutorialGroups.BossDead)
            ShowUpgradesAndDragonsButtons();
        FinishTutorial(group);
        script.RemoveAll();
    }

    /// <summary>Takes back a group whose step can't be done, so that it never holds the game. It may be asked for again.</summary>
    private void WithdrawTutorial()
    {
        if (activeTutorial is not var (group, _))
            return;

        var script = activeTutorialScript!;
        RewindTutorialGroup(group);
        gui.PotionSection.SetLadyEnabled(true);
        StartNextTutorial(group);
        script.RemoveAll();
    }

    private void FinishTutorial(TutorialGroups group)
    {
        MarkTutorialGroupComplete(group);
        if (group == TutorialGroups.TreasureHorseUnlock)
            Root.Adjust.Track(AdjustEvents.isTutorialComplete);
        StartNextTutorial(group);
    }

    private void StartNextTutorial(TutorialGroups ended)
    {
        Overlay.Tutorial.HideSkip();
        (activeTutorial, activeTutorialScript) = (null, null);
        activeTutorialGroupsList.Remove(ended);
        while (activeTutorialGroupsList is [var stale, ..] && !IsTutorialDue(stale))
            activeTutorialGroupsList.RemoveAt(0);
        if (activeTutorialGroupsList is [var next, ..])
            SetActiveTutorial(next);
    }

    private static void TrackTutorialStep(TutorialGroups group, int step, bool skipped) =>
        Root.TrackAnalytics("_tutorialAdvanced", ("type", $"{group}"), ("index", step), ("skipped", skipped));

    private void HandleTopGUIOverlayOnFadeTapped(Touch? touch)
    {
        // The fade may be that of a window which has come in between.
        if (activeTutorial is not var (group, _) || Overlay.Tutorial.Type is not { } type)
            return;

        var isNarration = group is TutorialGroups.Intro or TutorialGroups.Megaboss or TutorialGroups.BossStartRushHit;
        if (isNarration || Overlay.Tutorial.OnlyTells)
            HideTutorial(group, type);
        else if (type == TutorialTypes.TreasureHorseUnlockTap && touch != null)
            TapHorseThroughFade(touch.Position);
    }

    private void TapHorseThroughFade(Vector2 point)
    {
        if (!treasureHorse.HorseCollider.WorldBounds.Contains(point))
            return;

        HandleGUIOnAttackColliderDown(1);
        treasureHorse.SimulateTap();
    }

    private void HandleGUIOnCurrentGameplayBarTypeChanged(GameplayBarTypes type)
    {
        if (type == GameplayBarTypes.Gameplay)
            ShowTutorialGroup(TutorialGroups.DragonHelperBuy);
    }
}
