/*
 * Takes the player from one recipe to the next: kills bring potionsResearchAvailableCounter down
 * to 0, a timed research starts, and its end unlocks the following entry of Root.PotionsDataList
 * and sets a new counter. The research ends either in UpdatePotionResearch, when its time is up,
 * or in SkipPotionResearch, for diamonds; both go through CompletePotionResearch.
 * LoadPotionResearch and StorePotionResearch carry the state over a restart.
 */
namespace Torvel;

// Researching the next recipe.
public sealed partial class GameplayManager
{
    /// <summary>
    /// Both the number of known recipes and the index of the next one, so the order of
    /// Root.PotionsDataList decides the order of unlocking.
    /// </summary>
    private int potionsUnlocked;
    private bool potionResearchStarted;
    /// <summary>
    /// A point in UTC rather than a remaining time, so a research goes on while the game is closed.
    /// It means something only while potionResearchStarted is true.
    /// </summary>
    private DateTime potionResearchCompleteDate;

    /// <summary>Kills left until the next research may start.</summary>
    private int potionsResearchAvailableCounter;
    private bool enablePotionsRoulette;
    /// <summary>
    /// Not part of the load and store below, unlike the other fields here.
    /// </summary>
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

    /// <summary>
    /// Zero or negative once the research is due.
    /// </summary>
    private TimeSpan ResearchTimeLeft => potionResearchCompleteDate - Time.UtcNow;

    // The short researches of the beginning are priced by the general interval too.
    private static BigInteger GetPotionResearchSkipPrice(TimeSpan researchTimeLeft) =>
        PotionRules.SkipPrice(researchTimeLeft, Balance.PotionResearchInterval, Balance.PotionResearchSkipPrice);

    private void CountKillForPotionResearch()
    {
        // Kills during a research don't count, and the counter stops at 0, so the start below is
        // reached only by the kill that takes it from 1 to 0.
        if (!potionsAreAvailable || potionResearchStarted || potionsResearchAvailableCounter <= 0)
            return;

        potionsResearchAvailableCounter--;
        if (IsOpen(SectionTypes.Potions))
            ShowResearchRow();
        ShowPotionsButton();
        if (!GetIfNewPotionIsReadyForResearch())
            return;

        newPotionsArrivedAndUnchecked = true;
        // No research runs at this point, so the handler takes its starting branch: the last kill
        // needed begins the research without a press of the button.
        HandlePotionSectionResearchButtonOnClick();
    }

    private void HandlePotionSectionResearchButtonOnClick()
    {
        if (potionResearchStarted)
            SkipPotionResearch();
        else
            StartPotionResearch();
    }

    private void StartPotionResearch()
    {
        potionResearchStarted = true;
        potionResearchCompleteDate = Time.UtcNow.AddMinutes(Balance.GetPotionResearchInterval(potionsUnlocked));
        ShowPotionsButton();
        ShowPotionResearchProgress();
        ShowResearchRow();
        Sound.PlaySound(Sounds.UpgradeBuy1);
    }

    private void SkipPotionResearch()
    {
        // Must be read before CompletePotionResearch, which moves the date to now. With half of
        // Balance.PotionResearchInterval left it is about half the full price, though not below
        // 20; a longer time left than the interval costs no more than the full price.
        var price = GetPotionResearchSkipPrice(ResearchTimeLeft);
        if (!TryPayDiamonds(price, "PotionResearchSkip"))
            return;

        CompletePotionResearch();
        ShowPotionResearchProgress();
        // The unlock has already raised potionsUnlocked, so the recipe just gained sits at
        // potionsUnlocked - 1.
        Track(
            "potionResearchSkipped",
            ("potionName", Root.PotionsDataList[potionsUnlocked - 1].NameData.GetName()),
            ("diamondsSpent", Utils.ConvertBigIntegerToUlong(price))
        );
        Root.Adjust.Track(AdjustEvents.potionResearchSkipped);
    }

    private void UpdatePotionResearch()
    {
        if (!potionsAreAvailable || !potionResearchStarted)
            return;

        if (ResearchTimeLeft <= TimeSpan.Zero)
            CompletePotionResearch();
        else if (IsOpen(SectionTypes.Potions))
            ShowResearchRow();
        ShowPotionResearchProgress();
    }

    private void CompletePotionResearch()
    {
        potionResearchStarted = false;
        potionResearchCompleteDate = Time.UtcNow;
        // With the whole list known there is no entry to read at this index, so the research just
        // ends.
        if (potionsUnlocked < Root.PotionsDataList.Count)
            UnlockNextRecipe();
        ShowPotionsButton();
    }

    private void UnlockNextRecipe()
    {
        var recipe = Root.PotionsDataList[potionsUnlocked++].NeededIngredientsList;
        // Counts the recipe just unlocked, since the index was raised in the line before. The
        // first researched recipe therefore sets the counter to the base plus one interval, the
        // second to the base plus two.
        var researched = potionsUnlocked - Balance.StartPotionsUnlocked;
        potionsResearchAvailableCounter =
            Balance.FirstPotionResearchAvailableAfterMonstersKill
            + Balance.NextPotionResearchAvailableIntervalAfterMonstersKill * researched;

        // The first recipe can be tried at once.
        if (researched == 1)
            StockAtLeastOneOfEach(recipe);
        // The flag is saved and set just once, so the tutorial comes with the first recipe that
        // needs a black ingredient and not with later ones.
        if (!enablePotionsRoulette && recipe.Select(GetGroupForIngredient).Contains(IngredientGroups.Black))
        {
            enablePotionsRoulette = true;
            ShowTutorialGroup(TutorialGroups.PotionsRoulette);
        }

        // An open section shows the recipe at once; otherwise the flag remembers that there is
        // something unseen.
        if (IsOpen(SectionTypes.Potions))
        {
            ShowRecipes();
            HandleGUIPotionSectionResetButtonOnClick();
        }
        else
            newPotionsArrivedAndUnchecked = true;
    }

    private void ShowResearchRow() =>
        gui.PotionSection.ResearchItem.SetData(
            potionsResearchAvailableCounter,
            potionResearchStarted,
            ResearchTimeLeft,
            GetPotionResearchSkipPrice(ResearchTimeLeft),
            potionsUnlocked
        );
}
