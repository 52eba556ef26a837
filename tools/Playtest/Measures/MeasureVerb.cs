/*
 * Defines the command that runs the measurements one after another, all adding to one Figures. The
 * table is printed once at the end, and the exit code is 0 when every limit is kept and 1
 * otherwise, so a calling script can act on it.
 */
namespace Torvel.Playtest;

internal static class MeasureVerb
{
    public static Command Create()
    {
        var verb = new Command(
            "measure",
            "Measures time and memory. The limits are those of a Release build on an idle computer."
        );
        // StartUp runs this program again with the words "measure start", so its verb has to stay
        // below this one.
        verb.Add(StartUp.ChildVerb());
        verb.SetAction(_ => Measure());
        return verb;
    }

    private static int Measure()
    {
        var figures = new Figures();
        MeasureSteps(figures);
        Console.WriteLine("Measuring the screens");
        ScreenLoad.Measure(figures, "small set", Studio.UsualWidth, mostMegabytes: 40);
        ScreenLoad.Measure(figures, "large set", width: 1280, mostMegabytes: 150);
        Console.WriteLine("Measuring the start");
        StartUp.Measure(figures);

        figures.Print();
        return figures.AreWithinLimits ? 0 : 1;
    }

    /// <summary>
    /// The engine and the fights share one canvas, which is disposed here before ScreenLoad opens
    /// its own.
    /// </summary>
    private static void MeasureSteps(Figures figures)
    {
        var window = new NoWindow { SurfaceSize = Studio.SurfaceOf(Studio.UsualWidth) };
        using var canvas = Studio.OpenCanvas(window);
        Console.WriteLine($"Measuring the engine, drawn by {canvas.Renderer.Name}");
        EngineLoad.Measure(figures, canvas, window);
        Console.WriteLine("Measuring the fights");
        FightLoad.Measure(figures, canvas, window);
    }
}
