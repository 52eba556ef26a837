namespace Torvel;

/// <summary>The desktop has no store: nothing is listed, and whatever is asked for all the same fails.</summary>
public sealed class NoStoreService : IStoreService
{
    public event Action<StoreProduct[], string?>? ProductsArrived;
    public event Action<StoreTransaction?>? PurchaseEnded;
    public event Action<StoreTransaction[]?, string?>? RestoreEnded;

    public bool IsAvailable => false;

    public void RequestProducts() => ProductsArrived?.Invoke([], BillingConstants.ERROR_GENERAL);

    public StoreProduct? Find(string id) => null;

    public bool IsOwned(StoreProduct product) => false;

    public void Buy(StoreProduct product) => PurchaseEnded?.Invoke(null);

    public void Restore() => RestoreEnded?.Invoke(null, BillingConstants.ERROR_GENERAL);
}
