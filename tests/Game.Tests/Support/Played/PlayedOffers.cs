/*
 * Raises the offer events only when a test calls Offer or Withdraw, and turns what the game
 * reports into plain strings. Receipts and Currencies grow in call order, while Profile keeps just
 * the latest attributes. Start and the push methods do nothing.
 */
namespace Torvel.Tests;

/// <summary>An offers service whose offers come and go as the test says, and that keeps what it is told.</summary>
public sealed class PlayedOffers : IOfferService
{
    public event Action<IAPSpecialOffer>? OfferAppeared;
    public event Action<IAPSpecialOffer>? OfferDisappeared;

    public string StoreName => "Played";
    public List<string> Receipts { get; } = [];
    public List<string> Currencies { get; } = [];
    public string? Profile { get; private set; }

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
        // Subscribers have run by the time the test gets the offer. Without a subscriber it is
        // only returned.
        OfferAppeared?.Invoke(offer);
        return offer;
    }

    public void Withdraw(IAPSpecialOffer offer) => OfferDisappeared?.Invoke(offer);

    public void Start() { }

    public void SetPushEnabled(bool enabled) { }

    public void UpdatePushToken(string token) { }

    public void Acquire(string currency, long amount, string source, long number, string place) =>
        Currencies.Add($"gained {amount} {currency}, {source}, {number}, {place}");

    /// <summary>
    /// The names number and amount trade places with those in Acquire, but the text keeps the same
    /// positions: the second argument comes before the currency and the fourth after the sink.
    /// </summary>
    public void Consume(string currency, long number, string sink, long amount, string place) =>
        Currencies.Add($"spent {number} {currency}, {sink}, {amount}, {place}");

    public void SetProfile(IReadOnlyDictionary<string, object> attributes) =>
        Profile = string.Join(", ", attributes.Select(attribute => $"{attribute.Key} {attribute.Value}"));

    public void ReportPurchase(string productId, double price, string currency, string transactionId, string receipt) =>
        Receipts.Add(receipt);
}
