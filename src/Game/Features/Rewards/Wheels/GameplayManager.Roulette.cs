/*
 * Keeps the wheel's lasting state and carries it to and from the save. The spin handlers set the
 * won field and the date, and UpdateRouletteMultiplier ends a multiplier once its date has passed.
 * A currency prize uses the same field number, but no date ends it.
 */
namespace Torvel;

// The wheel of multipliers.
public sealed partial class GameplayManager
{
    private bool timeRouletteUnlocked;
    private bool timeRouletteFirstRewardTaken;
    private DateTime timeRouletteEnemyRewardMultiplierExpireDate;

    /// <summary>The wheel's field that was won, from 1; 0 for none.</summary>
    private int timeRouletteRewardType;

    /// <summary>
    /// Field 1 is the reward at index 0. Field 0 asks for index -1, for which ElementAtOrDefault
    /// gives null, as it does past the end.
    /// </summary>
    private IRouletteRewardData? HeldRouletteReward =>
        Balance.ReturnRouletteRewards.ElementAtOrDefault(timeRouletteRewardType - 1);

    private void LoadRoulette(SaveContainer save)
    {
        timeRouletteUnlocked = save.timeRouletteUnlocked;
        timeRouletteFirstRewardTaken = save.timeRouletteFirstRewardTaken;
        timeRouletteEnemyRewardMultiplierExpireDate = save.timeRouletteEnemyRewardMultiplierExpireDate;
        timeRouletteRewardType = save.timeRouletteRewardType;
    }

    private void StoreRoulette(SaveContainer save)
    {
        save.timeRouletteUnlocked = timeRouletteUnlocked;
        save.timeRouletteFirstRewardTaken = timeRouletteFirstRewardTaken;

        // A turning wheel is saved as if it had stopped, so leaving the game doesn't lose its prize.
        (save.timeRouletteRewardType, save.timeRouletteEnemyRewardMultiplierExpireDate) = drawnRouletteRewardType
            is { } drawn
            ? (drawn, ExpiryAfterWinning(drawn))
            : (timeRouletteRewardType, timeRouletteEnemyRewardMultiplierExpireDate);
    }

    /// <summary>
    /// Once true it stays true, whatever the condition says later.
    /// </summary>
    private void UnlockRouletteIfDue() => timeRouletteUnlocked |= IsPastFirstMegaBossTurn;

    private RouletteRewardMultiplierData? GetActiveRouletteMultiplierReward() =>
        HeldRouletteReward as RouletteRewardMultiplierData;

    private void UpdateRouletteMultiplier()
    {
        // A currency prize that is still owed also returns here, so the date can't clear it.
        if (!timeRouletteUnlocked || GetActiveRouletteMultiplierReward() == null)
            return;

        if (Time.UtcNow > timeRouletteEnemyRewardMultiplierExpireDate)
        {
            // The pass goes on after clearing, so the button and an open section show the end; the
            // next pass returns early.
            timeRouletteRewardType = 0;
            UpdateTotalRewardMultiplier(updateGUI: true);
        }
        UpgradeRouletteButtonInUpgradesAndDragons();
        if (IsOpen(SectionTypes.Roulette))
            ShowRouletteReward();
    }
}
