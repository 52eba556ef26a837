using System.Numerics;

namespace Torvel.Audio;

/// <summary>
/// The sources that every sound is built from. Chance comes from one dice per sound, seeded with the sound's name:
/// each build gives the same files, and a change to one sound leaves the others alone.
/// </summary>
public partial class Synth(string name)
{
    private readonly Random dice = new(name.Aggregate(17, (seed, letter) => unchecked(seed * 31 + letter)));

    /// <summary>A throw of this sound's dice.</summary>
    public double Chance(double from, double to) => from + dice.NextDouble() * (to - from);

    /// <summary>A pure tone.</summary>
    public static Wave Sine(double seconds, Curve hz)
    {
        var phase = 0.0;
        return Wave.Make(seconds, t => Math.Sin(Math.Tau * (phase += hz.At(t) / Wave.Rate)));
    }

    /// <summary>A bright buzz with all overtones, free of the false tones that a plain ramp makes.</summary>
    public static Wave Saw(double seconds, Curve hz, double startPhase = 0)
    {
        var phase = startPhase;
        return Wave.Make(
            seconds,
            t =>
            {
                var step = hz.At(t) / Wave.Rate;
                phase += phase + step < 1 ? step : step - 1;
                return 2 * phase - 1 - SmoothedJump(phase, step);
            }
        );
    }

    /// <summary>A hollow buzz; a narrow pulse (width .1) is thin and nasal, a wide one (.5) sounds like a clarinet.</summary>
    public static Wave Pulse(double seconds, Curve hz, double width = .5)
    {
        var phase = 0.0;
        return Wave.Make(
            seconds,
            t =>
            {
                var step = hz.At(t) / Wave.Rate;
                phase += phase + step < 1 ? step : step - 1;
                var sinceFall = phase < width ? phase + 1 - width : phase - width;
                return (phase < width ? 1 : -1)
                    + SmoothedJump(phase, step)
                    - SmoothedJump(sinceFall, step)
                    + 1
                    - 2 * width;
            }
        );
    }

    /// <summary>A hiss of all frequencies.</summary>
    public Wave Noise(double seconds) => Wave.Make(seconds, _ => dice.NextDouble() * 2 - 1);

    /// <summary>A short blow of noise around a frequency: what flesh, wood, earth and dust have in common when they are hit.</summary>
    public Wave Burst(double hz, double seconds, double q = .8) => Noise(seconds).BandPass(hz, q).Hit(seconds);

    /// <summary>Air that moves: noise around a gliding frequency, swelling up to the given moment.</summary>
    public Wave Whoosh(double seconds, double top, Curve hz, double q = 1.2) =>
        Noise(seconds).BandPass(hz, q).Swell(top);

    /// <summary>
    /// The body of a blow: a tone that drops within a few hundredths of a second to where it dies away.
    /// Starts above four times the end sound like a toy laser.
    /// </summary>
    public static Wave Thump(double fromHz, double toHz, double seconds)
    {
        var drop = .006 + seconds * .04;
        return Sine(seconds, new Curve(t => toHz + (fromHz - toHz) * Math.Exp(-t / drop))).Hit(seconds, .001);
    }

    /// <summary>Something hard that is struck and rings: each of the material's tones dies away in its own time.</summary>
    public Wave Ring(double hz, Material material, double seconds)
    {
        var ring = new double[Wave.Count(seconds)];
        foreach (var (ratio, level, length) in material.Tones)
        {
            var tone = hz * ratio * Chance(.998, 1.002);
            if (tone > 18_000)
                continue;
            var turn = Complex.FromPolarCoordinates(
                Math.Exp(-6.9 / (length * seconds * Wave.Rate)),
                Math.Tau * tone / Wave.Rate
            );
            var swing = new Complex(level, 0);
            for (var i = 0; i < ring.Length; i++, swing *= turn)
                ring[i] += swing.Imaginary;
        }
        return new Wave(ring).Fade(.0005, .005);
    }

    /// <summary>
    /// A plucked string: a burst of noise runs round a delay line and loses its brightness with every round.
    /// It would be silent after <paramref name="ring"/> seconds.
    /// </summary>
    public Wave Pluck(double hz, double seconds, double ring, double brightness = .5, double pickAt = .18)
    {
        var period = Wave.Rate / hz;
        var softness = .5 - .42 * brightness;
        var length = (int)(period - softness - .2);
        var tune = period - softness - length;
        var allPass = (1 - tune) / (1 + tune);
        var loss = Math.Pow(10, -3 * period / (Wave.Rate * ring));

        var burst = Noise((length + 2.0) / Wave.Rate).LowPass(600 + 9000 * brightness * brightness).Samples;
        var line = new double[length];
        var middle = burst.Take(length).Average();
        var pick = (int)(length * pickAt);
        for (var i = 0; i < length; i++)
            line[i] = burst[i] - middle - (burst[(i + length - pick) % length] - middle) * .9;

        var output = new double[Wave.Count(seconds)];
        double last = 0,
            tuned = 0,
            lastDulled = 0;
        for (var i = 0; i < output.Length; i++)
        {
            var now = line[i % length];
            output[i] = now;
            var dulled = ((1 - softness) * now + softness * last) * loss;
            last = now;
            tuned = allPass * (dulled - tuned) + lastDulled;
            lastDulled = dulled;
            line[i % length] = tuned;
        }
        return new Wave(output).Fade(.001, .02);
    }

    /// <summary>A bubble of air in a liquid: a short tone that rises as the bubble nears the surface.</summary>
    public static Wave Bubble(double hz, double rise = .6)
    {
        var seconds = Math.Clamp(60 / hz, .03, .3);
        return Sine(seconds, Curve.Line((0, hz), (seconds, hz * (1 + rise)))).Hit(seconds, .003);
    }

    /// <summary>Many small sounds at uneven intervals; each is made from the share of the time that has passed.</summary>
    public Wave Scatter(double seconds, double perSecond, Func<double, Wave> grain)
    {
        var all = new double[Wave.Count(seconds) + Wave.Rate];
        for (var t = 0.0; t < seconds; t += Chance(.25, 1.75) / perSecond)
        {
            var samples = grain(t / seconds).Samples;
            for (int i = 0, at = Wave.Count(t); i < samples.Length && at < all.Length; i++, at++)
                all[at] += samples[i];
        }
        return new Wave(all);
    }

    private static double SmoothedJump(double phase, double step)
    {
        if (phase < step)
        {
            var x = phase / step;
            return x + x - x * x - 1;
        }
        if (phase > 1 - step)
        {
            var x = (phase - 1) / step;
            return x * x + x + x + 1;
        }
        return 0;
    }
}
