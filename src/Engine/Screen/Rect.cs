namespace Torvel.Engine;

/// <summary>An upright rectangle: its corner with the smallest x and y (in the world the lower left), and its size.</summary>
public readonly record struct Rect(float X, float Y, float Width, float Height)
{
    /// <summary>The smallest x.</summary>
    public float Left => X;

    /// <summary>The smallest y.</summary>
    public float Bottom => Y;

    /// <summary>The largest x.</summary>
    public float Right => X + Width;

    /// <summary>The largest y.</summary>
    public float Top => Y + Height;

    /// <summary>The corner with the smallest x and y.</summary>
    public Vector2 Min => new(X, Y);

    /// <summary>The corner with the largest x and y.</summary>
    public Vector2 Max => new(Right, Top);

    /// <summary>Width and height.</summary>
    public Vector2 Size => new(Width, Height);

    /// <summary>Half the size.</summary>
    public Vector2 Extents => Size / 2;

    /// <summary>The middle.</summary>
    public Vector2 Center => Min + Extents;

    /// <summary>The rectangle between any two opposite corners.</summary>
    public static Rect Between(Vector2 corner, Vector2 opposite)
    {
        var min = Vector2.MinNative(corner, opposite);
        var size = Vector2.Abs(opposite - corner);
        return new Rect(min.X, min.Y, size.X, size.Y);
    }

    /// <summary>The rectangle of a size round a centre.</summary>
    public static Rect Around(Vector2 center, Vector2 size) => Between(center - size / 2, center + size / 2);

    /// <summary>The rectangle of a size that has its anchor point at (0, 0).</summary>
    public static Rect Anchored(Anchor anchor, Vector2 size)
    {
        var corner = -anchor.Share() * size;
        return Between(corner, corner + size);
    }

    /// <summary>Whether the point is inside or on the edge.</summary>
    public bool Contains(Vector2 point) => point.X >= X && point.X <= Right && point.Y >= Y && point.Y <= Top;

    /// <summary>Whether the two share more than an edge.</summary>
    public bool Overlaps(Rect other) => X < other.Right && other.X < Right && Y < other.Top && other.Y < Top;

    /// <summary>Scaled about (0, 0). A negative factor mirrors it; the size stays positive.</summary>
    public Rect Scaled(Vector2 factor) => Between(Min * factor, Max * factor);

    /// <summary>The smallest upright rectangle round this one after it was moved, turned and scaled.</summary>
    public Rect Transformed(Matrix3x2 matrix)
    {
        var size = Vector2.Abs(matrix.X * Width) + Vector2.Abs(matrix.Y * Height);
        return Around(Vector2.Transform(Center, matrix), size);
    }
}
