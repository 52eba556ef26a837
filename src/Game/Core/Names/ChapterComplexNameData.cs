/*
 * Builds a chapter's name from one index per word list, where the number of indexes alone tells
 * the form: two mean the short one, more mean the long one.
 */
namespace Torvel;

/// <summary>A chapter's name of two or three words. The words bring their own spaces.</summary>
public sealed class ChapterComplexNameData(List<int> newIndexesList) : ComplexNameData(newIndexesList)
{
    private static readonly ComplexEntries[] LongForm =
    [
        ComplexEntries.ChapterNounsStartA,
        ComplexEntries.ChapterAdjectivesA,
        ComplexEntries.ChapterNounsEndA,
    ];
    /// <summary>
    /// Its length is also the limit that Accepts and BuildName use.
    /// </summary>
    private static readonly ComplexEntries[] ShortForm = [ComplexEntries.ChapterAdjB, ComplexEntries.ChapterNounB];

    /// <summary>Draws a new name.</summary>
    public ChapterComplexNameData()
        : this((Chance.Value() <= 0.5f ? LongForm : ShortForm).Select(Localization.GetRandomComplexEntryIndex).ToList())
    { }

    public ChapterComplexNameData(JsonField json)
        : this(new List<int>()) => LoadJSON(json);

    public override ChapterComplexNameData Copy() => new(IndexesList.ToList());

    /// <summary>
    /// The count is tested first because Min throws on an empty list.
    /// </summary>
    protected override bool Accepts(List<int> indexes) => indexes.Count >= ShortForm.Length && indexes.Min() >= 0;

    /// <summary>
    /// Select passes each list with its position, which Word uses as the place in IndexesList.
    /// </summary>
    protected override string BuildName() =>
        string.Concat((IndexesList.Count > ShortForm.Length ? LongForm : ShortForm).Select(Word));
}
