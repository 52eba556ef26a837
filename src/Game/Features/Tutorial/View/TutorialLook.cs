/*
 * Translates a kind of tutorial step into the pointer, texts and picture that the overlay shows
 * for it. Of is a single switch whose arms either build the look directly or go through Instructs,
 * for pulsing text, or Says, for the narrator. Texts are fetched on each call, and only
 * TreasureChestExchange uses textParams. A kind without an arm throws, so a new kind that is shown
 * as a step needs one here, while a kind shown by a window doesn't. Where things stand on the
 * screen is left to TutorialStep.
 */
using static Torvel.Constants.Gameplay.TutorialTypes;

namespace Torvel;

/// <summary>Which of the overlay's elements a kind of step shows, and with which words.</summary>
/// <param name="Pointer">What points at the first target.</param>
/// <param name="Instruction">The pulsing text.</param>
/// <param name="Speech">What the narrator says. With an empty text she only looks on; with none she stays away.</param>
/// <param name="Picture">The name of an extra picture.</param>
internal sealed record TutorialLook(
    TutorialLook.Pointers Pointer = TutorialLook.Pointers.None,
    string? Instruction = null,
    string? Speech = null,
    string? Picture = null
)
{
    /// <summary>
    /// A look has one of these at most. It says only what points; the place and angle come with the
    /// step.
    /// </summary>
    public enum Pointers
    {
        /// <summary>
        /// The default, for steps that only tell something or just lift their targets.
        /// </summary>
        None,
        Finger,
        /// <summary>
        /// In Of, only ObjectivePanel asks for it.
        /// </summary>
        Arrow,
    }

    /// <exception cref="ArgumentException">A window shows this kind of step, or nothing does.</exception>
    public static TutorialLook Of(TutorialTypes type, object[] textParams) =>
        type switch
        {
            TutorialTypes.Wait or TreasureHorseHighlight => new(),

            TapDamageUpgrade or UseFirstPowerup or UseTimeRoulette or UseCannonPowerup => new(Pointers.Finger),
            MapButton or RatingButton or CloseMap or DragonsButton => new(Pointers.Finger),
            PotionSection or PotionSection2 or PotionSelect or PotionCraft or PotionRoulette => new(Pointers.Finger),
            PotionIngredient1 or PotionIngredient2 or PotionIngredient3 => new(Pointers.Finger),
            EquipmentSection or ArtefactButton or ArtefactSelect => new(Pointers.Finger),

            DragonHelperBuy => Instructs(Entries.TutorialBuyDragonHelper),
            StatsStarsCollect => Instructs(Entries.TutorialStatStars),
            ResetCooldownsFinal => Instructs(Entries.TutorialResetCooldowns),
            TreasureChestTap => Instructs(Entries.TutorialExchangeChests1, "chestExchangeTutor"),
            TreasureChestExchange => new(Pointers.Finger, Entries.TutorialExchangeChests2.Text(textParams)),
            GoldenDragon or GoldenDragon2 => Instructs(Entries.CoinGhostTutorial, "goldenDragonTutor"),
            EquipmentSwordBuy => Instructs(Entries.TutorialEquipmentBuy),
            EquipmentSection2 => Instructs(Entries.TutorialEquipmentRingsOrArmor),
            EquipmentSectionRings => Instructs(Entries.TutorialEquipmentNewItems),

            UpgradesButton => Says(Entries.TutorialUpgrade, Pointers.Finger),
            UpgradesReminder => Says(Entries.TutorialUpgradesReminder, Pointers.Finger),
            UpgradesButtonForRoulette => Says(Entries.TutorialTimeRoulette, Pointers.Finger),
            ArtefactBuy => Says(Entries.TutorialArtefactBuy, Pointers.Finger),
            AlchemyCraft => Says(Entries.TutorialAlchemyCreate, Pointers.Finger),
            ObjectivePanel => Says(IndexedEntries.BossAppearTutorialXXX, 1, Pointers.Arrow),
            BossAttack => Says(IndexedEntries.BossAppearTutorialXXX, 2, Pointers.Finger),
            TreasureHorseUnlockInfo => Says(IndexedEntries.HorseTutorialXXX, 1),
            TreasureHorseUnlockTap => Says(IndexedEntries.HorseTutorialXXX, 2, Pointers.Finger),
            Intro1 => Says(IndexedEntries.IntroLadyMessageXXX, 4),
            Intro2 => Says(IndexedEntries.IntroLadyMessageXXX, 5),
            Demo1 => Says(IndexedEntries.Intro2LadyMessageXXX, 1),
            Demo2 => Says(IndexedEntries.Intro2LadyMessageXXX, 2),
            BossGone => Says(Entries.TutorialBossGone),
            BossDead => Says(Entries.TutorialBossDead),
            AlchemyIntro1 => Says(Entries.AlchemyIntro1),
            AlchemyIntro2 => Says(Entries.AlchemyIntro2),
            >= Megaboss1 and <= Megaboss4 => Says(IndexedEntries.Intro3LadyMessageXXX, 1 + (type - Megaboss1)),
            AlchemyIngredient1 or AlchemyIngredient2 or AlchemyIngredient3 => new(Pointers.Finger, Speech: ""),

            _ => throw new ArgumentException($"unknown type to show: {type}"),
        };

    /// <summary>
    /// Speech stays null, which keeps the narrator away. The entry is read without parameters,
    /// which is why TreasureChestExchange, whose text has some, builds its look itself.
    /// </summary>
    private static TutorialLook Instructs(Entries entry, string? picture = null) =>
        new(Pointers.Finger, entry.Text(), Picture: picture);

    /// <summary>
    /// Instruction stays null, so the words appear in her bubble alone. The alchemy ingredients
    /// don't come through here: they pass an empty speech to keep her in view while she is silent.
    /// </summary>
    private static TutorialLook Says(Entries entry, Pointers pointer = Pointers.None) =>
        new(pointer, Speech: entry.Text());

    /// <summary>
    /// Picks one line of a numbered series. The Megaboss kinds compute their index from their
    /// distance to Megaboss1, so Megaboss3 gives 1 + 2 = 3; those four must stay consecutive and in
    /// order in the enum, or they would get the wrong lines.
    /// </summary>
    private static TutorialLook Says(IndexedEntries entry, int index, Pointers pointer = Pointers.None) =>
        new(pointer, Speech: Localization.GetIndexedEntry(entry, index));
}
