namespace Torvel.Engine;

/// <summary>Cuts convex polygons.</summary>
internal static class Polygon
{
    /// <summary>
    /// Keeps the side of a line that <paramref name="inward"/> points to. <paramref name="room"/> must hold one
    /// corner more than the polygon has.
    /// </summary>
    /// <returns>The filled part of the room; empty when no area is left.</returns>
    public static Span<Corner> Cut(
        scoped ReadOnlySpan<Corner> corners,
        Vector2 onLine,
        Vector2 inward,
        Span<Corner> room
    )
    {
        if (corners.IsEmpty)
            return [];

        var count = 0;
        var from = corners[^1];
        var fromDepth = Vector2.Dot(from.Position - onLine, inward);
        foreach (var to in corners)
        {
            var toDepth = Vector2.Dot(to.Position - onLine, inward);
            if (fromDepth * toDepth < 0 && count < room.Length)
            {
                var share = fromDepth / (fromDepth - toDepth);
                room[count++] = new Corner(
                    from.Position + (to.Position - from.Position) * share,
                    from.Uv + (to.Uv - from.Uv) * share
                );
            }
            if (toDepth >= 0 && count < room.Length)
                room[count++] = to;
            (from, fromDepth) = (to, toDepth);
        }
        return count < 3 ? [] : room[..count];
    }

    public static Rect Bounds(ReadOnlySpan<Corner> corners)
    {
        var min = corners[0].Position;
        var max = min;
        foreach (var corner in corners[1..])
        {
            min = Vector2.MinNative(min, corner.Position);
            max = Vector2.MaxNative(max, corner.Position);
        }
        return Rect.Between(min, max);
    }

    /// <summary>
    /// The corners of a rectangle, counter-clockwise from the lower left. Texture places count y down.
    /// </summary>
    public static void FromRect(in Rect area, in Rect uv, in Matrix3x2 matrix, Span<Corner> corners)
    {
        corners[0] = new Corner(Vector2.Transform(area.Min, matrix), new Vector2(uv.X, uv.Top));
        corners[1] = new Corner(Vector2.Transform(new Vector2(area.Right, area.Y), matrix), uv.Max);
        corners[2] = new Corner(Vector2.Transform(area.Max, matrix), new Vector2(uv.Right, uv.Y));
        corners[3] = new Corner(Vector2.Transform(new Vector2(area.X, area.Top), matrix), uv.Min);
    }
}
