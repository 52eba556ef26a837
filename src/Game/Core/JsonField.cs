/*
 * Walks a parsed JSON document and turns its values into numbers, texts, enumeration members,
 * lists and maps. A JsonNode converts implicitly into a starting field; from there the indexer,
 * Items and Members make child fields that carry their own path, and the As methods check a
 * value's kind before they convert it. A missing value causes no error until something reads it,
 * which lets the Or methods supply a default. The static parsers do the same checks for plain
 * texts and numbers, such as the names of members used as keys.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Torvel;

/// <summary>
/// A place in a JSON document, read strictly: a value that is missing or of another kind ends in a
/// <see cref="FormatException"/> that says where.
/// </summary>
public readonly struct JsonField
{
    /// <summary>Far beyond any amount of the game; arithmetic on numbers of any length could stall a frame.</summary>
    private const int MostDigits = 400;

    private readonly JsonNode? node;
    private readonly string path;

    private JsonField(JsonNode? node, string path)
    {
        this.node = node;
        this.path = path;
    }

    /// <summary>
    /// A JSON null has no node either, so it counts as missing.
    /// </summary>
    public bool IsPresent => node != null;

    /// <summary>
    /// An absent member gives a field without a node that still knows its path, such as $.a.b, for
    /// a later error. The parent itself must be an object, or this throws at once.
    /// </summary>
    public JsonField this[string name] => new(AsObject()[name], $"{path}.{name}");

    public static implicit operator JsonField(JsonNode? node) => new(node, node?.GetPath() ?? "$");

    public JsonObject AsObject() => node as JsonObject ?? throw Expected("an object");

    public JsonArray AsArray() => node as JsonArray ?? throw Expected("an array");

    public double AsDouble() =>
        node?.GetValueKind() == JsonValueKind.Number ? node.AsNumber() : throw Expected("a number");

    /// <summary>Drops the fraction, and saturates.</summary>
    public int AsInt() => (int)AsDouble();

    public float AsFloat() => (float)AsDouble();

    public DateTime AsDate() => DayNumber.ToDate(AsDouble());

    public bool AsFlag() =>
        node?.GetValueKind() switch
        {
            JsonValueKind.True => true,
            JsonValueKind.False => false,
            _ => throw Expected("true or false"),
        };

    public string AsText() => node?.GetValueKind() == JsonValueKind.String ? node.AsText() : throw Expected("a text");

    /// <summary>Reads a text of decimal digits.</summary>
    public BigInteger AsBigInteger() =>
        AsText() is { Length: <= MostDigits } digits
        && BigInteger.TryParse(digits, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw Expected("a text of decimal digits");

    /// <summary>Reads the exact name of a member, as the balance table writes it.</summary>
    public T AsNamed<T>()
        where T : struct, Enum => ParseName<T>(AsText());

    /// <summary>Reads the number of a member, as saves write it.</summary>
    public T AsNumbered<T>()
        where T : struct, Enum => (T)ToMember(typeof(T), AsInt());

    /// <summary>
    /// The default replaces only a missing or null value; one of another kind still throws. The
    /// same holds for the Or methods below.
    /// </summary>
    public int IntOr(int missing) => IsPresent ? AsInt() : missing;

    public float FloatOr(float missing) => IsPresent ? AsFloat() : missing;

    public bool FlagOr(bool missing) => IsPresent ? AsFlag() : missing;

    public string TextOr(string missing) => IsPresent ? AsText() : missing;

    public JsonObject? ObjectOrNull() => IsPresent ? AsObject() : null;

    public IEnumerable<JsonField> Items()
    {
        // A lambda in a struct can't capture this, hence the local copy. The check for an array
        // runs at the call, the reading of items only during enumeration.
        var parent = path;
        return AsArray().Select((item, index) => new JsonField(item, $"{parent}[{index}]"));
    }

    /// <summary>In the order of the text.</summary>
    public IEnumerable<(string Name, JsonField Value)> Members()
    {
        var parent = this;
        return AsObject().Select(member => (member.Key, parent[member.Key]));
    }

    public List<T> AsList<T>(Func<JsonField, T> read) => [.. Items().Select(read)];

    /// <summary>
    /// Keeps the order of the document. The key is read first and handed to readValue, so how a
    /// value is read can depend on its key.
    /// </summary>
    public OrderedDictionary<TKey, TValue> AsMap<TKey, TValue>(
        Func<string, TKey> readKey,
        Func<TKey, JsonField, TValue> readValue
    )
        where TKey : notnull
    {
        var map = new OrderedDictionary<TKey, TValue>();
        foreach (var (name, value) in Members())
        {
            // Different names can give one key: ParseNumbered turns both "1" and "+1" into 1, and
            // the second is then refused.
            var key = readKey(name);
            if (!map.TryAdd(key, readValue(key, value)))
                throw new FormatException($"{path} holds {key} twice.");
        }
        return map;
    }

    /// <summary>
    /// Returns the exception without throwing it, so callers can throw it inside an expression and
    /// for rules of their own.
    /// </summary>
    public FormatException Expected(string kind) =>
        new(IsPresent ? $"{path} must be {kind}." : $"{path} is missing; it must be {kind}.");

    /// <summary>
    /// Allows a leading sign but no spaces or separators; a number too large for an int also ends
    /// in the exception.
    /// </summary>
    public static int ParseInt(string text) =>
        int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw new FormatException($"\"{text}\" is not a whole number.");

    /// <summary>
    /// The names are checked first because Enum.Parse alone would also accept numbers and
    /// comma-separated lists. Upper and lower case must match.
    /// </summary>
    public static T ParseName<T>(string name)
        where T : struct, Enum =>
        Enum.GetNames<T>().Contains(name)
            ? Enum.Parse<T>(name)
            : throw new FormatException($"\"{name}\" is none of the {typeof(T).Name}.");

    public static T ParseNumbered<T>(string number)
        where T : struct, Enum => (T)ToMember(typeof(T), ParseInt(number));

    /// <summary>
    /// Enum.ToObject alone would accept undefined numbers. IsDefined takes an int only for
    /// enumerations stored as int; others make it throw an ArgumentException.
    /// </summary>
    public static object ToMember(Type enumeration, int number) =>
        Enum.IsDefined(enumeration, number)
            ? Enum.ToObject(enumeration, number)
            : throw new FormatException($"{number} is none of the {enumeration.Name}.");
}
