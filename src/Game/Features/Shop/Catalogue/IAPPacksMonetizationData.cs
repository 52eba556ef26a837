/*
 * Reads a pack's clean contents from its JSON object at construction, after which the properties
 * can't be set again.
 */
using System.Text.Json.Nodes;

namespace Torvel;

/// <summary>What the shop's table says of the starter pack or the mega pack.</summary>
public sealed class IAPPacksMonetizationData(JsonObject json)
{
    public BigInteger Diamonds { get; } = MonetizationJson.Amount(json["d"]);
    public BigInteger Skulls { get; } = MonetizationJson.Amount(json["s"]);

    /// <summary>The pack's coins, as a number of treasures.</summary>
    public int ChestsToCoinsMultiplier { get; } = (int)MonetizationJson.Number(json["c"]);

    public IReadOnlyDictionary<IngredientGroups, int> IngredientsDictionary { get; } =
        ReadIngredients(MonetizationJson.As<JsonArray>(json["i"]));

    public override string ToString() =>
        $"[IAPPacksMonetizationData: Diamonds={Diamonds}, Skulls={Skulls}, "
        + $"ChestsToCoinsMultiplier={ChestsToCoinsMultiplier}, "
        + $"IngredientsDictionary={string.Join(" ", IngredientsDictionary)}]";

    /// <summary>
    /// Counts are matched to groups by position, so changing the order of INGREDIENT_GROUPS changes
    /// what the table means. Every group gets an entry: with [3, 5] the first two get 3 and 5, and
    /// any further group gets what Number makes of null. Surplus counts are ignored.
    /// </summary>
    private static OrderedDictionary<IngredientGroups, int> ReadIngredients(JsonArray counts) =>
        new(
            INGREDIENT_GROUPS.Select(
                (group, index) =>
                    KeyValuePair.Create(group, (int)MonetizationJson.Number(counts.ElementAtOrDefault(index)))
            )
        );
}
