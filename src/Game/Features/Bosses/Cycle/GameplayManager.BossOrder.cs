/*
 * Keeps two shuffled lists of type numbers and answers which type stands at a boss level or at a
 * number of mega-boss lives. The lists are saved, so a loaded game meets the same foes in the same
 * order; an empty list in the save is shuffled anew.
 */
namespace Torvel;

// The order in which bosses and mega-bosses come.
public sealed partial class GameplayManager
{
    private List<int> bossTypesOrderList = [];
    private List<int> megabossTypesOrderList = [];
    private int previousKingdomLastMegabossType;

    private void LoadBossOrder(SaveContainer save)
    {
        bossTypesOrderList = [.. save.bossTypesOrderList];
        megabossTypesOrderList = [.. save.megabossTypesOrderList];
        previousKingdomLastMegabossType = save.previousKingdomLastMegabossType;
        // Reads bossLevel when the list is not empty, and the lookups below would divide nothing
        // but index into an empty list, so both lists must be filled here.
        if (bossTypesOrderList.Count == 0)
            RandomizeBossTypesOrderList();
        if (megabossTypesOrderList.Count == 0)
            RandomizeMegaBossTypesOrderList();
    }

    private void StoreBossOrder(SaveContainer save)
    {
        save.bossTypesOrderList = [.. bossTypesOrderList];
        save.megabossTypesOrderList = [.. megabossTypesOrderList];
        save.previousKingdomLastMegabossType = previousKingdomLastMegabossType;
    }

    /// <summary>
    /// Levels below 1 count as 1, and past the end the list starts over: level TOTAL_BOSS_TYPES
    /// takes the last entry, the next level the first.
    /// </summary>
    private int GetBossTypeByLevel(int level) => bossTypesOrderList[(Math.Max(level, 1) - 1) % TOTAL_BOSS_TYPES];

    private int GetMegaBossTypeByLives(int lives) =>
        megabossTypesOrderList[(Math.Max(lives, 1) - 1) % TOTAL_MEGABOSSES];

    /// <summary>The mega-boss who is left behind is remembered for the top bar's row of portraits.</summary>
    private void OrderBossesOfNextKingdom()
    {
        previousKingdomLastMegabossType = GetMegaBossTypeByLives(megaBoss.Lives);
        RandomizeBossTypesOrderList();
    }

    /// <summary>Shuffles each half, which is one sheet of pictures, by itself. The present boss comes first.</summary>
    private void RandomizeBossTypesOrderList()
    {
        const int Half = TOTAL_BOSS_TYPES / 2;
        // Read before the list is replaced, since the lookup uses the old order. With no old order
        // a type is drawn at random.
        var first =
            bossTypesOrderList.Count == 0 ? Chance.Range(1, TOTAL_BOSS_TYPES + 1) : GetBossTypeByLevel(bossLevel);
        bossTypesOrderList = [.. Shuffled(1, Half), .. Shuffled(Half + 1, Half)];
        // A swap, so each type still occurs once: 3, 1, 2 with 2 as the first becomes 2, 1, 3.
        bossTypesOrderList[bossTypesOrderList.IndexOf(first)] = bossTypesOrderList[0];
        bossTypesOrderList[0] = first;
    }

    private void RandomizeMegaBossTypesOrderList() => megabossTypesOrderList = Shuffled(1, TOTAL_MEGABOSSES);

    private static List<int> Shuffled(int first, int count)
    {
        var numbers = Enumerable.Range(first, count).ToList();
        Utils.ShuffleList(numbers);
        return numbers;
    }
}
