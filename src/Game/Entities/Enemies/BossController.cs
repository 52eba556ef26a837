namespace Torvel;

/// <summary>
/// A boss or mega-boss. It waits beyond the right edge, walks in when launched, and rushes across the field until it
/// escapes at the left edge or falls. One instance is set up again for every fight.
/// </summary>
public sealed partial class BossController : EnemyController
{
    /// <summary>The top speed of a knock-back in boss speeds, and how much longer its recoil takes.</summary>
    public const float BOUNCE_MULTIPLIER_A = 2.25f;

    /// <summary>The sum of a knock-back's speeds over its frames, in boss speeds.</summary>
    public const float BOUNCE_MULTIPLIER_B = 22.5f;

    private const int BossesInFirstAtlas = 30;
    private const int MegaBossPictures = 10;
    private const float WalkInPace = .75f;
    private const float SlowestPace = .1f;
    private const float StunSlowness = 5;

    /// <summary>Half widths of the picture between the screen's edge and a boss that is out of sight.</summary>
    private const float OutOfSight = 1.25f;

    /// <summary>What is left of a knock-back; 0 when none runs.</summary>
    private float bounceBackDistance;
    private float poisonSlowDownPercentage;
    private float dragonSlowDownPercentage;

    /// <summary>
    /// The boss, and whether this was its first escape. It comes in every frame until the handler hides the boss.
    /// </summary>
    public event Action<BossController, bool>? OnRushFinished;

    public bool IsMega { get; private set; }

    public BossStates State { get; private set; }

    /// <summary>What a mega-boss has left, counted by the gameplay controller; 0 for a boss.</summary>
    public int Lives { get; set; }

    public bool AlreadyRushed { get; private set; }

    private float EscapeX => Screen.X - OutOfSight * Sprite.Bounds.Extents.X - Sprite.Bounds.Center.X;

    private float EntryX => Screen.Right + OutOfSight * Sprite.Bounds.Extents.X - Sprite.Bounds.Center.X;

    /// <summary>A new boss below a node. It has no picture until it is set up.</summary>
    public static BossController Build(Node parent, string name = "Boss") =>
        parent.AddChild(name, XBorderFar).Add(new BossController());

    /// <summary>Where the picture of a boss's type is; the screens show it too.</summary>
    public static (SpriteCollection Collection, string Picture) PictureOf(int type, bool mega) =>
        mega
            ? (Root.MegaBossesAtlas, $"megaboss_{(type - 1) % MegaBossPictures + 1:00}")
            : (type <= BossesInFirstAtlas ? Root.BossesAtlas : Root.BossesAtlas2, $"boss_{type:00}");

    public void InitBoss(
        int bossType,
        BigInteger newInitialHealth,
        bool alreadyRushedAtLeastOnce,
        BigInteger? newHealth = null
    )
    {
        IsMega = false;
        Lives = 0;
        SetUp(bossType, newInitialHealth, alreadyRushedAtLeastOnce, newHealth);
    }

    public void InitMegaBoss(
        int megaBossType,
        int newLives,
        BigInteger newInitialHealth,
        bool alreadyRushedAtLeastOnce,
        BigInteger? newHealth = null
    )
    {
        IsMega = true;
        Lives = newLives;
        SetUp(megaBossType, newInitialHealth, alreadyRushedAtLeastOnce, newHealth);
    }

    public override EnemyTypes GetEnemyType() => IsMega ? EnemyTypes.MegaBoss : EnemyTypes.Boss;

    /// <param name="fakeRush">It starts where a rush ends, and so escapes in its first rushing frame.</param>
    public void PrepareToRush(bool fakeRush)
    {
        ClearAilments();
        Enter(BossStates.ReadyToRush);
        Sprite.Node.Active = true;
        Node.LocalX = fakeRush ? EscapeX : EntryX;
        Sound.PlaySound(Sounds.BossAppear, stopSoundGroup: SoundManager.BOSS_SOUNDS);
    }

