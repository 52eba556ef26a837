namespace Torvel.Engine;

/// <summary>A smooth path through the children of its node, in their order.</summary>
public sealed class Curve : Component
{
    private Spline? spline;

    /// <summary>The world point at a share of the path's length, so that the points at i/N are evenly spaced.</summary>
    public Vector3 At(float share)
    {
        if (Node.Children.Count == 0)
            return Node.Position;
        if (spline is null || !RunsThroughChildren(spline.Points))
            spline = new Spline([.. Node.Children.Select(child => child.Position)]);
        return spline.At(share);
    }

    private bool RunsThroughChildren(ReadOnlySpan<Vector3> points)
    {
        if (points.Length != Node.Children.Count)
            return false;

        for (var i = 0; i < points.Length; i++)
        {
            if (points[i] != Node.Children[i].Position)
                return false;
        }
        return true;
    }
}
