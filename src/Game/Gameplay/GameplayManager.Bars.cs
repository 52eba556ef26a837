/*
 * Pushes the manager's state into the top bar and the gameplay bar. Data goes one way, from fields
 * and helper objects through the setters of the two bars, and the methods here assign no field of
 * the manager. The two Fill methods set a whole bar at once. The small Show methods each push one
 * piece, so a feature whose state has changed can refresh that piece alone. The bars are handed
 * values, so a changed field stays unseen until its method runs again.
 */
namespace Torvel;

// What the top bar and the gameplay bar show of the game's state. Each feature wires its own buttons.
public sealed partial class GameplayManager
{
    /// <summary>
    /// The setters that take a forced or initial flag get it here, because the bar has no earlier
    /// state to compare with; later refreshes such as ShowActivePotions pass false instead.
    /// </summary>
    private void FillTopBar()
    {
        var bar = gui.TopBar;
        bar.SetMiniCoinsData(miniCoins);
        ShowMiniCoinsReward();
        bar.SetCoinsData(Root.WrapBigInteger(coins));
        bar.SetDiamondData(Root.WrapBigInteger(diamonds));
        bar.SetTreasuresData(treasures.ToString(), chestExchangeAlreadyMade, GetMinimumTreasuresToConvert());
        // Both limits are inclusive. With a minimum of 10 and a maximum of 50, a count of 10 can
        // already be exchanged, and 50 counts as full.
        bar.SetTreasuresMode(horseUnlocked, treasures >= maxTreasures, treasures >= GetMinimumTreasuresToConvert());
        bar.SetCooldownsRefillButtonActive(false, forceSet: true);
        bar.SetMapExclamation(IsRebornReady);
        bar.SetActivePotionScrollActive(false, initialCall: true);
        ShowTapsPerSecond();
        ShowShortMegaRewardBoost();
        ShowRageMode();
        bar.SetAchievementsEnabled(showAchievements);
        ShowAchievementsMark();
    }

    private void FillGameplayBar()
    {
        var bar = gui.GameplayBar;
        // The second argument stays true until the player has opened the section after its unlock;
        // ShowPotionsButton follows the same rule.
        bar.SetEquipmentEnabled(equipmentIsAvailable, !openedEquipmentSectionAfterUnlock);
        ShowPotionsButton();
        ShowPotionResearchProgress();
        bar.SetUpgradesEnabled(showUpgrades);
        bar.SetUpgradesExclamation(IsRebornReady);
        bar.SetDragonsEnabled(showDragons);
        bar.SetInAppsEnabled(showAchievements);
        bar.SetCannonToBossDamageMultiplier(CannonBossFactor);
        ShowGhostSwordButton();
        bar.InitPowerupButtons(powerupManager.GetUnlockedPowerupsList());
        bar.SetArtefactsEnabled(IsPastFirstMegaBossTurn);
        bar.SetArtefactsFlareAndExclamation(ShowArtefactsExclamation);
        // The hint needs both conditions: it goes once the tap tutorial has been shown, and also
        // once the first boss is past.
        bar.SetTapTutorialEnabled(!tapTutorialIsShown && IsAtFirstBoss, force: true);
        bar.SetInAppsExclamation(Root.Dov.SpecialOffersList.Count > 0);
        ShowMonstersLeftForDragon();
        ShowNextPowerup(initialCall: true);
    }

    /// <summary>
    /// Shows the way to the next boss while monsters are still to be killed. During a boss fight it
    /// returns without touching the bar, so it is harmless to call then.
    /// </summary>
    private void ShowMonstersObjective(bool useAnimation)
    {
        if (activeObjective.IsBossFight)
            return;

        var bar = gui.TopBar;
        var isMega = activeObjective.Type == ObjectiveData.Types.KillMonstersToMakeMegaBossAppear;
        var coming = isMega ? megaBoss : boss;
        // The kill count appears in one case alone: the first ordinary boss is ahead and has not
        // rushed yet. Once it has rushed, or for a later boss or a mega boss, the name of the
        // coming boss takes the place of the count.
        if (isMega || !IsAtFirstBoss || boss.AlreadyRushed)
        {
            bar.SwitchObjectiveElementsLayout(true, isMega ? BossNumberModes.MegaBoss : BossNumberModes.Boss, 1);
            bar.SetObjectiveString(GetBossName(isMega));
        }
        else
        {
            bar.SwitchObjectiveElementsLayout(false, BossNumberModes.Hidden, 0);
            ShowKillCount();
        }
        bar.SetObjectiveCooldownValue(activeObjective.GetProgressPercentage());
        // The bar shows the coming boss's own health, so megaBoss or boss must already be set up
        // for the next fight when this runs.
        ShowBossHealth(coming.Health, coming.InitialHealth);
        ShowBossCarousel(isMega, useAnimation);
    }

