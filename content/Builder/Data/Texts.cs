using System.Text;

namespace Torvel.Builder;

/// <summary>The language files and the words of player names, checked and copied.</summary>
internal sealed class Texts(string folder) : IContentKind
{
    public string Name => "texts";

    public IEnumerable<string> Files =>
        Directory.Exists(folder) ? Directory.GetFiles(folder, "*.txt").Order(StringComparer.Ordinal) : [];

    /// <summary>A file's text with line feeds only, whatever an editor has made of them.</summary>
    public static string Read(string file)
    {
        var text = File.ReadAllText(file).ReplaceLineEndings("\n");
        var damaged = text.IndexOf((char)Rune.ReplacementChar.Value);
        if (damaged >= 0)
            throw new ContentException($"{file}({text.AsSpan(0, damaged).Count('\n') + 1})", "This isn't UTF-8.");
        return text;
    }

    public IEnumerable<byte[]> Inputs() =>
        Files.SelectMany(file => new[] { Encoding.UTF8.GetBytes(Path.GetFileName(file)), File.ReadAllBytes(file) });

    public string Make(Output output)
    {
        var texts = Files.ToDictionary(file => file, Read);
        foreach (var (file, text) in texts)
        {
            if (text.StartsWith('{'))
                Tables.CheckJson(file, text);
            output.Write($"Data/{Path.GetFileName(file)}", text);
        }
        return $"{texts.Count} text files";
    }
}
