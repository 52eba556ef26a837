/*
 * Drives the running game from one per-frame update and two repeating routines. OnUpdate moves the
 * battlefield, InfrequentUpdate does the work that needs no frame accuracy, and EverySecondUpdate
 * counts down fights and features. The manager calls each entity in a fixed order, so later steps
 * see where earlier ones have left the field. All three check GUILocksGameplay: it stops the
 * fight, while boss health display, the back button and the features' clocks go on.
 */
namespace Torvel;

// The three clocks of the game: every frame, every 0.05 s and every second. No entity steps itself.
public sealed partial class GameplayManager
{
    private const float RageBackgroundSpeed = 64;

    protected override void OnUpdate()
    {
        if (!gui.GUILocksGameplay)
            StepBattlefield();
        ShowBossHealthAfterHits();
        if (Engine.Touches.BackPressed && !Root.CardIsOpen)
            AskToQuit();
    }

    /// <summary>
    /// The boss steps before PlaceHero, which measures the distance to it; the other way round the
    /// hero would stand by the boss's position of the previous frame.
    /// </summary>
    private void StepBattlefield()
    {
        player.CustomUpdate(rageMode.IsActive);
        foreach (var monster in ActiveMonsters)
            monster.CustomUpdate();
        ObjectiveBoss?.CustomUpdate();
        PlaceHero();
        if (rageMode.IsActive)
            backgroundRage.PlayerTranslate(RageBackgroundSpeed);
        powerupManager.CustomUpdate();
        // An index loop, because a foreach over a list throws when a step adds to it. Count is
        // read anew each time, so a projectile appended meanwhile is stepped in the same pass.
        for (var i = 0; i < allProjectilesList.Count; i++)
            allProjectilesList[i].CustomUpdate();
        coinGhost.CustomUpdate();
        if (horseUnlocked)
            treasureHorse.CustomUpdate(needToMove: treasures < maxTreasures);
        CountDistance();
        EstimateTapsPerSecond();
        StepGhostSword();
    }

    /// <summary>
    /// The hero stops just short of a rushing boss. With the boss at 300, a collider 100 wide and a
    /// hero half-width of 20, contact is at 300 - 50 - 20 = 230, less the approach distance.
    /// Without a boss, contact equals the default place, the strict comparison fails, and he
    /// returns there.
    /// </summary>
    private void PlaceHero()
    {
        var maxX = Screen.Right - player.GetVisualBounds().Extents.X;
        var contactX = RushingBoss is { } target
            ? target.Node.LocalX - target.GetCollider().Size.X / 2 - player.GetCollisionBounds().Extents.X
            : playerDefaultX;
        var meetsBoss = contactX > playerDefaultX;
        var x = meetsBoss ? contactX - PlayerController.MONSTER_APPROACH_DISTANCE : playerDefaultX;
        player.LerpLocalPositionTo(x, playerDefaultX, maxX, meetsBoss, playerDefaultX);
    }

    private void StartLoops()
    {
        StartRoutine(Repeat(EverySecondUpdate, WAIT_FOR_SECOND));
        StartRoutine(Repeat(InfrequentUpdate, WAIT_FOR_INFREQUENT_UPDATE));
    }

    private IEnumerator<Wait> Repeat(Action pass, Wait pause)
    {
        // The pause follows the pass, so the first pass does not wait for it.
        while (true)
        {
            // Not called directly: one failed pass would end the loop for good.
            Engine.Raise(pass);
            yield return pause;
        }
    }

    private void InfrequentUpdate()
    {
        if (gui.GUILocksGameplay)
            return;

        foreach (var monster in ActiveMonsters)
            monster.InfrequentUpdate();
        ObjectiveBoss?.InfrequentUpdate();
        // Taken once, after monsters and boss have stepped, so that all dragons act on the same
        // answer.
        var targetsInSight = monstersList.Count > 0 || RushingBoss != null;
        foreach (var (_, dragon) in dragonHelpersDictionary)
            dragon.InfrequentUpdate(targetsInSight);
        for (var i = 0; i < allProjectilesList.Count; i++)
            allProjectilesList[i].InfrequentUpdate();
        // Comes after the loop: removing an entry during it would move the next one into its index
        // and skip it.
        ReturnFinishedProjectiles();
        powerupManager.InfrequentUpdate();
        cannon.InfrequentUpdate(player.State);
        if (AttacksRapidly)
            PlayerAttack(causedByPlayer: true, playCriticalHitSound: false);
        BurnWhileFireLasts();
        ShootOwedArrow();
        IntroduceGoldenDragon();
    }

    /// <summary>
    /// Seconds spent under a lock are lost to the fight, not made up later; the features still
    /// count them.
    /// </summary>
    private void EverySecondUpdate()
    {
        if (!gui.GUILocksGameplay)
            CountSecondOfFight();
        CountSecondOfFeatures();
    }

    private void CountSecondOfFight()
    {
        AttackWhenIdle();
        LaunchGoldenDragonIfDue();
        CountDownPotions();
        CountDownAura();
        StrikeLightningFromPotion();
        HurtFrozenBoss();
        OwePeriodicArrows();
        LetMonsterSpeakIfDue();
        MergeSurplusCannonball();
        CountDownRageMode();
    }

    /// <summary>Goes on under an open section.</summary>
    private void CountSecondOfFeatures()
    {
        UpdatePotionResearch();
        UpdateRouletteMultiplier();
        CountSecondPlayed();
        UpdateGhostSword();
        UpdateShortMegaRewardBoost();
        UpdateIAPDamageBooster();
        if (IsOpen(SectionTypes.InAppPurchases))
            RefreshSpecialOffers();
        UpdateHorseSpeedUp();
        miniPool.EverySecondUpdate();
        UpdateFriendRewards();
    }
}
