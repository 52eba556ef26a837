namespace Torvel.Art;

/// <summary>Random numbers that give the same picture on every run and machine. Each picture makes its own.</summary>
public sealed class Chance(int seed)
{
    private uint state = (uint)seed * 2654435761 | 1;

    /// <summary>A number from 0 up to 1.</summary>
    public float Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (state >> 8) / 16777216f;
    }

    /// <summary>A number from 0 up to <paramref name="most"/>.</summary>
    public float To(float most) => Next() * most;

    /// <summary>A number from <paramref name="least"/> up to <paramref name="most"/>.</summary>
    public float Between(float least, float most) => least + To(most - least);
}
