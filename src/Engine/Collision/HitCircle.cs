namespace Torvel.Engine;

/// <summary>A circle. On an unevenly scaled node it grows by the larger factor.</summary>
public sealed class HitCircle : HitShape
{
    /// <summary>The radius in its node's space.</summary>
    public float Radius { get; set; }

    internal override RoundedBox WorldShape => RoundedBox.Circle(WorldCenter, WorldRadius);

    private float WorldRadius => Radius * MathF.Max(MathF.Abs(Node.WorldScale.X), MathF.Abs(Node.WorldScale.Y));
}
