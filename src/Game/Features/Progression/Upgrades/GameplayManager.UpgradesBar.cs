/*
 * Ties the upgrades bar to the game's state. WireUpgrades creates the predictors and subscribes
 * the handlers. From then on, taps reach the state through those handlers, and the state reaches
 * the bar through the Show methods. A predictor's new state updates the set of available upgrades,
 * then the row if the bar is in view, then the icon on the gameplay bar. Rows are skipped while
 * the bar is away, so opening it rewrites them all first.
 */
namespace Torvel;

// What the upgrades bar and its button show. Its rows are written only while it is in view.
public sealed partial class GameplayManager
{
    /// <summary>Counted over all worlds; from it on, fifty levels can be bought at once.</summary>
    private const int KingdomOfFiftyLevels = 3;

    /// <summary>
    /// Starts as true so that the first refresh arranges the rows. UpdateGUIUpgradesBar clears it,
    /// so it must be set again whenever upgradeLevelsDictionary gains a key, or the new row stays
    /// hidden.
    /// </summary>
    private bool repositionUpgrades = true;

    private bool UpgradesBarIsShown => gui.CurrentGameplayBarType == GameplayBarTypes.Upgrades;

    /// <summary>
    /// Meant to run once: a second call would subscribe each handler again, and one tap would then
    /// be handled twice.
    /// </summary>
    private void WireUpgrades()
    {
        // The same filter as in UIUpgradesBar.LayOut, so that ShowUpgradeRow finds a row for each
        // predictor made here.
        foreach (var type in upgradeLevelsDictionary.Keys.Where(type => !GetIfUpgradeIsHelperDragon(type)))
            CreateUpgradePredictor(type);

        var bar = gui.UpgradesBar;
        gui.GameplayBar.UpgradesButton.Clicked += HandleGUIGameplayBarUpgradesButtonOnClick;
        bar.CloseButton.Clicked += HandleGUIUpgradesBarOnCloseButtonClicked;
        bar.OnMultiplierChange += HandleGUIUpgradesBarOnMultiplierChange;
        bar.OnMultiplierChanged += HandleGUIUpgradesBarOnMultiplierChanged;
        foreach (var row in bar.UpgradeItemsDictionary.Values)
            row.OnBuyButtonClicked += HandleGUIUpgradesBarOnUpgradeButtonClicked;

        // Only the label is written. With the event, the handler subscribed above would set the
        // target of each predictor again.
        bar.SetMultiplier(upgradesMultiplier, dispatchEvent: false);
        ShowMultiplierTab();
        // Writes to the dragons' bar as well, so both bars must be built by now.
        ShowRebornRows();
    }

    private void HandleGUIGameplayBarUpgradesButtonOnClick()
    {
        // Comes before the bar is switched, because state changes that came while it was away have
        // not reached its rows.
        UpdateGUIUpgradesBar();
        ShowRouletteTab();
        gui.ChangeGameplayBarType(GameplayBarTypes.Upgrades, instant: false);
        HideTutorial(TutorialGroups.BossGone, TutorialTypes.UpgradesButton);
        HideTutorial(TutorialGroups.BossDead, TutorialTypes.UpgradesButton);
        HideTutorial(TutorialGroups.UpgradesReminder, TutorialTypes.UpgradesReminder);
        HideTutorial(TutorialGroups.UseTimeRoulette, TutorialTypes.UpgradesButtonForRoulette);
    }

    private void HandleGUIUpgradesBarOnCloseButtonClicked() =>
        gui.ChangeGameplayBarType(GameplayBarTypes.Gameplay, instant: false);

    /// <summary>
    /// Steps from 1 to 10 and back to 1 while actualMegabossLevel is 2; at 3 the steps are 1, 10,
    /// 50, 1. A value outside the cycle also falls back to 1.
    /// </summary>
    private void HandleGUIUpgradesBarOnMultiplierChange()
    {
        var next = upgradesMultiplier switch
        {
            1 => 10,
            10 when actualMegabossLevel >= KingdomOfFiftyLevels => 50,
            _ => 1,
        };
        // The field is not set here: the bar raises OnMultiplierChanged, whose handler stores the
        // number and passes it to the predictors.
        gui.UpgradesBar.SetMultiplier(next, dispatchEvent: true);
    }

