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
}
