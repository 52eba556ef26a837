/*
 * Loads the numbers for the hero, his powerups, equipment and artefacts while the balance object
 * is being built, so a missing required key stops construction instead of surfacing in play. Each
 * damage curve is paired with a cost curve whose step count is taken from the damage JSON.
 * Afterwards GetDamageList and GetUpgradeCostList pick a curve by upgrade type, and the two
 * powerup methods look up times by the enum's number. For dragons the first of them throws, while
 * the second turns to the dragons' own costs.
 */
using System.Text.Json.Nodes;

namespace Torvel;

// The hero, his powerups, equipment and artefacts. In all lists by level, level n is entry n - 1.
public sealed partial class BalanceData
{
    /// <summary>
    /// Indexed by the number behind PowerupTypes, so the order in the JSON must follow the enum. A
    /// list that is too short loads without complaint and throws only when GetPowerupCooldown asks
    /// for the absent entry.
    /// </summary>
    private readonly List<float> powerupCooldowns = inputJSON["spCooldown"].AsList(item => item.AsFloat());
    private readonly List<float> powerupUseTimes = inputJSON["spUseTime"].AsList(item => item.AsFloat());

    /// <summary>
    /// The steps value of this same JSON node also sets the length asked for TorvelUpgradeCostList,
    /// so a change to it moves both curves.
    /// </summary>
    public IReadOnlyList<BigInteger> TorvelDamageList { get; } =
        BalanceCurves.GetBalanceBigIntegerList(inputJSON["torvelDamage"]);
    public IReadOnlyList<BigInteger> LightningDamageList { get; } =
        BalanceCurves.GetBalanceBigIntegerList(inputJSON["lightningDamage"]);
    /// <summary>
    /// The JSON keys say "snow" where the upgrade type says Snowball; the cost curve follows the
    /// same pattern.
    /// </summary>
    public IReadOnlyList<BigInteger> SnowballDamageList { get; } =
        BalanceCurves.GetBalanceBigIntegerList(inputJSON["snowDamage"]);
    public IReadOnlyList<BigInteger> CannonDamageList { get; } =
        BalanceCurves.GetBalanceBigIntegerList(inputJSON["cannonDamage"]);
    public IReadOnlyList<BigInteger> PoisonDamageList { get; } =
        BalanceCurves.GetBalanceBigIntegerList(inputJSON["poisonDamage"]);
    public IReadOnlyList<BigInteger> FireDamageList { get; } =
        BalanceCurves.GetBalanceBigIntegerList(inputJSON["fireDamage"]);

    /// <summary>
    /// With 100 steps in torvelDamage, the cost curve is asked for 100 entries too, which lets one
    /// level index both lists.
    /// </summary>
    public IReadOnlyList<BigInteger> TorvelUpgradeCostList { get; } =
        CostCurve(inputJSON["torvelDamageCost"], inputJSON["torvelDamage"]);
    public IReadOnlyList<BigInteger> LightningUpgradeCostList { get; } =
        CostCurve(inputJSON["lightningDamageCost"], inputJSON["lightningDamage"]);
    public IReadOnlyList<BigInteger> SnowballUpgradeCostList { get; } =
        CostCurve(inputJSON["snowDamageCost"], inputJSON["snowDamage"]);
    public IReadOnlyList<BigInteger> CannonUpgradeCostList { get; } =
        CostCurve(inputJSON["cannonDamageCost"], inputJSON["cannonDamage"]);
    public IReadOnlyList<BigInteger> PoisonUpgradeCostList { get; } =
        CostCurve(inputJSON["poisonDamageCost"], inputJSON["poisonDamage"]);
    public IReadOnlyList<BigInteger> FireUpgradeCostList { get; } =
        CostCurve(inputJSON["fireDamageCost"], inputJSON["fireDamage"]);

    /// <summary>Moves the first level of a powerup that a boss has just given.</summary>
    public IReadOnlyDictionary<UpgradeTypes, int> UpgradeStartOffsets { get; } =
        NumbersByName<UpgradeTypes>(inputJSON["upgradeOffsets"]);

    /// <summary>Percent.</summary>
    public int BaseCriticalChance { get; } = inputJSON["baseCriticalChance"].AsInt();
    public int BaseCriticalMultiplier { get; } = inputJSON["baseCriticalMultiplier"].AsInt();
    public bool FastTapEnabled { get; } = inputJSON["fastTapEnabled"].AsFlag();

