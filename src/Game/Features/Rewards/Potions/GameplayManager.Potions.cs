namespace Torvel;

// Ingredients, and the potions that run.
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

    /// <summary>The pot's animation runs, and the section's button does nothing meanwhile.</summary>
    private bool potionSectionIsBusy;
    private bool newPotionIsBeingCreated;

    /// <summary>1 plus the bonuses of the running reward potions.</summary>
    private int potionEnemyRewardMultiplier = 1;
    private bool currencyRewardForEveryHitIsActive;
    private bool superTapDamageAfterTapsIsActive;
    private bool randomPoisonDropsAfterTapsIsActive;
    private bool singleLightningStrikesAreActive;
    private bool endlessAttackFromPotionIsActive;
    private bool firePotionIsActive;
    private bool bounceBackFromPotionIsActive;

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
    }
}
