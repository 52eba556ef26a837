/*
 * Keeps what real-money purchases leave behind: the dollar total, the pack count and the damage
 * booster. LoadPurchases and StorePurchases copy it from and to the save. UpdatePackRecords passes
 * the pack count and the game's progress on to the catalogue's packs. UpdateIAPDamageBooster ends
 * a booster whose time is over, and UpdateIAPDamageMultipliers hands the result to the player and
 * to an open shop.
 */
namespace Torvel;

// What the player has bought with real money.
public sealed partial class GameplayManager
{
    internal const int PermanentInAppFactor = 3;

    private double totalDollarsSpent;
    private int megaStarterPackBoughtTimes;

    /// <summary>Only loaded and stored: no occasion opens the starter pack's banner.</summary>
    private bool starterPackAdShownInGame;
    /// <summary>
    /// These three change together: while the flag is set, the date is the end of the booster and
    /// the factor is what the player gets. After the end the factor is 1.
    /// </summary>
    private bool iapDamageBoosterIsActive;
    private DateTime iapDamageBoosterExpireDate;
    private int iapDamageBoosterMultiplier;

    internal static int PermanentInAppRewardMultiplier => Root.PermanentInAppPurchased ? PermanentInAppFactor : 1;

    /// <summary>
    /// Only fills the fields. The player and the pack records get their values from the update
    /// methods below.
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

    /// <summary>What the packs hold grows with the game; call it when kingdom, coin unit or purchases change.</summary>
    private void UpdatePackRecords()
    {
        // Takes in the starter pack and the mega pack, the catalogue's two records of this class.
        // All three inputs are set each time, so a caller needn't know which has changed.
        foreach (var pack in Root.InAppsDictionary.Values.OfType<InAppPackPurchaseData>())
        {
            pack.SetActualMegaBossLevel(actualMegabossLevel);
            pack.SetMiniCoinsReward(miniCoinsReward);
            pack.SetTimesBought(megaStarterPackBoughtTimes);
        }
    }

    /// <summary>
    /// Does nothing once the flag is off, so the call that finds the booster expired is the last to
    /// pass values on.
    /// </summary>
    private void UpdateIAPDamageBooster()
    {
        if (!iapDamageBoosterIsActive)
            return;

        // At the very moment of expiry the booster still counts; it ends just after.
        if (Time.UtcNow > iapDamageBoosterExpireDate)
        {
            iapDamageBoosterIsActive = false;
            iapDamageBoosterMultiplier = 1;
        }
        // Runs after a possible reset, so at the end the player gets false and 1 in the same call.
        UpdateIAPDamageMultipliers();
    }

    private void UpdateIAPDamageMultipliers()
    {
        player.DamageMultiplierFromIAPApplied = iapDamageBoosterIsActive;
        player.DamageMultiplierFromIAP = iapDamageBoosterMultiplier;
        // A closed shop is skipped, because OpenShop sets the same three values at each opening.
        if (IsOpen(SectionTypes.InAppPurchases))
            BestItems.SetIapDamageMultiplierMode(
                iapDamageBoosterIsActive,
                iapDamageBoosterExpireDate,
                iapDamageBoosterMultiplier
            );
    }
}
