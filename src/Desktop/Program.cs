using System.Globalization;

namespace Torvel.Desktop;

internal static class Program
{
    private static int Main(string[] words)
    {
        var language = CultureInfo.CurrentUICulture.TwoLetterISOLanguageName;
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
        try
        {
            var arguments = Arguments.Parse(words);
            if (!arguments.WantsHelp)
                return Play(arguments.DataFolder, language);

            Console.WriteLine(Arguments.Help);
            return 0;
        }
        catch (Exception exception) when (exception is DesktopException or IOException or InvalidDataException)
        {
            Console.Error.WriteLine(exception.Message);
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

        using var window = new GameWindow(Path.Combine(content, "GFX", "icon.png"));
        using var engine = new GameEngine(window, options);
        engine.Failed += exception =>
        {
            // A failed write comes again every few seconds; the window's notice tells of it once.
            if (exception != engine.Preferences.WriteFailure)
                Console.Error.WriteLine(exception);
        };
        GameStart.Launch(engine, dataFolder);
        return new GameLoop(engine, window).Run();
    }
}
