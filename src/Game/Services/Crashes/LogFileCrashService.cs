namespace Torvel;

/// <summary>The desktop's crash reports stay on this computer, in a log file beside the preferences.</summary>
public sealed class LogFileCrashService(GameEngine engine, string folder) : ICrashService
{
    public const string FileName = "torvel.log";

    /// <summary>A longer log becomes the one old log, so that the two never fill a disk.</summary>
    private const long MaxBytes = 1024 * 1024;

    private string lastCause = "";

    /// <summary>Writes to the log where that can be done, also for a program that has no engine.</summary>
    public static void Append(string folder, DateTime date, string line) =>
        FileAccessGuard.Try(() =>
        {
            var path = Path.Combine(folder, FileName);
            Directory.CreateDirectory(folder);
            if (new FileInfo(path) is { Exists: true, Length: > MaxBytes })
                File.Move(path, path + ".old", overwrite: true);
            File.AppendAllText(path, $"{date:yyyy-MM-dd HH:mm:ss} {line}\n");
        });

    public void Log(string line) => Append(folder, engine.Time.LocalNow, line);

    public void Record(string name, string reason, string stack)
    {
        // The game's reports begin with the exception's message; the frames after it mean nothing to a player.
        lastCause = stack.Split(["   at ", "\n"], 2, StringSplitOptions.None)[0].TrimEnd(',', ' ', '\r');
        Log($"{name}: {reason}\n{stack}");
    }

    public void Crash() =>
        engine.Device.Abort(
            $"Torvel can't go on. {lastCause}\n\n"
                + $"If you have changed the encryption values in {SettingsFile.Name}, change them back; otherwise "
                + $"install the game again. Your saved game is untouched.\n\nDetails: {Path.Combine(folder, FileName)}"
        );
}
