/*
 * Runs each sample through two linked integrators and hands the low, band and high parts to the
 * caller's pick, with which Wave's LowPass, HighPass and BandPass each choose one.
 */
namespace Torvel.Audio;

/// <summary>A two-pole filter whose frequency may move while the sound runs (trapezoidal state-variable form).</summary>
internal static class Filter
{
    public static Wave Run(Wave wave, Curve hz, double q, Func<double, double, double, double> pick)
    {
        const int StepsPerUpdate = 16;
        var output = new double[wave.Samples.Length];
        var damping = 1 / q;
        double g = 0,
            a1 = 0,
            memory1 = 0,
            memory2 = 0;
        for (var i = 0; i < output.Length; i++)
        {
            if (i % StepsPerUpdate == 0)
            {
                // The upper bound, 21,609 Hz, keeps the tangent finite: it runs to infinity at
                // half the sample rate.
                var safe = Math.Clamp(hz.At(i / (double)Wave.Rate), 5, Wave.Rate * .49);
                g = Math.Tan(Math.PI * safe / Wave.Rate);
                a1 = 1 / (1 + g * (g + damping));
            }
            var input = wave.Samples[i];
            var rest = input - memory2;
            var band = a1 * (memory1 + g * rest);
            var low = memory2 + g * band;
            memory1 = 2 * band - memory1;
            memory2 = 2 * low - memory2;
            // Damping brings the band to a gain of 1 at its centre whatever the q, and the three
            // parts add up to the input.
            output[i] = pick(low, damping * band, input - damping * band - low);
        }
        return new Wave(output);
    }
}
