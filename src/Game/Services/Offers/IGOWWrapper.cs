namespace Torvel;

/// <summary>The game's view of the service that makes special offers from what it knows of a player.</summary>
public interface IGOWWrapper
{
    event Action<IAPSpecialOffer>? OnSpecialOfferAppeared;
    event Action<IAPSpecialOffer>? OnSpecialOfferDisappeared;

    /// <summary>Oldest first. An offer stays listed past its date, until the service withdraws it.</summary>
    IReadOnlyList<IAPSpecialOffer> SpecialOffersList { get; }
    string StoreName { get; }

    void Init();
    void SetPushNotificationsEnabled(bool setEnabled);
    void UpdateNotificationsToken(string? token);

    /// <summary>
    /// The player gained <paramref name="amount"/> of a currency from <paramref name="number"/> items.
    /// </summary>
    void Acquire(string currency, long amount, string source, long number, string place);

    /// <summary>The player spent <paramref name="number"/> of a currency on <paramref name="amount"/> items.</summary>
    void Consume(string currency, long number, string sink, long amount, string place);

    /// <summary>Nothing calls it.</summary>
    void LogInAppPurchase(
        string productIdentifier,
        string transactionIdentifier,
        string transactionReceipt,
        string rawPurchaseData,
        double price,
        string currency
    );

    void SetUserAttributes(
        BigInteger diamonds,
        BigInteger skulls,
        int bossesKilledSinceLastReborn,
        int worldLevel,
        int heroLevel
    );
}
