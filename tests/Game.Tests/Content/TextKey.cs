namespace Torvel.Tests;

/// <summary>A key of a language file, with the section it belongs to.</summary>
internal readonly record struct TextKey(string Section, string Name)
{
    public static TextKey Of(Entries entry) => new("Entries", $"{entry}");

    public static TextKey Of(IndexedEntries entry, int number) =>
        new("IndexedEntries", $"{entry}".Replace("XXX", $"{number}"));

    public static TextKey Of(ComplexEntries list) => new("ComplexEntries", $"{list}");

    public static TextKey Free(string name) => new("StringEntries", name);
}
