/*
 * Lends out monsters, projectiles, skull spikes, invisible buttons and particle trails, and takes
 * them back for reuse. Build puts the component on a new child node; Init must follow before the
 * first Get or Return, because the pools are null until then. Plain objects pass straight through
 * an MBPool, whereas trails pass through a TrailPool, which restarts the emitter on the way out
 * and can delay the way back.
 */
namespace Torvel;

/// <summary>
/// Keeps all that comes and goes on the battlefield, so that nothing is created while the game runs. It belongs on a
/// child of the gameplay controller's node. The pools grow when they run out.
/// </summary>
public sealed partial class GameplayMiniPool : Component
{
    private MBPool<MonsterController> monstersPool = null!;
    private MBPool<ProjectileController> projectilesPool = null!;
    private MBPool<AnimatorWrapper> skullSpikesPool = null!;
    private MBPool<InvisibleButton> invisibleButtonsPool = null!;
    private TrailPool fuseTrails = null!;
    private TrailPool asteroidTrails = null!;
    private TrailPool hurricaneTrails = null!;

    public static GameplayMiniPool Build(Node root) => root.AddChild("MiniPool").Add(new GameplayMiniPool());

    public void Init(IGameplayManager gameplay) => Init(gameplay.GetRootNode(), gameplay.GetActionAreaBounds());

    /// <summary>Once, when the battlefield's node stands in its place.</summary>
    public void Init(Node root, Rect actionArea)
    {
        // A factory runs when its pool needs another object. The capacities are only starting
        // sizes: a 46th projectile in use at once has to be built during play.
        monstersPool = new(Node, () => MonsterController.Build(Engine), initialCapacity: 15);
        projectilesPool = new(Node, () => ProjectileController.Build(Engine), initialCapacity: 45);
        skullSpikesPool = new(Node, BuildSkullSpikes, initialCapacity: 5);
        invisibleButtonsPool = new(Node, BuildInvisibleButton, initialCapacity: 1);
        fuseTrails = new(Node, ProjectileParticles.Fuse);
        asteroidTrails = new(Node, ProjectileParticles.Asteroid);
        hurricaneTrails = new(Node, ProjectileParticles.Wind);
        // Needs the flash sprite that OnCreated makes. Its width comes from the screen and its
        // height from actionArea, each rounded up to a whole pixel.
        FitFlash(root, actionArea);
    }

    public MonsterController GetMonsterFromPool() => monstersPool.GetObjectFromPool();

    public void ReturnMonsterToPool(MonsterController monster) => monstersPool.ReturnObjectToPool(monster);

    public ProjectileController GetProjectileFromPool() => projectilesPool.GetObjectFromPool();

    public void ReturnProjectileToPool(ProjectileController proj) => projectilesPool.ReturnObjectToPool(proj);

    public AnimatorWrapper GetSkullSpikesFromPool() => skullSpikesPool.GetObjectFromPool();

    public void ReturnSkullSpikesToPool(AnimatorWrapper skullSpikes) => skullSpikesPool.ReturnObjectToPool(skullSpikes);

    public InvisibleButton GetInvisibleButtonFromPool() => invisibleButtonsPool.GetObjectFromPool();

    public void ReturnInvisibleButtonToPool(InvisibleButton invisibleButton) =>
        invisibleButtonsPool.ReturnObjectToPool(invisibleButton);

    public ParticlesWrapper GetProjectileFuseParticlesFromPool() => fuseTrails.Take();

    /// <summary>
    /// At a timeout of 0 or less the trail is pooled at once. At .5 it stops emitting, moves to the
    /// parent of this node and is pooled half a second later, so its last particles outlive the
    /// projectile's use of it.
    /// </summary>
    public void ReturnProjectileFuseParticlesToPool(ParticlesWrapper trail, float timeout) =>
        fuseTrails.Return(trail, timeout);

    public ParticlesWrapper GetProjectileAsteroidParticlesFromPool() => asteroidTrails.Take();

    public void ReturnProjectileAsteroidParticlesToPool(ParticlesWrapper trail, float timeout) =>
        asteroidTrails.Return(trail, timeout);

    public ParticlesWrapper GetProjectileHurricaneParticlesFromPool() => hurricaneTrails.Take();

    public void ReturnProjectileHurricaneParticlesToPool(ParticlesWrapper trail, float timeout) =>
        hurricaneTrails.Return(trail, timeout);

    private AnimatorWrapper BuildSkullSpikes()
    {
        var node = new Node(Engine, "SkullSpikes");
        // Made for what its constructor does to the node, so the object isn't kept.
        _ = new SkullSpikesLook(node);
        return node.Add(new AnimatorWrapper());
    }

    private InvisibleButton BuildInvisibleButton() => new Node(Engine, "InvisibleButton").Add(new InvisibleButton());
}
