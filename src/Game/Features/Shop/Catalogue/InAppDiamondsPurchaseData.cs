namespace Torvel;

/// <summary>One of the six packs of diamonds.</summary>
public sealed class InAppDiamondsPurchaseData(ProductListing listing, MonetizationData values)
    : InAppBasePurchaseData(listing)
{
    public BigInteger DiamondsWithoutOffer { get; private set; }
    public BigInteger Diamonds => WithOffer(DiamondsWithoutOffer);

    /// <summary>How many percent more a dollar buys here, offer included, than in the smallest pack.</summary>
    public int BonusPercentage
    {
        get
        {
            var smallest = ProductListing.Of(BillingConstants.IAPTypes.Diamonds01);
            var usual = PerDollar(values.InAppProfitsList[0], smallest.Dollars);
            var more = PerDollar(Diamonds, USDPriceHardcoded) - usual;
            return (int)MathF.Round(Utils.GetBigIntegerPercentage(usual, more) * 100);
        }
    }

    public void SetCleanDiamonds(BigInteger diamonds) => DiamondsWithoutOffer = diamonds;

    private static BigInteger PerDollar(BigInteger diamonds, double dollars) =>
        Utils.MultiplyBigIntegerByDouble(diamonds, 1 / dollars);
}
