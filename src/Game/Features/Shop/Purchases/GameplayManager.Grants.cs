/*
 * Turns a finished store purchase into currency, ingredients, a booster or a lasting flag.
 * CompletePurchase is the path for a purchase: it grants, reports, books the dollars and saves, in
 * that order. Restoring enters at GrantLastingProduct instead, so it can't pay out diamonds, mega
 * packs or boosters again and adds nothing to the dollars spent. Packs of both kinds are paid by
 * CreditPack and share one counter, which feeds back into what the catalogue's packs hold.
 */
using static Torvel.BillingConstants;

namespace Torvel;

// What a purchase pays. It is credited and saved before its window opens, which only shows it.
public sealed partial class GameplayManager
{
    private const string PurchaseSource = "InAppPurchase";
    private const string OffersShopSource = "shop";

    /// <param name="product">The copy taken at the press, so an offer that has ended since still pays.</param>
    private void CompletePurchase(InAppBasePurchaseData product)
    {
        // Granting comes before booking, so the balance that BookPurchase reports includes what
        // was just bought. The save comes last to take in both the goods and the dollar total.
        Grant(product);
        Track(PurchaseEvents.Bought(product));
        BookPurchase(product);
        Root.Save(critical: true);
    }

    private void Grant(InAppBasePurchaseData product)
    {
        switch (product)
        {
            case InAppDiamondsPurchaseData { Diamonds: var amount }:
                Earn(CurrencyTypes.Diamonds, amount, PurchaseSource);
                ReportEarningToOffers(CurrencyTypes.Diamonds, amount, OffersShopSource);
                QueueRewardWindow(RewardWindow.Types.ConsumableInApp, CurrencyTypes.Diamonds, amount, critical: true);
                break;
            // Only the mega pack is paid here. The starter pack has the same class but can be
            // bought once, so it has to reach the default branch and its check for ownership.
            case InAppPackPurchaseData { Product: IAPTypes.MegaPack } pack:
                QueuePackRewardWindow(CreditPack(pack), critical: true);
                break;
            case InAppDamageMultiplierPurchaseData booster:
                ExtendIAPDamageBooster(booster);
                QueuePurchaseMessage(Entries.MagicSteel, "25xAllDMGForTimeIcon");
                break;
            default:
                GrantLastingProduct(product, showWindow: true, buy: true);
                break;
        }
    }

    /// <summary>Passes over what is owned already, and over all that is used up and so can't be restored.</summary>
    private void GrantLastingProduct(InAppBasePurchaseData product, bool showWindow, bool buy)
    {
        // A product that matches no case does nothing, without an error: Permanent3x in a restored
        // list is passed over if its flag is set.
        switch (product.Product)
        {
            case IAPTypes.Permanent3x when !Root.PermanentInAppPurchased:
                PurchasePermanentInApp(showWindow);
                break;
            case IAPTypes.StarterPack when !Root.StarterInAppPurchased:
                PurchaseStarterInApp((InAppPackPurchaseData)product, showWindow, buy);
                break;
            case IAPTypes.RemoveAds when !Root.RemoveAdsPurchased:
                PurchaseRemoveAdsInApp(showWindow);
                break;
        }
    }

    private void PurchasePermanentInApp(bool showWindow)
    {
        Root.PurchasePermanentInApp();
        if (showWindow)
            QueuePurchaseMessage(Entries.Permanent3xName, "chestFull");
    }

    private void PurchaseRemoveAdsInApp(bool showWindow)
    {
        Root.PurchaseRemoveAds();
        if (showWindow)
            QueuePurchaseMessage(Entries.ThanksForPurchase, "removeAdsIcon");
    }

    private void PurchaseStarterInApp(InAppPackPurchaseData starterPackInApp, bool showWindow, bool buy)
    {
        // Sets the flag first; from here on GrantLastingProduct passes over the pack, so its
        // contents can't be credited twice.
        Root.PurchaseStarterInApp();
        var paid = CreditPack(starterPackInApp);
        // The reports to the offers tell a purchase from a restore by this word; the contents
        // credited are the same.
        var place = buy ? "buy" : "restore";
        ReportEarningToOffers(CurrencyTypes.Diamonds, paid.Diamonds, OffersShopSource, place);
        ReportEarningToOffers(CurrencyTypes.Skulls, paid.Skulls, OffersShopSource, place);
        if (showWindow)
        {
            QueuePackRewardWindow(paid, critical: true);
            return;
        }

        // With no reward window to show the new amounts, the counters and an open potion section
        // are brought up to date here.
        OnCoinsChangedUpdateUI(Time.Stamp());
        OnDiamondsChangedUpdateUI(Time.Stamp());
        OnSkullsChangedUpdateUI(Time.Stamp());
        if (IsOpen(SectionTypes.Potions))
            gui.PotionSection.DispatchOnNeedToUpdateIngredientButtons();
    }

