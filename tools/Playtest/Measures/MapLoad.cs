/*
 * Opens the map in a launched game, scrolls it, and records the longest single frame of each,
 * because loading shows as one slow frame that a median would hide.
 */
using System.Diagnostics;

namespace Torvel.Playtest;

/// <summary>The map, whose lands are loaded as they come into view.</summary>
internal static class MapLoad
{
    public static void Measure(Figures figures, OffscreenCanvas canvas, NoWindow window)
    {
        using var game = new GameDriver(new GameSetup { Platform = window });
        game.Launch(StartingSaves.Middle);
        // The result is dropped: these frames only keep the work that follows a launch out of the
        // first figure.
        LongestFrame(frames: 30);

        game.Find<UITopBar>().MapButton.Item.SimulateClick();
        figures.Add("map: longest frame of the first opening", LongestFrame(frames: 30), "ms", atMost: 50);
        game.Wheel(Vector2.Zero, notches: -30);
        figures.Add("map: longest frame while scrolling", LongestFrame(frames: 60), "ms", atMost: 50);
        canvas.Renderer.ForgetTextures();

        double LongestFrame(int frames) => Enumerable.Range(0, frames).Max(_ => Frame());

        double Frame()
        {
            // Drawing left over from the frame before is finished before the clock starts.
            canvas.Finish();
            var start = Stopwatch.GetTimestamp();
            game.Step();
            canvas.Renderer.Draw(game.Engine.Draw());
            return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
    }
}