    /// <summary>Taps a second.</summary>
    public int TapsFor2xDamage { get; } = inputJSON["tapsFor2xDamage"].IntOr(0);
    public int TapsFor3xDamage { get; } = inputJSON["tapsFor3xDamage"].IntOr(0);
    /// <summary>
    /// Not a number when the key is missing. That value spreads through arithmetic and makes
    /// comparisons such as &lt; and &gt; false, so test for it with float.IsNaN.
    /// </summary>
    public float AuraExplosionInterval { get; } = inputJSON["auraExplosionInterval"].FloatOr(float.NaN);
    /// <summary>
    /// GetGhostSwordAttackInterval adds the artefact's levels after the first and takes the
    /// reciprocal: a base of 2 at level 3 gives 1 / (2 + 2) = 0.25 seconds.
    /// </summary>
    public float AutoAttackHelperBaseHitsPerSecond { get; } =
        inputJSON["autoAttackHelperBaseHitsPerSecond"].FloatOr(float.NaN);

    public int ArrowDamageMultiplier { get; } = inputJSON["arrowDmgMultiplier"].IntOr(0);
    public int PoisonDropsPerUse { get; } = inputJSON["totalPoisonDrops"].IntOr(0);
    /// <summary>
    /// Read as an int and then widened, so the first price in the table has to fit an int although
    /// later sums may outgrow it.
    /// </summary>
    public BigInteger CooldownRefillCostBase { get; } = inputJSON["resetCooldownCostFirst"].IntOr(0);

    /// <summary>Each refill makes the next one dearer by this factor.</summary>
    public int CooldownRefillCostCoefficient { get; } = inputJSON["resetCooldownCostCoef"].IntOr(0);

    public EquipmentGenerationData EquipmentGenerationDataObject { get; } = new(inputJSON["equipment"]);

    /// <summary>
    /// Kept as raw JSON and possibly null, so check it before reading from it.
    /// </summary>
    public JsonObject? ArtefactsJSON { get; } = inputJSON["artefacts"].ObjectOrNull();
    /// <summary>
    /// Counted once for each artefact level: 0.5 at level 3 gives a bonus of 1.5.
    /// </summary>
    public float ArtefactAllDamageMultiplierIncrement { get; } =
        inputJSON["artefactAllDamageMultiplierIncrement"].AsFloat();
    public float ArtefactAllCoinsMultiplierIncrement { get; } =
        inputJSON["artefactAllCoinsMultiplierIncrement"].AsFloat();
    public int ArtefactFreezeDealsDamageMultiplier { get; } =
        inputJSON["artefactFreezeDealsDamageTapMultiplier"].IntOr(0);
    public int BossBounceBackFromHitArtefactBasic { get; } = inputJSON["bossBounceBackFromHitArtefactBasic"].IntOr(0);
    /// <summary>
    /// The taps at artefact level 1; GetBossStunTaps takes one off for each further level.
    /// </summary>
    public int BossStunArtefactBasic { get; } = inputJSON["bossStunArtefactBasic"].AsInt();
    /// <summary>
    /// Entry n - 1 serves artefact level n, and levels past the end use the last entry.
    /// </summary>
    public IReadOnlyList<float> BossStunArtefactDuration { get; } =
        inputJSON["bossStunArtefactDuration"].AsList(item => item.AsFloat());

    /// <summary>Seconds.</summary>
    public float GetPowerupCooldown(PowerupTypes type) => powerupCooldowns[(int)type];

    /// <summary>Seconds.</summary>
    public float GetPowerupUseTime(PowerupTypes type) => powerupUseTimes[(int)type];

    /// <summary>For the hero and the powerups; dragons have <see cref="DragonHelperDamageDictionary"/>.</summary>
    public IReadOnlyList<BigInteger> GetDamageList(UpgradeTypes type) =>
        type switch
        {
            UpgradeTypes.Hero => TorvelDamageList,
            UpgradeTypes.Cannon => CannonDamageList,
            UpgradeTypes.Snowball => SnowballDamageList,
            UpgradeTypes.Lightning => LightningDamageList,
            UpgradeTypes.Poison => PoisonDamageList,
            UpgradeTypes.Fire => FireDamageList,
            _ => throw new ArgumentOutOfRangeException(nameof(type), type, "A dragon's damage is a factor."),
        };

    /// <summary>Has an entry for each level of the upgrade.</summary>
    public IReadOnlyList<BigInteger> GetUpgradeCostList(UpgradeTypes type) =>
        type switch
        {
            UpgradeTypes.Hero => TorvelUpgradeCostList,
            UpgradeTypes.Cannon => CannonUpgradeCostList,
            UpgradeTypes.Snowball => SnowballUpgradeCostList,
            UpgradeTypes.Lightning => LightningUpgradeCostList,
            UpgradeTypes.Poison => PoisonUpgradeCostList,
            UpgradeTypes.Fire => FireUpgradeCostList,
            _ => dragonUpgradeCosts[GetHelperTypeForUpgrade(type)],
        };

    /// <summary>
    /// Takes the damage JSON and not the finished damage list because a property initializer can't
    /// read another instance property. The damage node must therefore have a steps number, or
    /// loading fails.
    /// </summary>
    private static List<BigInteger> CostCurve(JsonField cost, JsonField damage) =>
        BalanceCurves.GetBalanceBigIntegerList(cost, damage["steps"].AsInt());
}
