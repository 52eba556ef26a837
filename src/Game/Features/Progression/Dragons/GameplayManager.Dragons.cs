/*
 * Tracks which helper dragons are earned, still in an egg or hatched, and passes a hatch or a
 * bought level on to the rest of the game. Loading derives two unlock targets from the upgrade
 * levels: kills count down for the first egg, and a reborn grants the next dragon in the unlock
 * list. Purchases arrive through BuyDragonLevel and the reward window through LeaveNestCoroutine,
 * and both hatch by way of HatchDragon. Level changes go to dragonBoosterHelper, whose event
 * brings new bonuses back here. Upgrade levels must be in place before LoadDragons runs, and a
 * dragon's predictor before it is bought or hatched.
 */
namespace Torvel;

// Winning, hatching and upgrading the helper dragons.
public sealed partial class GameplayManager
{
    private bool showDragons;
    /// <summary>
    /// A value of -1 makes FindDragonsToUnlock start a full count, and 0 means that the kills are
    /// done while the egg may still be waiting to be opened.
    /// </summary>
    private BigInteger monstersLeftForNextDragonUnlock;

    /// <summary>Levels that were granted and not yet spent.</summary>
    private int undistributedDragonUpgrades;

    /// <summary>The amends for the dragons that version 1.54 took: -1 not owed, 0 owed, 1 paid.</summary>
    private int dragon154RewardCollected;

    /// <summary>The first dragon, while it waits for its kills.</summary>
    private UpgradeTypes? dragonUpgradeTypeToUnlockWithMonsters;

    /// <summary>The dragon that the next reborn gives.</summary>
    private UpgradeTypes? dragonUpgradeTypeToUnlockWithPrestige;
    /// <summary>
    /// Filled from the upgrade levels by WireDragons; indexing it with a dragon that has no
    /// predictor throws.
    /// </summary>
    private readonly OrderedDictionary<UpgradeTypes, DragonUpgradePredictor> dragonUpgradePredictorsDictionary = [];
    private bool helperRewardWindowIsWired;

    private void LoadDragons(SaveContainer save)
    {
        showDragons = save.showDragons;
        monstersLeftForNextDragonUnlock = save.monstersLeftForNextDragonUnlock;
        undistributedDragonUpgrades = save.undistributedDragonUpgrades;
        dragon154RewardCollected = save.dragon154RewardCollected;
        // This comes last because it reads the kill count just loaded and may replace it.
        FindDragonsToUnlock();
    }

    /// <summary>
    /// The two unlock targets are not stored, since FindDragonsToUnlock derives them again from the
    /// levels and offsets.
    /// </summary>
    private void StoreDragons(SaveContainer save)
    {
        save.showDragons = showDragons;
        save.monstersLeftForNextDragonUnlock = monstersLeftForNextDragonUnlock;
        save.undistributedDragonUpgrades = undistributedDragonUpgrades;
        save.dragon154RewardCollected = dragon154RewardCollected;
    }

    private void UnlockDragons()
    {
        showDragons = true;
        gui.GameplayBar.SetDragonsEnabled(true);
    }

    /// <summary>Earned, but still in its egg.</summary>
    private bool IsUnhatched(UpgradeTypes dragon) =>
        upgradeLevelsDictionary.GetValueOrDefault(dragon) == 1
        && upgradeOffsetsDictionary.GetValueOrDefault(dragon) == 0;

    /// <summary>
    /// The unlock list sets the order: a dragon counts as earned once it has an entry in the
    /// levels, whatever its value. Only the first in the list can wait for kills.
    /// </summary>
    private void FindDragonsToUnlock()
    {
        var dragons = Balance.DragonHelpersUnlockList.Select(GetUpgradeTypeForHelper).ToList();
        // With A, B and C in the list and a level only for A, the index is 1 and B is the reborn's
        // dragon. When all are earned, or the list is empty, it is -1 and the target becomes null.
        var firstNotEarned = dragons.FindIndex(dragon => !upgradeLevelsDictionary.ContainsKey(dragon));
        dragonUpgradeTypeToUnlockWithPrestige = firstNotEarned < 0 ? null : dragons[firstNotEarned];
        if (dragons is not [var first, ..] || !IsUnhatched(first))
            return;

        dragonUpgradeTypeToUnlockWithMonsters = first;
        // A count from 0 to the full number is kept, so progress survives loading. Anything
        // outside, such as the -1 left by a reborn or a count above a lowered balance value,
        // starts again from the full number.
        if (monstersLeftForNextDragonUnlock < 0 || monstersLeftForNextDragonUnlock > Balance.KillMonstersToUnlockDragon)
            monstersLeftForNextDragonUnlock = Balance.KillMonstersToUnlockDragon;
    }

