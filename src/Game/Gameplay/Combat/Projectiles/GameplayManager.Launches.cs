/*
 * Takes projectiles from miniPool, places and aims them, and clears up after them. Each launcher
 * calls TakeProjectile, derives a start position from the bounds, and passes it to Launch, which
 * adds the trail, the handlers and the entry in allProjectilesList before Init.
 * HandleProjectileOnDestroy undoes the trail and the handlers and queues the projectile, and
 * ReturnFinishedProjectiles later unlists it and gives it back to the pool.
 */
namespace Torvel;

// Putting projectiles into play, and taking them out of it.
public sealed partial class GameplayManager
{
    /// <summary>
    /// In seconds, so the bow shoots at most ten arrows a second.
    /// </summary>
    private const double BowInterval = 0.1;
    private const float PoisonAimsAtBossChance = 0.1f;

    /// <summary>How long a trail is left to die out after its projectile has gone.</summary>
    private const float TrailSeconds = 1.5f;

    /// <summary>
    /// Of length 1, pointing up and right at about 58 degrees, so multiplying it by a distance
    /// gives an offset of just that length.
    /// </summary>
    private static readonly Vector2 BowDirection = new(0.52532196f, 0.8509035f);
    private static readonly Wait BetweenCannonballs = Wait.Seconds(0.01f);

    /// <summary>On the process clock, which nobody can set back.</summary>
    private double nextArrowAvailableDate;

    /// <summary>The next projectile's world depth: later ones are drawn in front.</summary>
    private float ProjectileDepth => -6 - PROJECTILES_Z_OFFSET * allProjectilesList.Count;

    /// <summary>
    /// Worked out at each read, so every ball of a volley starts from where the cannon is at that
    /// moment, and at its own depth.
    /// </summary>
    private Vector3 CannonMuzzle =>
        new(
            cannon.Node.X + 0.65f * cannon.GetBounds().Extents.X,
            cannon.Node.Y + cannon.GetBounds().Height,
            ProjectileDepth
        );

    // Made once, since every launch subscribes them.
    private Action<ProjectileController, Node?> ProjectileContacted => field ??= HandleProjectileOnEnemyContacted;
    private Action<ProjectileController> ProjectileFinished => field ??= HandleProjectileOnDestroy;

    /// <summary>
    /// Without the artefact one ball flies; at level 2 there are three. The wait comes only between
    /// balls, so a single shot has its blast and sound in the same step, while a volley has them
    /// once, after the last ball.
    /// </summary>
    public IEnumerator<Wait> ShootCannonCoroutine()
    {
        var balls = ArtefactLevel(ArtefactTypes.CannonMultiShot) + 1;
        for (var i = 0; i < balls; i++)
        {
            if (i > 0)
                yield return BetweenCannonballs;

            var ball = TakeProjectile(ProjectileTypes.Cannonball);
            // Appending keeps the oldest ball at index 0, where MergeSurplusCannonball looks for
            // it.
            cannonProjectilesOnlyList.Add(ball);
            Launch(ball, CannonMuzzle, i);
        }
        CreateExplosion(CannonMuzzle, size: 0.6f, seconds: 0.25f);
        PlayVaried(Sounds.CannonShoot);
    }

    /// <param name="normalDrop">The powerup's drop, not one of the weak ones that taps set off.</param>
    public void DropPoison(bool normalDrop)
    {
        var drop = TakeProjectile(normalDrop ? ProjectileTypes.PoisonDrop : ProjectileTypes.PoisonSupportDrop);
        var halfHeight = drop.GetBounds().Extents.Y;
        var left = HomeFrontX + PlayerController.MONSTER_APPROACH_DISTANCE;
        // The random place is only a fallback: a monster in view replaces it, and a rushing boss
        // may in turn replace the monster.
        var x = Chance.Range(left, WellInViewX);
        // A monster's speed is taken relative to the player: -1 against 3 gives -4. A boss is
        // aimed at by its own speed alone.
        if (PickMonsterInView() is { } monster)
            x = AimFromAbove(monster, monster.Speed.X - player.Speed.X, halfHeight, ProjectileController.Gravity);
        // The chance is rolled only if a boss is rushing, and wins one time in ten.
        if (RushingBossBetween(Screen.Left, Screen.Right) is { } rusher && Chance.Value() <= PoisonAimsAtBossChance)
            x = AimFromAbove(rusher, rusher.Speed.X, halfHeight, ProjectileController.Gravity);

        // The lead can carry the aim out of the range allowed for random drops, so it is clamped
        // to the same limits. Half the height on top starts the drop just out of sight.
        Launch(drop, new Vector3(Utils.Clamp(x, left, WellInViewX), Screen.Top + halfHeight, ProjectileDepth));
        if (normalDrop)
            Sound.PlaySound(Sounds.PoisonDrop);
    }

    public void LaunchSnowball(BossController target)
    {
        var ball = TakeProjectile(ProjectileTypes.Snowball);
        var half = ball.GetBounds().Extents;
        var aim = AimFromAbove(target, target.Speed.X, half.Y, ProjectileController.SnowballGravity);
        // Half the width is kept free at both edges, so the ball falls wholly on screen even if
        // the boss is heading out of it.
        var x = Utils.Clamp(aim, Screen.Left + half.X, Screen.Right - half.X);
        Launch(ball, new Vector3(x, Screen.Top + half.Y, ProjectileDepth));
        Root.ShakeCamera(0.75f, 1);
        StartRoutine(CreateSnowballExplosionCoroutine(ball.Node.Position with { Y = Screen.Top }, launch: true));
    }

