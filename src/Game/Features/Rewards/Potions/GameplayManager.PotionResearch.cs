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
}
