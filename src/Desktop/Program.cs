/*
 * Main parses the command line and either prints the help or plays. Failures end at different
 * levels: a bad option goes to the error stream, damaged content during the loop is reported to
 * the engine, and whatever else escapes Play is logged and shown. The exit code is 1 after a bad
 * option or an escaped exception, and otherwise the engine's or 0.
 */
using System.Globalization;

namespace Torvel.Desktop;

internal static class Program
{
    private static int Main(string[] words)
    {
        var language = CultureInfo.CurrentUICulture.TwoLetterISOLanguageName;
        // Threads without a culture of their own now format numbers and dates the same on every
        // system. The UI culture is untouched.
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
        Arguments arguments;
        try
        {
            arguments = Arguments.Parse(words);
        }
        catch (DesktopException exception)
        {
            Console.Error.WriteLine(exception.Message);
            return 1;
        }

        if (!arguments.WantsHelp)
            return PlayOrTell(arguments.DataFolder, language);

        Console.WriteLine(Arguments.Help);
        return 0;
    }

    private static int PlayOrTell(string dataFolder, string language)
    {
        try
        {
            return Play(dataFolder, language);
        }
        catch (Exception exception)
        {
            // By now Play's using declarations have disposed of the engine and the window, so the
            // message appears after the window has gone.
            LogFileCrashService.Append(dataFolder, DateTime.Now, exception.ToString());
            FatalMessage.Show(exception.Message);
            return 1;
        }
    }

    private static int Play(string dataFolder, string language)
    {
        var content = Path.Combine(AppContext.BaseDirectory, "Content");
        var options = new EngineOptions(
            content,
            Path.Combine(dataFolder, GameStart.PreferencesFileName),
            Random.Shared.Next(),
            TimeProvider.System
        )
        {
            Language = language,
        };

        using var window = new GameWindow();
        // Declared after the window it uses, so it is disposed of first.
        using var engine = new GameEngine(window, options);
        // Subscribed before Launch, so that failures raised during the launch are heard too.
        engine.Failed += exception =>
        {
            // The window's notice tells once of a write that fails again and again, the last message of a bad file.
            if (exception != engine.Preferences.WriteFailure && exception is not ContentException)
                Console.Error.WriteLine(exception);
        };
        GameStart.Launch(engine, dataFolder);
        try
        {
            window.SetIcon(Path.Combine(content, "GFX", "icon.png"));
            new GameLoop(engine, window).Run();
        }
        catch (ContentException exception)
        {
            // Pictures are decoded outside the engine's steps, but a damaged one ends the game like any other file.
            engine.Report(exception);
        }
        // The code is read before the engine is disposed of, also after a reported
        // ContentException.
        return engine.Device.ExitCode;
    }
}
