namespace Torvel.Playtest;

/// <summary>What must hold whatever the player does. A check that fails throws.</summary>
internal sealed class SoakWatch(GameDriver game)
{
    /// <summary>Even a monkey finds its way out of any section or window in this time.</summary>
    private static readonly TimeSpan LongestDetour = TimeSpan.FromMinutes(12);

    /// <summary>A window's fade lets time go within this.</summary>
    private static readonly TimeSpan LongestStandstill = TimeSpan.FromSeconds(5);

    /// <summary>Under a section the fight makes no new effects, and the old ones end within this.</summary>
    private static readonly TimeSpan LongestEffect = TimeSpan.FromSeconds(20);

    /// <summary>A section keeps a handful for as long as it is open.</summary>
    private const int MostEffectsKept = 25;

    private const int MostNodes = 15_000;
    private const long MostHeapGrowth = 30_000_000;

    private TimeSpan lastOnRoad;
    private TimeSpan lastMoving;
    private TimeSpan lastEffectsHome;
    private long firstHeap;

    public string Summary { get; private set; } = "";

    public void CheckMoment()
    {
        var gui = game.Gui;
        var isOnRoad = gui is { GUILocksGameplay: false, TopGUIOverlay.IsIdle: true } && !Root.CardIsOpen;
        if (isOnRoad)
            lastOnRoad = game.Played;
        if (!isOnRoad || Time.Scale > 0)
            lastMoving = game.Played;
        if (gui is not { GUILocksGameplay: true } || Time.Scale == 0 || Root.Pool.InUse <= MostEffectsKept)
            lastEffectsHome = game.Played;

        Require(
            game.Played - lastOnRoad < LongestDetour,
            $"There is no way back to the road from {gui?.CurrentSection} {gui?.TopGUIOverlay.ActiveParams}"
        );
        Require(game.Played - lastMoving < LongestStandstill, "Time stands still although nothing is open");
        Require(
            game.Played - lastEffectsHome < LongestEffect,
            $"{Root.Pool.InUse} effects haven't come home to their pool"
        );
        if (gui != null)
            CheckBattle(game.Find<GameplayManager>());
    }

    public void CheckMinute()
    {
        var nodes = game.AllNodes().ToList();
        Require(nodes.Count <= MostNodes, $"There are {nodes.Count} nodes");
        var lost = nodes.Find(node =>
            !float.IsFinite(node.Position.LengthSquared() + node.Scale.LengthSquared() + node.Rotation)
        );
        Require(lost is null, $"The place of {lost} is no number");

        var heap = GC.GetTotalMemory(forceFullCollection: true);
        firstHeap = firstHeap == 0 ? heap : firstHeap;
        Require(heap - firstHeap < MostHeapGrowth, $"The heap has grown from {firstHeap} to {heap} bytes");

        var save = Root.SaveFile;
        CheckReadsBack(save);
        Summary =
            $"world {save.worldLevel}, kingdom {save.megaBossLevel}, boss {save.bossLevel}; {nodes.Count} nodes; heap from {firstHeap / 1e6:0.0} to {heap / 1e6:0.0} MB";
    }

    /// <summary>Reading brings every value into its limits, and must find nothing to do in a save of the game.</summary>
    private static void CheckReadsBack(SaveContainer save)
    {
        var written = Json.Parse(Json.Write(save.GetJSON()))!;
        foreach (var (key, value) in new SaveContainer(written).GetJSON())
        {
            // The friends' rewards grow while they are read.
            var (before, after) = (written[key]?.ToJsonString(), value?.ToJsonString());
            Require(key == "FFRd" || before == after, $"{key} was saved as {before} and reads as {after}");
        }
    }

    private static void CheckBattle(GameplayManager gameplay)
    {
        foreach (var (name, amount) in gameplay.Balances)
            Require(amount >= 0, $"The player has {amount} {name}");

        var fielded = gameplay.FieldedEntities.ToList();
        Require(fielded.Distinct().Count() == fielded.Count, "A pooled entity is in use twice");

        var shown = gameplay
            .Node.FindAll<MonsterController>()
            .Concat<Component>(gameplay.Node.FindAll<ProjectileController>());
        var stray = shown.FirstOrDefault(entity => entity.IsOn && !fielded.Contains(entity));
        Require(stray is null, $"{stray?.Node} is neither in use nor at home");
    }

    private static void Require(bool holds, string otherwise)
    {
        if (!holds)
            throw new InvalidOperationException(otherwise);
    }
}
