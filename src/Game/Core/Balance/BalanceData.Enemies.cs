/*
 * Holds the balance numbers for monsters, bosses and mega-bosses, nearly all read from the JSON
 * once, during construction. Values read with a fallback tolerate a missing member, while the
 * others are demanded outright. The methods at the end turn a count or a level starting at 1 into
 * a list index and clamp it, so progress beyond the end of a table keeps using its last entry.
 */
namespace Torvel;

// Monsters, bosses and mega-bosses: their health, number and pace.
public sealed partial class BalanceData
{
    /// <summary>
    /// Indexed by the number of bosses already killed, so entry 0 applies before the first boss. It
    /// is reached through GetMonstersToKillToMakeBossAppear, which does the clamping.
    /// </summary>
    private readonly List<int> killEnemiesUntilBoss = inputJSON["killEnemiesUntilBoss"].AsList(item => item.AsInt());

    /// <summary>By monster level; level n is entry n - 1.</summary>
    public IReadOnlyList<BigInteger> MonstersHealthList { get; } =
        BalanceCurves.Overwrite(
            BalanceCurves.GetBalanceBigIntegerList(inputJSON["enemyHealth"]),
            inputJSON["enemyHealthOverwrite"]
        );
    /// <summary>
    /// Fixed in code at the neutral factor, so the balance JSON has no influence on it.
    /// </summary>
    public float GlobalMonstersHealthMultiplier => 1;

    /// <summary>Growth with each boss since the last ghost.</summary>
    public float MonstersHealthIncrementMultiplier { get; } =
        inputJSON["monstersHealthIncrementMultiplier"].FloatOr(float.NaN);
    /// <summary>
    /// The NaN fallback carries through any product, so a health computed with a missing factor
    /// can't pass for an ordinary number.
    /// </summary>
    public float BossHealthIncrementMultiplier { get; } = inputJSON["bossHealthIncrementMultiplier"].FloatOr(float.NaN);

    /// <summary>Growth with each count of hardening, for bosses too.</summary>
    public float MonstersHealthIncrementMultiplierOverTime { get; } =
        inputJSON["monstersHealthIncrementMultiplierOverTime"].AsFloat();
    public float NextKingdomMonstersHealthCoefficient { get; } =
        inputJSON["nextKingdomMonstersHealthCoeff"].FloatOr(float.NaN);
    public float NextKingdomBossesHealthCoefficient { get; } =
        inputJSON["nextKingdomBossesHealthCoeff"].FloatOr(float.NaN);
    public float NextKingdomMegaBossesHealthCoefficient { get; } =
        inputJSON["nextKingdomMegaBossesHealthCoeff"].FloatOr(float.NaN);

    public float MonsterSpeed { get; } = inputJSON["monsterSpeed"].FloatOr(float.NaN);
    /// <summary>
    /// An int has no NaN, so the whole numbers fall back to 0, which can't be told apart from a
    /// stored 0.
    /// </summary>
    public int FramesBetweenMonsterSpawn { get; } = inputJSON["framesBetweenMonsterSpawn"].IntOr(0);

    public int MonsterSpawnRowMin { get; } = inputJSON["monsterSpawnRowMin"].IntOr(0);
    /// <summary>
    /// Each end of the range falls back separately: a table with a minimum of 2 and no maximum
    /// yields 2 and 0.
    /// </summary>
    public int MonsterSpawnRowMax { get; } = inputJSON["monsterSpawnRowMax"].IntOr(0);

    /// <summary>The spacing between monsters.</summary>
    public float MonstersSpawnFillX { get; } = inputJSON["monstersSpawnFillX"].AsFloat();
    public float MonstersSpawnFillXFrequent { get; } = inputJSON["monstersSpawnFillXFrequent"].AsFloat();

