using System.Runtime.InteropServices;

namespace Torvel.Engine;

// What drawing needs of a node.
public sealed partial class Node
{
    /// <summary>The masks whose target this is, on or off.</summary>
    internal List<Mask>? Masks { get; set; }

    internal ReadOnlySpan<Node> ChildSpan => CollectionsMarshal.AsSpan(children);

    internal ReadOnlySpan<Component> ComponentSpan => CollectionsMarshal.AsSpan(components);

    /// <summary>
    /// Copies this node and all below it with names, local placement, active flags, and sprites and texts as they stand;
    /// no touch, behaviours, masks, emitters or tweens. The copy becomes the last child of <paramref name="parent"/>.
    /// </summary>
    public Node CopyLook(Node parent) => parent.AddChild(CopyLook());

    private Node CopyLook()
    {
        var copy = new Node(Engine, Name)
        {
            Active = Active,
            LocalPosition = LocalPosition,
            LocalRotation = LocalRotation,
            Scale = Scale,
        };
        foreach (var drawable in components.OfType<Drawable>())
        {
            if (drawable.CopyLook() is { } look)
                copy.Add(look).Enabled = drawable.Enabled;
        }
        foreach (var child in children)
            copy.AddChild(child.CopyLook());
        return copy;
    }
}
