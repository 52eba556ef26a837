namespace Torvel.Driving;

/// <summary>The computer that a driven game runs on.</summary>
public sealed record GameSetup
{
    /// <summary>What draws and sounds. Whatever it is, the driver supplies the touches.</summary>
    public IPlatform Platform { get; init; } = new NoWindow();

    /// <summary>Where preferences, settings and log lie. Null: a temporary folder that goes with the driver.</summary>
    public string? DataFolder { get; init; }

    public string ContentFolder { get; init; } = Path.Combine(AppContext.BaseDirectory, "Content");

    /// <summary>Tutorials run. Otherwise a prepared start has them behind it, so that none stops the game.</summary>
    public bool NewPlayer { get; init; }

    /// <summary>An exception in the game is logged or ends it, as for a player. Otherwise the driver throws it.</summary>
    public bool HandlesFailures { get; init; }

    public int Seed { get; init; } = 1;

    /// <summary>The two-letter code that decides the language of a first start.</summary>
    public string SystemLanguage { get; init; } = "en";

    public ManualClock Clock { get; init; } = new();

    /// <summary>Answers web requests in place of the network.</summary>
    public HttpMessageHandler? Web { get; init; }

    /// <summary>Changes the desktop's settings before the services are made from them.</summary>
    public Func<GameSettings, GameSettings> Settings { get; init; } = settings => settings;

    /// <summary>
    /// Exchanges some of the desktop's services: <c>services => services with { Store = played }</c>.
    /// </summary>
    public Func<PlatformServices, PlatformServices> Services { get; init; } = services => services;
}
