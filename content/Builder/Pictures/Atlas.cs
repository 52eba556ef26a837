using System.Text.Json.Nodes;
using Torvel.Art;

namespace Torvel.Builder;

/// <summary>Pictures packed on pages. If all their sizes are even, the same layout also serves at half the size.</summary>
internal sealed class Atlas
{
    /// <summary>
    /// Free pixels on each side of a picture. The small set halves them and the renderer may halve them once more;
    /// with fewer, a neighbour shows along the edge.
    /// </summary>
    private const int Margin = 4;

    private readonly List<Skyline> pages = [];
    private readonly Dictionary<Raster, (int Page, SKRectI Area)> places = [];

    /// <param name="groups">Pictures that are shown together. A group stays on as few pages as it can.</param>
    /// <param name="pageSize">The side of a page; a larger picture gets a larger one.</param>
    public Atlas(IReadOnlyList<IReadOnlyList<Raster>> groups, int pageSize)
    {
        // A few pictures get a page about as wide as high, not one long row.
        var area = groups
            .SelectMany(group => group)
            .Sum(picture => (long)Padded(picture).Width * Padded(picture).Height);
        var size = new SKSizeI(Math.Min(pageSize, (int)Math.Sqrt(area) * 2), pageSize);
        foreach (var group in groups)
        {
            var firstPage = Math.Max(0, pages.Count - 1);
            foreach (var picture in group.OrderByDescending(picture => picture.Height))
                Place(picture, firstPage, size);
        }
    }

    /// <summary>The page and place of one of the pictures, as the game reads them.</summary>
    public JsonObject Describe(Raster picture, bool half = false)
    {
        var (page, area) = places[picture];
        var divisor = half ? 2 : 1;
        var place = new JsonArray(area.Left / divisor, area.Top / divisor, area.Width / divisor, area.Height / divisor);
        return new JsonObject { ["page"] = page, ["place"] = place };
    }

    /// <summary>Writes the pages and gives their list, as the game reads it.</summary>
    public JsonArray WritePages(Output output, string folder, string name, bool half = false) =>
        [
            .. ParallelEnumerable
                .Range(0, pages.Count)
                .AsOrdered()
                .Select(index =>
                {
                    var (file, page) = ($"{name}-{index}.png", DrawPage(index, half));
                    page.Save(output.PathFor($"{folder}/{file}"));
                    return new JsonObject
                    {
                        ["file"] = file,
                        ["width"] = page.Width,
                        ["height"] = page.Height,
                    };
                }),
        ];

    private static SKSizeI Padded(Raster picture) => new(picture.Width + 2 * Margin, picture.Height + 2 * Margin);

    private static Raster Halved(Raster picture)
    {
        // Every other channel at a time, so that each sum has room.
        const uint lanes = 0x00FF00FF;
        static uint Mean(uint a, uint b, uint c, uint d) =>
            ((a & lanes) + (b & lanes) + (c & lanes) + (d & lanes) + 0x00020002) >> 2 & lanes;

        var half = new Raster(picture.Width / 2, picture.Height / 2);
        for (var y = 0; y < half.Height; y++)
        {
            var upper = picture.Row(2 * y);
            var lower = picture.Row(2 * y + 1);
            var row = half.Row(y);
            for (var x = 0; x < row.Length; x++)
            {
                var (a, b, c, d) = (upper[2 * x], upper[2 * x + 1], lower[2 * x], lower[2 * x + 1]);
                row[x] = Mean(a, b, c, d) | Mean(a >> 8, b >> 8, c >> 8, d >> 8) << 8;
            }
        }
        return half;
    }

    // The edge pixels are repeated one pixel outwards, so that filtering leaves no seam between tiles.
    private static void Paste(Raster picture, Raster page, int left, int top)
    {
        for (var y = -1; y <= picture.Height; y++)
        {
            var from = picture.Row(Math.Clamp(y, 0, picture.Height - 1));
            var to = page.Row(top + y);
            from.CopyTo(to[left..]);
            to[left - 1] = from[0];
            to[left + from.Length] = from[^1];
        }
    }

    private void Place(Raster picture, int firstPage, SKSizeI pageSize)
    {
        var size = Padded(picture);
        for (var index = firstPage; ; index++)
        {
            if (index == pages.Count)
                pages.Add(new Skyline(Math.Max(pageSize.Width, size.Width), Math.Max(pageSize.Height, size.Height)));
            if (pages[index].Take(size) is { } corner)
            {
                places[picture] = (
                    index,
                    SKRectI.Create(corner.X + Margin, corner.Y + Margin, picture.Width, picture.Height)
                );
                return;
            }
        }
    }

    private Raster DrawPage(int index, bool half)
    {
        var divisor = half ? 2 : 1;
        var page = new Raster(pages[index].Used.Width / divisor, pages[index].Used.Height / divisor);
        foreach (var (picture, (_, area)) in places.Where(place => place.Value.Page == index))
            Paste(half ? Halved(picture) : picture, page, area.Left / divisor, area.Top / divisor);
        return page;
    }
}