    /// <param name="fromBow">
    /// The powerup's arrow, not the artefact's, which comes from afar and is never held back.
    /// </param>
    private void ShootArrow(bool fromBow)
    {
        if (fromBow && !HasCome(nextArrowAvailableDate))
            return;

        // Either kind of arrow moves this date, so one from the artefact also makes the bow wait.
        nextArrowAvailableDate = Time.Real + BowInterval;
        var arrow = TakeProjectile(ProjectileTypes.Arrow);
        var nock = BowDirection * arrow.GetBounds().Extents.X / 2;
        var bow = bowSprite.Bounds.Extents;
        // The bow's arrow starts at the upper right corner of the sprite, moved on along
        // BowDirection. The artefact's starts beyond the left edge, at the same height.
        var x = fromBow ? bowSprite.Node.X + bow.X + nock.X : Screen.Left - nock.X;
        Launch(arrow, new Vector3(x, bowSprite.Node.Y + bow.Y + nock.Y, ProjectileDepth), offsetIndex: fromBow ? 0 : 1);
        PlayVaried(Sounds.ArrowShoot);
    }

    /// <summary>
    /// Where an enemy of this <see cref="RoadSpeed"/> will be when something dropped now reaches its head.
    /// </summary>
    private float AimFromAbove(EnemyController enemy, float speed, float projectileHalfHeight, float gravity) =>
        enemy.Node.X
        + GetFallingProjectileXOffset(enemy.GetCollider().Size.Y, speed / 100 * 60, projectileHalfHeight, gravity);

    /// <summary>
    /// The fall ends when the projectile's lower edge meets the target's head: with the top at 10,
    /// the ground at 0, a target of 2 and a half height of 0.5, it is 7.5 long. The speed arrives
    /// already scaled by 60 / 100, so 5 comes in as 3.
    /// </summary>
    private float GetFallingProjectileXOffset(
        float targetHeight,
        float targetSpeed,
        float projectileHalfHeight,
        float gravity
    ) => CombatRules.FallLead(Screen.Top - (GroundY + targetHeight + projectileHalfHeight), gravity, targetSpeed);

    /// <summary>
    /// The type is set at once because callers go on to measure the bounds and AttachTrail chooses
    /// by type. What is taken here must go to Launch, or it is in no list that leads back to the
    /// pool.
    /// </summary>
    private ProjectileController TakeProjectile(ProjectileTypes type)
    {
        var projectile = miniPool.GetProjectileFromPool();
        projectile.SetType(type);
        projectile.Node.SetParent(Node, keepWorld: false);
        return projectile;
    }

    private void Launch(ProjectileController projectile, Vector3 position, int offsetIndex = 0)
    {
        projectile.Node.Position = position;
        AttachTrail(projectile);
        projectile.OnEnemyContacted += ProjectileContacted;
        projectile.OnDestroy += ProjectileFinished;
        allProjectilesList.Add(projectile);
        // Last, so that the handlers and the list entry are in place for whatever Init sets off.
        projectile.Init(this, player, offsetIndex);
    }

    private void AttachTrail(ProjectileController projectile)
    {
        // Assigned for every type, so null also wipes a trail left from an earlier use.
        projectile.LinkedParticles = projectile.Type switch
        {
            ProjectileTypes.SkeletonBomb or ProjectileTypes.VikingAxe or ProjectileTypes.ArmorArrow =>
                miniPool.GetProjectileFuseParticlesFromPool(),
            ProjectileTypes.PhoenixAsteroid => miniPool.GetProjectileAsteroidParticlesFromPool(),
            ProjectileTypes.GreyHurricane => miniPool.GetProjectileHurricaneParticlesFromPool(),
            _ => null,
        };

        // The asteroid's flames would hide it.
        var depth = projectile.Type == ProjectileTypes.PhoenixAsteroid ? 0.01f : -0.01f;
        // Lower depth is drawn in front, so a trail at -0.01 covers its projectile and the
        // asteroid's at 0.01 stays behind.
        if (projectile.LinkedParticles is { } trail)
            DynamicPool.Hang(trail, projectile.Node, depth * Vector3.UnitZ);
    }

    /// <summary>
    /// Must mirror the choice in AttachTrail, since each kind of trail has its own pool; whatever
    /// isn't named here goes back as a fuse.
    /// </summary>
    private void ReleaseTrail(ProjectileController projectile)
    {
        if (projectile.LinkedParticles is not { } trail)
            return;

        // Cleared before the return, so a second call finds nothing and can't return the same
        // trail again.
        projectile.LinkedParticles = null;
        if (projectile.Type == ProjectileTypes.PhoenixAsteroid)
            miniPool.ReturnProjectileAsteroidParticlesToPool(trail, TrailSeconds);
        else if (projectile.Type == ProjectileTypes.GreyHurricane)
            miniPool.ReturnProjectileHurricaneParticlesToPool(trail, TrailSeconds);
        else
            miniPool.ReturnProjectileFuseParticlesToPool(trail, TrailSeconds);
    }

    /// <summary>It is only queued, since the list that it is in may be being stepped.</summary>
    private void HandleProjectileOnDestroy(ProjectileController target)
    {
        if (target.LinkedInvisibleButton is { } tapArea)
        {
            target.LinkedInvisibleButton = null;
            miniPool.ReturnInvisibleButtonToPool(tapArea);
        }
        ReleaseTrail(target);
        // The projectile will be used again. Handlers left on it would be joined by those of the
        // next Launch, and one contact would strike twice.
        target.OnEnemyContacted -= ProjectileContacted;
        target.OnDestroy -= ProjectileFinished;
        // Until ReturnFinishedProjectiles runs, it stays in allProjectilesList and still counts in
        // ProjectileDepth.
        projectilesToDestroyList.Add(target);
    }
}
