/*
 * Builds an analytics event name from a product's type and a step, Pressed or Bought; both public
 * methods go through the one switch.
 */
using static Torvel.BillingConstants;

namespace Torvel;

/// <summary>The names of the two analytics events that each store product has.</summary>
internal static class PurchaseEvents
{
    public static string Pressed(InAppBasePurchaseData product) => Name(product, "Pressed");

    public static string Bought(InAppBasePurchaseData product) => Name(product, "Bought");

    /// <summary>
    /// Six types have a fixed prefix and keep the step's capital; the others are named by index, so
    /// Index 7 and Bought give purchase_07_bought.
    /// </summary>
    private static string Name(InAppBasePurchaseData product, string step) =>
        product.Product switch
        {
            IAPTypes.Permanent3x => "purchasePermanentMultiplier" + step,
            IAPTypes.StarterPack => "purchaseStarterPack" + step,
            IAPTypes.MegaPack => "purchaseMegaPack" + step,
            IAPTypes.DmgMultiplierHour => "purchasex25for1h" + step,
            IAPTypes.DmgMultiplierWeek => "purchasex25for1w" + step,
            IAPTypes.RemoveAds => "purchaseRemoveAds" + step,
            _ => $"purchase_{product.Index:00}_{step.ToLowerInvariant()}",
        };
}
