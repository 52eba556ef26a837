/*
 * Runs the potion section from the tap that opens it to the start of a brew or a conversion.
 * Ingredient taps put items into the section's pot, and ShowPot then matches its contents against
 * conversions and unlocked recipes to set the buttons and shelf counts. The create button makes
 * the same match again and goes to ConvertIngredients, which pays and swaps the stock at once, or
 * to Brew, which sets off the potion's animation. The click handlers that change the pot do
 * nothing while NewPotionIsBeingCreated is true.
 */
namespace Torvel;

// The potion section: opening it, filling the pot, and brewing or converting what lies in it.
public sealed partial class GameplayManager
{
    /// <summary>
    /// Paired by position with the ingredients of the first potion in PotionsDataList, so the order
    /// matters.
    /// </summary>
    private static readonly TutorialTypes[] FirstRecipeSteps =
    [
        TutorialTypes.PotionIngredient1,
        TutorialTypes.PotionIngredient2,
        TutorialTypes.PotionIngredient3,
    ];

    private static readonly Dictionary<IngredientTypes, TutorialTypes> AlchemySteps = new()
    {
        [IngredientTypes.Grass] = TutorialTypes.AlchemyIngredient1,
        [IngredientTypes.Frog] = TutorialTypes.AlchemyIngredient2,
        [IngredientTypes.Caterpillar] = TutorialTypes.AlchemyIngredient3,
    };

    private bool AlchemyIsUnlocked => HasArtefact(ArtefactTypes.Alchemy);

    /// <summary>
    /// Run it once, because a second run would double the subscriptions and one tap would be
    /// handled twice.
    /// </summary>
    private void WirePotions()
    {
        gui.GameplayBar.PotionButton.Clicked += HandleGUIGameplayBarPotionButtonOnClick;
        gui.TopBar.ActivePotionsButton.Clicked += HandleGUIActivePotionsButtonOnClick;
        Overlay.ActivePotionsListWindow.OnClose += Overlay.RemoveActiveParams;

        var section = gui.PotionSection;
        section.CloseButton.Clicked += HandleGUISectionsBackButtonOnClick;
        section.CreateButton.Clicked += HandleGUIPotionSectionCreateButtonOnClick;
        section.ResetButton.Clicked += HandleGUIPotionSectionResetButtonOnClick;
        section.RouletteButton.Clicked += HandleGUIPotionSectionInAppsButtonOnClick;
        section.ResearchItem.ResearchButton.Clicked += HandlePotionSectionResearchButtonOnClick;
        section.OnNeedToUpdateIngredientButtons += HandleGUIPotionSectionOnNeedToUpdateIngredientButtons;
        section.OnRecipeSelectionChanged += HandlePotionSectionOnRecipeSelectionChanged;
        foreach (var button in section.IngredientButtonsDictionary.Values)
            button.OnMainButtonClicked += HandleGUIPotionSectionIngredientButtonOnMainButtonClicked;
    }

    private void HandleGUIGameplayBarPotionButtonOnClick()
    {
        if (NewPotionIsBeingCreated)
            return;

        newPotionsArrivedAndUnchecked = false;
        openedPotionSectionAfterUnlock = true;
        // Each visit starts with an empty pot, so nothing left from an earlier one can match a
        // recipe.
        EmptyPot(immediate: true);
        ShowRecipes();
        gui.PotionSection.DiamondsPad.SetAmount(diamonds);
        ShowPotionsButton();
        ChangeGUISection(SectionTypes.Potions);
        Sound.PlaySound(Sounds.EnterRoom);
        HideTutorial(TutorialGroups.Potions, TutorialTypes.PotionSection);
        HideTutorial(TutorialGroups.PotionsRoulette, TutorialTypes.PotionSection2);
    }

    private void HandlePotionSectionOnRecipeSelectionChanged()
    {
        if (gui.PotionSection.GetPotionItemByIndex(0).IsSelected)
            HideTutorial(TutorialGroups.Potions, TutorialTypes.PotionSelect);
    }

    /// <summary>
    /// The outcome depends on stock, pot and selection. An ingredient in stock and not yet in the
    /// pot goes in; one already there only clears the recipe selection. One out of stock clears the
    /// selection if isSelected is false while some potion is selected, and otherwise brings up the
    /// warning.
    /// </summary>
    private void HandleGUIPotionSectionIngredientButtonOnMainButtonClicked(
        IngredientTypes type,
        Sprite ingredientIcon,
        bool isSelected
    )
    {
        var section = gui.PotionSection;
        if (NewPotionIsBeingCreated || section.PotIsFull)
            return;

        var inStock = ingredientAmountsDictionary[type] > 0;
        if (inStock && !section.GetIngredientIsAlreadyInPot(type))
        {
            // False without an active tutorial too, as a null group matches neither pattern.
            var overTutorial = activeTutorial?.Group is TutorialGroups.Potions or TutorialGroups.Alchemy;
            section.AddIngredient(type, ingredientIcon, overTutorial);
            if (!isSelected)
                section.ResetRecipeSelection();
            ShowPot(instant: false);
            CompleteIngredientTutorialSteps(type);
        }
        else if (inStock || (!isSelected && section.GetIfAnyPotionIsSelected()))
            section.ResetRecipeSelection();
        else
            QueueWarning(Entries.IngredientMissing.Text());
    }

