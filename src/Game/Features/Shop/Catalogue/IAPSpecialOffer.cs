namespace Torvel;

/// <summary>A special offer as the offers service announced it.</summary>
/// <param name="ID">Its identifier at the service.</param>
/// <param name="Product">A store product's id, or the name of an <see cref="InternalPurchaseData"/>.</param>
/// <param name="CountFactor">Multiplies what the purchase gives.</param>
/// <param name="PriceFactor">Multiplies a price in diamonds; prices in money are the store's.</param>
/// <param name="FinishedAt">UTC; only shown, since the service says when an offer is over.</param>
/// <param name="Payload">Kept for the service, like the two that follow.</param>
/// <param name="Redeemable">The service's own mark.</param>
/// <param name="CustomValues">The service's own values.</param>
public sealed record IAPSpecialOffer(
    string ID,
    string Product,
    float CountFactor,
    float PriceFactor,
    DateTime FinishedAt,
    string Payload,
    bool Redeemable,
    IReadOnlyDictionary<string, object> CustomValues
)
{
    public BigInteger Count(BigInteger clean) => Utils.MultiplyBigIntegerByFloat(clean, CountFactor);

    public BigInteger Price(BigInteger clean) => Utils.MultiplyBigIntegerByFloat(clean, PriceFactor);
}
