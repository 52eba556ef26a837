/*
 * Draws one pixel column at a time: each of the 640 columns covers its share of the samples, shown
 * above as their swing and below as the spectrum around their middle. FrequencyAt ties rows to
 * frequencies for both the spectrum and the grid, so the lines stay true if the scale changes. The
 * grid and the name come last, as they lie over the picture.
 */
using System.Numerics;
using Torvel.Art;
using Torvel.Audio;

namespace Torvel.Builder;

/// <summary>
/// A sound to look at, scaled to its peak: the waveform above, below it the frequencies from 40 Hz up to 20 kHz, 80 dB
/// deep. Lines mark 100 Hz, 1 kHz, 10 kHz and every tenth of a second, or every second in long sounds.
/// </summary>
internal static class Spectrogram
{
    private const int Width = 640;
    private const int Height = 380;
    private const int WaveHeight = 90;
    private const int Window = 2048;
    private const double LowestHz = 40;
    private const double HighestHz = 20_000;
    private const double DepthInDecibels = 80;

    public static Raster Draw(string name, Wave wave)
    {
        var samples = (wave * (1 / wave.Peak)).Samples;
        return new Raster(Width, Height).Paint(canvas =>
        {
            canvas.Clear(new SKColor(0xFF141820));
            for (var x = 0; x < Width; x++)
            {
                // The product is taken as a long, because 639 times the length leaves the range of
                // an int from about 3.4 million samples.
                var start = (int)((long)x * samples.Length / Width);
                var end = (int)((x + 1L) * samples.Length / Width);
                // With fewer samples than columns, start and end can be equal; the slice then
                // still holds one sample, which Max and Min need.
                DrawSwing(canvas, x, samples[start..Math.Max(end, start + 1)]);
                DrawFrequencies(canvas, x, Spectrum(samples, (start + end) / 2));
            }
            DrawGrid(canvas, wave.Seconds);
            Text.Draw(canvas, name, Width - 8, 14, 16, anchor: 1, ink: 0);
        });
    }

    private static void DrawSwing(SKCanvas canvas, int x, double[] samples)
    {
        using var paint = Paints.Fill(new SKColor(0xFF5AC8FA));
        var (top, bottom) = ((1 - samples.Max()) * WaveHeight / 2, (1 - samples.Min()) * WaveHeight / 2);
        canvas.DrawRect(x, (float)top, 1, (float)(bottom - top) + 1, paint);
    }

    private static void DrawFrequencies(SKCanvas canvas, int x, double[] levels)
    {
        // Wave.Rate has to be above 40 kHz, or the top row's bin falls outside the 1024 levels.
        static int BinAt(int y) => (int)(FrequencyAt(y) * Window / Wave.Rate);

        using var paint = new SKPaint();
        for (var y = WaveHeight; y < Height; y++)
        {
            // A row takes the loudest bin between its lower neighbour's and its own, so a narrow
            // tone isn't lost where a row spans several bins; low rows may share one.
            var level = levels[BinAt(y + 1)..(BinAt(y) + 1)].Max();
            paint.Color = Heat(1 + Measure.Decibels(level) / DepthInDecibels);
            canvas.DrawRect(x, y, 1, 1, paint);
        }
    }

    private static void DrawGrid(SKCanvas canvas, double seconds)
    {
        using var paint = Paints.Fill(SKColors.White.WithAlpha(60));
        var step = seconds > 8 ? 1 : .1;
        for (var time = step; time < seconds; time += step)
            canvas.DrawRect((int)(time / seconds * Width), 0, 1, Height, paint);
        foreach (var hz in new[] { 100, 1000, 10_000 })
            canvas.DrawRect(0, Enumerable.Range(0, Height).First(y => FrequencyAt(y) <= hz), Width, 1, paint);
    }

    /// <summary>
    /// Row 380 would be 40 Hz and row 90 is 20 kHz; each row up is about 2.2 % higher.
    /// </summary>
    private static double FrequencyAt(int y) =>
        LowestHz * Math.Pow(HighestHz / LowestHz, (double)(Height - y) / (Height - WaveHeight));

    // From black over blue and red to white.
    private static SKColor Heat(double level)
    {
        static byte Channel(double share) => (byte)(255 * Math.Clamp(share, 0, 1));

        // Blue climbs to .72 at level .45, is gone from .8 to .9, and returns to .8 at level 1,
        // where red and green are full.
        var blue = level < .45 ? level * 1.6 : Math.Max(1.6 - level * 2, level * 8 - 7.2);
        return new(Channel(level * 2 - .6), Channel(level * 2.2 - 1.2), Channel(blue));
    }

    private static double[] Spectrum(double[] samples, int middle)
    {
        var data = new Complex[Window];
        for (var i = 0; i < Window; i++)
        {
            // Places before the start or past the end stay 0, so the first and last columns get a
            // full window too.
            var at = middle - Window / 2 + i;
            if (at >= 0 && at < samples.Length)
                data[i] = samples[at] * (.5 - .5 * Math.Cos(Math.Tau * i / Window));
        }
        Fourier.Transform(data);
        // The cosine window halves a tone and a real signal splits it between two mirrored bins,
        // so an unscaled transform gives a quarter of amplitude times Window. The factor undoes
        // that, and the mirrored upper half is dropped.
        return Array.ConvertAll(data[..(Window / 2)], value => value.Magnitude * 4 / Window);
    }
}
