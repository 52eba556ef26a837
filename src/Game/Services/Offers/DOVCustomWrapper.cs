/*
 * Stands between the game and the platform's offer service. Init attaches the two handlers, which
 * from then on add offers to specialOffers, remove them and raise the game's own events. The
 * remaining methods pass currency flows, the player's profile and purchases to the service,
 * converting big numbers to long and wrapping purchase data in JSON.
 */
using System.Text.Json.Nodes;

namespace Torvel;

/// <summary>
/// Lists the offers that the game can honour, and tells the service what the player gains and spends.
/// </summary>
public sealed class DOVCustomWrapper(IOfferService offers) : Component, IGOWWrapper
{
    private const string USEATR_DIAMONDS = "diamonds";
    private const string USEATR_SKULLS = "skulls";
    private const string USEATR_BOSS_NUMBER = "bossNumber";
    private const string USEATR_WORLD_LEVEL = "prestigeLevel";
    private const string USEATR_HERO_LEVEL = "torvelLevel";

    private readonly List<IAPSpecialOffer> specialOffers = [];

    // What can be bought again and again; the products that are bought once never come with an offer.
    private readonly HashSet<string> _availableSpecialOfferIDsList =
    [
        .. ProductListing.All.Where(listing => listing.Consumable).Select(listing => listing.Id),
        InternalPurchaseData.GoldenRainName,
        InternalPurchaseData.FreeDiamondsName,
    ];

    public event Action<IAPSpecialOffer>? OnSpecialOfferAppeared;
    public event Action<IAPSpecialOffer>? OnSpecialOfferDisappeared;

    /// <summary>
    /// This is the live list, so a loop over it breaks with an exception if an offer comes or goes
    /// meanwhile.
    /// </summary>
    public IReadOnlyList<IAPSpecialOffer> SpecialOffersList => specialOffers;
    public string StoreName => offers.StoreName;

    public void Init()
    {
        // The handlers are attached before Start so that offers raised during the start aren't
        // missed. Call Init once: a second call would attach them again and list each new offer
        // twice.
        offers.OfferAppeared += HandleDOVSpecialOfferAppeared;
        offers.OfferDisappeared += HandleDOVSpecialOfferDisappeared;
        offers.Start();
    }

    public void SetPushNotificationsEnabled(bool setEnabled) => offers.SetPushEnabled(setEnabled);

    public void UpdateNotificationsToken(string? token)
    {
        if (!string.IsNullOrEmpty(token))
            offers.UpdatePushToken(token);
    }

    public void Acquire(string currency, long amount, string source, long number, string place) =>
        offers.Acquire(currency, amount, source, number, place);

    public void Consume(string currency, long number, string sink, long amount, string place) =>
        offers.Consume(currency, number, sink, amount, place);

    public void LogInAppPurchase(
        string productIdentifier,
        string transactionIdentifier,
        string transactionReceipt,
        string rawPurchaseData,
        double price,
        string currency
    )
    {
        // Data that gives no JSON object is recorded with Fabric, and the purchase isn't reported
        // to the service.
        if (Json.Parse(rawPurchaseData) is not { } purchase)
        {
            Root.Fabric.RecordCustomException(
                IFabricWrapper.ExceptionName,
                "log iap from gow exception! gowcw:128",
                "The purchase data is no JSON object."
            );
            return;
        }

        // The service wants each layer as a text inside the next.
        var payload = new JsonObject { ["json"] = Json.Write(purchase), ["signature"] = transactionReceipt };
        // A reader has to parse three times: the receipt, then its Payload text, then the json
        // text inside that.
        var receipt = new JsonObject
        {
            ["Store"] = StoreName,
            ["TransactionID"] = transactionIdentifier,
            ["Payload"] = Json.Write(payload),
        };
        offers.ReportPurchase(productIdentifier, price, currency, transactionIdentifier, Json.Write(receipt));
    }

    /// <summary>
    /// The boss number is one more than the kills: 0 kills give 1, and 4 give 5.
    /// </summary>
    public void SetUserAttributes(
        BigInteger diamonds,
        BigInteger skulls,
        int bossesKilledSinceLastReborn,
        int worldLevel,
        int heroLevel
    ) =>
        offers.SetProfile(
            new OrderedDictionary<string, object>
            {
                [USEATR_DIAMONDS] = Utils.ConvertBigIntegerToLong(diamonds),
                [USEATR_SKULLS] = Utils.ConvertBigIntegerToLong(skulls),
                [USEATR_BOSS_NUMBER] = bossesKilledSinceLastReborn + 1,
                [USEATR_WORLD_LEVEL] = worldLevel,
                [USEATR_HERO_LEVEL] = heroLevel,
            }
        );

    private void HandleDOVSpecialOfferAppeared(IAPSpecialOffer offer)
    {
        if (!_availableSpecialOfferIDsList.Contains(offer.Product))
            return;

        // The service keeps its own record, and "with" copies only references, so the dictionary
        // is copied too; otherwise later changes to it would show in the listed offer.
        var own = offer with { CustomValues = new Dictionary<string, object>(offer.CustomValues) };
        specialOffers.Add(own);
        OnSpecialOfferAppeared?.Invoke(own);
    }

    private void HandleDOVSpecialOfferDisappeared(IAPSpecialOffer offer)
    {
        // The list holds copies with dictionaries of their own, so the match goes by ID and not by
        // record equality. An offer that was filtered out on arrival isn't found and raises no
        // event.
        var index = specialOffers.FindIndex(listed => listed.ID == offer.ID);
        if (index < 0 || !_availableSpecialOfferIDsList.Contains(offer.Product))
            return;

        // Listeners get the same instance that was announced on arrival, and by then the list no
        // longer holds it.
        var own = specialOffers[index];
        specialOffers.RemoveAt(index);
        OnSpecialOfferDisappeared?.Invoke(own);
    }
}