    private void CompleteIngredientTutorialSteps(IngredientTypes added)
    {
        // Zip stops at the shorter list, so surplus ingredients or steps are ignored. The alchemy
        // check below is separate: one ingredient can complete a step in both tutorials.
        foreach (var (ingredient, step) in Root.PotionsDataList[0].NeededIngredientsList.Zip(FirstRecipeSteps))
        {
            if (ingredient == added)
                HideTutorial(TutorialGroups.Potions, step);
        }
        if (AlchemySteps.TryGetValue(added, out var alchemyStep))
            HideTutorial(TutorialGroups.Alchemy, alchemyStep);
    }

    private void HandleGUIPotionSectionResetButtonOnClick()
    {
        if (!NewPotionIsBeingCreated)
            EmptyPot(immediate: false);
    }

    private void HandleGUIPotionSectionCreateButtonOnClick()
    {
        if (NewPotionIsBeingCreated)
            return;

        var section = gui.PotionSection;
        // Conversion has precedence over brewing, but without the artefact a matching group is
        // passed over. When neither matches, the click does nothing.
        if (AlchemyIsUnlocked && section.GetIngredientGroupMatchingType() is { } group)
        {
            ConvertIngredients(group);
            HideTutorial(TutorialGroups.Alchemy, TutorialTypes.AlchemyCraft);
        }
        else if (section.GetPotionBlueprintMatchingType(potionsUnlocked) is { } potion)
            Brew(potion);
    }

    /// <summary>The ingredients stay in the stock until the potion takes effect.</summary>
    private void Brew(PotionTypes potion)
    {
        // The limit holds only against a potion that isn't running yet, so one already running can
        // be brewed again at full count. The refusal comes before isBrewing is set and leaves the
        // pot as it was.
        if (ActivePotionsList.Count >= MAX_ACTIVE_POTIONS && !IsRunning(potion))
        {
            QueueWarning(Entries.MaxPotionsWarning.Text(MAX_ACTIVE_POTIONS));
            return;
        }

        isBrewing = true;
        var section = gui.PotionSection;
        section.SetCreateAvailable(craftingIngredient: null, craftingPotion: null, instant: false, AlchemyIsUnlocked);
        section.SetResetAvailable(false, instant: false);
        section.CraftPotionAndResetRecipe(mouth =>
            StartRoutine(CreatePotionAnimationCoroutine(potion, mouth, potionCreatedFromCoinGhost: false))
        );
        Sound.PlaySound(Sounds.PotionUse);
        HideTutorial(TutorialGroups.Potions, TutorialTypes.PotionCraft);
    }

    private void ConvertIngredients(IngredientGroups group)
    {
        var (resultGroup, price) = PotionRules.Conversion(group);
        // Payment comes first: a refusal leaves stock and pot untouched, and the shop offer is
        // already queued by then.
        if (!TryPayDiamonds(price, "IngredientCraft"))
            return;

        var section = gui.PotionSection;
        // Chosen before the ingredients are taken, so the stock it looks at still includes those
        // in the pot.
        var result = GetMostRareIngredientFromGroup(resultGroup, ingredientAmountsDictionary);
        TakeIngredients(section.GetIngredientsInPot());
        section.CraftIngredientAndResetRecipe(result, price);
        section.ResetRecipeSelection();
        ShowPot(instant: false);

        // Credited after the refresh, so that its count rises when it lands on the shelf.
        EarnIngredient(result);
        Track("ingredientCrafted", ("ingredientName", $"{result}"), ("ingredientColor", $"{resultGroup}"));
        Root.Adjust.Track(AdjustEvents.ingredientCrafted);
        Sound.PlaySound(Sounds.SwordsRingsAndArmorBuy);
    }

    /// <summary>
    /// ShowPot comes last because it reads the pot and the selection must be settled by then;
    /// earlier, it would show the old contents.
    /// </summary>
    private void EmptyPot(bool immediate)
    {
        gui.PotionSection.ResetRecipe(immediate);
        gui.PotionSection.ResetRecipeSelection();
        ShowPot(immediate);
    }

    /// <summary>Fits the pot's two buttons and the shelves to what lies in it.</summary>
    private void ShowPot(bool instant)
    {
        var section = gui.PotionSection;
        section.SetCreateAvailable(
            section.GetIngredientGroupMatchingType(),
            section.GetPotionBlueprintMatchingType(potionsUnlocked),
            instant,
            AlchemyIsUnlocked
        );
        section.SetResetAvailable(!section.PotIsEmpty, instant);
        HandleGUIPotionSectionOnNeedToUpdateIngredientButtons();
    }

    private void ShowRecipes()
    {
        gui.PotionSection.SetUnlockedPotions(potionsUnlocked);
        gui.PotionSection.SetUsedPotions(usedPotionsList);
        ShowResearchRow();
    }

    private void HandleGUIPotionSectionOnNeedToUpdateIngredientButtons()
    {
        foreach (var ingredient in INGREDIENT_TYPES)
            UpdateGUIPotionSectionIngredient(ingredient);
    }

    private void UpdateGUIPotionSectionIngredient(IngredientTypes ingredient)
    {
        var section = gui.PotionSection;
        var inPot = section.GetIngredientIsAlreadyInPot(ingredient);
        // An ingredient in the pot still counts as stock, so the shelf leaves one out: 3 owned
        // with one in the pot shows 2. Availability ignores the stock, so an ingredient at 0 stays
        // available while the pot has room, and a tap on it can bring up the warning.
        var onShelf = ingredientAmountsDictionary[ingredient] - (inPot ? 1 : 0);
        section.IngredientButtonsDictionary[ingredient].SetData(available: !inPot && !section.PotIsFull, onShelf);
    }
}
