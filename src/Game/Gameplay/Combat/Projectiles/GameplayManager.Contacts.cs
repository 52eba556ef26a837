/*
 * Turns the contact of a projectile into damage, lasting effects, explosions and sounds.
 * HandleProjectileOnEnemyContacted is the way in: it sends the two exploding types to their own
 * methods and the others, if they touched an enemy, to Strike, which picks the effect by type.
 * Direct damage ends in HitEnemy. Area damage goes through Blast, which finds enemies with the
 * shared miscRaycaster and passes each a reduced copy of the hit. Taking the projectile out of
 * play is not done here but in HandleProjectileOnDestroy.
 */
using Property = Torvel.Constants.Gameplay.EquipmentAffectedPropertyTypes;

namespace Torvel;

// What each kind of projectile does when it strikes.
public sealed partial class GameplayManager
{
    /// <summary>Poison ticks five times a second, each time with this share of its damage.</summary>
    private const float PoisonTickShare = 0.2f;

    /// <summary>
    /// Applied before PoisonTickShare, so one tick of a support drop is 0.2 * 0.2 = 0.04 of the
    /// hero's damage: about 40 for a roll of 1000.
    /// </summary>
    private const float SupportPoisonShare = 0.2f;
    private const float ArrowBurnSeconds = 3;
    private const float ArrowFireReach = 1;

    private static readonly Color AsteroidBlastColor = new(1, 0.4f, 0.2f);
    private static readonly Color PurpleBlastColor = new(1, 0.39215687f, 1);

    private BigInteger RollHeroDamage() =>
        player.GetActualDamage(PlayerController.RolledDamage, includingEquipment: true);

    /// <summary>Bombs and asteroids go off without having touched anybody.</summary>
    private void HandleProjectileOnEnemyContacted(ProjectileController target, Node? enemy)
    {
        // The type is checked before the enemy, so a bomb that did touch somebody still explodes
        // instead of reaching Strike, which has no case for it. For other types a null enemy means
        // that nothing happens.
        if (target.Type == ProjectileTypes.SkeletonBomb)
            ExplodeSkeletonBomb(target.Node.Position);
        else if (target.Type == ProjectileTypes.PhoenixAsteroid)
            ExplodeAsteroid(target.Node.Position);
        else if (enemy != null)
            Strike(target, EnemyOn(enemy));
    }

    /// <summary>
    /// A type without a case here does nothing on contact, so a new projectile needs one. The
    /// damage rests on the player's damage for an equipment property, on the hero's roll, or on the
    /// upgrade of a dragon.
    /// </summary>
    private void Strike(ProjectileController projectile, EnemyController enemy)
    {
        switch (projectile.Type)
        {
            case ProjectileTypes.Snowball:
                StartRoutine(CreateSnowballExplosionCoroutine(projectile.Node.Position, launch: false));
                Sound.PlaySound(Sounds.SnowHit);
                HitEnemy(enemy, new Hit(GetActualPlayerDamage(Property.SnowDamage), DamageTypes.Snowball));
                break;
            case ProjectileTypes.Cannonball:
                StrikeWithCannonball(projectile, enemy);
                break;
            case ProjectileTypes.Arrow:
                HitEnemy(enemy, new Hit(RollHeroDamage() * Balance.ArrowDamageMultiplier, DamageTypes.Bow));
                break;
            case ProjectileTypes.PoisonDrop:
                // Damage of 1000 becomes 200 per tick, and five ticks bring it back to 1000 for
                // each second.
                Poison(
                    enemy,
                    Utils.MultiplyBigIntegerByFloat(GetActualPlayerDamage(Property.PoisonDamage), PoisonTickShare)
                );
                break;
            case ProjectileTypes.PoisonSupportDrop:
                var weakened = Utils.MultiplyBigIntegerByFloat(RollHeroDamage(), SupportPoisonShare);
                Poison(enemy, Utils.MultiplyBigIntegerByFloat(weakened, PoisonTickShare));
                break;
            case ProjectileTypes.DragonFireball:
                StrikeWithFireball(projectile, enemy);
                break;
            case ProjectileTypes.HydraDagger:
                HitEnemy(enemy, new Hit(CalculateDragonDamage(UpgradeTypes.Dragon17)));
                break;
            case ProjectileTypes.VikingAxe:
                HitEnemy(enemy, new Hit(CalculateDragonDamage(UpgradeTypes.Dragon18)));
                break;
            case ProjectileTypes.ArmorArrow:
                StrikeWithBurningArrow(enemy);
                break;
            case ProjectileTypes.RoyalRuby:
                HitEnemy(
                    enemy,
                    new Hit(CalculateDragonDamage(UpgradeTypes.Dragon19)) { CoinsIfInjured = 1, CoinsIfDead = 3 }
                );
                break;
            case ProjectileTypes.GreyHurricane:
                HitEnemy(enemy, new Hit(CalculateDragonDamage(UpgradeTypes.Dragon6), DamageTypes.SpikeHurricane));
                break;
        }
    }

