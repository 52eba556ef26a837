namespace Torvel.Engine;

/// <summary>The running scene, the nodes that outlive it, and the change to another scene.</summary>
public sealed class Scenes
{
    private readonly GameEngine engine;
    private readonly Dictionary<int, Func<GameEngine, IEnumerable<Node>>> builders = [];
    private int? asked;
    private int changesBegun;
    private int changesDone;

    internal Scenes(GameEngine engine) => this.engine = engine;

    /// <summary>The number of the running scene, from the moment its building begins; null before the first load.</summary>
    public int? Current { get; private set; }

    /// <summary>The topmost nodes of the running scene as of now, without the kept ones.</summary>
    public IReadOnlyList<Node> Roots => [.. engine.Tree.Roots];

    /// <summary>The topmost nodes that survive every load, as of now.</summary>
    public IReadOnlyList<Node> Kept => [.. engine.Tree.Kept];

    /// <summary>Gives a number to a function that builds a scene and returns its topmost nodes.</summary>
    public void Define(int number, Func<GameEngine, IEnumerable<Node>> build) => builders[number] = build;

    /// <summary>
    /// At the start of the next frame, destroys the running scene and builds another. Of several asked for in one
    /// frame the last counts.
    /// </summary>
    /// <returns>A wait that ends when this is done.</returns>
    public Wait Load(int number)
    {
        if (!builders.ContainsKey(number))
            throw new ArgumentOutOfRangeException(nameof(number), number, "No scene has this number.");

        asked = number;
        var change = changesBegun + 1;
        return Wait.Until(() => changesDone >= change);
    }

    /// <summary>Makes a node a topmost node of the running scene, and returns it.</summary>
    public Node Add(Node node)
    {
        node.MakeRoot(engine.Tree.Roots);
        return node;
    }

    /// <summary>Takes a node out of the scene: it and all below it survive every load.</summary>
    public void Keep(Node node) => node.MakeRoot(engine.Tree.Kept);

    internal void ChangeIfAsked()
    {
        if (asked is not { } number)
            return;

        asked = null;
        changesBegun++;
        DestroyAll(engine.Tree.Roots);
        Current = number;
        engine.Time.BeginScene();
        engine.Raise(Build, number);
        changesDone++;
    }

    internal void DestroyEverything()
    {
        DestroyAll(engine.Tree.Kept);
        DestroyAll(engine.Tree.Roots);
    }

    private static void DestroyAll(List<Node> roots)
    {
        foreach (var root in roots.ToArray())
            root.Destroy();
    }

    private void Build(int number)
    {
        // The whole scene is built before any of it comes on.
        foreach (var node in builders[number](engine).ToArray())
        {
            if (!engine.Tree.Kept.Contains(node.Topmost()))
                Add(node);
        }
    }
}
