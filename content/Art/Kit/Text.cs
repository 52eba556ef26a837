namespace Torvel.Art;

/// <summary>Outlined lettering within a picture. Words that need translating belong to the game's texts instead.</summary>
public static class Text
{
    private const float LineDistance = 1.1f;
    private const float HalfCapitalHeight = .355f;

    private static readonly SKTypeface Face = SKTypeface.FromStream(
        typeof(Text).Assembly.GetManifestResourceStream("Lettering")
    );

    /// <summary>The width of the longest line.</summary>
    public static float Width(string text, float size)
    {
        using var font = Font(size);
        return text.Split('\n').Max(line => font.MeasureText(line));
    }

    /// <summary>The letters as a shape, with the middle of the capitals at y. Anchor 0 is left, .5 middle, 1 right.</summary>
    public static SKPath Letters(string text, float x, float y, float size, float anchor = .5f) =>
        Build(path =>
        {
            using var font = Font(size);
            var lines = text.Split('\n');
            foreach (var (index, line) in lines.Index())
            {
                var baseline = y + size * (HalfCapitalHeight + LineDistance * (index - (lines.Length - 1) / 2f));
                using var letters = font.GetTextPath(line, new SKPoint(x - anchor * font.MeasureText(line), baseline));
                path.AddPath(letters);
            }
        });

    /// <summary>Draws <see cref="Letters"/> in 0xAARRGGBB with outline and shadow, as the game shows its texts.</summary>
    public static void Draw(
        SKCanvas canvas,
        string text,
        float x,
        float y,
        float size,
        float anchor = .5f,
        uint color = 0xFFFFFFFF,
        float ink = -1
    )
    {
        if (ink < 0)
            ink = InkFor(size);
        using var letters = Letters(text, x, y, size, anchor);
        if (ink > 0)
        {
            using var pen = Paints.Pen(Pic.InkColor, ink * 2);
            using var shadow = letters.Move(0, ink * .8f);
            canvas.DrawPath(shadow, pen);
            canvas.DrawPath(letters, pen);
        }
        using var fill = Paints.Fill(color);
        canvas.DrawPath(letters, fill);
    }

    /// <summary>Adds outlined text in 0xAARRGGBB to a picture, centred on (x, y).</summary>
    public static Pic Write(this Pic pic, string text, float x, float y, float size, uint color = 0xFFFFFFFF)
    {
        using var letters = Letters(text, x, y, size);
        var bounds = SKRect.Inflate(letters.TightBounds, InkFor(size) * 2, InkFor(size) * 2);
        return pic.Paint(bounds, canvas => Draw(canvas, text, x, y, size, color: color));
    }

    private static float InkFor(float size) => Math.Clamp(size * .11f, 3, 7);

    private static SKFont Font(float size) =>
        new(Face, size)
        {
            Subpixel = true,
            LinearMetrics = true,
            Hinting = SKFontHinting.None,
        };
}
