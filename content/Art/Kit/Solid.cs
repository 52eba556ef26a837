namespace Torvel.Art;

/// <summary>How a solid shape is inked and lit. See <see cref="Pic.Add"/> for the meaning of its values.</summary>
internal sealed record Solid(SKPath Outline, Tone Tone, float Shade, float Rim, SKPath? Open, float Cast, float Line)
{
    /// <summary>Points to the light: above, a little left.</summary>
    private static readonly SKPoint Light = new(-.5f, -.87f);

    /// <summary>Paints all that the shape leaves uncovered when it is moved towards the light.</summary>
    public static void PaintFarSide(SKCanvas canvas, SKPath shape, float width, SKPaint paint)
    {
        using var moved = shape.Move(Light.X * width, Light.Y * width);
        canvas.Save();
        canvas.ClipPath(moved, SKClipOperation.Difference, true);
        canvas.DrawPaint(paint);
        canvas.Restore();
    }

    public void DrawInk(SKCanvas canvas, float bold)
    {
        if (Line <= 0)
            return;

        canvas.Save();
        if (Open != null)
            canvas.ClipPath(Open, SKClipOperation.Difference, true);
        using var pen = Paints.Pen(Pic.InkColor, Line * 2 * bold);
        canvas.DrawPath(Outline, pen);
        canvas.Restore();
    }

    public void Draw(SKCanvas canvas, float bold)
    {
        if (Cast > 0)
            DrawCastShadow(canvas);
        DrawInk(canvas, bold);

        // The tones replace each other inside a layer, so that no base colour shines through at the edge.
        var bounds = Outline.TightBounds;
        canvas.SaveLayer(SKRect.Inflate(bounds, 2, 2), null);
        DrawFill(canvas, bounds);
        using var paint = Paints.Fill(Tone.Shade, SKBlendMode.SrcATop);
        if (Shade > 0)
            PaintFarSide(canvas, Outline, Shade, paint);
        paint.Color = Tone.Light;
        if (Rim > 0)
            PaintFarSide(canvas, Outline, -Rim * bold, paint);
        canvas.Restore();
    }

    private void DrawCastShadow(SKCanvas canvas)
    {
        using var paint = Paints.Fill(Pic.InkColor.WithAlpha(70), SKBlendMode.SrcATop);
        using var moved = Outline.Move(Cast * .35f, Cast);
        canvas.DrawPath(moved, paint);
    }

    private void DrawFill(SKCanvas canvas, SKRect bounds)
    {
        var top = Open == null ? Tone.Mix(Tone.Base, Tone.Light, .3f) : Tone.Base;
        using var gradient = SKShader.CreateLinearGradient(
            new(0, bounds.Top),
            new(0, bounds.Bottom),
            [top, Tone.Base, Tone.Base],
            [0, .55f, 1],
            SKShaderTileMode.Clamp
        );
        using var paint = new SKPaint { IsAntialias = true, Shader = gradient };
        canvas.DrawPath(Outline, paint);
    }
}
