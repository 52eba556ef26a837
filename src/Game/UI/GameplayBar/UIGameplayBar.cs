/*
 * Takes the game's state through setters and shows it on the section buttons, their marks, flares
 * and dials, and on the ghost sword. The setters work on parts made in OnCreated, so none may be
 * called before it has run. Progress and countdown are worked out from the clock at the moment of
 * the call, so the caller must repeat the call to keep them moving. When the bar is disabled, the
 * flights towards it are completed.
 */
namespace Torvel;

/// <summary>
/// The lower half of the play screen. This file has the section buttons and the ghost sword's offer; the powerups lie
/// in the files beside it.
/// </summary>
/// <param name="treasureHorseCave">The bar reaches up to its lower edge.</param>
public sealed partial class UIGameplayBar(TiledSprite treasureHorseCave) : UIBottomBar
{
    // The keys of what flies to the bar's buttons; it lands at once when the bar goes off.
    public const string IngredientCollectKey = "gameplayBarIngredientCollect";
    public const string CooldownsRefillKey = "gameplayBarCooldownsRefill";
    public const string MissionAssignKey = "gameplayBarMissionAssign";
    public const string SkullsCollectKey = "gameplayBarSkullsCollect";
    public const string DragonUpgradesCollectKey = "gameplayBarDragonUpgradesCollect";

    /// <summary>
    /// OnDisabled completes just the flights listed here, so a new flight key must be added to this
    /// list as well.
    /// </summary>
    private static readonly string[] FlightKeys =
    [
        IngredientCollectKey,
        CooldownsRefillKey,
        MissionAssignKey,
        SkullsCollectKey,
        DragonUpgradesCollectKey,
    ];

    private SectionButton upgrades = null!;
    private SectionButton inApps = null!;
    private SectionButton equipment = null!;
    private SectionButton potions = null!;
    private SectionButton artefacts = null!;
    private SectionButton dragons = null!;
    private RandomlyMovingRotatingObject upgradesButtonFXController = null!;
    private CooldownBar potionsResearchBar = null!;
    private ParticleEmitter potionsResearchParticles = null!;
    private CooldownBar dragonUnlockBar = null!;
    private ScrollWithText autoTapHelperButtonScroll = null!;
    private TextMesh autoTapHelperButtonText = null!;

    /// <summary>
    /// These pass on the button inside each SectionButton, and throw while the bar is not yet
    /// built. The ghost sword has no padlock, so it is a plain button with its own property.
    /// </summary>
    public Button UpgradesButton => upgrades.Button;
    public Button InAppsButton => inApps.Button;
    public Button EquipmentButton => equipment.Button;
    public Button PotionButton => potions.Button;
    public Button ArtefactsButton => artefacts.Button;
    public Button DragonsButton => dragons.Button;
    public Button AutoTapHelperButton { get; private set; } = null!;

    public void SetUpgradesEnabled(bool enabled) => upgrades.SetUnlocked(enabled);

    public void SetInAppsEnabled(bool enabled) => inApps.SetUnlocked(enabled);

    public void SetDragonsEnabled(bool enabled) => dragons.SetUnlocked(enabled);

    /// <summary>
    /// The flare follows its own argument, even when the section is locked, unlike the potions'
    /// flare below.
    /// </summary>
    public void SetEquipmentEnabled(bool equipmentEnabled, bool highlightWithFlare)
    {
        equipment.SetUnlocked(equipmentEnabled);
        equipment.Flare.Visible = highlightWithFlare;
    }

    public void SetPotionsEnabled(bool potionsEnabled, bool showExclamationIcon, bool highlightWithFlare)
    {
        potions.SetUnlocked(potionsEnabled);
        // Locking returns here, so flare and mark keep their last state and no new potion is
        // announced.
        if (!potionsEnabled)
            return;

        potions.Flare.Visible = highlightWithFlare;
        potions.Mark.Announce(showExclamationIcon, Node, Sounds.NewPotion);
    }

    /// <summary>The artefacts open with the first mega-boss.</summary>
    public void SetArtefactsEnabled(bool artefactsEnabled) => artefacts.SetUnlocked(artefactsEnabled);

    public void SetUpgradesExclamation(bool rebornIsReady) => upgrades.Mark.Visible = rebornIsReady;

    public void SetDragonsExclamation(bool dragonUnlockIsAvailable) => dragons.Mark.Visible = dragonUnlockIsAvailable;

