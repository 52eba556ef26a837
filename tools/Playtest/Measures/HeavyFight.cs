namespace Torvel.Playtest;

/// <summary>
/// More than the game ever has at once, and without end: a boss among a full queue of monsters, against twenty dragons,
/// every powerup, every artefact and ten taps a second.
/// </summary>
internal sealed class HeavyFight
{
    private const int Monsters = 15;
    private const int Projectiles = 45;

    /// <summary>So narrow that all fit on the screen.</summary>
    private const float MonsterWidth = 0.65f;
    private const int FramesBetweenTaps = 6;
    private const int FramesBetweenPowerups = 120;

    /// <summary>Those that add to the fight without taking a powerup's place.</summary>
    private static readonly PotionTypes[] Potions =
    [
        PotionTypes.DragonHelperUpgrade,
        PotionTypes.RandomPoisonDropsAfterTapsFor3Minutes,
        PotionTypes.SuperTapDamageAfterTapsFor1Minute,
        PotionTypes.BounceBackBossFor1Minute,
    ];

    private readonly GameDriver game;
    private readonly GameplayManager gameplay;
    private readonly BossController boss;

    /// <summary>Takes a game that was started from <see cref="Prepare"/>.</summary>
    public HeavyFight(GameDriver game)
    {
        this.game = game;
        boss = game.FindAll<BossController>().Single(one => !one.IsMega);
        gameplay = game.Find<GameplayManager>();
        game.Queue()[0].Health = 1;
        game.FightUntil(BossStates.ReadyToRush);
        boss.Rush();
    }

    public int MonstersOnRoad => game.Queue().Count;

    public int ProjectilesInFlight => gameplay.FieldedEntities.OfType<ProjectileController>().Count();

    public static void Prepare(SaveContainer save)
    {
        StartingSaves.Outmatched(save);
        save.activeObjectiveTargetValue = 1;
        save.monstersLevel += 200;
        save.autoTapHelperExpireDate = Time.UtcNow.AddYears(1);
        save.artefactLevelsDictionary.ChangeValues((type, _) => Root.ArtefactsDataDictionary[type].TotalLevels);
        foreach (var potion in Potions)
            save.potionTimeoutsDictionary[potion] = (int)TimeSpan.SecondsPerDay;
    }

    /// <summary>Comes before each step, which takes the touches.</summary>
    public void KeepUp()
    {
        KeepEnemiesComing();
        if (ProjectilesInFlight < Projectiles)
            gameplay.DropPoison(normalDrop: true);

        if (Time.Frame % FramesBetweenTaps == 0)
            game.QueueTap();
        if (Time.Frame % FramesBetweenPowerups != 0)
            return;

        game.Clock.Advance(TimeSpan.FromMinutes(1));
        foreach (var button in game.FindAll<CooldownButton>().Where(button => button.IsOn))
            game.Press(button);
    }

    private void KeepEnemiesComing()
    {
        boss.RestoreHealth();
        boss.Node.X = 0;
        if (MonstersOnRoad < Monsters)
            gameplay.SpawnMonster(XBorderNear);
        foreach (var monster in game.Queue())
        {
            monster.Health = monster.InitialHealth;
            monster.GetCollider().Size = monster.GetCollider().Size with { X = MonsterWidth };
        }
    }
}
