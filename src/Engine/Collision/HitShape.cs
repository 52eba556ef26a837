namespace Torvel.Engine;

/// <summary>A shape that <see cref="Overlaps"/> finds while it is on, on the layer of its node.</summary>
public abstract class HitShape : Component
{
    private protected HitShape() { }

    /// <summary>The shape's centre in its node's space.</summary>
    public Vector2 Offset { get; set; }

    internal Vector2 WorldCenter => Vector2.Transform(Offset, Node.WorldMatrix);

    internal abstract RoundedBox WorldShape { get; }
}
