namespace Torvel;

/// <summary>The rules of a fight that need nothing but numbers.</summary>
public static class CombatRules
{
    private const int OneSidedTaps = 1000;
    private const float MaxBlastShare = 0.75f;

    /// <summary>Whether the player has long been tapping on one half of the screen alone.</summary>
    public static bool TapsOneSided(int tapsOnThisSide, int tapsOnOtherSide) =>
        tapsOnThisSide >= OneSidedTaps && 0.1f * tapsOnThisSide > tapsOnOtherSide;

    /// <summary>
    /// Counts a hit off, and answers whether none was left: the effect is due, and the caller counts anew.
    /// </summary>
    public static bool IsDue(ref int hitsLeft)
    {
        if (hitsLeft <= 0)
            return true;

        hitsLeft--;
        return false;
    }

    /// <summary>The share of a blast's damage that reaches a body at this horizontal distance.</summary>
    public static float BlastShare(float distance, float radius) =>
        Math.Clamp(1 - MathF.Abs(distance) / radius, 0, MaxBlastShare);

    /// <summary>How far a target moves, at units a second, while something falls from rest down to it.</summary>
    public static float FallLead(float height, float gravity, float targetSpeed) =>
        MathF.Sqrt(2 * MathF.Abs(height) / gravity) * targetSpeed;

    /// <summary>Bottled lightning goes by its victim's health, whatever the hero's strength.</summary>
    public static BigInteger PotionLightningDamage(
        EnemyTypes enemy,
        BigInteger health,
        BigInteger initialHealth,
        int lives
    )
    {
        var damage = enemy switch
        {
            EnemyTypes.StrongMonster => Utils.MultiplyBigIntegerByFloat(initialHealth, 0.5f),
            EnemyTypes.Boss => Utils.MultiplyBigIntegerByFloat(initialHealth, 0.06f),
            EnemyTypes.MegaBoss => Utils.MultiplyBigIntegerByFloat(initialHealth, lives > 1 ? 0.02f : 0.01f),
            _ => health,
        };
        return BigInteger.Max(damage, 1);
    }

    /// <summary>
    /// The smallest skull potion pays for every other boss. After a sure skull a coin is tossed, and a skull won that
    /// way is followed by a miss.
    /// </summary>
    public static (int Skulls, SkullPotionTurn Next) SmallSkullPotion(SkullPotionTurn last, Func<bool> winsToss) =>
        last switch
        {
            SkullPotionTurn.None or SkullPotionTurn.Missed => (1, SkullPotionTurn.Paid),
            SkullPotionTurn.Paid when winsToss() => (1, SkullPotionTurn.PaidByLuck),
            _ => (0, SkullPotionTurn.Missed),
        };

    /// <summary>The fill of a powerup's button, which sweeps towards full from what it shows during a refill.</summary>
    public static float RefillingFill(float shownFill, float secondsLeft) =>
        shownFill + (1 - shownFill) * 0.75f * (1 - secondsLeft / POWERUPS_RELOAD_LENGTH);
}
