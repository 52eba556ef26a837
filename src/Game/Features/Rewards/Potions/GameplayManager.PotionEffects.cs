namespace Torvel;

// What each potion switches while it runs. None of it is saved: a restart applies the potions again.
public sealed partial class GameplayManager
{
    /// <summary>1 plus the bonuses of the running reward potions.</summary>
    private int potionEnemyRewardMultiplier = 1;
    private bool currencyRewardForEveryHitIsActive;
    private bool superTapDamageAfterTapsIsActive;
    private bool randomPoisonDropsAfterTapsIsActive;
    private bool singleLightningStrikesAreActive;
    private bool endlessAttackFromPotionIsActive;
    private bool firePotionIsActive;
    private bool bounceBackFromPotionIsActive;

    /// <summary>The skull potions switch nothing: a boss's defeat asks whether they run.</summary>
    private void SwitchPotionEffect(PotionTypes potion, bool on)
    {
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
                singleLightningStrikesAreActive = on;
                break;
            case PotionTypes.AllDamage10XFor1Minute:
                player.Damage10XPotionApplied = on;
                RefreshUpgradesBarIfShown();
                break;
            case PotionTypes.CoinForEveryHitFor3Minutes:
                currencyRewardForEveryHitIsActive = on;
                break;
            case PotionTypes.Reward2XForEnemiesFor3Minutes:
                SwitchRewardBonus(2, on);
                break;
            case PotionTypes.CriticalChance50For30Sec:
                player.Critical50PotionApplied = on;
                break;
            case PotionTypes.Reward10XForEnemiesFor1Minute:
                SwitchRewardBonus(10, on);
                break;
            case PotionTypes.FirePotion:
                powerupManager.SetPowerupBlocked(PowerupTypes.Fire, on);
                firePotionIsActive = on;
                if (on)
                    StartRoutine(CreateFireParticlesCoroutine(fromPowerup: false));
                break;
            case PotionTypes.RandomPoisonDropsAfterTapsFor3Minutes:
                randomPoisonDropsAfterTapsIsActive = on;
                break;
            case PotionTypes.SuperTapDamageAfterTapsFor1Minute:
                superTapDamageAfterTapsIsActive = on;
                break;
            case PotionTypes.EndlessAttackFor1Minute:
                endlessAttackFromPotionIsActive = on;
                UpdateRapidSlashBlock();
                break;
            case PotionTypes.BounceBackBossFor1Minute:
                bounceBackFromPotionIsActive = on;
                RestartPotionBounces();
                break;
            case PotionTypes.DragonHelperUpgrade:
                foreach (var dragon in dragonHelpersDictionary.Values)
                    dragon.SetFuryMode(on);
                break;
        }
    }

    private void SwitchRewardBonus(int bonus, bool on)
    {
        potionEnemyRewardMultiplier += on ? bonus : -bonus;
        UpdateTotalRewardMultiplier(updateGUI: true);
    }
}
