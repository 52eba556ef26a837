using System.Runtime.CompilerServices;

namespace Torvel.Art;

/// <summary>
/// Some named pictures of one sprite collection. The builder finds every class derived from this one, so there is no
/// list to keep; any number of them may add to the same collection.
/// </summary>
/// <param name="collection">The name under which the game loads the collection, or <see cref="WholeTextures"/>.</param>
public abstract class PictureSet(string collection)
{
    /// <summary>Pictures of this collection aren't packed: each becomes the file GFX/name.png.</summary>
    public const string WholeTextures = "GFX";

    private readonly List<Picture> pictures = [];
    private readonly List<FilmStrip> strips = [];

    /// <summary>The collection that the pictures go to.</summary>
    public string Collection => collection;

    /// <summary>What <see cref="Define"/> has added.</summary>
    public IReadOnlyList<Picture> Pictures => pictures;

    /// <summary>What <see cref="Define"/> has added for contact sheets alone.</summary>
    public IReadOnlyList<FilmStrip> Strips => strips;

    /// <summary>Every set there is, defined but not yet drawn.</summary>
    public static IReadOnlyList<PictureSet> FindAll()
    {
        var sets = typeof(PictureSet)
            .Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(PictureSet)) && !type.IsAbstract)
            .OrderBy(type => type.FullName, StringComparer.Ordinal)
            .Select(type => (PictureSet)Activator.CreateInstance(type, nonPublic: true)!)
            .ToList();
        Parallel.ForEach(sets, set => set.Define());
        return sets;
    }

    /// <summary>Names the pictures. They are drawn later, on any thread, and only if they are asked for.</summary>
    protected abstract void Define();

    /// <summary>Adds a picture, trimmed to its paint and with its pivot at (0, 0) unless the result is told otherwise.</summary>
    protected Picture Add(
        string name,
        Func<Pic> draw,
        [CallerFilePath] string file = "",
        [CallerLineNumber] int line = 0
    )
    {
        var picture = new Picture(name, draw, $"{file}({line})");
        pictures.Add(picture);
        return picture;
    }

    /// <summary>Adds a row of poses or a mock-up that contact sheets show and the game never gets.</summary>
    protected void Strip(string name, Func<IEnumerable<Pic>> frames) => strips.Add(new(name, frames));

    /// <summary>Adds a strip of a movement, at even moments from 0 up to 1.</summary>
    protected void Strip(string name, int frames, Func<float, Pic> moment) =>
        Strip(name, () => Enumerable.Range(0, frames).Select(frame => moment((float)frame / frames)));
}
