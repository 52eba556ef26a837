namespace Torvel;

/// <summary>
/// Every tunable number of the game, read once from the balance JSON and never changed. A key that is read with a
/// fallback may be missing; any other missing key, and any malformed one, ends in a <see cref="FormatException"/>.
/// </summary>
public sealed partial class BalanceData(JsonField inputJSON)
{
    /// <summary>Nothing reads it.</summary>
    public float BalanceVersion { get; } = inputJSON["balanceVersion"].FloatOr(float.NaN);

    /// <summary>Shown in the credits.</summary>
    public string BalanceVersionNote { get; } = inputJSON["balanceNote"].TextOr("");

    /// <summary>The endings of short numbers, thousands first.</summary>
    public IReadOnlyList<string> LargeDoubleSuffixesList { get; } =
        inputJSON["wrappedSuffixes"].AsList(item => item.AsText());

    /// <summary>From 1 on, a new player sees the demo scene first.</summary>
    public int DemoMode { get; } = inputJSON["demoMode"].AsInt();
    public string FBShareRedirectLink { get; } = inputJSON["FBShareRedirectLink"].TextOr("");
    public string FBSharePromoImgLink { get; } = inputJSON["FBSharePromoImgLink"].TextOr("");

    // Part of the table's format, though no rule uses them.
    public int DemoBosses { get; } = inputJSON["demoBosses"].IntOr(0);
    public int DemoMonsters { get; } = inputJSON["demoMonsters"].AsInt();
    public int MonstersToSpawnDuringFirstLaunch { get; } = inputJSON["firstCrowdAmount"].IntOr(0);
    public int DragonRefillPrice { get; } = inputJSON["dragonRefillPrice"].IntOr(0);
    public bool DragonRefillCheaperOverTime { get; } = inputJSON["dragonRefillCheaperOverTime"].AsFlag();
    public int UpgradesVideoCoinsMultiplier { get; } = inputJSON["upgradesVideoCoinsMultiplier"].AsInt();
    public int StarterPackAdUnlockedOnMegaBoss { get; } = inputJSON["starterPackAdUnlockedOnMegaBoss"].AsInt();
    public int StarterPackAdUnlockedOnBoss { get; } = inputJSON["starterPackAdUnlockedOnBoss"].AsInt();
    public IReadOnlyDictionary<string, List<string>> EnemyGroups { get; } =
        inputJSON["enemyGroups"].AsMap(name => name, (_, group) => group.AsList(item => item.AsText()));

    private static OrderedDictionary<T, int> NumbersByName<T>(JsonField json)
        where T : struct, Enum => json.AsMap(JsonField.ParseName<T>, (_, number) => number.AsInt());
}