    private void CountKillForDragonUnlock()
    {
        // Stopping at zero keeps the count from turning negative, which would be read as a request
        // for a full count at the next load.
        if (dragonUpgradeTypeToUnlockWithMonsters is null || monstersLeftForNextDragonUnlock.IsZero)
            return;

        monstersLeftForNextDragonUnlock--;
        ShowMonstersLeftForDragon();
    }

    /// <summary>
    /// Needs an entry for the type in both levels and offsets, and may run only once per type,
    /// because Add throws on a duplicate key.
    /// </summary>
    private void CreateDragonUpgradePredictor(UpgradeTypes type)
    {
        var predictor = new DragonUpgradePredictor(type, GetHelperTypeForUpgrade(type));
        dragonUpgradePredictorsDictionary.Add(type, predictor);
        predictor.OnStateChanged += HandleDragonUpgradePredictorStateChanged;
        // The first two setters hold back the state update, so the handler subscribed above isn't
        // shown a half-filled predictor. Only the last one asks for it, when level, offset,
        // upgrades and damage are all known.
        predictor.SetCurrentLevelAndOffset(
            upgradeLevelsDictionary[type],
            upgradeOffsetsDictionary[type],
            updateState: false
        );
        predictor.SetUndistributedUpgrades(undistributedDragonUpgrades, updateState: false);
        predictor.SetBaseDamage(HeroBaseDamage, updateState: true);
    }

    /// <summary>The reborn's gift. The egg hatches when the game has been built again.</summary>
    private void TryToUnlockNextDragonHelper()
    {
        if (dragonUpgradeTypeToUnlockWithPrestige is not { } dragon)
            return;

        StartUpgrade(dragon);
        // Outside the valid range on purpose: the next FindDragonsToUnlock turns it into a full
        // count if the first dragon is in its egg again.
        monstersLeftForNextDragonUnlock = -1;
    }

    /// <summary>
    /// An egg takes the hatching path and costs no dragon upgrades here; a hatched dragon pays for
    /// its level.
    /// </summary>
    private void BuyDragonLevel(DragonUpgradePredictor predictor)
    {
        var row = gui.DragonsBar.DragonItemsDictionary[predictor.Type];
        if (predictor.GetIfNotUnlocked())
        {
            // The button's place is local to the row, so it is converted to world space before it
            // serves as the start of the flight.
            HatchDragon(predictor, row.Node.ToWorld(row.GetIconInitialCenterLocalPosition()) - 10 * Vector3.UnitZ);
        }
        else
        {
            RaiseLevel(predictor);
            UpdateDragonBoosters(predictor);
            undistributedDragonUpgrades -= predictor.GetTargetCostDragonUpgrades();
            // The fresh stamp makes this update outrank bottles launched earlier: when they land,
            // their older stamps are dropped.
            OnUndistributedDragonUpgradesChanged(Time.Stamp());

            // The amount that it knew may be the same as before, when as many bottles were still in the air.
            predictor.UpdateState();
        }

        row.PlayBuyFX();
        HideTutorial(TutorialGroups.DragonHelperBuy, TutorialTypes.DragonHelperBuy);
    }

    private void QueueHelperRewardWindow(DragonHelperTypes dragon)
    {
        // Most games have no egg and never build the window; one with several eggs must subscribe only once.
        var window = Overlay.HelperRewardWindow;
        if (Utils.Change(ref helperRewardWindowIsWired, true))
        {
            window.OnEggHatch += HandleTheTopGUIOverlayHelperRewardWindowOnEggHatch;
            window.OnGetReward += HandleTheTopGUIOverlayHelperRewardWindowOnGetReward;
        }
        Overlay.EnqueueWindow(window, () => window.SetData(dragon), fade: false);
    }

    /// <summary>
    /// Puts the dragon where the egg was, and LeaveNestCoroutine later reads that position as the
    /// start of its flight.
    /// </summary>
    private void HandleTheTopGUIOverlayHelperRewardWindowOnEggHatch(
        DragonHelperTypes helperType,
        Vector3 eggPosition
    ) => dragonHelpersDictionary[helperType].ShowOnly(eggPosition);

    private void HandleTheTopGUIOverlayHelperRewardWindowOnGetReward(DragonHelperTypes helperType) =>
        StartRoutine(LeaveNestCoroutine(helperType));

    /// <summary>
    /// Hatches the dragon while the window is still closing, then releases the window's place in
    /// the overlay.
    /// </summary>
    private IEnumerator<Wait> LeaveNestCoroutine(DragonHelperTypes helperType)
    {
        var dragon = dragonHelpersDictionary[helperType];
        var windowHidden = false;
        Overlay.HelperRewardWindow.HideOKButton(() => windowHidden = true);
        HatchDragon(dragonUpgradePredictorsDictionary[GetUpgradeTypeForHelper(helperType)], dragon.Node.Position);
        // Both must be over, in whichever order they end: the callback reports the hidden window,
        // and the dragon is polled until it has stopped moving.
        while (!windowHidden || dragon.ChangingPosition)
            yield return WAIT_FOR_INFREQUENT_UPDATE;
        Overlay.RemoveActiveParams();
    }

