/*
 * Loads a baked font once, in the constructor, into a table from code point to glyph that is only
 * read afterwards. TextLayout looks characters up in it, and TextMesh draws the regions it finds.
 */
using System.Text.Json;

namespace Torvel.Engine;

/// <summary>Glyphs baked into pictures, outline and shadow included. It comes from <see cref="Resources.Font"/>.</summary>
public sealed class Font
{
    private readonly Dictionary<int, Glyph> glyphs = [];

    internal Font(string file)
    {
        using var atlas = new AtlasFile(file);
        Pages = atlas.Pages;
        LineHeight = atlas.Root.GetProperty("lineHeight").GetSingle();
        // Each property name is a code point in decimal digits; any other name makes the parse
        // throw.
        foreach (var entry in atlas.Root.GetProperty("glyphs").EnumerateObject())
            glyphs[int.Parse(entry.Name)] = ReadGlyph(atlas, entry.Value);
    }

    /// <summary>In world units at text scale 1.</summary>
    public float LineHeight { get; }

    /// <summary>The textures that hold the glyphs.</summary>
    public IReadOnlyList<Texture> Pages { get; }

    /// <summary>
    /// Null makes TextLayout skip the character, so it takes up no width.
    /// </summary>
    internal Glyph? Find(int codePoint) => glyphs.GetValueOrDefault(codePoint);

    private static Glyph ReadGlyph(AtlasFile atlas, JsonElement entry)
    {
        var advance = entry.GetProperty("advance").GetSingle();
        // Without a place the glyph only moves the pen: TextMesh skips a null region.
        if (!entry.TryGetProperty("place", out _))
            return new Glyph(advance, default, null);

        var region = atlas.ReadRegion(entry);
        // The region is measured in pixels, while x, y and the advance are already in world units.
        var size = region.Size / Viewport.PixelsPerUnit;
        var left = entry.GetProperty("x").GetSingle();
        var top = entry.GetProperty("y").GetSingle();
        // The entry gives the top edge but the rectangle starts at the bottom: top -0.1 and height
        // 0.5 give Y -0.6.
        return new Glyph(advance, new Rect(left, top - size.Y, size.X, size.Y), region);
    }
}
