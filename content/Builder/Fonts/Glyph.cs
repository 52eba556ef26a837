using Torvel.Art;

namespace Torvel.Builder;

/// <summary>A character's outline in one cut, from the pen on the baseline, in pixels of the large set.</summary>
internal sealed record Glyph(int Character, SKPath Outline, float Advance)
{
    private static readonly SKColor[] Gold = [new(0xFFFFF3B0), new(0xFFFFD84D), new(0xFFFFA62E)];

    /// <summary>Its pixels and where they lie from the pen at the top of the line; none for a blank.</summary>
    public (Raster Pixels, SKPoint Corner)? Draw(FontCut cut, float scale)
    {
        if (Outline.IsEmpty)
            return null;

        // An empty pixel all round keeps the edges smooth at every size.
        var reach = SKRect.Inflate(Outline.TightBounds, cut.Ink, cut.Ink);
        reach.Bottom += ShadowDrop(cut);
        var area = SKRectI.Inflate(SKRectI.Ceiling(SKMatrix.CreateScale(scale, scale).MapRect(reach), true), 1, 1);
        var pixels = new Raster(area.Width, area.Height).Paint(canvas =>
        {
            canvas.Translate(-area.Left, -area.Top);
            canvas.Scale(scale);
            if (cut.Ink > 0)
                DrawInk(canvas, cut);
            DrawFill(canvas, cut);
        });
        return (pixels, new(area.Left + cut.Tracking / 2 * scale, area.Top + cut.Baseline * scale));
    }

    private static float ShadowDrop(FontCut cut) => cut.Ink * .75f;

    private void DrawInk(SKCanvas canvas, FontCut cut)
    {
        using var pen = Paints.Pen(Pic.InkColor, cut.Ink * 2);
        pen.Style = SKPaintStyle.StrokeAndFill;
        using var shadow = Outline.Move(0, ShadowDrop(cut));
        canvas.DrawPath(shadow, pen);
        canvas.DrawPath(Outline, pen);
    }

    private void DrawFill(SKCanvas canvas, FontCut cut)
    {
        using var fill = Paints.Fill(SKColors.White);
        using var gold = cut.IsGold
            ? SKShader.CreateLinearGradient(new(0, -cut.Em * .75f), new(0, 0), Gold, SKShaderTileMode.Clamp)
            : null;
        fill.Shader = gold;
        canvas.DrawPath(Outline, fill);
    }
}
