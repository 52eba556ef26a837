using System.Runtime.CompilerServices;

namespace Torvel.Art;

/// <summary>
/// One picture: a stack of shapes that get ink, shade and rim light by rule. Lengths are pixels of the 2x set, 100 to a
/// world unit, y down. A finished picture may be drawn and measured by several threads at once.
/// </summary>
public sealed class Pic
{
    /// <summary>The length of a world unit.</summary>
    public const float PixelsPerUnit = 100;

    /// <summary>The width of the outline round every solid shape.</summary>
    public const float Ink = 5;

    /// <summary>The colour of outlines: never black.</summary>
    public static readonly SKColor InkColor = new(0xFF2D1B3F);

    private readonly List<Solid> solids = [];

    // Each step gets a factor for its line widths, so that a picture can be shown smaller with ink as bold as before.
    private readonly List<Action<SKCanvas, float>> steps = [];

    // Boxed, so that another thread sees all of it or nothing.
    private StrongBox<SKRect>? drawn;

    /// <summary>A rectangle that surely holds everything; with turned parts it is too large.</summary>
    public SKRect Bounds { get; private set; } = SKRect.Empty;

    /// <summary>The rectangle that really has paint in it, in whole pixels. Finding it costs one drawing.</summary>
    public SKRect Drawn => (drawn ??= new(Raster.Trimmed(this).Area)).Value;

    /// <summary>A solid shape with ink, shade and rim light.</summary>
    /// <param name="shade">The width of the dark side; by default it follows from the size.</param>
    /// <param name="rim">The width of the lit edge.</param>
    /// <param name="open">The area without ink, where a part flows into its neighbour.</param>
    /// <param name="cast">How far its shadow falls on what lies below.</param>
    /// <param name="line">The width of its ink.</param>
    public Pic Add(
        SKPath shape,
        Tone tone,
        float shade = -1,
        float rim = 3.5f,
        SKPath? open = null,
        float cast = 0,
        float line = Ink
    )
    {
        var bounds = shape.TightBounds;
        Grow(bounds, line);
        if (shade < 0)
            shade = Math.Clamp(Math.Min(bounds.Width, bounds.Height) * .18f, 3, 18);
        var solid = new Solid(shape, tone, shade, rim, open, cast, line);
        solids.Add(solid);
        return Then(solid.Draw);
    }

    /// <summary>A flat spot on the last solid shape, cut off at its edge.</summary>
    public Pic Dab(SKPath shape, SKColor color) =>
        OnLastSolid(
            (canvas, _) =>
            {
                using var paint = Paints.Fill(color);
                canvas.DrawPath(shape, paint);
            }
        );

    /// <summary>A shaded marking on the last solid shape, cut off at its edge.</summary>
    public Pic On(SKPath shape, Tone tone, float shade = 5) =>
        OnLastSolid(
            (canvas, _) =>
            {
                using var paint = Paints.Fill(tone.Base);
                canvas.DrawPath(shape, paint);
                canvas.ClipPath(shape, SKClipOperation.Intersect, true);
                paint.Color = tone.Shade;
                Solid.PaintFarSide(canvas, shape, shade, paint);
            }
        );

    /// <summary>A crease on the last solid shape, cut off at its edge; in ink unless a colour is given.</summary>
    public Pic Line(SKPath shape, float width, SKColor? color = null) =>
        OnLastSolid(
            (canvas, bold) =>
            {
                using var pen = Paints.Pen(color ?? InkColor, width * bold);
                canvas.DrawPath(shape, pen);
            }
        );

