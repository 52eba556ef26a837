namespace Torvel.Desktop;

/// <summary>A reason why the program can't go on, with a message of one line that a player can read.</summary>
public sealed class DesktopException(string message) : Exception(message);
