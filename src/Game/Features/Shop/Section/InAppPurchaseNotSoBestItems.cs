namespace Torvel;

/// <summary>The end of the shop: removing the adverts and restoring purchases, as far as the store has them.</summary>
public sealed class InAppPurchaseNotSoBestItems : Component
{
    private const float LowerPointWhenEmpty = 0.75f;
    private const float Gap = 0.2f;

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
        restorePurchasesButton.Visible ? restorePurchasesButton.Bottom - Gap
        : removeAds.Visible ? removeAds.Bottom
        : LowerPointWhenEmpty;

    protected override void OnCreated()
    {
        removeAds = Node.AddPart(new Stall(Entries.RemoveAdsName, "awningWideTeal"), y: -4.05f, name: "RemoveAds");
        removeAds.Display("goodsRemoveAds");
        removeAds.Description.Text = Entries.RemoveAdsDescription.Text();
        removeAds.Button.Clicked += () => OnRemoveAdsBuy?.Invoke();
        removeAds.Visible = Root.Billing.RemoveAdsSupported;

        restorePurchasesButton = Node.AddPart(new Button("btnWood") { Size = new(6.2f, 1.4f) }, name: "RestoreButton")
            .WithLabel(Entries.RestorePurchases.Text(), 46);
        restorePurchasesButton.Top = removeAds.Visible ? removeAds.Bottom - Gap : 0;
        restorePurchasesButton.Clicked += () => OnRestorePurchases?.Invoke();
        restorePurchasesButton.Visible = Root.Billing.RestorePurchasesSupported;
    }
}
