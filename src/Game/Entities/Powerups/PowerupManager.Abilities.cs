/*
 * Turns the start and end of a powerup's use into calls on gameplay, and runs the timers of cannon
 * and poison. StartUsingPowerup reports whether the use took hold: the powerups that need a target
 * return false without one. Starting cannon or poison merely zeroes a timer, and the next
 * InfrequentUpdate does the firing. That method must run once per INFREQUENT_UPDATE_STEP of game
 * time, since the timers count calls and don't measure time.
 */
namespace Torvel;

// What each powerup sets off, and the timers of the two that repeat.
public sealed partial class PowerupManager
{
    private const float BarrageIntervalFactor = 0.1f;

    // Seconds until the next shot and the next drop.
    private float cannonShootInterval = CANNON_SHOOT_INTERVAL;
    private float poisonDropInterval;

    /// <summary>
    /// Bonuses stretch the gap, not the number of drops: with 5 drops per use, 10 seconds give one
    /// every 2, and 15 give one every 3.
    /// </summary>
    private float SecondsBetweenPoisonDrops =>
        dataDictionary[PowerupTypes.Poison].InitialUseTime / Balance.PoisonDropsPerUse;

    public void InfrequentUpdate()
    {
        // The cannon fires by itself once it is unlocked; its button only makes it faster.
        if (GetIfPowerupIsUnlocked(PowerupTypes.Cannon) && RunsOut(ref cannonShootInterval))
        {
            // The gap is chosen at the moment of the shot, so the end of a use is felt one shot
            // later.
            cannonShootInterval =
                CANNON_SHOOT_INTERVAL * (GetIfPowerupIsInUse(PowerupTypes.Cannon) ? BarrageIntervalFactor : 1);
            gameplay.StartRoutine(gameplay.ShootCannonCoroutine());
        }

        // The timer stands still while poison isn't in use, because RunsOut comes second in the
        // condition.
        if (GetIfPowerupIsInUse(PowerupTypes.Poison) && RunsOut(ref poisonDropInterval))
        {
            poisonDropInterval = SecondsBetweenPoisonDrops;
            gameplay.DropPoison(normalDrop: true);
        }
    }

    private static bool RunsOut(ref float seconds)
    {
        // Subtracts before it compares, so a timer set to 0 runs out on the very next call. The
        // caller has to wind it up again.
        seconds -= INFREQUENT_UPDATE_STEP;
        return seconds <= 0;
    }

    /// <summary>Bow and rapid slash set nothing off: the attacks ask whether they are in use.</summary>
    private bool StartUsingPowerup(PowerupTypes type)
    {
        switch (type)
        {
            case PowerupTypes.Lightning:
                return StrikeWithLightning();
            case PowerupTypes.Snowball:
                return AimAtBoss(gameplay.LaunchSnowball);
            case PowerupTypes.Freeze:
                return AimAtBoss(gameplay.FreezeTarget);
            case PowerupTypes.Spear:
                gameplay.SetSpearMode(true);
                break;
            case PowerupTypes.Cannon:
                cannonShootInterval = 0;
                break;
            case PowerupTypes.Poison:
                poisonDropInterval = 0;
                break;
            case PowerupTypes.Fire:
                gameplay.StartRoutine(gameplay.CreateFireParticlesCoroutine(fromPowerup: true));
                break;
        }
        return true;
    }

    /// <summary>
    /// Cannon and poison need no undoing, as InfrequentUpdate asks whether they are in use.
    /// </summary>
    private void StopUsingPowerup(PowerupTypes type)
    {
        if (type == PowerupTypes.Freeze)
            gameplay.UnfreezeAllTargets();
        else if (type == PowerupTypes.Spear)
            gameplay.SetSpearMode(false);
    }

    private bool StrikeWithLightning()
    {
        var targets = gameplay.GetLightningTargets(fromPowerup: true);
        if (targets.Count == 0)
            return false;

        gameplay.StartRoutine(gameplay.LightningCoroutine(fromPowerup: true, targets));
        return true;
    }

    private bool AimAtBoss(Action<BossController> attack)
    {
        if (gameplay.GetSnowballOrFreezeTarget() is not { } target)
            return false;

        attack(target);
        return true;
    }
}
