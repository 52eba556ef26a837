/*
 * Carries on from the hit that defeats a boss until the road can continue. BossHitFinishedCallback
 * chooses the route: a common boss leads to AfterBossCoroutine, one with a gift still locked to
 * the reward window, and a mega-boss to TakeMegaBossLife, which treats a ghost and the last life
 * differently. Most steps of the last two routes wait in the Overlay queue, so the order of the
 * enqueue calls is the order of events, and the mega-boss's lives change only when the closing
 * block runs.
 */
namespace Torvel;

// The end of a boss's fall. A save from here on holds a foe without health, and loading it comes back here; so whatever
// is paid or counted happens in the same call that moves the road on.
public sealed partial class GameplayManager
{
    /// <summary>Seconds of a block that is only there to run a step in its turn.</summary>
    private const float ShortBlock = 0.05f;
    private const float MegaBossDefeatPause = 0.8f;

    private void BossHitFinishedCallback(BossController bossTarget, HitResults hitResult, bool forceCompleteAnimations)
    {
        if (hitResult != HitResults.Defeated)
            return;

        // The mega-boss is tested first, so a gift listed for the current boss level is not handed
        // out for beating him.
        if (bossTarget.IsMega)
            TakeMegaBossLife(forceCompleteAnimations);
        else if (GetUnlockableOfBoss() is { } unlockable)
            QueueUnlock(unlockable, forceCompleteAnimations);
        else
            gui.GameplayBar.SetNextPowerupDataAfterBossKilled(
                forceCompleteAnimations,
                () => StartRoutine(AfterBossCoroutine())
            );
    }

    /// <summary>
    /// Null both when the level has no gift and when the gift is already unlocked; either way the
    /// boss takes the common route.
    /// </summary>
    private UnlockableTypes? GetUnlockableOfBoss() =>
        Balance.GetBossUnlocksDictionary(actualMegabossLevel).TryGetValue(bossLevel, out var gift) && !IsUnlocked(gift)
            ? gift
            : null;

    private void QueueUnlock(UnlockableTypes unlockable, bool forceCompleteAnimations)
    {
        // Null stands where the common route passes AfterBossCoroutine, so the bar does not move
        // the road on; the window queued next takes over.
        gui.GameplayBar.SetNextPowerupDataAfterBossKilled(forceCompleteAnimations, null);
        QueueBossRewardWindow(() =>
        {
            CloseAllSections();
            Overlay.BossRewardGetWindow.SetData(unlockable);
        });
    }

    /// <summary>This window must be filled before it opens, since its showing arranges the prizes.</summary>
    private void QueueBossRewardWindow(Action fill)
    {
        // The fill runs when this block's turn comes, not at the call, so it sees the state of
        // that moment.
        Overlay.EnqueueBlock(ShortBlock, onActivate: fill);
        Overlay.EnqueueWindow(Overlay.BossRewardGetWindow, fade: false);
    }

    private void TakeMegaBossLife(bool forceCompleteAnimations)
    {
        // Read once, before anything is counted: with 3 or 2 lives the beaten one is a ghost, with
        // 1 it is the mega-boss himself. The queued steps rely on this value.
        var isGhost = megaBoss.Lives > 1;
        KeepBeatenLifeForMap();
        Overlay.EnqueueBlock(
            forceCompleteAnimations ? ShortBlock : MegaBossDefeatPause,
            onActivate: () =>
            {
                CloseAllSections();
                if (!isGhost)
                    OpenMapSection(forceCompleteAnimations, clearingKingdomLandsNow: true);
            },
            onDeactivate: ShowInterstitialIfDue
        );
        // Queued behind the pause, so the sections are closed, or the map is open, before the
        // reward or the finish.
        if (isGhost)
            QueueGhostReward();
        else
            Overlay.EnqueueBlock(ShortBlock, onActivate: FinishMegaBoss);
    }

