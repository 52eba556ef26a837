/*
 * Times the steps of the real game in a quiet fight and then in an overfull one, which is also
 * drawn on the caller's canvas. Each fight launches its own GameDriver from a prepared save and
 * disposes it before the next begins. The state of a fight is kept up between the timed runs, so
 * that work stays out of the figures, while the touches it queues are handled inside the timed
 * step.
 */
namespace Torvel.Playtest;

/// <summary>The real game on a quiet road, and with everything that it has at once.</summary>
internal static class FightLoad
{
    private const int Steps = 6000;

    public static void Measure(Figures figures, OffscreenCanvas canvas, NoWindow window)
    {
        MeasureQuiet(figures);
        MeasureHeavy(figures, canvas, window);
    }

    private static void MeasureQuiet(Figures figures)
    {
        using var game = Start(
            new NoWindow(),
            save =>
            {
                StartingSaves.SeenAllTutorials(save);
                NeverEnding(save);
            }
        );
        var step = Timing.Of(Steps, () => game.Step(), between: () => TapNowAndThen(game, everyFrames: 15));
        figures.Add("quiet fight: step, median", step.MedianMs, "ms", atMost: 0.1);
    }

    private static void MeasureHeavy(Figures figures, OffscreenCanvas canvas, NoWindow window)
    {
        using var game = Start(window, HeavyFight.Prepare);
        // The constructor plays on until the boss rushes, and relies on the save made by
        // HeavyFight.Prepare, so the two belong together.
        var fight = new HeavyFight(game);
        var step = Timing.Of(Steps, () => game.Step(), between: fight.KeepUp);
        figures.Add("heavy fight: step, median", step.MedianMs, "ms", atMost: 0.5);
        // Of 6,000 sorted times this is the one at index 5,994, so the five slowest steps don't
        // count.
        figures.Add("heavy fight: step, 99.9 %", step.WorstOfThousandMs, "ms", atMost: 4);
        figures.Add("heavy fight: allocated in a step", step.MeanBytes, "bytes", atMost: 2048);

        // Now the step is the untimed part. KeepUp still has to come before it, because the step
        // takes the queued touches.
        var drawing = Timing.Of(
            200,
            () => canvas.Renderer.Draw(game.Engine.Draw()),
            between: () =>
            {
                canvas.Finish();
                fight.KeepUp();
                game.Step();
            }
        );
        figures.Add("heavy fight: drawing, median", drawing.MedianMs, "ms", atMost: 1);
        // Without a limit this row and the next two only inform and can't fail the run.
        figures.Add("heavy fight: draw calls", canvas.Renderer.DrawCalls, "");
        figures.Add("heavy fight: monsters", fight.MonstersOnRoad, "");
        figures.Add("heavy fight: projectiles", fight.ProjectilesInFlight, "");
        canvas.Renderer.ForgetTextures();
    }

    /// <summary>
    /// The game comes back already launched, and the caller has to dispose it.
    /// </summary>
    private static GameDriver Start(NoWindow window, Action<SaveContainer> prepare)
    {
        var game = new GameDriver(new GameSetup { Platform = window });
        game.Launch(prepare);
        return game;
    }

    /// <summary>No boss comes, whose window would stop the fight.</summary>
    private static void NeverEnding(SaveContainer save) => save.activeObjectiveTargetValue = int.MaxValue;

    /// <summary>The measured step takes the touch.</summary>
    private static void TapNowAndThen(GameDriver game, int everyFrames)
    {
        if (Time.Frame % everyFrames == 0)
            game.QueueTap();
    }
}
