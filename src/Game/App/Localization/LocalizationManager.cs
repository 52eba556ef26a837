using System.Diagnostics.CodeAnalysis;

namespace Torvel;

/// <summary>
/// Every text that the game shows, in the player's language. Asking for a text that the language lacks throws; the
/// content tests find such gaps.
/// </summary>
public sealed partial class LocalizationManager
{
    /// <summary>The preference that holds the number of the chosen language.</summary>
    public const string LANGUAGE_KEY = "l";

    private const int MonsterSpeechLists = 5;

    /// <summary>In the remaining cases monsters repeat a line of the kingdom before.</summary>
    private const float ChanceOfOwnKingdomsSpeech = 0.9f;

    private readonly GameEngine engine;
    private TextTable texts;

    public LocalizationManager(GameEngine engine)
    {
        this.engine = engine;
        var stored = (Languages)engine.Preferences.GetInt(LANGUAGE_KEY);
        if (engine.Preferences.Has(LANGUAGE_KEY) && stored != Languages.Undefined && Enum.IsDefined(stored))
            CurrentLanguage = stored;
        else
            Choose(GetAutodetectedLanguage(engine.Device.Language));
        LoadCurrentLanguage();
    }

    public Languages CurrentLanguage { get; private set; }

    /// <param name="systemLanguage">A two-letter language code.</param>
    public static Languages GetAutodetectedLanguage(string systemLanguage) =>
        systemLanguage switch
        {
            "ru" or "be" => Languages.Russian,
            "uk" => Languages.Ukrainian,
            "fr" => Languages.French,
            "de" => Languages.German,
            "zh" => Languages.Chinese,
            _ => Languages.English,
        };

    /// <summary>Changes the texts alone; <see cref="MainManager.ChangeLanguage"/> brings the fonts along.</summary>
    public void ChangeLanguage(Languages newLanguage)
    {
        if (newLanguage == CurrentLanguage)
            return;

        Choose(newLanguage);
        LoadCurrentLanguage();
    }

    public string GetEntry(Entries entry) => texts.Fixed[entry];

    /// <summary>Fills "#0#", "#1#" and so on one after the other, each in the result of the one before.</summary>
    public string GetEntryWithParams(Entries entry, params object[] args) => Fill(GetEntry(entry), args);

    public string GetIndexedEntry(IndexedEntries entry, int index) =>
        texts.Indexed[entry.ToString().Replace("XXX", index.ToString())];

    public string GetStringEntry(string entry, params object[] args) => Fill(texts.Free[entry], args);

    public int GetRandomComplexEntryIndex(ComplexEntries entry) => engine.Chance.Range(0, texts.Lists[entry].Length);

    /// <summary>The index wraps round: a saved one may stem from a longer list.</summary>
    public string GetComplexEntryByIndex(ComplexEntries entry, int index)
    {
        var list = texts.Lists[entry];
        return list[index % list.Length];
    }

    /// <summary>A line for a monster of the given kingdom, other than the one spoken last.</summary>
    /// <param name="actualMegabossLevel">The kingdom, counted from 1 over all worlds.</param>
    /// <param name="indexToIgnore">What the last call gave as <paramref name="currentEntryIndex"/>.</param>
    /// <param name="currentEntryIndex">The place of the line in its list.</param>
    public string GetMonsterSpeechComplexEntry(int actualMegabossLevel, int indexToIgnore, out int currentEntryIndex)
    {
        var looksBack = engine.Chance.Value() > ChanceOfOwnKingdomsSpeech && actualMegabossLevel > 1;
        var level = looksBack ? actualMegabossLevel - 1 : actualMegabossLevel;
        var lines = texts.Lists[ComplexEntries.MonsterSpeech1 + (level - 1) % MonsterSpeechLists];
        do currentEntryIndex = engine.Chance.Range(0, lines.Length);
        while (currentEntryIndex == indexToIgnore && lines.Length > 1);
        return lines[currentEntryIndex];
    }

    private void Choose(Languages language)
    {
        CurrentLanguage = language;
        engine.Preferences.SetInt(LANGUAGE_KEY, (int)language);
    }

    [MemberNotNull(nameof(texts))]
    private void LoadCurrentLanguage() => texts = new TextTable(engine.Resources.Text($"Data/{CurrentLanguage}"));

    public static string Fill(string text, object[] args)
    {
        for (var i = 0; i < args.Length; i++)
            text = text.Replace($"#{i}#", args[i].ToString());
        return text;
    }
}
