using System.Globalization;
using System.Text.Json.Nodes;

namespace Torvel;

/// <summary>
/// All that is kept of a player between two runs, and the only hand-over between the running game and storage. The two
/// exchange copies, never a list, map or record. The fields lie in the files beside this one, each with its key.
/// </summary>
public sealed partial class SaveContainer
{
    /// <summary>
    /// Never refuses a save: what is missing or unreadable is as in a new game, and null is a new game.
    /// </summary>
    public SaveContainer(JsonObject? decryptedJSON)
    {
        if (decryptedJSON != null)
        {
            foreach (var field in SavedField.All)
                field.Read(this, decryptedJSON);
        }

        Complete();
        if (ParseVersion(decryptedJSON?.Text(VersionKey)) is { } version)
            SaveMigrations.Run(this, version);
        KeepInRange();
    }

    /// <summary>The date of whatever has never happened or has long run out.</summary>
    internal static DateTime LongAgo => Time.UtcNow.AddDays(-365);

    /// <summary>Versions are compared as numbers: "1.5" comes after "1.39". Null for a text that is none.</summary>
    public static float? ParseVersion(string? text) =>
        float.TryParse(text, NumberStyles.Any, CultureInfo.InvariantCulture, out var version) && float.IsFinite(version)
            ? version
            : null;

    public JsonObject GetJSON()
    {
        var json = new JsonObject();
        foreach (var field in SavedField.All)
            field.Write(this, json);
        return json;
    }

    public static class SaveStructureData
    {
        /// <summary>All keys, in the order of writing.</summary>
        public static readonly IReadOnlyList<string> SAVE_STRUCTURE = [.. SavedField.All.Select(field => field.Key)];
    }
}
