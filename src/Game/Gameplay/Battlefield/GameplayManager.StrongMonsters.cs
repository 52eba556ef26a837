/*
 * Decides for the next spawn whether the monster is ordinary or strong, and which health
 * multiplier goes with it. TakeNextMonsterType runs down two counters in turn, first the ordinary
 * stretch, then the strong run, and has BeginNextStrongMonstersInterval refill both when the run
 * ends. The counters and list positions go to and from the save, so a schedule resumes in
 * mid-stretch. Either LoadStrongMonsters or RestartStrongMonsters has to fill them before monsters
 * are drawn.
 */
namespace Torvel;

// When the next monster is a strong one: runs of them alternate with stretches of ordinary ones.
public sealed partial class GameplayManager
{
    private int monstersLeftToSpawnBeforeStrongMonsterSpawn;
    private int strongMonstersLeftToSpawnDuringCurrentInterval;
    private int strongMonstersSpawnIntervalIndex;
    private int strongMonstersSpawnCountIndex;

    /// <summary>How many of a new player's first strong monsters, whose health is special, have come.</summary>
    private int firstStrongMonstersSpawned;

    private void LoadStrongMonsters(SaveContainer save)
    {
        monstersLeftToSpawnBeforeStrongMonsterSpawn = save.monstersLeftToSpawnBeforeStrongMonsterSpawn;
        strongMonstersLeftToSpawnDuringCurrentInterval = save.strongMonstersLeftToSpawnDuringCurrentInterval;
        strongMonstersSpawnIntervalIndex = save.strongMonstersSpawnIntervalIndex;
        strongMonstersSpawnCountIndex = save.strongMonstersSpawnCountIndex;
        firstStrongMonstersSpawned = save.firstStrongMonstersSpawned;
    }

    private void StoreStrongMonsters(SaveContainer save)
    {
        save.monstersLeftToSpawnBeforeStrongMonsterSpawn = monstersLeftToSpawnBeforeStrongMonsterSpawn;
        save.strongMonstersLeftToSpawnDuringCurrentInterval = strongMonstersLeftToSpawnDuringCurrentInterval;
        save.strongMonstersSpawnIntervalIndex = strongMonstersSpawnIntervalIndex;
        save.strongMonstersSpawnCountIndex = strongMonstersSpawnCountIndex;
        save.firstStrongMonstersSpawned = firstStrongMonstersSpawned;
    }

    private void RestartStrongMonsters()
    {
        strongMonstersSpawnIntervalIndex = strongMonstersSpawnCountIndex = firstStrongMonstersSpawned = 0;
        monstersLeftToSpawnBeforeStrongMonsterSpawn = Balance.StrongMonstersSpawnIntervalsList[0];
        strongMonstersLeftToSpawnDuringCurrentInterval = Balance.StrongMonstersSpawnCountList[0];
    }

    /// <summary>
    /// Each call uses up a place in the schedule, so call it once per monster. An interval of 5
    /// with a count of 3 gives 4 ordinary monsters, since the fifth call brings the counter to 0
    /// and falls through to the first of 3 strong ones.
    /// </summary>
    private (MonsterTypes Type, int HealthMultiplier) TakeNextMonsterType()
    {
        if (CountDown(ref monstersLeftToSpawnBeforeStrongMonsterSpawn))
            return (MonsterTypes.Normal, Balance.StrongMonstersHealthMultiplier);

        // The last strong monster of a run refills the counters but is still returned as strong,
        // so even a count of 0 yields one.
        if (!CountDown(ref strongMonstersLeftToSpawnDuringCurrentInterval))
            BeginNextStrongMonstersInterval();
        if (firstStrongMonstersSpawned >= Balance.StrongMonstersAmountWithSpecialHealthMultiplierDuringFirstLaunch)
            return (MonsterTypes.Strong, Balance.StrongMonstersHealthMultiplier);

        firstStrongMonstersSpawned++;
        return (MonsterTypes.Strong, Balance.StrongMonstersSpecialHealthMultiplier);

        static bool CountDown(ref int left) => left > 0 && --left > 0;
    }

    private void BeginNextStrongMonstersInterval()
    {
        monstersLeftToSpawnBeforeStrongMonsterSpawn = Next(
            Balance.StrongMonstersSpawnIntervalsList,
            ref strongMonstersSpawnIntervalIndex
        );
        strongMonstersLeftToSpawnDuringCurrentInterval = Next(
            Balance.StrongMonstersSpawnCountList,
            ref strongMonstersSpawnCountIndex
        );

        // Steps on before reading, because RestartStrongMonsters has already used entry 0. The
        // lists wrap separately and may differ in length.
        static int Next(IReadOnlyList<int> list, ref int index) => list[index = (index + 1) % list.Count];
    }
}
