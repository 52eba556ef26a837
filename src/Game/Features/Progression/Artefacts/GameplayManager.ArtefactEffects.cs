/*
 * Carries a newly bought level into the running game, where a value is held elsewhere or something
 * has to restart. ApplyArtefactLevel offers the type to three switches and then checks for
 * Alchemy; no type is named in more than one of these places, and an unnamed one passes through
 * without effect. BuyArtefact calls it after raising the level in the dictionary, so code that
 * looks the level up already gets the new one.
 */
namespace Torvel;

// What a new level of an artefact changes at once. Those not named here are read wherever they act.
public sealed partial class GameplayManager
{
    private void ApplyArtefactLevel(ArtefactTypes type, int level)
    {
        ApplyToFighters(type, level);
        ApplyToPowerups(type, level);
        ApplyToRiches(type, level);
        if (type == ArtefactTypes.Alchemy)
            ShowTutorialGroup(TutorialGroups.Alchemy);
    }

    private void ApplyToFighters(ArtefactTypes type, int level)
    {
        switch (type)
        {
            case ArtefactTypes.AllDamageBonus:
                // The player object holds the multiplier itself, so it is set before the upgrades
                // bar is refreshed.
                player.DamageBonusMultiplierFromArtefact = GetAllDamageBonusMultiplier(level);
                RefreshUpgradesBarIfShown();
                break;
            case ArtefactTypes.AutoAttackHelperMultiplier:
                ActivateGhostSword();
                // Buying this artefact also takes down the hint that leads to the purchase.
                HideTutorial(TutorialGroups.FirstArtefactBuy, TutorialTypes.ArtefactBuy);
                break;
            case ArtefactTypes.GhostSwordSummonDuration:
                ActivateGhostSword();
                break;
            case ArtefactTypes.PeriodicArrow:
                RestartPeriodicArrows();
                break;
            // Without an active rage the case doesn't match, and no clock is started.
            case ArtefactTypes.RageModeDurationBonus when rageMode.IsActive:
                RestartRageClock();
                break;
            case ArtefactTypes.ControlledSkeletonHeads:
                // Bombs already in play become clickable at once. The null check covers a bomb
                // without a linked button.
                foreach (var bomb in allProjectilesList.Where(shot => shot.Type == ProjectileTypes.SkeletonBomb))
                    bomb.LinkedInvisibleButton?.SetEnabled(true);
                break;
        }
    }

    private void ApplyToPowerups(ArtefactTypes type, int level)
    {
        switch (type)
        {
            case ArtefactTypes.DoubleRapidSlash:
                // Computed from the whole level, not from the step just gained; the same holds for
                // freeze and cannon below.
                powerupManager.SetPowerupUseTimeBonusPercentage(
                    PowerupTypes.RapidSlash,
                    GetRapidSlashBonusMultiplier(level)
                );
                break;
            case ArtefactTypes.DoubleFreeze:
                powerupManager.SetPowerupUseTimeBonusPercentage(PowerupTypes.Freeze, GetFreezeBonusMultiplier(level));
                break;
            case ArtefactTypes.DoubleCannonCooldown:
                powerupManager.SetPowerupCooldownTypePenaltyPercentage(
                    PowerupTypes.Cannon,
                    GetCannonCooldownBonusMultiplier(level)
                );
                break;
            case ArtefactTypes.CannonDealsMoreDamageToBoss:
                // The bar is handed the factor, so it has to be told when that changes.
                gui.GameplayBar.SetCannonToBossDamageMultiplier(CannonBossFactor);
                break;
            case ArtefactTypes.PoisonSlowsDownBosses:
                UpdateBossSlowDowns();
                break;
            case ArtefactTypes.PoisonSupport:
                RestartPoisonSupportTaps();
                break;
            case ArtefactTypes.RageModeAdrenaline:
                UpdateRapidSlashBlock();
                break;
        }
    }

    /// <summary>
    /// The three horse cases set the mode first and reset the horse after, so the reset happens
    /// with the new mode in force.
    /// </summary>
    private void ApplyToRiches(ArtefactTypes type, int level)
    {
        switch (type)
        {
            case ArtefactTypes.MirrorHorse:
                // A plain switch: further levels would change nothing here.
                treasureHorse.SetMirrorMode(true);
                treasureHorse.Reset();
                OnTreasuresChangedUpdateUI(Time.Stamp());
                break;
            case ArtefactTypes.DiamondHorse:
                treasureHorse.SetDiamondMode(level, forceDiamond: true);
                treasureHorse.Reset();
                break;
            case ArtefactTypes.HorseBounce:
                treasureHorse.SetBounceMode(level);
                treasureHorse.Reset();
                break;
            case ArtefactTypes.IncreaseMaxTreasures:
                // The new limit must be in place before the treasures' display is updated.
                UpdateMaxTreasures();
                OnTreasuresChangedUpdateUI(Time.Stamp());
                break;
            case ArtefactTypes.GoldenDragonFrequency:
                HastenGoldenDragon();
                break;
            case ArtefactTypes.EnemyCoinsBonus:
                // The multiplier is worked out as a total, so this bonus isn't multiplied in here.
                UpdateTotalRewardMultiplier(updateGUI: true);
                break;
            // Only an open map is redrawn. Lives and cleared lands are passed as they stand,
            // because the purchase changes neither.
            case ArtefactTypes.MoreSkullsForMegabosses when IsOpen(SectionTypes.Map):
                ShowProgressOnMap(megaBoss.Lives, kingdomLandsCleared, clearingNow: false);
                break;
        }
    }
}
