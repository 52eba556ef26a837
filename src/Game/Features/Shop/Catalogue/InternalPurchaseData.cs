namespace Torvel;

/// <summary>A purchase that is paid with diamonds or with a watched video.</summary>
public sealed class InternalPurchaseData(
    InternalPurchaseData.Types type,
    string name,
    BigInteger price,
    BigInteger profit
) : IDuplicatable<InternalPurchaseData>
{
    public const string GoldenRainName = "coinRain";
    public const string FreeDiamondsName = "video";

    public enum Types
    {
        /// <summary>Costs diamonds; the profit multiplies the reward for a row of mini coins.</summary>
        GoldenRain = 0,

        /// <summary>Costs nothing; the profit is diamonds.</summary>
        FreeDiamonds = 1,
    }

    public Types Type => type;

    /// <summary>The key in the catalogue.</summary>
    public string Name => name;

    public IAPSpecialOffer? SpecialOffer { get; private set; }
    public BigInteger PriceWithoutOffer { get; private set; } = price;
    public BigInteger ProfitWithoutOffer { get; private set; } = profit;

    public BigInteger Price => SpecialOffer?.Price(PriceWithoutOffer) ?? PriceWithoutOffer;
    public BigInteger Profit => SpecialOffer?.Count(ProfitWithoutOffer) ?? ProfitWithoutOffer;

    /// <summary>Null takes the offer away.</summary>
    public void SetSpecialOffer(IAPSpecialOffer? offer) => SpecialOffer = offer;

    public void SetCleanPriceAndProfit(BigInteger price, BigInteger profit) =>
        (PriceWithoutOffer, ProfitWithoutOffer) = (price, profit);

    public InternalPurchaseData Copy() => (InternalPurchaseData)MemberwiseClone();
}
