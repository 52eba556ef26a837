/*
 * Passes purchase and restore requests to the store service and turns its answers into the events
 * the game listens to. Init must come first, because it subscribes to the store.
 * UpdateProductsIfNeeded then requests the product list, whose prices are written into the shared
 * catalogue; until a list has arrived, purchases and restores end in the general error. A purchase
 * outcome travels through ErrorOf and a routine to OnProductBuyCompleted, while a restore is
 * filtered by IsPaidFor and reported through OnProductsRestoreCompleted.
 */
namespace Torvel;

/// <summary>
/// Brings the store's prices into the catalogue, and passes on only those purchases that were verified.
/// </summary>
public sealed class BillingCustomWrapper(IStoreService store) : Component, IBillingWrapper
{
    private const string NothingRestored = "transactions empty on restore";

    private InAppBasePurchaseData? _lastPurchasedProduct;
    private bool _restorePurchasesCalledManually;

    public event Action? OnProductsChanged;
    public event Action<string?, string?>? OnProductBuyCompleted;
    public event Action<List<string>, string?, bool>? OnProductsRestoreCompleted;

    public bool InAppsFetched { get; private set; }
    public bool RemoveAdsSupported => true;
    public bool RestorePurchasesSupported => true;

    private static OrderedDictionary<string, InAppBasePurchaseData> Catalogue => Root.InAppsDictionary;

    private bool StoreIsOpen => store.IsAvailable && InAppsFetched;

    /// <summary>
    /// Meant to run once: a second call would subscribe the handlers again, and each outcome would
    /// be reported twice.
    /// </summary>
    public void Init()
    {
        store.ProductsArrived += HandleNativePluginsOnProductsUpdated;
        store.PurchaseEnded += HandleNativePluginsOnPurchaseCompleted;
        store.RestoreEnded += HandleNativePluginsOnPurchasesRestored;
    }

    public void UpdateProductsIfNeeded()
    {
        if (store.IsAvailable && !InAppsFetched)
            store.RequestProducts();
    }

    // The store knows what is owned whenever it is asked; there is no inventory to refresh.
    public void UpdateInventoryIfNeeded() { }

    public void BuyProduct(string id)
    {
        // Taken before any check, so even a refused purchase replaces the remembered record. An id
        // the catalogue lacks throws here and raises no event.
        _lastPurchasedProduct = Catalogue[id].Copy();
        if (!StoreIsOpen || store.Find(id) is not { } product)
            OnProductBuyCompleted?.Invoke(null, BillingConstants.ERROR_GENERAL);
        else if (store.IsOwned(product))
            OnProductBuyCompleted?.Invoke(null, BillingConstants.ERROR_RESTORE_OFFER);
        else
            store.Buy(product);
    }

    public void RestorePurchases()
    {
        // Set before the store is asked, because a store may raise RestoreEnded inside Restore,
        // and the handler reads this flag.
        _restorePurchasesCalledManually = true;
        if (StoreIsOpen)
            store.Restore();
        else
            HandleNativePluginsOnPurchasesRestored(null, BillingConstants.ERROR_GENERAL);
    }

    public InAppBasePurchaseData TryToGetLastPurchasedProduct(string expectedID) =>
        _lastPurchasedProduct?.Type == expectedID ? _lastPurchasedProduct : Catalogue[expectedID];

    private void HandleNativePluginsOnProductsUpdated(StoreProduct[] products, string? error)
    {
        // A failed or empty answer closes the store again, even after an earlier good list, so the
        // next UpdateProductsIfNeeded asks anew.
        InAppsFetched = error is null && products.Length > 0;
        if (!InAppsFetched)
            return;

        foreach (var product in products)
        {
            if (!Catalogue.TryGetValue(product.Id, out var record))
                continue;

            record.Price = product.Price;
            record.Currency = product.Currency;
            record.PriceString = product.PriceText;
        }

        OnProductsChanged?.Invoke();
    }

    private void HandleNativePluginsOnPurchaseCompleted(StoreTransaction? transaction) =>
        StartRoutine(PostBuyCoroutine(transaction));

    private IEnumerator<Wait> PostBuyCoroutine(StoreTransaction? transaction)
    {
        var error = ErrorOf(transaction);
        // Only an accepted purchase waits out a frame; a refusal is reported in the routine's
        // first step.
        if (error is null)
            yield return Wait.Frame;
        OnProductBuyCompleted?.Invoke(transaction?.ProductId, error);
    }

    /// <summary>
    /// The order of the cases decides the text: a transaction that is FAILED and NOT_CHECKED gets
    /// the error naming FAILED. RESTORED is refused here, though a restore accepts it.
    /// </summary>
    private static string? ErrorOf(StoreTransaction? transaction) =>
        transaction switch
        {
            null => "iaper: transaction is null",
            { State: not TransactionState.PURCHASED } =>
                $"iaper: transaction state is not purchased, instead - {transaction.State}",
            { Verification: not VerificationState.SUCCESS } =>
                $"iaper: ver state is not success, instead - {transaction.Verification}",
            _ => null,
        };

    /// <summary>
    /// Null, or a list from which nothing passes the filter, ends as NothingRestored if the store
    /// gave no error of its own.
    /// </summary>
    private void HandleNativePluginsOnPurchasesRestored(StoreTransaction[]? transactions, string? error)
    {
        List<string> restored = [.. (transactions ?? []).Where(IsPaidFor).Select(transaction => transaction.ProductId)];

        // An empty array is a proper answer: this player has bought nothing.
        if (restored.Count == 0 && transactions is not [] && string.IsNullOrEmpty(error))
            error = NothingRestored;
        OnProductsRestoreCompleted?.Invoke(restored, error, _restorePurchasesCalledManually);
    }

    private static bool IsPaidFor(StoreTransaction transaction) =>
        transaction
            is {
                State: TransactionState.PURCHASED or TransactionState.RESTORED,
                Verification: VerificationState.SUCCESS
            }
        && Catalogue.ContainsKey(transaction.ProductId);
}
