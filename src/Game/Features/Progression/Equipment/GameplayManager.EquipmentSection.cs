/*
 * Connects the section's buttons to the player's equipment. A press on a row ends in Equip,
 * directly when the item is owned or through BuyEquipment when it can be paid for. Opening the
 * section, changing the tab and equipping all redraw through UpdateGUIEquipmentBarCurrentSection.
 * That method reads the worn items, the owned ones and the currencies afresh, so these have to be
 * changed before it is called.
 */
namespace Torvel;

// The equipment section: opening it, and buying and equipping there.
public sealed partial class GameplayManager
{
    private const string EquipmentSource = "Equipment";

    /// <summary>
    /// Needs the tabs and rows to be laid out and the ring flag loaded. Call it once, as a second
    /// call would subscribe the handlers again and a press would be handled twice.
    /// </summary>
    private void WireEquipment()
    {
        var section = gui.EquipmentSection;
        section.SetCurrentSection(EquipmentTypes.Swords, equipmentRingsAvailable);
        gui.GameplayBar.EquipmentButton.Clicked += HandleGUIGameplayBarEquipmentButtonOnClick;
        section.CloseButton.Clicked += HandleGUISectionsBackButtonOnClick;
        foreach (var tab in section.SectionToggleButtonsDictionary.Values)
            tab.OnMainButtonClicked += HandleGUIEquipmentBarSectionToggleButtonOnMainButtonClicked;
        foreach (var row in section.SwordItemsPoolList.Concat(section.RingItemsPoolList))
            row.OnMainButtonClicked += HandleGUIEquipmentBarShopItemOnMainButtonClicked;
    }

    /// <param name="preActivateCall">The section has just opened.</param>
    /// <param name="forceSetEquipment">Also the name and the hero's values are shown anew, not only the rows.</param>
    /// <param name="newPurchase">The hero shows off what he wears.</param>
    private void UpdateGUIEquipmentBarCurrentSection(bool preActivateCall, bool forceSetEquipment, bool newPurchase)
    {
        var section = gui.EquipmentSection;
        // Both kinds must be worn by now, whichever tab is shown, since PreActivate dresses the
        // hero in both.
        var (sword, ring) = (player.EquippedSwordData!, player.EquippedRingData!);
        if (preActivateCall)
        {
            foreach (var currency in CURRENCY_TYPES)
                gui.PadOf(SectionTypes.Equipment, currency)!.SetAmount(Owned(currency));
            section.InfoPanels.PreActivate(sword, ring, player.EquippedArmorData);
        }

        // The rows of the shown tab are compared with the worn item of the same kind. The other
        // tab's rows stay as they are until it is selected.
        var equipped = section.CurrentEquipmentSection == EquipmentTypes.Swords ? sword : ring;
        foreach (var row in section.CurrentItems)
        {
            var item = row.AssociatedItemData;
            row.SetData(equipped, ownedEquipmentDictionary.ContainsKey(item.ID), Owned(item.PriceType));
        }
        if (forceSetEquipment || newPurchase)
            section.InfoPanels.SetStaticData(equipped, newPurchase);
    }

    private void HandleGUIGameplayBarEquipmentButtonOnClick()
    {
        openedEquipmentSectionAfterUnlock = true;
        gui.GameplayBar.SetEquipmentEnabled(equipmentIsAvailable, highlightWithFlare: false);
        ChangeGUISection(SectionTypes.Equipment);
        UpdateGUIEquipmentBarCurrentSection(preActivateCall: true, forceSetEquipment: true, newPurchase: false);
        Sound.PlaySound(Sounds.EnterRoom);
        HideTutorial(TutorialGroups.EquipmentSwords, TutorialTypes.EquipmentSection);
        HideTutorial(TutorialGroups.EquipmentRings, TutorialTypes.EquipmentSection2);
    }

    private void HandleGUIEquipmentBarSectionToggleButtonOnMainButtonClicked(ToggleButton target)
    {
        gui.EquipmentSection.SetCurrentSection(target.AssociatedData, equipmentRingsAvailable);
        UpdateGUIEquipmentBarCurrentSection(preActivateCall: false, forceSetEquipment: true, newPurchase: false);
        if (target.AssociatedData == EquipmentTypes.Rings)
            HideTutorial(TutorialGroups.EquipmentRings, TutorialTypes.EquipmentSectionRings);
    }

    /// <summary>
    /// An owned item is equipped for free. Otherwise the funds decide: 100 in hand pays a price of
    /// 100, too few diamonds bring up the popup, and too little of another currency buys nothing.
    /// </summary>
    private void HandleGUIEquipmentBarShopItemOnMainButtonClicked(EquipmentItem target)
    {
        var item = target.AssociatedItemData;
        if (ownedEquipmentDictionary.ContainsKey(item.ID))
        {
            Equip(item, newPurchase: false);
            return;
        }

        if (Owned(item.PriceType) >= item.Price)
            BuyEquipment(item);
        else if (item.PriceType == CurrencyTypes.Diamonds)
            ShowNotEnoughPopup(EquipmentSource, item.Price);

        if (target == gui.EquipmentSection.FirstSwordForSale)
            HideTutorial(TutorialGroups.EquipmentSwords, TutorialTypes.EquipmentSwordBuy);
    }

    /// <summary>
    /// Doesn't check the funds, which the caller has done. Spending comes before Equip because that
    /// redraws the rows: with 500 in hand and a price of 300, the other rows must be judged by the
    /// 200 left.
    /// </summary>
    private void BuyEquipment(EquipmentData item)
    {
        ownedEquipmentDictionary[item.ID] = new OwnedEquipmentData(Time.UtcNow, item.Copy());
        Spend(item.PriceType, item.Price, EquipmentSource);
        HandleOnNeedToUpdateCurrency(item.PriceType, Owned(item.PriceType), Time.Stamp());
        Equip(item, newPurchase: true);
        Sound.PlaySound(Sounds.SwordsRingsAndArmorBuy);
        if (item.PriceType == CurrencyTypes.Skulls)
            UpdateArtefactsExclamations(updateAtLeastOneArtefactIsAvailable: true, updateAfterSubtraction: true);
        // Rings are done here; what follows counts swords alone.
        if (item.Type != EquipmentTypes.Swords)
            return;

        Track("swordPurchased", ("swordName", item.NameData.GetName()));
        Root.Adjust.Track(AdjustEvents.swordPurchased);
        IncrementAchievement(AchievementTypes.BuyXSwords, 1);
    }

    private void Equip(EquipmentData item, bool newPurchase)
    {
        equippedEquipmentIDsDictionary[item.Type] = item.ID;
        // The redraw reads the worn item back from the player, so he has to be given it first.
        player.EquipNewItem(item.Type, item);
        UpdateGUIEquipmentBarCurrentSection(preActivateCall: false, forceSetEquipment: true, newPurchase);
        RefreshUpgradesBarIfShown();
    }
}
