/*
 * Answers each purchase or restore inside the call with the general error, so a caller waiting for
 * an outcome still gets one, and takes product records from the shared catalogue.
 */
namespace Torvel;

/// <summary>Offline: nothing can be bought or restored.</summary>
public sealed class BillingFakeWrapper : Component, IBillingWrapper
{
    /// <summary>
    /// Raised nowhere, so subscribers are dropped instead of being held.
    /// </summary>
    public event Action? OnProductsChanged
    {
        add { }
        remove { }
    }

    public event Action<string?, string?>? OnProductBuyCompleted;
    public event Action<List<string>, string?, bool>? OnProductsRestoreCompleted;

    public bool InAppsFetched => false;
    public bool RemoveAdsSupported => false;
    public bool RestorePurchasesSupported => false;

    public void Init() { }

    public void UpdateProductsIfNeeded() { }

    public void UpdateInventoryIfNeeded() { }

    public void BuyProduct(string id) => OnProductBuyCompleted?.Invoke(null, BillingConstants.ERROR_GENERAL);

    public void RestorePurchases() => OnProductsRestoreCompleted?.Invoke([], BillingConstants.ERROR_GENERAL, false);

    public InAppBasePurchaseData TryToGetLastPurchasedProduct(string expectedID) => Root.InAppsDictionary[expectedID];
}
