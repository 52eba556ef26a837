namespace Torvel.Engine;

/// <summary>Shows the left share of its picture. Its bounds stay those of the whole picture.</summary>
public sealed class ClippedSprite : Sprite
{
    /// <summary>A sprite that gets its picture later.</summary>
    public ClippedSprite() { }

    /// <summary>A sprite that shows a picture of a collection.</summary>
    public ClippedSprite(SpriteCollection collection, string picture)
        : base(collection, picture) { }

    /// <summary>The share that shows. It keeps any value and draws it held within 0 to 1.</summary>
    public float Fill { get; set; } = 1;

    private protected override void Paint(Painter painter, SpritePicture picture, in Rect uv)
    {
        var fill = Math.Clamp(Fill, 0, 1);
        if (fill > 0)
            painter.Quad(
                picture.Bounds with
                {
                    Width = picture.Bounds.Width * fill,
                },
                uv with
                {
                    Width = uv.Width * fill,
                }
            );
    }
}
