using System.Text.Json.Nodes;

namespace Torvel;

/// <summary>
/// A map keyed by an enumeration as saves hold it: an object whose member names are the keys' numbers.
/// </summary>
public static class NumberedMap
{
    public static JsonObject Write<TKey, TValue>(IReadOnlyDictionary<TKey, TValue> map, Func<TValue, JsonNode?> write)
        where TKey : struct, Enum =>
        new(map.Select(entry => KeyValuePair.Create(entry.Key.ToString("D"), write(entry.Value))));
}
