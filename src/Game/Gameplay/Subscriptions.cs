namespace Torvel;

/// <summary>Handlers on things that outlive their subscriber, each kept with the way to remove it.</summary>
internal sealed class Subscriptions
{
    private readonly List<Action> removals = [];

    public void Add(Action subscribe, Action unsubscribe)
    {
        subscribe();
        removals.Add(unsubscribe);
    }

    public void Clear()
    {
        foreach (var remove in removals)
            remove();
        removals.Clear();
    }
}
