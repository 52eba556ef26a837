namespace Torvel.Engine;

/// <summary>Keeps what a file holds beside it, under a numbered name that no other file has.</summary>
public static class SpareFile
{
    /// <summary>Copies "a.json" to "a.copy-1.json" and gives that path; null when there is no such file.</summary>
    public static string? Copy(string path)
    {
        if (!File.Exists(path))
            return null;

        var spare = FreePath(path, "copy");
        File.Copy(path, spare);
        return spare;
    }

    /// <summary>Renames "a.json" to "a.damaged-1.json" and gives that path.</summary>
    internal static string SetAside(string path)
    {
        var spare = FreePath(path, "damaged");
        File.Move(path, spare);
        return spare;
    }

    private static string FreePath(string path, string label) =>
        Enumerable
            .Range(1, int.MaxValue)
            .Select(number => Path.ChangeExtension(path, $"{label}-{number}{Path.GetExtension(path)}"))
            .First(name => !Path.Exists(name));
}
