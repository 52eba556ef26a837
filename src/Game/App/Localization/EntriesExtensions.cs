namespace Torvel;

/// <summary>The short way to a text: <c>Entries.KillMonsters.Text(4, 10)</c>.</summary>
public static class EntriesExtensions
{
    /// <summary>A text of the current language, with its placeholders filled.</summary>
    public static string Text(this Entries entry, params object[] args) => Localization.GetEntryWithParams(entry, args);
}
