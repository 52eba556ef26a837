namespace Torvel;

/// <summary>
/// What the settings file can change; a new record holds the defaults. <see cref="SettingsTable"/> explains each value.
/// </summary>
public sealed record GameSettings
{
    public string CloudFolder { get; init; } = "";
    public string AnalyticsFile { get; init; } = "";

    public string StorePageAddress { get; init; } = "";
    public string SocialPageAddress { get; init; } = "";
    public string StatisticsAddress { get; init; } = "";

    public bool SandboxStore { get; init; }
    public bool DeveloperPanel { get; init; }

    /// <summary>Above 0 it takes the place of the balance table's demo mode.</summary>
    public int DemoMode { get; init; }

    public string PackageId { get; init; } = BillingConstants.BuiltInPackageId;
    public string AnalyticsAppId { get; init; } = "torvel";
    public string AnalyticsDevelopmentKey { get; init; } = "development";
    public string AnalyticsProductionKey { get; init; } = "production";
    public string AdvertKey { get; init; } = "house";
    public string AttributionToken { get; init; } = "none";

    public string Salt { get; init; } = BuiltInKeys.Salt;
    public string SavePassword { get; init; } = BuiltInKeys.SavePassword;
    public string BalancePassword { get; init; } = BuiltInKeys.BalancePassword;
    public string MonetizationPassword { get; init; } = BuiltInKeys.MonetizationPassword;
}
