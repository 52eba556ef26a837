/*
 * Rewrites a loaded save in place, from the version that wrote it to the present layout. The
 * SaveContainer constructor calls Run only if the save names a readable version, after Complete
 * has filled the dictionaries and before KeepInRange limits the values. Steps can therefore index
 * artefacts, tutorials and statistics by key, but may meet values out of range. RunSteps goes
 * through the steps in ascending version order, and a save that qualifies for one also runs the
 * later ones. The methods at the end are helpers for the steps.
 */
namespace Torvel;

/// <summary>Brings a save of an older version up to date. Each step works on what the one before has left.</summary>
internal sealed class SaveMigrations(SaveContainer save, float version)
{
    public static void Run(SaveContainer save, float version) => new SaveMigrations(save, version).RunSteps();

    private void RunSteps()
    {
        UpTo(1.15f, AddChaptersAndRetireFairies);
        UpTo(1.16f, () => save.artefactLevelsDictionary[ArtefactTypes.ExtendedPotionTime] = 0);
        UpTo(1.17f, SwitchNotificationsOnAndReopenLands);

        // The hero level of 0 (up to 1.19) and the surplus mini coins (up to 1.21) fall to the limits of every save.
        UpTo(1.23f, SkipDemoAndCountBosses);
        // Must come before RenewKingdomReward and CountGhosts, which read megaBossLives.
        UpTo(1.24f, CountMegaBossLives);
        UpTo(1.26f, RenewObjectiveAndHorse);
        UpTo(1.28f, AddArtefactTutorialAndReborn);
        UpTo(1.33f, SkipTapTutorialForVeterans);
        UpTo(1.34f, ShortenBossTutorialsAndAddWheel);
        UpTo(1.35f, GiveDragonsTheirOwnBar);
        UpTo(1.36f, TakeArmorOutOfEquipment);
        UpTo(1.37f, RenewBoosterAndHorseBounce);
        UpTo(1.39f, RenewKingdomReward);
        Below(1.5f, RenewArtefacts);
        Below(1.51f, CountGhosts);
        Below(1.53f, RenewSwords);
        Below(1.54f, TieDragonsToWorlds);
    }

    /// <summary>
    /// Inclusive: a save of 1.26 runs the step for 1.26 and skips the one for 1.24.
    /// </summary>
    private void UpTo(float lastVersion, Action step)
    {
        if (Utils.CompareFloatApprox(version, lastVersion, SaveContainer.VersionTolerance) <= 0)
            step();
    }

    /// <summary>
    /// Exclusive: a save of 1.5 skips RenewArtefacts but runs CountGhosts, whose bound is 1.51.
    /// </summary>
    private void Below(float firstVersionWithout, Action step)
    {
        if (Utils.CompareFloatApprox(version, firstVersionWithout, SaveContainer.VersionTolerance) < 0)
            step();
    }

    private void AddChaptersAndRetireFairies()
    {
        FinishIf(
            Reached(TutorialGroups.Stats, TUTORIALS_BY_GROUP[TutorialGroups.Stats].Count),
            TutorialGroups.CloseMap
        );
        // Only raises the chapter: chapter 1 in environment 4 becomes 4, while chapter 6 stays.
        save.chapterLevel = Math.Max(save.chapterLevel, save.environmentLevel);
        save.actualStatsDictionary[StatTypes.FairiesSaved] = 0;
        save.displayedStatsDictionary[StatTypes.FairiesSaved] = 0;
        // Replaces the record, because Complete adds only missing ones and would leave old
        // progress in place.
        save.achievementsDictionary[AchievementTypes.SaveXFairies] = new(
            Balance.StaticAchievementsDataDictionary[AchievementTypes.SaveXFairies]
        );
    }

    private void SwitchNotificationsOnAndReopenLands()
    {
        save.notificationsEnabled = true;
        save.monstersLevel = Utils.Clamp(save.monstersLevel, 1, Balance.MonstersHealthList.Count - 1);
        save.kingdomLandsCleared = false;
    }

    private void SkipDemoAndCountBosses()
    {
        save.demoShown = true;
        // RenewObjectiveAndHorse runs later for the same saves and works out its kill targets from
        // this count.
        save.bossesKilledSinceLastReborn = save.bossLevel;
    }

    private void CountMegaBossLives()
    {
        var lives = GetInitialMegaBossLives(save.megaBossLevel);
        var atMegaBoss =
            save.activeObjectiveType
            is ObjectiveData.Types.KillMonstersToMakeMegaBossAppear
                or ObjectiveData.Types.KillMegaBoss;
        // One life goes for each full interval of bosses passed; the division drops the rest. With
        // an interval of 5, boss level 11 gives 10 / 5 = 2 lives taken, but 9 / 5 = 1 while the
        // mega-boss is still ahead or being fought.
        var livesTaken = (save.bossLevel - 1 - (atMegaBoss ? 1 : 0)) / Balance.MegaBossRushInterval;
        save.megaBossLives = Utils.Clamp(lives - livesTaken, 0, lives);
    }

