namespace Torvel.Engine;

/// <summary>A rectangle. On a turned node it counts by the upright rectangle round it.</summary>
public sealed class HitBox : HitShape
{
    /// <summary>Width and height in its node's space.</summary>
    public Vector2 Size { get; set; }

    /// <summary>The upright rectangle round the box as its node stands now.</summary>
    public Rect WorldBounds => Rect.Around(Offset, Size).Transformed(Node.WorldMatrix);

    internal override RoundedBox WorldShape => RoundedBox.Of(WorldBounds);
}
