/*
 * Parse reads the words from the left, parsing the rest before it applies the current option. So
 * the leftmost of two --data options wins, and an unknown word after --help still throws. A
 * relative folder becomes a full path, resolved against the working directory.
 */
namespace Torvel.Desktop;

/// <summary>What the command line asks for.</summary>
internal sealed record Arguments(string DataFolder, bool WantsHelp)
{
    /// <summary>
    /// DoNotVerify gives the path even when the folder doesn't exist yet; the default option would
    /// give none, and leave only a relative "Torvel".
    /// </summary>
    private static readonly string DefaultDataFolder = Path.Combine(
        Environment.GetFolderPath(
            Environment.SpecialFolder.LocalApplicationData,
            Environment.SpecialFolderOption.DoNotVerify
        ),
        "Torvel"
    );

    public static string Help =>
        $"""
            Torvel, an idle tapping game.

            Usage: Torvel [--data DIR] [--help]

              --data DIR   Keep the save, the settings and the log in DIR
                           instead of {DefaultDataFolder}
              --help       Show this text
            """;

    /// <exception cref="DesktopException">An option is unknown or lacks its value.</exception>
    public static Arguments Parse(ReadOnlySpan<string> words) =>
        words switch
        {
            [] => new Arguments(DefaultDataFolder, WantsHelp: false),
            ["--help" or "-h", .. var rest] => Parse(rest) with { WantsHelp = true },
            ["--data", { Length: > 0 } folder, .. var rest] => Parse(rest) with
            {
                DataFolder = Path.GetFullPath(folder),
            },
            ["--data", ..] => throw new DesktopException("The option --data needs a folder. See --help."),
            [var word, ..] => throw new DesktopException($"Unknown option \"{word}\". See --help."),
        };
}
