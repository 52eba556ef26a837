namespace Torvel;

// The potions that run: starting, extending, counting down, and putting them back after a restart.
public sealed partial class GameplayManager
{
    private bool potionsAreAvailable;
    private OrderedDictionary<IngredientTypes, int> ingredientAmountsDictionary = [];

    /// <summary>Every potion ever made.</summary>
    private List<PotionTypes> usedPotionsList = [];

    /// <summary>Seconds left. Starts empty: saved potions are applied anew once the game is built.</summary>
    private readonly OrderedDictionary<PotionTypes, int> potionTimeoutsDictionary = [];

    /// <summary>The same potions, in the order in which they were applied.</summary>
    private readonly List<PotionTypes> activePotionsList = [];

    /// <summary>While false, the section's button flares.</summary>
    private bool openedPotionSectionAfterUnlock = true;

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
        gui.TopBar.SetActivePotionScrollActive(activePotionsList.Count > 0, initialCall: true);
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
        var isRunning = potionTimeoutsDictionary.TryGetValue(type, out var secondsLeft);

        // A potion that acts at once has nothing to extend.
        var isExtended = isRunning && craftedPotion.Duration > 0;
        if (!isExtended)
            SwitchPotionEffect(type, on: true);
        potionTimeoutsDictionary[type] = secondsLeft + seconds;
        if (!isRunning)
            activePotionsList.Add(type);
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
        if (activePotionsList.Count == 0)
            return;

        foreach (var potion in activePotionsList.ToArray())
        {
            if (--potionTimeoutsDictionary[potion] > 0)
                continue;

            SwitchPotionEffect(potion, on: false);
            potionTimeoutsDictionary.Remove(potion);
            activePotionsList.Remove(potion);
        }
        ShowActivePotions();
    }

    private void GiveUpPotions()
    {
        potionTimeoutsDictionary.Clear();
        activePotionsList.Clear();
    }

    private void HandleGUIActivePotionsButtonOnClick()
    {
        var window = Overlay.ActivePotionsListWindow;
        Overlay.EnqueueWindow(window, () => window.SetData(potionTimeoutsDictionary, activePotionsList));
    }
}
