using System.Text;

namespace Torvel;

/// <summary>
/// The file of "key = value" lines beside the preferences. It belongs to the player and is never rewritten.
/// </summary>
public static class SettingsFile
{
    public const string Name = "settings.txt";

    private const string Introduction =
        "Torvel's settings, read when the game starts. A line is \"key = value\"; one that begins with # is a comment.\n"
        + "A missing line means the default. Delete this file to get all defaults back.";

    /// <summary>
    /// Reads the file in <paramref name="folder"/>, or writes one with the defaults where there is none. Nothing stops
    /// the game here: what is wrong is listed in <paramref name="problems"/> and keeps its default.
    /// </summary>
    public static GameSettings Load(string folder, out List<SettingsProblem> problems)
    {
        string[] lines = [];
        string? failure = null;
        FileAccessGuard.Try(() => lines = ReadOrCreate(Path.Combine(folder, Name)), error => failure = error);
        var settings = Parse(lines, out problems);
        if (failure is not null)
            problems.Add(new SettingsProblem.NoFile(failure));
        return settings;
    }

    public static GameSettings Parse(IEnumerable<string> lines, out List<SettingsProblem> problems)
    {
        var settings = new GameSettings();
        problems = [];
        foreach (var (index, untrimmed) in lines.Index())
        {
            var line = untrimmed.Trim();
            if (line.Length > 0 && line[0] != '#' && Apply(index + 1, line, ref settings) is { } problem)
                problems.Add(problem);
        }

        return settings;
    }

    public static string Write(GameSettings settings)
    {
        var text = new StringBuilder(Comment(Introduction));
        foreach (var (heading, group) in SettingsTable.Groups)
        {
            text.Append("\n\n").Append(Comment($"--- {heading}"));
            foreach (var setting in group)
            {
                text.Append('\n')
                    .Append(
                        Comment($"{setting.Explanation}\nValue: {setting.Expected}. Default: {ShownDefault(setting)}")
                    );
                text.Append($"{setting.Key} = {setting.Read(settings)}".TrimEnd()).Append('\n');
            }
        }

        return text.ToString();
    }

    private static string[] ReadOrCreate(string path)
    {
        if (Path.Exists(path))
            return File.ReadAllLines(path);

        // A folder that takes no file is no fault of the settings: the failed save tells the player of it.
        FileAccessGuard.Try(() => AtomicFile.Write(path, Write(new GameSettings())));
        return [];
    }

    private static SettingsProblem? Apply(int number, string line, ref GameSettings settings)
    {
        var parts = line.Split('=', 2, StringSplitOptions.TrimEntries);
        if (SettingsTable.Find(parts[0]) is not { } setting)
            return new SettingsProblem.UnknownLine(number);

        var changed = parts is [_, var value] ? setting.Apply(settings, value) : null;
        settings = changed ?? setting.Apply(settings, setting.Default)!;
        return changed is null ? new SettingsProblem.WrongValue(setting) : null;
    }

    private static string ShownDefault(Setting setting) => setting.Default.Length > 0 ? setting.Default : "empty";

    private static string Comment(string text) => $"# {text.Replace("\n", "\n# ")}\n";
}
