namespace Torvel;

// The timed boosts that videos pay with: rage mode and the short coin boost.
public sealed partial class GameplayManager
{
    private bool rageModeIsActive;

    /// <summary>Seconds of play.</summary>
    private int rageModeTimeLeft;

    /// <summary>A chest was exchanged since the last rage, so it is on offer again.</summary>
    private bool rageModeTreasuresAlreadyExchanged;

    private ShortBoostStates shortMegaRewardBoostState;
    private DateTime shortMegaRewardBoostExpireDate;
    private int shortMegaRewardBoostEnemyRewardMultiplier;

    private void LoadBoosts(SaveContainer save)
    {
        rageModeIsActive = save.rageModeIsActive;
        rageModeTimeLeft = save.rageModeTimeLeft;
        rageModeTreasuresAlreadyExchanged = save.rageModeTreasuresAlreadyExchanged;
        shortMegaRewardBoostState = save.shortMegaRewardBoostState;
        shortMegaRewardBoostExpireDate = save.shortMegaRewardBoostExpireDate;
        shortMegaRewardBoostEnemyRewardMultiplier = save.shortMegaRewardBoostEnemyRewardMultiplier;
    }

    private void StoreBoosts(SaveContainer save)
    {
        save.rageModeIsActive = rageModeIsActive;
        save.rageModeTimeLeft = rageModeTimeLeft;
        save.rageModeTreasuresAlreadyExchanged = rageModeTreasuresAlreadyExchanged;
        save.shortMegaRewardBoostState = shortMegaRewardBoostState;
        save.shortMegaRewardBoostExpireDate = shortMegaRewardBoostExpireDate;
        save.shortMegaRewardBoostEnemyRewardMultiplier = shortMegaRewardBoostEnemyRewardMultiplier;
    }

    private void CountDownRageMode()
    {
        if (!rageModeIsActive)
            return;

        if (--rageModeTimeLeft <= 0)
            EndRageMode();
        ShowRageMode();
    }

    private void EndRageMode()
    {
        rageModeTimeLeft = 0;
        rageModeIsActive = false;
        rageModeTreasuresAlreadyExchanged = false;
        UpdateRageMode();
        if (shortMegaRewardBoostState != ShortBoostStates.Spent)
            return;

        shortMegaRewardBoostState = ShortBoostStates.Waiting;
        ShowShortMegaRewardBoost();
    }

    private void UpdateShortMegaRewardBoost()
    {
        if (shortMegaRewardBoostEnemyRewardMultiplier < 2)
            return;

        if (Time.UtcNow > shortMegaRewardBoostExpireDate)
        {
            shortMegaRewardBoostEnemyRewardMultiplier = 1;
            shortMegaRewardBoostState = ShortBoostStates.Spent;
            UpdateTotalRewardMultiplier(updateGUI: true);
        }
        ShowShortMegaRewardBoost();
    }

    private void GiveUpBoosts()
    {
        (rageModeTimeLeft, rageModeIsActive, rageModeTreasuresAlreadyExchanged) = (0, false, false);
        shortMegaRewardBoostExpireDate = Time.UtcNow;
        shortMegaRewardBoostEnemyRewardMultiplier = 1;
        shortMegaRewardBoostState = ShortBoostStates.Spent;
    }
}
