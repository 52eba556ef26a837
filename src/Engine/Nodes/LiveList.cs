using System.Runtime.InteropServices;

namespace Torvel.Engine;

/// <summary>A list that the <see cref="SceneTree"/> tells of changes.</summary>
internal abstract class LiveList
{
    public abstract void NoteChange(Component component);
}

/// <summary>The components of one type that are on, in tree order.</summary>
internal sealed class LiveList<T>(SceneTree tree, Func<T, bool>? filter) : LiveList
    where T : Component
{
    private readonly List<T> items = [];
    private bool isStale = true;

    /// <summary>Rises whenever <see cref="Items"/> has been gathered anew.</summary>
    public int Version { get; private set; }

    /// <summary>
    /// The components as of now. The span holds until this property is read again; a loop that runs game code must
    /// skip those that have gone off meanwhile.
    /// </summary>
    public ReadOnlySpan<T> Items
    {
        get
        {
            if (isStale)
                Gather();
            return CollectionsMarshal.AsSpan(items);
        }
    }

    public override void NoteChange(Component component) => isStale = isStale || Match(component) is not null;

    private T? Match(Component component) => component is T match && (filter is null || filter(match)) ? match : null;

    private void Gather()
    {
        items.Clear();
        foreach (var component in tree.ComponentsOn())
        {
            if (Match(component) is { } match)
                items.Add(match);
        }
        isStale = false;
        Version++;
    }
}
