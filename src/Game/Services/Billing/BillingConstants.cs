namespace Torvel;

/// <summary>The twelve products of the store and the two errors that callers tell apart.</summary>
public static class BillingConstants
{
    /// <summary>There is no store, its product list hasn't arrived, or it doesn't know the product.</summary>
    public const string ERROR_GENERAL = "@ER#gen";

    /// <summary>The product is owned already; the caller offers a restore.</summary>
    public const string ERROR_RESTORE_OFFER = "@ER#reo";

    public const string BuiltInPackageId = "com.calvorenth.zimtorvel";

    private static string packageId = BuiltInPackageId;

    /// <summary>A product's purchase index is its value here plus one.</summary>
    public enum IAPTypes
    {
        Diamonds01 = 0,
        Diamonds02 = 1,
        Diamonds03 = 2,
        Diamonds04 = 3,
        Diamonds05 = 4,
        Diamonds06 = 5,
        Permanent3x = 6,
        StarterPack = 7,
        MegaPack = 8,
        DmgMultiplierHour = 9,
        DmgMultiplierWeek = 10,
        RemoveAds = 11,
    }

    /// <summary>Followed by the two-digit purchase index, this is the identifier of a diamond pack.</summary>
    public static string DIAMONDS_BASE => packageId + ".diamonds";

    /// <summary>The store's identifier of each product, in the order of <see cref="IAPTypes"/>.</summary>
    public static IReadOnlyDictionary<IAPTypes, string> INAPPS_IDS { get; private set; } = ListIdentifiers();

    /// <summary>
    /// Takes the package id of the settings. Called at the start, before anything holds an identifier.
    /// </summary>
    public static void UsePackage(string id)
    {
        packageId = id;
        INAPPS_IDS = ListIdentifiers();
    }

    private static OrderedDictionary<IAPTypes, string> ListIdentifiers() =>
        new(Enum.GetValues<IAPTypes>().Select(type => KeyValuePair.Create(type, IdentifierOf(type))));

    private static string IdentifierOf(IAPTypes type) =>
        type switch
        {
            IAPTypes.Permanent3x => packageId + ".3xpermanent",
            IAPTypes.StarterPack => packageId + ".starterpack",
            IAPTypes.MegaPack => packageId + ".megapack",
            IAPTypes.DmgMultiplierHour => packageId + ".25x1h",
            IAPTypes.DmgMultiplierWeek => packageId + ".25x1w",
            IAPTypes.RemoveAds => packageId + ".removeads",
            _ => $"{DIAMONDS_BASE}{(int)type + 1:00}",
        };
}
