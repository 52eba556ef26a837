/*
 * Turns one member of the achievements JSON into a typed record: the key selects the type, and two
 * parallel lists give targets and awards by level. BalanceData then files the records under Type,
 * so two keys that map to the same type make its dictionary throw.
 */
namespace Torvel;

/// <summary>The levels of one achievement: the target of each, and its award in diamonds.</summary>
public sealed class StaticAchievementData(string key, JsonField json)
{
    /// <summary>0, which names no achievement, for an unknown key.</summary>
    public AchievementTypes Type { get; } = TypeOf(key);
    public IReadOnlyList<BigInteger> TargetValuesList { get; } =
        json["targetValues"].AsList(target => target.AsBigInteger());
    /// <summary>
    /// Goes through a double, so fractions are cut off: 2.9 becomes 2. Entry i pays for target i,
    /// so both lists need the same length and order.
    /// </summary>
    public IReadOnlyList<BigInteger> RewardsList { get; } =
        json["awards"].AsList(award => new BigInteger(award.AsDouble()));

    /// <summary>
    /// Matches the exact spelling, including case: "TapXTimes" would give 0.
    /// </summary>
    private static AchievementTypes TypeOf(string key) =>
        key switch
        {
            "tapXTimes" => AchievementTypes.TapXTimes,
            "killXMonsters" => AchievementTypes.KillXMonsters,
            "collectXCoins" => AchievementTypes.CollectXCoins,
            "killXBosses" => AchievementTypes.KillXBosses,
            "collectXIngredients" => AchievementTypes.CollectXIngredients,
            "torvelLevelX" => AchievementTypes.UpgradePlayerLevelXTimes,
            "tapHorseXTimes" => AchievementTypes.TapHorseXTimes,
            "bounceOffHorseXTimes" => AchievementTypes.BounceEnemyOffHorseXTimes,
            "XGoldenDragons" => AchievementTypes.LaunchXGoldenDragons,
            "saveXFairies" => AchievementTypes.SaveXFairies,
            "collectXtreasure" => AchievementTypes.CollectXTreasures,
            "cookXPotions" => AchievementTypes.CreateXPotions,
            "buyXSwords" => AchievementTypes.BuyXSwords,
            "killXFatMonsters" => AchievementTypes.KillXStrongMonsters,
            "completeXKingdoms" => AchievementTypes.CompleteXKingdoms,
            "walkXKMs" => AchievementTypes.WalkXKMs,
            _ => 0,
        };
}
