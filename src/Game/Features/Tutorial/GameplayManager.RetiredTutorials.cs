/*
 * Holds the conditions, scripts and gifts of four tutorial groups. IsRetiredTutorialPossible tells
 * whether a group fits the moment, and WriteRetiredTutorialScript strings together the helpers
 * below, which rely on that order. The refill and roulette lessons pay diamonds through
 * PayTutorialGiftOnce, whose flags are saved so that a repeat doesn't pay again. The refill
 * lesson's steps also share refillCooldownsButtonCopy: the window creates it, the flight moves it
 * and the last step destroys it.
 */
using static Torvel.TutorialStep;

namespace Torvel;

// Four lessons that no player meets: every start marks them as done. To give one again, take it off the list below
// and move its condition and its script to those of the others.
public sealed partial class GameplayManager
{
    private const string TutorialSource = "Tutorial";
    private const float PaidGiftSeconds = 0.05f;

    /// <summary>Units a second.</summary>
    private const float RefillCopySpeed = 12.5f;

    /// <summary>
    /// CheckTutorialShowPossibility sends these groups to IsRetiredTutorialPossible. A group taken
    /// off the list counts as possible at once unless it gets a case of its own there.
    /// </summary>
    private static readonly TutorialGroups[] RetiredTutorials =
    [
        TutorialGroups.ResetCooldowns,
        TutorialGroups.PotionsRoulette,
        TutorialGroups.EquipmentSwords,
        TutorialGroups.Megaboss,
    ];

    /// <summary>
    /// Set as the gift begins to be paid. From then on the lesson is possible only if the player's
    /// own diamonds cover the price.
    /// </summary>
    private bool cooldownsRefillDiamondsBonusRecieved;
    private bool potionsRouletteDiamondsBonusRecieved;
    /// <summary>
    /// Set to -1 by the refill lesson, then to 2 by the next boss counted, and from there down to
    /// 0, where it stays.
    /// </summary>
    private int bossesLeftToShowOptionalRefillTutorial;
    private bool optionalRefillTutorialWasShownOnCurrentBoss;

    /// <summary>The picture of the refill button that a window shows, until it has flown to the top bar.</summary>
    private Node? refillCooldownsButtonCopy;

    private bool RefillTutorialRuns => activeTutorial?.Group == TutorialGroups.ResetCooldowns;

    private void LoadRetiredTutorials(SaveContainer save)
    {
        cooldownsRefillDiamondsBonusRecieved = save.cooldownsRefillDiamondsBonusRecieved;
        potionsRouletteDiamondsBonusRecieved = save.potionsRouletteDiamondsBonusRecieved;
        bossesLeftToShowOptionalRefillTutorial = save.bossesLeftToShowOptionalRefillTutorial;
        optionalRefillTutorialWasShownOnCurrentBoss = save.optionalRefillTutorialWasShownOnCurrentBoss;
    }

    private void StoreRetiredTutorials(SaveContainer save)
    {
        save.cooldownsRefillDiamondsBonusRecieved = cooldownsRefillDiamondsBonusRecieved;
        save.potionsRouletteDiamondsBonusRecieved = potionsRouletteDiamondsBonusRecieved;
        save.bossesLeftToShowOptionalRefillTutorial = bossesLeftToShowOptionalRefillTutorial;
        save.optionalRefillTutorialWasShownOnCurrentBoss = optionalRefillTutorialWasShownOnCurrentBoss;
    }

    private void WireRetiredTutorials()
    {
        gui.TopBar.OnRefillCooldownsButtonBecameActive += HandleGUITopBarOnRefillCooldownsButtonBecameActive;
        gui.PotionSection.RouletteButton.Clicked += () =>
            HideTutorial(TutorialGroups.PotionsRoulette, TutorialTypes.PotionRoulette);
    }

    /// <summary>
    /// A player who can't pay still qualifies while the gift is due. With a cost of 10 and 4
    /// diamonds, the refill lesson is possible before the gift and not after it. Megaboss has no
    /// condition.
    /// </summary>
    private bool IsRetiredTutorialPossible(TutorialGroups group) =>
        group switch
        {
            TutorialGroups.ResetCooldowns => gui.TopBar.CooldownsRefillButtonIsActive
                && (diamonds >= cooldownsRefillCost || !cooldownsRefillDiamondsBonusRecieved),
            TutorialGroups.PotionsRoulette => potionsAreAvailable
                && enablePotionsRoulette
                && (diamonds >= Balance.IngredientSpinPrice || !potionsRouletteDiamondsBonusRecieved),
            TutorialGroups.EquipmentSwords => equipmentIsAvailable,
            _ => true,
        };

