namespace Torvel;

/// <summary>Changes to a whole map, which keep the order of its entries.</summary>
public static class MapExtensions
{
    public static void RemoveWhere<TKey, TValue>(
        this OrderedDictionary<TKey, TValue> map,
        Func<TKey, TValue, bool> matches
    )
        where TKey : notnull
    {
        for (var i = map.Count - 1; i >= 0; i--)
        {
            var (key, value) = map.GetAt(i);
            if (matches(key, value))
                map.RemoveAt(i);
        }
    }

    public static void ChangeValues<TKey, TValue>(
        this OrderedDictionary<TKey, TValue> map,
        Func<TKey, TValue, TValue> change
    )
        where TKey : notnull
    {
        for (var i = 0; i < map.Count; i++)
        {
            var (key, value) = map.GetAt(i);
            map.SetAt(i, change(key, value));
        }
    }

    /// <summary>
    /// A new map with a copy of every record, as the save and the running game hand them to each other.
    /// </summary>
    public static OrderedDictionary<TKey, TValue> CopyRecords<TKey, TValue>(this OrderedDictionary<TKey, TValue> map)
        where TKey : notnull
        where TValue : IDuplicatable<TValue> =>
        new(map.Select(entry => KeyValuePair.Create(entry.Key, entry.Value.Copy())));
}
