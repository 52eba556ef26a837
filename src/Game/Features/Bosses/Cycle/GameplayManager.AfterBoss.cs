namespace Torvel;

// Moving the road on by one boss.
public sealed partial class GameplayManager
{
    private const float ChapterTitleBlock = 2.25f;

    private bool IsMegaBossDue => megaBoss.Lives > 0 && (bossLevel - 1) % Balance.MegaBossRushInterval == 0;

    private IEnumerator<Wait> AfterBossCoroutine()
    {
        OpenUpgradesAndDragons();
        TeachAfterFight(TutorialGroups.BossDead, instead: TutorialGroups.BossGone);
        ShowTutorialGroup(TutorialGroups.Stats);
        while (!gui.GetIfSectionQueueIsEmpty() || Root.IsTimePaused())
            yield return Wait.Frame;

        ReportBoss("bossKilled", AdjustEvents.bossKilled);
        PutOffOverdueGoldenDragon();
        var (objective, change) = LeaveBossBehind();
        if (change == EnvironmentChange.None)
            BeginStretch(objective, change);
        else
            AnnounceStretch(objective, change);
    }

    /// <summary>Counts the boss, sets up the next foe, and tells which stretch leads to him.</summary>
    private (ObjectiveData.Types Objective, EnvironmentChange Change) LeaveBossBehind()
    {
        RaiseMonstersLevel();
        CountBoss();
        RenewBoss();
        var isNewChapter = CountBossForChapter();
        UnlockSmallFeatures();

        if (IsMegaBossDue)
        {
            RenewMegaBoss(megaBoss.Lives, GetMegaBossHealth());
            return (ObjectiveData.Types.KillMonstersToMakeMegaBossAppear, EnvironmentChange.MegaBoss);
        }
        var change = isNewChapter ? EnvironmentChange.Chapter : EnvironmentChange.None;
        return (ObjectiveData.Types.KillMonstersToMakeBossAppear, change);
    }

    private void OpenUpgradesAndDragons()
    {
        UnlockUpgrades();
        UnlockDragons();
    }

    /// <summary>The first fight ends one way or the other, and only that way's lesson is ever given.</summary>
    private void TeachAfterFight(TutorialGroups lesson, TutorialGroups instead)
    {
        ShowTutorialGroup(lesson);
        MarkTutorialGroupComplete(TutorialGroups.BossStartRushHit);
        MarkTutorialGroupComplete(instead);
    }

    private void UnlockSmallFeatures()
    {
        ShowMultiplierTab();
        ShowUpgradesHint();
        gui.GameplayBar.SetArtefactsEnabled(IsPastFirstMegaBossTurn);
        UnlockRouletteIfDue();
    }

    private void AnnounceStretch(ObjectiveData.Types objective, EnvironmentChange change)
    {
        // The title may have to wait for its turn, and a save meanwhile must not hold a fight with the next boss.
        SetMonstersObjective(objective);
        Overlay.EnqueueBlock(
            ChapterTitleBlock,
            gui.AttackButtonTransforms,
            onActivate: () =>
            {
                var (level, title) = GetChapterTitle(change);
                gui.TopBar.ShowChapterNameInYourFace(level, title, playDramaticSound: true);
                Tweens.Complete(PurpleDragonHelperController.MoveId);
                BeginStretch(objective, change);
            }
        );
    }

    private void BeginStretch(ObjectiveData.Types objective, EnvironmentChange change)
    {
        LaunchMonsters(objective, change, spawnMonstersInstantly: true);
        ShowTutorialGroup(TutorialGroups.UpgradesReminder);
        ShowTutorialGroup(TutorialGroups.UseTimeRoulette);
    }
}
