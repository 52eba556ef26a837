using System.Collections.Concurrent;
using System.Globalization;
using System.Runtime.ExceptionServices;

namespace Torvel.Engine;

/// <summary>
/// The layer under the game. It runs on one thread, and without a window exactly as with one: the window's loop and
/// the tests both call <see cref="Step"/>. Several engines can live side by side.
/// </summary>
public sealed partial class GameEngine : IDisposable
{
    private readonly ConcurrentQueue<Action> posted = new();
    private readonly HookPasses hooks;
    private readonly List<Exception> unreported = [];

    /// <summary>Starts an engine with an empty scene and makes the thread's culture invariant.</summary>
    /// <exception cref="PreferencesInUseException">Another running program owns the preferences file.</exception>
    /// <exception cref="IOException">The preferences file can't be opened.</exception>
    public GameEngine(IPlatform platform, EngineOptions options)
    {
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        Platform = platform;
        Options = options;
        Time = new GameTime(options.Clock);
        Chance = new ChanceSource(options.Seed);
        Scenes = new Scenes(this);
        Routines = new RoutineRunner();
        Tweens = new TweenRunner(this);
        Overlaps = new Overlaps(Tree);
        Preferences = new Preferences(this, options.PreferencesFile is { } path ? new PreferencesFile(path) : null);
        Device = new Device(this);
        hooks = new HookPasses(Tree);
        Resources = new Resources(this, platform, options.ContentFolder);
        Touches = new Touches(this);
        Audio = new Audio(platform);
        ParticleChance = new ChanceSource(~options.Seed);
        drawListBuilder = new DrawListBuilder(this);
        animators = Tree.Track<Animator>();
        emitters = Tree.Track<ParticleEmitter>();
        Device.Paused += HoldInputAndSound;
    }

    /// <summary>
    /// Reports an exception that ended a hook, handler, routine or callback; the frame goes on. Without a subscriber
    /// <see cref="Step"/> throws it at its end, so that tests see it.
    /// </summary>
    public event Action<Exception>? Failed;

    /// <summary>What the engine was started with.</summary>
    public EngineOptions Options { get; }

    /// <summary>Frame times and dates.</summary>
    public GameTime Time { get; }

    /// <summary>The one seeded source of chance.</summary>
    public ChanceSource Chance { get; }

    /// <summary>The running scene, and the change to another.</summary>
    public Scenes Scenes { get; }

    /// <summary>Tweens, sequences and delayed calls.</summary>
    public TweenRunner Tweens { get; }

    /// <summary>Queries for the hit shapes in an area.</summary>
    public Overlaps Overlaps { get; }

    /// <summary>Texts and integers that outlast the program.</summary>
    public Preferences Preferences { get; }

    /// <summary>The window and the computer.</summary>
    public Device Device { get; }

    internal IPlatform Platform { get; }

    internal SceneTree Tree { get; } = new();

    internal RoutineRunner Routines { get; }

    /// <summary>
    /// Runs one frame of 1/60 s without drawing it. While the window is minimised it only takes the platform's events;
    /// after the program has quit it does nothing.
    /// </summary>
    public void Step()
    {
        if (Device.IsRunning)
            RunFrame();
        else
            TakeEvents();
        Time.ReleaseDate();
        ThrowUnreported();
    }

    /// <summary>Runs an action at the start of the next frame. The one member that other threads may call.</summary>
    public void Post(Action action) => posted.Enqueue(action);

    /// <summary>Passes an exception on to <see cref="Failed"/>.</summary>
    public void Report(Exception exception)
    {
        if (Failed is null)
            unreported.Add(exception);
        else
            Failed(exception);
    }

    /// <summary>Calls each handler in turn; one that throws is reported and doesn't keep the others from running.</summary>
    public void Raise(Action? handlers) => Raise(handlers, 0, static (handler, _) => handler());

    /// <inheritdoc cref="Raise(Action)"/>
    public void Raise<T>(Action<T>? handlers, T argument) =>
        Raise(handlers, argument, static (handler, value) => handler(value));

    /// <inheritdoc cref="Raise(Action)"/>
    public void Raise<T1, T2>(Action<T1, T2>? handlers, T1 first, T2 second) =>
        Raise(handlers, (first, second), static (handler, values) => handler(values.first, values.second));

    /// <summary>Ends the program: quits, destroys the kept nodes and after them the scene, and frees the preferences.</summary>
    public void Dispose()
    {
        Device.Quit();
        Scenes.DestroyEverything();
        Preferences.Close();
        ThrowUnreported();
    }

    private void RunFrame()
    {
        Time.Advance();
        Touches.BeginFrame();
        RunPosted();
        Scenes.ChangeIfAsked();
        TakeEvents();
        if (!Device.IsRunning)
            return;

        hooks.Start();
        hooks.Update();
        Routines.Step();
        Tweens.Step();
        StepAnimators();
        hooks.LateUpdate();
        StepEmitters();
        if (Device.IsRunning)
            Audio.Step(Time.RealDelta);
        Preferences.EndFrame();
    }

    private void RunPosted()
    {
        // What these actions post in turn is for the next frame.
        for (var left = posted.Count; left > 0 && posted.TryDequeue(out var action); left--)
            Raise(action);
    }

    private void TakeEvents()
    {
        while (!Device.HasQuit && Platform.TryTakeEvent(out var next))
        {
            Device.Handle(next);
            if (Device.IsRunning)
                Touches.Handle(next);
        }
    }

    private void Raise<THandler, TArguments>(
        THandler? handlers,
        TArguments arguments,
        Action<THandler, TArguments> call
    )
        where THandler : Delegate
    {
        foreach (var handler in Delegate.EnumerateInvocationList(handlers))
        {
            try
            {
                call(handler, arguments);
            }
            catch (Exception exception)
            {
                Report(exception);
            }
        }
    }

    private void ThrowUnreported()
    {
        if (unreported.Count == 0)
            return;

        var exception = unreported.Count == 1 ? unreported[0] : new AggregateException(unreported);
        unreported.Clear();
        ExceptionDispatchInfo.Throw(exception);
    }
}
