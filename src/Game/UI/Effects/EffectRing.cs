namespace Torvel;

/// <summary>
/// One kind of the effect pool's objects. It grows by one whenever the next few in turn are all busy.
/// </summary>
internal sealed class EffectRing<T>
    where T : Component
{
    private const int MaxRetrieveRetries = 3;

    private readonly List<T> items = [];
    private readonly Func<T> create;
    private int cursor;

    public EffectRing(int size, Func<T> create)
    {
        this.create = create;
        while (items.Count < size)
            items.Add(create());
    }

    public T Next(IReadOnlySet<Component> busy)
    {
        for (var passed = 0; passed <= MaxRetrieveRetries; passed++)
        {
            cursor = (cursor + 1) % items.Count;
            if (passed < MaxRetrieveRetries && !busy.Contains(items[cursor]))
                return items[cursor];
        }
        items.Insert(cursor, create());
        return items[cursor];
    }
}
