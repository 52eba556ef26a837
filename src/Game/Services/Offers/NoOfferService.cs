/*
 * Stands in for an offer service with members that do nothing: calls return at once, and no offer
 * event can be raised. PlatformServices falls back on it when no other offer service is set, as
 * ForDesktop does.
 */
namespace Torvel;

/// <summary>The desktop keeps no profile of the player, and no offer ever appears.</summary>
public sealed class NoOfferService : IOfferService
{
    public event Action<IAPSpecialOffer>? OfferAppeared
    {
        add { }
        remove { }
    }

    /// <summary>
    /// The empty accessors drop the handler, so subscribing keeps no object alive and unsubscribing
    /// needs no earlier subscription.
    /// </summary>
    public event Action<IAPSpecialOffer>? OfferDisappeared
    {
        add { }
        remove { }
    }

    public string StoreName => "Desktop";

    public void Start() { }

    public void SetPushEnabled(bool enabled) { }

    public void UpdatePushToken(string token) { }

    public void Acquire(string currency, long amount, string source, long number, string place) { }

    public void Consume(string currency, long number, string sink, long amount, string place) { }

    public void SetProfile(IReadOnlyDictionary<string, object> attributes) { }

    public void ReportPurchase(
        string productId,
        double price,
        string currency,
        string transactionId,
        string receipt
    ) { }
}
