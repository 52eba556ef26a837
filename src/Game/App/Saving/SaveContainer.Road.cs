namespace Torvel;

// Where the hero stands on the road, and against whom.
public sealed partial class SaveContainer
{
    /// <summary>Beyond any play, and low enough for the count of kingdoms over all worlds to fit 32 bits.</summary>
    private const int MostWorlds = 1_000_000;

    [Saved(23, "BTOa")]
    public List<int> bossTypesOrderList = [];

    [Saved(140, "MBTOa")]
    public List<int> megabossTypesOrderList = [];

    /// <summary>
    /// True until the game has saved once: boss and mega-boss are then set up from the balance table.
    /// </summary>
    [Saved(30, "UDVe")]
    public bool useDefaultBossAndMegabossData = true;

    [Saved(31, "BARe")]
    public bool bossAlreadyRushed;

    [Saved(32, "BIHe", Min = 0)]
    public BigInteger bossInitialHealth;

    [Saved(33, "BHe")]
    public BigInteger bossHealth;

    [Saved(34, "MARe")]
    public bool megaBossAlreadyRushed;

    [Saved(35, "MIHe", Min = 0)]
    public BigInteger megaBossInitialHealth;

    [Saved(36, "MHe")]
    public BigInteger megaBossHealth;

    [Saved(37, "MLe")]
    public int megaBossLives;

    [Saved(38, "To")]
    public ObjectiveData.Types activeObjectiveType;

    [Saved(39, "TSo", Min = 0)]
    public BigInteger activeObjectiveStartValue;

    [Saved(40, "TTo", Min = 0)]
    public BigInteger activeObjectiveTargetValue = Balance.GetMonstersToKillToMakeBossAppear(0);

    [Saved(41, "TCo")]
    public BigInteger activeObjectiveCurrentValue;

    [Saved(50, "ENLb", Min = 1)]
    public int environmentLevel = 1;

    [Saved(51, "CHLb", Min = 1)]
    public int chapterLevel = 1;

    [Saved(52, "BLb", Min = 1)]
    public int bossLevel = 1;

    /// <summary>The kingdom within the world.</summary>
    [Saved(53, "MBLb", Min = 1, Max = MAX_MEGABOSSES)]
    public int megaBossLevel = 1;

    [Saved(54, "WLb", Min = 1, Max = MostWorlds)]
    public int worldLevel = 1;

    /// <summary>The place on the curves of health and coins. It can lie beyond their end.</summary>
    [Saved(55, "MOLb", Min = 1)]
    public int monstersLevel = 1;

    [Saved(56, "MTSSSc")]
    public int monstersLeftToSpawnBeforeStrongMonsterSpawn = Balance.StrongMonstersSpawnIntervalsList[0];

    [Saved(57, "SMTSCc")]
    public int strongMonstersLeftToSpawnDuringCurrentInterval = Balance.StrongMonstersSpawnCountList[0];

    [Saved(58, "BIGIc")]
    public int bossIngredientGiveIndex;

    [Saved(59, "FSMSc", Min = 0)]
    public int firstStrongMonstersSpawned;

    [Saved(60, "SMSIIc")]
    public int strongMonstersSpawnIntervalIndex;

    [Saved(61, "SMSCIc")]
    public int strongMonstersSpawnCountIndex;

    [Saved(76, "BKCEd", Min = 0)]
    public int bossesKilledInCurrentEnvironment;

    [Saved(92, "KLCd")]
    public bool kingdomLandsCleared;

    [Saved(107, "CCHNd")]
    public ChapterComplexNameData currentChapterName = new();

    [Saved(117, "HOTBCd", Min = 0)]
    public int hardenOverTimeBossCounter;

    [Saved(118, "BKSLRd", Min = 0)]
    public int bossesKilledSinceLastReborn;

    [Saved(128, "DISCd", Min = 0)]
    public float distanceCounter;

    [Saved(138, "PKMLEe", Min = -1, Max = TOTAL_MEGABOSSES)]
    public int previousKingdomLastMegabossType = -1;

    [Saved(139, "GMKLRe", Min = 0)]
    public int ghostsAndMegabossesKilledSinceLastReborn;

    [Saved(137, "NKRWe")]
    public NextKingdomRewardData nextKingdomReward = new();

    /// <summary>Only saves up to version 1.39 hold it; it becomes <see cref="nextKingdomReward"/>.</summary>
    [Saved(84, "NKSRd")]
    public BigInteger? newKingdomSkullsReward_deprecated;

    /// <summary>Read and written back, no longer used.</summary>
    [Saved(85, "NKIRd")]
    public IngredientTypes newKingdomIngredientReward_deprecated = IngredientTypes.Bat;
}
