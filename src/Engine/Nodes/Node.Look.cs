using System.Runtime.InteropServices;

namespace Torvel.Engine;

// What drawing needs of a node.
public sealed partial class Node
{
    /// <summary>The masks whose target this is, on or off.</summary>
    internal List<Mask>? Masks { get; set; }

    internal ReadOnlySpan<Node> ChildSpan => CollectionsMarshal.AsSpan(children);

    internal ReadOnlySpan<Component> ComponentSpan => CollectionsMarshal.AsSpan(components);
}
