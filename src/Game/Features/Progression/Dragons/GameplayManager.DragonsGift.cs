/*
 * Works out, offers and pays the one-time gift. The reward window shows the amounts, and
 * CollectDragonsGift pays them and closes the window once both flights have landed.
 */
namespace Torvel;

// The amends for a player whose dragons version 1.54 took: diamonds and dragon upgrades, paid once.
public sealed partial class GameplayManager
{
    /// <summary>
    /// World 4 sums worlds 1 to 3; world 1 has an empty range, so Math.Max lifts the sum of 0 to 1.
    /// </summary>
    private int GiftDragonUpgrades => Math.Max(Enumerable.Range(1, worldLevel - 1).Sum(GetDragonUpgradesForWorld), 1);

    private void QueueDragon154RewardWindow() =>
        QueueAdvancedRewardWindow(
            RewardTargets.Counters | RewardTargets.Dragons,
            window => window.SetData(DRAGON_154_REWARD_DIAMONDS, GiftDragonUpgrades)
        );

    private IEnumerator<Wait> CollectDragonsGift(RewardPositions from)
    {
        // Marked first, so a save made during the flights already says paid.
        dragon154RewardCollected = 1;
        var flights = new FlightCount();
        CollectCurrencyByParts(
            new(CurrencyTypes.Diamonds, DRAGON_154_REWARD_DIAMONDS, "Dragon154Reward", from.Diamonds)
            {
                UseUnscaledTime = true,
                OnComplete = flights.Add(),
            }
        );
        ReportEarningToOffers(CurrencyTypes.Diamonds, DRAGON_154_REWARD_DIAMONDS, "dragon154reward");
        CollectDragonUpgradesByParts(from.Coins, useUnscaledTime: true, flights.Add(), GiftDragonUpgrades);
        yield return flights.AllLanded;

        CloseRewardWindow();
    }
}
