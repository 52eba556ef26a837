/*
 * Builds a record for each store product, and two for purchases inside the game, and fills them
 * from the shop's table. InitLeanplumDependentObjects has to run first, since the lookups and fill
 * steps fail on empty dictionaries. LeanplumVarsChanged later writes new values into the same
 * records. Bought flags and special offers change here too, and each such change ends in
 * DispatchOnInAppsChanged, on which the gameplay side refreshes the shop.
 */
using static Torvel.BillingConstants;

namespace Torvel;

// The catalogue: remote values say what a product gives, the store what it costs, and offers scale either.
public sealed partial class MainManager
{
    /// <summary>The store's products by their identifiers.</summary>
    public OrderedDictionary<string, InAppBasePurchaseData> InAppsDictionary { get; } = [];

    public OrderedDictionary<string, InternalPurchaseData> InternalPurchasesDictionary { get; } = [];

    /// <summary>
    /// Throws until InitLeanplumDependentObjects has added the record.
    /// </summary>
    public InternalPurchaseData GoldenRain => InternalPurchasesDictionary[InternalPurchaseData.GoldenRainName];

    public InternalPurchaseData FreeDiamonds => InternalPurchasesDictionary[InternalPurchaseData.FreeDiamondsName];

    /// <summary>The catalogue's own record of a product, as the class that this product has.</summary>
    public T Product<T>(IAPTypes type)
        where T : InAppBasePurchaseData => (T)InAppsDictionary[INAPPS_IDS[type]];

    public void PurchasePermanentInApp()
    {
        // Set before the event, because listeners read it back: the permanent reward factor must
        // be 3 by then, not 1.
        PermanentInAppPurchased = true;
        DispatchOnInAppsChanged();
    }

    public void PurchaseStarterInApp()
    {
        StarterInAppPurchased = true;
        DispatchOnInAppsChanged();
    }

    public void PurchaseRemoveAds()
    {
        RemoveAdsPurchased = true;
        DispatchOnInAppsChanged();
    }

    private void InitLeanplumDependentObjects()
    {
        // Add throws on an id that is there already, so this can't run twice. The order of the
        // listings becomes the order of the dictionary.
        foreach (var listing in ProductListing.All)
            InAppsDictionary.Add(listing.Id, NewProduct(listing));

        AddInternalPurchase(
            InternalPurchaseData.Types.GoldenRain,
            InternalPurchaseData.GoldenRainName,
            DynamicBalanceData.GoldenDragonSummonCost,
            DynamicBalanceData.GoldenDragonRewardMultiplier
        );
        AddInternalPurchase(InternalPurchaseData.Types.FreeDiamonds, InternalPurchaseData.FreeDiamondsName, 0, 0);
        FillProducts();
        ScaleArtefactPrices();
    }

    /// <summary>
    /// The class chosen here decides which casts succeed later, in Product and when a purchase is
    /// granted. The first case relies on the six diamond packs having the lowest enum values;
    /// Permanent3x and RemoveAds get the base class.
    /// </summary>
    private InAppBasePurchaseData NewProduct(ProductListing listing) =>
        listing.Type switch
        {
            <= IAPTypes.Diamonds06 => new InAppDiamondsPurchaseData(listing, Leanplum.MonetizationData),
            IAPTypes.StarterPack or IAPTypes.MegaPack => new InAppPackPurchaseData(listing, DynamicBalanceData),
            IAPTypes.DmgMultiplierHour or IAPTypes.DmgMultiplierWeek => new InAppDamageMultiplierPurchaseData(listing),
            _ => new InAppBasePurchaseData(listing),
        };

    private void AddInternalPurchase(
        InternalPurchaseData.Types type,
        string name,
        BigInteger price,
        BigInteger profit
    ) => InternalPurchasesDictionary.Add(name, new InternalPurchaseData(type, name, price, profit));

    private void LeanplumVarsChanged()
    {
        // Values are written before each event, so that listeners never redraw from the old table.
        FillProducts();
        DispatchOnInAppsChanged();
        ScaleArtefactPrices();
        DispatchOnArtefactsChanged();
    }

    // The golden rain is the balance table's, so remote values leave it alone.
    private void FillProducts()
    {
        var values = Leanplum.MonetizationData;
        // Index 0 fills Diamonds01 and index 5 Diamonds06. A seventh entry would reach a product
        // of another class and fail the cast, which is why the table is refused unless it has
        // exactly six.
        foreach (var (index, diamonds) in values.InAppProfitsList.Index())
            Product<InAppDiamondsPurchaseData>(IAPTypes.Diamonds01 + index).SetCleanDiamonds(diamonds);

        FillPack(IAPTypes.StarterPack, values.StarterPackData);
        FillPack(IAPTypes.MegaPack, values.MegaPackData);

        // Both boosters share one factor and differ in duration alone.
        var damage = values.DamageData;
        FillBooster(IAPTypes.DmgMultiplierHour, damage.CommonDamageMultiplier, damage.ShortDuration);
        FillBooster(IAPTypes.DmgMultiplierWeek, damage.CommonDamageMultiplier, damage.LongDuration);

        FreeDiamonds.SetCleanPriceAndProfit(0, values.FreeInAppProfit);
    }

    private void FillPack(IAPTypes type, IAPPacksMonetizationData content)
    {
        var pack = Product<InAppPackPurchaseData>(type);
        pack.SetCleanDiamondsSkullsAndCoins(content.Diamonds, content.Skulls, content.ChestsToCoinsMultiplier);
        pack.Ingredients = content.IngredientsDictionary;
    }

    private void FillBooster(IAPTypes type, int multiplier, TimeSpan duration)
    {
        var booster = Product<InAppDamageMultiplierPurchaseData>(type);
        booster.Duration = duration;
        booster.SetCleanMultiplier(multiplier);
    }

    private void ScaleArtefactPrices()
    {
        foreach (var artefact in ArtefactsDataDictionary.Values)
            artefact.SetPriceMultiplier(Leanplum.MonetizationData.ArtefactsPriceMultiplier);
    }

    private void HandleDOVOnSpecialOfferAppeared(IAPSpecialOffer offer) => SetSpecialOffer(offer.Product, offer);

    private void HandleDOVOnSpecialOfferDisappeared(IAPSpecialOffer offer) => SetSpecialOffer(offer.Product, null);

    /// <summary>
    /// Offers may be for either kind of purchase, so both dictionaries are tried, the store's
    /// first. A null offer takes the current one away. An unknown product changes no record, but
    /// the event is still raised.
    /// </summary>
    private void SetSpecialOffer(string product, IAPSpecialOffer? offer)
    {
        if (InAppsDictionary.TryGetValue(product, out var record))
            record.SetSpecialOffer(offer);
        else if (InternalPurchasesDictionary.TryGetValue(product, out var purchase))
            purchase.SetSpecialOffer(offer);
        DispatchOnInAppsChanged();
    }
}