    private void ShowInterstitialIfDue()
    {
        // The present defeat is counted only in a later block, hence the 1. With an interval of 3
        // and 2 defeats counted, this is the third and the ad is shown.
        var defeat = ghostsAndMegabossesKilledSinceLastReborn + 1;
        if (!Root.RemoveAdsPurchased && defeat % Root.Leanplum.MonetizationData.InterstitialAdsMegaBossInterval == 0)
            Root.Ads.ShowInterstitial();
    }

    private (BigInteger Coins, BigInteger Skulls) GetGhostReward() =>
        (
            GetCoinsFor(Balance.MegaBossGhostCurrencyCoefficient),
            Balance.SkullsForIllusion + Balance.GetSkullsArmorIncrement(worldLevel) + MegaBossSkullsBonus
        );

    private void QueueGhostReward()
    {
        // Worked out once, so that the window shows exactly what RetireGhost pays.
        var (ghostCoins, ghostSkulls) = GetGhostReward();
        QueueBossRewardWindow(() => Overlay.BossRewardGetWindow.SetData(ghostCoins, ghostSkulls));
        Overlay.EnqueueBlock(ShortBlock, onActivate: () => RetireGhost(ghostCoins, ghostSkulls));
    }

    private void RetireGhost(BigInteger ghostCoins, BigInteger ghostSkulls)
    {
        ReportGhost("ghostKilled", AdjustEvents.ghostKilled);
        LeaveGhostBehind(ghostCoins, ghostSkulls);
        OnCoinsChangedUpdateUI(Time.Stamp());
        OnSkullsChangedUpdateUI(Time.Stamp());

        ReturnToKingdomRoad();
        UpdateArtefactsExclamations(updateAtLeastOneArtefactIsAvailable: true, updateAfterSubtraction: false);
        gui.GameplayBar.SetArtefactsEnabled(IsPastFirstMegaBossTurn);
        ShowWayToReborn();
        ShowTutorialGroup(TutorialGroups.FirstArtefactBuy);
    }

    private void LeaveGhostBehind(BigInteger ghostCoins, BigInteger ghostSkulls)
    {
        // The next life starts from the same initial health, with one life fewer.
        RenewMegaBoss(megaBoss.Lives - 1, megaBoss.InitialHealth);
        CountMegaBossLifeForReborn();
        Earn(CurrencyTypes.Coins, ghostCoins, "MegaBoss");
        Earn(CurrencyTypes.Skulls, ghostSkulls, "MegaBoss");
    }

    /// <summary>
    /// The fight took place in the arena, so the change is that of a chapter, not None, though no
    /// chapter has ended.
    /// </summary>
    private void ReturnToKingdomRoad()
    {
        LaunchMonsters(
            ObjectiveData.Types.KillMonstersToMakeBossAppear,
            EnvironmentChange.Chapter,
            spawnMonstersInstantly: true
        );
        PutOffOverdueGoldenDragon();
    }

    /// <summary>He pays nothing himself: the kingdom's reward comes with the travel.</summary>
    private void FinishMegaBoss()
    {
        Root.SendBetaTestStats(
            worldLevel,
            megaBossLevel,
            upgradeLevelsDictionary,
            upgradeOffsetsDictionary,
            minutesPlayed
        );
        ReportMegaBoss("megaBossKilled", AdjustEvents.megabossKilled);
        // Only the first, fifth and tenth mega-boss are tracked; any other level gives null and
        // sends nothing.
        var milestone = actualMegabossLevel switch
        {
            1 => "killedFirstMegaboss",
            5 => "killedFifthMegaboss",
            10 => "killedTenthMegaboss",
            _ => null,
        };
        if (milestone != null)
            Track(milestone);

        // Comes after the reports, which therefore run while his last life still stands.
        LeaveMegaBossBehind();
        CheckAndPerformAutoClearLandsIfNeeded();
    }

    private void LeaveMegaBossBehind()
    {
        megaBoss.Hide();
        // Without lives IsMegaBossDue is false, so the road does not lead to him again until he is
        // renewed.
        megaBoss.Lives = 0;
        CountMegaBossLifeForReborn();
    }
}