    private void HandleGUIUpgradesBarOnMultiplierChanged(int newMultiplier)
    {
        upgradesMultiplier = newMultiplier;
        foreach (var predictor in upgradePredictorsDictionary.Values)
            predictor.SetTargetBuys(newMultiplier, updateState: true);
    }

    private void HandleUpgradePredictorStateChanged(UpgradePredictor predictor)
    {
        // The set is brought up to date before the icon reads its count. Adding or removing twice
        // does no harm, so the same state may be reported again.
        if (predictor.GetIfTargetBuysAreAvailable())
            availableUpgradesHashset.Add(predictor.Type);
        else
            availableUpgradesHashset.Remove(predictor.Type);

        if (UpgradesBarIsShown)
            ShowUpgradeRow(predictor);
        gui.GameplayBar.SetUpgradesIcon(availableUpgradesHashset.Count > 0);
        ShowUpgradesHint();
    }

    private void ShowUpgradesHint() =>
        gui.GameplayBar.SetUpgradesIconEffects(HeroUpgradeIsAvailable && MonstersHaveOutgrownNewHero());

    /// <summary>
    /// Strictly more than two base hits: with a base damage of 5, a health of 10 gives no hint and
    /// 11 does. Once IsPastFirstMegaBossTurn holds, the hint stays off.
    /// </summary>
    private bool MonstersHaveOutgrownNewHero() =>
        !IsPastFirstMegaBossTurn && Balance.GetMonsterHealth(monstersLevel) > 2 * HeroBaseDamage;

    private void RefreshUpgradesBarIfShown()
    {
        if (UpgradesBarIsShown)
            UpdateGUIUpgradesBar();
    }

    private void UpdateGUIUpgradesBar()
    {
        ShowAuraCooldown();
        foreach (var predictor in upgradePredictorsDictionary.Values)
            ShowUpgradeRow(predictor);
        // Arranges once for each time the flag was set; other refreshes leave the rows where they
        // are.
        if (Utils.Change(ref repositionUpgrades, false))
            gui.UpgradesBar.SetUpgradeItemsEnabledAndReposition(upgradeLevelsDictionary);
    }

    private void ShowUpgradeRow(UpgradePredictor predictor)
    {
        var row = gui.UpgradesBar.UpgradeItemsDictionary[predictor.Type];
        row.SetData(
            predictor,
            GetPlayerDamageBonus(predictor.Type),
            player.EquippedSwordData,
            player.SpearModeIsActive,
            player.Damage10XPotionApplied,
            CannonBossFactor
        );
    }

    /// <summary>
    /// Turns the time left into the share charged: with a quarter of the interval left, the dial
    /// gets 0.75. At zero left it gets 1, which also starts the particles.
    /// </summary>
    private void ShowAuraCooldown() =>
        gui.UpgradesBar.SetAuraCooldownValue(1 - auraExplosionInterval / Balance.AuraExplosionInterval);

    /// <summary>
    /// From actualMegabossLevel 2 on, bossLevel no longer matters. Before that it must exceed the
    /// limit; being equal to it is not enough.
    /// </summary>
    private void ShowMultiplierTab() =>
        gui.UpgradesBar.SetMultiplierActive(
            actualMegabossLevel > 1 || bossLevel > Balance.Upgrades10xAvailableAfterBoss
        );

    private void UpgradeRouletteButtonInUpgradesAndDragons()
    {
        if (UpgradesBarIsShown)
            ShowRouletteTab();
    }

    private void ShowRouletteTab() =>
        gui.UpgradesBar.SetRouletteRewardMultiplier(
            timeRouletteUnlocked,
            timeRouletteRewardType,
            timeRouletteEnemyRewardMultiplierExpireDate
        );

    /// <summary>Fills the last row of both bars.</summary>
    private void ShowRebornRows()
    {
        var needed = ghostsAndMegabossesToKillForReborn;
        gui.UpgradesBar.NextWorldItem.SetData(ghostsAndMegabossesKilledSinceLastReborn, needed, IsRebornReady);
        gui.DragonsBar.NextWorldItem.SetData(needed, IsRebornReady, dragonUpgradeTypeToUnlockWithPrestige);
    }
}
