namespace Torvel.Driving;

/// <summary>Saves that stand just before a boss or after his last hit, and the playing of that fight.</summary>
public static class StartingFights
{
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

    /// <summary>Taps until a boss or mega-boss is in this state, and gives him.</summary>
    public static BossController FightUntil(this GameDriver game, BossStates state)
    {
        var bosses = game.FindAll<BossController>().ToList();
        game.RunUntil(() =>
        {
            game.Tap();
            return bosses.Exists(boss => boss.State == state);
        });
        return bosses.First(boss => boss.State == state);
    }

    /// <summary>Wins the fight and waits for the chest to open.</summary>
    public static void WinChest(this GameDriver game)
    {
        game.FightUntil(BossStates.Defeated);
        var window = game.Find<UIGui>().TopGUIOverlay.BossRewardGetWindow;
        game.RunUntil(() => window.AwaitsTap, seconds: 10);
    }
}
