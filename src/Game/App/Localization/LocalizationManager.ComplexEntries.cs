/*
 * Names the word lists of the text files, whose keys must match these names exactly.
 */
namespace Torvel;

public sealed partial class LocalizationManager
{
    /// <summary>Lists of words or lines.</summary>
    public enum ComplexEntries
    {
        SwordNamesPrefix,
        SwordNamesMain,
        SwordNamesSuffix,
        /// <summary>
        /// The five speech lists must stay consecutive, as GetMonsterSpeechComplexEntry adds 0 to 4
        /// to this one: kingdom 7's own list is MonsterSpeech2.
        /// </summary>
        MonsterSpeech1,
        MonsterSpeech2,
        MonsterSpeech3,
        MonsterSpeech4,
        MonsterSpeech5,
        SplashTexts,
        ChapterNounsStartA,
        ChapterAdjectivesA,
        ChapterNounsEndA,
        ChapterAdjB,
        ChapterNounB,
    }
}
