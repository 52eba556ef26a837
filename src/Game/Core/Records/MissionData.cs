/*
 * Holds a mission's goal, its progress and whether its reward was taken. The goal and the reward
 * are fixed at construction, either from given values or from two entries of the balance table;
 * only CurrentValue and RewardTaken change afterwards, and they are set from outside. The state is
 * derived from these on each call: with a target of 50, a count of 49 is open, 50 is open with a
 * reward waiting, and once RewardTaken is set it is neither.
 */
namespace Torvel;

/// <summary>The daily mission: what to kill with what, how far the player is, and the reward.</summary>
public sealed class MissionData(
    MissionData.TargetTypes targetType,
    MissionData.TargetWeaponTypes targetWeaponType,
    BigInteger targetValue,
    BigInteger currentValue,
    BigInteger rewardDiamonds,
    BigInteger rewardSkulls,
    bool rewardIngredients,
    bool rewardTaken
)
{
    /// <summary>A fresh mission from one of the balance table's rewards and one of its objectives.</summary>
    public MissionData(JsonField reward, JsonField objective)
        : this(
            objective["targetType"].AsNamed<TargetTypes>(),
            objective["targetWeaponType"].AsNamed<TargetWeaponTypes>(),
            objective["targetValue"].AsBigInteger(),
            currentValue: 0,
            reward["rewardDiamonds"].AsBigInteger(),
            reward["rewardSkulls"].AsBigInteger(),
            reward["rewardBlackIngredients"].FlagOr(false),
            rewardTaken: false
        ) { }

    /// <summary>
    /// The balance table gives these by exact name, so a renamed member makes the constructor above
    /// throw. The same holds for the weapons.
    /// </summary>
    public enum TargetTypes
    {
        /// <summary>
        /// Marks the absence of a mission: IsValid is then false, and with it IsOpen and
        /// RewardWaits.
        /// </summary>
        NoType = 0,
        Monsters = 1,
        Bosses = 2,
    }

    public enum TargetWeaponTypes
    {
        AnyWeapon = 0,
        Spear = 1,
        Lightning = 2,
        Cannon = 3,
        Poison = 4,
        Bow = 5,
        Fire = 6,
        Snowball = 7,
        Freeze = 8,
    }

    public TargetTypes TargetType { get; } = targetType;
    public TargetWeaponTypes TargetWeaponType { get; } = targetWeaponType;
    public BigInteger TargetValue { get; } = targetValue;

    /// <summary>Goes on counting beyond the target.</summary>
    public BigInteger CurrentValue { get; set; } = currentValue;
    public BigInteger RewardDiamonds { get; } = rewardDiamonds;
    public BigInteger RewardSkulls { get; } = rewardSkulls;

    /// <summary>Whether black ingredients are paid too.</summary>
    public bool RewardIngredients { get; } = rewardIngredients;
    /// <summary>
    /// Has to be set when the reward is paid, since RewardWaits stays true until then.
    /// </summary>
    public bool RewardTaken { get; set; } = rewardTaken;

    /// <summary>There is something left to do or to collect.</summary>
    public bool IsOpen => IsValid() && !(IsCompleted() && RewardTaken);
    public bool RewardWaits => IsValid() && IsCompleted() && !RewardTaken;

    /// <summary>The share of the target that is reached; it can exceed 1.</summary>
    public float Progress => Utils.GetBigIntegerPercentage(TargetValue, CurrentValue);

    /// <summary>The text of a mission; null for a pair that makes none.</summary>
    public static Entries? EntryOf(TargetTypes target, TargetWeaponTypes weapon) =>
        (target, weapon) switch
        {
            (TargetTypes.Monsters, TargetWeaponTypes.AnyWeapon) => Entries.MissionKillMonstersAnyWeapon,
            (TargetTypes.Monsters, TargetWeaponTypes.Spear) => Entries.MissionKillMonstersSpear,
            (TargetTypes.Monsters, TargetWeaponTypes.Lightning) => Entries.MissionKillMonstersLightning,
            (TargetTypes.Monsters, TargetWeaponTypes.Cannon) => Entries.MissionKillMonstersCannon,
            (TargetTypes.Monsters, TargetWeaponTypes.Poison) => Entries.MissionKillMonstersPoison,
            (TargetTypes.Monsters, TargetWeaponTypes.Bow) => Entries.MissionKillMonstersBow,
            (TargetTypes.Monsters, TargetWeaponTypes.Fire) => Entries.MissionKillMonstersFire,
            (TargetTypes.Bosses, TargetWeaponTypes.Cannon) => Entries.MissionKillBossCannon,
            (TargetTypes.Bosses, TargetWeaponTypes.Snowball) => Entries.MissionKillBossSnowball,
            (TargetTypes.Bosses, TargetWeaponTypes.Poison) => Entries.MissionKillBossPoison,
            (TargetTypes.Bosses, TargetWeaponTypes.Fire) => Entries.MissionKillBossFire,
            (TargetTypes.Bosses, TargetWeaponTypes.Freeze) => Entries.MissionKillBossFreeze,
            _ => null,
        };

    /// <summary>
    /// Compares with "at least" because the count may pass the target. A target of 0 is completed
    /// from the start.
    /// </summary>
    public bool IsCompleted() => CurrentValue >= TargetValue;

    /// <summary>
    /// Looks at the target type alone; whether the pair with the weapon has a text is only found
    /// out in GetTargetString.
    /// </summary>
    public bool IsValid() => TargetType != TargetTypes.NoType;

    public string GetTargetString()
    {
        // Must come before the lookup, as EntryOf gives null for NoType and that would throw.
        if (!IsValid())
            return "";

        // A valid target can still lack a text for its weapon: Bosses with Spear matches no case
        // in EntryOf and ends in this exception.
        var entry =
            EntryOf(TargetType, TargetWeaponType)
            ?? throw new InvalidOperationException("WRONG SWITCH FOR " + TargetWeaponType);
        // The text is looked up at each call and takes the target value as its parameter; the
        // progress isn't part of it.
        return Localization.GetEntryWithParams(entry, Root.WrapBigInteger(TargetValue));
    }
}
