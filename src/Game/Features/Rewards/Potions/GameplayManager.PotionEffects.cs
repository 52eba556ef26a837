/*
 * Switches the game state behind a running potion on or off. ApplyPotion calls SwitchPotionEffect
 * with on set when a potion starts, but not when it only gives a running one more time;
 * CountDownPotions calls it with on unset when the seconds are used up. Both change
 * potionTimeoutsDictionary beforehand, so whatever asks IsRunning during the switch already gets
 * the new answer.
 */
namespace Torvel;

// What each potion switches while it runs. None of it is saved: a restart applies the potions again.
public sealed partial class GameplayManager
{
    /// <summary>The multipliers of the running reward potions, added up; 0 without one.</summary>
    private int PotionEnemyRewardMultiplier =>
        (IsRunning(PotionTypes.Reward2XForEnemiesFor3Minutes) ? 2 : 0)
        + (IsRunning(PotionTypes.Reward10XForEnemiesFor1Minute) ? 10 : 0);

    /// <summary>The potions not named here switch nothing: where they act, the game asks whether they run.</summary>
    private void SwitchPotionEffect(PotionTypes potion, bool on)
    {
        // Cases that hand on straight through undo themselves at the end of the potion. Those
        // marked "when on" match only the start, so the later call with false finds no case and
        // does nothing.
        switch (potion)
        {
            case PotionTypes.HorseRunsFasterFor3Minutes:
                treasureHorse.ApplySpeedPotion(on);
                break;
            case PotionTypes.EnemiesSpawnDamagedFor5Minutes when on:
                BurstPlayerAura();
                break;
            case PotionTypes.SpearDeals4xDamageFor3Minutes:
                player.SuperSpearPotionApplied = on;
                RefreshUpgradesBarIfShown();
                break;
            case PotionTypes.CooldownsAre2XFasterFor3Minutes:
                powerupManager.AllPowerupsOneThirdCooldownsTempBooster = on;
                break;
            case PotionTypes.SpearIsEquippedFor5Minutes:
                powerupManager.SetPowerupBlocked(PowerupTypes.Spear, on);
                SetSpearMode(on);
                break;
            case PotionTypes.CooldownsReloadImmediately when on:
                GiveRefill(gui.TopBar.ActivePotionSprite.Node.Position);
                break;
            case PotionTypes.SingleLightningStrikesFor3Minutes:
                powerupManager.SetPowerupBlocked(PowerupTypes.Lightning, on);
                break;
            case PotionTypes.AllDamage10XFor1Minute:
                player.Damage10XPotionApplied = on;
                RefreshUpgradesBarIfShown();
                break;
            // The multiplier is worked out from the running potions, so on isn't needed. With both
            // running it is 2 + 10 = 12; when the tenfold one ends, its entry is already gone and
            // 2 remains.
            case PotionTypes.Reward2XForEnemiesFor3Minutes or PotionTypes.Reward10XForEnemiesFor1Minute:
                UpdateTotalRewardMultiplier(updateGUI: true);
                break;
            case PotionTypes.CriticalChance50For30Sec:
                player.Critical50PotionApplied = on;
                break;
            case PotionTypes.FirePotion:
                powerupManager.SetPowerupBlocked(PowerupTypes.Fire, on);
                // The block follows the potion both ways, but the coroutine may start only at the
                // beginning, or the end of the potion would set off another one.
                if (on)
                    StartRoutine(CreateFireParticlesCoroutine(fromPowerup: false));
                break;
            case PotionTypes.EndlessAttackFor1Minute:
                UpdateRapidSlashBlock();
                break;
            case PotionTypes.BounceBackBossFor1Minute:
                RestartPotionBounces();
                break;
            case PotionTypes.DragonHelperUpgrade:
                foreach (var dragon in dragonHelpersDictionary.Values)
                    dragon.SetFuryMode(on);
                break;
        }
    }
}
