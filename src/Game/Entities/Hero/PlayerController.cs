namespace Torvel;

/// <summary>
/// The hero. While he runs it is the world that moves; his own place changes only when he rides to meet a boss.
/// </summary>
public sealed partial class PlayerController : Striker, IRoadHero
{
    /// <summary>In the unit of <see cref="RoadSpeed"/>; twice as much in rage mode.</summary>
    public const float MAX_SPEED = 8;

    /// <summary>The gap that he keeps to the monster or boss before him.</summary>
    public const float MONSTER_APPROACH_DISTANCE = 0.7f;

    /// <summary>How far the ghost sword floats ahead of the resting hero.</summary>
    private const float GhostSwordLead = 2;

    /// <summary>Times the boss's speed, for riding up to it and for riding home.</summary>
    private const float HurryFactor = 4;

    private const float Gallop = 1;
    private const float FastGallop = 2;

    private HeroLook look = null!;

    /// <summary>The horse's pace for the hero's own way across the screen, apart from the road's.</summary>
    private float ridingPace;

    /// <summary>The list is used again by the next strike: read it during the call.</summary>
    public delegate void OnAttackHandler(
        List<Node> monstersInAttackRangeList,
        BigInteger damage,
        bool critical,
        bool attackPerformedByTorvel
    );

    /// <summary>The world has to move left by <see cref="Speed"/>. Comes also in the frame in which he stops.</summary>
    public event Action? OnWorldTranslate;

    public enum States
    {
        Idle = 0,
        Run = 1,
    }

    public enum AnimatorStates
    {
        Idle = 0,
        Walk = 1,
        Kick01 = 2,
        Kick02 = 3,
        Kick03 = 4,
    }

    public States State { get; private set; }

    public bool IsIdle => State == States.Idle;

    /// <summary>In the unit of <see cref="RoadSpeed"/>.</summary>
    public Vector2 Speed { get; private set; }

    public AutoTapHelper AutoAttackHelper { get; private set; } = null!;

    protected override AnimatorStates RestingAnimation =>
        State == States.Run ? AnimatorStates.Walk : AnimatorStates.Idle;

    public static PlayerController Create(Node parent) =>
        parent.AddChild("Player", y: GROUND_LOCAL_Y, z: (float)DynamicZDepth.Player).Add(new PlayerController());

    public void Init() => AutoAttackHelper.Init();

    public void ChangeState(States newState)
    {
        State = newState;
        Speed = Vector2.Zero;
        ShowRestingAnimation();
    }

    /// <summary>Runs up to the nearest monster and waits before it.</summary>
    public void CustomUpdate(bool rageModeIsActive)
    {
        if (Time.Delta == 0)
            return;

        var distance = GetDistanceToMonster(NearestMonster);
        var roadIsFree = RoadSpeed.Compare(distance, MONSTER_APPROACH_DISTANCE) > 0;
        if (State == States.Run)
        {
            if (roadIsFree)
                Speed = new Vector2(RunningSpeed(distance, rageModeIsActive), 0);
            else
                ChangeState(States.Idle);
            OnWorldTranslate?.Invoke();
        }
        else if (roadIsFree)
        {
            ChangeState(States.Run);
        }

        var runningPace = rageModeIsActive ? FastGallop : Gallop;
        look.SetPace(MathF.Max(State == States.Run ? runningPace : 0, ridingPace));
    }

    /// <summary>One frame of the ride to <paramref name="newX"/>: he hurries, except when a living boss pushes him back.</summary>
    public void LerpLocalPositionTo(float newX, float minX, float maxX, bool targetIsAlive, float playerDefaultX)
    {
        var direction = RoadSpeed.Compare(newX, Node.LocalX);
        if (direction == 0)
        {
            ridingPace = 0;
            SetWalkSpeed(Gallop);
            return;
        }

        var hurries = direction > 0 || !targetIsAlive;
        var stride = RoadSpeed.ToStep(Balance.BossSpeed) * (hurries ? HurryFactor : 1);
        var step = direction * MathF.Min(stride, MathF.Abs(newX - Node.X));
        var from = Node.LocalX;
        Node.LocalX = Utils.Clamp(from + step, minX, maxX);

        var pace = hurries ? FastGallop : Gallop;
        SetWalkSpeed(pace);
        ridingPace = Node.LocalX == from ? 0 : pace;
        PlaceGhostSword(playerDefaultX);
    }

    public void Attack(BossController boss, BossController megaBoss, bool playCriticalHitSound)
    {
        var blow = new Blow(
            GetActualDamage(RolledDamage, includingEquipment: true),
            GetCriticalHitChance(),
            GetCriticalHitMultiplier(),
            SpearModeIsActive,
            ByHero: true
        );
        Strike(blow, boss, megaBoss, playCriticalHitSound);
    }

    /// <summary>The recoil of whoever landed the hit: the hero or the ghost sword.</summary>
    public void EnemyHitRebound(bool critical, bool attackPerformedByTorvel)
    {
        if (attackPerformedByTorvel)
            Rebound(critical);
        else
            AutoAttackHelper.EnemyHitRebound(critical);
    }

    /// <summary>An exaggerated recoil that grows with the index. Nothing calls it.</summary>
    public void DemoRebound(int index)
    {
        var force = 3 + 0.33f * index;
        Rebound(force, degrees: Chance.Range(5f, 6f), tiltSeconds: 0.01f * force);
    }

    /// <summary>Body and helmet together, counted from the ground below him.</summary>
    public Rect GetVisualBounds()
    {
        var (body, helmet) = (look.Body.Bounds, look.Helmet.Bounds);
        return Rect.Between(Vector2.Min(body.Min, helmet.Min), Vector2.Max(body.Max, helmet.Max));
    }

    public Rect GetCollisionBounds() => Collider.WorldBounds;

    protected override void OnCreated()
    {
        look = new HeroLook(Node);
        Embody(look.Animator, look.Container, HeroLook.ColliderSize);
        AutoAttackHelper = Node.AddChild("GhostSword", GhostSwordLead, z: -1).Add(new AutoTapHelper());
    }

    /// <summary>Full speed, but the last step lands exactly on the gap that he keeps.</summary>
    private static float RunningSpeed(float distance, bool rageModeIsActive)
    {
        var speed = rageModeIsActive ? 2 * MAX_SPEED : MAX_SPEED;
        var overshoots = RoadSpeed.Compare(distance - RoadSpeed.ToStep(speed), MONSTER_APPROACH_DISTANCE) < 0;
        return overshoots ? RoadSpeed.FromStep(distance - MONSTER_APPROACH_DISTANCE) : speed;
    }

    /// <summary>The ghost sword slides onto the hero as he advances.</summary>
    private void PlaceGhostSword(float playerDefaultX)
    {
        var advance = (Node.X - playerDefaultX) / (Screen.Right * 0.25f - playerDefaultX);
        AutoAttackHelper.Node.LocalX = Math.Clamp((1 - advance) * GhostSwordLead, 0, GhostSwordLead);
    }
}
