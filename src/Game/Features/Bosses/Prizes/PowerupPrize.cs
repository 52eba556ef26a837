namespace Torvel;

/// <summary>How a powerup that a boss gives enters the game.</summary>
public static class PowerupPrize
{
    /// <summary>Null for those that have no levels.</summary>
    public static UpgradeTypes? UpgradeOf(PowerupTypes powerup) =>
        powerup switch
        {
            PowerupTypes.Lightning => UpgradeTypes.Lightning,
            PowerupTypes.Cannon => UpgradeTypes.Cannon,
            PowerupTypes.Snowball => UpgradeTypes.Snowball,
            PowerupTypes.Poison => UpgradeTypes.Poison,
            PowerupTypes.Fire => UpgradeTypes.Fire,
            _ => null,
        };

    /// <summary>The potion that does the powerup's work, and blocks it while it runs.</summary>
    public static PotionTypes? PotionInPlaceOf(PowerupTypes powerup) =>
        powerup switch
        {
            PowerupTypes.Spear => PotionTypes.SpearIsEquippedFor5Minutes,
            PowerupTypes.Lightning => PotionTypes.SingleLightningStrikesFor3Minutes,
            PowerupTypes.RapidSlash => PotionTypes.EndlessAttackFor1Minute,
            _ => null,
        };

    /// <summary>The levels that it is given for free: so many from the first that would fell the boss at one blow.</summary>
    public static int StartOffset(IReadOnlyList<BigInteger> damages, BigInteger bossHealth, int shift)
    {
        var tooWeak = damages.TakeWhile(damage => damage <= bossHealth).Count();
        return tooWeak == damages.Count ? 0 : Math.Clamp(tooWeak + shift, 0, damages.Count - 1);
    }
}
