using System.Globalization;
using System.Text.Json.Nodes;

namespace Torvel;

/// <summary>
/// Reads the values of the shop's table. One that can't be used throws a <see cref="FormatException"/>.
/// </summary>
internal static class MonetizationJson
{
    public static T As<T>(JsonNode? node)
        where T : JsonNode => node as T ?? throw new FormatException("A value is missing or of the wrong kind.");

    /// <summary>A value of another kind reads as 0; only a missing one fails.</summary>
    public static double Number(JsonNode? node) =>
        As<JsonNode>(node).AsNumber() is var number && double.IsNaN(number) ? 0 : number;

    /// <summary>Amounts are texts of digits, since they may outgrow a number.</summary>
    public static BigInteger Amount(JsonNode? node) => BigInteger.Parse(node.AsText(), NumberStyles.None);
}
