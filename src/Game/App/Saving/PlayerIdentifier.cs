using System.Globalization;

namespace Torvel;

/// <summary>Makes up the name by which statistics tell one player from another.</summary>
internal static class PlayerIdentifier
{
    private const string InstallationKey = "installation";

    /// <summary>
    /// A random text, made once, that stands for this installation without telling anything of the device.
    /// </summary>
    public static string InstallationID()
    {
        var preferences = Root.Engine.Preferences;
        if (preferences.GetText(InstallationKey) == "")
            preferences.SetText(InstallationKey, Guid.NewGuid().ToString("N"));
        return preferences.GetText(InstallationKey);
    }

    public static string Generate()
    {
        JsonField words = Json.Parse(Root.Engine.Resources.Text("Data/UniqueNames"));
        string Any(string list) => words[list].Items().ElementAt(Chance.Range(0, words[list].AsArray().Count)).AsText();

        var name = $"{Any("Name")}{Any("Name")}ovich{Any("Name")}ovThe{Any("The")}From{Any("From")}";
        var now = Time.UtcNow.ToString("yyyy-MM-dd HH:mm:ss.fff", CultureInfo.InvariantCulture);
        return $"{name}_{InstallationID()}_{now}";
    }
}
