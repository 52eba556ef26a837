namespace Torvel.Driving;

/// <summary>Saves that stage a fight: one attack to watch and nothing else in the way, or a boss just ahead.</summary>
public static class Fights
{
    private const int EndlessKills = 1_000_000;

    /// <summary>More health than any staged fight takes away.</summary>
    public static readonly BigInteger Tough = BigInteger.Pow(10, 30);

    /// <summary>A hero on an endless road, without dragons, and with these powerups alone.</summary>
    public static void Prepare(SaveContainer save, params PowerupTypes[] powerups)
    {
        StartingSaves.Middle(save);
        save.activeObjectiveTargetValue = EndlessKills;
        save.coinGhostNextAppearanceDate = Time.UtcNow.AddSeconds(Balance.CoinGhostMaxAppearInterval);
        save.upgradeLevelsDictionary[UpgradeTypes.Dragon1] = 1;
        foreach (var powerup in save.powerupManagerDataDictionary.Values)
            powerup.Unlocked = powerups.Contains(powerup.Type);
    }

    /// <summary>A knight in steel with every powerup, and with dragons whose attacks leave the field in sight.</summary>
    public static void Knight(SaveContainer save, int scenery)
    {
        const int SteelWorld = 6;
        Prepare(save, [.. POWERUP_TYPES]);
        (save.worldLevel, save.equippedArmorIndex, save.environmentLevel) = (SteelWorld, SteelWorld - 1, scenery);
        save.upgradeLevelsDictionary[UpgradeTypes.Hero] -= 45;
        foreach (var place in (int[])[0, 1, 3])
            AddDragon(save, Balance.DragonHelpersUnlockList[place]);
    }

    public static void AddDragon(SaveContainer save, DragonHelperTypes dragon) =>
        save.upgradeLevelsDictionary[GetUpgradeTypeForHelper(dragon)] = 2;

    /// <summary>A player who knows the game is one kill away from this boss, who falls to one blow.</summary>
    public static void BeforeBoss(SaveContainer save, int bossLevel, int kingdom = 1)
    {
        StartingSaves.SeenAllTutorials(save);
        save.showUpgrades = save.showDragons = true;
        (save.megaBossLevel, save.megaBossLives) = (kingdom, GetInitialMegaBossLives(kingdom));
        (save.bossLevel, save.monstersLevel, save.bossesKilledSinceLastReborn) = (bossLevel, bossLevel, bossLevel - 1);
        save.upgradeLevelsDictionary[UpgradeTypes.Hero] = 200;
        save.useDefaultBossAndMegabossData = false;
        save.bossInitialHealth = save.bossHealth = save.megaBossInitialHealth = save.megaBossHealth = 100;
        save.activeObjectiveTargetValue = 1;
    }

    /// <summary>The same for the mega-boss, who is a ghost while he has more than one life.</summary>
    public static void BeforeMegaBoss(SaveContainer save, int lives, int kingdom = 1)
    {
        var turn = GetInitialMegaBossLives(kingdom) - lives + 1;
        BeforeBoss(save, turn * Balance.MegaBossRushInterval + 1, kingdom);
        save.megaBossLives = lives;
        save.activeObjectiveType = ObjectiveData.Types.KillMonstersToMakeMegaBossAppear;
    }
}
