/*
 * Takes its products from ProductListing and lets Buy put a question on the card, whose answer
 * ends in PurchaseEnded. Products that aren't consumable leave a mark in the preferences when
 * sold, and IsOwned and Restore read these marks. Product lists and restores are answered inside
 * the call, so handlers must be attached beforehand.
 */
namespace Torvel;

/// <summary>
/// A store for developers that asks for a yes in place of money. What is bought once stays in the preferences.
/// </summary>
public sealed class SandboxStoreService(Card card, Preferences preferences) : IStoreService
{
    /// <summary>
    /// Index of Yes among the captions that Buy gives the card; the two must change together.
    /// </summary>
    private const int BuyButton = 0;

    public event Action<StoreProduct[], string?>? ProductsArrived;
    public event Action<StoreTransaction?>? PurchaseEnded;
    public event Action<StoreTransaction[]?, string?>? RestoreEnded;

    public bool IsAvailable => true;

    private static IEnumerable<StoreProduct> Products =>
        ProductListing.All.Select(listing => new StoreProduct(
            listing.Id,
            (float)listing.Dollars,
            ProductListing.Currency,
            listing.PriceText
        ));

    public void RequestProducts() => ProductsArrived?.Invoke([.. Products], null);

    public StoreProduct? Find(string id) => Products.FirstOrDefault(product => product.Id == id);

    public bool IsOwned(StoreProduct product) => preferences.Has(OwnedKey(product));

    /// <summary>
    /// Returns before the player has answered. The question names only the last part of the id: one
    /// ending in ".starterpack" is shown as "starterpack".
    /// </summary>
    public void Buy(StoreProduct product) =>
        card.Show(
            new CardPage(
                Entries.SandboxPurchaseTitle.Text(),
                Localization.GetEntryWithParams(
                    Entries.SandboxPurchaseQuestion,
                    product.Id.Split('.')[^1],
                    product.PriceText
                ),
                [Entries.Yes.Text(), Entries.No.Text()],
                button => PurchaseEnded?.Invoke(button == BuyButton ? Sell(product) : Decline(product))
            )
        );

    public void Restore() =>
        RestoreEnded?.Invoke(
            [.. Products.Where(IsOwned).Select(product => Verified(product, TransactionState.RESTORED))],
            null
        );

    private StoreTransaction Sell(StoreProduct product)
    {
        // A consumable leaves no mark, so it can be bought again and is missing from a restore.
        if (ProductListing.All.Any(listing => listing.Id == product.Id && !listing.Consumable))
            preferences.SetInt(OwnedKey(product), 1);
        return Verified(product, TransactionState.PURCHASED);
    }

    private static StoreTransaction Decline(StoreProduct product) =>
        new(product.Id, TransactionState.FAILED, VerificationState.NOT_CHECKED);

    private static StoreTransaction Verified(StoreProduct product, TransactionState state) =>
        new(product.Id, state, VerificationState.SUCCESS);

    private static string OwnedKey(StoreProduct product) => $"sandboxOwned:{product.Id}";
}