    /// <summary>
    /// The button's copy is passed inside a lambda because it is still null while the script is
    /// written; FillRefillTutorialWindow sets it later. The flight therefore has to follow the
    /// window, and BringRefillButtonBack the flight. The sword lesson likewise hides the buy button
    /// in GiveSwordDiamonds and shows it again at AtFirstSword. A group outside the four throws.
    /// </summary>
    private TutorialScript WriteRetiredTutorialScript(TutorialGroups group, TutorialScript script) =>
        group switch
        {
            TutorialGroups.ResetCooldowns => script
                .Wait(GiveRefillDiamonds)
                .Window(Overlay.MessageWindow, FillRefillTutorialWindow)
                .Wait(FlyRefillButtonHome, () => new(refillCooldownsButtonCopy!))
                .Step(AtRefill, BringRefillButtonBack),
            TutorialGroups.PotionsRoulette => script
                .Step(AtPotions, CloseAllSections)
                .Step(() => At(gui.PotionSection.RouletteButton, FromLeft))
                .Wait(GiveIngredientDiamonds),
            TutorialGroups.EquipmentSwords => script
                .Step(() => At(gui.GameplayBar.EquipmentButton, FromUpperLeft), CloseAllSections)
                .Block(TutorialLullSeconds, first: GiveSwordDiamonds)
                .Window(Overlay.MiniMessageWindow, FillEquipmentWelcome)
                .Step(AtFirstSword, () => gui.EquipmentSection.FirstSwordForSale.SetBuyButtonVisible(true))
                .Block(TutorialLullSeconds)
                .Window(Overlay.MiniMessageWindow, FillEquipmentSummary),
            TutorialGroups.Megaboss => script.Skippable().Step().Wait().Step().Wait().Step().Wait().Step(),
            _ => throw new ArgumentOutOfRangeException(nameof(group)),
        };

    private void HandleGUITopBarOnRefillCooldownsButtonBecameActive() =>
        ShowTutorialGroup(TutorialGroups.ResetCooldowns);

    /// <summary>
    /// After the lesson the first call turns -1 into 2. Later calls take one off only if the
    /// tutorial was shown on the current boss, and clear that mark, so 2 to 1 and 1 to 0 each need
    /// a new showing.
    /// </summary>
    private void CountBossForRefillTutorial()
    {
        if (bossesLeftToShowOptionalRefillTutorial == -1)
        {
            bossesLeftToShowOptionalRefillTutorial = 2;
        }
        else if (bossesLeftToShowOptionalRefillTutorial > 0 && optionalRefillTutorialWasShownOnCurrentBoss)
        {
            optionalRefillTutorialWasShownOnCurrentBoss = false;
            bossesLeftToShowOptionalRefillTutorial--;
        }
    }

    /// <summary>
    /// The real button is blocked and hidden before the gift, because a copy will stand in for it
    /// until BringRefillButtonBack undoes both. The gift is the full cost of a refill, whatever the
    /// player already owns.
    /// </summary>
    private void GiveRefillDiamonds(Action done)
    {
        CloseAllSections();
        bossesLeftToShowOptionalRefillTutorial = -1;
        gui.TopBar.BlockCooldownsRefillButtonDuringReload();
        gui.TopBar.SetCooldownsRefillButtonActive(false, forceSet: true);
        var gift = TutorialGift(cooldownsRefillCost);
        PayTutorialGiftOnce(
            ref cooldownsRefillDiamondsBonusRecieved,
            gift,
            gui.TopBar.SetInAppsButtonTutorialMode,
            done
        );
    }

    private void FillRefillTutorialWindow()
    {
        var window = Overlay.MessageWindow;
        window.SetData(
            UIMessageWindow.Types.RefillCooldownsTutor,
            Entries.RefillTutorialWindowMessage.Text(),
            Entries.RefillTutorialWindowTitle.Text(),
            sprites: null,
            Entries.Great.Text()
        );
        var picture = gui.TopBar.CooldownsRefillButtonSprite.Picture;
        // Kept in the field because two later steps need it, one to fly it to the top bar and one
        // to destroy it.
        refillCooldownsButtonCopy = window.Container.AddSprite(picture, y: window.IconVerticalOffset, z: -1).Node;
    }

