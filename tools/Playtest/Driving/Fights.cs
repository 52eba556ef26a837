namespace Torvel.Driving;

/// <summary>Stages a fight in the real game, with one attack to watch and nothing else in the way.</summary>
public static class Fights
{
    private const int EndlessKills = 1_000_000;
    private const int MostTapsToBoss = 600;
    private const float OpeningFlashSeconds = 1.5f;

    /// <summary>A hero on an endless road, without dragons, and with these powerups alone.</summary>
    public static void Prepare(SaveContainer save, params PowerupTypes[] powerups)
    {
        StartingSaves.Middle(save);
        save.activeObjectiveTargetValue = EndlessKills;
        save.coinGhostNextAppearanceDate = Time.UtcNow.AddYears(1);
        save.upgradeLevelsDictionary[UpgradeTypes.Dragon1] = 1;
        foreach (var powerup in save.powerupManagerDataDictionary.Values)
            powerup.Unlocked = powerups.Contains(powerup.Type);
    }

    public static void AddDragon(SaveContainer save, DragonHelperTypes dragon) =>
        save.upgradeLevelsDictionary[GetUpgradeTypeForHelper(dragon)] = 2;

    /// <summary>The living monsters, from the hero rightwards.</summary>
    public static List<MonsterController> Queue(this GameDriver game)
    {
        List<MonsterController> queue = [];
        foreach (var monster in new MonsterChain(game.Find<PlayerController>().NearestMonster))
            queue.Add(monster);
        return queue;
    }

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
}
