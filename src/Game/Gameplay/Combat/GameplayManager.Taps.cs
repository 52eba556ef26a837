/*
 * Leads a tap through PlayerAttack to the player object, whose OnAttack event comes back to
 * HandlePlayerOnAttack with the enemies in reach. There the super tap and the tap rate raise the
 * damage before each enemy is hit. The idle hero's strike takes the same way but releases no
 * arrows or poison and doesn't advance the super tap. Strikes of the ghost sword enter only at
 * HandlePlayerOnAttack and get neither multiplier.
 */
namespace Torvel;

// The way of a tap, from the press to the hero's strike.
public sealed partial class GameplayManager
{
    private const int TapsBetweenSuperTaps = 25;
    private const int SuperTapFactor = 100;
    private const float RandomPoisonChance = 0.05f;

    private bool multitouchTutorialShown;
    private bool tapTutorialIsShown;

    /// <summary>Taps on the left and on the right half of the screen.</summary>
    private readonly int[] multitouchScreenSidesTapped = [0, 0];

    /// <summary>The player's taps left until the next super tap.</summary>
    private int superTapDamageCounter;

    /// <summary>The player's taps left until the artefact drops poison.</summary>
    private int poisonSupportTapCounter;

    /// <summary>Idle seconds left until the hero strikes by himself.</summary>
    private float heroAutoAttackInterval = HERO_AUTO_ATTACK_INTERVAL;

    private void LoadTaps(SaveContainer save)
    {
        multitouchTutorialShown = save.multitouchTutorialShown;
        tapTutorialIsShown = save.tapTutorialShown;
        // This counter isn't saved, so it starts full at each load.
        RestartPoisonSupportTaps();
    }

    private void StoreTaps(SaveContainer save)
    {
        save.multitouchTutorialShown = multitouchTutorialShown;
        save.tapTutorialShown = tapTutorialIsShown;
    }

    /// <param name="touchedSide">-1 left of the screen's middle, 1 right of it.</param>
    private void HandleGUIOnAttackColliderDown(int touchedSide)
    {
        tapsPerLastSecond++;
        PlayerAttack(causedByPlayer: true, playCriticalHitSound: true);
        if (!multitouchTutorialShown)
            WatchForOneSidedTapping(touchedSide >= 1 ? 1 : 0);
        IncrementAchievement(AchievementTypes.TapXTimes, 1);
    }

    /// <summary>
    /// Side 0 is left and 1 is right, so 1 - side is the other one.
    /// </summary>
    private void WatchForOneSidedTapping(int side)
    {
        if (!CombatRules.TapsOneSided(++multitouchScreenSidesTapped[side], multitouchScreenSidesTapped[1 - side]))
            return;

        // The flag is saved, and it stops both the counting and the message from coming again.
        multitouchTutorialShown = true;
        gui.TopGUIOverlay.EnqueueMessage(
            UIMessageWindow.Types.VariousWarnings,
            Entries.ScreenSidesTapMessage.Text(),
            Entries.ScreenSidesTapTitle.Text(),
            ["twoFingersTutor"],
            Entries.OK.Text()
        );
    }

    private void EndTapTutorial()
    {
        if (tapTutorialIsShown)
            return;

        tapTutorialIsShown = true;
        gui.GameplayBar.SetTapTutorialEnabled(false, false);
    }

    private void AttackWhenIdle()
    {
        // Each call takes off 1, so the interval is in seconds only if this runs once a second.
        // The count stands still while he isn't idle, and it is reset in HandlePlayerOnAttack, not
        // here.
        if (player.State == PlayerController.States.Idle && --heroAutoAttackInterval <= 0)
            PlayerAttack(causedByPlayer: false, playCriticalHitSound: true);
    }

    /// <param name="causedByPlayer">A tap, or an ability that taps for him; not the idle hero's own strike.</param>
    /// <param name="playCriticalHitSound">Off for strikes that come twenty times a second.</param>
    private void PlayerAttack(bool causedByPlayer, bool playCriticalHitSound)
    {
        // Counted before the attack, so that this tap is already included when TakeSuperTap looks.
        // It stops at 0 and waits there for a strike that reaches an enemy.
        if (causedByPlayer && IsRunning(PotionTypes.SuperTapDamageAfterTapsFor1Minute) && superTapDamageCounter > 0)
            superTapDamageCounter--;

        player.Attack(boss, megaBoss, playCriticalHitSound);
        if (causedByPlayer)
            ReleaseTapProjectiles();
    }

    private void ReleaseTapProjectiles()
    {
        if (powerupManager.GetIfPowerupIsInUse(PowerupTypes.Bow))
            ShootArrow(fromBow: true);

        // A chance of 0.05 drops poison on about one tap in twenty.
        if (IsRunning(PotionTypes.RandomPoisonDropsAfterTapsFor3Minutes) && Chance.Value() <= RandomPoisonChance)
            DropPoison(normalDrop: false);

        // The count falls only while the artefact is owned, since the first test guards the
        // second.
        if (HasArtefact(ArtefactTypes.PoisonSupport) && --poisonSupportTapCounter <= 0)
        {
            RestartPoisonSupportTaps();
            DropPoison(normalDrop: false);
        }
    }

    private void RestartPoisonSupportTaps() =>
        poisonSupportTapCounter = GetPoisonSupportTaps(ArtefactLevel(ArtefactTypes.PoisonSupport));

    private void HandlePlayerOnAttack(
        List<Node> enemiesInAttackRangeList,
        BigInteger damage,
        bool critical,
        bool attackPerformedByTorvel
    )
    {
        if (attackPerformedByTorvel)
        {
            // Any strike of his own, tapped or not, starts the idle wait anew.
            heroAutoAttackInterval = HERO_AUTO_ATTACK_INTERVAL;
            // The enemy count is tested first, so a strike into the air doesn't use up the super
            // tap.
            if (enemiesInAttackRangeList.Count > 0 && TakeSuperTap())
                (damage, critical) = (damage * SuperTapFactor, true);
            // The two factors multiply: 10 damage with a super tap at triple rate becomes 10 * 100
            // * 3 = 3000.
            damage *= tapsPerSecondDamageMultiplier;
        }

        if (critical)
        {
            Root.ShakeCamera(ShakeSeconds, 0.5f);
            foreach (var enemy in enemiesInAttackRangeList)
                CreateCriticalFlare(InFront(EnemyOn(enemy).GetCenterPosition()));
        }

        var weapon = player.SpearModeIsActive ? DamageTypes.Spear : DamageTypes.Sword;
        // One hit serves for all enemies in reach; each takes the full damage, not a share.
        var hit = new Hit(damage, weapon) { Critical = critical, ByHero = attackPerformedByTorvel };
        foreach (var enemy in enemiesInAttackRangeList)
            HitEnemy(EnemyOn(enemy), hit);
    }

    private bool TakeSuperTap()
    {
        if (!IsRunning(PotionTypes.SuperTapDamageAfterTapsFor1Minute) || superTapDamageCounter > 0)
            return false;

        // After this, 25 attacks caused by the player bring the counter to 0, and the 25th can
        // itself be the next super tap.
        superTapDamageCounter = TapsBetweenSuperTaps;
        return true;
    }
}