    private void FlyRefillButtonHome(Action done)
    {
        var (copy, home) = (refillCooldownsButtonCopy!, gui.TopBar.CooldownsRefillButtonPosition);
        // Read before the change of parent and written back after it, so the flight starts from
        // these coordinates. Taking the home's Z leaves only X and Y to cover.
        var start = copy.Position with { Z = home.Z };
        copy.SetParent(gui.TopBar.Node, false);
        copy.Position = start;

        // The speed is fixed, so the time follows from the distance: 5 units take 5 / 12.5 = 0.4
        // seconds.
        var seconds = Vector3.Distance(start, home) / RefillCopySpeed;
        // Different easings on the two axes bend the path, and the even draw picks which axis
        // lags. At half time the InQuad axis has gone 1/4 of its way (0.5 squared) and the InQuart
        // axis 1/16.
        var (across, up) = Chance.Range(0f, 1f) >= 0.5f ? (Ease.InQuad, Ease.InQuart) : (Ease.InQuart, Ease.InQuad);
        Tweens
            .Sequence(copy)
            .Unscaled()
            .Insert(0, Tweens.Move(copy, home, seconds, Axes.X).Eased(across))
            .Insert(0, Tweens.Move(copy, home, seconds, Axes.Y).Eased(up))
            .Completed(done);
    }

    private TutorialStep AtRefill()
    {
        var button = gui.TopBar.CooldownsRefillButton;
        return At(button, FromAbove).WithText(button.Bounds.Left - 2 * UIScreenOffset, 0, Anchor.MiddleRight);
    }

    /// <summary>
    /// Undoes what GiveRefillDiamonds did to the real button, once the copy is gone, so the two
    /// aren't shown together.
    /// </summary>
    private void BringRefillButtonBack()
    {
        refillCooldownsButtonCopy?.Destroy();
        refillCooldownsButtonCopy = null;
        gui.TopBar.SetCooldownsRefillButtonActive(true, forceSet: true);
        gui.TopBar.UnblockCooldownsRefillButtonAfterReload();
    }

    private void GiveIngredientDiamonds(Action done)
    {
        var kitchen = gui.PotionSection;
        // The diamonds are aimed at the potion section's own counter, the one that
        // SetDiamondsTutorialMode lifts while they are paid.
        var gift = TutorialGift(Balance.IngredientSpinPrice) with
        {
            TargetOverridePosition = kitchen.DiamondsPad.GetSpritePosition() with { Z = Depths.Tutorial - 5 },
            TargetParent = kitchen,
        };
        PayTutorialGiftOnce(ref potionsRouletteDiamondsBonusRecieved, gift, kitchen.SetDiamondsTutorialMode, done);
    }

    /// <summary>
    /// Unscaled time keeps the payout moving even when the game's time is slowed or stopped.
    /// </summary>
    private static CurrencyPayout TutorialGift(BigInteger amount) =>
        new(CurrencyTypes.Diamonds, amount, TutorialSource, Vector3.Zero) { UseUnscaledTime = true };

    /// <summary>
    /// Either way done is called in the end, since the script waits for it. With the gift already
    /// paid, that happens after 0.05 seconds and no diamonds are given.
    /// </summary>
    private void PayTutorialGiftOnce(ref bool paid, CurrencyPayout gift, Action<bool, Node?> liftCounter, Action done)
    {
        // The flag is set before the payout starts, so a second call during the flight can't pay
        // again.
        if (!Utils.Change(ref paid, true))
        {
            Tweens.Call(PaidGiftSeconds, done).Unscaled();
            return;
        }

        liftCounter(true, Overlay.Tutorial.Node);
        // Joined delegates run from left to right: the counter goes back to its place before the
        // script moves on.
        CollectCurrencyByParts(gift with { OnComplete = (() => liftCounter(false, null)) + done });
    }

    /// <summary>
    /// Gives exactly the price of the first sword for sale. The buy button is hidden last, after
    /// the section's refresh, so that the refresh can't undo it.
    /// </summary>
    private void GiveSwordDiamonds()
    {
        var row = gui.EquipmentSection.FirstSwordForSale;
        AddDiamondsQuietly(row.AssociatedItemData.Price);
        UpdateGUIEquipmentBarCurrentSection(preActivateCall: false, forceSetEquipment: false, newPurchase: false);
        row.SetBuyButtonVisible(false);
    }

    private void FillEquipmentWelcome() =>
        Overlay.MiniMessageWindow.SetData(
            UIMiniMessageWindow.Types.EquipmentTutorA,
            Entries.TutorialEquipmentWelcomeMessage.Text(),
            Entries.Great.Text()
        );

    private TutorialStep AtFirstSword()
    {
        // The row is fetched once, so Requires keeps asking about the same sword even if another
        // becomes the first for sale. The step holds only while that sword isn't owned.
        var row = gui.EquipmentSection.FirstSwordForSale;
        return At(row.MainButton, within: row).WithText(0, -row.Height, Anchor.UpperCenter) with
        {
            Requires = () => !ownedEquipmentDictionary.ContainsKey(row.AssociatedItemData.ID),
        };
    }

    private void FillEquipmentSummary() =>
        Overlay.MiniMessageWindow.SetData(
            UIMiniMessageWindow.Types.EquipmentTutorB,
            Entries.TutorialEquipmentSummaryMessage.Text(0),
            Entries.OK.Text()
        );
}
