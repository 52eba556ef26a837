namespace Torvel.Art;

/// <summary>A named picture and how it is cut out. All lengths are those of the drawing: 2x pixels, y down.</summary>
public sealed class Picture(string name, Func<Pic> draw, string source)
{
    private Func<SKRect, SKPoint> pivotIn = _ => SKPoint.Empty;
    private Func<SKRect, SKRect> frameRound = bounds => bounds;
    private SKRect? cut;
    private (float Left, float Right, float Top, float Bottom)? borders;
    private float density = 1;

    /// <summary>The name that the game asks for.</summary>
    public string Name => name;

    /// <summary>The file and line that added it.</summary>
    public string Source => source;

    /// <summary>Whether a grey copy is packed with it.</summary>
    public bool HasGreyTwin { get; private set; }

    /// <summary>Puts the pivot at a point of the drawing.</summary>
    public Picture Pivot(float x, float y)
    {
        pivotIn = _ => new(x, y);
        return this;
    }

    /// <summary>Puts the pivot at shares of the frame: (0, 0) is its upper left corner, (.5, 1) its foot.</summary>
    public Picture Anchor(float across, float down)
    {
        pivotIn = frame => new(frame.Left + frame.Width * across, frame.Top + frame.Height * down);
        return this;
    }

    /// <summary>Puts the pivot in the middle of the frame.</summary>
    public Picture Centred() => Anchor(.5f, .5f);

    /// <summary>Sets the untrimmed size that the game measures; only the paint is stored.</summary>
    public Picture Frame(float x, float y, float width, float height)
    {
        frameRound = _ => SKRect.Create(x, y, width, height);
        return this;
    }

    /// <summary>Makes the untrimmed frame so many times as wide as the paint: 1.5 for foes.</summary>
    public Picture Frame(float widths)
    {
        frameRound = bounds => SKRect.Inflate(bounds, bounds.Width * (widths - 1) / 2, 0);
        return this;
    }

    /// <summary>Stores exactly this rectangle, with or without paint: for tiles, bars and all that has a set size.</summary>
    public Picture Cut(float x, float y, float width, float height)
    {
        cut = SKRect.Create(x, y, width, height);
        return this;
    }

    /// <summary>Stores exactly a rectangle of this size whose middle is (0, 0).</summary>
    public Picture Size(float width, float height) => Cut(-width / 2, -height / 2, width, height);

    /// <summary>Sets how much of each edge keeps its size when the picture is sliced.</summary>
    public Picture Borders(float left, float right, float top, float bottom)
    {
        borders = (left, right, top, bottom);
        return this;
    }

    /// <summary>Sets the same slice border on all sides.</summary>
    public Picture Borders(float all) => Borders(all, all, all, all);

    /// <summary>Packs a grey copy too, which the game needs to show it with less saturation.</summary>
    public Picture WithGrey()
    {
        HasGreyTwin = true;
        return this;
    }

    /// <summary>Stores it with fewer or more pixels at the same size in the world: .25 is plenty for a glow.</summary>
    public Picture Density(float pixelsPerPixel)
    {
        density = pixelsPerPixel;
        return this;
    }

    /// <summary>Draws it. Width and height in pixels are even, so that the 1x set is exactly half.</summary>
    public Cutout Render()
    {
        var (pixels, bounds) = CutOut(draw());
        if (borders is { } edge && (edge.Left + edge.Right > bounds.Width || edge.Top + edge.Bottom > bounds.Height))
            throw new InvalidOperationException($"Its borders don't fit in {bounds.Width} x {bounds.Height} pixels.");

        var frame = frameRound(bounds);
        var pivot = pivotIn(frame);
        bounds.Offset(-pivot.X, -pivot.Y);
        frame.Offset(-pivot.X, -pivot.Y);
        return new(this, pixels, bounds, frame, borders);
    }

    private static int Even(float length) => (int)MathF.Ceiling(length / 2) * 2;

    private (Raster Pixels, SKRect Bounds) CutOut(Pic pic)
    {
        if (cut is { } exact)
            return (Stretched(pic, exact), exact);

        var (trimmed, area) = Raster.Trimmed(pic);
        if (area.Width == 0)
            throw new InvalidOperationException("It has no paint. A picture that is meant to be empty needs a Size.");
        if (density != 1)
            return (Stretched(pic, area), area);

        var size = new SKSizeI(Even(area.Width), Even(area.Height));
        return (trimmed.Part(SKRectI.Create(size)), SKRectI.Create(area.Location, size));
    }

    private Raster Stretched(Pic pic, SKRect area) =>
        Raster.Of(pic, area, Even(area.Width * density), Even(area.Height * density));
}
