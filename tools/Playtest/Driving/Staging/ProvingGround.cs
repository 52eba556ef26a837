namespace Torvel.Driving;

/// <summary>
/// A battlefield without the game's rules, to try enemies and projectiles one by one. It takes the place of the
/// running scene and steps what is put on it, as the gameplay controller does.
/// </summary>
public sealed class ProvingGround : Component, IRoadHero
{
    private const float RootY = 4.1f;

    private readonly List<MonsterController> monsters = [];
    private readonly List<ProjectileController> projectiles = [];

    public GameplayMiniPool Pool { get; private set; } = null!;

    public BossController Boss { get; private set; } = null!;

    /// <summary>The world height of the road.</summary>
    public float Ground => Node.Y + GROUND_LOCAL_Y;

    /// <summary>The front edge of the hero, who is only imagined.</summary>
    public float HeroX { get; set; } = -3;

    public bool IsIdle { get; set; } = true;

    public static ProvingGround In(GameDriver game)
    {
        foreach (var root in game.Engine.Scenes.Roots)
            root.Active = false;
        var node = new Node(game.Engine, "ProvingGround") { LocalY = RootY };
        game.Engine.Scenes.Add(node);
        var ground = node.Add(new ProvingGround());
        game.Step();
        return ground;
    }

    public Vector3 GetFirstCollidingPoint(bool useLocalCoordinates = false) =>
        new(HeroX, useLocalCoordinates ? GROUND_LOCAL_Y : Ground, 0);

    /// <summary>A monster at the end of the queue.</summary>
    /// <param name="x">Where it starts.</param>
    /// <param name="type">Ordinary or strong.</param>
    /// <param name="stepped">Otherwise it stands where it is, as a target.</param>
    public MonsterController Spawn(float x, MonsterTypes type = MonsterTypes.Normal, bool stepped = true)
    {
        var monster = Pool.GetMonsterFromPool();
        monster.Node.SetParent(Node, keepWorld: false);
        monster.Init(x, monsters.Count * .01f, this, type, 1, 1, false, 1, 1, 1, 0);
        monster.Health = monster.InitialHealth = 100;
        if (stepped)
            monsters.Add(monster);
        LinkQueue();
        return monster;
    }

    /// <summary>The boss with 100 health, in its rush.</summary>
    public BossController RushBoss(float x)
    {
        Boss.InitBoss(1, 100, alreadyRushedAtLeastOnce: false);
        Boss.PrepareToRush(fakeRush: false);
        Boss.Rush();
        Boss.Node.LocalX = x;
        return Boss;
    }

    /// <summary>A projectile that goes back to the pool when it ends.</summary>
    public ProjectileController Launch(
        ProjectileTypes type,
        Vector2 from,
        DragonHelperTypes caster = DragonHelperTypes.Null,
        Vector2 target = default
    )
    {
        var projectile = Pool.GetProjectileFromPool();
        projectile.SetType(type);
        projectile.SetDragonFireballData(target, caster);
        projectile.Node.SetParent(Node, keepWorld: false);
        projectile.Node.Position = new Vector3(from, (float)DynamicZDepth.Projectiles);
        projectile.OnDestroy += Retire;
        projectile.Init(Node, this);
        projectiles.Add(projectile);
        return projectile;
    }

    protected override void OnCreated()
    {
        Boss = BossController.Build(Node);
        Pool = GameplayMiniPool.Build(Node);
        Pool.Init(Node, Rect.Around(Vector2.Zero, new Vector2(Screen.Width, BACKGROUND_HEIGHT)));
    }

    protected override void OnStart() => StartRoutine(StepInfrequently());

    protected override void OnUpdate()
    {
        LinkQueue();
        monsters.ForEach(monster => monster.CustomUpdate());
        Boss.CustomUpdate();
        projectiles.ToList().ForEach(projectile => projectile.CustomUpdate());
    }

    private void LinkQueue()
    {
        monsters.RemoveAll(monster => !monster.IsStillAlive);
        foreach (var (place, monster) in monsters.Index())
        {
            monster.ActiveMonsterToTheLeft = monsters.ElementAtOrDefault(place - 1);
            monster.ActiveMonsterToTheRight = monsters.ElementAtOrDefault(place + 1);
        }
    }

    private IEnumerator<Wait> StepInfrequently()
    {
        while (true)
        {
            monsters.ForEach(monster => monster.InfrequentUpdate());
            Boss.InfrequentUpdate();
            projectiles.ToList().ForEach(projectile => projectile.InfrequentUpdate());
            yield return WAIT_FOR_INFREQUENT_UPDATE;
        }
    }

    private void Retire(ProjectileController projectile)
    {
        projectile.OnDestroy -= Retire;
        projectiles.Remove(projectile);
        Pool.ReturnProjectileToPool(projectile);
    }
}
