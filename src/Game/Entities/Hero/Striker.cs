using static Torvel.PlayerController;

namespace Torvel;

/// <summary>What the hero and his ghost sword have in common: reach, critical hits, strike clips and recoil.</summary>
public abstract class Striker : Component
{
    public const float WEAPON_RANGE_DISTANCE = 1.56f;

    private readonly List<Node> enemiesInAttackRangeList = [];
    private readonly CriticalHitRoll criticalHitRoll = new();

    private Animator animator = null!;
    private AnimatorStates animatorState;
    private StrikeRebound rebound = null!;

    /// <summary>Comes with every strike, also with one that reaches nobody.</summary>
    public event OnAttackHandler? OnAttack;

    /// <summary>The first monster ahead. The gameplay controller keeps it up to date.</summary>
    public MonsterController? NearestMonster { get; set; }

    protected HitBox Collider { get; private set; } = null!;

    /// <summary>What is shown between strikes.</summary>
    protected abstract AnimatorStates RestingAnimation { get; }

    private bool IsStriking => animatorState >= AnimatorStates.Kick01;

    /// <summary>The middle of the collider's front edge, on the ground.</summary>
    public Vector3 GetFirstCollidingPoint(bool useLocalCoordinates = false) =>
        (useLocalCoordinates ? Node.LocalPosition : Node.Position) + Collider.Size.X / 2 * Vector3.UnitX;

    /// <summary>The gap between the two colliders; negative once the monster is past the front edge.</summary>
    public float GetDistanceToMonster(MonsterController? monster) =>
        monster == null ? XBorderFar : GapTo(monster.Node, monster.GetCollider());

    /// <summary>Takes over the figure's moving parts and gives it a collider that stands on the ground.</summary>
    protected void Embody(Animator figure, Node container, Vector2 colliderSize)
    {
        animator = figure;
        rebound = new StrikeRebound(container);
        Collider = Node.Add(new HitBox { Size = colliderSize, Offset = new Vector2(0, colliderSize.Y / 2) });
        figure.Node.Add(new AnimatorExtension()).OnAnimationFinished += HandlePlayerAnimatorOnAnimationFinished;
    }

    protected void Strike(Blow blow, BossController boss, BossController megaBoss, bool playCriticalHitSound)
    {
        CollectTargets(blow.WithSpear, boss, megaBoss);
        var critical = enemiesInAttackRangeList.Count > 0 && criticalHitRoll.Next(blow.CriticalChance);
        var damage = critical ? blow.Damage * blow.CriticalMultiplier : blow.Damage;
        SetAnimatorState(AnimatorStates.Kick01 + Chance.Range(0, 3));
        OnAttack?.Invoke(enemiesInAttackRangeList, damage, critical, blow.ByHero);
        Sound.PlaySound(critical && playCriticalHitSound ? Sounds.CriticalHit : Sounds.NormalHit);
    }

    /// <summary>A strike that is playing finishes first.</summary>
    protected void ShowRestingAnimation()
    {
        if (!IsStriking)
            SetAnimatorState(RestingAnimation);
    }

    /// <summary>Leaves a strike and a standstill at their own speed.</summary>
    protected void SetWalkSpeed(float speed)
    {
        if (animatorState == AnimatorStates.Walk)
            animator.Speed = speed;
    }

    protected void Rebound(bool critical) =>
        Rebound(force: critical ? 2 : 1, degrees: Chance.Range(1f, 2f), tiltSeconds: 0.01f);

    protected void Rebound(float force, float degrees, float tiltSeconds) => rebound.Play(force, degrees, tiltSeconds);

    private void CollectTargets(bool withSpear, BossController boss, BossController megaBoss)
    {
        enemiesInAttackRangeList.Clear();
        var reach = WEAPON_RANGE_DISTANCE * (withSpear ? 2 : 1);
        CollectMonster(NearestMonster, reach);
        if (withSpear)
            CollectMonster(NearestMonster?.ActiveMonsterToTheRight, reach);

        var rusher = boss.State == BossStates.RushingNow ? boss : megaBoss;
        if (rusher.State == BossStates.RushingNow && MathF.Abs(GapTo(rusher.Node, rusher.GetCollider())) <= reach)
            enemiesInAttackRangeList.Add(rusher.Node);
    }

    private void CollectMonster(MonsterController? monster, float reach)
    {
        if (monster != null && GetDistanceToMonster(monster) <= reach)
            enemiesInAttackRangeList.Add(monster.Node);
    }

    private float GapTo(Node enemy, HitBox collider) => enemy.X - collider.Size.X / 2 - GetFirstCollidingPoint().X;

    private void SetAnimatorState(AnimatorStates state)
    {
        animatorState = state;
        animator.Speed = state == AnimatorStates.Idle ? 0 : 1;
        animator.Play(
            state switch
            {
                AnimatorStates.Kick01 => "Kick01",
                AnimatorStates.Kick02 => "Kick02",
                AnimatorStates.Kick03 => "Kick03",
                _ => "Walk",
            }
        );
    }

    private void HandlePlayerAnimatorOnAnimationFinished(Animator target, string animationName)
    {
        if (IsStriking)
            SetAnimatorState(RestingAnimation);
    }

    /// <summary>The numbers of one strike, before the critical hit is rolled.</summary>
    protected readonly record struct Blow(
        BigInteger Damage,
        BigInteger CriticalChance,
        BigInteger CriticalMultiplier,
        bool WithSpear,
        bool ByHero
    );
}
