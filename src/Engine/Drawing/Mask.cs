namespace Torvel.Engine;

/// <summary>
/// Hides <see cref="Target"/> and all below it inside a rectangle of this node; what is hidden can't be touched there.
/// Everything else shows as usual. The rectangle stays upright.
/// </summary>
public sealed class Mask : Component
{
    /// <summary>The topmost node that is hidden.</summary>
    public Node? Target
    {
        get;
        set
        {
            field?.Masks?.Remove(this);
            field = value;
            if (value is not null)
                (value.Masks ??= []).Add(this);
        }
    }

    /// <summary>In units of its node.</summary>
    public Vector2 Size { get; set; }

    /// <summary>The point of the rectangle that lies at the node.</summary>
    public Anchor Anchor { get; set; } = Anchor.MiddleCenter;

    /// <summary>Where it hides.</summary>
    public Rect WorldBounds => Rect.Anchored(Anchor, Size).Transformed(Node.WorldMatrix);

    /// <summary>Whether any mask hides a node at a world point.</summary>
    internal static bool Hides(Node node, Vector2 point)
    {
        for (var above = node; above is not null; above = above.Parent)
        {
            if (above.Masks is null)
                continue;
            foreach (var mask in above.Masks)
            {
                if (mask.IsOn && mask.WorldBounds.Contains(point))
                    return true;
            }
        }
        return false;
    }

    protected override void OnDestroyed() => Target = null;
}
