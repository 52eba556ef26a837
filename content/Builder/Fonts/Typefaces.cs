using Torvel.Art;

namespace Torvel.Builder;

/// <summary>The font files: each character comes from the first that has it.</summary>
internal sealed class Typefaces(string folder) : IDisposable
{
    /// <summary>With the stroke, as a share of the em, that makes each bolder. More clogs dense characters.</summary>
    public static readonly (string File, float Bolder)[] Sources =
    [
        ("Nunito_900Black.ttf", 0),
        ("ZCOOLKuaiLe_400Regular.ttf", .012f),
    ];

    private readonly (SKFont Font, float Bolder)[] fonts =
    [
        .. Sources.Select(source => (Open(Path.Combine(folder, source.File)), source.Bolder)),
    ];

    public bool Have(int character) => fonts.Any(face => face.Font.ContainsGlyph(character));

    public Glyph Glyph(int character, FontCut cut)
    {
        var (font, bolder) = fonts.First(face => face.Font.ContainsGlyph(character));
        font.Size = cut.Em;
        var id = font.GetGlyph(character);
        var outline = font.GetGlyphPath(id) ?? new SKPath();
        if (bolder > 0)
        {
            using var pen = Paints.Pen(SKColors.Black, bolder * cut.Em);
            pen.Style = SKPaintStyle.StrokeAndFill;
            outline = pen.GetFillPath(outline) ?? outline;
        }
        return new(character, outline, font.GetGlyphWidths([id])[0] + cut.Tracking);
    }

    public void Dispose()
    {
        foreach (var (font, _) in fonts)
            font.Dispose();
    }

    // With hinting the advances would be rounded, and small text spaced unevenly.
    private static SKFont Open(string file) =>
        new(SKTypeface.FromFile(file) ?? throw new ContentException(file, "This isn't a font."))
        {
            Subpixel = true,
            LinearMetrics = true,
            Hinting = SKFontHinting.None,
        };
}
