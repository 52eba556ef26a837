/*
 * Checks the measuring of pictures, the report of an empty one, and the packing of many into an
 * atlas. The packing test writes the pages into the scratch folder, decodes them again and looks
 * up each picture at the place that the atlas describes.
 */
using Torvel.Art;

namespace Torvel.Builder.Tests;

public sealed class PictureTests : InScratchFolder
{
    [Test]
    public void Bounds_and_frame_are_measured_from_the_pivot()
    {
        static Picture Block() => new("block", () => new Pic().Flat(Shape.Box(10, -30, 40, 20), SKColors.Red), "");

        // The box spans 10 to 50 across and -30 to -10 down; measured from (10, -10) that is 0 to
        // 40 and -20 to 0.
        Assert.That(Block().Pivot(10, -10).Render().Bounds, Is.EqualTo(new SKRect(0, -20, 40, 0)));
        // Centred, the box reaches 20 to each side. The frame is 1.5 times as wide, so 30 to each
        // side, and its height stays.
        Assert.That(Block().Frame(1.5f).Centred().Render().Frame, Is.EqualTo(new SKRect(-30, -10, 30, 10)));
        Assert.That(Block().Cut(0, 0, 7, 143).Render().Bounds, Is.EqualTo(new SKRect(0, 0, 7, 143)));

        // Density changes the pixels and not the size: 40 units at a quarter take 10 pixels.
        var soft = Block().Density(.25f).Render();
        Assert.That((soft.Pixels.Width, soft.Bounds.Width), Is.EqualTo((10, 40f)));
    }

    [Test]
    public void An_empty_picture_is_a_fault_with_its_name_and_source()
    {
        var fault = Assert.Catch(() => Gallery.Render([new Picture("nothing", () => new Pic(), "Set.cs(7)")]));

        Assert.That(ContentException.Describe(fault!).Single(), Does.StartWith("Set.cs(7)").And.Contains("nothing"));
    }

    [Test]
    public void Each_packed_picture_and_a_pixel_round_it_keep_their_colour([Values] bool half)
    {
        var chance = new Chance(1);
        // The number becomes the red value. Up to 150 it fits a byte, so a pixel taken from a
        // neighbour is noticed. The first picture is 2200 pixels wide, more than the page size.
        var pictures = Enumerable
            .Range(1, 150)
            .Select(number => Filled(number == 1 ? 1100 : 1 + (int)chance.To(200), 1 + (int)chance.To(200), number))
            .ToList();
        var atlas = new Atlas([pictures], pageSize: 2048);
        var pages = atlas
            .WritePages(new Output(Folder), ".", "test", half)
            .Select(page => SKBitmap.Decode(In((string)page!["file"]!)))
            .Select(page => (page.Pixels, page.Width))
            .ToList();

        Assert.That(pages, Has.Count.InRange(2, 3));
        foreach (var (index, picture) in pictures.Index())
        {
            var entry = atlas.Describe(picture, half);
            var (pixels, width) = pages[(int)entry["page"]!];
            var place = entry["place"]!.AsArray().GetValues<int>().ToArray();
            // Reads one pixel beyond the place on all four sides, so the border has to repeat the
            // picture's own colour.
            var colors = Enumerable
                .Range(place[1] - 1, place[3] + 2)
                .SelectMany(y => new ArraySegment<SKColor>(pixels, y * width + place[0] - 1, place[2] + 2));
            Assert.That(colors.Distinct(), Is.EqualTo([new SKColor((byte)(index + 1), 0, 0)]));
            Assert.That(place[2], Is.EqualTo(picture.Width / (half ? 2 : 1)));
        }
    }

    /// <summary>
    /// Doubling keeps both sides even, so the half size comes out whole.
    /// </summary>
    private static Raster Filled(int halfWidth, int halfHeight, int red) =>
        new Raster(halfWidth * 2, halfHeight * 2).Paint(canvas => canvas.Clear(new SKColor((byte)red, 0, 0)));
}
