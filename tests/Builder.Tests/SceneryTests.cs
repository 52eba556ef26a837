/*
 * Checks that background tiles can be repeated side by side. Every picture whose name starts with
 * bgr_ becomes a test case of its own, and its last column is compared with its first, row by row.
 */
using Torvel.Art;

namespace Torvel.Builder.Tests;

public sealed class SceneryTests
{
    private static IEnumerable<TestCaseData> Tiles =>
        PictureSet
            .FindAll()
            .SelectMany(set => set.Pictures)
            .Where(picture => picture.Name.StartsWith("bgr_", StringComparison.Ordinal))
            .Select(picture => new TestCaseData(picture).SetArgDisplayNames(picture.Name));

    // A slanted edge that crosses the seam changes the columns beside it too; a thing that is cut off doesn't.
    [TestCaseSource(nameof(Tiles))]
    public void A_tile_goes_on_where_it_ends(Picture picture)
    {
        var tile = picture.Render().Pixels;

        var brokenRows = Enumerable
            .Range(0, tile.Height)
            .Where(y =>
            {
                var row = tile.Row(y);
                // In a flat row a step of 24 at the seam passes and 25 is broken. If the columns
                // beside the seam differ by 10 on each side, the limit rises to 84.
                return Contrast(row[^1], row[0]) > 24 + 3 * (Contrast(row[0], row[1]) + Contrast(row[^2], row[^1]));
            });

        Assert.That(brokenRows.ToList(), Has.Count.LessThan(10));
    }

    /// <summary>
    /// The largest difference in any one of the four bytes of a pixel.
    /// </summary>
    private static int Contrast(uint a, uint b) =>
        BitConverter.GetBytes(a).Zip(BitConverter.GetBytes(b), (left, right) => Math.Abs(left - right)).Max();
}
