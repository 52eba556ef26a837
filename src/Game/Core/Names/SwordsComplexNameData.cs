namespace Torvel;

/// <summary>
/// A sword's name: a main word with an optional word before and after it. No words name the first dagger.
/// </summary>
public sealed class SwordsComplexNameData(List<int> newIndexesList) : ComplexNameData(newIndexesList)
{
    private const int Main = 0;
    private const int Prefix = 1;
    private const int Suffix = 2;

    /// <summary>An index of -1 leaves that word out.</summary>
    public SwordsComplexNameData(int mainIndex, int prefixIndex, int suffixIndex)
        : this(mainIndex == -1 ? [] : new List<int> { mainIndex, prefixIndex, suffixIndex }) { }

    public SwordsComplexNameData(JsonField json)
        : this(new List<int>()) => LoadJSON(json);

    public override SwordsComplexNameData Copy() => new(IndexesList.ToList());

    protected override bool Accepts(List<int> indexes) => indexes is [] or [>= 0, _, _];

    protected override string BuildName()
    {
        if (IndexesList.Count == 0)
            return Entries.DefaultDagger.Text();

        var prefix = IndexesList[Prefix] >= 0 ? Word(ComplexEntries.SwordNamesPrefix, Prefix) + " " : "";
        var suffix = IndexesList[Suffix] >= 0 ? " " + Word(ComplexEntries.SwordNamesSuffix, Suffix) : "";
        var name = prefix + Word(ComplexEntries.SwordNamesMain, Main) + suffix;

        // Some languages keep their main words in small letters, to follow a first word.
        return name is [var first, .. var rest] ? char.ToUpperInvariant(first) + rest : name;
    }
}
