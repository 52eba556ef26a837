namespace Torvel.Playtest;

/// <summary>
/// One or a few screens that belong together. The tour finds every class derived from this one, and calls it by its
/// name without "Stop".
/// </summary>
internal abstract class TourStop
{
    public string Name => GetType().Name[..^"Stop".Length];

    public static IEnumerable<TourStop> All =>
        typeof(TourStop)
            .Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(TourStop)) && !type.IsAbstract)
            .Select(type => (TourStop)Activator.CreateInstance(type)!)
            .OrderBy(stop => stop.Name, StringComparer.Ordinal);

    /// <summary>Starts a game, goes to the screens as a player would, and takes a screenshot of each.</summary>
    public abstract void Visit(Studio studio);

    /// <summary>Takes film strips of what moves there. Called only when the tour is asked for films.</summary>
    public virtual void Film(Studio studio) { }
}
