/*
 * Checks the path from a language file to the words on screen: how TextTable sorts lines into
 * tables, which language a start picks, and how monster speech is chosen. The table tests parse
 * strings directly, while the others start a game, because Localization answers for the one that
 * is running.
 */
namespace Torvel.Tests;

public sealed class LocalizationTests
{
    /// <summary>
    /// An entry has exactly two tabs: the first column is a note, then come key and text. Lines
    /// before the first section, with one or three tabs, with an empty key or with a "#" key are
    /// skipped. The fifth section must be ignored too, or its key would throw or show up in Fixed.
    /// </summary>
    [Test]
    public void A_text_file_is_read_by_sections_and_skips_what_is_no_entry()
    {
        var table = new TextTable(
            "preface\tBuy\tignored\n"
                + "Entries\t\t\nnote\tOK\tFine_thanks\n\tBack\ttwo tabs\t\nSkip\tone tab\n\t#Get\tcomment\n\t\tno key\n"
                + "IndexedEntries\t\t\n\tRing3\tBand\n"
                + "ComplexEntries\t\t\n\tSplashTexts\tA_a§§C\n"
                + "StringEntries\t\t\n\tArmor_Iron\tIron|Hard\n"
                + "Entries\t\t\n\tFifth\tignored\n"
        );

        Assert.That(table.Fixed, Is.EquivalentTo(new Dictionary<Entries, string> { [Entries.OK] = "Fine\nthanks" }));
        Assert.That(table.Indexed["Ring3"], Is.EqualTo("Band"));
        // "_" becomes a line break, and "§" parts the list and keeps empty items.
        Assert.That(table.Lists[ComplexEntries.SplashTexts], Is.EqualTo(new[] { "A\na", "", "C" }));
        Assert.That(table.Free.Keys, Is.EqualTo(new[] { "Armor_Iron" }));
    }

    /// <summary>
    /// Keys match by exact case, and a number is refused although enum parsing would accept it as a
    /// value.
    /// </summary>
    [TestCase("\tok\tx", "ok")]
    [TestCase("\t3\tx", "3")]
    [TestCase("\tOK\tx\n\tOK\ty", "OK")]
    public void An_unknown_or_doubled_key_is_named(string lines, string key) =>
        Assert.That(
            () => new TextTable($"Entries\t\t\n{lines}"),
            Throws.TypeOf<FormatException>().With.Message.Contains($"\"{key}\"")
        );

    [TestCase("be", Languages.Russian)]
    [TestCase("zh", Languages.Chinese)]
    [TestCase("bg", Languages.English)]
    public void The_systems_language_counts_at_the_first_start_and_when_the_stored_one_is_unknown(
        string system,
        Languages language
    )
    {
        using var game = TestGame.Start(setup: new GameSetup { SystemLanguage = system });
        Assert.That(game.Engine.Preferences.GetInt("l"), Is.EqualTo((int)language));

        // No language has the number 17, so the restart must fall back on the system's language as
        // the first start did.
        game.Engine.Preferences.SetInt("l", 17);
        game.Restart();
        Assert.That(Localization.CurrentLanguage, Is.EqualTo(language));
    }

    [Test]
    public void Monsters_never_repeat_a_line_and_now_and_then_quote_the_kingdom_before()
    {
        using var game = TestGame.Start();
        // -1 stands for no line before, so the first draw may be any.
        var (last, quotes) = (-1, 0);
        for (var i = 0; i < 1000; i++)
        {
            var line = Localization.GetMonsterSpeechComplexEntry(6, last, out var index);
            Assert.That(index, Is.Not.EqualTo(last));
            last = index;
            // A line that differs from MonsterSpeech1 must be the one at the same index in
            // MonsterSpeech5, so both lists need matching positions.
            if (line == Localization.GetComplexEntryByIndex(ComplexEntries.MonsterSpeech1, index))
                continue;

            Assert.That(line, Is.EqualTo(Localization.GetComplexEntryByIndex(ComplexEntries.MonsterSpeech5, index)));
            quotes++;
        }
        // About one line in ten is a quote, with room for chance.
        Assert.That(quotes, Is.InRange(70, 130));
    }
}
