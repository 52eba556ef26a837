namespace Torvel;

// The wrappers of the outside services. They are made once and last as long as the program.
public sealed partial class MainManager
{
    /// <summary>How long the start waits for a service that doesn't answer.</summary>
    private const float ServiceStartSeconds = 3;

    private readonly List<IAnalyticsWrapper> analytics = [];
    private bool pluginsInitCompleted;

    /// <summary>What the platform offers behind the wrappers.</summary>
    public required PlatformServices Services { private get; init; }

    public GameSettings Settings => Services.Settings;

    /// <summary>
    /// A dialog or an advert covers the game. It takes the touches; the back key must wait for it too.
    /// </summary>
    public bool CardIsOpen => Services.Card.Page is not null;

    /// <summary>Crash reports.</summary>
    public IFabricWrapper Fabric { get; private set; } = null!;

    /// <summary>Nothing reads it.</summary>
    public IZimCWrapper ZimCore { get; } = new ZimCFakeWrapper();

    public INotificationsWrapper Notifications { get; private set; } = null!;

    /// <summary>Dialogs in front of the whole game.</summary>
    public INativeUIWrapper NativeUI { get; private set; } = null!;

    /// <summary>Analytics and remote values.</summary>
    public ILeanplumWrapper Leanplum { get; private set; } = null!;

    public IBillingWrapper Billing { get; private set; } = null!;

    public IAdsWrapper Ads { get; private set; } = null!;

    /// <summary>Attribution.</summary>
    public IAdjustWrapper Adjust { get; private set; } = null!;

    /// <summary>Special offers.</summary>
    public IGOWWrapper Dov { get; private set; } = null!;

    /// <summary>The social network.</summary>
    public IFBWrapper Facebook { get; private set; } = null!;

    public ILeaderboardsWrapper Leaderboards { get; private set; } = null!;

    public ICloudWrapper Cloud { get; private set; } = null!;

    public bool LocalNotificationsEnabled
    {
        get;
        set
        {
            field = value;
            if (value)
            {
                Notifications.SetNotificationsEnabled(true);
                Dov.SetPushNotificationsEnabled(true);
            }
            else
            {
                Dov.SetPushNotificationsEnabled(false);
                Notifications.SetNotificationsEnabled(false);
            }
        }
    }

    public void TrackAnalytics(string eventName, IReadOnlyDictionary<string, object> eventParams)
    {
        foreach (var sink in analytics)
            sink.Track(eventName, eventParams);
    }

    public void TrackAnalytics(string eventName, params (string Name, object Value)[] eventParams) =>
        TrackAnalytics(eventName, eventParams.ToDictionary());

    private static IEnumerable<Wait> AwaitService(Func<bool> hasAnswered, float seconds = ServiceStartSeconds)
    {
        for (var polls = (int)MathF.Round(seconds / PollSeconds); polls > 0 && !hasAnswered(); polls--)
            yield return Wait.RealSeconds(PollSeconds);
    }

    // These need no balance table, and the crash reporter must be there to tell of a damaged one.
    private void StartEarlyServices()
    {
        Fabric = new FabricCustomWrapper(Services.Crashes);
        Notifications = new NotificationsCustomWrapper(Services.Notifications);
        Notifications.OnRegisteredForRemotePushes += HandleNotificationsOnRegisteredForRemotePushes;
        Notifications.RemoveLocalNotifications();
        NativeUI = Node.AddChild("NATIVEUI").Add(new NativeUICustomWrapper(Services.Dialogs));
    }

    private IEnumerable<Wait> StartServices()
    {
        // The catalogue is built from the remote values, if they come in time.
        foreach (var wait in StartAnalytics())
            yield return wait;
        InitLeanplumDependentObjects();
        Leanplum.OnVarsChanged += LeanplumVarsChanged;

        StartBilling();
        yield return Wait.Frame;

        Ads = Node.AddChild("Ads").Add(new AdsCustomWrapper(Services.Adverts, Settings));
        Ads.Init();
        Adjust = Node.AddChild("ADJ").Add(new AdjustCustomWrapper(Services.Attribution, Settings));
        Adjust.Init();
        StartOffers();
        yield return Wait.Frame;

        foreach (var wait in StartSocialNetwork())
            yield return wait;

        Leaderboards = new LeaderboardsCustomWrapper(Services.Leaderboard);
        Leaderboards.LoginToLeaderboard(null);
        StartCloud();
        pluginsInitCompleted = true;
    }

    private IEnumerable<Wait> StartAnalytics()
    {
        var wrapper = Node.AddChild("LNPLM").Add(new LeanplumCustomWrapper(Services.Analytics, Settings));
        Leanplum = wrapper;
        analytics.Add(wrapper);

        var hasAnswered = false;
        void NoteAnswer(bool success) => hasAnswered = true;
        Leanplum.OnStarted += NoteAnswer;
        Leanplum.Init();
        yield return Wait.RealSeconds(PollSeconds);
        foreach (var wait in AwaitService(() => hasAnswered, ServiceStartSeconds - PollSeconds))
            yield return wait;
        Leanplum.OnStarted -= NoteAnswer;
    }

    private void StartBilling()
    {
        Billing = Node.AddChild("Billing").Add(new BillingCustomWrapper(Services.Store));
        Billing.OnProductsChanged += DispatchOnInAppsChanged;
        Billing.Init();
        Billing.UpdateProductsIfNeeded();
    }

    private void StartOffers()
    {
        Dov = Node.AddChild("DOV").Add(new DOVCustomWrapper(Services.Offers));
        Dov.OnSpecialOfferAppeared += HandleDOVOnSpecialOfferAppeared;
        Dov.OnSpecialOfferDisappeared += HandleDOVOnSpecialOfferDisappeared;
        Dov.Init();
    }

    private IEnumerable<Wait> StartSocialNetwork()
    {
        Facebook = Node.AddChild("FB").Add(new FBCustomWrapper(Services.Social));

        var hasAnswered = false;
        void NoteAnswer() => hasAnswered = true;
        Facebook.OnInitCompleted += NoteAnswer;
        Facebook.Init();
        foreach (var wait in AwaitService(() => hasAnswered))
            yield return wait;
        Facebook.OnInitCompleted -= NoteAnswer;

        if (Facebook.IsInitialized && Facebook.IsLoggedIn)
            yield return StartRoutine(Facebook.FullLoginCoroutine());
    }

    private void StartCloud()
    {
        Cloud = new CloudCustomWrapper(Services.Cloud);
        cloudServicesAutosaveEnabled = true;
        Cloud.OnInitCompleted += CloudServicesInited;
        Cloud.OnValuesChangedExternally += CloudServiceChangedExternally;
        Cloud.Init();
    }

    // A token that comes before the offers service has started is dropped.
    private void HandleNotificationsOnRegisteredForRemotePushes(string deviceToken, string error) =>
        Dov?.UpdateNotificationsToken(deviceToken);
}
