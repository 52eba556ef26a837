/*
 * Reads a tab-separated language file into texts by section and key, and lists its faults as
 * sentences. The constructor parses the whole content and keeps layout faults instead of throwing,
 * so that one run shows them all. Faults then adds missing keys, unknown keys and texts whose form
 * differs from the model's. The model is another instance of this class, and its own layout faults
 * aren't reported through the file compared with it.
 */
using System.Text.RegularExpressions;

namespace Torvel.Tests;

/// <summary>A language file read as strictly as a translator needs: what the game would pass over is a fault here.</summary>
internal sealed partial class TextFile
{
    /// <summary>
    /// The order counts: the headers found must equal this sequence, so a missing, repeated or
    /// swapped section is a fault.
    /// </summary>
    private static readonly string[] SectionNames = ["Entries", "IndexedEntries", "ComplexEntries", "StringEntries"];

    private const int FewestSpeeches = 2;

    private readonly string name;
    /// <summary>
    /// The section is part of the key, so one name may stand in two sections but not twice in the
    /// same one.
    /// </summary>
    private readonly Dictionary<TextKey, string> texts = [];
    private readonly List<string> layoutFaults = [];

    public TextFile(string name, string content)
    {
        this.name = name;
        List<string> headers = [];
        foreach (var (index, line) in content.Split('\n').Index())
        {
            // A text line gives three fields: "\tDayX\tabc" has an empty note, the key DayX and
            // the text abc. A key that starts with # turns the line into a comment. An unknown
            // header has an empty key, so it ends up as a layout fault, as does a text before the
            // first header.
            var fields = line.Split('\t');
            if (fields is [var header, "", ""] && SectionNames.Contains(header))
                headers.Add(header);
            else if (line is "" or ['#', ..] && fields.Length == 1 || fields is [_, ['#', ..], _])
                continue;
            else if (fields is not [_, [_, ..] key, var text] || headers.Count == 0)
                layoutFaults.Add($"{name}({index + 1}): isn't a note, a key and a text between two tabs");
            else if (!texts.TryAdd(new(headers[^1], key), text))
                layoutFaults.Add($"{name}, {key}: occurs twice");
        }
        if (!headers.SequenceEqual(SectionNames))
            layoutFaults.Add($"{name}: the sections must be {string.Join(", ", SectionNames)}, in this order");
    }

    /// <summary>
    /// "A§B§C" counts as 3. A missing list counts as 0, so no index can pass as lying inside it.
    /// </summary>
    public int WordsIn(ComplexEntries list) =>
        texts.TryGetValue(TextKey.Of(list), out var text) ? text.Split('§').Length : 0;

    /// <param name="wanted">All keys that the game can ask for, and whether each holds "name|description".</param>
    /// <param name="model">The language whose placeholders and list lengths the others must have.</param>
    public IEnumerable<string> Faults(IReadOnlyDictionary<TextKey, bool> wanted, TextFile model) =>
        [
            .. layoutFaults,
            .. wanted.Keys.Except(texts.Keys).Select(key => $"{name}, {key.Name}: is missing from {key.Section}"),
            .. texts.Keys.Except(wanted.Keys).Select(key => $"{name}, {key.Name}: is no key of {key.Section}"),
            .. from entry in texts
            where wanted.ContainsKey(entry.Key)
            let modelText = model.texts.GetValueOrDefault(entry.Key, entry.Value)
            from fault in FaultsOf(entry.Key, entry.Value, modelText, wanted[entry.Key])
            select $"{name}, {entry.Key.Name}: {fault}",
        ];

    /// <summary>
    /// Called only for wanted keys. If the model lacks the key, the text is compared with itself,
    /// and only the checks that need no model can find a fault.
    /// </summary>
    private static IEnumerable<string> FaultsOf(TextKey key, string text, string model, bool isDescribed)
    {
        var items = text.Split('§');
        var modelItems = model.Split('§');
        // Splitting at both signs finds a blank item in a list as well as a blank name or
        // description: "Name|" fails.
        if (text.Split('§', '|').Any(string.IsNullOrWhiteSpace))
            yield return "is empty, or has an empty part";
        if (Placeholders(text) != Placeholders(model))
            yield return $"has the placeholders [{Placeholders(text)}] in place of [{Placeholders(model)}]";
        // Well-formed marks are removed first, so a # or ^ that remains belongs to a broken one:
        // "^CFFF " lacks its eight hex digits and keeps its ^.
        if (Marks().Replace(text, "").AsSpan().ContainsAny('#', '^'))
            yield return "has a broken placeholder or colour code";
        if (items.Length != modelItems.Length)
            yield return $"has {items.Length} items in place of {modelItems.Length}";
        if (key.Name.StartsWith("MonsterSpeech", StringComparison.Ordinal) && items.Length < FewestSpeeches)
            yield return $"needs {FewestSpeeches} lines, so that none is said twice running";
        if (text.Contains('|') != isDescribed)
            yield return isDescribed ? "needs a | between name and description" : "takes no description after a |";
    }

    /// <summary>
    /// Sorting and removing repeats lets a translation move or repeat a placeholder: "#1# #0# #1#"
    /// becomes "#0# #1#". Colour codes are left out, so they may differ between languages.
    /// </summary>
    private static string Placeholders(string text) =>
        string.Join(
            ' ',
            Marks().Matches(text).Select(mark => mark.Value).Where(mark => mark[0] == '#').Distinct().Order()
        );

    [GeneratedRegex(@"#\d#|\^C[0-9A-F]{8}")]
    private static partial Regex Marks();
}
