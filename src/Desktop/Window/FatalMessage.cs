using System.Text.RegularExpressions;
using SDL;

namespace Torvel.Desktop;

/// <summary>The program's last word: on the standard error, and in the system's message box for whoever has no terminal.</summary>
internal static unsafe partial class FatalMessage
{
    /// <summary>Without a display there is no box, and nothing is waited for.</summary>
    public static void Show(string message)
    {
        Console.Error.WriteLine(message);

        // Over the game's window, X11 would push the box off the screen.
        SDL3.SDL_ShowSimpleMessageBox(
            SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR,
            GameWindow.Title,
            BreakLines(message),
            window: null
        );
    }

    /// <summary>The box of X11 is as wide as its longest line.</summary>
    public static string BreakLines(string message) =>
        string.Join(
            '\n',
            message
                .Split('\n')
                .Select(paragraph => string.Join('\n', Line().Matches(paragraph).Select(line => line.Value.TrimEnd())))
        );

    /// <summary>Up to 70 characters that end at a blank; failing that at a path's separator, or anywhere.</summary>
    [GeneratedRegex(@".{1,70}( +|$)|.{1,69}[/\\]|.{70}")]
    private static partial Regex Line();
}
