namespace Torvel.Engine;

/// <summary>All points within a radius of an upright box: one form, and so one test, for circles and rectangles.</summary>
internal readonly record struct RoundedBox(Vector2 Center, Vector2 Extents, float Radius)
{
    public static RoundedBox Of(Rect rect) => new(rect.Center, rect.Extents, 0);

    public static RoundedBox Circle(Vector2 center, float radius) => new(center, Vector2.Zero, radius);

    public bool Touches(RoundedBox other)
    {
        var gap = Vector2.Max(Vector2.Abs(Center - other.Center) - Extents - other.Extents, Vector2.Zero);
        return gap.Length() <= Radius + other.Radius;
    }
}