    /// <summary>
    /// Mind the order: the percentage takes the initial health first, while the text puts the
    /// current health first, as in "250 / 1000".
    /// </summary>
    private void ShowBossHealth(BigInteger health, BigInteger initialHealth) =>
        gui.TopBar.SetBossHealthBarValue(
            Utils.GetBigIntegerPercentage(initialHealth, health),
            $"{Root.WrapBigInteger(health)} / {Root.WrapBigInteger(initialHealth)}"
        );

    /// <summary>
    /// The counters hold finished kills, so one is added to number the boss to come: after 4 kills
    /// the carousel gets 5. The two type lookups are passed as methods, which lets the carousel ask
    /// for the type of other bosses than the current one.
    /// </summary>
    private void ShowBossCarousel(bool isMega, bool useAnimation) =>
        gui.TopBar.SetBossCarousel(
            bossLevel,
            (isMega ? ghostsAndMegabossesKilledSinceLastReborn : bossesKilledSinceLastReborn) + 1,
            GetBossTypeByLevel,
            megaBossLevel,
            megaBoss.Lives,
            GetMegaBossTypeByLives,
            useAnimation,
            previousKingdomLastMegabossType
        );

    private void ShowChapterName(EnvironmentChange change)
    {
        var (level, title) = GetChapterTitle(change);
        gui.TopBar.ShowChapterName(level, title);
    }

    /// <summary>
    /// A mega boss has no chapter of its own, so it gets the arena's number and a fixed title.
    /// Other changes use the current environment, chapter number and chapter name.
    /// </summary>
    private (int EnvironmentLevel, string Title) GetChapterTitle(EnvironmentChange change) =>
        change == EnvironmentChange.MegaBoss
            ? (Background.Arena, Entries.MegaBossChapter.Text())
            : (environmentLevel, Entries.ChapterX.Text(chapterLevel, currentChapterName.GetName()));

    /// <summary>
    /// The cast drops the fraction and does not round: an average of 7.9 is shown as 7.
    /// </summary>
    private void ShowTapsPerSecond() =>
        gui.TopBar.SetTapsPerSecond((int)tapsPerSecondAverage, tapsPerSecondDamageMultiplier);

    private void ShowCooldownsRefillCost() => gui.TopBar.SetCooldownsRefillCost(cooldownsRefillCost);

    private void ShowRageMode() =>
        gui.TopBar.SetRageMode(rageMode.IsOnOffer, videoAdsAvailable, rageMode.IsActive, rageMode.TimeLeft);

    private void ShowShortMegaRewardBoost() =>
        gui.TopBar.SetShortMegaRewardBoostMode(
            shortMegaRewardBoost.IsOnOffer,
            videoAdsAvailable,
            shortMegaRewardBoost.EnemyRewardMultiplier,
            shortMegaRewardBoost.ExpireDate
        );

    /// <summary>
    /// The scroll is updated first and hidden only when the list is empty. While a new potion is
    /// being created it stays, even with nothing in it.
    /// </summary>
    private void ShowActivePotions()
    {
        gui.TopBar.UpdateActivePotionScroll(ActivePotionsList, potionTimeoutsDictionary);
        if (ActivePotionsList.Count == 0 && !NewPotionIsBeingCreated)
            gui.TopBar.SetActivePotionScrollActive(false, initialCall: false);
    }

    private void ShowGhostSwordButton() =>
        gui.GameplayBar.SetAutoTapButtonData(
            ArtefactLevel(ArtefactTypes.AutoAttackHelperMultiplier),
            autoTapHelperExpireDate,
            videoAdsAvailable
        );

    private void ShowPotionsButton() =>
        gui.GameplayBar.SetPotionsEnabled(
            potionsAreAvailable,
            GetIfNewPotionIsReadyForResearch() || newPotionsArrivedAndUnchecked,
            !openedPotionSectionAfterUnlock
        );

    private void ShowPotionResearchProgress() =>
        gui.GameplayBar.SetPotionsResearchProgress(potionResearchStarted, potionResearchCompleteDate, potionsUnlocked);

    /// <summary>
    /// The count of bosses to go is worked out from bossLevel, so call this after that level has
    /// changed, not before.
    /// </summary>
    private void ShowNextPowerup(bool initialCall)
    {
        var (powerup, bossesToGo) = GetNextPowerup(bossLevel);
        gui.GameplayBar.SetNextPowerupData(powerup, bossesToGo, initialCall);
    }

    private void ShowMiniCoinsReward() =>
        gui.TopBar.SetMiniCoinsRewardData(Root.WrapBigInteger(miniCoinsReward), totalRewardMultiplier);

    private void ShowKillCount() =>
        gui.TopBar.SetObjectiveString(
            Entries.KillMonsters.Text(activeObjective.CurrentValue, activeObjective.TargetValue)
        );
}
