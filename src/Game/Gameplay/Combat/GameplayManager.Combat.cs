namespace Torvel;

// What all attacks share: their wiring, and the search for targets.
public sealed partial class GameplayManager
{
    /// <summary>The world depth of bursts and flares, in front of all figures and shots.</summary>
    private const float EffectDepth = -7;

    private const float ShakeSeconds = 0.4f;

    private readonly AreaCaster miscRaycaster = new(32, "LEnemies");
    private readonly List<MonsterController> targetCandidates = [];

    /// <summary>The hero's front edge while he is at his resting place.</summary>
    private float HomeFrontX => playerDefaultX + player.GetCollisionBounds().Extents.X;

    /// <summary>Dragons leave what is nearer than this to the hero.</summary>
    private float BeyondHeroX => player.GetFirstCollidingPoint().X + PlayerController.MONSTER_APPROACH_DISTANCE;

    /// <summary>Fire and poison leave alone what has barely come into view.</summary>
    private static float WellInViewX => 0.98f * Screen.Right;

    private void WireCombat()
    {
        gui.OnAttackColliderDown += HandleGUIOnAttackColliderDown;
        player.OnAttack += HandlePlayerOnAttack;
        player.AutoAttackHelper.OnAttack += HandlePlayerOnAttack;
        boss.OnHorseContactedWhenDead += HandleBossOnHorseContactedWhenDead;
        megaBoss.OnHorseContactedWhenDead += HandleMegaBossOnHorseContactedWhenDead;
        foreach (var enemy in new[] { boss, megaBoss })
        {
            enemy.OnPoisonTick += HandleHittableOnPoisonTick;
            enemy.OnFireTick += HandleHittableOnFireTick;
        }
        foreach (var dragon in dragonHelpersDictionary.Values)
            dragon.OnShoot += HandleDragonHelperOnShoot;
        WirePowerups();
    }

    private BossController? RushingBossBetween(float left, float right) =>
        RushingBoss is { } rusher && rusher.Node.X > left && rusher.Node.X < right ? rusher : null;

    private BossController? RushingBossWithin(float left, float right) =>
        RushingBoss is { } rusher && rusher.Node.X >= left && rusher.Node.X <= right ? rusher : null;

    /// <summary>Any one of the monsters in view that stand beyond <paramref name="left"/>.</summary>
    private MonsterController? PickMonsterInView(float left = float.NegativeInfinity, bool nearestOnly = false)
    {
        targetCandidates.Clear();
        foreach (var monster in ActiveMonsters)
        {
            if (monster.Node.X >= Screen.Right)
                break;
            if (monster.Node.X > left)
                targetCandidates.Add(monster);
            if (nearestOnly)
                break;
        }
        return targetCandidates.Count > 0 ? targetCandidates.AnyOne() : null;
    }

    /// <summary>A monster may be wider than the reach, so fire and lightning also jump between two in a queue.</summary>
    private static bool JumpsBetween(MonsterController left, MonsterController right, float reach) =>
        RoadSpeed.Compare(right.Node.X - left.Node.X, MathF.Max(reach, left.GetCollider().Size.X)) <= 0;

    private static Vector3 InFront(Vector3 position) => position with { Z = EffectDepth };

    /// <summary>For sounds that come so often that one pitch would drone.</summary>
    private static void PlayVaried(Sounds sound) => Sound.PlaySound(sound, pitch: Chance.Range(0.8f, 1.2f));
}
