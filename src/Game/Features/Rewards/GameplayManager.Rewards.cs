/*
 * Subscribes the reward handlers and charges diamonds for other features. TryPayDiamonds either
 * spends the price and refreshes the counter, or leaves the balance alone and calls
 * ShowNotEnoughPopup, which queues the shop offer and reports the refusal to two trackers. A
 * caller must therefore hand over its goods only on true.
 */
namespace Torvel;

// What the rewards listen to, and the refusal for want of diamonds that several features share.
public sealed partial class GameplayManager
{
    /// <summary>
    /// Call it once: a second call would add the handlers again, and one contact with the ghost
    /// would then count as two.
    /// </summary>
    private void WireRewards()
    {
        gui.TopBar.OnNeedToUpdateCurrency += HandleOnNeedToUpdateCurrency;
        gui.TopBar.ChestButton.Clicked += HandleGUITopBarChestButtonOnClick;
        WireChestSection();
        treasureHorse.OnHorseTap += HandleGUITreasureHorseOnTapHandler;
        treasureHorse.OnHorseArrived += HandleGUITreasureHorseOnHorseArrived;
        coinGhost.OnContacted += HandleCoinGhostOnContacted;
        Overlay.RewardGetWindow.OnGetVariousReward += HandleGUIRewardGetWindowOnGetVariousReward;
        Overlay.AdvancedRewardGetWindow.OnGetReward += HandleGUIAdvancedRewardGetWindowOnGetReward;
    }

    /// <summary>Offers the shop to a player who has too few.</summary>
    private bool TryPayDiamonds(BigInteger price, string source)
    {
        // A price equal to the balance passes: 50 of 50 is paid, 51 is refused.
        if (price > diamonds)
        {
            ShowNotEnoughPopup(source, price);
            return false;
        }

        Spend(CurrencyTypes.Diamonds, price, source);
        // A fresh stamp without an amount shows the balance after Spend and outdates parts still
        // flying, which would otherwise put an older sum back.
        OnDiamondsChangedUpdateUI(Time.Stamp());
        return true;
    }

    /// <summary>Tells of a purchase that was refused for want of diamonds, and offers the shop.</summary>
    internal void ShowNotEnoughPopup(string source, BigInteger price)
    {
        QueueOffer(
            UIMessageWindow.Types.NotEnoughDiamondsRedirect,
            Entries.NotEnoughDiamondsWndTitle.Text(),
            Entries.NotEnoughDiamondsWndMessageA.Text(),
            "iap_06",
            shown: () => Sound.PlaySound(Sounds.Error)
        );
        ReportLackOfDiamonds(source, price);
    }

    private void ReportLackOfDiamonds(string source, BigInteger price)
    {
        Track(
            "showNotEnoughPopup",
            ("source", source),
            ("currencyType", nameof(CurrencyTypes.Diamonds)),
            ("price", Utils.ConvertBigIntegerToUlong(price)),
            DaysLoggedIn
        );
        Root.Adjust.Track(AdjustEvents.showNotEnoughPopup);
    }

    /// <summary>
    /// Bound to the potion section's RouletteButton in WirePotions. The press is tracked from the
    /// shown callback, not by the handler itself.
    /// </summary>
    private void HandleGUIPotionSectionInAppsButtonOnClick() =>
        QueueOffer(
            UIMessageWindow.Types.IngredientsWatchVideo,
            Entries.GetIngredients.Text(),
            Entries.GetIngredientsVideoConfirm.Text(),
            "getIngredientsIcon",
            shown: () => Track("getIngredientsPressed")
        );
}
