/*
 * Draws all pictures of the gallery and writes them as the game loads them: whole textures as
 * single files, sprite collections as packed pages with a JSON index. Make renders everything
 * first, groups the cutouts by collection and then writes the collections in parallel. Each
 * collection gets an Atlas of its own, which serves both the 2x and the 1x folder, so the groups
 * share only the Output.
 */
using System.Text.Json.Nodes;
using Torvel.Art;

namespace Torvel.Builder;

/// <summary>The sprite collections in both sets, and the whole textures.</summary>
internal sealed class Pictures : IContentKind
{
    /// <summary>Small: the game loads only the pages that it shows, and decodes several side by side.</summary>
    private const int PageSize = 1024;

    public string Name => "pictures";

    public IEnumerable<byte[]> Inputs() => [Receipt.CodeOf(typeof(PictureSet))];

    public string Make(Output output)
    {
        var named = Gallery
            .Open()
            .SelectMany(set => set.Pictures.Select(picture => (Set: set, Picture: picture)))
            .ToList();
        // Zip pairs by position, which works because Render keeps the order: the third cutout
        // belongs to the third entry.
        var collections = Gallery
            .Render(named.Select(entry => entry.Picture))
            .Zip(named)
            .ToLookup(pair => pair.Second.Set.Collection, pair => (pair.Second.Set, Cutout: pair.First));
        Parallel.ForEach(
            collections,
            collection =>
            {
                if (collection.Key == PictureSet.WholeTextures)
                    WriteTextures(collection.Select(entry => entry.Cutout), output);
                else
                    WriteCollection(
                        collection.Key,
                        collection.ToLookup(entry => entry.Set, entry => entry.Cutout),
                        output
                    );
            }
        );
        return $"{named.Count} pictures in {collections.Count} collections";
    }

    private static void WriteTextures(IEnumerable<Cutout> textures, Output output)
    {
        foreach (var texture in textures)
            texture.Pixels.Save(output.PathFor($"GFX/{texture.Picture.Name}.png"));
    }

    private static void WriteCollection(string name, ILookup<PictureSet, Cutout> sets, Output output)
    {
        var cutouts = sets.SelectMany(set => set).ToList();
        // Made before the atlas, because the grey twins are packed in it too.
        var greys = cutouts.Where(cutout => cutout.Picture.HasGreyTwin).ToDictionary(key => key, Grey);
        // Each set is one group, with the grey twins beside their originals. A cutout without a
        // twin yields null here, which OfType drops.
        var atlas = new Atlas(
            [
                .. sets.Select(set =>
                    set.SelectMany(cutout => new[] { cutout.Pixels, greys.GetValueOrDefault(cutout) })
                        .OfType<Raster>()
                        .ToList()
                ),
            ],
            PageSize
        );
        // Both sizes are read from one layout, so a picture has the same page number in each.
        // Bounds, frame and borders come from the cutout and don't change with the size.
        foreach (var (folder, half) in new[] { ("Sprites/2x", false), ("Sprites/1x", true) })
        {
            var pictures = new JsonObject();
            foreach (var cutout in cutouts)
            {
                var entry = atlas.Describe(cutout.Pixels, half);
                entry["bounds"] = InWorld(cutout.Bounds);
                entry["frame"] = InWorld(cutout.Frame);
                var (width, height) = (cutout.Bounds.Width, cutout.Bounds.Height);
                // Borders become fractions of the picture: 10 of a width of 40 is 0.25. The
                // pattern doesn't match null, and then the entry has no borders.
                if (cutout.Borders is var (left, right, top, bottom))
                    entry["borders"] = new JsonArray(left / width, right / width, top / height, bottom / height);
                if (greys.TryGetValue(cutout, out var grey))
                    entry["grey"] = atlas.Describe(grey, half);
                pictures[cutout.Picture.Name] = entry;
            }
            var pages = atlas.WritePages(output, folder, name, half);
            // Page names are equal in both folders, so a 2x page finds its small version by a path
            // relative to its own folder.
            foreach (var page in pages.Where(_ => !half))
                page!["half"] = $"../1x/{page["file"]}";
            output.Write($"{folder}/{name}.json", new JsonObject { ["pages"] = pages, ["pictures"] = pictures });
        }
    }

    /// <summary>
    /// The y axis is turned to point up, so the lower edge becomes the origin: a bottom of 10 gives
    /// -10 before the division. Subtracting from 0 keeps a bottom of 0 from becoming -0.
    /// </summary>
    private static JsonArray InWorld(SKRect area) =>
        new(
            area.Left / Pic.PixelsPerUnit,
            (0 - area.Bottom) / Pic.PixelsPerUnit,
            area.Width / Pic.PixelsPerUnit,
            area.Height / Pic.PixelsPerUnit
        );

    /// <summary>
    /// The weights add up to 256, so the shift by 8 brings the sum back to 0 to 255, and white
    /// stays 255. The product with 0x010101 copies the result to the three lower bytes; the top
    /// byte is kept.
    /// </summary>
    private static Raster Grey(Cutout cutout)
    {
        var grey = new Raster(cutout.Pixels.Width, cutout.Pixels.Height);
        foreach (var (index, pixel) in cutout.Pixels.Pixels.Index())
        {
            var light = ((pixel & 0xFF) * 77 + (pixel >> 8 & 0xFF) * 150 + (pixel >> 16 & 0xFF) * 29) >> 8;
            grey.Pixels[index] = pixel & 0xFF000000 | light * 0x010101;
        }
        return grey;
    }
}
