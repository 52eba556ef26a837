/*
 * Holds the part of the save that concerns rewards and timed bonuses, with the values of a new
 * game as initializers. The SaveContainer constructor reads each field by its key, and one missing
 * from the JSON keeps its initializer. Complete then fills the achievement and statistics
 * dictionaries, SaveMigrations adapts older saves, and KeepInRange applies the Min and Max given
 * here along with the limits that depend on balance lists.
 */
namespace Torvel;

// Treasures, the golden dragon, the wheel, boosts, purchases, missions, achievements and friends.
public sealed partial class SaveContainer
{
    private const int DaysOfBonusStrip = 7;

    [Saved(106, "HOUd")]
    public bool horseUnlocked;

    [Saved(66, "Td", Min = 0)]
    public int treasures = Balance.TreasuresStart;

    [Saved(67, "LTId")]
    public DateTime lastTreasureIncomeDate = Time.UtcNow;

    [Saved(88, "CEAMd")]
    public bool chestExchangeAlreadyMade;

    /// <summary>
    /// Saves up to version 1.35 that hold Blocked are changed to NotDoubled by SaveMigrations.
    /// </summary>
    [Saved(99, "CDSd")]
    public ChestDoubleStates chestsDoubleState;

    [Saved(113, "HASEDd")]
    public DateTime horseSpeedUpExpireDate = LongAgo;

    /// <summary>
    /// Stays true only with a valid horseSpeedUpIndex: on loading, an index below 1 or beyond
    /// Balance.HorseAccelerationDurations resets both, to 0 and false.
    /// </summary>
    [Saved(114, "HASAd")]
    public bool horseSpeedUpIsActive;

    /// <summary>The running speed-up, from 1.</summary>
    [Saved(115, "HASId")]
    public int horseSpeedUpIndex;

    /// <summary>Seconds.</summary>
    [Saved(110, "RMTLd")]
    public int rageModeTimeLeft;

    [Saved(111, "RMAd")]
    public bool rageModeIsActive;

    [Saved(112, "RMTAEd")]
    public bool rageModeTreasuresAlreadyExchanged;

    /// <summary>
    /// A random moment between the two intervals, in seconds from now; a date read from the save
    /// replaces it.
    /// </summary>
    [Saved(68, "CGNDd")]
    public DateTime coinGhostNextAppearanceDate = Time.UtcNow.AddSeconds(
        Chance.Range(Balance.CoinGhostMinAppearInterval, Balance.CoinGhostMaxAppearInterval)
    );

    [Saved(86, "CGCCd", Min = 0)]
    public int coinGhostContactsCounter;

    [Saved(87, "CGFAOd")]
    public bool coinGhostFirstVideoAdOffered;

    [Saved(93, "TRUNd")]
    public bool timeRouletteUnlocked;

    /// <summary>The wheel's field that was won, from 1; 0 for none.</summary>
    [Saved(94, "TRRTd")]
    public int timeRouletteRewardType;

    [Saved(95, "TREMEDd")]
    public DateTime timeRouletteEnemyRewardMultiplierExpireDate = LongAgo;

    [Saved(96, "TRFTd")]
    public bool timeRouletteFirstRewardTaken;

    [Saved(103, "SMBSd")]
    public ShortBoostStates shortMegaRewardBoostState;

    [Saved(104, "SMBEDd")]
    public DateTime shortMegaRewardBoostExpireDate = LongAgo;

    [Saved(105, "SMBRMd", Min = 1)]
    public int shortMegaRewardBoostEnemyRewardMultiplier = 1;

    [Saved(123, "IDBEDd")]
    public DateTime iapDamageBoosterExpireDate = LongAgo;

    [Saved(124, "IDBIAd")]
    public bool iapDamageBoosterIsActive;

    /// <summary>
    /// For an active booster in saves up to 1.36, SaveMigrations takes this from the weekly
    /// purchase, if that is listed.
    /// </summary>
    [Saved(125, "IDBMd", Min = 1)]
    public int iapDamageBoosterMultiplier = 1;

    [Saved(90, "TDSd", Min = 0)]
    public double totalDollarsSpent;

    [Saved(129, "MSPBd", Min = 0)]
    public int megaStarterPackBoughtTimes;

    [Saved(119, "SPASId")]
    public bool starterPackAdShownInGame;

    /// <summary>
    /// Must form a pair with activeMissionTargetWeaponType that MissionData.EntryOf knows;
    /// otherwise loading sets this to NoType and leaves the weapon type alone.
    /// </summary>
    [Saved(42, "Tm")]
    public MissionData.TargetTypes activeMissionTargetType;

    [Saved(43, "WTm")]
    public MissionData.TargetWeaponTypes activeMissionTargetWeaponType;

    [Saved(44, "TVm", Min = 0)]
    public BigInteger activeMissionTargetValue;

    [Saved(45, "CVm", Min = 0)]
    public BigInteger activeMissionCurrentValue;

    [Saved(46, "RDm", Min = 0)]
    public BigInteger activeMissionRewardDiamonds;

    [Saved(47, "RSm", Min = 0)]
    public BigInteger activeMissionRewardSkulls;

    [Saved(48, "RIm")]
    public bool activeMissionRewardIngredients;

    [Saved(49, "RTm")]
    public bool activeMissionRewardTaken = true;

    /// <summary>A local date, unlike the others.</summary>
    [Saved(73, "LMADd")]
    public DateTime lastMissionAssignDate = Time.LocalNow.Date;

    /// <summary>
    /// Runs from 1 to 7, the length of the strip, whereas sequentialMissionDays has no upper limit.
    /// </summary>
    [Saved(74, "CMDd", Min = 1, Max = DaysOfBonusStrip)]
    public int currentMissionDay = 1;

    [Saved(75, "SMDd", Min = 0)]
    public int sequentialMissionDays = 1;

    /// <summary>
    /// After loading it has an entry for each key of Balance.StaticAchievementsDataDictionary,
    /// since Complete adds the missing ones.
    /// </summary>
    [Saved(22, "ACHa")]
    public OrderedDictionary<AchievementTypes, DynamicAchievementData> achievementsDictionary = [];

    /// <summary>
    /// Loading adds a 0 for each missing entry of STAT_TYPES and raises negative counts to 0.
    /// </summary>
    [Saved(25, "ACSa")]
    public OrderedDictionary<StatTypes, BigInteger> actualStatsDictionary = [];

    /// <summary>The statistics as the player has last collected them.</summary>
    [Saved(26, "DISa")]
    public OrderedDictionary<StatTypes, BigInteger> displayedStatsDictionary = [];

    [Saved(80, "MPd", Min = 0)]
    public BigInteger minutesPlayed;

    [Saved(81, "TRd", Min = 0)]
    public BigInteger totalRating;

    /// <summary>
    /// May equal the length of Balance.RatingScoresForStars, one past the last entry: with 5
    /// scores, 0 to 5 are valid.
    /// </summary>
    [Saved(82, "TRTId")]
    public int totalRatingTargetIndex;

    [Saved(91, "TSMd", Min = 0)]
    public int totalSharesMade;

    [Saved(132, "FLRCd")]
    public bool facebookLoginRewardCollected;

    /// <summary>The friends' rewards, by the friend's id.</summary>
    [Saved(134, "FFRd")]
    public OrderedDictionary<string, FBFriendRewardData> facebookFriendRewardsDictionary = [];
}
