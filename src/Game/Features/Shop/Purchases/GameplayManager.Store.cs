/*
 * Runs purchases and restores behind the wait window. A request queues the window; when its turn
 * comes, a routine calls the store and polls a flag until a billing handler clears it. The
 * handlers, not the routines, grant the goods or queue the failure message, so the routine's one
 * task after the answer is to let go of the window. Each kind of request has its own flag.
 */
using static Torvel.BillingConstants;

namespace Torvel;

// Buying and restoring at the store. Its answer may come inside the call, and is waited for without a time limit.
public sealed partial class GameplayManager
{
    /// <summary>
    /// True from just before the call to the store until its answer; the routine and the handler
    /// share nothing else.
    /// </summary>
    private bool waitingForInAppResult;
    private bool waitingForRestoreResult;

    private void WireStore()
    {
        var billing = Root.Billing;
        outside.Add(
            () => billing.OnProductBuyCompleted += HandleBillingOnProductBuyCompleted,
            () => billing.OnProductBuyCompleted -= HandleBillingOnProductBuyCompleted
        );
        outside.Add(
            () => billing.OnProductsRestoreCompleted += HandleBillingOnProductsRestoreCompleted,
            () => billing.OnProductsRestoreCompleted -= HandleBillingOnProductsRestoreCompleted
        );
        Overlay.BannerWindow.OnClose += HandleTheTopGUIOverlayBannerWindowOnClose;
    }

    private void HandleInAppPurchasesSectionItemOnBuyButtonClicked(string type) => QueuePurchase(type);

    private void HandleTheTopGUIOverlayBannerWindowOnClose(bool accepted)
    {
        // Queued as critical, unlike a press in the shop.
        if (accepted)
            QueuePurchase(INAPPS_IDS[IAPTypes.StarterPack], critical: true);
        Overlay.RemoveActiveParams();
    }

    /// <summary>
    /// The store isn't called at the press but when the window's callback runs, so a purchase waits
    /// its turn behind other windows.
    /// </summary>
    private void QueuePurchase(string productID, bool critical = false) =>
        Overlay.EnqueueWindow(Overlay.WaitWindow, () => StartRoutine(Purchase(productID)), critical);

    private IEnumerator<Wait> Purchase(string productID)
    {
        // The id must be in the catalogue, or the lookup throws before the store is asked.
        Track(PurchaseEvents.Pressed(Root.InAppsDictionary[productID]));
        Overlay.WaitWindow.SetData(Entries.PreparingPurchase.Text());
        // Has to come before BuyProduct. If the answer came inside the call and the flag were set
        // afterwards, it would never be cleared and the loop would not end.
        waitingForInAppResult = true;
        Root.Billing.BuyProduct(productID);
        while (waitingForInAppResult)
            yield return ServicePoll;
        Overlay.RemoveActiveParams();
    }

    private void HandleBillingOnProductBuyCompleted(string? productID, string? error)
    {
        // Cleared whatever the outcome, since a failure must release the wait window too.
        waitingForInAppResult = false;
        // Checked first, because this error asks for a restore and isn't shown as a failure.
        // Success needs both an empty error and an id; an answer with neither counts as a failure.
        if (error == ERROR_RESTORE_OFFER)
            OfferRestore();
        else if (string.IsNullOrEmpty(error) && productID != null)
            CompletePurchase(Root.Billing.TryToGetLastPurchasedProduct(productID));
        else
            QueueServiceFailure(Entries.PurchaseNotAvailable);
    }

    private void OfferRestore() =>
        Overlay.EnqueueMiniMessage(
            UIMiniMessageWindow.Types.RestorePurchases,
            Entries.RestorePurchasesOffer.Text(),
            Entries.RestorePurchases.Text(),
            Entries.RateAppNo.Text(),
            critical: true
        );

    private void HandleInAppPurchasesSectionItemOnRestorePurchasesButtonClicked() => QueueRestore(critical: false);

    private void QueueRestore(bool critical) =>
        Overlay.EnqueueWindow(Overlay.WaitWindow, () => StartRoutine(RestorePurchases()), critical);

    private IEnumerator<Wait> RestorePurchases()
    {
        Overlay.WaitWindow.SetData(Entries.RestoringPurchases.Text());
        // Set before the call for the same reason as in Purchase.
        waitingForRestoreResult = true;
        Root.Billing.RestorePurchases();
        while (waitingForRestoreResult)
            yield return ServicePoll;
        Overlay.RemoveActiveParams();
    }

    private void HandleBillingOnProductsRestoreCompleted(
        List<string> productIDs,
        string? error,
        bool restorePurchasesCalledManually
    )
    {
        // Also runs for a restore that the player didn't ask for; then no routine waits and
        // clearing the flag changes nothing.
        waitingForRestoreResult = false;
        if (!string.IsNullOrEmpty(error))
        {
            QueueServiceFailure(Entries.RestoreNotAvailable);
            return;
        }

        // Ids that the catalogue doesn't know are skipped. An id listed twice is granted once, as
        // the first grant sets the flag that GrantLastingProduct checks. Without a manual request
        // the grants open no reward windows.
        foreach (var id in productIDs)
        {
            if (Root.InAppsDictionary.TryGetValue(id, out var product))
                GrantLastingProduct(product, showWindow: restorePurchasesCalledManually, buy: false);
        }
        Overlay.EnqueueMiniMessage(
            UIMiniMessageWindow.Types.VariousWarnings,
            Entries.RestoreOK.Text(),
            Entries.OK.Text(),
            critical: true
        );
    }
}
