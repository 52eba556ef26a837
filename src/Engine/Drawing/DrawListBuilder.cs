using System.Runtime.InteropServices;

namespace Torvel.Engine;

/// <summary>Finds the drawables that are on, sorts them from far to near and has each paint itself.</summary>
internal sealed class DrawListBuilder
{
    private readonly GameEngine engine;
    private readonly DrawList list = new();
    private readonly List<(Drawable Drawable, int MaskChain)> found = [];
    private readonly List<long> order = [];
    private readonly List<MaskLink> masks = [];
    private readonly Painter painter;

    public DrawListBuilder(GameEngine engine)
    {
        this.engine = engine;
        painter = new Painter(list, masks);
    }

    public DrawList Build()
    {
        found.Clear();
        order.Clear();
        masks.Clear();
        foreach (var root in engine.Tree.Kept)
            Collect(root, MaskLink.End);
        foreach (var root in engine.Tree.Roots)
            Collect(root, MaskLink.End);
        CollectionsMarshal.AsSpan(order).Sort();

        painter.BeginPicture(engine.Viewport);
        foreach (var key in order)
        {
            var (drawable, maskChain) = found[(int)key];
            painter.Paint(drawable, maskChain);
        }
        return list;
    }

    /// <summary>A number that sorts by z, the largest first, and then by <paramref name="index"/>, its lower half.</summary>
    private static long SortKey(float z, int index)
    {
        // Subtracting from 0 gives both zeros the same bits. The bits of negative floats count the wrong way round.
        var bits = BitConverter.SingleToInt32Bits(0 - z);
        return (long)(bits < 0 ? bits ^ int.MaxValue : bits) << 32 | (uint)index;
    }

    private void Collect(Node node, int maskChain)
    {
        if (!node.IsOn)
            return;

        if (node.Masks is not null)
            maskChain = Link(node.Masks, maskChain);

        foreach (var component in node.ComponentSpan)
        {
            if (component is Drawable { Enabled: true, HasSomethingToDraw: true } drawable)
            {
                order.Add(SortKey(node.Z, found.Count));
                found.Add((drawable, maskChain));
            }
        }
        foreach (var child in node.ChildSpan)
            Collect(child, maskChain);
    }

    private int Link(List<Mask> added, int maskChain)
    {
        foreach (var mask in added)
        {
            if (!mask.IsOn)
                continue;
            masks.Add(new MaskLink(mask.WorldBounds, maskChain));
            maskChain = masks.Count - 1;
        }
        return maskChain;
    }
}
