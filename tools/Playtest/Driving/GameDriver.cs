using System.Runtime.CompilerServices;

namespace Torvel.Driving;

/// <summary>
/// Plays the real game at full speed, on a clock of its own: starts it, lets time pass, touches it and tells what it
/// shows. Only one can exist at a time, as there is one application root. An exception in the game is thrown from the
/// call that made the frame.
/// </summary>
public partial class GameDriver : IDisposable
{
    /// <summary>Far longer than any start takes, even with services that never answer.</summary>
    private const float LongestLoadSeconds = 20;

    private readonly GameSetup setup;
    private readonly DrivenPlatform platform;
    private GameEngine? engine;

    /// <summary>Prepares the data folder; <see cref="Launch"/> starts the game.</summary>
    public GameDriver(GameSetup setup)
    {
        this.setup = setup;
        platform = new DrivenPlatform(setup.Platform);
        DataFolder = setup.DataFolder ?? Directory.CreateTempSubdirectory("torvel-").FullName;
    }

    /// <summary>Each launch has a new one.</summary>
    public GameEngine Engine => engine ?? throw new InvalidOperationException("The game isn't running.");

    public string DataFolder { get; }

    /// <summary>It moves on with every frame, and by whatever the caller adds.</summary>
    public ManualClock Clock => setup.Clock;

    /// <summary>The length of all frames so far, over all launches.</summary>
    public TimeSpan Played { get; private set; }

    public SceneNumber? Scene => (SceneNumber?)Engine.Scenes.Current;

    /// <summary>The addresses that the game has opened in the browser.</summary>
    public IReadOnlyList<Uri> OpenedUrls => platform.OpenedUrls;

    /// <summary>What the game said when it had to end, if it had to.</summary>
    public string? FatalMessage => platform.FatalMessage;

    /// <summary>Starts the program and plays until the loading screen has gone.</summary>
    /// <param name="prepare">Changes the stored save, or that of a new game, before the game reads it.</param>
    public void Launch(Action<SaveContainer>? prepare = null)
    {
        BeginLaunch();
        if (prepare != null)
            PrepareSave(prepare);
        FinishLoading();
    }

    /// <summary>The first launch of a test or a tour: past all tutorials, unless the setup asks for a new player.</summary>
    public void LaunchPrepared(Action<SaveContainer>? prepare) =>
        Launch(setup.NewPlayer ? prepare : StartingSaves.FinishTutorialGroups + prepare);

    /// <summary>Starts the program and makes its first frame only.</summary>
    public void BeginLaunch()
    {
        if (engine != null || MainManager.Instance != null)
            throw new InvalidOperationException("Another game is still running: close or dispose of it first.");

        var options = new EngineOptions(
            setup.ContentFolder,
            Path.Combine(DataFolder, GameStart.PreferencesFileName),
            setup.Seed,
            Clock
        )
        {
            Language = setup.SystemLanguage,
            Web = setup.Web,
        };
        engine = new GameEngine(platform, options);
        var services = setup.Services(PlatformServices.ForDesktop(engine, DataFolder, setup.Settings));
        if (setup.HandlesFailures)
            GameStart.WatchForFailures(engine, services.Crashes);
        GameStart.Launch(engine, services);
        Step();
    }

    /// <summary>Plays until a start or a reset is over and the loading screen has gone.</summary>
    public void FinishLoading() => RunUntil(() => Engine.Device.HasQuit || !Root.IsLoading, LongestLoadSeconds);

    /// <summary>Closes the window, which saves the game.</summary>
    public void Close()
    {
        var ending = engine;
        engine = null;
        platform.DropEvents();
        ending?.Dispose();
    }

    /// <summary>Closes the window and starts the program again.</summary>
    /// <param name="away">The time in between.</param>
    /// <param name="prepare">Changes the save before the game reads it.</param>
    public void Restart(TimeSpan away = default, Action<SaveContainer>? prepare = null)
    {
        Close();
        Clock.Advance(away);
        Launch(prepare);
    }

    /// <summary>Minimises the window, which saves the game, and restores it later.</summary>
    public void Minimise(TimeSpan away)
    {
        Send(PlatformEventKind.Minimised);
        Clock.Advance(away);
        Send(PlatformEventKind.Restored);
    }

    /// <summary>The save as it is stored now; that of a new game when there is none.</summary>
    public SaveContainer ReadStoredSave() => new(Root.ReadStoredSave());

    /// <summary>Lets the game save and gives what it has stored: the way to see all that the player has.</summary>
    public SaveContainer Save()
    {
        Root.Save(critical: false);
        return ReadStoredSave();
    }

    public void Step(int frames = 1)
    {
        for (var i = 0; i < frames; i++)
        {
            var length = LengthOfFrame(Engine.Time.Frame);
            Clock.Advance(length);
            Played += length;
            Engine.Step();
        }
    }

    public void Run(float seconds) => Step(FramesIn(seconds));

    /// <summary>Plays until something holds.</summary>
    /// <exception cref="TimeoutException">It still doesn't after the given seconds of play.</exception>
    public void RunUntil(
        Func<bool> condition,
        float seconds = 60,
        [CallerArgumentExpression(nameof(condition))] string description = ""
    )
    {
        for (var framesLeft = FramesIn(seconds); !condition(); framesLeft--)
        {
            if (framesLeft == 0)
                throw new TimeoutException($"Still false after {seconds} s of play: {description}");
            Step();
        }
    }

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        try
        {
            Close();
        }
        finally
        {
            if (setup.DataFolder == null && Directory.Exists(DataFolder))
                Directory.Delete(DataFolder, recursive: true);
        }
    }

    private static int FramesIn(float seconds) => (int)MathF.Round(seconds * GameTime.StepsPerSecond);

    // A sixtieth of a second is no whole number of ticks; this way sixty frames make exactly one second.
    private static TimeSpan LengthOfFrame(long frame)
    {
        static long TicksAt(long frame) => frame * TimeSpan.TicksPerSecond / GameTime.StepsPerSecond;
        return TimeSpan.FromTicks(TicksAt(frame + 1) - TicksAt(frame));
    }

    // A save can be built only once the balance table and the catalogue are there, a few frames before it is read.
    private void PrepareSave(Action<SaveContainer> prepare)
    {
        RunUntil(() => Root.Billing != null || Engine.Device.HasQuit, LongestLoadSeconds);
        if (Engine.Device.HasQuit)
            return;

        var save = ReadStoredSave();
        prepare(save);
        Root.SaveFile = save;
        Root.WriteSaveFile(writeToDiskDirectly: false, saveToCloud: false);
    }
}
