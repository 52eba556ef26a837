using static Torvel.Constants.Gameplay.EquipmentAffectedPropertyTypes;

namespace Torvel;

// The damage formula. Every bonus is taken from the initial value and added: nothing compounds.
public sealed partial class PlayerController
{
    // The modes of GetActualDamage.
    public const int LeastDamage = -1;
    public const int RolledDamage = 0;
    public const int FullDamage = 1;

    public const int RageFactor = 5;

    private const int PotionCriticalChance = 50;

    private BigInteger maxDamage;
    private BigInteger minDamage;

    public bool SuperSpearPotionApplied { get; set; }
    public bool Damage10XPotionApplied { get; set; }
    public bool Critical50PotionApplied { get; set; }
    public bool RageModeApplied { get; set; }
    public bool DamageMultiplierFromIAPApplied { get; set; }
    public int DamageMultiplierFromIAP { get; set; }
    public int CriticalStrikeMultiplierBonusFromDragon { get; set; }

    // Fractions: 0.25 is a quarter more.
    public float DamageBonusMultiplierFromArtefact { get; set; }
    public float TapDamageBonusMultiplierFromDragon { get; set; }

    /// <summary>A level beyond the balance's curve counts as its last.</summary>
    public void SyncLevel(int heroLevel)
    {
        maxDamage = Balance.TorvelDamageList.AtClamped(heroLevel - 1);
        minDamage = maxDamage / 2;
    }

    /// <param name="mode"><see cref="LeastDamage"/>, <see cref="RolledDamage"/> or <see cref="FullDamage"/>.</param>
    /// <param name="includingEquipment">False leaves out every bonus.</param>
    public BigInteger GetActualDamage(int mode, bool includingEquipment) =>
        includingEquipment ? GetActualDamageWithPotentialSword(mode, null) : Spread(mode, LevelDamage(mode));

    public BigInteger GetActualDamageWithPotentialSword(int mode, EquipmentData? potentialSword) =>
        Spread(mode, ApplyEquipmentEffect(HeroDamage, LevelDamage(mode), potentialSword));

    /// <summary>Percent.</summary>
    public BigInteger GetCriticalHitChance() => GetCriticalHitChanceWithPotentialSword(null);

    public BigInteger GetCriticalHitChanceWithPotentialSword(EquipmentData? potentialSword) =>
        ApplyEquipmentEffect(CriticalChance, Balance.BaseCriticalChance, potentialSword);

    public BigInteger GetCriticalHitMultiplier() =>
        Balance.BaseCriticalMultiplier + CriticalStrikeMultiplierBonusFromDragon;

    /// <summary>A kind of damage, or the critical chance, with all bonuses.</summary>
    /// <param name="property">What the value stands for.</param>
    /// <param name="initial">The value without any bonus.</param>
    /// <param name="potentialSword">Counts in place of the sword he wears.</param>
    public BigInteger ApplyEquipmentEffect(
        EquipmentAffectedPropertyTypes property,
        BigInteger initial,
        EquipmentData? potentialSword = null
    )
    {
        var sword = (potentialSword ?? EquippedSwordData)?.AffectedPropertiesDictionary;
        var boost = property switch
        {
            HeroDamage => Utils.Sum(TapBonus(initial), PercentBonus(sword, TapDamagePercent, initial)),
            CriticalChance => Critical50PotionApplied ? BigInteger.Max(PotionCriticalChance - initial, 0) : 0,
            _ => GetDamageMultipliersBonus(initial, subtractInitialValue: false),
        };
        return Utils.Sum(
            initial,
            boost,
            ItemBonus(sword, property, initial),
            ItemBonus(EquippedRingData?.AffectedPropertiesDictionary, property, initial),
            ItemBonus(EquippedArmorData.AffectedPropertiesDictionary, property, initial)
        );
    }

    /// <summary>What potion, rage, purchase and artefact add to a damage. Their factors add up.</summary>
    /// <param name="initial">The damage without any bonus.</param>
    /// <param name="subtractInitialValue">The caller has a factor of its own, which already holds the initial value.</param>
    public BigInteger GetDamageMultipliersBonus(BigInteger initial, bool subtractInitialValue)
    {
        var factor =
            (Damage10XPotionApplied ? 10 : 0)
            + (RageModeApplied ? RageFactor : 0)
            + (DamageMultiplierFromIAPApplied ? DamageMultiplierFromIAP : 0);
        if (Damage10XPotionApplied || RageModeApplied || DamageMultiplierFromIAPApplied || subtractInitialValue)
            factor--;
        return Utils.MultiplyBigIntegerByFloat(initial, factor + DamageBonusMultiplierFromArtefact);
    }

    private static BigInteger ItemBonus(
        IReadOnlyDictionary<EquipmentAffectedPropertyTypes, BigInteger>? item,
        EquipmentAffectedPropertyTypes property,
        BigInteger initial
    )
    {
        if (item == null || property > CriticalChance)
            return 0;

        var flat = item.GetValueOrDefault(property);
        return property == CriticalChance ? flat : Utils.Sum(flat, PercentBonus(item, AllDamagePercent, initial));
    }

    private static BigInteger PercentBonus(
        IReadOnlyDictionary<EquipmentAffectedPropertyTypes, BigInteger>? item,
        EquipmentAffectedPropertyTypes property,
        BigInteger initial
    ) =>
        item != null && item.TryGetValue(property, out var percent)
            ? Utils.MultiplyBigIntegerByFloat(initial, Utils.ConvertBigIntegerToLong(percent) / 100f)
            : 0;

    private BigInteger TapBonus(BigInteger initial)
    {
        var spearFactor = SuperSpearPotionApplied ? 4 : 2;
        return Utils.Sum(
            SpearModeIsActive ? initial * spearFactor : 0,
            Utils.MultiplyBigIntegerByFloat(initial, TapDamageBonusMultiplierFromDragon),
            GetDamageMultipliersBonus(initial, subtractInitialValue: SpearModeIsActive)
        );
    }

    private BigInteger LevelDamage(int mode) => mode < 0 ? minDamage : maxDamage;

    /// <summary>The spread is that of the level alone: bonuses don't widen it.</summary>
    private BigInteger Spread(int mode, BigInteger damage) =>
        mode == RolledDamage ? damage - Utils.GetRandom(0, maxDamage - minDamage) : damage;
}
