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
        Utils.CountUp(ref bossLevel);
        Utils.CountUp(ref hardenOverTimeBossCounter);
        Utils.CountUp(ref bossesKilledSinceLastReborn);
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
        showUpgrades = showDragons = true;
        gui.GameplayBar.SetUpgradesEnabled(true);
        gui.GameplayBar.SetDragonsEnabled(true);
    }

    /// <summary>The first fight ends one way or the other, and only that way's lesson is ever given.</summary>
    private void TeachAfterFight(TutorialGroups lesson, TutorialGroups instead)
    {
        ShowTutorialGroup(lesson);
        MarkTutorialGroupComplete(TutorialGroups.BossStartRushHit);
        MarkTutorialGroupComplete(instead);
    }

    private void RaiseMonstersLevel()
    {
        if (monstersLevel < Balance.MonstersHealthList.Count)
            monstersLevel++;
        miniCoinsReward = Balance.GetMiniCoinsReward(monstersLevel);
        UpdatePackRecords();
        ShowMiniCoinsReward();
    }

    /// <summary>Whether he was the chapter's last.</summary>
    private bool CountBossForChapter()
    {
        if (++bossesKilledInCurrentEnvironment < Balance.KillBossesForEnvironmentChange)
            return false;

        Utils.CountUp(ref environmentLevel);
        BeginChapter();
        return true;
    }

    private void BeginChapter()
    {
        bossesKilledInCurrentEnvironment = 0;
        Utils.CountUp(ref chapterLevel);
        currentChapterName = new ChapterComplexNameData();
    }

    private void UnlockSmallFeatures()
    {
        ShowMultiplierTab();
        ShowUpgradesHint();
        gui.GameplayBar.SetArtefactsEnabled(actualMegabossLevel, bossLevel);
        timeRouletteUnlocked |= actualMegabossLevel > 1 || bossLevel > Balance.MegaBossRushInterval;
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
