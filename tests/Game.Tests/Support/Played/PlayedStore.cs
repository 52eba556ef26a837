namespace Torvel.Tests;

/// <summary>
/// A store that lists every product in euros and ends purchases and restores as the test tells it to.
/// </summary>
public sealed class PlayedStore : IStoreService
{
    public event Action<StoreProduct[], string?>? ProductsArrived;
    public event Action<StoreTransaction?>? PurchaseEnded;
    public event Action<StoreTransaction[]?, string?>? RestoreEnded;

    public bool IsAvailable => true;
    public string? ListingError { get; set; }

    public void RequestProducts() =>
        ProductsArrived?.Invoke([Find("unknown"), .. BillingConstants.INAPPS_IDS.Values.Select(Find)], ListingError);

    public StoreProduct Find(string id) => new(id, 2.5f, "EUR", "2,50 EUR");

    public bool IsOwned(StoreProduct product) => false;

    public void Buy(StoreProduct product) { }

    public void Restore() { }

    public void EndPurchase(StoreTransaction? transaction) => PurchaseEnded?.Invoke(transaction);

    public void EndRestore(StoreTransaction[]? transactions, string? error = null) =>
        RestoreEnded?.Invoke(transactions, error);
}
