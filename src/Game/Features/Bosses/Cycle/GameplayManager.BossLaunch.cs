/*
 * Starts a fight with either foe through one path. LaunchFight makes him the objective, fills the
 * top bar and stops the monsters, then picks by his lives and health: a living foe goes on to
 * BringOnBoss, a resumed one without health goes straight to the defeat callback. BringOnBoss
 * prepares the rush, shows the flare and the warning, and reports the attack as a boss, a ghost or
 * a mega-boss.
 */
namespace Torvel;

// From a completed stretch of monsters, or a saved fight, to the boss on the road.
public sealed partial class GameplayManager
{
    private const float EntryFlareSpeed = 10;

    /// <summary>The analytics name a mega-boss by his kingdom; the player sees the name of the shuffled type.</summary>
    private string ReportedMegaBossName =>
        Localization.GetIndexedEntry(IndexedEntries.MegaBossXXXname, GetWrappedMegaBossLevel(megaBossLevel));

    /// <summary>
    /// Levels count from 1, so 1 is taken off before the remainder and put back after it. Level
    /// TOTAL_MEGABOSSES thus stays itself, and the level after it gives 1 again.
    /// </summary>
    private static int GetWrappedMegaBossLevel(int level) => (level - 1) % TOTAL_MEGABOSSES + 1;

    /// <summary>
    /// Call it once: a second call would subscribe the handlers again, and one escape or one reward
    /// would be handled twice.
    /// </summary>
    private void WireBosses()
    {
        boss.OnRushFinished += HandleBossOnRushFinished;
        megaBoss.OnRushFinished += HandleMegaBossOnRushFinished;
        Overlay.BossRewardGetWindow.OnGetBossReward += HandleGUIRewardGetWindowOnGetBossReward;
        Overlay.BossRewardGetWindow.OnGetGhostReward += HandleGUIRewardGetWindowOnGetGhostReward;
    }

    private void LaunchBoss(bool startGameCall, bool setEnvironmentAndRushInstantly)
    {
        LaunchFight(boss, startGameCall, setEnvironmentAndRushInstantly);
        ShowTutorialGroup(TutorialGroups.BossStartRushHit);
    }

    private void LaunchMegaBoss(bool startGameCall, bool setEnvironmentAndRushInstantly) =>
        LaunchFight(megaBoss, startGameCall, setEnvironmentAndRushInstantly);

    private void LaunchFight(BossController foe, bool isResumed, bool instantly)
    {
        // The objective comes first because ObjectiveBoss is read from it, and hits on a foe who
        // is not the objective are not counted.
        SetBossObjective(foe);
        ShowBossObjective(foe);
        if (instantly)
        {
            miniPool.CreateFlashEffect();
            ChangeEnvironment(foe.IsMega ? EnvironmentChange.MegaBoss : EnvironmentChange.Chapter);
        }
        // Stands before the return below, so no new monsters are spawned for a mega-boss without
        // lives either.
        StopSpawningMonsters();

        // His defeat has been counted; what the save interrupted is the clearing of the lands.
        if (foe is { IsMega: true, Lives: <= 0 })
            return;

        // Without health he does not rush. On resuming, the defeat callback settles his fall with
        // the animations forced to their end; in a fresh launch nothing more happens here.
        if (foe.IsStillAlive)
            BringOnBoss(foe, isResumed, instantly);
        else if (isResumed)
            BossHitFinishedCallback(foe, HitResults.Defeated, forceCompleteAnimations: true);
    }

    private void ShowBossObjective(BossController foe)
    {
        var bar = gui.TopBar;
        bar.SwitchObjectiveElementsLayout(true, foe.IsMega ? BossNumberModes.MegaBoss : BossNumberModes.Boss, 1);
        bar.SetObjectiveCooldownValue(foe.IsMega ? 0 : 1);
        bar.SetObjectiveString(GetBossName(foe.IsMega));
        ShowBossHealth(foe.Health, foe.InitialHealth);
        ShowBossCarousel(foe.IsMega, useAnimation: false);
    }

    /// <summary>A fight that was left ends as an escape.</summary>
    private void BringOnBoss(BossController foe, bool isResumed, bool instantly)
    {
        foe.PrepareToRush(fakeRush: isResumed);
        // Only an instant launch starts the rush here; otherwise he is left prepared.
        if (instantly)
            foe.Rush();

        var dial = gui.TopBar.ObjectiveBar.Node.Position;
        CollectSomethingWithDynamicUI(
            "topBarBossEnterFlare",
            dial,
            PoolFlight.InFrontOf(foe.GetCenterPosition() with { Z = dial.Z }),
            "flareNoRetina",
            speedMultiplier: EntryFlareSpeed
        );
        gui.ShowWarning(Entries.BossIsComing.Text());

        // A mega-boss with more than one life is reported as a ghost; only his last life counts as
        // the mega-boss himself.
        if (!foe.IsMega)
            ReportBoss("bossAttack", AdjustEvents.bossAttack);
        else if (foe.Lives > 1)
            ReportGhost("ghostAttack", AdjustEvents.ghostAttack);
        else
            ReportMegaBoss("megaBossAttack", AdjustEvents.megabossAttack);
    }

    private void ReportBoss(string eventName, string attribution)
    {
        Track(eventName, ("bossName", GetBossName(isMega: false)), ("bossNumber", bossLevel), ("bossType", "Normal"));
        Root.Adjust.Track(attribution);
    }

    private void ReportGhost(string eventName, string attribution)
    {
        // Lives count down while ghost numbers count up. With 4 lives at the start, 4 left gives
        // ghost 1, 3 left gives ghost 2 and 2 left gives ghost 3.
        var number = GetInitialMegaBossLives(megaBossLevel) + 1 - megaBoss.Lives;
        var name = Entries.MegaBossGhost.Text(ReportedMegaBossName, number);
        Track(eventName, ("ghostName", name), ("ghostNumber", number));
        Root.Adjust.Track(attribution);
    }

    private void ReportMegaBoss(string eventName, string attribution)
    {
        Track(eventName, ("bossName", ReportedMegaBossName), ("bossNumber", actualMegabossLevel), ("bossType", "Mega"));
        Root.Adjust.Track(attribution);
    }
}
