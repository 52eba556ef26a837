/*
 * Turns repeated looks at the save into a log of first times and a set of figures for each world.
 * Watch compares the player's place with the one it saw last, hands a change to Advance, and then
 * reads belongings, purchases and milestones from the same state. Notes go to the last entry of
 * the world list, so Fights can be read only after the first Watch has added one. PrintFigures
 * sums up what was gathered.
 */
namespace Torvel.Playtest;

/// <summary>When a player first reached what, printed as it happens, and the figures of each world.</summary>
internal sealed class Timeline(GameDriver game)
{
    public const string End = "last mega-boss";

    private static readonly TimeSpan FirstMinutes = TimeSpan.FromMinutes(3);

    private readonly DateTime firstDay = game.Clock.UtcNow.Date;
    private readonly HashSet<string> reached = [];
    private readonly List<WorldFigures> worlds = [];
    private readonly HashSet<TutorialGroups> tutorialsMet = [];

    /// <summary>
    /// All zero until the first look, so a save in world 1 already differs from it and gets its
    /// first entry in the list.
    /// </summary>
    private (int World, int Kingdom, int Boss, int Lives) place;
    private TimeSpan kingdomEntered;
    /// <summary>
    /// Null until the first look, which only sets the number to compare with.
    /// </summary>
    private int? thingsBought;
    private TimeSpan lastPurchase;
    private TimeSpan longestFirstWait;

    /// <summary>The time of play at which a boss, a ghost or a kingdom last fell.</summary>
    public TimeSpan LastAdvance { get; private set; }

    /// <summary>The figures of the present world.</summary>
    public FightFigures Fights => worlds[^1].Fights;

    public static string KingdomDone(int kingdom) => $"kingdom {kingdom} done";

    public static string World(int world) => $"world {world}";

    public bool Has(string milestone) => reached.Contains(milestone);

    /// <summary>
    /// Prints a milestone once and ignores it afterwards, so callers can repeat it at every look.
    /// Hours come from the total because the format's minutes start again at 60: 26 hours and 5
    /// minutes show as 26:05:00. The day follows the game's clock from midnight UTC, so a run begun
    /// at 23:00 is in day 2 at 00:30.
    /// </summary>
    public void Mark(string milestone, bool isReached = true)
    {
        if (isReached && reached.Add(milestone))
            Console.WriteLine(
                $"{milestone, -26}{(int)game.Played.TotalHours, 3}:{game.Played:mm\\:ss}  day {(game.Clock.UtcNow - firstDay).Days + 1}"
            );
    }

    public void Watch(SaveContainer state)
    {
        var now = (state.worldLevel, state.megaBossLevel, state.bossLevel, state.megaBossLives);
        if (now != place)
            Advance(now);
        worlds[^1].NoteBelongings(state);
        WatchPurchases(state);
        MarkWhatIsOwned(state);
    }

    public void NoteTutorial(TutorialGroups group) => tutorialsMet.Add(group);

    public void PrintFigures()
    {
        Console.WriteLine(
            $"\nIn the first {FirstMinutes.Minutes} minutes purchases were at most {longestFirstWait.TotalSeconds:0} s apart."
        );
        Console.WriteLine($"Tutorials never met: {string.Join(", ", TUTORIALS_BY_GROUP.Keys.Except(tutorialsMet))}");
        Console.WriteLine($"\n{WorldFigures.Heading}");
        // A world in which no kingdom was finished has no minutes to show, and is left out of the
        // three tables.
        var played = worlds.FindAll(world => world.HasFreedKingdom);
        foreach (var world in played)
            Console.WriteLine(world);
        Console.WriteLine();
        foreach (var world in played)
            Console.WriteLine($"fights {world.World}: {world.Fights}");
        Console.WriteLine();
        foreach (var world in played)
            Console.WriteLine($"damage {world.World}: {string.Join(", ", world.Fights.DamageShares)}");
    }

    /// <summary>
    /// A new world is added before anything is noted, since the first call finds the list empty.
    /// The old place is kept until the end, because LeaveKingdom reads it.
    /// </summary>
    private void Advance((int World, int Kingdom, int Boss, int Lives) to)
    {
        if (to.World != place.World)
            worlds.Add(new WorldFigures(to.World));
        worlds[^1].NoteStay(game.Played - LastAdvance);
        LastAdvance = game.Played;

        // After the last kingdom no higher number follows, so its end is told by the lives
        // reaching 0. Otherwise a kingdom ends when the number changes within one world: going
        // from 3 to 4 closes 3.
        var isEnd = to is { Kingdom: MAX_MEGABOSSES, Lives: 0 } && to.World == Root.ArmorDataList.Count;
        if (isEnd || (to.World == place.World && to.Kingdom != place.Kingdom))
            LeaveKingdom();
        Mark(End, isEnd);
        place = to;
    }

    private void WatchPurchases(SaveContainer state)
    {
        // Any rise since the last look counts as one purchase, however large: 12 to 14 is one. A
        // fall, say from 14 to 5, counts as none but becomes the new base, so that 6 is a purchase
        // again.
        var before = thingsBought;
        thingsBought =
            state.upgradeLevelsDictionary.Values.Sum()
            - state.upgradeOffsetsDictionary.Values.Sum()
            + state.artefactLevelsDictionary.Values.Sum()
            + state.ownedEquipmentDictionary.Count;
        if (before is null || thingsBought <= before)
            return;

        var wait = game.Played - lastPurchase;
        worlds[^1].NoteWaitForPurchase(wait);
        // The wait before the very first purchase is left out. What counts is when a wait begins:
        // from 2:50 to 3:40 still gives 50 seconds.
        if (lastPurchase > TimeSpan.Zero && lastPurchase < FirstMinutes && wait > longestFirstWait)
            longestFirstWait = wait;
        lastPurchase = game.Played;
    }

    private void LeaveKingdom()
    {
        // The milestone's name holds no world, so only world 1 marks it, while the minutes are
        // noted for every world.
        Mark(KingdomDone(place.Kingdom), place.World == 1);
        worlds[^1].NoteKingdom(game.Played - kingdomEntered);
        kingdomEntered = game.Played;
    }

    private void MarkWhatIsOwned(SaveContainer state)
    {
        Mark("first boss", state.achievementsDictionary[AchievementTypes.KillXBosses].CurrentValue > 0);
        Mark("first purchase", state.upgradeLevelsDictionary[UpgradeTypes.Hero] > 1);
        foreach (var powerup in state.powerupManagerDataDictionary.Values)
            Mark($"power {powerup.Type}", powerup.Unlocked);
        Mark("first ghost", state.ghostsAndMegabossesKilledSinceLastReborn > 0);
        Mark("first artefact", state.artefactLevelsDictionary.Values.Any(level => level > 0));
        Mark("first golden dragon", state.coinGhostContactsCounter > 0);
        Mark("treasure horse", state.horseUnlocked);
        Mark("first treasure exchange", state.chestExchangeAlreadyMade);
        Mark(
            "first dragon",
            state.upgradeLevelsDictionary.Any(level => GetIfUpgradeIsHelperDragon(level.Key) && level.Value > 1)
        );
        Mark("equipment", state.equipmentIsAvailable);
        Mark("potions", state.potionsAreAvailable);
        Mark("rings", state.equipmentRingsAvailable);
        Mark(World(state.worldLevel), state.worldLevel > 1);
    }
}
