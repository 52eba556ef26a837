/*
 * Reads the helper dragons' curves and properties from the balance JSON while BalanceData is being
 * constructed. ForEachDragon builds both curve tables, giving each upgradable dragon a numbered
 * key that the callback uses to find its curve.
 */
namespace Torvel;

// The helper dragons.
public sealed partial class BalanceData
{
    /// <summary>
    /// The step count comes from the damage curve, so costs and damage factors have equally many
    /// entries and one level indexes both. With 3 steps each list has 5 entries, the first two
    /// being the start value.
    /// </summary>
    private readonly OrderedDictionary<DragonHelperTypes, IReadOnlyList<BigInteger>> dragonUpgradeCosts =
        ForEachDragon<BigInteger>(key =>
            BalanceCurves.GetDragonCostBalanceBigIntegerList(inputJSON[key + "Cost"], inputJSON[key]["steps"].AsInt())
        );

    /// <summary>Factors on the hero's damage, by level. The spider has none.</summary>
    public IReadOnlyDictionary<DragonHelperTypes, IReadOnlyList<float>> DragonHelperDamageDictionary { get; } =
        ForEachDragon<float>(key => BalanceCurves.GetBalanceFloatList(inputJSON[key]));
    public IReadOnlyDictionary<DragonHelperTypes, DragonHelperBalanceData> DragonHelpersDictionary { get; } =
        inputJSON["dragonProperties"]
            .AsMap(JsonField.ParseName<DragonHelperTypes>, (type, json) => new DragonHelperBalanceData(type, json));
    public IReadOnlyList<DragonHelperTypes> DragonHelpersUnlockList { get; } =
        inputJSON["helperUnlockOrder"].AsList(item => item.AsNamed<DragonHelperTypes>());
    public BigInteger KillMonstersToUnlockDragon { get; } = inputJSON["helperUnlockMonsters"].AsBigInteger();
    public float SpiderShootInterval { get; } = inputJSON["spiderShootInterval"].FloatOr(float.NaN);
    public bool DragonSplash { get; } = inputJSON["dragonSplash"].FlagOr(false);

    private static OrderedDictionary<DragonHelperTypes, IReadOnlyList<T>> ForEachDragon<T>(
        Func<string, List<T>> readCurve
    )
    {
        var curves = new OrderedDictionary<DragonHelperTypes, IReadOnlyList<T>>();
        // A dragon's place in the list decides its key: the second one reads "helper02Dmg" and
        // "helper02DmgCost". Reordering the list would hand dragons each other's curves.
        foreach (var (index, dragon) in DRAGON_HELPER_TYPES_UPGRADABLE_ONLY.Index())
            curves.Add(dragon, readCurve($"helper{index + 1:00}Dmg"));
        return curves;
    }
}
