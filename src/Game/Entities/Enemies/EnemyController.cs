namespace Torvel;

/// <summary>
/// What monsters and bosses share: a body with health that hops, recoils, is poisoned, burns and falls. The gameplay
/// controller steps it, and turns its ticks of poison and fire into damage.
/// </summary>
public abstract class EnemyController : Component, IHittable
{
    /// <summary>How much stronger a critical hit shakes and knocks back.</summary>
    protected const float CriticalForce = 1.75f;

    private const float PoisonDepth = -.2f;
    private static readonly Color PoisonTint = new(.75f, 1, .6f, .75f);

    private readonly JumpData jumpData = new();
    private HitBox boxCollider = null!;
    private EnemyHealthBar healthBar = null!;
    private ParticleEmitter poisonParticles = null!;
    private float poisonCountdown;

    /// <summary>The enemy and the damage of the tick.</summary>
    public event Action<IHittable, BigInteger>? OnPoisonTick;

    /// <summary>The enemy and the damage of the tick.</summary>
    public event Action<IHittable, BigInteger>? OnFireTick;

    /// <summary>The health of a full bar.</summary>
    public BigInteger InitialHealth { get; set; }

    public BigInteger Health
    {
        get;
        set
        {
            field = value;
            healthBar.Value = InitialHealth > 0 ? Utils.GetBigIntegerPercentage(InitialHealth, value) : 0;
        }
    }

    public bool IsStillAlive => Health > 0;

    /// <summary>X is a <see cref="RoadSpeed"/>, negative towards the hero; y is this frame's change of height.</summary>
    public Vector2 Speed { get; protected set; }

    public HittableByFire FireComponent { get; private set; } = null!;

    /// <summary>The damage of each poison tick; above 0 the enemy is poisoned.</summary>
    public BigInteger PoisonDamageAbsorbed
    {
        get;
        set
        {
            field = value;
            Sprite.Color = IsPoisoned ? PoisonTint : Color.White;
            if (IsPoisoned)
                StartAtCenter(poisonParticles, PoisonDepth);
            else
                poisonParticles.Emitting = false;
        }
    }

    public bool IsPoisoned => PoisonDamageAbsorbed > 0;

    protected FoeLook Look { get; private set; } = null!;

    protected Sprite Sprite => Look.Sprite;

    protected HitRecoil Recoil { get; private set; } = null!;

    protected EnemyFall Fall { get; private set; } = null!;

    protected bool IsHopping => jumpData.IsValid();

    public abstract EnemyTypes GetEnemyType();

    public Vector3 GetCenterOffset() => new(0, Sprite.Bounds.Center.Y, 0);

    public Vector3 GetCenterPosition() => Node.ToWorld(GetCenterOffset());

    public Vector3 GetSpriteCenterPosition() => Sprite.Node.ToWorld(GetCenterOffset());

    public Node GetSceneObject() => Node;

    public HitBox GetCollider() => boxCollider;

    /// <summary>Lets the falling body start its fall anew from where it is.</summary>
    public IEnumerator<Wait> BounceOffTheHorseCoroutine() => Fall.Bounce();

    protected static void RejectUnknown(DamageTypes damageType)
    {
        if (!Enum.IsDefined(damageType))
            throw new ArgumentOutOfRangeException(nameof(damageType));
    }

    protected static bool MakesHop(DamageTypes damageType) =>
        damageType is DamageTypes.DinoLightning or DamageTypes.SkeletonBomb or DamageTypes.SpikeHurricane;

    protected void BuildBody(bool boss, Action horseContacted)
    {
        Look = new FoeLook(Node, boss);
        boxCollider = Node.Add(new HitBox());
        healthBar = new EnemyHealthBar(Node);
        poisonParticles = Node.AddEmitter("Poison", boss ? EnemyParticles.BossPoison : EnemyParticles.Poison);
        Recoil = new HitRecoil(Sprite.Node);
        Fall = Node.Add(new EnemyFall(Look, boxCollider, horseContacted));
        FireComponent = Node.AddChild("Fire")
            .Add(new HittableByFire(this, boss ? EnemyParticles.BossFire : EnemyParticles.Fire));
        FireComponent.OnHit += HandleOnFireTick;
    }

