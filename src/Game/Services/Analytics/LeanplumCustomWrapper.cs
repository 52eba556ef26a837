/*
 * Connects the game to an analytics service in both directions. Outwards go events, once the
 * service has started, and a full set of player attributes at each call. Inwards come two texts,
 * the shop's table and its check text, which update one MonetizationData in place, first in Init
 * and again whenever the service reports a change. Init must run before MonetizationData is read,
 * and listeners to OnStarted should subscribe before Init.
 */
namespace Torvel;

/// <summary>Sends events and player attributes, and keeps the shop's values in step with the remote ones.</summary>
public sealed class LeanplumCustomWrapper(IAnalyticsService analytics, GameSettings settings)
    : Component,
        ILeanplumWrapper,
        IAnalyticsWrapper
{
    /// <summary>
    /// These texts are the keys that the service receives; changing one starts a new attribute
    /// beside the recorded one.
    /// </summary>
    private const string USEATR_PLAYER_ID = "PlayerID";
    private const string USEATR_PLAYER_LEVEL = "PlayerLevel";
    private const string USEATR_TUTORIAL_COMPLETE = "isTutorialComplete";
    private const string USEATR_PAYING_USER = "isPayingUser";
    private const string USEATR_BIG_WHALE = "isBigWhale";
    private const string USEATR_SOCIAL_CONNECTED = "isSocialConnected";
    private const string USEATR_STORE_BUILD = "StoreBuild";
    private const string USEATR_APP_BUNDLE_CODE = "AppBundleCode";
    private const string USEATR_TOTAL_TAPS = "TotalTaps";

    private const string TableVariable = "mon_json";
    private const string CheckVariable = "mon_sha1";
    private const double BigWhaleDollars = 100;
    private const float DollarTolerance = 0.001f;

    private MonetizationData? monetizationData;

    public event Action<bool>? OnStarted;
    public event Action? OnVarsChanged;

    public bool IsSupported => true;

    public MonetizationData MonetizationData =>
        monetizationData ?? throw new InvalidOperationException("The analytics wrapper isn't initialised.");

    /// <exception cref="InvalidDataException">The built-in table of the shop can't be read.</exception>
    public void Init()
    {
        // Defined before ApplyRemoteValues asks for them: a variable without a default may have no
        // value to return.
        analytics.Define(TableVariable, Engine.Resources.Text(MonetizationData.TableResource));
        analytics.Define(CheckVariable, Engine.Resources.Text(MonetizationData.CheckResource));
        monetizationData = MonetizationData.BuiltIn(Engine.Resources, settings);
        ApplyRemoteValues();

        // Subscribed before Start, which may raise Started inside the call.
        analytics.Started += HandleAPIOnStarted;
        analytics.VariablesChanged += HandleAPIOnVarsChanged;
        var development = Engine.Device.IsDevelopmentBuild;
        var key = development ? settings.AnalyticsDevelopmentKey : settings.AnalyticsProductionKey;
        analytics.Start(MainManager.AppVersion, settings.AnalyticsAppId, key, development);
    }

    public void Track(string eventName, IReadOnlyDictionary<string, object> eventParams)
    {
        // Events from before the start are dropped, not kept for later.
        if (analytics.HasStarted)
            analytics.Track(eventName, eventParams);
    }

    /// <summary>
    /// Not held back until the start, unlike events. The flags are derived here and go as 0 or 1;
    /// one share made is enough to count as socially connected.
    /// </summary>
    public void SetUserAttributes(
        string playerID,
        int playerLevel,
        bool treasureHorseTutorialCompleted,
        double totalDollarsSpent,
        int totalSharesMade,
        BigInteger totalTaps
    ) =>
        analytics.SetAttributes(
            new OrderedDictionary<string, object?>
            {
                [USEATR_PLAYER_ID] = playerID,
                [USEATR_PLAYER_LEVEL] = playerLevel,
                [USEATR_TUTORIAL_COMPLETE] = Bit(treasureHorseTutorialCompleted),
                [USEATR_PAYING_USER] = Bit(Exceeds(totalDollarsSpent, 0)),
                [USEATR_BIG_WHALE] = Bit(Exceeds(totalDollarsSpent, BigWhaleDollars)),
                [USEATR_SOCIAL_CONNECTED] = Bit(totalSharesMade > 0),
                [USEATR_TOTAL_TAPS] = Root.WrapBigInteger(totalTaps),
                [USEATR_STORE_BUILD] = 0, // no store hands out the desktop program
                [USEATR_APP_BUNDLE_CODE] = MainManager.BUNDLE_VERSION_CODE,
            }
        );

    private static int Bit(bool value) => value ? 1 : 0;

    /// <summary>
    /// Strictly more than the bound, beyond the tolerance: a total of exactly 100 dollars makes no
    /// big whale, and 100.01 does.
    /// </summary>
    private static bool Exceeds(double dollars, double bound) =>
        Utils.CompareDoubleApprox(dollars, bound, DollarTolerance) > 0;

    private void HandleAPIOnStarted(bool success) => OnStarted?.Invoke(success);

    private void HandleAPIOnVarsChanged()
    {
        // Updated first, so that listeners already read the new values.
        ApplyRemoteValues();
        OnVarsChanged?.Invoke();
    }

    private void ApplyRemoteValues() =>
        MonetizationData.UpdateData(analytics.Variable(TableVariable), analytics.Variable(CheckVariable));
}
