namespace Torvel;

/// <summary>
/// A product of the store. Those whose content an offer can raise derive from this class; they hold clean values and
/// compute from them what they give now.
/// </summary>
public class InAppBasePurchaseData(ProductListing listing) : IDuplicatable<InAppBasePurchaseData>
{
    public BillingConstants.IAPTypes Product => listing.Type;

    /// <summary>1 to 12.</summary>
    public int Index => (int)Product + 1;

    /// <summary>The store's identifier, and the key in the catalogue.</summary>
    public string Type { get; } = listing.Id;

    /// <summary>Also the name of the product's picture.</summary>
    public string Name => $"iap_{Index:00}";

    /// <summary>Spending and bonuses are reckoned with this price, whatever the store asks.</summary>
    public double USDPriceHardcoded => listing.Dollars;

    public double Price { get; set; } = listing.Dollars;
    public string Currency { get; set; } = ProductListing.Currency;
    public string PriceString { get; set; } = listing.PriceText;
    public bool Consumable => listing.Consumable;
    public IAPSpecialOffer? SpecialOffer { get; private set; }

    /// <summary>Null takes the offer away.</summary>
    public void SetSpecialOffer(IAPSpecialOffer? offer) => SpecialOffer = offer;

    /// <summary>The copy keeps offer, price and content, whatever happens to the catalogue afterwards.</summary>
    public InAppBasePurchaseData Copy() => (InAppBasePurchaseData)MemberwiseClone();

    protected BigInteger WithOffer(BigInteger clean) => SpecialOffer?.Count(clean) ?? clean;
}
