namespace Torvel;

/// <summary>
/// What stands behind the game's wrappers. Another platform, or a test, exchanges single services:
/// <c>services with { Store = played }</c>.
/// </summary>
public sealed record PlatformServices
{
    public required GameSettings Settings { get; init; }
    public IReadOnlyList<SettingsProblem> SettingsProblems { get; init; } = [];

    public required Card Card { get; init; }
    public required ICrashService Crashes { get; init; }
    public required IDialogService Dialogs { get; init; }
    public required ICloudService Cloud { get; init; }
    public required IStoreService Store { get; init; }
    public required IAdvertService Adverts { get; init; }
    public required IAnalyticsService Analytics { get; init; }
    public INotificationService Notifications { get; init; } = new SilentNotificationService();
    public IAttributionService Attribution { get; init; } = new NoAttributionService();
    public IOfferService Offers { get; init; } = new NoOfferService();
    public ISocialService Social { get; init; } = new NoSocialService();
    public ILeaderboardService Leaderboard { get; init; } = new NoLeaderboardService();

    /// <summary>The desktop's stand-ins, as the settings file in <paramref name="dataFolder"/> asks for them.</summary>
    /// <param name="engine">It gets a kept node for the card and for the services that count time.</param>
    /// <param name="dataFolder">Where the player's files lie.</param>
    /// <param name="changeSettings">Overrules the file.</param>
    public static PlatformServices ForDesktop(
        GameEngine engine,
        string dataFolder,
        Func<GameSettings, GameSettings>? changeSettings = null
    )
    {
        var settings = SettingsFile.Load(dataFolder, out var problems);
        settings = changeSettings?.Invoke(settings) ?? settings;
        CryptoHelper.SALT = settings.Salt;
        BillingConstants.UsePackage(settings.PackageId);

        var host = new Node(engine, "Services");
        engine.Scenes.Keep(host);
        var crashes = new LogFileCrashService(engine, dataFolder);
        var card = host.Add(new Card());
        return new PlatformServices
        {
            Settings = settings,
            SettingsProblems = problems,
            Card = card,
            Crashes = crashes,
            Dialogs = new CardDialogService(card),
            Cloud = host.Add(new FolderCloudService(Resolve(settings.CloudFolder), crashes)),
            Store = settings.SandboxStore ? new SandboxStoreService(card, engine.Preferences) : new NoStoreService(),
            Adverts = host.Add(new HouseAdvertService(card)),
            Analytics = new FileAnalyticsService(Resolve(settings.AnalyticsFile), crashes),
        };

        string Resolve(string path) => path.Length == 0 ? "" : Path.Combine(dataFolder, path);
    }
}
