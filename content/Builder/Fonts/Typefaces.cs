namespace Torvel.Builder;

/// <summary>The font files: each character comes from the first that has it.</summary>
internal sealed class Typefaces(string folder) : IDisposable
{
    public static readonly string[] Sources = ["Nunito_900Black.ttf", "ZCOOLKuaiLe_400Regular.ttf"];

    private readonly SKFont[] fonts = [.. Sources.Select(file => Open(Path.Combine(folder, file)))];

    public bool Have(int character) => fonts.Any(face => face.ContainsGlyph(character));

    public Glyph Glyph(int character, FontCut cut)
    {
        var font = fonts.First(face => face.ContainsGlyph(character));
        font.Size = cut.Em;
        var id = font.GetGlyph(character);
        var outline = font.GetGlyphPath(id) ?? new SKPath();
        return new(character, outline, font.GetGlyphWidths([id])[0] + cut.Tracking);
    }

    public void Dispose()
    {
        foreach (var font in fonts)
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
