/*
 * Finds the picture sets and turns pictures into cutouts, both for the build and for contact
 * sheets. Open goes through the sets and stops at a repeated name, so its callers can use
 * collection and name as a key. Render then draws on several processors and gives the cutouts in
 * the order of the pictures.
 */
using System.Collections.Concurrent;
using Torvel.Art;

namespace Torvel.Builder;

/// <summary>Finds and draws the pictures.</summary>
internal static class Gallery
{
    /// <summary>All sets, checked for names that a collection has twice.</summary>
    public static IReadOnlyList<PictureSet> Open()
    {
        var sets = PictureSet.FindAll();
        var known = new Dictionary<(string Collection, string Name), Picture>();
        foreach (var set in sets)
        foreach (var picture in set.Pictures)
        {
            // The collection is part of the key: two collections may share a name, two sets of one
            // collection may not.
            if (known.TryGetValue((set.Collection, picture.Name), out var first))
                throw new ContentException(
                    picture.Source,
                    $"{set.Collection} has a picture \"{picture.Name}\" already, from {first.Source}."
                );
            known[(set.Collection, picture.Name)] = picture;
        }
        return sets;
    }

    /// <summary>Draws on all processors, keeping the order.</summary>
    public static Cutout[] Render(IEnumerable<Picture> pictures) =>
        [
            .. Partitioner
                .Create(pictures, EnumerablePartitionerOptions.NoBuffering)
                .AsParallel()
                .AsOrdered()
                .Select(Render),
        ];

    private static Cutout Render(Picture picture)
    {
        try
        {
            return picture.Render();
        }
        catch (Exception exception)
        {
            // Caught inside the parallel query, where the failing picture is still known.
            throw ContentException.At(exception, picture.Source, $"Picture \"{picture.Name}\": ");
        }
    }
}
