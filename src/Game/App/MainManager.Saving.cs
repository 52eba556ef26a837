/*
 * Keeps flags about purchases and the rating offer, each false until other code sets it.
 */
namespace Torvel;

// Reading and writing the save.
public sealed partial class MainManager
{
    public bool PermanentInAppPurchased { get; set; }

    public bool StarterInAppPurchased { get; set; }

    public bool RemoveAdsPurchased { get; set; }

    public bool RateOfferAccepted { get; set; }
}
