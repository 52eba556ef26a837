namespace Torvel;

/// <summary>Decides which hits are critical. At a low chance, a run of bad luck ends when a critical hit is due.</summary>
public sealed class CriticalHitRoll
{
    private const int HighestPitiedChance = 20;

    private int hitsWithoutCriticalHit;

    /// <param name="chance">Percent.</param>
    public bool Next(BigInteger chance)
    {
        var critical = Chance.Range(0, 101) <= chance || IsDue(chance);
        hitsWithoutCriticalHit = critical ? 0 : hitsWithoutCriticalHit + 1;
        return critical;
    }

    private bool IsDue(BigInteger chance) =>
        chance > 0 && chance <= HighestPitiedChance && hitsWithoutCriticalHit >= 100 / chance;
}