    private void RenewObjectiveAndHorse()
    {
        if (save.activeObjectiveType == ObjectiveData.Types.KillMonstersToMakeMegaBossAppear)
            SetMonstersToKill(save.bossesKilledSinceLastReborn - 1);
        if (save.activeObjectiveType == ObjectiveData.Types.KillMonstersToMakeBossAppear)
            SetMonstersToKill(save.bossesKilledSinceLastReborn);
        // Without an index of at least 1, KeepIndexesInRange would switch the running speed-up
        // off.
        if (save.horseSpeedUpIsActive)
            save.horseSpeedUpIndex = 1;
        ClampMonstersLevel();
    }

    private void SetMonstersToKill(int bossesKilled)
    {
        var target = Balance.GetMonstersToKillToMakeBossAppear(bossesKilled);
        save.activeObjectiveTargetValue = target;
        // Leaves at least one kill to do: with a target of 10, a count of 15 becomes 9.
        save.activeObjectiveCurrentValue = Utils.Clamp(save.activeObjectiveCurrentValue, 0, target - 1);
    }

    private void AddArtefactTutorialAndReborn()
    {
        FinishArtefactTutorialForOwners();
        var megaBossFell =
            save.activeObjectiveType == ObjectiveData.Types.KillMegaBoss && save.activeObjectiveCurrentValue <= 0;
        if (save.megaBossLevel < Balance.ResetAvailableAfterMegabosses || megaBossFell)
            save.kingdomLandsCleared = false;
    }

    private void SkipTapTutorialForVeterans() =>
        save.tapTutorialShown |=
            save.worldLevel > 1
            || save.megaBossLevel > 1
            || save.bossLevel > 1
            || save.bossAlreadyRushed
            || save.activeObjectiveType == ObjectiveData.Types.KillBoss;

    private void ShortenBossTutorialsAndAddWheel()
    {
        // The step count that these saves know. An index of 4 becomes the present number of steps;
        // a lower one stays, limited later by KeepCollectionsInRange.
        const int formerSteps = 4;
        FinishIf(Reached(TutorialGroups.BossDead, formerSteps), TutorialGroups.BossDead);
        FinishIf(Reached(TutorialGroups.BossGone, formerSteps), TutorialGroups.BossGone);
        save.timeRouletteUnlocked |=
            GetActualMegabossLevel(save.worldLevel, save.megaBossLevel) > 1
            || save.bossLevel > Balance.MegaBossRushInterval;
        FinishIf(save.timeRouletteUnlocked && save.timeRouletteFirstRewardTaken, TutorialGroups.UseTimeRoulette);
    }

    private void GiveDragonsTheirOwnBar()
    {
        save.showDragons = save.showUpgrades;
        // Gives one dragon at level 1, whatever the world; TieDragonsToWorlds runs later for the
        // same saves and deals them out by world.
        ResetDragons(worldLevel: 1);
        save.tutorialIndexesDictionary[TutorialGroups.DragonHelperBuy] = 0;
        if (save.chestsDoubleState == ChestDoubleStates.Blocked)
            save.chestsDoubleState = ChestDoubleStates.NotDoubled;
    }

    private void TakeArmorOutOfEquipment()
    {
        ClampMonstersLevel();
        RemoveEquipment(EquipmentTypes.Armor_DEPRECATED);
        // World 1 wears index 0, world 3 index 2, and worlds beyond the list its last armor.
        save.equippedArmorIndex = Utils.Clamp(save.worldLevel - 1, 0, Root.ArmorDataList.Count - 1);
    }

    private void RenewBoosterAndHorseBounce()
    {
        var weekID = BillingConstants.INAPPS_IDS[BillingConstants.IAPTypes.DmgMultiplierWeek];
        if (
            save.iapDamageBoosterIsActive
            && Root.InAppsDictionary.GetValueOrDefault(weekID) is InAppDamageMultiplierPurchaseData week
        )
            save.iapDamageBoosterMultiplier = week.Multiplier;
        save.artefactLevelsDictionary[ArtefactTypes.HorseBounce] = Math.Clamp(
            save.artefactLevelsDictionary[ArtefactTypes.HorseBounce],
            0,
            1
        );
    }

    private void RenewKingdomReward()
    {
        FinishArtefactTutorialForOwners();
        // Only the presence of the old reward counts; its amount is not carried over.
        if (save.newKingdomSkullsReward_deprecated != null)
            GenerateKingdomReward();
        save.newKingdomSkullsReward_deprecated = null;
        if (save.megaBossLives == 0 && save.megaBossLevel < TOTAL_MEGABOSSES)
            save.kingdomLandsCleared = false;
    }

