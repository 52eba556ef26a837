/*
 * Restores, equips and drives the hero's helpers. LoadFighters creates the powerup manager and
 * gives the dragons' levels to the booster helper, so it has to run before the SetUp methods,
 * which read both. SetUpHero and SetUpDragonHelpers also need the hero and dragons that
 * CreateBattlefield makes. Periodic arrows pass through a shared counter: OwePeriodicArrows adds
 * to it and ShootOwedArrow takes one off per call.
 */
namespace Torvel;

// The hero and who fights for him: powerups, cannon and dragons.
public sealed partial class GameplayManager
{
    private readonly OrderedDictionary<DragonHelperTypes, DragonHelperController> dragonHelpersDictionary = [];
    private readonly DragonBoosterHelper dragonBoosterHelper = new();
    private DragonHelperPositioner dragonPositioner = null!;
    private PowerupManager powerupManager = null!;

    /// <summary>Arrows that the artefact owes; one is shot in each pass of the fast loop.</summary>
    private int periodicArrowsToShoot;

    /// <summary>Seconds until it owes more.</summary>
    private float periodicArrowsInterval = ARTEFACT_PERIODIC_ARROW_INTERVAL;

    /// <summary>The hero strikes all the time without the rapid slash, which is blocked meanwhile.</summary>
    private bool AttacksEndlessly =>
        IsRunning(PotionTypes.EndlessAttackFor1Minute)
        || (rageMode.IsActive && HasArtefact(ArtefactTypes.RageModeAdrenaline));

    private bool AttacksRapidly => AttacksEndlessly || powerupManager.GetIfPowerupIsInUse(PowerupTypes.RapidSlash);

    private void LoadFighters(SaveContainer save)
    {
        powerupManager = new PowerupManager(this, save.powerupManagerDataDictionary);
        foreach (var dragon in Balance.DragonHelpersUnlockList)
        {
            // A dragon without a stored upgrade level is skipped, so the booster helper gets no
            // data for it here.
            if (upgradeLevelsDictionary.TryGetValue(GetUpgradeTypeForHelper(dragon), out var level))
                dragonBoosterHelper.SetData(dragon, level);
        }
        dragonBoosterHelper.UpdateBoosters();
    }

    private void StoreFighters(SaveContainer save)
    {
        save.powerupManagerDataDictionary = powerupManager.GetDataDictionaryCopy();
        StoreOwedRefill(save);
    }

    private void SetUpHero()
    {
        player.Init();
        player.OnWorldTranslate += HandlePlayerOnWorldTranslate;
        player.ChangeState(PlayerController.States.Run);
        player.SyncLevel(HeroLevel);
        // The equipped id is looked up without a fallback, so each one must also be among the
        // owned equipment.
        foreach (var (type, id) in equippedEquipmentIDsDictionary)
            player.EquipNewItem(type, ownedEquipmentDictionary[id].Data);
        player.EquipNewArmor(equippedArmorIndex, ArmorIndexLastUnlocked);
        player.DamageBonusMultiplierFromArtefact = GetAllDamageBonusMultiplier(
            ArtefactLevel(ArtefactTypes.AllDamageBonus)
        );
        player.TapDamageBonusMultiplierFromDragon = dragonBoosterHelper.GetTapDamageBonusMultiplier();
        player.CriticalStrikeMultiplierBonusFromDragon = dragonBoosterHelper.GetCriticalStrikeMultiplierBonus();
        SetUpGhostSword();
    }

    /// <summary>Comes after the wiring, as the buttons learn the restored states from its events.</summary>
    private void SetUpPowerups()
    {
        powerupManager.PostInit(
            GetRapidSlashBonusMultiplier(ArtefactLevel(ArtefactTypes.DoubleRapidSlash)),
            GetCannonCooldownBonusMultiplier(ArtefactLevel(ArtefactTypes.DoubleCannonCooldown)),
            GetFreezeBonusMultiplier(ArtefactLevel(ArtefactTypes.DoubleFreeze)),
            dragonBoosterHelper.GetAbilitiesCooldownPenaltyMultiplier(),
            dragonBoosterHelper.GetAbilitiesDurationBonusMultiplier()
        );
        cannon.Init();
        // The cannon exists from the start, so its enabled state has to follow the unlock.
        cannon.SetEnabled(powerupManager.GetIfPowerupIsUnlocked(PowerupTypes.Cannon));
    }

    private void SetUpDragonHelpers()
    {
        // Places are worked out from the hero's resting X, which CreateHero sets, and his local
        // height.
        dragonPositioner = new DragonHelperPositioner(playerDefaultX, player.Node.LocalY);
        foreach (var dragon in dragonHelpersDictionary.Values)
        {
            dragon.Init();
            dragon.Deactivate();
        }
        // Walks the unlock list instead of the hash set, whose order is not dependable, so that
        // places are reserved in unlock order.
        var hatched = dragonBoosterHelper.GetActiveDragonsHashset();
        foreach (var type in Balance.DragonHelpersUnlockList.Where(hatched.Contains))
            dragonHelpersDictionary[type].Activate(dragonPositioner.ReservePosition(type));
    }

    /// <summary>
    /// Arrows still owed are dropped too, and the countdown starts in full.
    /// </summary>
    private void RestartPeriodicArrows() =>
        (periodicArrowsToShoot, periodicArrowsInterval) = (0, ARTEFACT_PERIODIC_ARROW_INTERVAL);

    private void OwePeriodicArrows()
    {
        if (!HasArtefact(ArtefactTypes.PeriodicArrow))
            return;

        // The call that reaches 0 still pays nothing; the next one does. From 3, three calls count
        // down and the fourth adds arrows.
        if (periodicArrowsInterval > 0)
        {
            periodicArrowsInterval--;
            return;
        }
        periodicArrowsInterval = ARTEFACT_PERIODIC_ARROW_INTERVAL;
        // Adds to what is still unshot: at level 2 with one arrow left, three are owed.
        periodicArrowsToShoot += ArtefactLevel(ArtefactTypes.PeriodicArrow);
    }

    private void ShootOwedArrow()
    {
        if (periodicArrowsToShoot <= 0)
            return;

        periodicArrowsToShoot--;
        ShootArrow(fromBow: false);
    }

    private void BurnWhileFireLasts()
    {
        // Ability and potion together burn once per call, and the ability then counts as the
        // source.
        var byAbility = powerupManager.GetIfPowerupIsInUse(PowerupTypes.Fire);
        if (byAbility || IsRunning(PotionTypes.FirePotion))
            BurnMonstersByAbilityOrPotion(byAbility);
    }

    private void StrikeLightningFromPotion()
    {
        // The pattern also turns down null, so no routine starts without a target; the targets
        // found here are the ones handed to it.
        if (
            IsRunning(PotionTypes.SingleLightningStrikesFor3Minutes)
            && GetLightningTargets(fromPowerup: false) is { Count: > 0 } targets
        )
            StartRoutine(LightningCoroutine(fromPowerup: false, targets));
    }
}