    /// <summary>
    /// The dose is added to what the enemy already carries, so doses stack: two of 200 make 400.
    /// The hit dealt here is only the new dose, and the enemy's total already includes it when
    /// HitEnemy runs.
    /// </summary>
    private void Poison(EnemyController enemy, BigInteger damagePerTick)
    {
        enemy.PoisonDamageAbsorbed += damagePerTick;
        HitEnemy(enemy, new Hit(damagePerTick, DamageTypes.Poison) { HidesDamage = true });
    }

    private void StrikeWithCannonball(ProjectileController ball, EnemyController enemy)
    {
        // The multiplier carries the damage of balls that MergeSurplusCannonball took out of the
        // air early.
        var damage = GetActualPlayerDamage(Property.CannonDamage) * ball.DamageMultiplier;
        if (enemy is BossController)
            damage = Utils.MultiplyBigIntegerByFloat(damage, CannonBossFactor);

        // Built after the boss factor and used again for the splash, so when a boss is struck, its
        // neighbours get a share of the scaled damage.
        var hit = new Hit(damage, DamageTypes.Cannon);
        var splashes = HasArtefact(ArtefactTypes.CannonSplash);
        CreateCannonBallExplosion(ball.Node.Position, splashes);
        PlayVaried(Sounds.CriticalHit);
        HitEnemy(enemy, hit);
        if (splashes)
            Blast(ball.Node.Position, CANNON_EXPLOSION_RADIUS, hit, spared: enemy);
    }

    /// <summary>
    /// The caster decides everything that differs between fireballs: the upgrade that sets the
    /// damage, the kind of hit, the splash and the look of the explosion.
    /// </summary>
    private void StrikeWithFireball(ProjectileController ball, EnemyController enemy)
    {
        var hit = new Hit(CalculateDragonDamage(GetUpgradeTypeForHelper(ball.Caster)));
        var position = ball.Node.Position;
        // Added, not set, so several fireballs lengthen the freeze. Monsters are not chilled.
        if (ball.Caster == DragonHelperTypes.CyanSnow4 && enemy is BossController chilled)
            chilled.FrozenManuallyTimeout += 1;

        // Poison calls HitEnemy itself, so exactly one direct hit is dealt on either path. The
        // whole damage counts as one tick here, without PoisonTickShare.
        if (ball.Caster == DragonHelperTypes.GreenCobra16)
            Poison(enemy, hit.Damage);
        else
            HitEnemy(
                enemy,
                ball.Caster == DragonHelperTypes.PurpleCloud20 ? hit with { Type = DamageTypes.Hypnotize } : hit
            );

        if (ball.Caster == DragonHelperTypes.PurpleInitial1 && Balance.DragonSplash)
        {
            Blast(position, DRAGON_FIREBALL_EXPLOSION_RADIUS, hit, spared: enemy);
            CreateCircleFX(PurpleBlastColor, DRAGON_FIREBALL_EXPLOSION_RADIUS, InFront(position));
        }
        CreateDragonFireballExplosion(ball.Caster, position);
        PlayVaried(Sounds.CriticalHit);
    }

