/*
 * Bakes each font cut at both multipliers into atlas pages and a JSON table of glyphs. Make checks
 * that the typefaces cover the texts, fetches the glyphs of each cut and lets Bake draw, pack and
 * describe them. Characters decides what a cut contains, and both Inputs and Make rely on it.
 */
using System.Text;
using System.Text.Json.Nodes;
using Torvel.Art;

namespace Torvel.Builder;

/// <summary>Every cut in both sets, baked from the Latin and Cyrillic alphabets and whatever else the texts use.</summary>
internal sealed class Fonts(string folder, Texts texts) : IContentKind
{
    // Code and player names may use these, whether or not a text does.
    private static readonly int[] Alphabets =
    [
        .. Between(' ', '~'),
        .. Between('\u00A0', 'ÿ').Where(character => character != '\u00AD'),
        .. Between('А', 'я'),
        .. "ŒœŸЁёЄєІіЇїҐґ–—‘’“”„…•€№−".Select(character => (int)character),
    ];

    /// <summary>Large: each change of page within a text is another draw call.</summary>
    private const int PageSize = 2048;

    public string Name => "fonts";

    /// <summary>
    /// The characters stand in for the texts: an edit that brings in no new character and drops
    /// none leaves the fonts as they are. Such an edit can't add an uncovered character either, so
    /// skipping the check in Make loses nothing.
    /// </summary>
    public IEnumerable<byte[]> Inputs() =>
        [
            .. Typefaces.Sources.Select(file => File.ReadAllBytes(Path.Combine(folder, file))),
            BitConverter.GetBytes((uint)Pic.InkColor),
            Encoding.UTF8.GetBytes(string.Join(' ', Characters(chinese: false))),
            Encoding.UTF8.GetBytes(string.Join(' ', Characters(chinese: true))),
        ];

    public string Make(Output output)
    {
        using var faces = new Typefaces(folder);
        CheckCoverage(faces);
        // Outlines are in pixels of the large set, so one list of glyphs serves both multipliers.
        var cuts = FontCut.All.ToDictionary(
            cut => cut,
            cut => Characters(cut.IsChinese).Select(character => faces.Glyph(character, cut)).ToList()
        );
        // Cuts run side by side, which Output allows. What they throw arrives in an
        // AggregateException, which ContentException.Describe takes apart.
        Parallel.ForEach(
            cuts,
            cut =>
            {
                foreach (var multiplier in FontCut.Multipliers)
                    Bake(cut.Key, cut.Value, multiplier, output);
            }
        );

        // The licences ask to go wherever the letters go.
        foreach (var licence in Directory.GetFiles(folder, "*-OFL.txt"))
            output.Write($"Licences/{Path.GetFileName(licence)}", File.ReadAllText(licence));
        return $"{cuts.Count * FontCut.Multipliers.Length} fonts of up to {cuts.Values.Max(glyphs => glyphs.Count)} characters";
    }

    private static IEnumerable<int> Between(char first, char last) => Enumerable.Range(first, last - first + 1);

    /// <summary>
    /// Runes keep a character beyond 16 bits whole. Control characters go, or tabs and line feeds
    /// would need glyphs.
    /// </summary>
    private static IEnumerable<int> CharactersOf(string text) =>
        text.EnumerateRunes().Where(rune => !Rune.IsControl(rune)).Select(rune => rune.Value);

    private static void Bake(FontCut cut, List<Glyph> glyphs, int multiplier, Output output)
    {
        var scale = FontCut.ScaleOf(multiplier);
        // AsOrdered keeps each drawing at the index of its glyph, and the Zip below pairs them by
        // it. Blanks stay in the list as null.
        var drawings = glyphs.AsParallel().AsOrdered().Select(glyph => glyph.Draw(cut, scale)).ToList();
        var atlas = new Atlas(
            [
                [.. drawings.Select(drawing => drawing?.Pixels).OfType<Raster>()],
            ],
            PageSize
        );
        var table = new JsonObject();
        foreach (var (glyph, drawing) in glyphs.Zip(drawings))
        {
            JsonObject entry = [];
            // Matches only if there is a drawing; a blank's entry holds nothing but its advance.
            if (drawing is var (pixels, corner))
            {
                entry = atlas.Describe(pixels);
                entry["x"] = corner.X / Pic.PixelsPerUnit;
                entry["y"] = -corner.Y / Pic.PixelsPerUnit;
            }
            // The advance is still in pixels of the large set and needs the scale, whereas Draw
            // has already scaled the corner.
            entry["advance"] = glyph.Advance * scale / Pic.PixelsPerUnit;
            table[$"{glyph.Character}"] = entry;
        }

        var name = cut.NameFor(multiplier);
        // Metrics are in world units. With an Em of 46 the line height is 52 pixels, so the small
        // set stores 26 divided by PixelsPerUnit.
        var font = new JsonObject
        {
            ["pages"] = atlas.WritePages(output, "Fonts", name),
            ["lineHeight"] = cut.LineHeight * scale / Pic.PixelsPerUnit,
            ["glyphs"] = table,
        };
        output.Write($"Fonts/{name}.json", font);
    }

    /// <summary>
    /// Chinese cuts take the characters of every text, the others skip the file named Chinese.
    /// Union drops duplicates, and the fixed order keeps the fingerprint from changing when texts
    /// are merely rearranged.
    /// </summary>
    private IEnumerable<int> Characters(bool chinese) =>
        texts
            .Files.Where(file => chinese || Path.GetFileNameWithoutExtension(file) != "Chinese")
            .SelectMany(file => CharactersOf(Texts.Read(file)))
            .Union(Alphabets)
            .Order();

    private void CheckCoverage(Typefaces faces)
    {
        // The key is the second field between tabs: "7", tab, "play" gives "play", and a line
        // without a tab "this line". Distinct reports a character once for each line.
        var faults = (
            from file in texts.Files
            from line in Texts.Read(file).Split('\n').Index()
            let key = line.Item.Split('\t').ElementAtOrDefault(1) ?? "this line"
            from character in CharactersOf(line.Item).Distinct()
            where !faces.Have(character)
            select new ContentException(
                $"{file}({line.Index + 1})",
                $"No font has the character U+{character:X4} \"{new Rune(character)}\" of {key}."
            )
        ).ToList();
        // Thrown together, so that one build shows every gap and not just the first.
        if (faults.Count > 0)
            throw new AggregateException(faults);
    }
}
