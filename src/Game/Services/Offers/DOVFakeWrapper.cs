/*
 * Fills the place of the offer service with calls that do nothing, a list that stays empty and
 * events that keep no handlers. Callers can subscribe, call Init and read the list as usual.
 */
namespace Torvel;

/// <summary>Offline: no offer ever appears.</summary>
public sealed class DOVFakeWrapper : Component, IGOWWrapper
{
    /// <summary>
    /// Empty accessors accept a handler without storing it, so unsubscribing one that was never
    /// added is harmless too.
    /// </summary>
    public event Action<IAPSpecialOffer>? OnSpecialOfferAppeared
    {
        add { }
        remove { }
    }

    public event Action<IAPSpecialOffer>? OnSpecialOfferDisappeared
    {
        add { }
        remove { }
    }

    public IReadOnlyList<IAPSpecialOffer> SpecialOffersList => [];
    public string StoreName => "Fake";

    public void Init() { }

    public void SetPushNotificationsEnabled(bool setEnabled) { }

    public void UpdateNotificationsToken(string? token) { }

    public void Acquire(string currency, long amount, string source, long number, string place) { }

    public void Consume(string currency, long number, string sink, long amount, string place) { }

    /// <summary>
    /// The purchase data isn't parsed here, so malformed data leads to no Fabric report.
    /// </summary>
    public void LogInAppPurchase(
        string productIdentifier,
        string transactionIdentifier,
        string transactionReceipt,
        string rawPurchaseData,
        double price,
        string currency
    ) { }

    public void SetUserAttributes(
        BigInteger diamonds,
        BigInteger skulls,
        int bossesKilledSinceLastReborn,
        int worldLevel,
        int heroLevel
    ) { }
}
