/*
 * Holds a booster's duration and clean multiplier, and works out the offered multiplier at each
 * read.
 */
namespace Torvel;

/// <summary>A booster that multiplies the hero's damage for a while.</summary>
public sealed class InAppDamageMultiplierPurchaseData(ProductListing listing) : InAppBasePurchaseData(listing)
{
    public TimeSpan Duration { get; set; }
    public int MultiplierWithoutOffer { get; private set; }

    /// <summary>
    /// Halves round to the even number: with a factor of 1.5, a clean 3 gives 4.5 and so 4, while 5
    /// gives 7.5 and so 8.
    /// </summary>
    public int Multiplier =>
        SpecialOffer is { } offer
            ? (int)MathF.Round(MultiplierWithoutOffer * offer.CountFactor)
            : MultiplierWithoutOffer;

    public void SetCleanMultiplier(int newMultiplier) => MultiplierWithoutOffer = newMultiplier;
}
