namespace Torvel.Audio;

/// <summary>A value that changes over time: a pitch, a filter's frequency, a level. A plain number is a curve that stays.</summary>
public readonly struct Curve(Func<double, double> at)
{
    /// <summary>The value at a moment.</summary>
    public double At(double seconds) => at(seconds);

    public static implicit operator Curve(double value) => new(_ => value);

    /// <summary>From one value to another by equal ratios, as the ear hears pitch; then it stays.</summary>
    public static Curve Glide(double from, double to, double seconds) =>
        new(t => from * Math.Pow(to / from, Math.Clamp(t / seconds, 0, 1)));

    /// <summary>Straight lines between points; before the first and after the last the value stays.</summary>
    public static Curve Line(params (double Time, double Value)[] points) =>
        new(t =>
        {
            if (t <= points[0].Time)
                return points[0].Value;
            for (var i = 1; i < points.Length; i++)
            {
                var (from, to) = (points[i - 1], points[i]);
                if (t < to.Time)
                    return from.Value + (to.Value - from.Value) * (t - from.Time) / (to.Time - from.Time);
            }
            return points[^1].Value;
        });

    /// <summary>Swings around 1; multiply a pitch or a level with it.</summary>
    public static Curve Wobble(double hz, double depth, double delay = 0) =>
        new(t => 1 + depth * Math.Clamp((t - delay) / .2, 0, 1) * Math.Sin(Math.Tau * hz * t));

    public static Curve operator *(Curve a, Curve b) => new(t => a.At(t) * b.At(t));
}
