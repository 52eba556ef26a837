/*
 * Puts video offers before the player and carries out the answer. The button handlers queue a
 * window for each offer; AnswerVideoOffer then asks for the video or runs the refusal, reports the
 * answer and clears the overlay's active entry. Accepting pays nothing yet, since PayVideoReward
 * waits for the advert's reward event.
 */
namespace Torvel;

// The play screen's three offers of a video, and what the answer to any such offer does.
public sealed partial class GameplayManager
{
    private void HandleGUIGameplayBarAutoTapHelperButtonOnClick() =>
        Overlay.EnqueueMessage(
            UIMessageWindow.Types.AutoTapWatchVideo,
            Entries.AutoTapVideoConfirm.Text($"{GetGhostSwordStay().TotalMinutes:0}"),
            Entries.AutoTapHelperName.Text(),
            ["ghostDwordWindowImg"],
            Entries.Summon.Text(),
            Entries.NoThanks.Text()
        );

    private void HandleGUITopBarShortMegaRewardBoostButtonOnClick() =>
        QueueOffer(
            UIMessageWindow.Types.ShortMegaRewardBoost,
            Entries.XMultiplier.Text(Balance.X80RewardMultiplier),
            Entries.ShortMegaRewardBoostVideoConfirm.Text(
                Balance.X80RewardMultiplier,
                SHORT_MEGA_REWARD_BOOST_LENGTH_MINUTES
            ),
            "chestFull",
            shown: () => OnBoostOffered("80xPressed")
        );

    private void HandleGUITopBarRageModeButtonOnClick() =>
        QueueOffer(
            UIMessageWindow.Types.RageMode,
            Entries.RageMode.Text(),
            Entries.RageModeVideoConfirm.Text(RageModeSeconds, PlayerController.RageFactor),
            "RageModeWindowIcon",
            shown: () => OnBoostOffered("rageModePressed")
        );

    /// <summary>
    /// Declining either boost hides this container, so a new offer has to bring it back.
    /// </summary>
    private void OnBoostOffered(string analyticsEvent)
    {
        gui.TopBar.UnhideBoostersContainer();
        Track(analyticsEvent);
    }

    /// <summary>
    /// Gives a longer name that tells the dragon's rewards apart, such as "GoldenDragonDiamonds"
    /// for diamonds, or null for a reward of another kind. PayVideoReward has no case for these
    /// names, so they can't serve as the source.
    /// </summary>
    private string? GetGoldenDragonOfferName() =>
        coinGhost.Reward switch
        {
            CoinGhostRewardCurrency currency => VideoSources.GoldenDragon + currency.CurrencyType,
            { Type: CoinGhostRewardTypes.RefillCooldowns } => VideoSources.GoldenDragon + RefillSource,
            _ => null,
        };

    /// <summary>
    /// The offerName changes only the analytics text; source alone decides what the video pays.
    /// </summary>
    private void AnswerVideoOffer(string source, bool accepted, Action? declined = null, string? offerName = null)
    {
        if (accepted)
            WatchRewardedVideoAd(source);
        else
            declined?.Invoke();
        Track("videoAdOffered", ("source", offerName ?? source), ("acceptedVideoAd", accepted));
        Overlay.RemoveActiveParams();
    }
}
