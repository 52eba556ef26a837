namespace Torvel.Playtest;

internal static class MeasureVerb
{
    private const int Width = 560;
    private const int Height = 994;

    public static Command Create()
    {
        var verb = new Command(
            "measure",
            "Measures time and memory. The limits are those of a Release build on an idle computer."
        );
        verb.SetAction(_ => Measure());
        return verb;
    }

    private static int Measure()
    {
        var figures = new Figures();
        var window = new NoWindow { SurfaceSize = new Vector2(Width, Height) };
        using var canvas = OffscreenCanvas.WithOpenGl(Width, Height) ?? OffscreenCanvas.InSoftware(Width, Height);
        Console.WriteLine($"Measuring the engine, drawn by {canvas.Renderer.Name}");
        EngineLoad.Measure(figures, canvas, window);

        figures.Print();
        return figures.AreWithinLimits ? 0 : 1;
    }
}
