/*
 * Keeps the dragons bar, its button and their hints in step with the dragon predictors.
 * WireDragons creates the predictors and connects the events; after that, each state change
 * updates the sets of ready eggs and payable levels, from which the exclamation mark and scroll
 * finger are derived. Rows are skipped while the bar is hidden, so opening it writes them all.
 * Dragon upgrades are credited at once but shown as bottles land, and time stamps decide which
 * update may still be displayed.
 */
namespace Torvel;

// What the dragons bar and its button show. Its rows are written only while it is in view.
public sealed partial class GameplayManager
{
    private const int MostBottles = 10;
    private const float SecondsBetweenBottles = 0.05f;
    private const float BottleScale = 0.75f;

    /// <summary>The eggs that may hatch now.</summary>
    private readonly HashSet<UpgradeTypes> availableDragonUnlocksHashset = [];

    /// <summary>The dragons whose next level can be paid.</summary>
    private DragonHelperTypes availableDragonSummonMask;
    /// <summary>
    /// Starts at the earliest date, so the first update is accepted.
    /// </summary>
    private DateTime undistributedDragonUpgradesGUIUpdateDate;
    /// <summary>
    /// Starts true so that the first opening arranges the rows; HatchDragon sets it again.
    /// </summary>
    private bool repositionDragons = true;

    private bool DragonsBarIsShown => gui.CurrentGameplayBarType == GameplayBarTypes.Dragons;

    /// <summary>
    /// Call it once, after LoadDragons: the predictors take over the loaded upgrade count, and a
    /// second call would add the same keys again.
    /// </summary>
    private void WireDragons()
    {
        foreach (var type in upgradeLevelsDictionary.Keys.Where(GetIfUpgradeIsHelperDragon))
            CreateDragonUpgradePredictor(type);

        dragonBoosterHelper.OnBoosterChanged += HandleDragonBoosterHelperOnBoosterChanged;
        gui.GameplayBar.DragonsButton.Clicked += HandleGUIGameplayBarDragonsButtonOnClick;
        gui.DragonsBar.CloseButton.Clicked += HandleGUIUpgradesBarOnCloseButtonClicked;
        foreach (var row in gui.DragonsBar.DragonItemsDictionary.Values)
            row.OnBuyButtonClicked += HandleGUIDragonsBarOnBuyButtonClicked;
    }

    private void HandleGUIGameplayBarDragonsButtonOnClick()
    {
        // Rows and count are written before the bar changes, because updates that came while it
        // was hidden skipped them.
        UpdateGUIDragonsBar();
        gui.DragonsBar.SetUndistributedUpgrades(undistributedDragonUpgrades);
        gui.ChangeGameplayBarType(GameplayBarTypes.Dragons, instant: false);
        HideTutorial(TutorialGroups.DragonHelperBuy, TutorialTypes.DragonsButton);
    }

    private void HandleGUIDragonsBarOnBuyButtonClicked(UpgradeTypes upgradeType, DragonHelperTypes helperType) =>
        HandleGUIUpgradesBarOnUpgradeButtonClicked(upgradeType);

    /// <summary>
    /// Sorts the predictor into at most one of the two collections: a ready egg goes to the set, a
    /// payable level to the mask, and otherwise it is taken out of both.
    /// </summary>
    private void HandleDragonUpgradePredictorStateChanged(DragonUpgradePredictor predictor)
    {
        var isEgg = predictor.GetIfNotUnlocked();
        var isAvailable = predictor.GetIfTargetBuysAreAvailable();
        // Add returns true only when the egg was not in the set yet, so the tutorial is offered
        // when an egg becomes ready and not on every later state change.
        if (!isEgg || !isAvailable)
            availableDragonUnlocksHashset.Remove(predictor.Type);
        else if (availableDragonUnlocksHashset.Add(predictor.Type))
            OfferDragonTutorial(predictor.HelperType);

        // Each dragon's flag is set or cleared alone, leaving the others as they are; the mask
        // equals Null when no level can be paid.
        if (!isEgg && isAvailable)
            availableDragonSummonMask |= predictor.HelperType;
        else
            availableDragonSummonMask &= ~predictor.HelperType;

        if (DragonsBarIsShown)
            ShowDragonRow(predictor);
        var anEggIsReady = availableDragonUnlocksHashset.Count > 0;
        gui.GameplayBar.SetDragonsExclamation(anEggIsReady || availableDragonSummonMask != DragonHelperTypes.Null);
        gui.DragonsBar.SetScrollHelperEnabled(anEggIsReady);
    }

    /// <summary>
    /// Only the first dragon in the unlock list has a tutorial, and only if the player is on the
    /// main gameplay bar at that moment.
    /// </summary>
    private void OfferDragonTutorial(DragonHelperTypes ready)
    {
        if (gui.CurrentGameplayBarType == GameplayBarTypes.Gameplay && ready == Balance.DragonHelpersUnlockList[0])
            ShowTutorialGroup(TutorialGroups.DragonHelperBuy);
    }

