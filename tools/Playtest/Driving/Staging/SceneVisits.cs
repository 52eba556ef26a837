namespace Torvel.Driving;

/// <summary>Leads a game to each of its scenes.</summary>
public static class SceneVisits
{
    /// <summary>The scenes that show something. Of the first one that is the loading screen.</summary>
    public static IReadOnlyList<SceneNumber> Shown { get; } =
    [SceneNumber.First, SceneNumber.Game, SceneNumber.Demo, SceneNumber.Language];

    /// <summary>A running game that stands in the scene.</summary>
    public static GameDriver Open(SceneNumber scene, GameSetup setup)
    {
        var isDemo = scene == SceneNumber.Demo;
        var game = new GameDriver(isDemo ? setup with { Settings = usual => usual with { DemoMode = 1 } } : setup);
        try
        {
            if (scene == SceneNumber.First)
                game.BeginLaunch();
            else
                game.LaunchPrepared(save => save.demoShown = !isDemo);
            if (scene == SceneNumber.Language)
            {
                Root.ResetGame(changeLanguage: true);
                game.FinishLoading();
            }

            game.RunUntil(() => game.Scene == scene, seconds: 1);
            return game;
        }
        catch
        {
            game.Dispose();
            throw;
        }
    }
}
