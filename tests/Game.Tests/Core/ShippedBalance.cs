using System.Reflection;
using System.Text.Json.Nodes;

namespace Torvel.Tests;

/// <summary>The balance table as it ships, for tests that need no running game.</summary>
public static class ShippedBalance
{
    public static JsonObject Json()
    {
        using var stream = typeof(ShippedBalance).Assembly.GetManifestResourceStream("balance.json")!;
        return JsonNode.Parse(stream)!.AsObject();
    }

    /// <summary>The table with some of its keys replaced; a null value removes the key.</summary>
    public static BalanceData With(params (string Key, string? Value)[] changes)
    {
        var json = Json();
        foreach (var (key, value) in changes)
        {
            json.Remove(key);
            if (value != null)
                json[key] = JsonNode.Parse(value);
        }
        return new BalanceData(json);
    }

    /// <summary>Gives the running game another table, and the catalogues that are made from it.</summary>
    public static void Replace(BalanceData table)
    {
        typeof(MainManager).GetProperty(nameof(Root.DynamicBalanceData))!.SetValue(Root, table);
        typeof(MainManager)
            .GetMethod("BuildRecordTables", BindingFlags.NonPublic | BindingFlags.Instance)!
            .Invoke(Root, null);
    }
}
