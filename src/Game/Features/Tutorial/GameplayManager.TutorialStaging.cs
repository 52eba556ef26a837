namespace Torvel;

// What tutorial steps do before they show: gifts that make them possible, screens that they open, their windows.
public sealed partial class GameplayManager
{
    private const string TutorialSource = "Tutorial";
    private const float PaidGiftSeconds = 0.05f;

    /// <summary>Units a second.</summary>
    private const float RefillCopySpeed = 12.5f;

    /// <summary>The picture of the refill button that a window shows, until it has flown to the top bar.</summary>
    private Node? refillCooldownsButtonCopy;

    private void OfferUpgradesButton()
    {
        CloseAllSections();
        ShowUpgradesAndDragonsButtons();
    }

    private void ShowUpgradesAndDragonsButtons()
    {
        gui.GameplayBar.SetUpgradesEnabled(showUpgrades);
        gui.GameplayBar.SetDragonsEnabled(showDragons);
    }

    /// <summary>He walks too slowly to have reached his place at the screen's edge by the time he is pointed at.</summary>
    private void HurryBossIntoView()
    {
        if (boss.Node.LocalX > Screen.Right)
            Tweens.MoveLocal(boss.Node, Screen.Right * Vector3.UnitX, 0.3f, Axes.X).Unscaled();
    }

    /// <summary>He has waited for his step; from now on it is time that holds him.</summary>
    private void FreeGoldenDragon()
    {
        coinGhost.IsPausedByTutorial = false;
        CloseAllSections();
    }

    private void TurnToTaughtArtefact() =>
        gui.ArtefactsSection.SetIndex(Root.ArtefactsDataDictionary[TaughtArtefact].Group - 1);

    private void GiveAlchemySupplies()
    {
        StockAtLeastOneOfEach(GetIngredientGroupArray(IngredientGroups.Green));
        if (diamonds < Balance.IngredientCraftRedPrice)
            AddDiamondsQuietly(Balance.IngredientCraftRedPrice);
    }

    private void OpenKitchenForAlchemy()
    {
        CloseAllSections();
        gui.PotionSection.SetLadyEnabled(false);
        HandleGUIGameplayBarPotionButtonOnClick();
    }

    private void GiveSwordDiamonds()
    {
        var row = gui.EquipmentSection.FirstSwordForSale;
        AddDiamondsQuietly(row.AssociatedItemData.Price);
        UpdateGUIEquipmentBarCurrentSection(preActivateCall: false, forceSetEquipment: false, newPurchase: false);
        row.SetBuyButtonVisible(false);
    }

    private void AddDiamondsQuietly(BigInteger amount)
    {
        Owned(CurrencyTypes.Diamonds) += amount;
        OnDiamondsChangedUpdateUI(Time.Stamp());
    }

    private void FillEquipmentWelcome() =>
        Overlay.MiniMessageWindow.SetData(
            UIMiniMessageWindow.Types.EquipmentTutorA,
            Entries.TutorialEquipmentWelcomeMessage.Text(),
            Entries.Great.Text()
        );

    private void FillEquipmentSummary() =>
        Overlay.MiniMessageWindow.SetData(
            UIMiniMessageWindow.Types.EquipmentTutorB,
            Entries.TutorialEquipmentSummaryMessage.Text(0),
            Entries.OK.Text()
        );

    private void GiveIngredientDiamonds(Action done)
    {
        var kitchen = gui.PotionSection;
        var gift = TutorialGift(Balance.IngredientSpinPrice) with
        {
            TargetOverridePosition = kitchen.DiamondsPad.GetSpritePosition() with { Z = Depths.Tutorial - 5 },
            TargetParent = kitchen,
        };
        PayTutorialGiftOnce(ref potionsRouletteDiamondsBonusRecieved, gift, kitchen.SetDiamondsTutorialMode, done);
    }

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

    private static CurrencyPayout TutorialGift(BigInteger amount) =>
        new(CurrencyTypes.Diamonds, amount, TutorialSource, Vector3.Zero) { UseUnscaledTime = true };

    private void PayTutorialGiftOnce(ref bool paid, CurrencyPayout gift, Action<bool, Node?> liftCounter, Action done)
    {
        if (!Utils.Change(ref paid, true))
        {
            Tweens.Call(PaidGiftSeconds, done).Unscaled();
            return;
        }

        liftCounter(true, Overlay.Tutorial.Node);
        CollectCurrencyByParts(gift with { OnComplete = (() => liftCounter(false, null)) + done });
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
        refillCooldownsButtonCopy = window.Container.AddSprite(picture, y: window.IconVerticalOffset, z: -1).Node;
    }

    private void FlyRefillButtonHome(Action done)
    {
        var (copy, home) = (refillCooldownsButtonCopy!, gui.TopBar.CooldownsRefillButtonPosition);
        var start = copy.Position with { Z = home.Z };
        copy.SetParent(gui.TopBar.Node, false);
        copy.Position = start;

        var seconds = Vector3.Distance(start, home) / RefillCopySpeed;
        var (across, up) = Chance.Range(0f, 1f) >= 0.5f ? (Ease.InQuad, Ease.InQuart) : (Ease.InQuart, Ease.InQuad);
        Tweens
            .Sequence(copy)
            .Unscaled()
            .Insert(0, Tweens.Move(copy, home, seconds, Axes.X).Eased(across))
            .Insert(0, Tweens.Move(copy, home, seconds, Axes.Y).Eased(up))
            .Completed(done);
    }

    private void BringRefillButtonBack()
    {
        refillCooldownsButtonCopy?.Destroy();
        refillCooldownsButtonCopy = null;
        gui.TopBar.SetCooldownsRefillButtonActive(true, forceSet: true);
        gui.TopBar.UnblockCooldownsRefillButtonAfterReload();
    }
}