    /// <summary>
    /// With damage of 100 the struck enemy takes a hit of 100 and burns with 100, while neighbours
    /// within reach only burn, with 50. Bosses have no neighbours to pass the fire to.
    /// </summary>
    private void StrikeWithBurningArrow(EnemyController enemy)
    {
        var damage = CalculateDragonDamage(UpgradeTypes.Dragon8);
        enemy.FireComponent.SetOnFireStackable(damage, ArrowBurnSeconds);
        if (enemy is MonsterController monster)
        {
            // JumpsBetween gets the left one of the pair first, here and in the check for the
            // right side.
            if (monster.ActiveMonsterToTheLeft is { } left && JumpsBetween(left, monster, ArrowFireReach))
                Singe(left);
            if (monster.ActiveMonsterToTheRight is { } right && JumpsBetween(monster, right, ArrowFireReach))
                Singe(right);
        }
        // Comes last, so the neighbours have been looked up before this hit can kill the monster
        // between them.
        HitEnemy(enemy, new Hit(damage, DamageTypes.Fire));

        void Singe(MonsterController neighbour) =>
            neighbour.FireComponent.SetOnFireStackable(Utils.MultiplyBigIntegerByFloat(damage, 0.5f), ArrowBurnSeconds);
    }

    /// <summary>
    /// Nobody is spared, since the bomb deals no direct hit: even an enemy that it touched gets
    /// only its share from Blast.
    /// </summary>
    private void ExplodeSkeletonBomb(Vector3 position)
    {
        var hit = new Hit(CalculateDragonDamage(UpgradeTypes.Dragon15), DamageTypes.SkeletonBomb);
        Blast(position, SKELETON_PROJECTILE_EXPLOSION_RADIUS, hit);
        CreateExplosion(position, size: 2);
        CreateCircleFX(Color.White, SKELETON_PROJECTILE_EXPLOSION_RADIUS, position);
        Sound.PlaySound(Sounds.HardKickSpeedUp, pitch: 2.5f);
        Root.ShakeCamera(ShakeSeconds, 0.5f);
    }

    /// <summary>
    /// Nobody is spared here either. The hit names no damage type, unlike the skeleton bomb's, so
    /// it keeps the default of Hit.
    /// </summary>
    private void ExplodeAsteroid(Vector3 position)
    {
        Blast(position, ASTEROID_PROJECTILE_EXPLOSION_RADIUS, new Hit(CalculateDragonDamage(UpgradeTypes.Dragon13)));
        CreateExplosion(position, size: 2.5f);
        CreateCircleFX(AsteroidBlastColor, ASTEROID_PROJECTILE_EXPLOSION_RADIUS, position);
        CreateDragonFireballExplosion(DragonHelperTypes.OrangePhoenix13, position);
        Sound.PlaySound(Sounds.HardKickSpeedUp);
        Root.ShakeCamera(ShakeSeconds, 1);
    }

    /// <summary>Gives everybody around a share of the hit, but for the one who has taken it whole.</summary>
    private void Blast(Vector3 center, float radius, in Hit hit, EnemyController? spared = null)
    {
        // The search is flat and ignores depth. The raycaster is shared, so its contacts are good
        // only until its next update.
        miscRaycaster.UpdateWithCircle(new Vector2(center.X, center.Y), radius);
        foreach (var contact in miscRaycaster.Contacts)
        {
            var enemy = EnemyOn(contact.Node);
            if (enemy == spared)
                continue;

            // Only the horizontal distance counts towards the share, though the circle also
            // reaches up and down. A share of 0.5 turns 1000 into 500, and also becomes the force
            // of the hit.
            var share = CombatRules.BlastShare(enemy.Node.X - center.X, radius);
            var damage = Utils.MultiplyBigIntegerByFloat(hit.Damage, share);
            // A zero share, or a small hit that shrinks to a whole 0, is dropped, so no empty hit
            // reaches the enemy.
            if (damage > 0)
                HitEnemy(enemy, hit with { Damage = damage, Force = share });
        }
    }
}
