namespace Torvel.Driving;

/// <summary>Saves from along the road, each as a change to that of a new game.</summary>
public static class StartingSaves
{
    public static IReadOnlyList<(string Name, Action<SaveContainer> Prepare)> All { get; } =
    [("new", _ => { }), ("middle", Middle), ("late", Late)];

    /// <summary>The fifth kingdom of the first world, with every powerup and every feature open.</summary>
    public static void Middle(SaveContainer save) => Advance(save, world: 1, kingdom: 5, bosses: 110);

    /// <summary>The last world, with all dragons, and with levels that are a match for its bosses.</summary>
    public static void Late(SaveContainer save)
    {
        // Before armor, dragons and powerups, who do most of the work.
        const int StrikesPerBoss = 100;

        Outmatched(save);
        var kingdomsBehind = GetActualMegabossLevel(save.worldLevel, save.megaBossLevel) - 1;
        var kingdomFactor = MathF.Pow(Balance.NextKingdomBossesHealthCoefficient, kingdomsBehind);
        var bossHealth = HealthRules.OfBoss(Balance, save.monstersLevel, save.bossLevel, hardening: 0, kingdomFactor);
        WinAllPowerups(save, bossHealth);
        RaiseHero(save, level: Balance.TorvelDamageList.Count(damage => damage * StrikesPerBoss <= bossHealth));
    }

    /// <summary>The same place with the levels of the first world: foes stand long, and no boss falls.</summary>
    public static void Outmatched(SaveContainer save) =>
        Advance(save, world: Root.ArmorDataList.Count, kingdom: 6, bosses: 140);

    /// <summary>A player who has nothing left to learn.</summary>
    public static void SeenAllTutorials(SaveContainer save)
    {
        FinishTutorialGroups(save);
        save.introShown = save.tapTutorialShown = save.multitouchTutorialShown = save.bossIllbebackShown = true;
    }

    /// <summary>The level is the last one collected, from 0.</summary>
    public static void SetAchievement(
        this SaveContainer save,
        AchievementTypes type,
        BigInteger value,
        int level = -1
    ) =>
        save.achievementsDictionary[type] = new DynamicAchievementData(
            Balance.StaticAchievementsDataDictionary[type],
            value,
            level,
            rewardTaken: true,
            SaveContainer.LongAgo
        );

    /// <summary>Only the lessons that stop the game; the hints and the first start's other effects stay.</summary>
    public static void FinishTutorialGroups(SaveContainer save) =>
        save.tutorialIndexesDictionary.ChangeValues((group, _) => TUTORIALS_BY_GROUP[group].Count);

    private static void Advance(SaveContainer save, int world, int kingdom, int bosses)
    {
        SeenAllTutorials(save);
        OpenEverything(save);
        (save.worldLevel, save.equippedArmorIndex, save.megaBossLevel) = (world, world - 1, kingdom);
        save.megaBossLives = GetInitialMegaBossLives(kingdom);
        save.bossesKilledSinceLastReborn = bosses;
        (save.bossLevel, save.monstersLevel) = (3, bosses + 1);
        WinAllPowerups(save, bossHealth: 100 * Balance.GetMonsterHealth(save.monstersLevel));
        save.activeObjectiveTargetValue = Balance.GetMonstersToKillToMakeBossAppear(bosses);

        // A boss pays for about two levels of the hero.
        RaiseHero(save, level: 2 * bosses + 5);
        (save.diamonds, save.skulls) = (500, 40 * world);
        foreach (var dragon in Balance.DragonHelpersUnlockList.Take(world))
            save.upgradeLevelsDictionary[GetUpgradeTypeForHelper(dragon)] = 2;
    }

    /// <summary>He has the coins for about ten more levels.</summary>
    private static void RaiseHero(SaveContainer save, int level)
    {
        save.upgradeLevelsDictionary[UpgradeTypes.Hero] = save.maxHeroLevelInAllKingdoms = level;
        save.coins = 20 * Balance.TorvelUpgradeCostList[level - 5];
    }

    /// <summary>Each is about as strong as such a boss would have given it, and has just reloaded.</summary>
    private static void WinAllPowerups(SaveContainer save, BigInteger bossHealth)
    {
        foreach (var powerup in save.powerupManagerDataDictionary.Values)
            (powerup.Unlocked, powerup.State, powerup.AvailableDate) = (
                true,
                PowerupManager.PowerupStates.Reloading,
                Time.UtcNow
            );

        foreach (var (type, offset) in Balance.UpgradeStartOffsets)
        {
            var level = Math.Max(0, Balance.GetDamageList(type).Count(damage => damage <= bossHealth) + offset);
            (save.upgradeLevelsDictionary[type], save.upgradeOffsetsDictionary[type]) = (level + 1, level);
        }
    }

    private static void OpenEverything(SaveContainer save)
    {
        save.showUpgrades = save.showAchievements = save.showDragons = true;
        save.equipmentIsAvailable = save.equipmentRingsAvailable = true;
        save.potionsAreAvailable = save.enablePotionsRoulette = true;
        save.horseUnlocked = save.timeRouletteUnlocked = true;
        save.ingredientAmountsDictionary.ChangeValues((_, _) => 5);
    }
}
