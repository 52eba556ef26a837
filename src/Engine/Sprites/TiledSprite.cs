namespace Torvel.Engine;

/// <summary>
/// Repeats its picture from the anchor's side and cuts the last tile. A centred anchor starts at the left or the top.
/// </summary>
public sealed class TiledSprite : SizedSprite
{
    /// <summary>The share of a tile that is only a rounding error.</summary>
    private const float Sliver = 1e-4f;

    /// <summary>A sprite that gets its picture later.</summary>
    public TiledSprite() { }

    /// <summary>A sprite that shows a picture of a collection.</summary>
    public TiledSprite(SpriteCollection collection, string picture)
        : base(collection, picture) { }

    private protected override void Paint(Painter painter, SpritePicture picture, in Rect uv)
    {
        var area = Area(trimmed: false);
        var frame = picture.Frame;
        var columns = (int)MathF.Ceiling(area.Width / frame.Width - Sliver);
        var rows = (int)MathF.Ceiling(area.Height / frame.Height - Sliver);
        var anchor = Anchor.Share();
        var start = new Vector2(
            anchor.X == 1 ? area.Right - columns * frame.Width : area.X,
            anchor.Y == 0 ? area.Y : area.Top - rows * frame.Height
        );

        for (var row = 0; row < rows; row++)
        {
            for (var column = 0; column < columns; column++)
            {
                var corner = start + new Vector2(column, row) * frame.Size;
                var min = Vector2.MaxNative(corner, area.Min);
                var max = Vector2.MinNative(start + new Vector2(column + 1, row + 1) * frame.Size, area.Max);
                var part = Rect.Between(frame.Min + (min - corner), frame.Min + (max - corner));
                PaintPart(painter, picture, uv, part, Rect.Between(min, max));
            }
        }
    }
}
