namespace Torvel;

/// <summary>The game's entry, for every program that runs it.</summary>
public static class GameStart
{
    /// <summary>The name, within the data folder, of the file that the engine is to keep the preferences in.</summary>
    public const string PreferencesFileName = "preferences.json";

    /// <summary>Defines the scenes and asks for the first one; the engine's next step starts the game.</summary>
    /// <param name="engine">An engine that has made no step yet.</param>
    /// <param name="dataFolder">Where the player's settings and the log lie.</param>
    public static void Launch(GameEngine engine, string dataFolder)
    {
        var services = PlatformServices.ForDesktop(engine, dataFolder);
        WatchForFailures(engine, services.Crashes);
        Launch(engine, services);
    }

    /// <summary>Logs every exception in the game, and ends the program on those that it can't get over.</summary>
    public static void WatchForFailures(GameEngine engine, ICrashService crashes) =>
        engine.Failed += exception =>
        {
            if (!IsFatal(exception))
            {
                crashes.Log(exception.ToString());
                return;
            }

            crashes.Record(IFabricWrapper.ExceptionName, "the game can't go on", $"{exception.Message}\n{exception}");
            crashes.Crash();
        };

    /// <summary>The same with other outside services than the desktop's.</summary>
    public static void Launch(GameEngine engine, PlatformServices services)
    {
        var scenes = engine.Scenes;
        scenes.Define((int)SceneNumber.First, _ => FirstScene.Build(engine, services));
        scenes.Define((int)SceneNumber.Game, GameScene.Build);
        scenes.Define((int)SceneNumber.Empty, _ => []);
        scenes.Define((int)SceneNumber.Demo, GameScene.BuildDemo);
        scenes.Define((int)SceneNumber.Language, LanguageScene.Build);
        scenes.Load((int)SceneNumber.First);
    }

    // A scene that was built by half would stay so, and save half a game. A disk that refuses a write stops nothing.
    private static bool IsFatal(Exception exception) =>
        exception is ContentException
        || (MainManager.Instance is not { HasScene: true } && !FileAccessGuard.IsRefusal(exception));
}
