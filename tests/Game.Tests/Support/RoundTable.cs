using System.Text.Json.Nodes;

namespace Torvel.Tests;

/// <summary>
/// A balance table whose fights can be worked out in one's head, however the shipped one is tuned. At every level a
/// monster's coins and the hero's strongest strike are 1,000. Health is 1,000 at the first level and doubles with each.
/// The first sword, the armors and the dragons grant no bonus.
/// </summary>
public static class RoundTable
{
    private const string Curves = """
        {
          "currency": {"startValue": "1000", "multiplier": 1, "steps": 720},
          "torvelDamage": {"startValue": "1000", "multiplier": 1, "steps": 2400},
          "enemyHealth": {"startValue": "1000", "multiplier": 2, "steps": 720},
          "enemyHealthOverwrite": []
        }
        """;

    /// <param name="numbers">A JSON object with the further keys that a test's figures rest on.</param>
    /// <param name="dragonAbilities">A JSON object with what every dragon grants.</param>
    public static BalanceData With(string numbers, string dragonAbilities = "{}")
    {
        var table = ShippedBalance.Json();
        foreach (var (key, value) in new[] { Curves, numbers }.SelectMany(text => JsonNode.Parse(text)!.AsObject()))
            table[key] = value!.DeepClone();

        table["equipment"]!["swords"]![0]!["tapDmgBonusPrc"] = "0";
        foreach (var (_, armor) in table["equipment"]!["armor"]!.AsObject())
            (armor!["toAllDamage"], armor["coinsBonusPercent"]) = (0, 0);
        foreach (var (_, dragon) in table["dragonProperties"]!.AsObject())
            dragon!["abilities"] = JsonNode.Parse(dragonAbilities);
        return new BalanceData(table);
    }

    /// <summary>Call it while the save is prepared. It holds until the game is closed.</summary>
    /// <inheritdoc cref="With"/>
    public static void Use(string numbers, string dragonAbilities = "{}") =>
        ShippedBalance.Replace(With(numbers, dragonAbilities));
}