    /// <summary>
    /// Kingdom 1 takes the reborn reward, any other the travel one. The travel reward is given the
    /// artefact levels, so this must come before RenewArtefacts sets two of them to 0.
    /// </summary>
    private void GenerateKingdomReward()
    {
        if (save.megaBossLevel == 1)
        {
            save.nextKingdomReward.GenerateForReborn(save.worldLevel, save.megaBossLevel, save.potionsAreAvailable);
            return;
        }
        save.nextKingdomReward.GenerateForTravel(
            save.worldLevel,
            save.megaBossLevel,
            Balance.GetMiniCoinsReward(save.monstersLevel),
            save.artefactLevelsDictionary,
            save.potionsAreAvailable
        );
    }

    private void RenewArtefacts()
    {
        FinishIf(Reached(TutorialGroups.FirstArtefactBuy, 1), TutorialGroups.FirstArtefactBuy);
        save.artefactLevelsDictionary[ArtefactTypes.AllDamageBonus] = 0;
        save.artefactLevelsDictionary[ArtefactTypes.HorseBounce] = 0;
    }

    private void CountGhosts()
    {
        var kingdoms = Enumerable.Range(1, TOTAL_MEGABOSSES).Where(kingdom => kingdom <= save.megaBossLevel);
        // The upper bound is exclusive, so this draws from 1 to TOTAL_MEGABOSSES.
        save.previousKingdomLastMegabossType = Chance.Range(1, TOTAL_MEGABOSSES + 1);
        // Earlier kingdoms count with all their lives, the present one with those already lost. If
        // kingdoms 1 to 3 start with 3, 4 and 5 lives and 2 are left in the third, the sum is 3 +
        // 4 + 3 = 10.
        save.ghostsAndMegabossesKilledSinceLastReborn = kingdoms
            .Select(kingdom =>
                GetInitialMegaBossLives(kingdom) - (kingdom == save.megaBossLevel ? save.megaBossLives : 0)
            )
            .Aggregate(0, (sum, lives) => sum + lives);
        if (save.megaBossLevel >= TOTAL_MEGABOSSES)
            save.kingdomLandsCleared = false;
    }

    private void RenewSwords()
    {
        save.bossIngredientGiveIndex = 0;
        RemoveEquipment(EquipmentTypes.Swords);
        // Complete ran before the swords were removed, so this must run again to hand out and
        // equip the start sword.
        save.CompleteEquipment();
    }

    private void TieDragonsToWorlds()
    {
        save.dragon154RewardCollected = 0;
        ResetDragons(save.worldLevel);
    }

    /// <summary>
    /// Leaves one dragon for each world: those of earlier worlds hatched, that of the present one an egg.
    /// </summary>
    private void ResetDragons(int worldLevel)
    {
        save.upgradeLevelsDictionary.RemoveWhere((type, _) => GetIfUpgradeIsHelperDragon(type));
        save.upgradeOffsetsDictionary.RemoveWhere((type, _) => GetIfUpgradeIsHelperDragon(type));
        foreach (var (index, dragon) in Balance.DragonHelpersUnlockList.Take(Math.Max(worldLevel, 1)).Index())
        {
            var upgrade = GetUpgradeTypeForHelper(dragon);
            // In world 3 the first two dragons get level 2 and the third level 1. With fewer
            // dragons than worlds reached, all of them get level 2.
            save.upgradeLevelsDictionary[upgrade] = index + 1 < worldLevel ? 2 : 1;
            save.upgradeOffsetsDictionary[upgrade] = 0;
        }
    }

    private void RemoveEquipment(EquipmentTypes type)
    {
        save.ownedEquipmentDictionary.RemoveWhere((_, item) => item.Data.Type == type);
        // The worn id goes too, as it would name an item no longer owned.
        save.equippedEquipmentIDsDictionary.Remove(type);
    }

    private void ClampMonstersLevel() =>
        save.monstersLevel = Utils.Clamp(save.monstersLevel, 1, Balance.MonstersHealthList.Count);

    private void FinishArtefactTutorialForOwners() =>
        FinishIf(
            save.artefactLevelsDictionary[ArtefactTypes.AutoAttackHelperMultiplier] >= 1,
            TutorialGroups.FirstArtefactBuy
        );

    private bool Reached(TutorialGroups group, int step) => save.tutorialIndexesDictionary[group] >= step;

    /// <summary>
    /// A finished group holds its number of steps, one past the last index. A false condition
    /// leaves the progress as it is.
    /// </summary>
    private void FinishIf(bool condition, TutorialGroups group)
    {
        if (condition)
            save.tutorialIndexesDictionary[group] = TUTORIALS_BY_GROUP[group].Count;
    }
}
