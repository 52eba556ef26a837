/*
 * Builds, without sending anything, the address of a statistics request whose state parameter
 * carries the record's levels, play time and upgrades as escaped JSON.
 */
using System.Text.Json.Nodes;

namespace Torvel;

/// <summary>How far a player has come and with which upgrades, for those who tune the balance.</summary>
internal sealed record BetaTestReport(
    int WorldLevel,
    int MegaBossLevel,
    IReadOnlyDictionary<UpgradeTypes, int> UpgradeLevels,
    IReadOnlyDictionary<UpgradeTypes, int> UpgradeOffsets,
    BigInteger MinutesPlayed
)
{
    public string Address(string server, string playerID, string balanceNote) =>
        $"{server.TrimEnd('/')}/statistics.php"
        + $"?userid={Uri.EscapeDataString(playerID)}"
        + $"&level={Constants.Gameplay.GetActualMegabossLevel(WorldLevel, MegaBossLevel)}"
        + $"&state={Uri.EscapeDataString(Json.Write(State()))}"
        + $"&balance={Uri.EscapeDataString(balanceNote)}";

    private JsonObject State()
    {
        var state = new JsonObject
        {
            ["world"] = WorldLevel,
            ["megaBoss"] = MegaBossLevel,
            ["time"] = MinutesPlayed.ToString(),
        };
        foreach (var upgrade in Constants.Gameplay.UPGRADE_TYPES.Where(upgrade => !IsDragonNeverUpgraded(upgrade)))
            state[upgrade.ToString()] = UpgradeLevels.GetValueOrDefault(upgrade);
        return state;
    }

    /// <summary>
    /// A helper dragon counts as never upgraded at one level above its offset, a missing offset
    /// being 0: with offset 4, level 5 is left out and level 6 is reported. A dragon without an
    /// entry in UpgradeLevels doesn't count, so State writes it as 0.
    /// </summary>
    private bool IsDragonNeverUpgraded(UpgradeTypes upgrade) =>
        Constants.Gameplay.GetIfUpgradeIsHelperDragon(upgrade)
        && UpgradeLevels.TryGetValue(upgrade, out var level)
        && level == UpgradeOffsets.GetValueOrDefault(upgrade) + 1;
}