    public void SetInAppsExclamation(bool specialOfferIsActive) => inApps.Mark.Visible = specialOfferIsActive;

    public void SetArtefactsFlareAndExclamation(bool available) =>
        artefacts.Flare.Visible = artefacts.Mark.Visible = available;

    public void SetUpgradesIcon(bool atLeastOneUpgradeAvailable) =>
        UpgradesButton.Face.Show(atLeastOneUpgradeAvailable ? "upgradeBtnNew" : "upgradeBtn");

    /// <summary>The button fidgets while the monsters are stronger than the hero.</summary>
    public void SetUpgradesIconEffects(bool monstersAreStronger) =>
        upgradesButtonFXController.Enabled = monstersAreStronger;

    /// <summary>The date is UTC.</summary>
    public void SetPotionsResearchProgress(bool researchStarted, DateTime researchCompleteDate, int potionsUnlocked)
    {
        potionsResearchBar.Visible = potionsResearchParticles.Visible = researchStarted;
        // The dial shows the share of the research time that has passed: with an interval of 60
        // minutes and 15 left it gets 0.75. The interval counts as at least 1, which keeps the
        // division from zero.
        var minutesLeft = (float)(researchCompleteDate - Time.UtcNow).TotalMinutes;
        potionsResearchBar.CooldownValue =
            1 - minutesLeft / Math.Max(Balance.GetPotionResearchInterval(potionsUnlocked), 1);
    }

    public void SetDragonsUnlockProgress(
        BigInteger monstersLeftForNextDragonUnlock,
        UpgradeTypes? nextDragonUpgradeTypeToUnlock
    )
    {
        // Without a next upgrade the dial is hidden, though its value is still set. The share of
        // monsters left is taken from 1, so the dial fills as they are killed.
        dragonUnlockBar.Visible = nextDragonUpgradeTypeToUnlock.HasValue;
        dragonUnlockBar.CooldownValue =
            1 - Utils.GetBigIntegerPercentage(Balance.KillMonstersToUnlockDragon, monstersLeftForNextDragonUnlock);
    }

    /// <summary>
    /// While the mode is on, the button is lifted over the given node and takes no presses. Turning
    /// it off ignores overrideParent and puts the button back.
    /// </summary>
    public void SetPotionsButtonTutorialMode(bool tutorialMode, Node? overrideParent) =>
        potions.SetTutorialMode(tutorialMode, overrideParent);

    public void SetArtefactsButtonTutorialMode(bool tutorialMode, Node? overrideParent) =>
        artefacts.SetTutorialMode(tutorialMode, overrideParent);

    public void SetDragonsButtonTutorialMode(bool tutorialMode, Node? overrideParent) =>
        dragons.SetTutorialMode(tutorialMode, overrideParent);

    /// <summary>The ghost sword shows as an offer, or pale with the time until the date, which is UTC, or not at all.</summary>
    public void SetAutoTapButtonData(int artefactLevel, DateTime autoTapHelperExpireDate, bool videoAdsAvailable)
    {
        // Measured once, so all the lines below agree on whether the helper runs, even if it
        // expires during the call.
        var left = autoTapHelperExpireDate - Time.UtcNow;
        var runs = left > TimeSpan.Zero;
        var button = AutoTapHelperButton;
        // A running helper stays in view without a video to offer; artefact level 0 hides it in
        // either case.
        button.Visible = artefactLevel >= 1 && (runs || videoAdsAvailable);
        button.Touchable = autoTapHelperButtonScroll.Visible = !runs;
        button.Face.Alpha = runs ? 0.5f : 1;
        // LocalX is the middle, so half the width of what shows keeps the left edge at the margin:
        // screen edge -5, offset 0.2 and width 2 give -3.8.
        button.Node.LocalX = Screen.Left + UIScreenOffset + (runs ? button.Width : autoTapHelperButtonScroll.Width) / 2;
        autoTapHelperButtonText.Visible = runs;
        // Hours are counted into the minutes, so 1 hour, 5 minutes and 9 seconds read 65:09.
        if (runs)
            autoTapHelperButtonText.Text = $"{(long)left.TotalMinutes:00}:{left.Seconds:00}";
    }

    /// <summary>
    /// Completing rather than killing the flights brings them to their end. The Id in the call's
    /// name tells this bar's call from another's.
    /// </summary>
    protected override void OnDisabled() =>
        Root.FrameDelayedCall($"gpbar{Id}", () => Array.ForEach(FlightKeys, key => Tweens.Complete(key)));
}
