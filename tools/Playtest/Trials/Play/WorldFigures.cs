namespace Torvel.Playtest;

/// <summary>How one world went, as a row of a table.</summary>
internal sealed class WorldFigures(int world)
{
    /// <summary>
    /// "lost" counts the bosses that got away, "dry" is the longest time without a purchase in minutes, "fight" the
    /// seconds for one boss. The rest is what the player had at the end, and the golden dragons caught so far.
    /// </summary>
    public const string Heading =
        "world minutes  in each kingdom          lost  dry fight  hero diamonds skulls golden";

    private readonly List<double> kingdomMinutes = [];
    private readonly List<double> fightSeconds = [];
    private int lost;
    private double dryMinutes;
    private (int Hero, BigInteger Diamonds, BigInteger Skulls, int Golden) last;

    public bool HasFreedKingdom => kingdomMinutes.Count > 0;

    public void NoteKingdom(TimeSpan length) => kingdomMinutes.Add(length.TotalMinutes);

    public void NoteFight(TimeSpan length, bool won)
    {
        fightSeconds.Add(length.TotalSeconds);
        lost += won ? 0 : 1;
    }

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
        var kingdoms = string.Join(' ', kingdomMinutes.Select(minutes => $"{minutes, 4:0}"));
        return $"{world, 5} {kingdomMinutes.Sum(), 7:0}  {kingdoms, -24} {lost, 4} {dryMinutes, 4:0.0} "
            + $"{fightSeconds.Average(), 5:0.0} {last.Hero, 5} {last.Diamonds, 8} {last.Skulls, 6} {last.Golden, 6}";
    }
}
