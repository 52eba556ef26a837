namespace Torvel;

/// <summary>When the player may start the road again in a new armor.</summary>
public static class RebornRules
{
    /// <summary>From the fall of the last mega-boss that the table asks for, for as long as an armor is left.</summary>
    /// <param name="megabossLevel">The kingdom.</param>
    /// <param name="megabossLives">What is left of its mega-boss.</param>
    /// <param name="armorIndexToUnlock">-1 when no armor is left to buy.</param>
    public static bool IsReady(int megabossLevel, int megabossLives, int armorIndexToUnlock)
    {
        var needed = Balance.ResetAvailableAfterMegabosses;
        return armorIndexToUnlock != -1 && (megabossLevel > needed || (megabossLevel == needed && megabossLives <= 0));
    }
}
