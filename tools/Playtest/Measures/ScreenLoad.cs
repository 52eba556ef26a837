using System.Diagnostics;

namespace Torvel.Playtest;

/// <summary>The frames in which a screen's pictures are loaded or the game saves, and the memory that pictures take.</summary>
internal sealed class ScreenLoad(GameDriver game, OffscreenCanvas canvas)
{
    private const double LongestFrameMs = 50;

    public static void Measure(Figures figures, string set, int width, double mostMegabytes)
    {
        var window = new NoWindow { SurfaceSize = Studio.SurfaceOf(width) };
        using var canvas = Studio.OpenCanvas(window);
        using var game = new GameDriver(new GameSetup { Platform = window });
        game.Launch(StartingSaves.Outmatched);
        var load = new ScreenLoad(game, canvas);
        load.Warm();

        var gameplay = game.Find<GameplayManager>();
        foreach (var section in game.Gui!.SectionsDictionary.Keys)
        {
            figures.Add(
                $"{set}: longest frame, opening {section}",
                load.LongestFrame(() => load.Open(section)),
                "ms",
                LongestFrameMs
            );
            if (section == SectionTypes.Map)
                figures.Add(
                    $"{set}: longest frame, scrolling the map",
                    load.LongestFrame(() => game.Wheel(Vector2.Zero, notches: -30)),
                    "ms",
                    LongestFrameMs
                );
            gameplay.ChangeGUISection(null);
        }

        figures.Add(
            $"{set}: longest frame, saving",
            load.LongestFrame(() => Root.Save(critical: true)),
            "ms",
            LongestFrameMs
        );
        figures.Add($"{set}: most pictures held on the road", load.MostBytesOnRoad(window) / 1e6, "MB", mostMegabytes);
    }

    /// <summary>The map shows the hero's lands, and can be scrolled, only when its button has opened it.</summary>
    private void Open(SectionTypes section)
    {
        if (section == SectionTypes.Map)
            game.Gui!.TopBar.MapButton.Item.SimulateClick();
        else
            game.Find<GameplayManager>().ChangeGUISection(section);
    }

    /// <summary>A player is on the road for a while before he opens anything.</summary>
    private void Warm()
    {
        for (var second = 0; second < 3; second++)
            LongestFrame(() => game.Tap());
    }

    private double LongestFrame(Action first) => Math.Max(Frame(first), Enumerable.Range(0, 40).Max(_ => Frame()));

    /// <summary>Without the time of filling the pixels, which is a graphics card's.</summary>
    private double Frame(Action? before = null)
    {
        canvas.Finish();
        var start = Stopwatch.GetTimestamp();
        before?.Invoke();
        game.Step();
        canvas.Renderer.Draw(game.Engine.Draw());
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>Ten minutes of fights with all dragons, on one stretch of the road.</summary>
    private long MostBytesOnRoad(NoWindow window)
    {
        game.Restart();
        var held = new HashSet<Texture>();
        var (freed, most) = (window.FreedTextures.Count, 0L);
        for (var tap = 0; tap < 6000; tap++)
        {
            if (game.Gui is { TopGUIOverlay.IsIdle: false } && game.Pressable() is [.., var button])
                game.Press(button);
            game.Tap();
            var drawn = game.Draw();
            held.ExceptWith(window.FreedTextures.Skip(freed));
            held.UnionWith(drawn.Select(item => item.Texture));
            freed = window.FreedTextures.Count;
            most = Math.Max(most, held.Sum(Renderer.BytesFor));
        }

        return most;
    }
}
