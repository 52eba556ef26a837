namespace Torvel;

/// <summary>
/// The texts of one language, read from a file of four sections. A line has three fields between tabs: a free note,
/// the key and the text.
/// </summary>
internal sealed class TextTable
{
    private const char LineBreakMark = '_';
    private const char ListSeparator = '§';

    private static readonly string[] SectionHeaders =
    [
        "Entries\t\t",
        "IndexedEntries\t\t",
        "ComplexEntries\t\t",
        "StringEntries\t\t",
    ];

    /// <exception cref="FormatException">A key is unknown or occurs twice in its section.</exception>
    public TextTable(string file)
    {
        // Sections count by their position, not by the name in their header.
        var sections = file.Split(SectionHeaders, StringSplitOptions.None);
        Fixed = Read(sections.ElementAtOrDefault(1), ParseKey<Entries>, text => text);
        Indexed = Read(sections.ElementAtOrDefault(2), key => key, text => text);
        Lists = Read(sections.ElementAtOrDefault(3), ParseKey<ComplexEntries>, text => text.Split(ListSeparator));
        Free = Read(sections.ElementAtOrDefault(4), key => key, text => text);
    }

    public IReadOnlyDictionary<Entries, string> Fixed { get; }

    public IReadOnlyDictionary<string, string> Indexed { get; }

    public IReadOnlyDictionary<ComplexEntries, string[]> Lists { get; }

    public IReadOnlyDictionary<string, string> Free { get; }

    private static Dictionary<TKey, TValue> Read<TKey, TValue>(
        string? section,
        Func<string, TKey> readKey,
        Func<string, TValue> readText
    )
        where TKey : notnull
    {
        Dictionary<TKey, TValue> table = [];
        foreach (var line in section?.Split('\n') ?? [])
        {
            if (line.Split('\t') is not [_, [not '#', ..] key, var text])
                continue;

            if (!table.TryAdd(readKey(key), readText(text.Replace(LineBreakMark, '\n'))))
                throw new FormatException($"The text key \"{key}\" occurs twice.");
        }
        return table;
    }

    private static TKey ParseKey<TKey>(string key)
        where TKey : struct, Enum =>
        Enum.TryParse<TKey>(key, out var value) && Enum.GetName(value) == key
            ? value
            : throw new FormatException($"The text key \"{key}\" is none of the {typeof(TKey).Name}.");
}
