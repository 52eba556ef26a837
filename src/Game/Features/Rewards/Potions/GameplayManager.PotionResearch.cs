namespace Torvel;

// Researching the next recipe.
public sealed partial class GameplayManager
{
    private int potionsUnlocked;
    private bool potionResearchStarted;
    private DateTime potionResearchCompleteDate;

    /// <summary>Kills left until the next research may start.</summary>
    private int potionsResearchAvailableCounter;
    private bool enablePotionsRoulette;
    private bool newPotionsArrivedAndUnchecked;

    private void LoadPotionResearch(SaveContainer save)
    {
        potionsUnlocked = save.potionsUnlocked;
        potionResearchStarted = save.potionResearchStarted;
        potionResearchCompleteDate = save.potionResearchCompleteDate;
        potionsResearchAvailableCounter = save.potionsResearchAvailableCounter;
        enablePotionsRoulette = save.enablePotionsRoulette;
    }

    private void StorePotionResearch(SaveContainer save)
    {
        save.potionsUnlocked = potionsUnlocked;
        save.potionResearchStarted = potionResearchStarted;
        save.potionResearchCompleteDate = potionResearchCompleteDate;
        save.potionsResearchAvailableCounter = potionsResearchAvailableCounter;
        save.enablePotionsRoulette = enablePotionsRoulette;
    }

    private bool GetIfNewPotionIsReadyForResearch() =>
        potionsUnlocked < Root.PotionsDataList.Count && potionsResearchAvailableCounter <= 0 && !potionResearchStarted;

    private void UpdatePotionResearch()
    {
        if (!potionsAreAvailable || !potionResearchStarted)
            return;

        var timeLeft = potionResearchCompleteDate - Time.UtcNow;
        if (timeLeft <= TimeSpan.Zero)
            CompletePotionResearch();
        else if (IsOpen(SectionTypes.Potions))
            ShowResearchTimeLeft(timeLeft);
        ShowPotionResearchProgress();
    }

    private void CompletePotionResearch()
    {
        potionsUnlocked = Math.Min(potionsUnlocked + 1, Root.PotionsDataList.Count);
        potionResearchStarted = false;
        potionResearchCompleteDate = Time.UtcNow;
        var researched = potionsUnlocked - Balance.StartPotionsUnlocked;
        potionsResearchAvailableCounter =
            Balance.FirstPotionResearchAvailableAfterMonstersKill
            + Balance.NextPotionResearchAvailableIntervalAfterMonstersKill * researched;

        var recipe = Root.PotionsDataList[potionsUnlocked - 1].NeededIngredientsList;
        if (researched == 1)
        {
            // The first recipe can be tried at once.
            foreach (var ingredient in recipe)
                ingredientAmountsDictionary[ingredient] = Math.Max(ingredientAmountsDictionary[ingredient], 1);
        }
        if (!enablePotionsRoulette && recipe.Select(GetGroupForIngredient).Contains(IngredientGroups.Black))
        {
            enablePotionsRoulette = true;
            ShowTutorialGroup(TutorialGroups.PotionsRoulette);
        }

        if (IsOpen(SectionTypes.Potions))
            ShowResearchCompleted();
        else
            newPotionsArrivedAndUnchecked = true;
        ShowPotionsButton();
    }
}
