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

    private void CountDownPotions()
    {
        if (activePotionsList.Count == 0)
            return;

        foreach (var potion in activePotionsList.ToArray())
        {
            if (--potionTimeoutsDictionary[potion] > 0)
                continue;

            EndPotionEffect(potion);
            potionTimeoutsDictionary.Remove(potion);
            activePotionsList.Remove(potion);
        }
        ShowActivePotions();
    }

    /// <summary>Undoes what the potion has switched on. Some work just by being listed as running.</summary>
    private void EndPotionEffect(PotionTypes potion)
    {
        switch (potion)
        {
            case PotionTypes.HorseRunsFasterFor3Minutes:
                treasureHorse.ApplySpeedPotion(false);
                break;
            case PotionTypes.SpearDeals4xDamageFor3Minutes:
                player.SuperSpearPotionApplied = false;
                RefreshUpgradesBarIfShown();
                break;
            case PotionTypes.CooldownsAre2XFasterFor3Minutes:
                powerupManager.AllPowerupsOneThirdCooldownsTempBooster = false;
                break;
            case PotionTypes.SpearIsEquippedFor5Minutes:
                powerupManager.SetPowerupBlocked(PowerupTypes.Spear, false);
                SetSpearMode(false);
                break;
            case PotionTypes.SingleLightningStrikesFor3Minutes:
                powerupManager.SetPowerupBlocked(PowerupTypes.Lightning, false);
                singleLightningStrikesAreActive = false;
                break;
            case PotionTypes.AllDamage10XFor1Minute:
                player.Damage10XPotionApplied = false;
                RefreshUpgradesBarIfShown();
                break;
            case PotionTypes.CoinForEveryHitFor3Minutes:
                currencyRewardForEveryHitIsActive = false;
                break;
            case PotionTypes.Reward2XForEnemiesFor3Minutes:
                potionEnemyRewardMultiplier -= 2;
                UpdateTotalRewardMultiplier(updateGUI: true);
                break;
            case PotionTypes.CriticalChance50For30Sec:
                player.Critical50PotionApplied = false;
                break;
            case PotionTypes.Reward10XForEnemiesFor1Minute:
                potionEnemyRewardMultiplier -= 10;
                UpdateTotalRewardMultiplier(updateGUI: true);
                break;
            case PotionTypes.FirePotion:
                firePotionIsActive = false;
                powerupManager.SetPowerupBlocked(PowerupTypes.Fire, false);
                break;
            case PotionTypes.RandomPoisonDropsAfterTapsFor3Minutes:
                randomPoisonDropsAfterTapsIsActive = false;
                break;
            case PotionTypes.SuperTapDamageAfterTapsFor1Minute:
                superTapDamageAfterTapsIsActive = false;
                break;
            case PotionTypes.EndlessAttackFor1Minute:
                endlessAttackFromPotionIsActive = false;
                powerupManager.SetPowerupBlocked(PowerupTypes.RapidSlash, AttacksEndlessly);
                break;
            case PotionTypes.BounceBackBossFor1Minute:
                bounceBackFromPotionIsActive = false;
                break;
            case PotionTypes.DragonHelperUpgrade:
                foreach (var dragon in dragonHelpersDictionary.Values)
                    dragon.SetFuryMode(false);
                break;
        }
    }
}
