namespace Torvel.Engine;

/// <summary>Shows a sector of its picture, clockwise from the top, round the middle of the untrimmed picture.</summary>
public sealed class RadialSprite : Sprite
{
    /// <summary>A sprite that gets its picture later.</summary>
    public RadialSprite() { }

    /// <summary>A sprite that shows a picture of a collection.</summary>
    public RadialSprite(SpriteCollection collection, string picture)
        : base(collection, picture) { }

    /// <summary>The share of a full turn that shows. It keeps any value and draws it held within 0 to 1.</summary>
    public float Fill { get; set; } = 1;

    private protected override void Paint(Painter painter, SpritePicture picture, in Rect uv)
    {
        if (Fill >= 1)
            painter.Quad(picture.Bounds, uv);
        else if (Fill > 0)
            PaintSector(painter, picture, uv);
    }

    // A sector of more than half a turn isn't convex, so the right and the left half are painted apart.
    private void PaintSector(Painter painter, SpritePicture picture, in Rect uv)
    {
        Span<Corner> whole = stackalloc Corner[4];
        Span<Corner> half = stackalloc Corner[5];
        Span<Corner> sector = stackalloc Corner[6];
        Polygon.FromRect(picture.Bounds, uv, Matrix3x2.Identity, whole);
        var center = picture.Frame.Center;
        var endsOnTheLeft = Fill > 0.5f;
        if (endsOnTheLeft)
            painter.Shape(Polygon.Cut(whole, center, Vector2.UnitX, half));

        var lastHalf = Polygon.Cut(whole, center, endsOnTheLeft ? -Vector2.UnitX : Vector2.UnitX, half);
        var (sin, cos) = float.SinCosPi(2 * Fill);
        painter.Shape(Polygon.Cut(lastHalf, center, new Vector2(-cos, sin), sector));
    }
}
