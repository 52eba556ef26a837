namespace Torvel;

// A new potion shows itself where it was made, flies to the top bar and only there takes effect.
public sealed partial class GameplayManager
{
    private const float PotionShowSeconds = 1;

    private readonly List<PotionTypes> miniPotionsInFlight = [];

    /// <summary>True from the press of the create button until the potion has taken effect.</summary>
    private bool isBrewing;

    /// <summary>Meanwhile the section doesn't open, and its pot takes no orders.</summary>
    private bool NewPotionIsBeingCreated => isBrewing || miniPotionsInFlight.Count > 0;

    private bool PotionTutorialIsActive =>
        activeTutorial?.Group is TutorialGroups.Potions or TutorialGroups.PotionsRoulette or TutorialGroups.Alchemy;

    /// <summary>A potion that acts at once gets no time: a restart would apply it again.</summary>
    private int GetMiniPotionSeconds(PotionTypes type) =>
        Root.PotionsDataDictionary[type].Duration <= 0
            ? 0
            : Balance.CoinGhostMiniPotionLength
                + GetMiniPotionTimeBonus(type, ArtefactLevel(ArtefactTypes.ExtendedPotionTime));

    /// <summary>The golden dragon's short potion, which costs no ingredients and knows no limit.</summary>
    internal void CreateMiniPotion(PotionTypes type, Vector3 sourcePosition)
    {
        miniPotionsInFlight.Add(type);
        StartRoutine(CreatePotionAnimationCoroutine(type, sourcePosition, potionCreatedFromCoinGhost: true));
    }

    private IEnumerator<Wait> CreatePotionAnimationCoroutine(
        PotionTypes craftedPotionType,
        Vector3 sourcePosition,
        bool potionCreatedFromCoinGhost
    )
    {
        var bar = gui.TopBar;
        if (ActivePotionsList.Count == 0)
            bar.PreUpdateActivePotionScrollSizeForPotion(craftedPotionType);
        var bottle = new FlyingPotion(craftedPotionType, Node, sourcePosition);
        yield return Wait.Seconds(PotionShowSeconds);

        if (gui.GetIfSectionIsShownNow(SectionTypes.Potions) && !PotionTutorialIsActive)
            ChangeGUISection(null);
        bar.SetActivePotionScrollActive(true, initialCall: false);
        yield return bottle.FlyTo(
            bar.ActivePotionSprite.Node,
            staysInFront: gui.GetIfSectionIsShownNow(SectionTypes.Potions)
        );

        bottle.GiveBack();
        var potion = Root.PotionsDataDictionary[craftedPotionType];
        if (potionCreatedFromCoinGhost)
            FinishMiniPotion(potion);
        else
            FinishBrew(potion);
        ShowActivePotions();
    }

    private void FinishMiniPotion(PotionData potion)
    {
        miniPotionsInFlight.Remove(potion.Type);
        ApplyPotion(potion, originalPotionUse: true, subtractIngredients: false, GetMiniPotionSeconds(potion.Type));
    }

    private void FinishBrew(PotionData potion)
    {
        isBrewing = false;
        ApplyPotion(potion, originalPotionUse: true, subtractIngredients: true);
        gui.PotionSection.SetUsedPotions(usedPotionsList);
        EmptyPot(immediate: true);
    }
}
