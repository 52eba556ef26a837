using System.Globalization;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Torvel.Engine;

/// <summary>Forgiving reading and exact writing of JSON objects. Members keep their order both ways.</summary>
public static class Json
{
    private static readonly JsonDocumentOptions Reading = new() { AllowDuplicateProperties = false };

    // The texts go to files and never into a web page, so letters and signs can stay as they are.
    private static readonly JsonWriterOptions Writing = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>Null for a text that isn't one whole object or has a member name twice. Never throws.</summary>
    public static JsonObject? Parse(string? text)
    {
        if (string.IsNullOrEmpty(text))
            return null;

        try
        {
            var json = JsonNode.Parse(text, documentOptions: Reading) as JsonObject;
            DecodeTexts(json);
            return json;
        }
        catch (Exception exception) when (exception is JsonException or ArgumentException or InvalidOperationException)
        {
            return null;
        }
    }

    /// <summary>One line of JSON. Numbers read back exactly; one that isn't finite is written as 0.</summary>
    public static string Write(JsonObject json)
    {
        using var stream = new MemoryStream();
        using (var writer = new Utf8JsonWriter(stream, Writing))
            Write(writer, json);
        return Encoding.UTF8.GetString(stream.GetBuffer(), 0, (int)stream.Length);
    }

    /// <summary>A member's number; not-a-number when it is missing or of another kind.</summary>
    public static double Number(this JsonObject json, string name) => json[name].AsNumber();

    /// <summary>A member's text; empty when it is missing or of another kind.</summary>
    public static string Text(this JsonObject json, string name) => json[name].AsText();

    /// <summary>A member's object; null when it is missing or of another kind.</summary>
    [System.Diagnostics.CodeAnalysis.SuppressMessage("Naming", "CA1720", Justification = "It is JSON's own word.")]
    public static JsonObject? Object(this JsonObject json, string name) => json[name] as JsonObject;

    /// <summary>A member's array; null when it is missing or of another kind.</summary>
    public static JsonArray? Array(this JsonObject json, string name) => json[name] as JsonArray;

    /// <summary>The number of a value, such as an array's element; not-a-number for anything else.</summary>
    public static double AsNumber(this JsonNode? node)
    {
        if (node is not JsonValue value)
            return double.NaN;
        if (value.TryGetValue(out double number))
            return number;
        if (IsNotFinite(value) || value.GetValueKind() != JsonValueKind.Number)
            return double.NaN;

        // A value that was set in code as an int or a float gives itself only as that type.
        return double.Parse(value.ToJsonString(), CultureInfo.InvariantCulture);
    }

    /// <summary>The text of a value; empty for anything else.</summary>
    public static string AsText(this JsonNode? node) =>
        node is JsonValue value && value.TryGetValue(out string? text) ? text : "";

    private static bool IsNotFinite(JsonValue value) =>
        value.TryGetValue(out double number)
            ? !double.IsFinite(number)
            : value.TryGetValue(out float single) && !float.IsFinite(single);

    /// <summary>Texts are decoded when they are first read; a broken escape has to show while parsing instead.</summary>
    private static void DecodeTexts(JsonNode? node)
    {
        var inner = node is JsonObject members ? members.Select(member => member.Value) : node as JsonArray;
        foreach (var child in inner ?? [])
            DecodeTexts(child);
        _ = node.AsText();
    }

    private static void Write(Utf8JsonWriter writer, JsonNode? node)
    {
        switch (node)
        {
            case JsonObject members:
                writer.WriteStartObject();
                foreach (var (name, member) in members)
                {
                    writer.WritePropertyName(name);
                    Write(writer, member);
                }
                writer.WriteEndObject();
                break;
            case JsonArray elements:
                writer.WriteStartArray();
                foreach (var element in elements)
                    Write(writer, element);
                writer.WriteEndArray();
                break;
            case JsonValue value when IsNotFinite(value):
                writer.WriteNumberValue(0);
                break;
            case null:
                writer.WriteNullValue();
                break;
            default:
                node.WriteTo(writer);
                break;
        }
    }
}
