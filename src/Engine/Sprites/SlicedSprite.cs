namespace Torvel.Engine;

/// <summary>Stretches the middle of its picture. The borders keep their size, or shrink together where they don't fit.</summary>
public sealed class SlicedSprite : SizedSprite
{
    /// <summary>Borders that meet leave no middle to stretch; this much of the picture then stands in for it.</summary>
    private const float ThinnestMiddle = 0.001f;

    /// <summary>A sprite that gets its picture later.</summary>
    public SlicedSprite() { }

    /// <summary>A sprite that shows a picture of a collection.</summary>
    public SlicedSprite(SpriteCollection collection, string picture)
        : base(collection, picture) { }

    /// <summary>Left, right, top and bottom, as shares of the picture.</summary>
    public Vector4 Borders => Shown?.Borders ?? default;

    private protected override void Paint(Painter painter, SpritePicture picture, in Rect uv)
    {
        var area = Area(trimmed: false);
        var whole = picture.Bounds;
        var lower = new Vector2(Borders.X, Borders.W) * whole.Size;
        var upper = new Vector2(Borders.Y, Borders.Z) * whole.Size;
        var both = Vector2.Max(lower + upper, new Vector2(ThinnestMiddle));
        var fit = Vector2.Min(area.Size / both, Vector2.One);
        var middleEnd = Vector2.Max(whole.Max - upper, whole.Min + lower + new Vector2(ThinnestMiddle));

        ReadOnlySpan<Vector2> from = [whole.Min, whole.Min + lower, middleEnd, whole.Max];
        ReadOnlySpan<Vector2> to = [area.Min, area.Min + lower * fit, area.Max - upper * fit, area.Max];
        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
                PaintPart(painter, picture, uv, Cell(from, column, row), Cell(to, column, row));
        }
    }

    private static Rect Cell(ReadOnlySpan<Vector2> lines, int column, int row) =>
        Rect.Between(new Vector2(lines[column].X, lines[row].Y), new Vector2(lines[column + 1].X, lines[row + 1].Y));
}
