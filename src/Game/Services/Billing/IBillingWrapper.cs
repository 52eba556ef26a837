namespace Torvel;

/// <summary>The game's road to the store. It reports outcomes; granting is the caller's work.</summary>
public interface IBillingWrapper
{
    event Action? OnProductsChanged;

    /// <summary>Product id and error (none: success). Comes once for each purchase, possibly inside the call.</summary>
    event Action<string?, string?>? OnProductBuyCompleted;

    /// <summary>The restored product ids, the error (none: success), and whether the player asked for it.</summary>
    event Action<List<string>, string?, bool>? OnProductsRestoreCompleted;

    /// <summary>Nothing reads it.</summary>
    bool InAppsFetched { get; }
    bool RemoveAdsSupported { get; }
    bool RestorePurchasesSupported { get; }

    void Init();
    void UpdateProductsIfNeeded();
    void UpdateInventoryIfNeeded();
    void BuyProduct(string id);
    void RestorePurchases();

    /// <summary>The record as it stood when this product's purchase began, or else the catalogue's.</summary>
    InAppBasePurchaseData TryToGetLastPurchasedProduct(string expectedID);
}
