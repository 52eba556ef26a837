namespace Torvel.Engine;

/// <summary>
/// A rectangle in its node's space that takes presses. The nearest one under a press takes it from all others, even
/// when its <see cref="TouchItem"/> is missing or disabled; a disabled box lets it through.
/// </summary>
public sealed class TouchBox : Component
{
    /// <summary>In units of its node.</summary>
    public Vector2 Size { get; set; }

    /// <summary>Its centre in its node's space.</summary>
    public Vector2 Offset { get; set; }

    /// <summary>Offset and size in one, such as a sprite's bounds give them.</summary>
    public Rect Bounds
    {
        get => Rect.Around(Offset, Size);
        set => (Offset, Size) = (value.Center, value.Size);
    }

    /// <summary>The upright world rectangle round it.</summary>
    public Rect WorldBounds => Bounds.Transformed(Node.WorldMatrix);

    /// <summary>Whether a world point lies in the box and no mask hides it there. A box without area has no points.</summary>
    internal bool Covers(Vector2 world) =>
        Size.X * Size.Y != 0
        && Matrix3x2.Invert(Node.WorldMatrix, out var toLocal)
        && Bounds.Contains(Vector2.Transform(world, toLocal))
        && !Mask.Hides(Node, world);
}
