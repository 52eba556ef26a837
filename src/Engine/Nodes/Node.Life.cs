namespace Torvel.Engine;

// Being on and being destroyed. Flags change for a whole subtree first and hooks run afterwards, so that a hook sees a
// consistent tree and may change it again.
public sealed partial class Node
{
    private bool active = true;
    private bool isBeingDestroyed;

    /// <summary>The node's own switch. Switching off ends the routines of this node and of all below it for good.</summary>
    public bool Active
    {
        get => active;
        set
        {
            active = value;
            RefreshOn();
        }
    }

    /// <summary>Whether this node and all above it are active, and the topmost is in the running scene or kept.</summary>
    public bool IsOn { get; private set; }

    /// <summary>Whether this node or one above it was destroyed.</summary>
    public bool IsDestroyed { get; private set; }

    /// <summary>How often the node has gone off. A routine lives as long as this stays what it was at its start.</summary>
    internal int TimesSwitchedOff { get; private set; }

    private bool ShouldBeOn => active && !isBeingDestroyed && (Parent?.IsOn ?? RootList is not null);

    /// <summary>
    /// Destroys this node and all below at once: first the disabled hooks, then the destroyed ones. Their tweens and
    /// routines end silently.
    /// </summary>
    public void Destroy()
    {
        if (isBeingDestroyed)
            return;

        isBeingDestroyed = true;
        RefreshOn();
        var doomed = FindAll<Component>();
        MarkDestroyed();
        foreach (var component in doomed)
            component.Destroy();
        Detach();
        InvalidatePlacement();
    }

    /// <summary>Appends the components that are on, here and below, in tree order.</summary>
    internal void CollectOn(List<Component> found)
    {
        foreach (var component in components)
        {
            if (component.IsOn)
                found.Add(component);
        }
        foreach (var child in children)
        {
            if (child.IsOn)
                child.CollectOn(found);
        }
    }

    private void RefreshOn()
    {
        if (IsOn == ShouldBeOn)
            return;

        // Hooks may switch other nodes; those calls use the list above this one's part and leave it as they found it.
        var switched = Engine.Tree.Switched;
        var first = switched.Count;
        SpreadOn(switched);
        for (var i = first; i < switched.Count; i++)
            switched[i].AnnounceSwitch();
        switched.RemoveRange(first, switched.Count - first);
    }

    private void SpreadOn(List<Component> switched)
    {
        if (IsOn == ShouldBeOn)
            return;

        IsOn = !IsOn;
        if (!IsOn)
            TimesSwitchedOff++;
        foreach (var component in components)
        {
            Engine.Tree.NoteChange(component);
            switched.Add(component);
        }
        foreach (var child in children)
            child.SpreadOn(switched);
    }

    private void NoteNewOrder()
    {
        foreach (var component in components)
            Engine.Tree.NoteChange(component);
        foreach (var child in children)
        {
            if (child.IsOn)
                child.NoteNewOrder();
        }
    }

    private void MarkDestroyed()
    {
        isBeingDestroyed = true;
        IsDestroyed = true;
        foreach (var child in children)
            child.MarkDestroyed();
    }
}
