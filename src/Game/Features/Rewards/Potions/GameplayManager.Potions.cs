namespace Torvel;

// The potions that run: starting, extending, counting down, and putting them back after a restart.
public sealed partial class GameplayManager
{
    private bool potionsAreAvailable;
    private OrderedDictionary<IngredientTypes, int> ingredientAmountsDictionary = [];

    /// <summary>Every potion ever made.</summary>
    private List<PotionTypes> usedPotionsList = [];

    /// <summary>The seconds left of each running potion. Saved ones are applied anew once the game is built.</summary>
    private readonly OrderedDictionary<PotionTypes, int> potionTimeoutsDictionary = [];

    /// <summary>While false, the section's button flares.</summary>
    private bool openedPotionSectionAfterUnlock = true;

    /// <summary>The running potions, in the order in which they were applied.</summary>
    private OrderedDictionary<PotionTypes, int>.KeyCollection ActivePotionsList => potionTimeoutsDictionary.Keys;

    private void LoadPotions(SaveContainer save)
    {
        potionsAreAvailable = save.potionsAreAvailable;
        ingredientAmountsDictionary = new(save.ingredientAmountsDictionary);
        usedPotionsList = [.. save.usedPotionsList];
    }

    private void StorePotions(SaveContainer save)
    {
        save.potionsAreAvailable = potionsAreAvailable;
        save.ingredientAmountsDictionary = new(ingredientAmountsDictionary);
        save.usedPotionsList = [.. usedPotionsList];
        save.potionTimeoutsDictionary = new(potionTimeoutsDictionary);

        // A brew that is cut short has cost nothing yet, but a gift would be gone.
        foreach (var gift in miniPotionsInFlight)
            save.potionTimeoutsDictionary[gift] =
                save.potionTimeoutsDictionary.GetValueOrDefault(gift) + GetMiniPotionSeconds(gift);
    }

    private bool IsRunning(PotionTypes potion) => potionTimeoutsDictionary.ContainsKey(potion);

    private void UnlockPotions()
    {
        (potionsAreAvailable, newPotionsArrivedAndUnchecked, openedPotionSectionAfterUnlock) = (true, true, false);
        ShowPotionsButton();
        ShowTutorialGroup(TutorialGroups.Potions);
    }

    private void ReapplyPotionsFromStartup(OrderedDictionary<PotionTypes, int> potionTimeoutsCopy)
    {
        foreach (var (type, seconds) in potionTimeoutsCopy)
        {
            if (seconds > 0 && Root.PotionsDataDictionary.TryGetValue(type, out var potion))
                ApplyPotion(potion, originalPotionUse: false, subtractIngredients: false, seconds);
        }
        gui.TopBar.SetActivePotionScrollActive(ActivePotionsList.Count > 0, initialCall: true);
        ShowActivePotions();
    }

    /// <summary>Starts a potion, or gives one that runs more time.</summary>
    /// <param name="craftedPotion">Its record.</param>
    /// <param name="originalPotionUse">It is new, not put back from the save.</param>
    /// <param name="subtractIngredients">Takes its recipe from the stock.</param>
    /// <param name="overrideTimeout">Seconds in place of its own duration and the artefact's bonus.</param>
    private void ApplyPotion(
        PotionData craftedPotion,
        bool originalPotionUse,
        bool subtractIngredients,
        int? overrideTimeout = null
    )
    {
        if (originalPotionUse)
            ReportPotionMade(craftedPotion);
        if (subtractIngredients)
            TakeIngredients(craftedPotion.NeededIngredientsList);

        var type = craftedPotion.Type;
        var seconds =
            overrideTimeout
            ?? craftedPotion.Duration + GetPotionTimeBonus(type, ArtefactLevel(ArtefactTypes.ExtendedPotionTime));

        // A potion that acts at once has nothing to extend.
        var isExtended = IsRunning(type) && craftedPotion.Duration > 0;
        potionTimeoutsDictionary[type] = potionTimeoutsDictionary.GetValueOrDefault(type) + seconds;
        if (!isExtended)
            SwitchPotionEffect(type, on: true);
        if (!usedPotionsList.Contains(type))
            usedPotionsList.Add(type);

        var news = isExtended ? Entries.PotionExtended : Entries.PotionActivated;
        gui.ShowNotification(news.Text(craftedPotion.NameData.GetName()));
    }

    private void ReportPotionMade(PotionData potion)
    {
        Track("potionUsed", ("potionName", potion.ID));
        Root.Adjust.Track(AdjustEvents.potionUsed);
        IncrementAchievement(AchievementTypes.CreateXPotions, 1);
    }

    private void CountDownPotions()
    {
        if (ActivePotionsList.Count == 0)
            return;

        foreach (var potion in ActivePotionsList.ToArray())
        {
            if (--potionTimeoutsDictionary[potion] > 0)
                continue;

            potionTimeoutsDictionary.Remove(potion);
            SwitchPotionEffect(potion, on: false);
        }
        ShowActivePotions();
    }

    private void GiveUpPotions() => potionTimeoutsDictionary.Clear();

    private void HandleGUIActivePotionsButtonOnClick()
    {
        var window = Overlay.ActivePotionsListWindow;
        Overlay.EnqueueWindow(window, () => window.SetData(potionTimeoutsDictionary, ActivePotionsList));
    }
}
