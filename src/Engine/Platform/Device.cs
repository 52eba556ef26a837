using System.Diagnostics.CodeAnalysis;

namespace Torvel.Engine;

/// <summary>The window and the computer: pauses, the end of the program, the browser and the web.</summary>
public sealed class Device
{
    private readonly GameEngine engine;

    internal Device(GameEngine engine) => this.engine = engine;

    /// <summary>
    /// True when the window is minimised or the program is about to end, false when the window is back. No frame runs
    /// in between, and the preferences are flushed after each true.
    /// </summary>
    public event Action<bool>? Paused;

    /// <summary>The system's two-letter language code.</summary>
    public string Language => engine.Options.Language;

    /// <summary>Whether this is a build for developers.</summary>
    public bool IsDevelopmentBuild => engine.Options.IsDevelopmentBuild;

    /// <summary>Whether the last <see cref="Paused"/> was true. The window's loop then only waits for events.</summary>
    public bool IsPaused { get; private set; }

    /// <summary>Whether the program has ended; the window's loop then returns.</summary>
    public bool HasQuit { get; private set; }

    /// <summary>Whether it was ended by <see cref="Abort"/>. The frame runs to its end all the same.</summary>
    public bool HasAborted { get; private set; }

    /// <summary>The code that the process should end with.</summary>
    public int ExitCode { get; private set; }

    internal bool IsRunning => !IsPaused && !HasQuit;

    /// <summary>Opens an https address in the browser; any other text opens nothing and gives false.</summary>
    public bool OpenUrl(string? address)
    {
        if (!IsHttps(address, out var uri))
            return false;

        engine.Platform.OpenUrl(uri);
        return true;
    }

    /// <summary>Fetches an https address. For any other text nothing is sent and the download has failed at once.</summary>
    public Download Get(string? address) =>
        IsHttps(address, out var uri)
            ? Download.Start(engine, uri)
            : Download.Refused($"\"{address}\" is no https address.");

    /// <summary>
    /// Ends the program: raises <see cref="Paused"/> unless it is paused already, and flushes the preferences. If they
    /// can't be written, it says so and the exit code is 1.
    /// </summary>
    public void Quit(int exitCode = 0)
    {
        if (HasQuit)
            return;

        HasQuit = true;
        ExitCode = exitCode;
        if (IsPaused)
            engine.Preferences.Flush();
        else
            SetPaused(true);
        if (engine.Preferences.WriteFailure is { } failure)
            Fail($"The game couldn't be saved: what was played since the last save is lost.\n\n{failure.Message}");
    }

    /// <summary>
    /// Shows a message and ends the program with exit code 1. <see cref="Paused"/> isn't raised: a game that can't go
    /// on must not save its state over a good one.
    /// </summary>
    public void Abort(string message)
    {
        if (HasQuit)
            return;

        HasQuit = HasAborted = true;
        Fail(message);
    }

    /// <summary>
    /// For the window's loop: the computer has slept until now. Raises a pause, dated back to when the sleep began, and
    /// its end, so that the game sees the time away.
    /// </summary>
    public void ReportSleep(TimeSpan length)
    {
        if (!IsRunning)
            return;

        engine.Time.Lag = length;
        SetPaused(true);
        engine.Time.Lag = TimeSpan.Zero;
        SetPaused(false);
    }

    internal void Handle(PlatformEvent next)
    {
        if (next.Kind is PlatformEventKind.Minimised or PlatformEventKind.Restored)
            SetPaused(next.Kind == PlatformEventKind.Minimised);
        else if (next.Kind == PlatformEventKind.Closing)
            Quit();
    }

    private static bool IsHttps(string? address, [NotNullWhen(true)] out Uri? uri) =>
        Uri.TryCreate(address, UriKind.Absolute, out uri) && uri.Scheme == Uri.UriSchemeHttps;

    private void Fail(string message)
    {
        ExitCode = 1;
        engine.Platform.ShowFatalMessage(message);
    }

    private void SetPaused(bool paused)
    {
        if (IsPaused == paused)
            return;

        IsPaused = paused;
        engine.Raise(Paused, paused);
        if (paused)
            engine.Preferences.Flush();
    }
}
