/*
 * Holds one achievement's counter and collected levels, and decides when a level is complete.
 * Targets and rewards come from the static table, looked up by TargetLevel, so they change as soon
 * as CurrentLevel does. IncrementValue goes through SetValue, which completes the level being
 * worked on; TakeRewardAndGoToNextLevel collects it and tests the counter against the next one.
 * Saving keeps the counter, level, flag and date, and the constructor works out LevelCompleted
 * again.
 */
using System.Text.Json.Nodes;

namespace Torvel;

/// <summary>The player's progress in one achievement: a counter that only grows, and the levels collected.</summary>
public sealed class DynamicAchievementData : IDuplicatable<DynamicAchievementData>
{
    /// <summary>
    /// One below the first level, so that CurrentLevel + 1 points at level 0 for a new achievement.
    /// </summary>
    private const int NoLevel = -1;

    private readonly StaticAchievementData data;

    /// <summary>An achievement without any progress.</summary>
    public DynamicAchievementData(StaticAchievementData data)
        : this(data, currentValue: 0, NoLevel, rewardTaken: false, SaveContainer.LongAgo) { }

    /// <summary>
    /// Reads the same four keys that GetSerializedJSON writes; a key changed in one has to change
    /// in the other.
    /// </summary>
    public DynamicAchievementData(StaticAchievementData data, JsonField serializedJSON)
        : this(
            data,
            serializedJSON["cv"].AsBigInteger(),
            serializedJSON["cl"].AsInt(),
            serializedJSON["rt"].AsFlag(),
            serializedJSON["lud"].AsDate()
        ) { }

    public DynamicAchievementData(
        StaticAchievementData data,
        BigInteger currentValue,
        int currentLevel,
        bool rewardTaken,
        DateTime lastUpdateDate
    )
    {
        this.data = data;
        CurrentValue = currentValue;

        // The table may have gained or lost levels since the save was written.
        CurrentLevel = Utils.Clamp(currentLevel, NoLevel, LastLevel);
        // The flag holds only when no level is left. If a save has the last of 5 levels collected
        // and the table now has 7, the flag is dropped and the sixth level becomes the target.
        RewardTaken = rewardTaken && AllLevelsCompleted;
        // Has to follow CurrentLevel, from which TargetValue is derived. The date is left as
        // given, even if the target is already met.
        LevelCompleted = CurrentValue >= TargetValue;
        LastUpdatedDate = lastUpdateDate;
    }

    public AchievementTypes Type => data.Type;
    public BigInteger CurrentValue { get; private set; }

    /// <summary>The last level whose reward was collected, from 0; -1 before the first.</summary>
    public int CurrentLevel { get; private set; }

    /// <summary>The level being worked on; the last one once all are collected.</summary>
    public int TargetLevel => Math.Min(CurrentLevel + 1, LastLevel);
    public BigInteger TargetValue => data.TargetValuesList[TargetLevel];

    /// <summary>Diamonds.</summary>
    public BigInteger TargetReward => data.RewardsList[TargetLevel];
    public bool LevelCompleted { get; private set; }
    public bool RewardTaken { get; private set; }
    public bool AllLevelsCompleted => CurrentLevel == LastLevel;

    /// <summary>When a level was last completed, in UTC.</summary>
    public DateTime LastUpdatedDate { get; private set; }

    private int LastLevel => data.TargetValuesList.Count - 1;

    /// <summary>
    /// SaveXFairies has no case here and would throw; GetTargetString answers for it before asking.
    /// </summary>
    private Entries TargetEntry =>
        Type switch
        {
            AchievementTypes.TapXTimes => Entries.AchTapXTimes,
            AchievementTypes.KillXMonsters => Entries.AchKillXMonsters,
            AchievementTypes.CollectXCoins => Entries.AchCollectXGold,
            AchievementTypes.KillXBosses => Entries.AchKillXBosses,
            AchievementTypes.CollectXIngredients => Entries.AchCollectXIngredients,
            AchievementTypes.UpgradePlayerLevelXTimes => Entries.AchUpgLevelXTimes,
            AchievementTypes.TapHorseXTimes => Entries.AchTapHorseXTimes,
            AchievementTypes.BounceEnemyOffHorseXTimes => Entries.AchBounceOffTheHorseXTimes,
            AchievementTypes.LaunchXGoldenDragons => Entries.AchSummonGoldenDragonXTimes,
            AchievementTypes.CollectXTreasures => Entries.AchCollectXChests,
            AchievementTypes.CreateXPotions => Entries.AchCookXPotions,
            AchievementTypes.BuyXSwords => Entries.AchBuyXSwords,
            AchievementTypes.KillXStrongMonsters => Entries.AchKillXStrongMonsters,
            AchievementTypes.CompleteXKingdoms => Entries.AchCompleteXKingdoms,
            AchievementTypes.WalkXKMs => Entries.AchWalkXKMs,
            _ => throw new InvalidOperationException("NO SWITCH CASE FOR " + Type),
        };

    public void IncrementValue(BigInteger increment) => SetValue(CurrentValue + increment);

    /// <summary>Completes one level at most, however far the counter jumps.</summary>
    public void SetValue(BigInteger valueToSet)
    {
        // Stored before the early return, so the counter goes on growing while a completed level
        // waits to be collected.
        CurrentValue = valueToSet;
        if (LevelCompleted || CurrentValue < TargetValue)
            return;

        LevelCompleted = true;
        RewardTaken = false;
        // The achievements list is sorted by this date, so a fresh completion moves the row to the
        // top.
        LastUpdatedDate = Time.UtcNow;
    }

    /// <summary>A counter that already meets the next target completes that level at once.</summary>
    public void TakeRewardAndGoToNextLevel()
    {
        // With targets 10, 50 and 100 and a counter of 60, the first collection moves the level
        // from -1 to 0 and completes 50 at once. The second moves it to 1, and 100 stays open.
        CurrentLevel = TargetLevel;
        RewardTaken = AllLevelsCompleted;
        // After the last level LevelCompleted stays true, so later changes only move the counter.
        if (AllLevelsCompleted)
            return;

        // Cleared first, because SetValue returns early on a completed level and would never test
        // the new target.
        LevelCompleted = false;
        SetValue(CurrentValue);
    }

    public string GetTargetString() =>
        Type == AchievementTypes.SaveXFairies
            ? "DEPRECATED"
            : Localization.GetEntryWithParams(TargetEntry, Root.WrapBigInteger(TargetValue));

    public JsonObject GetSerializedJSON() =>
        new()
        {
            ["cv"] = CurrentValue.ToString(),
            ["cl"] = CurrentLevel,
            ["rt"] = RewardTaken,
            ["lud"] = DayNumber.From(LastUpdatedDate),
        };

    /// <summary>
    /// The static table is shared between the copies; the rest passes through the same clamping and
    /// checks as a loaded record.
    /// </summary>
    public DynamicAchievementData Copy() => new(data, CurrentValue, CurrentLevel, RewardTaken, LastUpdatedDate);
}
