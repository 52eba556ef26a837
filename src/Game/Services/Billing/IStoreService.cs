namespace Torvel;

/// <summary>What a platform offers for purchases. An error text is null when there is no error.</summary>
public interface IStoreService
{
    event Action<StoreProduct[], string?>? ProductsArrived;
    event Action<StoreTransaction?>? PurchaseEnded;
    event Action<StoreTransaction[]?, string?>? RestoreEnded;

    bool IsAvailable { get; }

    void RequestProducts();
    StoreProduct? Find(string id);
    bool IsOwned(StoreProduct product);
    void Buy(StoreProduct product);
    void Restore();
}
