namespace Torvel;

// What the player owns: currencies, upgrades, powerups, equipment, artefacts, dragons and potions.
public sealed partial class SaveContainer
{
    [Saved(62, "Cd", Min = 0)]
    public BigInteger coins = Balance.TorvelUpgradeCostList[0];

    [Saved(63, "MCd", Min = 0, Max = TOTAL_MINI_COINS)]
    public int miniCoins;

    [Saved(64, "Dd", Min = 0)]
    public BigInteger diamonds = 20;

    [Saved(65, "Sd", Min = 0)]
    public BigInteger skulls;

    [Saved(14, "UPGa")]
    public OrderedDictionary<UpgradeTypes, int> upgradeLevelsDictionary = [];

    /// <summary>The levels below an upgrade's first, which the player doesn't see.</summary>
    [Saved(27, "UOFa")]
    public OrderedDictionary<UpgradeTypes, int> upgradeOffsetsDictionary = [];

    /// <summary>The levels that one purchase buys.</summary>
    [Saved(116, "UPGMd")]
    public int upgradesMultiplier = 1;

    [Saved(83, "MAHLd", Min = 1)]
    public int maxHeroLevelInAllKingdoms = 1;

    [Saved(29, "PMDp")]
    public OrderedDictionary<PowerupTypes, PowerupManager.PowerupData> powerupManagerDataDictionary = [];

    [Saved(15, "EQAa")]
    public bool equipmentIsAvailable;

    [Saved(77, "ERAd")]
    public bool equipmentRingsAvailable;

    /// <summary>The swords and rings owned, by id.</summary>
    [Saved(16, "OEa")]
    public OrderedDictionary<string, OwnedEquipmentData> ownedEquipmentDictionary = [];

    [Saved(17, "EEIa")]
    public OrderedDictionary<EquipmentTypes, string> equippedEquipmentIDsDictionary = [];

    [Saved(136, "EAINe")]
    public int equippedArmorIndex;

    [Saved(108, "LABDd")]
    public DateTime lastArmorBoughtDate = LongAgo;

    [Saved(141, "HIARMe")]
    public bool highlightArmor;

    [Saved(24, "ARLa")]
    public OrderedDictionary<ArtefactTypes, int> artefactLevelsDictionary = [];

    [Saved(131, "SSOAd", Min = 0)]
    public BigInteger skullsSpentOnArtifact;

    [Saved(100, "ATHEd")]
    public DateTime autoTapHelperExpireDate = LongAgo;

    /// <summary>-1 while no dragon waits for kills.</summary>
    [Saved(135, "MLNDUe")]
    public BigInteger monstersLeftForNextDragonUnlock = -1;

    [Saved(142, "UNDRUe", Min = 0)]
    public int undistributedDragonUpgrades;

    /// <summary>The amends for the dragons that version 1.54 took: -1 not owed, 0 owed, 1 paid.</summary>
    [Saved(143, "D154RCe")]
    public int dragon154RewardCollected = -1;

    [Saved(18, "POAa")]
    public bool potionsAreAvailable;

    [Saved(19, "INAa")]
    public OrderedDictionary<IngredientTypes, int> ingredientAmountsDictionary = [];

    /// <summary>Seconds left of each running potion.</summary>
    [Saved(20, "POTa")]
    public OrderedDictionary<PotionTypes, int> potionTimeoutsDictionary = [];

    [Saved(21, "UPOa")]
    public List<PotionTypes> usedPotionsList = [];

    [Saved(69, "POUd")]
    public int potionsUnlocked = Balance.StartPotionsUnlocked;

    [Saved(70, "PORSd")]
    public bool potionResearchStarted;

    /// <summary>The kills until the next research opens.</summary>
    [Saved(71, "PORACd")]
    public int potionsResearchAvailableCounter = Balance.FirstPotionResearchAvailableAfterMonstersKill;

    [Saved(72, "PORCDd")]
    public DateTime potionResearchCompleteDate = Time.UtcNow;

    [Saved(89, "EPORd")]
    public bool enablePotionsRoulette;

    [Saved(127, "LSBPRd")]
    public SkullPotionTurn lastSkullForBossPotionReward = SkullPotionTurn.None;
}
