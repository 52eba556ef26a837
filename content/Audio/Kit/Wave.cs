namespace Torvel.Audio;

/// <summary>
/// A mono sound at 44,100 samples a second. Nothing changes a wave: each operation returns a new one.
/// <c>a + b</c> sounds both together, <c>a.To(0.5)</c> is half as strong, <c>a.At(0.2)</c> starts 0.2 s later.
/// </summary>
public sealed class Wave(double[] samples)
{
    /// <summary>Samples a second.</summary>
    public const int Rate = 44_100;

    /// <summary>Full scale is -1 to 1.</summary>
    public double[] Samples => samples;

    /// <summary>How long it lasts.</summary>
    public double Seconds => samples.Length / (double)Rate;

    /// <summary>The largest sample, without its sign.</summary>
    public double Peak => samples.Length == 0 ? 0 : samples.Max(Math.Abs);

    /// <summary>The samples in so many seconds.</summary>
    public static int Count(double seconds) => (int)Math.Round(seconds * Rate);

    /// <summary>A wave from its value at each moment, asked in order.</summary>
    public static Wave Make(double seconds, Func<double, double> valueAt)
    {
        var made = new double[Count(seconds)];
        for (var i = 0; i < made.Length; i++)
            made[i] = valueAt(i / (double)Rate);
        return new Wave(made);
    }

    /// <summary>Both at once.</summary>
    public static Wave operator +(Wave a, Wave b)
    {
        var (longer, shorter) = a.Samples.Length >= b.Samples.Length ? (a, b) : (b, a);
        var sum = (double[])longer.Samples.Clone();
        for (var i = 0; i < shorter.Samples.Length; i++)
            sum[i] += shorter.Samples[i];
        return new Wave(sum);
    }

    /// <summary>Louder or softer.</summary>
    public static Wave operator *(Wave wave, double gain) => new(Array.ConvertAll(wave.Samples, x => x * gain));

    /// <summary>
    /// Scales the wave so that its strongest hundredth of a second has the power of a sine with this peak.
    /// So the layers of a sound can be weighed against each other, whether they are tones or noise.
    /// </summary>
    public Wave To(double strength) => this * (strength / (Strength() + 1e-9));

    /// <summary>The same sound, starting so much later.</summary>
    public Wave At(double seconds)
    {
        var later = new double[Count(seconds) + samples.Length];
        samples.CopyTo(later, later.Length - samples.Length);
        return new Wave(later);
    }

    /// <summary>Multiplies the sound with a level over time.</summary>
    public Wave Shape(Curve level) => Map((x, t) => x * level.At(t));

    /// <summary>A strike: up within <paramref name="attack"/>, then down by 60 dB within <paramref name="seconds"/>.</summary>
    public Wave Hit(double seconds, double attack = .001) =>
        Shape(new Curve(t => Math.Min(1, t / attack) * Math.Exp(-6.9 * Math.Max(0, t - attack) / seconds)));

    /// <summary>A breath: up to the given moment, softly down to the end.</summary>
    public Wave Swell(double top)
    {
        var end = Seconds;
        return Shape(
            new Curve(t =>
                t < top ? Math.Sin(Math.PI / 2 * t / top) : .5 + .5 * Math.Cos(Math.PI * (t - top) / (end - top))
            )
        );
    }

    /// <summary>Softens start and end, so that neither clicks.</summary>
    public Wave Fade(double start, double end)
    {
        var seconds = Seconds;
        return Shape(new Curve(t => Math.Clamp(Math.Min(start > 0 ? t / start : 1, (seconds - t) / end), 0, 1)));
    }

    /// <summary>No more than the first seconds.</summary>
    public Wave Cut(double seconds) => new(samples[..Math.Min(samples.Length, Count(seconds))]);

    /// <summary>Leaves out silence at the start and what can no longer be heard at the end.</summary>
    public Wave Trim()
    {
        var threshold = Peak * .0007;
        var start = Array.FindIndex(samples, x => Math.Abs(x) > threshold);
        var end = Array.FindLastIndex(samples, x => Math.Abs(x) > threshold);
        return new Wave(samples[start..(end + 1)]).Fade(.0005, Math.Min(.02, Seconds / 5));
    }

    /// <summary>Exactly this long; what rings on past the end sounds at the beginning, so the loop has no seam.</summary>
    public Wave Loop(double seconds)
    {
        var loop = new double[Count(seconds)];
        for (var i = 0; i < samples.Length; i++)
            loop[i % loop.Length] += samples[i];
        return new Wave(loop);
    }

    /// <summary>Keeps what lies below a frequency.</summary>
    public Wave LowPass(Curve hz, double q = .707) => Filter.Run(this, hz, q, (low, _, _) => low);

    /// <summary>Keeps what lies above a frequency.</summary>
    public Wave HighPass(Curve hz, double q = .707) => Filter.Run(this, hz, q, (_, _, high) => high);

    /// <summary>Keeps what lies around a frequency; a higher q is narrower.</summary>
    public Wave BandPass(Curve hz, double q = 1) => Filter.Run(this, hz, q, (_, band, _) => band);

    /// <summary>Soft saturation: rounds the peaks off and adds warmth; 1 is hardly audible, 4 is rough.</summary>
    public Wave Drive(double amount)
    {
        var top = Peak + 1e-9;
        return new Wave(Array.ConvertAll(samples, x => Math.Tanh(amount * x / top) / Math.Tanh(amount) * top));
    }

    /// <summary>Adds a room around the sound; the wave grows by the room's echo.</summary>
    public Wave Room(double seconds, double level, double dampingHz = 5000)
    {
        var longer = this + new Wave(new double[samples.Length + Count(seconds)]);
        var (left, _) = new Reverb(seconds, dampingHz).Run(longer, longer);
        return longer + left * level;
    }

    private double Strength()
    {
        var window = Count(.01);
        double power = 0,
            most = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            power += samples[i] * samples[i] - (i < window ? 0 : samples[i - window] * samples[i - window]);
            most = Math.Max(most, power);
        }
        return Math.Sqrt(2 * most / window);
    }

    private Wave Map(Func<double, double, double> change)
    {
        var mapped = new double[samples.Length];
        for (var i = 0; i < mapped.Length; i++)
            mapped[i] = change(samples[i], i / (double)Rate);
        return new Wave(mapped);
    }
}
