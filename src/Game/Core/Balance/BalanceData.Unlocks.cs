namespace Torvel;

// When what opens. A kingdom is a mega-boss level; boss numbers count within it, from 1.
public sealed partial class BalanceData
{
    private readonly List<OrderedDictionary<int, UnlockableTypes>> schedule = inputJSON["bossUnlocks"]
        .AsList(kingdom => kingdom.AsMap(JsonField.ParseInt, (_, gift) => gift.AsNamed<UnlockableTypes>()));

    public IReadOnlyList<UnlockableTypes> AllPowerupsUnlockOrderList =>
        field ??= [.. schedule.SelectMany(kingdom => kingdom.Values)];

    /// <summary>A level of the hero.</summary>
    public int EquipmentRingsLevelToOpen { get; } = inputJSON["EquipmentRingsLevelToOpen"].IntOr(0);
    public int StatsUnlockBossLevel { get; } = inputJSON["ratingUnlockBossLevel"].IntOr(0);
    public int RouletteUnlockBossLevel { get; } = inputJSON["rouletteUnlockBossLevel"].AsInt();
    public int UpgradesReminderBossLevel { get; } = inputJSON["upgradesReminderBossLevel"].AsInt();
    public int Upgrades10xAvailableAfterBoss { get; } = inputJSON["upgrades10xAvailableAfterBoss"].AsInt();

    /// <summary>The kingdom after which the reborn is offered.</summary>
    public int ResetAvailableAfterMegabosses { get; } = inputJSON["resetAvailableAfterMegabosses"].AsInt();
    public bool ArmorAvailableFromStart { get; } = inputJSON["armorAvailableFromStart"].AsFlag();

    /// <summary>What the bosses of a kingdom give, by boss number.</summary>
    public IReadOnlyDictionary<int, UnlockableTypes> GetBossUnlocksDictionary(int actualMegabossLevel) =>
        InTurn(schedule, actualMegabossLevel);

    /// <summary>Cycles through the kingdoms that give a powerup, and so not in step with the schedule.</summary>
    public PowerupTypes GetFirstUnlockablePowerup(int actualMegabossLevel) =>
        InTurn(PowerupsAtPlace(0), actualMegabossLevel).Powerup;

    /// <summary>Cycles through the kingdoms that give two powerups or more. Nothing calls it.</summary>
    public int GetSecondUnlockBossNumber(int actualMegabossLevel) =>
        InTurn(PowerupsAtPlace(1), actualMegabossLevel).Boss;

    /// <summary>
    /// Finds the next locked powerup and the bosses until it is won: 0 when the boss being fought gives it. The search
    /// stops at the schedule's end, and <paramref name="nextPowerup"/> then stays as it was.
    /// </summary>
    public void GetNextPowerupData(
        int actualMegabossLevel,
        int megabossLevel,
        int bossLevel,
        bool fightingWithCurrentBoss,
        Func<PowerupTypes, bool> powerupIsUnlockedCallback,
        ref PowerupTypes? nextPowerup,
        out int nextPowerupUnlocksIn
    )
    {
        var firstBoss = fightingWithCurrentBoss ? bossLevel : bossLevel + 1;
        nextPowerupUnlocksIn = -bossLevel;
        foreach (var kingdom in schedule.Skip((actualMegabossLevel - 1) % schedule.Count))
        {
            foreach (var (boss, powerup) in PowerupsOf(kingdom))
            {
                if (boss < firstBoss || powerupIsUnlockedCallback(powerup))
                    continue;

                nextPowerup = powerup;
                nextPowerupUnlocksIn += boss;
                return;
            }
            nextPowerupUnlocksIn += GetInitialMegaBossLives(megabossLevel) * MegaBossRushInterval;
            megabossLevel = megabossLevel % TOTAL_MEGABOSSES + 1;
            firstBoss = int.MinValue;
        }
    }

    private static T InTurn<T>(List<T> list, int actualMegabossLevel) => list[(actualMegabossLevel - 1) % list.Count];

    private List<(int Boss, PowerupTypes Powerup)> PowerupsAtPlace(int place) =>
        [.. schedule.SelectMany(kingdom => PowerupsOf(kingdom).Skip(place).Take(1))];

    private static IEnumerable<(int Boss, PowerupTypes Powerup)> PowerupsOf(
        OrderedDictionary<int, UnlockableTypes> kingdom
    )
    {
        foreach (var (boss, gift) in kingdom)
        {
            if (ConvertUnlockableToPowerup(gift) is { } powerup)
                yield return (boss, powerup);
        }
    }
}
