namespace Torvel;

// Brings every value that picks an entry of a list or counts a loop into its range, so that any save starts a game.
// A save that the game wrote stays as it is. Fixed limits stand at the fields themselves.
// Levels on a curve are the exception: their readers stop at its end, and a longer curve gives them back.
public sealed partial class SaveContainer
{
    private static readonly int[] UpgradeMultipliers = [1, 10, 50];

    private void KeepInRange()
    {
        foreach (var field in SavedField.All)
            field.KeepInRange(this);

        KeepIndexesInRange();
        KeepCollectionsInRange();
        ForgetUnlessOrderOf(bossTypesOrderList, TOTAL_BOSS_TYPES);
        ForgetUnlessOrderOf(megabossTypesOrderList, TOTAL_MEGABOSSES);
        if (!UpgradeMultipliers.Contains(upgradesMultiplier))
            upgradesMultiplier = UpgradeMultipliers[0];
        if (MissionData.EntryOf(activeMissionTargetType, activeMissionTargetWeaponType) == null)
            activeMissionTargetType = MissionData.TargetTypes.NoType;
    }

    private void KeepIndexesInRange()
    {
        Limit(ref megaBossLives, 0, GetInitialMegaBossLives(MAX_MEGABOSSES));
        Limit(ref strongMonstersSpawnIntervalIndex, 0, Balance.StrongMonstersSpawnIntervalsList.Count - 1);
        Limit(ref strongMonstersSpawnCountIndex, 0, Balance.StrongMonstersSpawnCountList.Count - 1);
        if (bossIngredientGiveIndex < 0 || bossIngredientGiveIndex >= Balance.BossIngredientGiveList.Count)
            bossIngredientGiveIndex = 0;
        Limit(ref equippedArmorIndex, 0, Root.ArmorDataList.Count - 1);
        Limit(ref potionsUnlocked, 0, Root.PotionsDataList.Count);
        Limit(ref totalRatingTargetIndex, 0, Balance.RatingScoresForStars.Count);
        Limit(ref timeRouletteRewardType, 0, Balance.ReturnRouletteRewards.Count);
        if (horseSpeedUpIndex < 1 || horseSpeedUpIndex > Balance.HorseAccelerationDurations.Count)
            (horseSpeedUpIndex, horseSpeedUpIsActive) = (0, false);
    }

    private void KeepCollectionsInRange()
    {
        upgradeLevelsDictionary.ChangeValues((_, level) => Utils.Clamp(level, 1, SavedAttribute.Largest));
        upgradeOffsetsDictionary.ChangeValues(
            (type, offset) =>
                Utils.Clamp(offset, 0, upgradeLevelsDictionary.TryGetValue(type, out var level) ? level - 1 : 0)
        );
        artefactLevelsDictionary.ChangeValues(
            (type, level) => Utils.Clamp(level, 0, Root.ArtefactsDataDictionary[type].TotalLevels)
        );
        tutorialIndexesDictionary.ChangeValues((group, step) => Utils.Clamp(step, 0, TUTORIALS_BY_GROUP[group].Count));
        ingredientAmountsDictionary.ChangeValues((_, amount) => Utils.Clamp(amount, 0, SavedAttribute.Largest));
        potionTimeoutsDictionary.ChangeValues((_, seconds) => Utils.Clamp(seconds, 0, SavedAttribute.Largest));
        actualStatsDictionary.ChangeValues((_, count) => BigInteger.Max(count, 0));
        displayedStatsDictionary.ChangeValues((_, count) => BigInteger.Max(count, 0));
        nextKingdomReward.CurrencyDictionary.ChangeValues((_, amount) => BigInteger.Max(amount, 0));

        // These are handed out one by one, and there is one for each kingdom.
        nextKingdomReward.IngredientsDictionary.ChangeValues((_, count) => Utils.Clamp(count, 0, MAX_MEGABOSSES));
    }

    private static void Limit(ref int value, int min, int max) => value = Utils.Clamp(value, min, max);

    /// <summary>The game draws a new order when it finds none.</summary>
    private static void ForgetUnlessOrderOf(List<int> order, int types)
    {
        if (!order.Order().SequenceEqual(Enumerable.Range(1, types)))
            order.Clear();
    }
}
