namespace Torvel.Engine;

/// <summary>A sprite that fills a rectangle of a given size. Its anchor takes the place of the picture's pivot.</summary>
public abstract class SizedSprite : Sprite
{
    private protected SizedSprite() { }

    private protected SizedSprite(SpriteCollection collection, string picture)
        : base(collection, picture) => Size = Collection[picture].Frame.Size * Viewport.PixelsPerUnit;

    /// <summary>In pixels, 100 to the unit, before its own scale. It starts as the size of the constructor's picture.</summary>
    public Vector2 Size { get; set; }

    /// <summary>The point of the rectangle that lies at the node.</summary>
    public Anchor Anchor { get; set; } = Anchor.MiddleCenter;

    private protected sealed override Rect Area(bool trimmed) =>
        Rect.Anchored(Anchor, Vector2.Max(Size, Vector2.Zero) / Viewport.PixelsPerUnit);
}
