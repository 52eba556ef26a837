namespace Torvel.Tests;

/// <summary>Games with other settings or services than the desktop's defaults.</summary>
public static class ServiceGame
{
    public static TestGame With(Func<PlatformServices, PlatformServices> services) =>
        TestGame.Start(setup: new GameSetup { Services = services });

    public static TestGame WithSettings(
        Func<GameSettings, GameSettings> settings,
        Action<SaveContainer>? prepare = null
    ) => TestGame.Start(prepare, new GameSetup { Settings = settings });
}
