/*
 * Turns the source of a finished video into its reward. VideoAdEvent calls PayVideoReward after it
 * has cleared the pending source, so one request pays at most once. A source without a matching
 * case pays nothing and raises no error.
 */
namespace Torvel;

// What a video that was watched to its end pays.
public sealed partial class GameplayManager
{
    private void PayVideoReward(string source)
    {
        switch (source)
        {
            case VideoSources.GoldenDragon:
                GiveGoldenDragonVideoGift();
                break;
            case VideoSources.FreeInApp:
                GrantFreeDiamonds();
                break;
            case VideoSources.MultiplierWheel:
                gui.RouletteSection.VideoWatchedSuccessfully();
                break;
            // While the horse is locked this case doesn't match, and the video pays nothing; the
            // same holds for HorseSpeedUp.
            case VideoSources.ChestDoubleUp when horseUnlocked:
                DoubleTreasures();
                break;
            case VideoSources.GhostSwordExtend:
                ActivateGhostSword();
                break;
            case VideoSources.ShortMegaRewardBoost:
                StartShortMegaRewardBoost();
                break;
            case VideoSources.RageMode:
                StartRageMode();
                break;
            case VideoSources.HorseSpeedUp when horseUnlocked:
                SpeedUpHorse();
                break;
            case VideoSources.GetIngredients:
                // The event is tracked as soon as the routine has been started, without waiting
                // for the collecting to finish.
                StartRoutine(CollectGetIngredientsCoroutine());
                Track("getIngredientsRewarded");
                break;
        }
    }

    /// <summary>
    /// The reward is read from the dragon when the video pays, not when it was offered. Only
    /// currency and refills are given and tracked.
    /// </summary>
    private void GiveGoldenDragonVideoGift()
    {
        switch (coinGhost.Reward)
        {
            case CoinGhostRewardCurrency currency:
                CollectGoldenDragonCurrency(currency);
                Track("goldenDragonCoinsForVideo");
                break;
            case { Type: CoinGhostRewardTypes.RefillCooldowns } refill:
                GiveRefill(refill.SourcePosition);
                Track("goldenDragonRefreshAbilitiesForVideo");
                break;
        }
    }
}
