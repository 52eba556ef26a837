/*
 * Offers the removal of adverts above a button that restores purchases, and raises an event for a
 * click on either. OnCreated asks Billing which of them to show, and GetLowerPoint turns the four
 * combinations into the block's lower edge. With neither, that edge is 0.75 above the node, which
 * cancels the gap that the shop's list leaves before this block.
 */
namespace Torvel;

/// <summary>The end of the shop: removing the adverts and restoring purchases, as far as the store has them.</summary>
public sealed class InAppPurchaseNotSoBestItems : Component
{
    private Stall removeAds = null!;
    private Button restorePurchasesButton = null!;

    public event Action? OnRemoveAdsBuy;
    public event Action? OnRestorePurchases;

    public void SetRemoveAdsData() =>
        removeAds.ShowPriceUnlessOwned(
            Root.Product<InAppBasePurchaseData>(BillingConstants.IAPTypes.RemoveAds),
            Root.RemoveAdsPurchased
        );

    /// <summary>The local y of the lower edge.</summary>
    public float GetLowerPoint() =>
        (removeAds.Visible, restorePurchasesButton.Visible) switch
        {
            (true, true) => -9.5f,
            (true, false) => -7.8f,
            (false, true) => -1.2f,
            (false, false) => 0.75f,
        };

    protected override void OnCreated()
    {
        removeAds = Node.AddPart(new Stall(Entries.RemoveAdsName, "awningWideTeal"), y: -4.05f, name: "RemoveAds");
        removeAds.Display("goodsRemoveAds");
        removeAds.Description.Text = Entries.RemoveAdsDescription.Text();
        removeAds.Button.Clicked += () => OnRemoveAdsBuy?.Invoke();
        removeAds.Visible = Root.Billing.RemoveAdsSupported;

        restorePurchasesButton = Node.AddPart(new Button("btnWood") { Size = new(6.2f, 1.4f) }, name: "RestoreButton")
            .WithLabel(Entries.RestorePurchases.Text(), 46);
        // Moves up into the stall's place if that is hidden, so the stall's visibility must be
        // settled first.
        restorePurchasesButton.CenterY = removeAds.Visible ? -8.65f : -0.35f;
        restorePurchasesButton.Clicked += () => OnRestorePurchases?.Invoke();
        restorePurchasesButton.Visible = Root.Billing.RestorePurchasesSupported;
    }
}
