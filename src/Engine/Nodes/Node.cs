namespace Torvel.Engine;

/// <summary>
/// A place in the scene tree that carries components. A new node is off until it is put below a node of the running
/// scene, so nothing starts before it is placed.
/// </summary>
public sealed partial class Node
{
    private readonly List<Node> children = [];
    private readonly List<Component> components = [];

    /// <summary>Makes a node that belongs to no scene yet.</summary>
    public Node(GameEngine engine, string name)
    {
        Engine = engine;
        Name = name;
    }

    /// <summary>The engine that this node lives in.</summary>
    public GameEngine Engine { get; }

    /// <summary>A serial number, unique in the process and never used again.</summary>
    public int Id { get; } = Ids.Next();

    /// <summary>The name that <see cref="Child"/> finds it by.</summary>
    public string Name { get; set; }

    /// <summary>The number of the layer on which overlap queries find its shapes; see <see cref="Layers"/>.</summary>
    public int Layer { get; set; }

    /// <summary>A free text for the game to tell nodes apart.</summary>
    public string Tag { get; set; } = "";

    /// <summary>The node above; null for a topmost node.</summary>
    public Node? Parent { get; private set; }

    /// <summary>The nodes directly below, new ones last. Copy the list before moving or destroying them in a loop.</summary>
    public IReadOnlyList<Node> Children => children;

    /// <summary>The scene's or the kept nodes' list, while this is one of their topmost nodes.</summary>
    private List<Node>? RootList { get; set; }

    /// <summary>Makes a new last child at a local position.</summary>
    public Node AddChild(string name, float x = 0, float y = 0, float z = 0) =>
        AddChild(new Node(Engine, name) { LocalPosition = new Vector3(x, y, z) });

    /// <summary>Makes a node the last child, with its local values kept, and returns it.</summary>
    public Node AddChild(Node child)
    {
        child.SetParent(this, keepWorld: false);
        return child;
    }

    /// <summary>
    /// Makes this node the last child of another. Without a parent it becomes a topmost node beside the one that it
    /// was below.
    /// </summary>
    /// <param name="parent">The new parent; the present one changes nothing.</param>
    /// <param name="keepWorld">True keeps position, rotation and size in the world, false keeps the local values.</param>
    public void SetParent(Node? parent, bool keepWorld)
    {
        if (parent == Parent || IsDestroyed)
            return;
        if (parent is not null && parent.IsWithin(this))
            throw new InvalidOperationException($"The node \"{Name}\" can't be put below itself.");

        MoveTo(parent, parent is null ? Topmost().RootList : null, keepWorld);
    }

    /// <summary>Whether this is the given node or lies anywhere below it.</summary>
    public bool IsWithin(Node ancestor)
    {
        for (var node = this; node is not null; node = node.Parent)
        {
            if (node == ancestor)
                return true;
        }
        return false;
    }

    /// <summary>Attaches a component, runs its <c>OnCreated</c> and, if it is on, its <c>OnEnabled</c>.</summary>
    public T Add<T>(T component)
        where T : Component
    {
        component.AttachTo(this);
        components.Add(component);
        if (!IsDestroyed)
            component.Create();
        return component;
    }

    /// <summary>The first component of a type on this node.</summary>
    public T? Get<T>()
        where T : class
    {
        foreach (var component in components)
        {
            if (component is T match)
                return match;
        }
        return null;
    }

    /// <summary>The first component of a type on this node or below: depth first, inactive nodes included.</summary>
    public T? Find<T>()
        where T : class
    {
        var found = Get<T>();
        for (var i = 0; found is null && i < children.Count; i++)
            found = children[i].Find<T>();
        return found;
    }

    /// <summary>All components of a type on this node and below: depth first, inactive nodes included.</summary>
    public IReadOnlyList<T> FindAll<T>()
        where T : class
    {
        var found = new List<T>();
        Collect(found);
        return found;
    }

    /// <summary>The node at a path such as "Masks/TopMask"; this one for an empty path, null when it is missing.</summary>
    public Node? Child(string path)
    {
        var node = this;
        foreach (var name in path.AsSpan().Split('/'))
        {
            if (!path.AsSpan(name).IsEmpty)
                node = node?.ChildNamed(path.AsSpan(name));
        }
        return node;
    }

    /// <summary>The names from the topmost node down to this one.</summary>
    public override string ToString() => Parent is null ? Name : $"{Parent}/{Name}";

    internal void MakeRoot(List<Node> roots)
    {
        if (!IsDestroyed && RootList != roots)
            MoveTo(null, roots, keepWorld: true);
    }

    internal Node Topmost() => Parent?.Topmost() ?? this;

    private void MoveTo(Node? parent, List<Node>? roots, bool keepWorld)
    {
        if (keepWorld)
            ExpressPlacementBelow(parent);
        Detach();
        Parent = parent;
        RootList = roots;
        (parent?.children ?? roots)?.Add(this);
        InvalidatePlacement();

        if (IsOn)
            NoteNewOrder();
        if (parent is { IsDestroyed: true })
            Destroy();
        else
            RefreshOn();
    }

    private void Detach()
    {
        (Parent?.children ?? RootList)?.Remove(this);
        Parent = null;
        RootList = null;
    }

    private Node? ChildNamed(ReadOnlySpan<char> name)
    {
        foreach (var child in children)
        {
            if (name.SequenceEqual(child.Name))
                return child;
        }
        return null;
    }

    private void Collect<T>(List<T> found)
    {
        foreach (var component in components)
        {
            if (component is T match)
                found.Add(match);
        }
        foreach (var child in children)
            child.Collect(found);
    }
}
