/*
 * Keeps the record of real-money purchases and the running damage booster, and copies it from and
 * to the save.
 */
namespace Torvel;

// What the player has bought with real money.
public sealed partial class GameplayManager
{
    private double totalDollarsSpent;
    private int megaStarterPackBoughtTimes;
    private bool starterPackAdShownInGame;
    private bool iapDamageBoosterIsActive;
    private DateTime iapDamageBoosterExpireDate;
    private int iapDamageBoosterMultiplier;
    private bool goldenRainIsSummoned;

    /// <summary>
    /// Read from Root at each use, so it goes from 1 to 3 as soon as the product is bought, with
    /// nothing to refresh here.
    /// </summary>
    private static int PermanentInAppRewardMultiplier => Root.PermanentInAppPurchased ? 3 : 1;

    /// <summary>
    /// Mirrors StorePurchases field by field. A new saved field belongs in both, or its value is
    /// lost between one session and the next.
    /// </summary>
    private void LoadPurchases(SaveContainer save)
    {
        totalDollarsSpent = save.totalDollarsSpent;
        megaStarterPackBoughtTimes = save.megaStarterPackBoughtTimes;
        starterPackAdShownInGame = save.starterPackAdShownInGame;
        iapDamageBoosterIsActive = save.iapDamageBoosterIsActive;
        iapDamageBoosterExpireDate = save.iapDamageBoosterExpireDate;
        iapDamageBoosterMultiplier = save.iapDamageBoosterMultiplier;
    }

    private void StorePurchases(SaveContainer save)
    {
        save.totalDollarsSpent = totalDollarsSpent;
        save.megaStarterPackBoughtTimes = megaStarterPackBoughtTimes;
        save.starterPackAdShownInGame = starterPackAdShownInGame;
        save.iapDamageBoosterIsActive = iapDamageBoosterIsActive;
        save.iapDamageBoosterExpireDate = iapDamageBoosterExpireDate;
        save.iapDamageBoosterMultiplier = iapDamageBoosterMultiplier;
    }
}
