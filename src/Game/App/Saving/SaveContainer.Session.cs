namespace Torvel;

// What the application root stores: identity, play time, settings and lasting purchases. Dates are UTC.
public sealed partial class SaveContainer
{
    /// <summary>Versions that differ by no more than this are the same.</summary>
    internal const float VersionTolerance = 0.001f;

    private const string VersionKey = "V#";

    /// <summary>The version that wrote the save last.</summary>
    [Saved(0, VersionKey)]
    public string appVersion = MainManager.AppVersion;

    /// <summary>The version that made the save.</summary>
    [Saved(1, "VO#")]
    public string originalAppVersion = "";

    [Saved(2, "PID#")]
    public string playerID = "";

    [Saved(3, "FLD#")]
    public DateTime firstLaunchDate = Time.UtcNow;

    /// <summary>Seconds.</summary>
    [Saved(4, "TPT#", Min = 0)]
    public double totalPlayTime;

    [Saved(5, "SID#", Min = 0)]
    public double currentSessionID = 1;

    /// <summary>Seconds.</summary>
    [Saved(6, "SPT#", Min = 0)]
    public double currentSessionPlayTime = 1;

    [Saved(7, "SSD#")]
    public DateTime lastSessionSuspendDate = Time.UtcNow;

    [Saved(8, "PIP#")]
    public bool permanentInAppPurchased;

    [Saved(9, "SIP#")]
    public bool starterInAppPurchased;

    [Saved(10, "N?")]
    public bool notificationsEnabled = true;

    [Saved(11, "S?")]
    public bool soundsEnabled = true;

    [Saved(12, "M?")]
    public bool musicEnabled = true;

    [Saved(13, "RO?")]
    public bool rateOfferAccepted;

    [Saved(102, "DMSd")]
    public bool demoShown;

    [Saved(130, "RAAPd")]
    public bool removeAdsPurchased;
}
