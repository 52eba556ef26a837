/*
 * Checks each shipped language file against the keys that the enums and the balance table call
 * for, with the English file as the model of form. The constructor does the shared work in a fixed
 * order: it decrypts the balance table, builds the records, collects the wanted keys from them and
 * reads the English file. The tests then read one language each through TextFile, for strict
 * checks, or through the game's TextTable, for what a text says. The last test spoils the English
 * file on purpose to prove that the strict reader names each kind of slip.
 */
using System.Text.Json.Nodes;

namespace Torvel.Tests;

/// <summary>The shipped language files. Characters that no font has already stop the content build.</summary>
public sealed class TextsTests
{
    /// <summary>
    /// Undefined is taken out because the tests open a file named after each value.
    /// </summary>
    private static readonly Languages[] AllLanguages = [.. Enum.GetValues<Languages>().Except([Languages.Undefined])];

    private readonly BalanceData balance;
    /// <summary>
    /// The value tells whether the text must hold a name and a description with a | between them.
    /// </summary>
    private readonly Dictionary<TextKey, bool> wanted;
    private readonly TextFile english;

    public TextsTests()
    {
        var table = CryptoHelper.ExtractEncryptedData(
            Shipped("balEnc"),
            Shipped("balSha"),
            BuiltInKeys.BalancePassword
        );
        balance = new BalanceData(JsonNode.Parse(table!));
        var records = new RecordTables(balance);
        // Only the names of artefacts and potions carry a description. The list is stored because
        // it is used twice: as a source of keys, and to decide the flag of each key.
        var described = records
            .Artefacts.Values.Select(artefact => artefact.NameData)
            .Concat(records.PotionsInOrder.Select(potion => potion.NameData))
            .Select(name => TextKey.Free(name.ID))
            .ToList();
        // ToDictionary throws on a repeated key, so a key that two sources yield stops the whole
        // class. TextKey is a record struct, so Contains compares section and name by value.
        wanted = PlainKeys(records).Concat(described).ToDictionary(key => key, described.Contains);
        english = new TextFile("English.txt", Shipped("English"));
    }

    /// <summary>
    /// English is also compared with itself: the comparisons with the model can't fail then, but
    /// missing keys, layout, blank parts and broken marks are still found.
    /// </summary>
    [TestCaseSource(nameof(AllLanguages))]
    public void A_language_has_every_text_in_the_form_of_the_English_one(Languages language)
    {
        var faults = new TextFile($"{language}.txt", Shipped($"{language}")).Faults(wanted, english).ToList();

        Assert.That(faults, Is.Empty, string.Join('\n', faults));
    }

    [TestCaseSource(nameof(AllLanguages))]
    public void The_two_answers_about_a_cloud_save_can_be_told_apart(Languages language)
    {
        var texts = new TextTable(Shipped($"{language}")).Fixed;

        Assert.That(texts[Entries.CloudMessageUseLocal], Is.Not.EqualTo(texts[Entries.CloudMessageUseCloud]));
    }

    [TestCaseSource(nameof(AllLanguages))]
    public void A_potions_text_names_the_time_that_the_balance_table_gives_it(Languages language)
    {
        var texts = new TextTable(Shipped($"{language}")).Free;
        // Potions with a duration of 0 have no time to name and are passed over.
        foreach (var potion in new RecordTables(balance).PotionsInOrder.Where(potion => potion.Duration > 0))
        {
            // Whole minutes must be written as minutes and the rest as seconds: 120 looks for "2
            // min", but 90 looks for "90 sec", as 90 % 60 is 30.
            var time =
                potion.Duration % 60 == 0
                    ? $"{potion.Duration / 60}\\s?(min|мин|хв|分)"
                    : $"{potion.Duration}\\s?(se|сек|秒)";
            // The \D keeps the number from matching the end of a longer one: for 2 minutes, "12
            // min" doesn't match. It also means that the number can't be the very first character
            // of the text.
            Assert.That(texts[potion.NameData.ID], Does.Match($"\\D{time}").IgnoreCase);
        }
    }

    // An index beyond its list wraps round, and would silently give two swords one name.
    [TestCase("namePrefixIndex", ComplexEntries.SwordNamesPrefix)]
    [TestCase("nameMainIndex", ComplexEntries.SwordNamesMain)]
    [TestCase("nameSuffixIndex", ComplexEntries.SwordNamesSuffix)]
    public void Every_sword_finds_its_words(string index, ComplexEntries list) =>
        Assert.That(
            balance.EquipmentGenerationDataObject.SwordsJSONArray.Select(sword => ((JsonField)sword)[index].AsInt()),
            Is.All.LessThan(english.WordsIn(list))
        );