    public void Rush() => Enter(BossStates.RushingNow);

    public void Hide()
    {
        Enter(BossStates.Hidden);
        Sprite.Node.Active = false;
        Node.LocalX = XBorderFar;
    }

    public void Defeat()
    {
        Enter(BossStates.Defeated);
        Tweens.Kill(Node);
    }

    public void RestoreHealth() => Health = InitialHealth;

    /// <param name="newValue">The share of its speed that a poisoned boss loses.</param>
    public void SetPoisonSlowDownPercantage(float newValue) => poisonSlowDownPercentage = newValue;

    /// <param name="newValue">The share of its speed that the dragons take.</param>
    public void SetDragonSlowDownPercentage(float newValue) => dragonSlowDownPercentage = newValue;

    public void CustomUpdate()
    {
        if (Time.Delta == 0)
            return;

        if (IsStillAlive)
        {
            if (State == BossStates.RushingNow && Node.LocalX <= EscapeX)
                FinishRush();
            else
                Advance();
        }
        SpinStunMarker();
    }

    public void InfrequentUpdate()
    {
        if (!IsStillAlive)
            return;

        MatchWalkToSpeed();
        if (State == BossStates.RushingNow)
            StepPoison();

        // The poison may have killed it.
        if (State == BossStates.RushingNow)
            FireComponent.InfrequentUpdate();
        StepStunAndFreeze();
        HideSpentPoison();
    }

    protected override void OnCreated()
    {
        Node.Tag = Constants.Tags.BOSS;
        BuildBody(boss: true, () => OnHorseContactedWhenDead?.Invoke(this));
        BuildAilments();
    }

    private void SetUp(int type, BigInteger initialHealth, bool alreadyRushed, BigInteger? health)
    {
        ResetBody(XBorderFar, (float)DynamicZDepth.Boss);
        Enter(BossStates.Hidden);
        AlreadyRushed = alreadyRushed;
        InitialHealth = initialHealth;
        Health = health ?? initialHealth;

        var (collection, picture) = PictureOf(type, IsMega);
        Sprite.Set(collection, picture);
        FitToPicture(offsetX: 0);
        ClearAilments();
        ResetStunMarker();
    }

    /// <summary>Hits find it only while it rushes.</summary>
    private void Enter(BossStates state)
    {
        State = state;
        Node.Layer = state == BossStates.RushingNow ? Constants.Layers.ENEMIES : Constants.Layers.DEFAULT;
    }

    private void FinishRush()
    {
        var thisWasFirstRush = !AlreadyRushed;
        Speed = Vector2.Zero;
        AlreadyRushed = true;
        OnRushFinished?.Invoke(this, thisWasFirstRush);
    }

    private void Advance()
    {
        Speed = State switch
        {
            BossStates.ReadyToRush when Node.LocalX > Screen.Right => new(-WalkInPace * Balance.BossSpeed, 0),
            BossStates.RushingNow => new(bounceBackDistance > 0 ? StepKnockBack() : RushSpeed(), StepHop()),
            _ => Vector2.Zero,
        };
        Move(Speed);
    }

    private float RushSpeed()
    {
        if (Frozen)
            return 0;

        var pace = MathF.Max(1 - dragonSlowDownPercentage - (IsPoisoned ? poisonSlowDownPercentage : 0), SlowestPace);
        return pace * (Stunned ? -Balance.BossSpeed / StunSlowness : -Balance.BossSpeed);
    }

    private float StepKnockBack()
    {
        var topSpeed = BOUNCE_MULTIPLIER_A * Balance.BossSpeed;
        var speed = MathF.Min(bounceBackDistance, topSpeed);
        bounceBackDistance -= speed;

        // Near the edge the distance left serves as the speed, so it only creeps on and stays in view.
        var room = Screen.Right - Sprite.Bounds.Right - Node.LocalX;
        return RoadSpeed.ToStep(speed) > room ? Math.Clamp(room, 0, topSpeed) : speed;
    }
}
