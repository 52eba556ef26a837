namespace Torvel.Engine;

/// <summary>
/// Finds the shapes that overlap or touch an area, as their nodes stand at this very moment. A query writes into the
/// caller's buffer, nearest centre first, returns the number written, and allocates nothing.
/// </summary>
public sealed class Overlaps
{
    private readonly LiveList<HitShape> shapes;

    internal Overlaps(SceneTree tree) => shapes = tree.Track<HitShape>();

    /// <summary>The shapes in a circle, on a set of layers from <see cref="Layers.Mask"/>.</summary>
    public int Circle(Vector2 center, float radius, int layers, HitShape[] found) =>
        Search(RoundedBox.Circle(center, radius), layers, found);

    /// <summary>The shapes in the upright rectangle between any two opposite corners, on a set of layers.</summary>
    public int Rectangle(Vector2 corner, Vector2 opposite, int layers, HitShape[] found) =>
        Search(RoundedBox.Of(Rect.Between(corner, opposite)), layers, found);

    /// <summary>Sorts a shape in among those found so far; in a full buffer the farthest drops out.</summary>
    private static int SortIn(HitShape shape, Vector2 center, HitShape[] found, int count)
    {
        var distance = Vector2.DistanceSquared(shape.WorldCenter, center);
        var place = count;
        while (place > 0 && Vector2.DistanceSquared(found[place - 1].WorldCenter, center) > distance)
            place--;
        if (place == found.Length)
            return count;

        count = Math.Min(count + 1, found.Length);
        Array.Copy(found, place, found, place + 1, count - place - 1);
        found[place] = shape;
        return count;
    }

    private int Search(RoundedBox area, int layers, HitShape[] found)
    {
        var count = 0;
        foreach (var shape in shapes.Items)
        {
            if ((layers & (1 << shape.Node.Layer)) != 0 && area.Touches(shape.WorldShape))
                count = SortIn(shape, area.Center, found, count);
        }
        return count;
    }
}
