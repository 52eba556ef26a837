namespace Torvel;

/// <summary>What a platform offers for special offers. The records in its events remain its own.</summary>
public interface IOfferService
{
    event Action<IAPSpecialOffer>? OfferAppeared;
    event Action<IAPSpecialOffer>? OfferDisappeared;

    /// <summary>The store whose products the offers are about.</summary>
    string StoreName { get; }

    void Start();
    void SetPushEnabled(bool enabled);
    void UpdatePushToken(string token);
    void Acquire(string currency, long amount, string source, long number, string place);
    void Consume(string currency, long number, string sink, long amount, string place);
    void SetProfile(IReadOnlyDictionary<string, object> attributes);
    void ReportPurchase(string productId, double price, string currency, string transactionId, string receipt);
}
