namespace Torvel;

// Ending all reloads at once, for diamonds or as a reward.
public sealed partial class GameplayManager
{
    private int bossesLeftToShowOptionalRefillTutorial;
    private bool optionalRefillTutorialWasShownOnCurrentBoss;

    /// <summary>Diamonds. Rises with each refill, until the next stretch of monsters.</summary>
    private BigInteger cooldownsRefillCost = Balance.CooldownRefillCostBase;

    private void LoadRefill(SaveContainer save)
    {
        bossesLeftToShowOptionalRefillTutorial = save.bossesLeftToShowOptionalRefillTutorial;
        optionalRefillTutorialWasShownOnCurrentBoss = save.optionalRefillTutorialWasShownOnCurrentBoss;
    }

    private void StoreRefill(SaveContainer save)
    {
        save.bossesLeftToShowOptionalRefillTutorial = bossesLeftToShowOptionalRefillTutorial;
        save.optionalRefillTutorialWasShownOnCurrentBoss = optionalRefillTutorialWasShownOnCurrentBoss;
    }
}
