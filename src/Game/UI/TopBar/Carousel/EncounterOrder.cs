namespace Torvel;

/// <summary>The encounters of a kingdom: after every so many bosses comes a life of its mega-boss, while it has any.</summary>
/// <param name="Interval">The bosses between two lives.</param>
/// <param name="InitialLives">The lives that the mega-boss starts with.</param>
/// <param name="BossType">The portrait for a boss level.</param>
/// <param name="MegaBossType">The portrait for a number of lives left.</param>
/// <param name="PreviousMegaBossType">The portrait of the last kingdom's mega-boss; null in the first kingdom.</param>
public sealed record EncounterOrder(
    int Interval,
    int InitialLives,
    Func<int, int> BossType,
    Func<int, int> MegaBossType,
    int? PreviousMegaBossType
)
{
    /// <summary>The encounter before the present one, if there was any, the present one, and the next.</summary>
    public Encounter?[] Around(int bossLevel, int livesLeft)
    {
        var livesTaken = InitialLives - livesLeft;
        var present = At(bossLevel, livesTaken);
        var next = present.IsMegaBoss ? At(bossLevel, livesTaken + 1) : At(bossLevel + 1, livesTaken);
        return [Before(bossLevel, livesTaken), present, next];
    }

    private Encounter At(int bossLevel, int livesTaken) =>
        livesTaken < InitialLives && bossLevel - 1 == (livesTaken + 1) * Interval ? Life(livesTaken) : Boss(bossLevel);

    private Encounter? Before(int bossLevel, int livesTaken)
    {
        var bossesBeaten = bossLevel - 1;
        if (bossesBeaten < 1)
            return PreviousMegaBossType is { } type ? new Encounter(IsMegaBoss: true, type) : null;

        return bossesBeaten == livesTaken * Interval ? Life(livesTaken - 1) : Boss(bossesBeaten);
    }

    private Encounter Boss(int level) => new(IsMegaBoss: false, BossType(level));

    private Encounter Life(int livesTakenBefore) =>
        new(IsMegaBoss: true, MegaBossType(InitialLives - livesTakenBefore));
}