    /// <summary>Seconds between two speech bubbles.</summary>
    public int MonsterSpeakIntervalMin { get; } = inputJSON["monsterSpeakIntervalMin"].IntOr(0);
    public int MonsterSpeakIntervalMax { get; } = inputJSON["monsterSpeakIntervalMax"].IntOr(0);
    public int KillBossesForEnvironmentChange { get; } = inputJSON["killBossesForEnvironmentChange"].IntOr(0);
    public int MonstersToSpawnDuringEnvironmentChange { get; } = inputJSON["crowdAmount"].IntOr(0);

    /// <summary>Normal monsters between two waves of strong ones, in turn.</summary>
    public IReadOnlyList<int> StrongMonstersSpawnIntervalsList { get; } =
        inputJSON["fatGen"].AsList(item => item.AsInt());
    public IReadOnlyList<int> StrongMonstersSpawnCountList { get; } = inputJSON["fatCnt"].AsList(item => item.AsInt());
    /// <summary>
    /// As a factor, the fallback of 0 wipes out the product instead of leaving the health
    /// unchanged; a neutral entry has to be written as 1.
    /// </summary>
    public int StrongMonstersHealthMultiplier { get; } = inputJSON["fatHealthMultiplier"].IntOr(0);
    public int StrongMonstersSpecialHealthMultiplier { get; } = inputJSON["firstFatHealthMultiplier"].IntOr(0);
    public int StrongMonstersAmountWithSpecialHealthMultiplierDuringFirstLaunch { get; } =
        inputJSON["firstFatAmount"].IntOr(0);

    public float BossSpeed { get; } = inputJSON["bossSpeed"].FloatOr(float.NaN);
    /// <summary>
    /// Read without a fallback, so the table has to state it, unlike dragonSplash, which counts as
    /// false when absent.
    /// </summary>
    public bool RestoreBossHealthAfterRush { get; } = inputJSON["restoreBossHealthAfterRush"].AsFlag();

    /// <summary>Times a monster's health, like the next two.</summary>
    public int BossHealthMultiplier { get; } = inputJSON["bossToEnemyHealthCoef"].IntOr(0);
    public int MegaBossHealthMultiplier { get; } = inputJSON["megabossToEnemyHealthCoef"].IntOr(0);
    public int MegaBossGhostHealthMultiplier { get; } = inputJSON["megabossGhostToEnemyHealthCoef"].IntOr(0);
    /// <summary>
    /// Both overwrites are absolute healths rather than factors, hence big integers like the
    /// entries of MonstersHealthList, and neither has a fallback.
    /// </summary>
    public BigInteger FirstGhostHealthOverwrite { get; } = inputJSON["firstGhostHealthOverwrite"].AsBigInteger();
    public BigInteger FirstMegabossHealthOverwrite { get; } = inputJSON["firstMegabossHealthOverwrite"].AsBigInteger();

    /// <summary>Bosses for each life of a mega-boss.</summary>
    public int MegaBossRushInterval { get; } = inputJSON["megabossRushInterval"].IntOr(0);

    /// <summary>By kingdom; later kingdoms use the last entry.</summary>
    public IReadOnlyList<int> MegaBossLives { get; } = [INITIAL_MEGABOSS_LIVES, 5, 5, 6, 6, 6, 7, 7, 7, 8];

    /// <summary>
    /// The count is used as the index directly, without the subtraction the level-based lookups
    /// make: 0 kills reads entry 0, and with a list of 5 entries, 7 kills reads entry 4.
    /// </summary>
    public int GetMonstersToKillToMakeBossAppear(int bossesKilledSinceLastReborn) =>
        killEnemiesUntilBoss.AtClamped(bossesKilledSinceLastReborn);

    /// <summary>A level beyond the curve counts as its last.</summary>
    public BigInteger GetMonsterHealth(int monstersLevel) => MonstersHealthList.AtClamped(monstersLevel - 1);

    /// <summary>
    /// Levels start at 1: level 1 gives INITIAL_MEGABOSS_LIVES, level 2 gives 5 and level 10 gives
    /// 8. Level 11 asks for index 10 in a list of ten, is clamped to index 9 and gives 8 again.
    /// </summary>
    public int GetInitialMegaBossLives(int megabossLevel) => MegaBossLives.AtClamped(megabossLevel - 1);
}