    private void UpdateGUIDragonsBar()
    {
        foreach (var predictor in dragonUpgradePredictorsDictionary.Values)
            ShowDragonRow(predictor);
        // Arranging follows the filling because a row's height depends on whether it shows an egg
        // or a dragon. The flag is cleared in the same step.
        if (Utils.Change(ref repositionDragons, false))
            ArrangeDragonRows();
    }

    /// <summary>A save may hold a dragon that the balance no longer lists; that one has no row.</summary>
    private void ShowDragonRow(DragonUpgradePredictor predictor) =>
        gui
            .DragonsBar.DragonItemsDictionary.GetValueOrDefault(predictor.Type)
            ?.SetData(predictor, dragonBoosterHelper.GetAbilitiesString);

    private void ArrangeDragonRows()
    {
        gui.DragonsBar.SetUpgradeItemsEnabledAndReposition(
            upgradeLevelsDictionary,
            dragonUpgradeTypeToUnlockWithPrestige
        );
        // New rows or heights change how much is hidden below, so the finger has to be judged
        // again.
        gui.DragonsBar.SetScrollHelperEnabled(availableDragonUnlocksHashset.Count > 0);
    }

    /// <summary>Hands the first dragon's kills left to its row and to the dial on the dragons button.</summary>
    private void ShowMonstersLeftForDragon()
    {
        // After the first dragon has hatched there is no target, so its predictor is left alone
        // and only the dial is told.
        if (dragonUpgradeTypeToUnlockWithMonsters is { } dragon)
            dragonUpgradePredictorsDictionary[dragon]
                .SetMonstersLeftToUnlock(monstersLeftForNextDragonUnlock, updateState: true);
        gui.GameplayBar.SetDragonsUnlockProgress(
            monstersLeftForNextDragonUnlock,
            dragonUpgradeTypeToUnlockWithMonsters
        );
    }

    /// <summary>An update that is older than the last one shown is dropped.</summary>
    private void OnUndistributedDragonUpgradesChanged(DateTime updateDate)
    {
        // Equal stamps pass. A purchase made while bottles fly has a later stamp than their
        // landings, which therefore change nothing when they arrive.
        if (updateDate < undistributedDragonUpgradesGUIUpdateDate)
            return;

        undistributedDragonUpgradesGUIUpdateDate = updateDate;
        if (DragonsBarIsShown)
            gui.DragonsBar.SetUndistributedUpgrades(undistributedDragonUpgrades);
        foreach (var predictor in dragonUpgradePredictorsDictionary.Values)
            predictor.SetUndistributedUpgrades(undistributedDragonUpgrades, updateState: true);
    }

    /// <summary>Credits dragon upgrades at once, and lets them fly to the dragons button in bottles.</summary>
    private void CollectDragonUpgradesByParts(
        Vector3 startPosition,
        bool useUnscaledTime,
        Action? onComplete,
        int upgradesToAdd
    ) => StartRoutine(FlyBottles(startPosition, useUnscaledTime, onComplete, upgradesToAdd));

    private IEnumerator<Wait> FlyBottles(
        Vector3 startPosition,
        bool useUnscaledTime,
        Action? onComplete,
        int upgradesToAdd
    )
    {
        var bar = gui.GameplayBar;
        var target = bar.DragonsButton.Node.Position - 5 * Vector3.UnitZ;
        var stamp = Time.Stamp();
        // The whole amount is credited before any bottle flies, so switching the bar off midway
        // loses nothing.
        undistributedDragonUpgrades += upgradesToAdd;

        // For 25 upgrades, 10 bottles fly, each labelled 25 / 10 = 2, while the credit stays 25.
        // For 3, three fly, labelled 1. For zero, none is launched and the division is never
        // reached.
        var bottles = Math.Clamp(upgradesToAdd, 0, MostBottles);
        var inTheAir = 0;
        for (var i = 0; i < bottles && bar.IsOn; i++)
        {
            // Each landing stamp is one tick later than the one before, so a bottle that lands out
            // of turn can't override a later one.
            Launch(stamp.AddTicks(i));
            if (i < bottles - 1)
                yield return Wait.Seconds(SecondsBetweenBottles, useUnscaledTime);
        }
        // A bar that is switched off ends the wait, so onComplete can't be held up by bottles that
        // never land.
        while (inTheAir > 0 && bar.IsOn)
            yield return Wait.Seconds(INFREQUENT_UPDATE_STEP, useUnscaledTime);

        // With 10 bottles the landings carry ticks 0 to 9 and this update 10, so it ranks last in
        // its flight and also covers the case without bottles.
        OnUndistributedDragonUpgradesChanged(stamp.AddTicks(bottles));
        onComplete?.Invoke();

        void Launch(DateTime landingStamp)
        {
            inTheAir++;
            Sound.PlaySound(Sounds.CoinCollect);
            var bottle = new PoolFlight("manaBottle", startPosition with { Z = target.Z })
            {
                Parent = Node,
                Text = Root.WrapBigInteger(upgradesToAdd / bottles),
                Scale = BottleScale,
                Unscaled = useUnscaledTime,
            };
            bottle.To(target, Land).Named(UIGameplayBar.DragonUpgradesCollectKey);

            void Land()
            {
                inTheAir--;
                OnUndistributedDragonUpgradesChanged(landingStamp);
            }
        }
    }
}
