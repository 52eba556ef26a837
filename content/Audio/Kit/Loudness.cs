/*
 * Weighs each channel with two filters, adds up the channels' squared samples and averages them
 * over sliding windows. OfEffect takes the strongest window, while OfMusic averages the windows
 * that pass two gates. Averages are taken on power and only then turned into LUFS.
 */
namespace Torvel.Audio;

/// <summary>Loudness as the ear weighs it (ITU-R BS.1770), in LUFS.</summary>
public static class Loudness
{
    /// <summary>The loudest tenth of a second: how loud a short sound seems.</summary>
    public static double OfEffect(Wave wave) => ToLufs(Windows([wave], .1, .01).Max());

    /// <summary>The whole piece, pauses left out: how loud music seems beside other music.</summary>
    public static double OfMusic(params Wave[] channels)
    {
        // ToList keeps the lazy windows from being filtered and summed again by the second pass.
        // At least one window must lie above -70, since Average throws on an empty list.
        var windows = Windows(channels, .4, .1).Where(power => ToLufs(power) > -70).ToList();
        var gate = ToLufs(windows.Average()) - 10;
        return ToLufs(windows.Where(power => ToLufs(power) > gate).Average());
    }

    /// <summary>
    /// The tiny addend keeps silence finite, at about -120.7.
    /// </summary>
    private static double ToLufs(double power) => -.691 + 10 * Math.Log10(power + 1e-12);

    private static IEnumerable<double> Windows(Wave[] channels, double seconds, double step)
    {
        var (length, hop) = (Wave.Count(seconds), Wave.Count(step));
        var sums = new double[channels.Max(wave => wave.Samples.Length) + length + 1];
        foreach (var weighted in channels.Select(Weigh))
            for (var i = 0; i < weighted.Length; i++)
                sums[i + 1] += weighted[i] * weighted[i];
        for (var i = 1; i < sums.Length; i++)
            sums[i] += sums[i - 1];
        // Windows start only where they fit whole, yet a wave shorter than one still gets a single
        // window padded with silence: 2,205 samples in a window of 4,410 are divided by 4,410, so
        // a steady tone reads about 3 dB lower.
        var last = Math.Max(1, sums.Length - 2 * length);
        for (var i = 0; i < last; i += hop)
            yield return (sums[i + length] - sums[i]) / length;
    }

    private static double[] Weigh(Wave wave)
    {
        var k = Math.Tan(Math.PI * 1681.974450955533 / Wave.Rate);
        var (q, high, middle) = (
            .7071752369554196,
            Math.Pow(10, 3.999843853973347 / 20),
            Math.Pow(10, 3.999843853973347 / 20 * .4996667741545416)
        );
        // TwoPole writes in place, so it gets a copy and the wave stays unchanged.
        var samples = (double[])wave.Samples.Clone();
        TwoPole(
            samples,
            high + middle * k / q + k * k,
            2 * (k * k - high),
            high - middle * k / q + k * k,
            1 + k / q + k * k,
            2 * (k * k - 1),
            1 - k / q + k * k
        );
        k = Math.Tan(Math.PI * 38.13547087602444 / Wave.Rate);
        q = .5003270373238773;
        var a0 = 1 + k / q + k * k;
        TwoPole(samples, a0, -2 * a0, a0, a0, 2 * (k * k - 1), 1 - k / q + k * k);
        return samples;
    }

    /// <summary>In place: a channel of a theme takes 60 MB.</summary>
    private static void TwoPole(double[] samples, double b0, double b1, double b2, double a0, double a1, double a2)
    {
        double x1 = 0,
            x2 = 0,
            y1 = 0,
            y2 = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            var y = (b0 * samples[i] + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2) / a0;
            (x2, x1, y2, y1) = (x1, samples[i], y1, y);
            samples[i] = y;
        }
    }
}
