namespace Torvel.Engine;

/// <summary>A seeded source of chance: the same seed gives the same draws.</summary>
public sealed class ChanceSource(int seed)
{
    /// <summary>A float holds every whole number up to this one exactly.</summary>
    private const int Steps = 1 << 24;

    private readonly Random random = new(seed);

    /// <summary>A number from 0 to 1, both included.</summary>
    public float Value() => (float)random.Next(Steps + 1) / Steps;

    /// <summary>A number between two ends, both included; they may come in any order.</summary>
    public float Range(float from, float to) =>
        Math.Clamp(from + (to - from) * Value(), MathF.Min(from, to), MathF.Max(from, to));

    /// <summary>Any direction, as an angle in radians.</summary>
    public float Radians() => Range(0, MathF.Tau);

    /// <summary>A whole number from the first up to the second, which is left out; the first when both are equal.</summary>
    public int Range(int from, int before) =>
        from <= before ? random.Next(from, before) : random.Next(before, from) + 1;
}