    /// <summary>Stands the body on the road, upright and at rest, whatever it was doing.</summary>
    protected void ResetBody(float x, float z)
    {
        Fall.Reset();
        Recoil.Complete();
        jumpData.Init();
        Node.LocalPosition = new Vector3(x, GROUND_LOCAL_Y, z);
        Node.LocalRotation = 0;
        Node.Scale = Vector2.One;
        Speed = Vector2.Zero;
        Look.SetPace(0);
        Look.Shadow.Node.Active = true;
        Look.Shadow.Node.LocalY = 0;
    }

    /// <summary>Sizes the collider and the health bar by the picture.</summary>
    /// <param name="offsetX">Where both have their middle.</param>
    /// <param name="pictureScale">The bar keeps the width that it has over the unscaled picture.</param>
    protected void FitToPicture(float offsetX, float pictureScale = 1)
    {
        var frame = Sprite.FullBounds;
        boxCollider.Size = new Vector2(frame.Width / 2, frame.Height);
        boxCollider.Offset = new Vector2(offsetX, frame.Center.Y);
        healthBar.Show(new Vector2(offsetX, Sprite.Bounds.Top), boxCollider.Size.X / pictureScale);
    }

    protected void ClearPoisonAndFire()
    {
        PoisonDamageAbsorbed = 0;
        poisonCountdown = POISON_IMMUNITY_INTERVAL;
        FireComponent.Reset(syncParticles: true);
    }

    /// <summary>The first thing that every death does. The flames go on until the body has left the screen.</summary>
    protected void BeginDeath()
    {
        Recoil.Complete();
        FireComponent.Reset(syncParticles: false);
        healthBar.Hide();
    }

    /// <param name="damageType">One that makes a hop, or hypnosis.</param>
    /// <param name="damageCoefficient">The height for a bomb, which falls off with the distance from the blast.</param>
    /// <param name="lightness">The share of a monster's height that this body reaches.</param>
    protected void JumpHitAnimation(DamageTypes damageType, float damageCoefficient, float lightness = 1)
    {
        var (height, rise, fall) = damageType switch
        {
            DamageTypes.Hypnotize => (2, .025f, .25f),
            DamageTypes.DinoLightning => (Chance.Range(.75f, 1.25f), .01f, .1f),
            DamageTypes.SkeletonBomb => (damageCoefficient, .05f, .25f),
            DamageTypes.SpikeHurricane => (Chance.Range(2.75f, 3.25f), .5f, .5f),
            _ => throw new ArgumentOutOfRangeException(nameof(damageType)),
        };
        jumpData.Init(rise, fall, GROUND_LOCAL_Y, GROUND_LOCAL_Y + height * lightness, Node.LocalY);
    }

    /// <summary>Steps the hop, and returns the change of height that it asks for.</summary>
    protected float StepHop()
    {
        if (!IsHopping)
            return 0;

        jumpData.Update();
        return jumpData.CurrentY - Node.LocalY;
    }

    protected void Move(Vector2 speed)
    {
        if (speed == Vector2.Zero)
            return;

        Node.LocalPosition += new Vector3(RoadSpeed.ToStep(speed.X), speed.Y, 0);
        if (speed.Y != 0)
            Look.Shadow.Node.LocalY = GROUND_LOCAL_Y - Node.LocalY;
    }

    /// <summary>Being pushed back changes nothing.</summary>
    protected void MatchWalkToSpeed()
    {
        if (Speed.X <= 0)
            Look.SetPace(Speed.X < 0 ? 1 : 0);
    }

    protected void StepPoison()
    {
        if (!IsPoisoned)
            return;

        poisonCountdown -= INFREQUENT_UPDATE_STEP;
        if (poisonCountdown > 0)
            return;

        poisonCountdown = POISON_IMMUNITY_INTERVAL;
        OnPoisonTick?.Invoke(this, PoisonDamageAbsorbed);
    }

    protected void HideSpentPoison() => poisonParticles.HideWhenSpent();

    protected void StartAtCenter(ParticleEmitter emitter, float depth) =>
        emitter.RestartAt(GetCenterPosition() + new Vector3(0, 0, depth));

    private void HandleOnFireTick(BigInteger damage)
    {
        if (IsStillAlive)
            OnFireTick?.Invoke(this, damage);
    }
}
