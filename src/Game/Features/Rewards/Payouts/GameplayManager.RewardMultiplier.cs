/*
 * Adds up the running coin multipliers and the other bonuses into one stored factor, which stays
 * as it is until the next update call.
 */
namespace Torvel;

// What multiplies the coins from foes. Multipliers add up: x2 and x3 together are x5.
public sealed partial class GameplayManager
{
    private float totalRewardMultiplier = 1;

    internal float TotalRewardMultiplier => totalRewardMultiplier;

    private void UpdateTotalRewardMultiplier(bool updateGUI)
    {
        var running =
            PotionEnemyRewardMultiplier
            + (PermanentInAppRewardMultiplier > 1 ? PermanentInAppRewardMultiplier : 0)
            + (shortMegaRewardBoost.IsActive ? shortMegaRewardBoost.EnemyRewardMultiplier : 0)
            + (GetActiveRouletteMultiplierReward()?.Multiplier ?? 0);
        // The floor of 1 covers the running sum only; the bonuses come on top. With 5 running, an
        // armour bonus of 25 and nothing else, the result is 5.25.
        totalRewardMultiplier =
            MathF.Max(running, 1)
            + player.EquippedArmorData.RewardMultiplierBonus * 0.01f
            + GetEnemyCoinsBonusMultiplier(ArtefactLevel(ArtefactTypes.EnemyCoinsBonus))
            + dragonBoosterHelper.GetCoinsFromMonstersBonusMultiplier();
        if (updateGUI)
            ShowMiniCoinsReward();
    }
}
