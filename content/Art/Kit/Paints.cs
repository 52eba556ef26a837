namespace Torvel.Art;

/// <summary>Smooth-edged paints for drawing straight on a canvas. The caller disposes of them.</summary>
public static class Paints
{
    /// <summary>Fills with one colour.</summary>
    public static SKPaint Fill(SKColor color, SKBlendMode mode = SKBlendMode.SrcOver) =>
        new()
        {
            IsAntialias = true,
            Color = color,
            BlendMode = mode,
        };

    /// <summary>Draws lines with round ends and corners.</summary>
    public static SKPaint Pen(SKColor color, float width) =>
        new()
        {
            IsAntialias = true,
            Color = color,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = width,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };
}
