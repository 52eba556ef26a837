namespace Torvel;

// Where the hero stands in his kingdom, and what he has to do next.
public sealed partial class GameplayManager
{
    /// <summary>The boss within the kingdom, from 1.</summary>
    private int bossLevel;

    /// <summary>The place on the curves of health and coins, from 1.</summary>
    private int monstersLevel;
    private int environmentLevel;
    private int chapterLevel;
    private ChapterComplexNameData currentChapterName = null!;
    private int bossesKilledInCurrentEnvironment;
    private int bossesKilledSinceLastReborn;

    /// <summary>Each boss raises it, some rewards lower it; all foes' health grows with it.</summary>
    private int hardenOverTimeBossCounter;
    private bool bossIllbebackShown;
    private ObjectiveData activeObjective = null!;

    private bool bossWasHit;

    /// <summary>Coming as far as the first mega-boss opens the artefacts and the lucky wheel.</summary>
    private bool IsPastFirstMegaBossTurn => actualMegabossLevel > 1 || bossLevel > Balance.MegaBossRushInterval;

    private void LoadObjective(SaveContainer save)
    {
        bossLevel = save.bossLevel;
        monstersLevel = save.monstersLevel;
        environmentLevel = save.environmentLevel;
        chapterLevel = save.chapterLevel;
        currentChapterName = save.currentChapterName.Copy();
        bossesKilledInCurrentEnvironment = save.bossesKilledInCurrentEnvironment;
        bossesKilledSinceLastReborn = save.bossesKilledSinceLastReborn;
        hardenOverTimeBossCounter = save.hardenOverTimeBossCounter;
        bossIllbebackShown = save.bossIllbebackShown;
        activeObjective = new ObjectiveData(
            save.activeObjectiveType,
            save.activeObjectiveStartValue,
            save.activeObjectiveTargetValue,
            save.activeObjectiveCurrentValue
        );
        if (!activeObjective.IsBossFight)
            activeObjective.TargetValue = BigInteger.Max(activeObjective.TargetValue, 1);
    }

    private void StoreObjective(SaveContainer save)
    {
        save.bossLevel = bossLevel;
        save.monstersLevel = monstersLevel;
        save.environmentLevel = environmentLevel;
        save.chapterLevel = chapterLevel;
        save.currentChapterName = currentChapterName.Copy();
        save.bossesKilledInCurrentEnvironment = bossesKilledInCurrentEnvironment;
        save.bossesKilledSinceLastReborn = bossesKilledSinceLastReborn;
        save.hardenOverTimeBossCounter = hardenOverTimeBossCounter;
        save.bossIllbebackShown = bossIllbebackShown;
        save.activeObjectiveType = activeObjective.Type;
        save.activeObjectiveStartValue = activeObjective.StartValue;
        save.activeObjectiveTargetValue = activeObjective.TargetValue;
        save.activeObjectiveCurrentValue = activeObjective.CurrentValue;
    }

    private void SetMonstersObjective(ObjectiveData.Types objective) =>
        activeObjective = new ObjectiveData(objective, 0, GetMonstersToKill(objective), 0);

    /// <summary>At least 1, whatever the dragons take off: only a kill brings the boss.</summary>
    private int GetMonstersToKill(ObjectiveData.Types objective)
    {
        var beforeMegaBoss = objective == ObjectiveData.Types.KillMonstersToMakeMegaBossAppear;
        var kills = Balance.GetMonstersToKillToMakeBossAppear(bossesKilledSinceLastReborn - (beforeMegaBoss ? 1 : 0));
        return Math.Max(kills - dragonBoosterHelper.GetMonstersToKillForBossPenalty(), 1);
    }

    private void SetBossObjective(BossController foe)
    {
        var type = foe.IsMega ? ObjectiveData.Types.KillMegaBoss : ObjectiveData.Types.KillBoss;
        activeObjective = new ObjectiveData(type, foe.InitialHealth, 0, foe.Health);
    }

    private void CountKillForObjective()
    {
        if (activeObjective.IsBossFight || activeObjective.IsCompleted())
            return;

        activeObjective.CurrentValue++;
        gui.TopBar.SetObjectiveCooldownValue(activeObjective.GetProgressPercentage());
        if (IsAtFirstBoss && !boss.AlreadyRushed)
            ShowKillCount();
        if (!activeObjective.IsCompleted())
            return;

        if (activeObjective.Type == ObjectiveData.Types.KillMonstersToMakeBossAppear)
            LaunchBoss(startGameCall: false, setEnvironmentAndRushInstantly: false);
        else
            LaunchMegaBoss(startGameCall: false, setEnvironmentAndRushInstantly: false);
    }

    private void CountBossHealthForObjective(BossController target)
    {
        // A shot may reach him after his fight has ended, when the objective counts monsters again.
        if (target != ObjectiveBoss)
            return;

        activeObjective.CurrentValue = target.Health;
        bossWasHit = true;
    }

    /// <summary>Runs once a frame, however many hits that had.</summary>
    private void ShowBossHealthAfterHits()
    {
        if (Utils.Change(ref bossWasHit, false) && ObjectiveBoss is { } fought)
            ShowBossHealth(fought.Health, activeObjective.StartValue);
    }

    private void CountBoss()
    {
        Utils.CountUp(ref bossLevel);
        Utils.CountUp(ref hardenOverTimeBossCounter);
        Utils.CountUp(ref bossesKilledSinceLastReborn);
    }

    private void RaiseMonstersLevel()
    {
        if (monstersLevel < Balance.MonstersHealthList.Count)
            monstersLevel++;
        UpdateMiniCoinsReward();
        UpdatePackRecords();
        ShowMiniCoinsReward();
    }

    /// <summary>Whether the boss was the chapter's last.</summary>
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

    private void BeginKingdomRoad()
    {
        bossLevel = environmentLevel = 1;
        BeginChapter();
    }

    /// <summary>The reborn's return to the first monsters.</summary>
    private void RestartRoad()
    {
        monstersLevel = 1;
        bossesKilledSinceLastReborn = 0;
        EndHardening();
        RestartBossIngredients();
        RestartStrongMonsters();
    }

    /// <summary>An exchange undoes as much of it as the chest was full.</summary>
    private void EaseHardening(float chestFill) =>
        hardenOverTimeBossCounter = ChestRules.HardeningAfterExchange(hardenOverTimeBossCounter, chestFill);

    private void EndHardening() => hardenOverTimeBossCounter = 0;
}
