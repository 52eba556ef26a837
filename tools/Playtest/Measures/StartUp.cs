/*
 * Measures a start from nothing by running this same program as a child process and reading three
 * lines from it. Measure, in the parent, notes when the first two lines arrive, so the start of
 * the runtime counts too, and reads the third as a number of bytes. StartAndReport is the child's
 * side; the order and number of its lines must match what the parent reads.
 */
using System.Diagnostics;

namespace Torvel.Playtest;

/// <summary>The start of a process of its own, on a canvas in place of the window.</summary>
internal static class StartUp
{
    private const string ChildVerbName = "start";

    public static Command ChildVerb()
    {
        var verb = new Command(ChildVerbName) { Hidden = true };
        verb.SetAction(_ => StartAndReport());
        return verb;
    }

    public static void Measure(Figures figures)
    {
        var clock = Stopwatch.StartNew();
        using var child = Process.Start(
            new ProcessStartInfo(Environment.ProcessPath!, ["measure", ChildVerbName]) { RedirectStandardOutput = true }
        )!;
        // The text doesn't matter, only the moment it arrives. The clock runs on, so the second
        // figure also counts from the start of the process.
        child.StandardOutput.ReadLine();
        figures.Add("start: first picture", clock.Elapsed.TotalSeconds, "s", atMost: 0.8);
        child.StandardOutput.ReadLine();
        figures.Add("start: ready to tap", clock.Elapsed.TotalSeconds, "s", atMost: 2);
        figures.Add(
            "start: memory after a fight",
            long.Parse(child.StandardOutput.ReadLine()!) / 1e6,
            "MB",
            atMost: 300
        );
        child.WaitForExit();
    }

    private static void StartAndReport()
    {
        var window = new NoWindow { SurfaceSize = Studio.SurfaceOf(Studio.UsualWidth) };
        using var canvas = Studio.OpenCanvas(window);
        using var game = new GameDriver(new GameSetup { Platform = window });
        game.BeginLaunch();
        ShowPicture();
        Console.WriteLine("first picture");

        // No faster than the window would step: loading waits for some frames, and fades.
        var (clock, played) = (Stopwatch.StartNew(), game.Played);
        while (Root.IsLoading)
        {
            game.Step();
            // While the game is behind the real clock, it steps again without drawing: with 0.10 s
            // played after 0.25 s, no picture is made. Once it has caught up, it draws and then
            // waits for the clock.
            if (game.Played - played < clock.Elapsed)
                continue;

            ShowPicture();
            SpinWait.SpinUntil(() => game.Played - played < clock.Elapsed);
        }
        Console.WriteLine("ready");

        game.Restart(prepare: StartingSaves.Middle);
        canvas.Renderer.ForgetTextures();
        // At ten taps a second this is a minute of play, with a picture after each second.
        for (var second = 0; second < 60; second++)
        {
            game.Tap(times: 10);
            ShowPicture();
        }
        // A bare number, because the parent parses the whole line.
        Console.WriteLine(Environment.WorkingSet);

        void ShowPicture() => canvas.Photograph(game.Engine.Draw()).Dispose();
    }
}
