namespace Torvel.Driving;

/// <summary>Plays a fight up to the moment of interest, and tells what is on the field.</summary>
public static class FightMoves
{
    private const int MostTapsToBoss = 600;
    private const float OpeningFlashSeconds = 1.5f;

    /// <summary>The living monsters, from the hero rightwards.</summary>
    public static List<MonsterController> Queue(this GameDriver game)
    {
        List<MonsterController> queue = [];
        foreach (var monster in new MonsterChain(game.Find<PlayerController>().NearestMonster))
            queue.Add(monster);
        return queue;
    }

    public static int InFlight(this GameDriver game, ProjectileTypes type) =>
        game.FindAll<ProjectileController>().Count(shot => shot.IsOn && shot.Type == type);

    public static void RideUpToMonsters(this GameDriver game)
    {
        var hero = game.Find<PlayerController>();
        game.Run(OpeningFlashSeconds);
        game.RunUntil(() => hero.State == PlayerController.States.Idle);
    }

    public static CooldownButton ButtonOf(this GameDriver game, PowerupTypes powerup) =>
        game.Find<UIGui>().GameplayBar.PowerupButtonsDictionary[powerup];

    /// <summary>Runs up to the frame in which the dragon attacks.</summary>
    public static void AwaitAttack(this GameDriver game, DragonHelperTypes type)
    {
        var dragon = game.Find<GameplayManager>()
            .Node.FindAll<DragonHelperController>()
            .Single(one => one.DragonType == type);
        var attacked = false;
        dragon.OnShoot += _ => attacked = true;
        game.RunUntil(() => attacked);
    }

    /// <summary>Starts anew one kill before a boss of this health, and fights on until he is in view.</summary>
    public static BossController RushBoss(this GameDriver game, BigInteger health)
    {
        game.Restart(prepare: save =>
        {
            save.activeObjectiveTargetValue = save.activeObjectiveCurrentValue + 1;
            save.bossInitialHealth = save.bossHealth = health;
        });
        var boss = game.Find<GameplayManager>().Node.FindAll<BossController>().Single(one => !one.IsMega);
        for (var taps = 0; taps < MostTapsToBoss && game.Queue() is [var nearest, ..]; taps++)
        {
            nearest.Health = 1;
            game.Tap();
        }
        game.RunUntil(() => boss.State == BossStates.RushingNow && boss.Node.X < Screen.Right - 2);
        return boss;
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
