namespace Torvel;

/// <summary>
/// The full health of bosses, ghosts and mega-bosses, before the dragons weaken them. The brackets are part of each
/// rule, since they decide the rounding.
/// </summary>
public static class HealthRules
{
    /// <summary>Grows with each boss of a stretch, and starts over once the mega-boss has had his turn.</summary>
    public static BigInteger OfBoss(
        BalanceData table,
        int monstersLevel,
        int bossLevel,
        int hardening,
        float kingdomFactor
    )
    {
        var health = table.GetMonsterHealth(monstersLevel) * table.BossHealthMultiplier;
        var growth = table.BossHealthIncrementMultiplier * ((bossLevel - 1) % table.MegaBossRushInterval) + 1;
        var factor =
            table.GlobalMonstersHealthMultiplier * (HardeningFactor(table, hardening) * (kingdomFactor * growth));
        return Utils.MultiplyBigIntegerByFloat(health, factor);
    }

    /// <summary>He is a ghost while he has more than one life.</summary>
    public static BigInteger OfMegaBoss(
        BalanceData table,
        int monstersLevel,
        int lives,
        int hardening,
        float kingdomFactor
    )
    {
        var multiplier = lives > 1 ? table.MegaBossGhostHealthMultiplier : table.MegaBossHealthMultiplier;
        var health = table.GetMonsterHealth(monstersLevel) * multiplier;
        var factor = kingdomFactor * HardeningFactor(table, hardening) * table.GlobalMonstersHealthMultiplier;
        return Utils.MultiplyBigIntegerByFloat(health, factor);
    }

    /// <summary>What hardening does to the health of every foe, monsters included.</summary>
    public static float HardeningFactor(BalanceData table, int hardening) =>
        hardening * table.MonstersHealthIncrementMultiplierOverTime + 1;
}
