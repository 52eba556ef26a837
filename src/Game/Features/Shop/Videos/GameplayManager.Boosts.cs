/*
 * Keeps two saved boosts in step with the player, the top bar and the coin multiplier. They are
 * chained: an exchange puts rage on offer and withdraws the coin boost, the end of a counted-down
 * rage sets the coin boost waiting, and a boss's escape then puts it on offer. Rage runs by calls
 * of CountDownRageMode, the coin boost by a UTC date. LoadBoosts has to run first, because both
 * fields are null until then.
 */
namespace Torvel;

// The timed boosts that videos pay with: rage mode and the short coin boost.
public sealed partial class GameplayManager
{
    private RageMode rageMode = null!;
    private ShortMegaRewardBoost shortMegaRewardBoost = null!;

    /// <summary>
    /// Worked out anew at each read. A running rage keeps the seconds it was started with until
    /// RestartRageClock writes the new length.
    /// </summary>
    private int RageModeSeconds =>
        RAGE_MODE_DURATION_IN_SECONDS + GetRageModeDurationBonus(ArtefactLevel(ArtefactTypes.RageModeDurationBonus));

    private void LoadBoosts(SaveContainer save)
    {
        rageMode = new RageMode(save);
        shortMegaRewardBoost = new ShortMegaRewardBoost(save);
    }

    private void StoreBoosts(SaveContainer save)
    {
        rageMode.Store(save);
        shortMegaRewardBoost.Store(save);
    }

    /// <summary>An exchange earns a new rage, and ends the offer of the short coin boost.</summary>
    private void RenewBoostOffers()
    {
        rageMode.Offer();
        ShowRageMode();
        gui.TopBar.UnhideBoostersContainer();
        shortMegaRewardBoost.Withdraw();
        ShowShortMegaRewardBoost();
    }

    /// <summary>
    /// Rage ends here without NoteEndOfRage, so giving up doesn't set the coin boost waiting;
    /// CutShort leaves it Spent with a factor of 1.
    /// </summary>
    private void GiveUpBoosts()
    {
        rageMode.End();
        shortMegaRewardBoost.CutShort();
    }

    private void DeclineRageMode()
    {
        rageMode.Decline();
        gui.TopBar.HideBoostersContainer();
        Track("rageModeCancelled");
    }

    private void StartRageMode()
    {
        rageMode.Start(RageModeSeconds);
        UpdateRageMode();
        ShowRageMode();
        Track("rageModeActivated");
    }

    private void RestartRageClock()
    {
        rageMode.RestartClock(RageModeSeconds);
        ShowRageMode();
    }

    private void CountDownRageMode()
    {
        if (!rageMode.IsActive)
            return;

        // CountSecond subtracts before it tests: a rage started with 30 ends on the 30th call,
        // when 1 becomes 0.
        if (rageMode.CountSecond())
            EndRageMode();
        ShowRageMode();
    }

    private void EndRageMode()
    {
        // End comes first because UpdateRageMode copies IsActive to the player and the background.
        // NoteEndOfRage only moves on from Spent, so a coin boost already waiting or on offer
        // keeps its place.
        rageMode.End();
        UpdateRageMode();
        if (shortMegaRewardBoost.NoteEndOfRage())
            ShowShortMegaRewardBoost();
    }

    private void UpdateRageMode()
    {
        player.RageModeApplied = rageMode.IsActive;
        RefreshUpgradesBarIfShown();
        backgroundRage.SetRageMode(rageMode.IsActive);
        UpdateRapidSlashBlock();
    }

    private void OfferShortMegaRewardBoostAfterEscape()
    {
        if (shortMegaRewardBoost.NoteEscape())
            ShowShortMegaRewardBoost();
    }

    private void DeclineShortMegaRewardBoost()
    {
        shortMegaRewardBoost.Withdraw();
        gui.TopBar.HideBoostersContainer();
        Track("80xCancelled");
    }

    private void StartShortMegaRewardBoost()
    {
        shortMegaRewardBoost.Start();
        UpdateTotalRewardMultiplier(updateGUI: true);
        ShowShortMegaRewardBoost();
        Track("80xActivated");
    }

    private void UpdateShortMegaRewardBoost()
    {
        if (!shortMegaRewardBoost.IsActive)
            return;

        if (Time.UtcNow > shortMegaRewardBoost.ExpireDate)
        {
            // End sets the factor back to 1, so the total multiplier has to be worked out after
            // it.
            shortMegaRewardBoost.End();
            UpdateTotalRewardMultiplier(updateGUI: true);
        }
        ShowShortMegaRewardBoost();
    }
}
