namespace Torvel;

/// <summary>How the growth of the statistics turns into stars.</summary>
public static class RatingRules
{
    /// <summary>The statistics that mirror the counter of an achievement.</summary>
    public static IReadOnlyDictionary<AchievementTypes, StatTypes> StatOfAchievement { get; } =
        new Dictionary<AchievementTypes, StatTypes>
        {
            [AchievementTypes.UpgradePlayerLevelXTimes] = StatTypes.HeroUpgrades,
            [AchievementTypes.KillXMonsters] = StatTypes.MonstersKilled,
            [AchievementTypes.KillXStrongMonsters] = StatTypes.StrongMonstersKilled,
            [AchievementTypes.KillXBosses] = StatTypes.BossesKilled,
            [AchievementTypes.CompleteXKingdoms] = StatTypes.MegabossesKilled,
            [AchievementTypes.CollectXIngredients] = StatTypes.IngredientsCollected,
            [AchievementTypes.CreateXPotions] = StatTypes.PotionsCrafted,
            [AchievementTypes.WalkXKMs] = StatTypes.DistanceWalked,
        };

    public static BigInteger PendingStars(StatTypes type, BigInteger growth) =>
        growth / Balance.RatingStarAppearCoefficients[type];

    /// <summary>These grow too seldom for the marker to wait for them.</summary>
    public static bool IsRare(StatTypes type) =>
        type is StatTypes.ActiveArtefacts or StatTypes.PotionsCrafted or StatTypes.MegabossesKilled;

    /// <summary>The number of rating stars once the rating has risen from one value to another.</summary>
    public static int StarsAfter(int stars, BigInteger before, BigInteger after, IReadOnlyList<BigInteger> thresholds)
    {
        while (stars < thresholds.Count && before < thresholds[stars] && thresholds[stars] <= after)
            stars++;
        return stars;
    }
}
