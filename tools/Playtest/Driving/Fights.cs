using System.Reflection;

namespace Torvel.Driving;

/// <summary>Stages a fight in the real game, with one attack to watch and nothing else in the way.</summary>
public static class Fights
{
    private const int EndlessKills = 1_000_000;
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

    /// <summary>Clears the road and lets the boss rush, without the kills and the fanfare that lead up to it.</summary>
    public static BossController RushBoss(this GameDriver game, BigInteger health)
    {
        const BindingFlags Private = BindingFlags.Instance | BindingFlags.NonPublic;
        var gameplay = game.Find<GameplayManager>();
        typeof(GameplayManager).GetMethod("StopSpawningMonsters", Private)!.Invoke(gameplay, null);
        foreach (var monster in game.Queue())
            monster.Hit(
                monster.Health,
                1,
                DamageTypes.OtherDamage,
                critical: false,
                (body, _) => body.Node.Active = false
            );

        var fight = new ObjectiveData(ObjectiveData.Types.KillBoss, health, 0, health);
        typeof(GameplayManager).GetField("activeObjective", Private)!.SetValue(gameplay, fight);
        var boss = gameplay.Node.FindAll<BossController>().Single(one => !one.IsMega);
        boss.InitBoss(1, health, false);
        boss.PrepareToRush(fakeRush: false);
        boss.Rush();
        game.RunUntil(() => boss.Node.X < Screen.Right - 2);
        return boss;
    }
}
