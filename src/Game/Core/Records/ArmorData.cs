namespace Torvel;

/// <summary>
/// An armor, which the player buys with a reborn. The hero wears a record of his own, merged from the look of the
/// equipped armor and the bonuses of the best one owned.
/// </summary>
public sealed class ArmorData(
    string id,
    string spriteType,
    AbstractNameData nameData,
    IReadOnlyDictionary<EquipmentAffectedPropertyTypes, BigInteger> affectedPropertiesDictionary,
    float rewardMultiplierBonus,
    int unlockWorld,
    int level
)
{
    public string ID { get; private set; } = id;

    /// <summary>What the names of the hero's sprites begin with.</summary>
    public string SpriteType { get; private set; } = spriteType;
    public AbstractNameData NameData { get; private set; } = nameData;
    public IReadOnlyDictionary<EquipmentAffectedPropertyTypes, BigInteger> AffectedPropertiesDictionary
    {
        get;
        private set;
    } = affectedPropertiesDictionary;

    /// <summary>Percent more coins.</summary>
    public float RewardMultiplierBonus { get; private set; } = rewardMultiplierBonus;
    public int UnlockWorld { get; private set; } = unlockWorld;
    public int Level { get; private set; } = level;

    public void MergeAppearanceAndUtilityData(ArmorData other)
    {
        ID = other.ID;
        SpriteType = other.SpriteType;
        NameData = other.NameData;
        UnlockWorld = other.UnlockWorld;
        Level = other.Level;
    }

    public void MergeMechanics(ArmorData other)
    {
        AffectedPropertiesDictionary = other.AffectedPropertiesDictionary;
        RewardMultiplierBonus = other.RewardMultiplierBonus;
    }

    public override string ToString() =>
        $"[ArmorData: ID={ID}, SpriteType={SpriteType}, NameData={NameData}, "
        + $"AffectedPropertiesDictionary={Utils.PrintDictionary(AffectedPropertiesDictionary)}, "
        + $"RewardMultiplierBonus={RewardMultiplierBonus}, UnlockWorld={UnlockWorld}]";
}
