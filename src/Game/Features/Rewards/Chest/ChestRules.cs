namespace Torvel;

/// <summary>What an exchange is worth. A chest's fill counts against the default capacity, so it can exceed 1.</summary>
public static class ChestRules
{
    private const int FirstExchangeFactor = 5;

    /// <summary>The chest grows with each day since the first launch, and with its artefact.</summary>
    public static int Capacity(int artefactLevel)
    {
        var days = (int)Math.Clamp((Time.UtcNow - Root.FirstLaunchDate).TotalDays, 0, MAX_DAYS_FOR_TREASURE_BONUS);
        return Balance.TreasuresDefaultMax
            + Balance.MaxChestsDailyIncrement * days
            + GetMaxTreasuresBonus(artefactLevel);
    }

    public static int SmallestExchange(int mirrorHorseLevel) =>
        Balance.TreasuresMinimumCanBeConverted * (mirrorHorseLevel + 1);

    public static float Fill(int treasures) => (float)treasures / Balance.TreasuresDefaultMax;

    /// <summary>At least 1 coin.</summary>
    public static BigInteger ExchangeReward(BigInteger fullChest, float fill, int multiplier, bool isFirst) =>
        BigInteger.Max(
            Utils.MultiplyBigIntegerByFloat(fullChest, fill) * multiplier * (isFirst ? FirstExchangeFactor : 1),
            1
        );

    /// <summary>A full chest undoes all hardening of the bosses.</summary>
    public static int HardeningAfterExchange(int hardening, float fill) =>
        hardening - (int)MathF.Round(hardening * MathF.Min(fill, 1));
}
