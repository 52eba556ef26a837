/*
 * Describes projectiles as plain values: one table by projectile kind and one by dragon give the
 * picture, the collider and, for a dragon's shot, the manner of flight. ProjectileController looks
 * a body up when its kind or caster is set and copies picture and collider to its node at once. It
 * keeps the value, and reads turning and arrow mode from it at launch and in flight. On null it
 * leaves picture and collider as they were.
 */
using static Torvel.Constants.Gameplay.DragonHelperTypes;

namespace Torvel;

/// <summary>How a projectile looks and where it hits: a circle if it has a radius, otherwise a box.</summary>
internal readonly record struct ProjectileBody(string Picture, float Radius, Vector2 Size)
{
    public enum Turning
    {
        /// <summary>
        /// The zero value, so a body that names no turning gets this one.
        /// </summary>
        None,
        /// <summary>
        /// Faces the flight once at launch, then turns clockwise at 360 degrees a second.
        /// </summary>
        Spin,
        /// <summary>
        /// Turned anew at each step of the flight, since gravity keeps bending the path.
        /// </summary>
        AlongFlight,
    }

    /// <summary>
    /// Shifts the collider against the node, not the picture; the arrow's -.7 is half its box's
    /// width.
    /// </summary>
    public Vector2 Offset { get; init; }

    /// <summary>
    /// Enlarges the picture only: the snowball is drawn at 1.4, yet its radius stays .7. A default
    /// value skips this initializer and has 0.
    /// </summary>
    public float Scale { get; init; } = 1;

    /// <summary>How a dragon's shot turns in flight.</summary>
    public Turning RotationMode { get; init; }

    /// <summary>A dragon's shot that is lobbed, under stronger gravity.</summary>
    public bool ArrowMode { get; init; }

    /// <summary>Null for a dragon's plain shot, which has the body of its caster.</summary>
    public static ProjectileBody? Of(ProjectileTypes type) =>
        type switch
        {
            ProjectileTypes.Snowball => Circle("sp_03", .7f) with { Scale = 1.4f },
            ProjectileTypes.Cannonball => Circle("sp_04_b", .2f) with { Offset = new(-.02f, .02f) },
            ProjectileTypes.Arrow or ProjectileTypes.ArmorArrow => Box("sp_05_b", 1.4f, .3f) with
            {
                Offset = new(-.7f, 0),
            },
            ProjectileTypes.PoisonDrop or ProjectileTypes.PoisonSupportDrop => Box("sp_06_b", .38f, .52f),
            ProjectileTypes.HydraDagger => Box("dragon17_attack", .5f, .25f),
            ProjectileTypes.SkeletonBomb => Circle("dragon15_attack", .35f),
            ProjectileTypes.PhoenixAsteroid => Circle("dragon13_attack", .275f),
            ProjectileTypes.VikingAxe => Box("dragon18_attack", .2f, 1),
            ProjectileTypes.RoyalRuby => Circle("dragon19_attack", .225f),
            ProjectileTypes.GreyHurricane => Box("dragon06_attack", 2, 4) with { Offset = new(0, 2) },
            _ => null,
        };

    /// <summary>Null for a dragon that attacks in another way.</summary>
    public static ProjectileBody? Of(DragonHelperTypes caster) =>
        caster switch
        {
            PurpleInitial1 => Circle("dragon01_attack", .225f).Thrown(Turning.AlongFlight),
            YellowFat2 => Circle("dragon02_attack", .225f).Lobbed(Turning.Spin),
            RedFire3 => Circle("dragon03_attack", .225f).Thrown(Turning.None),
            CyanSnow4 => Box("dragon04_attack", .45f, .3f).Thrown(Turning.Spin),
            GreenLeaf5 => Circle("dragon05_attack", .2f).Lobbed(Turning.Spin),
            BlueRain7 => Circle("dragon07_attack", .225f).Lobbed(Turning.AlongFlight),
            PinkBubble9 => Box("dragon09_attack", .6f, .4f).Thrown(Turning.Spin),
            BlueCrystal10 => Circle("dragon10_attack", .225f).Thrown(Turning.Spin),
            GreenDino11 => Box("dragon11_attack", .8f, .35f).Lobbed(Turning.AlongFlight),
            GreyMecha12 => Circle("dragon12_attack", .25f).Lobbed(Turning.None),
            WhitePony14 => Circle("dragon14_attack", .25f).Thrown(Turning.Spin),
            GreenCobra16 => Box("sp_06_b", .38f, .52f).Thrown(Turning.AlongFlight),
            PurpleCloud20 => Circle("dragon20_attack", .275f).Thrown(Turning.Spin),
            _ => null,
        };

    /// <summary>
    /// The radius must be above 0, or the controller would switch on the box, which has no size
    /// here.
    /// </summary>
    private static ProjectileBody Circle(string picture, float radius) => new(picture, radius, default);

    /// <summary>
    /// The radius of 0 is what selects the box.
    /// </summary>
    private static ProjectileBody Box(string picture, float width, float height) => new(picture, 0, new(width, height));

    private ProjectileBody Thrown(Turning turning) => this with { RotationMode = turning };

    /// <summary>
    /// Arrow mode raises gravity from 5 to 15, and the vertical launch speed from between -6 and -1
    /// to between 2 and 7.
    /// </summary>
    private ProjectileBody Lobbed(Turning turning) => this with { RotationMode = turning, ArrowMode = true };
}
