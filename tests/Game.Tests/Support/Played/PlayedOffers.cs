namespace Torvel.Tests;

/// <summary>An offers service whose offers come and go as the test says.</summary>
public sealed class PlayedOffers : IOfferService
{
    public event Action<IAPSpecialOffer>? OfferAppeared;
    public event Action<IAPSpecialOffer>? OfferDisappeared;

    public string StoreName => "Played";
    public List<string> Receipts { get; } = [];

    public IAPSpecialOffer Offer(string product, float countFactor, float priceFactor = 1)
    {
        var values = new Dictionary<string, object>();
        var offer = new IAPSpecialOffer(
            product,
            product,
            countFactor,
            priceFactor,
            Time.UtcNow.AddHours(1),
            "",
            true,
            values
        );
        OfferAppeared?.Invoke(offer);
        return offer;
    }

    public void Withdraw(IAPSpecialOffer offer) => OfferDisappeared?.Invoke(offer);

    public void Start() { }

    public void SetPushEnabled(bool enabled) { }

    public void UpdatePushToken(string token) { }

    public void Acquire(string currency, long amount, string source, long number, string place) { }

    public void Consume(string currency, long number, string sink, long amount, string place) { }

    public void SetProfile(IReadOnlyDictionary<string, object> attributes) { }

    public void ReportPurchase(string productId, double price, string currency, string transactionId, string receipt) =>
        Receipts.Add(receipt);
}
