using System.Diagnostics;
using SDL;

namespace Torvel.Desktop;

/// <summary>Steps the engine 60 times a second, whatever the display's own rate is, and draws after each run of steps.</summary>
internal sealed class GameLoop(GameEngine engine, GameWindow window)
{
    private readonly FramePacer pacer = new();
    private readonly string cannotSave =
        $"Can't save in {Path.GetDirectoryName(engine.Options.PreferencesFile)}: progress will be lost.";
    private long lastTimestamp;

    /// <summary>The process clock stops on some systems while the computer sleeps; the wall clock doesn't.</summary>
    private DateTime lastDate;

    /// <summary>Returns when the program has quit.</summary>
    public void Run()
    {
        RestartClocks();
        while (!engine.Device.HasQuit)
        {
            if (engine.Device.IsPaused)
                Rest();
            else
                Advance();
        }
    }

    private void Rest()
    {
        window.WaitForEvent();
        engine.Step();
        RestartClocks();
    }

    private void Advance()
    {
        var (elapsed, away) = (Stopwatch.GetElapsedTime(lastTimestamp), DateTime.UtcNow - lastDate);
        RestartClocks();
        if (FramePacer.IsSleep(away))
            engine.Device.ReportSleep(away);

        var steps = pacer.StepsFor(elapsed);
        if (steps == 0)
        {
            SDL3.SDL_DelayNS((ulong)pacer.UntilNextStep.TotalNanoseconds);
            return;
        }

        for (var step = 0; step < steps; step++)
            engine.Step();
        window.ShowNotice(engine.Preferences.WriteFailure is null ? null : cannotSave);
        if (!engine.Device.IsPaused && !engine.Device.HasQuit)
            engine.Draw();
    }

    private void RestartClocks() => (lastTimestamp, lastDate) = (Stopwatch.GetTimestamp(), DateTime.UtcNow);
}
