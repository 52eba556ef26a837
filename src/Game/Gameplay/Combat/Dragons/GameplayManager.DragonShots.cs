/*
 * Turns a dragon's signal to attack into its own kind of attack. HandleDragonHelperOnShoot starts
 * the spike run, the lightning, the fire breath or the phoenix's throw, and passes the other
 * dragons to Shoot. Shoot picks a projectile and, for fireballs, a landing point, and the throwing
 * helpers take the projectile from its supply and launch it from the mouth. A new dragon type
 * needs a case in one of the two switches, or Shoot throws an exception.
 */
using static Torvel.Constants.Gameplay.DragonHelperTypes;

namespace Torvel;

// A dragon only says when it attacks. With what, and at whom, is decided here.
public sealed partial class GameplayManager
{
    /// <summary>No fireball comes down nearer to its dragon than this.</summary>
    private const float ShortestThrow = 2;

    /// <summary>The ways from the hydra's mouth to each of its heads, lowest first.</summary>
    private static readonly Vector3[] HydraHeads = [new(-0.1f, -0.4f, 0), new(0.3f, 0, 0), new(-0.1f, 0.4f, 0)];

    private void HandleDragonHelperOnShoot(DragonHelperController target)
    {
        switch (target.DragonType)
        {
            case SpiderInitial or BlueCrystal10:
                // Only one spike run goes on at a time, so one still under way is stopped before
                // its successor takes the field. There is no rebound here, as the run moves the
                // dragon itself.
                spiderSpikesCoroutine?.Stop();
                spiderSpikesCoroutine = StartRoutine(SpiderSpikesCoroutine(target));
                break;
            case GreenDino11:
                // The rebound is left to the callee, which skips it when there is no target.
                GreenDragonLightning(target);
                break;
            case RedFire3:
                redDragonFireCoroutine?.Stop();
                redDragonFireCoroutine = StartRoutine(RedDragonFireCoroutine(target));
                target.ShootRebound();
                break;
            case OrangePhoenix13:
                Throw(target, ProjectileTypes.PhoenixAsteroid);
                target.ShootRebound();
                break;
            default:
                Shoot(target);
                PlayVaried(Sounds.ArrowShoot);
                target.ShootRebound();
                break;
        }
    }

    private void Shoot(DragonHelperController dragon)
    {
        switch (dragon.DragonType)
        {
            case PurpleInitial1:
                // This dragon does not aim. With its mouth at -3 the lower bound is the larger of
                // -1 and 2, so the ball lands between 2 and 8.
                ThrowFireball(
                    dragon,
                    new Vector2(Chance.Range(MathF.Max(MouthOf(dragon).X + ShortestThrow, 2), 8), GroundY)
                );
                break;
            case YellowFat2
            or CyanSnow4
            or GreenLeaf5
            or BlueRain7
            or PinkBubble9
            or GreyMecha12
            or WhitePony14
            or GreenCobra16
            or PurpleCloud20:
                ThrowFireball(dragon, AimFireball(dragon));
                break;
            case GreySpike6:
                Throw(dragon, ProjectileTypes.GreyHurricane);
                break;
            case BrownArmor8:
                Throw(dragon, ProjectileTypes.ArmorArrow, offsetIndex: 2);
                break;
            case WhiteSkeleton15:
                // The bomb is launched before its tap area is made, since the area takes its place
                // and size from the bomb.
                AddTapArea(Throw(dragon, ProjectileTypes.SkeletonBomb));
                break;
            case GreenHydra17:
                // Three daggers leave at once, and the head's number doubles as the offset index
                // that Launch receives.
                for (var head = 0; head < HydraHeads.Length; head++)
                    Launch(TakeProjectile(ProjectileTypes.HydraDagger), MouthOf(dragon) + HydraHeads[head], head);
                break;
            case BrownViking18:
                Throw(dragon, ProjectileTypes.VikingAxe);
                break;
            case YellowRoyal19:
                Throw(dragon, ProjectileTypes.RoyalRuby);
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(dragon), dragon.DragonType, "No such dragon.");
        }
    }

    /// <summary>
    /// The launch point lies a third of the half-width ahead of the dragon's middle. Its depth
    /// shifts with the dragon's own, by the distance of that depth from 2.
    /// </summary>
    private Vector3 MouthOf(DragonHelperController dragon) =>
        new(
            dragon.Node.X + 0.33f * dragon.GetBounds().Extents.X,
            dragon.Node.Y,
            ProjectileDepth - MathF.Abs(dragon.Node.LocalZ - 2)
        );

    private ProjectileController Throw(DragonHelperController dragon, ProjectileTypes type, int offsetIndex = 0)
    {
        var projectile = TakeProjectile(type);
        Launch(projectile, MouthOf(dragon), offsetIndex);
        return projectile;
    }

    private void ThrowFireball(DragonHelperController dragon, Vector2 target)
    {
        var ball = TakeProjectile(ProjectileTypes.DragonFireball);
        // The target and the caster's type are set before the launch, so the ball has them when it
        // starts to fly.
        ball.SetDragonFireballData(target, dragon.DragonType);
        Launch(ball, MouthOf(dragon));
    }

    /// <summary>The aim: at the boss's feet, at a monster, or else somewhere on the road ahead.</summary>
    private Vector2 AimFireball(DragonHelperController dragon)
    {
        // The aim starts at whichever is further right, the shortest throw or BeyondHeroX. This
        // bound holds for the boss, the monsters and the random spot alike.
        var left = MathF.Max(MouthOf(dragon).X + ShortestThrow, BeyondHeroX);
        if (RushingBossBetween(left, Screen.Right) is { } rusher)
            return new Vector2(rusher.GetCenterPosition().X, GroundY);
        // A missing monster makes the whole pattern fail, and the aim falls through to a random
        // spot on the ground.
        if (PickMonsterInView(left, nearestOnly: dragon.DragonType == PurpleCloud20)?.GetCenterPosition() is { } center)
            return new Vector2(center.X, center.Y);
        return new Vector2(Chance.Range(left, Screen.Right), GroundY);
    }

    /// <summary>With the right artefact the player sets a bomb off by tapping it.</summary>
    private void AddTapArea(ProjectileController bomb)
    {
        var area = miniPool.GetInvisibleButtonFromPool();
        DynamicPool.Hang(area, gui.AttackButtonTransforms[0], new Vector3(0, 0, -7));
        // The area hangs among the buttons, so it takes the bomb's X and Y but keeps its own
        // depth.
        area.Node.Position = bomb.Node.Position with { Z = area.Node.Z };
        area.SetData(1.5f * bomb.GetBounds().Size, bomb.Node);
        // The area is taken and linked even without the artefact and is then merely disabled. The
        // artefact is looked up once, at the throw.
        area.SetEnabled(HasArtefact(ArtefactTypes.ControlledSkeletonHeads));
        bomb.LinkedInvisibleButton = area;
    }
}