    /// <summary>
    /// Each case replaces the first string by the second in the English file, and the old text
    /// stays behind the slip. So "#1#" is added to DayX's own #0#, while "\n\t#\t" pushes the old
    /// text into a comment line. A slip may cause several faults, of which one has to match. If
    /// English loses a string searched for here, nothing is spoilt and the case fails.
    /// </summary>
    [TestCase("\tBoss60name\t", "\t#Boss60name\t", "Boss60name: is missing")]
    [TestCase("\tBoss60name\t", "\tBoss61name\t", "Boss61name: is no key")]
    [TestCase("\tBoss60name\t", "\tBoss59name\t", "Boss59name: occurs twice")]
    [TestCase("\tBoss60name\t", "Boss60name\t", "between two tabs")]
    [TestCase("ComplexEntries\t\t", "StringEntries\t\t", "in this order")]
    [TestCase("\tDayX\t", "\tDayX\t#1#", "DayX: has the placeholders [#0# #1#]")]
    [TestCase("\tDayX\t", "\tDayX\t^CFFF ", "DayX: has a broken")]
    [TestCase("\tChapterAdjB\t", "\tChapterAdjB\tOdd §", "items in place of")]
    [TestCase("\tChapterAdjB\t", "\tChapterAdjB\t§", "ChapterAdjB: is empty")]
    [TestCase("\tMonsterSpeech1\t", "\tMonsterSpeech1\tBoo!\n\t#\t", "MonsterSpeech1: needs 2 lines")]
    [TestCase("\tCrit50\t", "\tCrit50\tNameless\n\t#\t", "Crit50: needs a |")]
    public void A_translators_slip_is_named(string sound, string slip, string fault) =>
        Assert.That(
            new TextFile("Slip.txt", Shipped("English").Replace(sound, slip)).Faults(wanted, english),
            Has.Some.StartsWith("Slip.txt").And.Contains(fault)
        );

    private static string Shipped(string name) =>
        File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "Content", "Data", $"{name}.txt"));

    /// <summary>
    /// These are the keys without a description. Deprecated entries are left out, so a file that
    /// still holds one gets the fault "is no key". OfType drops name data of other kinds, which
    /// yield no free key here.
    /// </summary>
    private static IEnumerable<TextKey> PlainKeys(RecordTables records) =>
        [
            .. Enum.GetValues<Entries>()
                .Select(TextKey.Of)
                .Where(key => !key.Name.EndsWith("_DEPRECATED", StringComparison.Ordinal)),
            .. Enum.GetValues<ComplexEntries>().Select(TextKey.Of),
            .. from entry in Enum.GetValues<IndexedEntries>()
            from number in Enumerable.Range(1, CountOf(entry, records))
            select TextKey.Of(entry, number),
            .. records
                .Artefacts.Values.Select(artefact => artefact.NextLevelDescriptionData)
                .Concat(records.Armors.Select(armor => armor.NameData))
                .OfType<StringNameData>()
                .Select(name => TextKey.Free(name.ID)),
            .. KeysOf<IngredientTypes>("Ingredient"),
            .. KeysOf<UnlockableTypes>("Unlockable"),
            .. KeysOf<DragonBoosterTypes>("DrgnBstr"),
            .. KeysOf<StatTypes>("Stat"),
        ];

    /// <summary>
    /// Numbers run from 1 to this count, so Boss60name is a key and Boss61name isn't. A new indexed
    /// entry without a case here throws in the constructor and fails the whole class, so a count
    /// must be added along with it.
    /// </summary>
    private static int CountOf(IndexedEntries entry, RecordTables records) =>
        entry switch
        {
            IndexedEntries.BossXXXname => TOTAL_BOSS_TYPES,
            IndexedEntries.MegaBossXXXname => TOTAL_MEGABOSSES,
            IndexedEntries.KingdomXXX => MAX_MEGABOSSES,
            IndexedEntries.RingXXX => records.Rings.Count,
            IndexedEntries.ArtefactGroupXXX => records.ArtefactGroups.Count,
            IndexedEntries.IntroLadyMessageXXX => 5,
            IndexedEntries.Intro3LadyMessageXXX => 4,
            IndexedEntries.Intro2LadyMessageXXX
            or IndexedEntries.HorseTutorialXXX
            or IndexedEntries.BossAppearTutorialXXX => 2,
            _ => throw new ArgumentOutOfRangeException(nameof(entry), entry, "Say here how many texts it has."),
        };

    /// <summary>
    /// The key is the prefix joined to the member's name, so renaming an enum member also means
    /// renaming its key in every language file.
    /// </summary>
    private static IEnumerable<TextKey> KeysOf<T>(string prefix)
        where T : struct, Enum => Enum.GetNames<T>().Select(name => TextKey.Free(prefix + name));
}
