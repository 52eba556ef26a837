namespace Torvel.Engine;

/// <summary>Another running program owns the preferences. The message is one line for the player.</summary>
public sealed class PreferencesInUseException(string file, Exception inner)
    : IOException($"The game is already running with the data folder {Path.GetDirectoryName(file)}.", inner);