    /// <summary>A shape without ink that isn't cut off: light, dust, shadow.</summary>
    public Pic Flat(SKPath shape, SKColor color, float blur = 0, SKBlendMode mode = SKBlendMode.SrcOver)
    {
        if (mode == SKBlendMode.SrcOver)
            Grow(shape.TightBounds, blur * 2);
        return Then(
            (canvas, _) =>
            {
                using var paint = Paints.Fill(color, mode);
                using var soft = blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) : null;
                paint.MaskFilter = soft;
                canvas.DrawPath(shape, paint);
            }
        );
    }

    /// <summary>A shape without ink whose colours change evenly along the way from one point to another.</summary>
    public Pic Fade(SKPath shape, SKPoint from, SKPoint to, params SKColor[] colors) =>
        Shaded(shape, () => SKShader.CreateLinearGradient(from, to, colors, SKShaderTileMode.Clamp));

    /// <summary>A disc without ink whose colours change evenly from its middle to its edge.</summary>
    public Pic Glow(float x, float y, float radius, params SKColor[] colors) =>
        Shaded(
            Oval(x, y, radius),
            () => SKShader.CreateRadialGradient(new(x, y), radius, colors, SKShaderTileMode.Clamp)
        );

    /// <summary>Anything drawn straight on the canvas, within the given bounds. It may be called more than once.</summary>
    public Pic Paint(SKRect bounds, Action<SKCanvas> draw)
    {
        Grow(bounds, 0);
        return Then((canvas, _) => draw(canvas));
    }

    /// <summary>Another picture placed in this one; its ink shrinks with it. A negative size mirrors it.</summary>
    public Pic Put(Pic other, float x = 0, float y = 0, float turn = 0, float size = 1) =>
        Put(
            other,
            SKMatrix
                .CreateTranslation(x, y)
                .PreConcat(SKMatrix.CreateRotationDegrees(turn))
                .PreConcat(SKMatrix.CreateScale(size, Math.Abs(size)))
        );

    /// <summary>Another picture placed by any transform, its lines widened by <paramref name="bold"/>.</summary>
    public Pic Put(Pic other, SKMatrix matrix, float bold = 1)
    {
        Grow(matrix.MapRect(other.Bounds), bold > 1 ? Ink * (1 - 1 / bold) : 0);
        return Then(
            (canvas, outerBold) =>
            {
                canvas.Save();
                canvas.Concat(matrix);
                other.Draw(canvas, outerBold * bold);
                canvas.Restore();
            }
        );
    }

    /// <summary>The same picture at another size, its ink as bold as before.</summary>
    public Pic Sized(float size) => new Pic().Put(this, SKMatrix.CreateScale(size, size), 1 / size);

    /// <summary>The picture cut off at the edges of a tile whose upper left corner is (0, 0).</summary>
    public Pic Cut(float width, float height) =>
        new Pic().Paint(
            new(0, 0, width, height),
            canvas =>
            {
                canvas.Save();
                canvas.ClipRect(new(0, 0, width, height));
                Draw(canvas);
                canvas.Restore();
            }
        );

    /// <summary>The picture with its middle at (0, 0).</summary>
    public Pic Centred() => new Pic().Put(this, -Drawn.MidX, -Drawn.MidY);

    /// <summary>Draws it in a layer of its own, so that its blend modes reach nothing below.</summary>
    public void Draw(SKCanvas canvas, float bold = 1)
    {
        var margin = 4 + Ink * bold;
        canvas.SaveLayer(SKRect.Inflate(Bounds, margin, margin), null);
        foreach (var solid in solids)
            solid.DrawInk(canvas, bold);
        foreach (var step in steps)
            step(canvas, bold);
        canvas.Restore();
    }

    private Pic Shaded(SKPath shape, Func<SKShader> createShader) =>
        Paint(
            shape.TightBounds,
            canvas =>
            {
                using var shader = createShader();
                using var paint = new SKPaint { IsAntialias = true, Shader = shader };
                canvas.DrawPath(shape, paint);
            }
        );

    private Pic OnLastSolid(Action<SKCanvas, float> step)
    {
        if (solids.Count == 0)
            throw new InvalidOperationException("Dab, On and Line need a solid shape to lie on: Add one first.");

        var edge = solids[^1].Outline;
        return Then(
            (canvas, bold) =>
            {
                canvas.Save();
                canvas.ClipPath(edge, SKClipOperation.Intersect, true);
                step(canvas, bold);
                canvas.Restore();
            }
        );
    }

    private Pic Then(Action<SKCanvas, float> step)
    {
        steps.Add(step);
        drawn = null;
        return this;
    }

    private void Grow(SKRect bounds, float margin)
    {
        bounds.Inflate(margin, margin);
        Bounds = Bounds.IsEmpty ? bounds : SKRect.Union(Bounds, bounds);
    }
}
