namespace Torvel.Audio;

/// <summary>What a look at numbers can tell about a sound that nobody has heard yet.</summary>
public static class Measure
{
    /// <summary>A level in dB below full scale.</summary>
    public static double Decibels(double level) => 20 * Math.Log10(Math.Abs(level) + 1e-9);

    /// <summary>Faults that no sound may have, whatever it is like.</summary>
    public static IEnumerable<string> Complaints(Wave wave, bool loops)
    {
        var samples = wave.Samples;
        if (wave.Peak > .9)
            yield return $"peak {Decibels(wave.Peak):F1} dB leaves no room";
        if (Math.Abs(samples.Average()) > .001)
            yield return "is not centred on zero";
        if (loops)
        {
            double[] seam = [.. samples[^500..], .. samples[..500]];
            var steps = seam.Zip(seam.Skip(1), (a, b) => Math.Abs(b - a)).ToList();
            if (steps[499] > .001 + 1.5 * steps.Where((_, i) => i != 499).Max())
                yield return "clicks where the loop starts over";
        }
        else
        {
            if (Onset(wave) > .01)
                yield return $"starts after {Onset(wave) * 1000:F0} ms";
            if (Math.Max(Math.Abs(samples[0]), Math.Abs(samples[^1])) > .003)
                yield return "clicks at its start or end";
        }
    }

    /// <summary>Seconds until the sound is there: within 20 dB of its strongest moment.</summary>
    public static double Onset(Wave wave)
    {
        var window = Wave.Count(.003);
        var powers = wave.Samples.Chunk(window).Select(part => part.Sum(x => x * x) / window).ToArray();
        return Array.FindIndex(powers, power => power > powers.Max() * .01) * .003;
    }

    /// <summary>How many dB a laptop or phone, which plays little below 300 Hz, takes away from the sound.</summary>
    public static double LostOnSmallSpeaker(Wave wave) =>
        Loudness.OfEffect(wave) - Loudness.OfEffect(wave.HighPass(300).HighPass(300));

    /// <summary>The frequency with half of the power below it: 200 is a thud, 1,000 a voice, 4,000 a hiss or a clink.</summary>
    public static double Middle(Wave wave)
    {
        const int Window = 4096;
        var powers = new double[Window / 2];
        for (var start = 0; start < wave.Samples.Length; start += Window)
        {
            var data = new System.Numerics.Complex[Window];
            for (var i = 0; i < Window && start + i < wave.Samples.Length; i++)
                data[i] = wave.Samples[start + i];
            Fourier.Transform(data);
            for (var i = 0; i < powers.Length; i++)
                powers[i] += Math.Pow(data[i].Magnitude, 2);
        }
        var (half, bin) = (powers.Sum() / 2, 0);
        for (; half > 0; bin++)
            half -= powers[bin];
        return (bin - .5) * Wave.Rate / Window;
    }
}
