namespace Torvel.Playtest;

/// <summary>
/// More than the game ever has at once, and without end: a boss among a full queue of monsters, against twenty dragons,
/// every powerup, every artefact and ten taps a second.
/// </summary>
internal sealed class HeavyFight
{
    private const int Monsters = 15;

    /// <summary>So narrow that all fit on the screen.</summary>
    private const float MonsterWidth = 0.5f;
    private const int FramesBetweenTaps = 6;
    private const int FramesBetweenPowerups = 120;

    /// <summary>Those that add to the fight without taking a powerup's place.</summary>
    private static readonly PotionTypes[] Potions =
    [
        PotionTypes.DragonHelperUpgrade,
        PotionTypes.RandomPoisonDropsAfterTapsFor3Minutes,
        PotionTypes.SuperTapDamageAfterTapsFor1Minute,
        PotionTypes.CriticalChance50For30Sec,
        PotionTypes.BounceBackBossFor1Minute,
    ];

    private readonly GameDriver game;
    private readonly BossController boss;

    /// <summary>Takes a game that was started from <see cref="Prepare"/>.</summary>
    public HeavyFight(GameDriver game)
    {
        this.game = game;
        boss = game.FindAll<BossController>().Single(one => !one.IsMega);

        // The one more is the kill that brings the boss.
        game.RunUntil(() =>
        {
            Heal();
            CrowdTogether();
            return MonstersOnRoad > Monsters;
        });
        game.Queue()[0].Health = 1;
        game.FightUntil(BossStates.ReadyToRush);
        boss.Rush();
    }

    public int MonstersOnRoad => game.Queue().Count;

    public int Projectiles => game.Find<GameplayManager>().FieldedEntities.OfType<ProjectileController>().Count();

    public static void Prepare(SaveContainer save)
    {
        StartingSaves.Late(save);
        save.activeObjectiveTargetValue = 1;
        save.monstersLevel += 200;
        save.autoTapHelperExpireDate = Time.UtcNow.AddYears(1);
        save.artefactLevelsDictionary.ChangeValues((type, _) => Root.ArtefactsDataDictionary[type].TotalLevels);
        foreach (var potion in Potions)
            save.potionTimeoutsDictionary[potion] = (int)TimeSpan.SecondsPerDay;
    }

    /// <summary>Comes before each step, which takes the touches. Nobody falls, and the boss never gets away.</summary>
    public void KeepUp()
    {
        Heal();
        if (boss.Node.X < 0)
            boss.Node.X = Screen.Right;

        if (Time.Frame % FramesBetweenTaps == 0)
            game.QueueTap();
        if (Time.Frame % FramesBetweenPowerups != 0)
            return;

        game.Clock.Advance(TimeSpan.FromMinutes(1));
        foreach (var button in game.FindAll<CooldownButton>().Where(button => button.IsOn))
            game.Press(button);
    }

    private void Heal()
    {
        foreach (var enemy in game.Queue().Append<EnemyController>(boss))
            enemy.Health = enemy.InitialHealth;
    }

    private void CrowdTogether()
    {
        foreach (var body in game.Queue().Select(monster => monster.GetCollider()))
            body.Size = body.Size with { X = MonsterWidth };
    }
}
