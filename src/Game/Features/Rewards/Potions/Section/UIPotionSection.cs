/*
 * Takes what the screen should show from its owner and reports back through events and public
 * buttons. A tap on a recipe row, or on the wall, ends in HandlePotionItemOnRecipeSelected, which
 * marks rows and ingredients and then raises OnRecipeSelectionChanged. The Set methods push in
 * availability, unlocked recipes and used potions. They touch parts that LayOut creates in
 * OnCreated, so they can be called only after that.
 */
namespace Torvel;

/// <summary>The potion kitchen: the cabinet of ingredients, the pot and the recipes. It knows no stock and no rule.</summary>
public sealed partial class UIPotionSection : Component
{
    private const float ButtonScaleSeconds = 0.1f;

    private readonly Dictionary<IngredientTypes, IngredientButton> ingredientButtons = [];
    private readonly List<PotionItem> potionItemsList = [];
    private ScrollList potionsScrollBar = null!;
    private DiamondPriceTag createCaption = null!;
    private Sprite ladySprite = null!;

    /// <summary>An ingredient has landed on its shelf.</summary>
    public event Action? OnNeedToUpdateIngredientButtons;

    /// <summary>
    /// Raised after the rows and ingredient buttons are marked, so a listener reads the new state.
    /// It also comes when the choice is the same as before.
    /// </summary>
    public event Action? OnRecipeSelectionChanged;

    public Button CloseButton { get; private set; } = null!;
    public Button ResetButton { get; private set; } = null!;
    public Button CreateButton { get; private set; } = null!;

    /// <summary>The basket, which offers more ingredients.</summary>
    public Button RouletteButton { get; private set; } = null!;

    public PotionResearchItem ResearchItem { get; private set; } = null!;
    public UICurrencyPad DiamondsPad { get; private set; } = null!;
    public IReadOnlyDictionary<IngredientTypes, IngredientButton> IngredientButtonsDictionary => ingredientButtons;

    /// <summary>
    /// SendToShelf calls this when a flight lands. SendRewardToShelf doesn't; it runs its caller's
    /// callback instead.
    /// </summary>
    public void DispatchOnNeedToUpdateIngredientButtons() => OnNeedToUpdateIngredientButtons?.Invoke();

    public PotionItem GetPotionItemByIndex(int index) => potionItemsList[index];

    /// <summary>
    /// Goes from the potion's place in the data list to its needed ingredient's type, then to that
    /// type's button. An index outside either list throws.
    /// </summary>
    public IngredientButton GetPotionIngredientButtonByIndex(int potionIndex, int ingredientIndex) =>
        ingredientButtons[Root.PotionsDataList[potionIndex].NeededIngredientsList[ingredientIndex]];

    public bool GetIfAnyPotionIsSelected() => potionItemsList.Exists(item => item.IsSelected);

    public void ResetRecipeSelection() => HandlePotionItemOnRecipeSelected(null);

    /// <summary>With alchemy, converting goes before brewing.</summary>
    public void SetCreateAvailable(
        IngredientGroups? craftingIngredient,
        PotionTypes? craftingPotion,
        bool instant,
        bool alchemyUnlocked
    )
    {
        // Without alchemy a matching group counts as none, so only a matching recipe can bring up
        // the button. With alchemy and both matching, the caption offers the conversion and its
        // price.
        var converted = alchemyUnlocked ? craftingIngredient : null;
        Offer(CreateButton, converted.HasValue || craftingPotion.HasValue, instant);
        // With neither on offer the caption keeps its last text while the button shrinks away.
        if (converted is { } group)
            createCaption.Show(Entries.Convert, PotionRules.Conversion(group).Price);
        else if (craftingPotion.HasValue)
            createCaption.Show(Entries.MakeAPotion);
    }

    public void SetResetAvailable(bool resetAvailable, bool instant) => Offer(ResetButton, resetAvailable, instant);

    /// <summary>Shows the first recipes, and below them the research of the next.</summary>
    public void SetUnlockedPotions(int potionsUnlocked)
    {
        // With 3 of 5 recipes unlocked, rows 0 to 2 show and the research row too; with 5 of 5 the
        // research row is hidden.
        foreach (var (index, item) in potionItemsList.Index())
            item.Visible = index < potionsUnlocked;
        ResearchItem.Visible = potionsUnlocked < potionItemsList.Count;
        potionsScrollBar.Arrange([.. potionItemsList, ResearchItem]);
    }

    /// <summary>
    /// Sets the mark on every row, so a potion missing from the collection loses it.
    /// </summary>
    public void SetUsedPotions(IReadOnlyCollection<PotionTypes> usedPotionsList)
    {
        foreach (var item in potionItemsList)
            item.WasUsed = usedPotionsList.Contains(item.AssociatedType);
    }

    /// <summary>Lifts the diamonds in front of a node, or puts them back.</summary>
    public void SetDiamondsTutorialMode(bool tutorialMode, Node? overrideParent) =>
        DiamondsPad.Node.LiftOver(tutorialMode ? overrideParent : null, ControlsDepth);

    /// <summary>
    /// Hides only her picture; the basket button is a separate node and stays.
    /// </summary>
    public void SetLadyEnabled(bool enableLady) => ladySprite.Visible = enableLady;

    protected override void OnCreated() => LayOut();

    // A frame later, because a landing moves nodes that are just being switched off.
    protected override void OnDisabled() =>
        Root.FrameDelayedCall($"potions{Id}", () => Tweens.Complete(RewardFlightKey));

    private static void Offer(Button button, bool available, bool instant)
    {
        // Touch switches at once, ahead of the scaling, so a button that is still shrinking takes
        // no more presses.
        button.Touchable = available;
        var scaling = button.Node.ScaleTo(available ? 1 : 0, ButtonScaleSeconds).Eased(Ease.InOutQuad);
        if (instant)
            scaling.Complete();
    }

    private void HandlePotionItemOnRecipeSelected(PotionItem? chosen)
    {
        // Null means no recipe: nothing is needed then, no row equals it, and so all marks go out.
        var needed = chosen is null ? [] : Root.PotionsDataDictionary[chosen.AssociatedType].NeededIngredientsList;
        foreach (var item in potionItemsList)
            item.IsSelected = item == chosen;
        foreach (var (type, button) in ingredientButtons)
            button.IsSelected = needed.Contains(type);
        OnRecipeSelectionChanged?.Invoke();
    }
}
