/*
 * Lists the store's products with what doesn't depend on remote values. The catalogue makes one
 * record out of each entry of All, and Of finds an entry by its type.
 */
using static Torvel.BillingConstants;

namespace Torvel;

/// <summary>
/// What is fixed about a store product: its default price in dollars, and whether it can be bought again.
/// </summary>
public sealed record ProductListing(IAPTypes Type, double Dollars, bool Consumable)
{
    public const string Currency = "USD";

    /// <summary>
    /// The position must equal the enum value, since Of uses it as the index: Permanent3x stands at
    /// 6, so its value has to be 6. Insert or move an entry only together with the enum.
    /// </summary>
    public static IReadOnlyList<ProductListing> All { get; } =
    [
        new(IAPTypes.Diamonds01, IN_APP_DIAMONDS_01_PRICE, Consumable: true),
        new(IAPTypes.Diamonds02, 4.99, Consumable: true),
        new(IAPTypes.Diamonds03, 9.99, Consumable: true),
        new(IAPTypes.Diamonds04, 24.99, Consumable: true),
        new(IAPTypes.Diamonds05, 49.99, Consumable: true),
        new(IAPTypes.Diamonds06, 99.99, Consumable: true),
        new(IAPTypes.Permanent3x, 1.99, Consumable: false),
        new(IAPTypes.StarterPack, 4.99, Consumable: false),
        new(IAPTypes.MegaPack, 2.99, Consumable: true),
        new(IAPTypes.DmgMultiplierHour, 0.99, Consumable: true),
        new(IAPTypes.DmgMultiplierWeek, 9.99, Consumable: true),
        new(IAPTypes.RemoveAds, 0.99, Consumable: false),
    ];

    public string Id => INAPPS_IDS[Type];
    /// <summary>
    /// Invariant, so the decimal sign is a point in every language: 4.99 gives "$4.99".
    /// </summary>
    public string PriceText => FormattableString.Invariant($"${Dollars:0.00}");

    public static ProductListing Of(IAPTypes type) => All[(int)type];
}
