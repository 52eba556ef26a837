/*
 * Brings a built game to life and makes up for time away. PostStartCoroutine restores tutorials,
 * may wait for the map's intro, catches up, resumes the saved objective, queues windows still owed
 * and finally starts the loops. Returning from the background goes through
 * HandleMainManagerOnAppPaused, which repeats much of the catching up but leaves objective and
 * loops alone, as they are already going.
 */
namespace Torvel;

// Setting the built game going, and catching up with the time for which it was closed or minimised.
public sealed partial class GameplayManager
{
    private const int KingdomOfRatingOffer = 3;

    /// <summary>Ends within the frame of the build, unless the map's intro plays.</summary>
    private IEnumerator<Wait> PostStartCoroutine(OrderedDictionary<PotionTypes, int> potionTimeoutsCopy)
    {
        ReportFirstStartOfProgram();
        Root.Billing.UpdateInventoryIfNeeded();
        RestoreTutorialStates();
        // Read before the intro and kept, since StartTutorials needs the answer as it was at the
        // start.
        var isFirstStart = !introShown;
        // The one wait in here. With a DemoMode of 0 a first start skips the intro but still
        // counts as first for the tutorials.
        if (isFirstStart && Balance.DemoMode >= 1)
            yield return StartMapIntro();
        EndMapIntro();

        UpdatePackRecords();
        CatchUpAtStart();
        ReapplyPotionsFromStartup(potionTimeoutsCopy);
        ResumeObjective();
        QueueOwedWindows();
        CheckAndPerformAutoClearLandsIfNeeded();
        StartTutorials(isFirstStart);
        // Comes last, so that no timed pass runs during the intro or before the objective has been
        // resumed.
        StartLoops();
    }

    private void CatchUpAtStart()
    {
        PayOfflineTreasures();
        UpdateHorseSpeedUp();
        PutOffOverdueGoldenDragon();
        UpdateRageMode();
        UpdateTimeAffectedPanel();
        UpdateShortMegaRewardBoost();
        UpdateIAPDamageBooster();
        UpdateRouletteMultiplier();
    }

    /// <summary>
    /// Acts on the return only; going into the background leaves at once.
    /// </summary>
    private void HandleMainManagerOnAppPaused(bool paused)
    {
        if (paused)
            return;

        UpdateMaxTreasures();
        OnTreasuresChangedUpdateUI(Time.Stamp());
        RefreshArtefactItem(ArtefactTypes.IncreaseMaxTreasures);
        // The result tells whether the chest's tutorial is to be shown. At the start of the game
        // CatchUpAtStart ignores it.
        if (PayOfflineTreasures())
            ShowTutorialGroup(TutorialGroups.TreasureChest);
        UpdateHorseSpeedUp();
        PutOffOverdueGoldenDragon();
        UpdateRouletteMultiplier();
        OfferFreeSpinIfDue();
        UpdateTimeAffectedPanel();
        UpdateShortMegaRewardBoost();
        ShowShortMegaRewardBoost();
        UpdateIAPDamageBooster();
        UpdateFriendRewards();
    }

    /// <summary>
    /// Picks up the saved objective where it stood: null hands over no new one, and the instant
    /// flags put monsters, boss and surroundings in place without the usual approach.
    /// </summary>
    private void ResumeObjective()
    {
        switch (activeObjective.Type)
        {
            case ObjectiveData.Types.KillMonstersToMakeBossAppear:
                LaunchMonsters(newObjective: null, EnvironmentChange.Chapter, spawnMonstersInstantly: true);
                break;
            case ObjectiveData.Types.KillMonstersToMakeMegaBossAppear:
                LaunchMonsters(newObjective: null, EnvironmentChange.MegaBoss, spawnMonstersInstantly: true);
                break;
            case ObjectiveData.Types.KillBoss:
                LaunchBoss(startGameCall: true, setEnvironmentAndRushInstantly: true);
                break;
            case ObjectiveData.Types.KillMegaBoss:
                LaunchMegaBoss(startGameCall: true, setEnvironmentAndRushInstantly: true);
                break;
        }
    }

    /// <summary>
    /// Each window is queued for as long as its condition holds, so a reward left uncollected is
    /// offered again at the next start.
    /// </summary>
    private void QueueOwedWindows()
    {
        if (dragon154RewardCollected == 0)
            QueueDragon154RewardWindow();
        if (nextKingdomReward.IsValid)
            WelcomeToKingdom();
        foreach (var type in upgradeLevelsDictionary.Keys)
        {
            // Leaves out the dragon that is to be unlocked by killing monsters. With three
            // unhatched helpers, one of them that dragon, two windows are queued.
            if (GetIfUpgradeIsHelperDragon(type) && IsUnhatched(type) && type != dragonUpgradeTypeToUnlockWithMonsters)
                QueueHelperRewardWindow(GetHelperTypeForUpgrade(type));
        }
        QueueOwedRoulettePrize();
    }

    private void WelcomeToKingdom()
    {
        // The window stops game time, and would hold the field white.
        miniPool.EndFlashEffect();
        QueueNextKingdomRewardWindow();
        // Asks at exactly level 3, not from 3 on, and never after the offer was accepted. It is
        // queued behind the reward window.
        if (!Root.RateOfferAccepted && megaBossLevel == KingdomOfRatingOffer)
            Overlay.EnqueueWindow(Overlay.RatingWindow, Overlay.RatingWindow.SetData);
        Track("kingdomChanged");
        Root.Adjust.Track(AdjustEvents.kingdomChanged);
    }
}
