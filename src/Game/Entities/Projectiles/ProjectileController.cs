namespace Torvel;

/// <summary>
/// Anything thrown or fired. It deals no damage itself: it reports what it touches, and its end. A launcher sets the
/// kind, places it, subscribes, and only then calls <c>Init</c>. Speeds are world units a second.
/// </summary>
public sealed partial class ProjectileController : Component
{
    /// <summary>Shots below this size would be lost against the scenery without a glow behind them.</summary>
    private const float SmallShot = 0.9f;

    private static readonly Color GlowColor = new(1, 0.97f, 0.85f, 0.7f);

    private Sprite sprite = null!;
    private Sprite glow = null!;
    private HitCircle circleCollider = null!;
    private HitBox boxCollider = null!;
    private ProjectileBody body;

    /// <summary>Null until the first <see cref="SetType"/>.</summary>
    private ProjectileTypes? type;
    private Vector2 targetPosition;
    private bool isFinished;

    /// <summary>The projectile and the enemy's node; no node for a blast.</summary>
    public event Action<ProjectileController, Node?>? OnEnemyContacted;

    /// <summary>
    /// Once for each launch, while the list of projectiles is being stepped: only queue it for the pool.
    /// </summary>
    public event Action<ProjectileController>? OnDestroy;

    public ProjectileTypes Type => type ?? throw new InvalidOperationException("The projectile has no kind yet.");

    /// <summary>The dragon whose plain shot this is.</summary>
    public DragonHelperTypes Caster { get; private set; }

    /// <summary>1 at every launch; a cannonball that has taken in others counts for them all.</summary>
    public int DamageMultiplier { get; set; } = 1;

    /// <summary>The trail that the launcher has hung on it.</summary>
    public ParticlesWrapper? LinkedParticles { get; set; }

    /// <summary>A press on it sets off a bomb.</summary>
    public InvisibleButton? LinkedInvisibleButton
    {
        get;
        set
        {
            field?.OnDown -= HandleInvisibleButtonOnDown;
            field = value;
            field?.OnDown += HandleInvisibleButtonOnDown;
        }
    }

    /// <summary>A new projectile on a node of its own, for the pool.</summary>
    public static ProjectileController Build(GameEngine engine) =>
        new Node(engine, "Projectile") { Layer = Constants.Layers.PROJECTILES }.Add(new ProjectileController());

    /// <summary>Whether a dragon has a plain shot of its own.</summary>
    public static bool HasShot(DragonHelperTypes caster) => ProjectileBody.Of(caster) is not null;

    public void SetType(ProjectileTypes newType)
    {
        Tweens.Kill(sprite);
        sprite.Color = Color.White;
        if (newType == ProjectileTypes.GreyHurricane)
            WhirlUp();
        if (type == newType)
            return;

        type = newType;
        Caster = DragonHelperTypes.Null;
        TakeBody(ProjectileBody.Of(newType));
    }

    public void SetDragonFireballData(Vector2 targetPos, DragonHelperTypes caster)
    {
        targetPosition = targetPos;
        if (Caster == caster)
            return;

        Caster = caster;
        TakeBody(ProjectileBody.Of(caster));
    }

    /// <summary>The picture's bounds round the projectile's place.</summary>
    public Rect GetBounds() => sprite.Bounds;

    protected override void OnCreated()
    {
        glow = Node.AddSprite("softGlow");
        glow.Color = GlowColor;
        sprite = Node.AddChild("Sprite").Add(new Sprite());
        circleCollider = Node.Add(new HitCircle { Enabled = false });
        boxCollider = Node.Add(new HitBox { Enabled = false });
    }

    /// <summary>Without a new body it keeps picture and collider, and flies plainly.</summary>
    private void TakeBody(ProjectileBody? newBody)
    {
        body = newBody.GetValueOrDefault();
        if (newBody is null)
            return;

        sprite.Set(Root.GameplayAtlas, body.Picture);
        sprite.Scale = new Vector2(body.Scale);
        glow.Visible = MathF.Max(sprite.Width, sprite.Height) < SmallShot;
        circleCollider.Radius = body.Radius;
        boxCollider.Size = body.Size;
        circleCollider.Offset = boxCollider.Offset = body.Offset;
        circleCollider.Enabled = body.Radius > 0;
        boxCollider.Enabled = !circleCollider.Enabled;
    }

    /// <summary>The hurricane is three times the size of the dragon that blows it.</summary>
    private void WhirlUp()
    {
        sprite.Node.Scale = new Vector2(0.15f);
        Tweens.Scale(sprite.Node, Vector2.One, 0.7f);
    }

    private void HandleInvisibleButtonOnDown(InvisibleButton target) => fuse = 0;

    private void DispatchOnEnemyContacted(Node? enemy) => OnEnemyContacted?.Invoke(this, enemy);

    private void DispatchOnDestroy()
    {
        if (isFinished)
            return;

        isFinished = true;
        OnDestroy?.Invoke(this);
    }
}
