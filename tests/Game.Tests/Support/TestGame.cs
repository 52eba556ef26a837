namespace Torvel.Tests;

/// <summary>
/// The whole game without a window: a save to start from, touches, seconds, then what the player has and sees.
/// <code>using var game = TestGame.Start(save => save.treasures = 3); game.Tap(times: 5); game.Run(seconds: 2);</code>
/// </summary>
public sealed class TestGame(GameSetup setup) : GameDriver(setup)
{
    /// <summary>All that the game has logged.</summary>
    public string Log => File.ReadAllText(Path.Combine(DataFolder, LogFileCrashService.FileName));

    /// <summary>A game whose loading screen has just gone.</summary>
    /// <param name="prepare">Changes the save of a new game before it is read.</param>
    /// <param name="setup">Other services, another language or clock.</param>
    public static TestGame Start(Action<SaveContainer>? prepare = null, GameSetup? setup = null)
    {
        var game = new TestGame(setup ?? new GameSetup());
        try
        {
            game.LaunchPrepared(prepare);
            return game;
        }
        catch
        {
            // Left running, it would make every later test fail as well.
            game.Dispose();
            throw;
        }
    }
}
