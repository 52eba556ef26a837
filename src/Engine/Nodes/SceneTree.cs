namespace Torvel.Engine;

/// <summary>
/// The topmost nodes, and lists of the components that are on. The lists are gathered anew only after a change that
/// concerns them, and gathering never enters a subtree that is off.
/// </summary>
internal sealed class SceneTree
{
    private readonly List<LiveList> lists = [];
    private readonly List<Component> on = [];
    private bool onIsStale;

    /// <summary>The topmost nodes that survive a change of scene. They come first in tree order.</summary>
    public List<Node> Kept { get; } = [];

    /// <summary>The topmost nodes of the running scene.</summary>
    public List<Node> Roots { get; } = [];

    /// <summary>Components whose nodes have gone on or off and that are about to be told so.</summary>
    public List<Component> Switched { get; } = [];

    /// <summary>The number of the running or last pass of hooks.</summary>
    public long Pass { get; private set; }

    public long BeginPass() => ++Pass;

    /// <summary>Makes a list of the components of a type that are on. Ask once and keep it.</summary>
    public LiveList<T> Track<T>(Func<T, bool>? filter = null)
        where T : Component
    {
        var list = new LiveList<T>(this, filter);
        lists.Add(list);
        return list;
    }

    /// <summary>Notes that a component has gone on or off, or has another place in the tree.</summary>
    public void NoteChange(Component component)
    {
        onIsStale = true;
        foreach (var list in lists)
            list.NoteChange(component);
    }

    /// <summary>All components that are on, in tree order.</summary>
    public List<Component> ComponentsOn()
    {
        if (onIsStale)
        {
            on.Clear();
            Gather(Kept);
            Gather(Roots);
            onIsStale = false;
        }
        return on;
    }

    private void Gather(List<Node> roots)
    {
        foreach (var root in roots)
        {
            if (root.IsOn)
                root.CollectOn(on);
        }
    }
}