    /// <returns>The pack as it was paid: the catalogue's own record grows with this very purchase.</returns>
    private InAppPackPurchaseData CreditPack(InAppPackPurchaseData pack)
    {
        // Copied before anything is credited, because UpdatePackRecords below changes the record
        // that was passed in if it is the catalogue's.
        var paid = (InAppPackPurchaseData)pack.Copy();
        Earn(CurrencyTypes.Coins, paid.Coins, PurchaseSource);
        Earn(CurrencyTypes.Diamonds, paid.Diamonds, PurchaseSource);
        Earn(CurrencyTypes.Skulls, paid.Skulls, PurchaseSource);
        foreach (var (group, count) in paid.Ingredients)
        {
            // The count is for each ingredient, not for the group: a count of 2 for a group of
            // three ingredients credits six.
            foreach (var ingredient in GetIngredientGroupArray(group))
                EarnIngredient(ingredient, count);
        }
        // Raised after crediting, so this purchase is paid by the old count and only the next one
        // by the new.
        megaStarterPackBoughtTimes++;
        UpdatePackRecords();
        return paid;
    }

    /// <summary>A second booster adds its time, and the larger factor holds for all of it.</summary>
    private void ExtendIAPDamageBooster(InAppDamageMultiplierPurchaseData booster)
    {
        // The flag alone isn't enough, as it stays set after the end until UpdateIAPDamageBooster
        // next runs.
        var stillRuns = iapDamageBoosterIsActive && iapDamageBoosterExpireDate > Time.UtcNow;
        // With 20 minutes left, a one-hour booster ends in 80 minutes. After the end the time
        // counts from now, since adding to a past date would swallow part of what was bought.
        iapDamageBoosterExpireDate = (stillRuns ? iapDamageBoosterExpireDate : Time.UtcNow) + booster.Duration;
        iapDamageBoosterIsActive = true;
        // A running factor of 3 stays 3 when a 2 is added, and a 2 becomes 3 when a 3 is added.
        // UpdateIAPDamageBooster puts the factor back to 1 at the end, so that the next booster's
        // own factor can count.
        iapDamageBoosterMultiplier = Math.Max(iapDamageBoosterMultiplier, booster.Multiplier);
        UpdateIAPDamageMultipliers();
    }

    private void QueuePurchaseMessage(Entries message, string icon) =>
        Overlay.EnqueueMessage(
            UIMessageWindow.Types.InAppPurchased,
            message.Text(),
            Entries.PurchaseOK.Text(),
            [icon],
            Entries.Great.Text(),
            critical: true
        );

    /// <summary>The total counts the built-in price, since the store's may be in any currency.</summary>
    private void BookPurchase(InAppBasePurchaseData product)
    {
        (string, object) currency = ("currencyType", nameof(CurrencyTypes.Diamonds));
        (string, object) balance = ("amount", Utils.ConvertBigIntegerToUlong(diamonds));
        (string, object) buyer = ("playerId", PlayerIdentifier.InstallationID());
        // Must be asked before the price is added below, or no purchase would be the first. The
        // tolerance avoids comparing a sum of doubles with exactly 0.
        if (Math.Abs(totalDollarsSpent) < 0.001)
        {
            Track("firstPurchase", currency, balance, ("iapPackId", product.Name), buyer);
            Root.Adjust.Track(AdjustEvents.firstPurchase);
        }

        totalDollarsSpent += product.USDPriceHardcoded;
        Track(
            "purchaseIAP",
            balance,
            currency,
            ("iapPackIndex", product.Index),
            DaysLoggedIn,
            ("bossNumber", bossLevel),
            ("kingdomNumber", actualMegabossLevel),
            ("prestigeNumber", worldLevel),
            buyer,
            ("previousLocation", "InAppsMenu")
        );
    }
}
