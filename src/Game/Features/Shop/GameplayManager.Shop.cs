/*
 * Connects the shop's buttons to purchases and keeps its contents current. OpenShop fills the
 * section completely and then shows it, so changes made while it was closed need no handling.
 * While it is open, HandleMainManagerOnInAppsChanged redraws the catalogue after a purchase, new
 * remote values or a change of offer. The buy buttons don't pay anything themselves: those for
 * store products queue a purchase by its product id.
 */
using static Torvel.BillingConstants;

namespace Torvel;

// The shop section: filled at every opening, and kept up to date while it is on the stack.
public sealed partial class GameplayManager
{
    private UIInAppPurchasesSection Shop => gui.InAppPurchasesSection;

    private InAppPurchaseBestItems BestItems => Shop.InAppPurchaseBestItemsContainer;

    private void WireShop()
    {
        // Root's event is registered as a pair of subscribing and unsubscribing, because an event
        // keeps its subscribers reachable until they are removed.
        outside.Add(
            () => Root.OnInAppsChanged += HandleMainManagerOnInAppsChanged,
            () => Root.OnInAppsChanged -= HandleMainManagerOnInAppsChanged
        );
        gui.TopBar.InAppsButton.Clicked += HandleGUIGameplayBarInAppsButtonOnClick;
        gui.GameplayBar.InAppsButton.Clicked += HandleGUIGameplayBarInAppsButtonOnClick;
        gui.UpgradesBar.InAppsTabButton.Clicked += HandleGUIUpgradesBarInAppsButtonOnClick;
        WireShopSection();
        WireStore();
        WireVideos();
    }

    private void WireShopSection()
    {
        Shop.CloseButton.Clicked += HandleGUISectionsBackButtonOnClick;
        BestItems.OnGoldenRainBuy += HandleInAppPurchasesGoldenRainSummonButtonOnClick;
        BestItems.OnRefillCooldowns += HandleInAppPurchasesRefillCooldownsButtonOnClick;
        BestItems.OnFreeDiamondsBuy += () => WatchRewardedVideoAd(VideoSources.FreeInApp);
        BestItems.OnPermanent3xBuy += Buys(IAPTypes.Permanent3x);
        BestItems.OnStarterPackBuy += Buys(IAPTypes.StarterPack);
        BestItems.OnMegaPackBuy += Buys(IAPTypes.MegaPack);
        BestItems.OnSmallDamageMultiplierBuy += Buys(IAPTypes.DmgMultiplierHour);
        BestItems.OnLargeDamageMultiplierBuy += Buys(IAPTypes.DmgMultiplierWeek);
        // One handler serves all rows, since each passes the id of its own product.
        foreach (var row in Shop.InAppPurchaseDiamondItemsDictionary.Values)
            row.OnBuyButtonClicked += HandleInAppPurchasesSectionItemOnBuyButtonClicked;

        var lastItems = Shop.InAppPurchaseNotSoBestItemsContainer;
        lastItems.OnRemoveAdsBuy += Buys(IAPTypes.RemoveAds);
        lastItems.OnRestorePurchases += HandleInAppPurchasesSectionItemOnRestorePurchasesButtonClicked;

        // Gives a handler for one product; the id is looked up at the press, not during wiring.
        Action Buys(IAPTypes product) => () => QueuePurchase(INAPPS_IDS[product]);
    }

    private void HandleGUIGameplayBarInAppsButtonOnClick() => OpenShop(highlightGoldenRain: false);

    private void HandleGUIUpgradesBarInAppsButtonOnClick()
    {
        Shop.PrepareToHighlightGoldenRain();
        OpenShop(highlightGoldenRain: true);
        Track("buyCoinsPressed");
    }

    /// <summary>
    /// The section is changed last, so that it appears with its data in place. The highlight is set
    /// on each opening, also to false, or that of an earlier opening from the upgrades bar could
    /// remain.
    /// </summary>
    private void OpenShop(bool highlightGoldenRain)
    {
        Shop.SetCoinsData(Root.WrapBigInteger(coins));
        Shop.SetDiamondData(Root.WrapBigInteger(diamonds));
        ShowCatalogue();
        BestItems.SetDataOnOpen();
        // The refill is on offer only while at least one powerup is still reloading.
        BestItems.SetRefillActive(!powerupManager.GetIfAllPowerupsAreReloaded());
        BestItems.SetRefillPrice(cooldownsRefillCost);
        BestItems.HighlightGoldenRain(highlightGoldenRain);
        BestItems.SetVideoAdsAvailable(videoAdsAvailable);
        BestItems.SetIapDamageMultiplierMode(
            iapDamageBoosterIsActive,
            iapDamageBoosterExpireDate,
            iapDamageBoosterMultiplier
        );
        ChangeGUISection(SectionTypes.InAppPurchases);
    }

    private void ShowCatalogue()
    {
        Shop.SetInAppsData();
        Shop.SetInternalPurchasesData(miniCoinsReward);
    }

    /// <summary>
    /// The reward factor and the exclamation mark are visible outside the shop, so they are updated
    /// whether it is open or not. Only the catalogue waits for the next opening.
    /// </summary>
    private void HandleMainManagerOnInAppsChanged()
    {
        UpdateTotalRewardMultiplier(updateGUI: true);
        gui.GameplayBar.SetInAppsExclamation(Root.Dov.SpecialOffersList.Count > 0);
        if (IsOpen(SectionTypes.InAppPurchases))
            ShowCatalogue();
    }

    /// <summary>Keeps the offers' countdowns going.</summary>
    private void RefreshSpecialOffers()
    {
        // Without offers there is no countdown to move. The end of an offer raises
        // OnInAppsChanged, which does the last redraw.
        if (Root.Dov.SpecialOffersList.Count > 0)
            ShowCatalogue();
    }
}