    /// <summary>
    /// Shared by the bar's button and the reward window. The level is raised first, because the
    /// boosters and the predictor's state below are worked out from it.
    /// </summary>
    private void HatchDragon(DragonUpgradePredictor predictor, Vector3 startPosition)
    {
        RaiseLevel(predictor);
        ActivateDragonHelper(predictor.HelperType, startPosition);
        if (dragonUpgradeTypeToUnlockWithMonsters == predictor.Type)
        {
            // Cleared before the display call, so that the dial receives null and no more kills
            // are counted for this dragon.
            dragonUpgradeTypeToUnlockWithMonsters = null;
            ShowMonstersLeftForDragon();
        }

        Track("dragonUnlocked", ("type", predictor.HelperType));
        Root.Adjust.Track(AdjustEvents.helperUnlocked);
        UpdateDragonBoosters(predictor);
        predictor.UpdateState();

        // An egg's row is higher than a dragon's. When the bar isn't in view, its rows are yet to be written.
        repositionDragons = true;
        // The flag above must be set first, since UpdateGUIDragonsBar rearranges the rows only
        // when it finds it set. If the bar is hidden, the flag waits for the next opening.
        if (DragonsBarIsShown)
            UpdateGUIDragonsBar();
    }

    /// <summary>
    /// The start position matters only to a PurpleDragonHelperController; the others are activated
    /// with just their reserved place.
    /// </summary>
    private void ActivateDragonHelper(DragonHelperTypes helperType, Vector3 startPositionForPurpleDragon)
    {
        var dragon = dragonHelpersDictionary[helperType];
        var place = dragonPositioner.ReservePosition(helperType);
        if (dragon is PurpleDragonHelperController flier)
            flier.Activate(startPositionForPurpleDragon, place);
        else
            dragon.Activate(place);
    }

    /// <summary>
    /// The new level has to be handed over before the recalculation. Changed bonuses then come back
    /// through HandleDragonBoosterHelperOnBoosterChanged, so callers needn't apply them.
    /// </summary>
    private void UpdateDragonBoosters(DragonUpgradePredictor changed)
    {
        dragonBoosterHelper.SetData(changed.HelperType, upgradeLevelsDictionary[changed.Type]);
        dragonBoosterHelper.UpdateBoosters();
    }

    /// <summary>The other kinds are read where they are needed.</summary>
    private void HandleDragonBoosterHelperOnBoosterChanged(DragonBoosterTypes kind)
    {
        var boosters = dragonBoosterHelper;
        // These kinds are pushed because their receivers keep a copy of the value; a kind without
        // a case is ignored here.
        switch (kind)
        {
            case DragonBoosterTypes.TapDamagePercentAdd:
                player.TapDamageBonusMultiplierFromDragon = boosters.GetTapDamageBonusMultiplier();
                RefreshUpgradesBarIfShown();
                break;
            case DragonBoosterTypes.CoinsFromMonstersPercentAdd:
                UpdateTotalRewardMultiplier(updateGUI: true);
                break;
            case DragonBoosterTypes.BossSpeedPercentRemove:
                boss.SetDragonSlowDownPercentage(boosters.GetBossSpeedPenaltyMultiplier());
                megaBoss.SetDragonSlowDownPercentage(boosters.GetBossSpeedPenaltyMultiplier());
                break;
            case DragonBoosterTypes.AbilitiesCooldownPercentRemove:
                powerupManager.SetAllPowerupsCooldownDragonsPenaltyPercentage(
                    boosters.GetAbilitiesCooldownPenaltyMultiplier()
                );
                break;
            case DragonBoosterTypes.CriticalStrikeMultiplierAdd:
                player.CriticalStrikeMultiplierBonusFromDragon = boosters.GetCriticalStrikeMultiplierBonus();
                // The equipment section is redrawn only while open, after the player has the new
                // bonus.
                if (IsOpen(SectionTypes.Equipment))
                    UpdateGUIEquipmentBarCurrentSection(
                        preActivateCall: false,
                        forceSetEquipment: false,
                        newPurchase: false
                    );
                break;
            case DragonBoosterTypes.AbilitiesDurationPercentAdd:
                powerupManager.SetAllPowerupsUseTimeDragonsBonusPercentage(
                    boosters.GetAbilitiesDurationBonusMultiplier()
                );
                break;
        }
    }
}
