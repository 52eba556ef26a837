/*
 * Defines the command that plays a script file through one Script, from the first line to the
 * last. It stops at the first line that fails, names the file and line, and returns 1; a script
 * played to its end returns 0.
 */
namespace Torvel.Playtest;

internal static class ScriptVerb
{
    public static Command Create()
    {
        var file = new Argument<FileInfo>("file").AcceptExistingOnly();
        var verb = new Command("script", $"Plays a script and saves its pictures. Its lines:\n{Script.Help}") { file };
        var pictures = new PictureOptions(verb);
        verb.SetAction(given =>
        {
            // The studio is closed after the last line or the first failure alike.
            using var studio = pictures.OpenStudio(given);
            return Play(given.GetRequiredValue(file), new Script(studio));
        });
        return verb;
    }

    private static int Play(FileInfo file, Script script)
    {
        foreach (var (index, line) in File.ReadLines(file.FullName).Index())
        {
            try
            {
                script.Play(line);
            }
            catch (Exception exception)
            {
                // A FormatException is a mistake in the script, so its message is enough; any
                // other is printed whole, with its stack trace. The index counts from 0, lines
                // from 1.
                Console.Error.WriteLine(
                    $"{file.Name}({index + 1}): {(exception is FormatException ? exception.Message : exception)}"
                );
                return 1;
            }
        }

        return 0;
    }
}
