namespace Torvel;

/// <summary>One line of the settings file.</summary>
/// <param name="Key">What stands before the equals sign.</param>
/// <param name="Explanation">The comment above the line.</param>
/// <param name="Expected">What a right value is, as in "it must be ...".</param>
/// <param name="Read">The value as the file spells it.</param>
/// <param name="Apply">The settings with this value; null when the text is no right value.</param>
internal sealed record Setting(
    string Key,
    string Explanation,
    string Expected,
    Func<GameSettings, string> Read,
    Func<GameSettings, string, GameSettings?> Apply
)
{
    /// <summary>What the player is told of a wrong value. It is filled with the key and the default.</summary>
    public Entries Complaint { get; init; } = Entries.SettingIsWrong;

    public string Default => Read(new GameSettings());
}
