namespace Torvel.Playtest;

/// <summary>How one world went, as a row of a table.</summary>
internal sealed class WorldFigures(int world)
{
    /// <summary>
    /// "lost" counts the rushes that a boss survived. "dry" is the longest time without a purchase and "stay" the longest
    /// from one victory to the next, both in minutes. The rest is what the player had at the end, and the golden dragons
    /// caught so far.
    /// </summary>
    public const string Heading = "world minutes lost  dry stay  hero diamonds skulls golden  minutes in each kingdom";

    private readonly List<double> kingdomMinutes = [];
    private double dryMinutes;
    private double stayMinutes;
    private (int Hero, BigInteger Diamonds, BigInteger Skulls, int Golden) last;

    public int World => world;

    public FightFigures Fights { get; } = new();

    public bool HasFreedKingdom => kingdomMinutes.Count > 0;

    public void NoteKingdom(TimeSpan length) => kingdomMinutes.Add(length.TotalMinutes);

    public void NoteStay(TimeSpan length) => stayMinutes = Math.Max(stayMinutes, length.TotalMinutes);

    public void NoteWaitForPurchase(TimeSpan length) => dryMinutes = Math.Max(dryMinutes, length.TotalMinutes);

    public void NoteBelongings(SaveContainer state) =>
        last = (
            state.upgradeLevelsDictionary[UpgradeTypes.Hero],
            state.diamonds,
            state.skulls,
            state.coinGhostContactsCounter
        );

    public override string ToString()
    {
        var kingdoms = string.Join(' ', kingdomMinutes.Select(minutes => $"{minutes, 3:0}"));
        return $"{world, 5} {kingdomMinutes.Sum(), 7:0} {Fights.Lost, 4} {dryMinutes, 4:0.0} {stayMinutes, 4:0.0} "
            + $"{last.Hero, 5} {last.Diamonds, 8} {last.Skulls, 6} {last.Golden, 6} {kingdoms}";
    }
}
