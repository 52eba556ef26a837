/*
 * Builds the rider's clips from keyed and swinging joints; HeroLook hangs his pictures on the
 * joints and hands All to his animator. Body carries cape, head and both hands, and the right hand
 * carries the weapon, so turns add up along that chain. The three strikes add a sweep or streaks
 * through extension methods that the ghost sword uses too. Key times are seconds, not shares of
 * Strike: if Strike fell below .31, the closing key of the weapon in Chop would come before the
 * one at .31.
 */
namespace Torvel;

/// <summary>
/// The rider's joints and clips. A hit lands with the tap, so a strike starts wound up, is through in three frames and
/// spends the rest of its time following through.
/// </summary>
internal static class HeroClips
{
    /// <summary>Seconds of a strike.</summary>
    public const float Strike = .36f;

    /// <summary>
    /// Must stand above the joints that name it as parent, since static fields are set from top to
    /// bottom; RightHand must likewise precede Weapon.
    /// </summary>
    public static readonly Joint Body = new("Body", -6, -96);
    public static readonly Joint Cape = new("Cape", -14, -140, Body);
    public static readonly Joint LeftHand = new("LeftHand", 10, -124, Body);
    public static readonly Joint Head = new("Head", 0, -146, Body);
    public static readonly Joint RightHand = new("RightHand", -24, -130, Body);
    /// <summary>
    /// The blade's angle is the sum of the turns of body, hand and weapon plus this rest turn. In
    /// the thrust at .05 that is -17 + 190 - 287 + 24 = -90, and at .17 it is -15 + 185 - 282 + 24
    /// = -88, so a new value here tilts the blade in all clips.
    /// </summary>
    public static readonly Joint Weapon = new("Weapon", -64, -132, RightHand, RestTurn: 24);
    public static readonly Joint Sweep = new("Sweep", 48, -128);
    public static readonly Joint Streaks = new("Streaks", 228, -112);

    /// <summary>
    /// Has to follow the joints, which the methods read while this field is set. Idle is first:
    /// HeroLook counts on it playing without a call to Play.
    /// </summary>
    public static readonly Clip[] All = Choreography.Clips(Idle(), Walk(), Chop(), Uppercut(), Thrust(), ShowOff());

    /// <summary>The arc of a blow from above, or mirrored, from below.</summary>
    public static Choreography WithSweep(this Choreography strike, Joint sweep, bool rising)
    {
        // Flips turn and height but not width: a chop's arc turns from 55 to -16 with a height of
        // .75 to .95, a rising one from -55 to 16 with -.75 to -.95.
        var way = rising ? -1 : 1;
        // Half visible from the first frame, because the blow lands at once, and gone by .21. Idle
        // and Walk have no keys for it, so the strike itself must bring it back to 0.
        return strike
            .Fade(sweep, (0, .5f), (.03f, 1), (.1f, .9f), (.21f, 0))
            .Turn(sweep, (0, 55 * way), (.05f, 8 * way), (.21f, -16 * way))
            .Drive(sweep, ClipValue.ScaleX, (0, .75f), (.05f, 1), (.21f, 1.1f))
            .Drive(sweep, ClipValue.ScaleY, (0, .75f * way), (.05f, .9f * way), (.21f, .95f * way));
    }

    /// <summary>The streaks of a thrust.</summary>
    public static Choreography WithStreaks(this Choreography strike, Joint streaks) =>
        strike
            .Fade(streaks, (0, 0), (.03f, 1), (.1f, .9f), (.2f, 0))
            .Shift(streaks, (0, -.7f), (.05f, 0), (.2f, .3f))
            .Drive(streaks, ClipValue.ScaleY, (0, 1), (.07f, 1), (.2f, .4f));

    private static Choreography Idle() =>
        new Choreography("Idle", 2.4f, loop: true)
            .Bob(Body, .012f)
            .Swing(Head, 2.5f, lead: -.15f)
            .Swing(RightHand, 4, lead: .4f)
            .Swing(Weapon, 3, lead: .25f)
            .Swing(Cape, 4, times: 2);

    /// <summary>
    /// Takes the horse's stride as its length, so that at equal speeds rider and gallop stay in
    /// step. The cape swings 9 to either side of -11, from -20 to -2, and so trails behind him
    /// throughout.
    /// </summary>
    private static Choreography Walk() =>
        new Choreography("Walk", HorseClips.Stride, loop: true)
            .Bob(Body, .025f, lead: -.15f, about: .02f)
            .Swing(Body, 3, lead: .6f, about: -1)
            .Swing(Head, 3, lead: .45f)
            .Swing(LeftHand, 8, lead: .5f)
            .Swing(RightHand, 6, lead: .1f)
            .Swing(Weapon, 5, lead: -.08f)
            .Swing(Cape, 9, lead: .25f, about: -11);

    /// <summary>
    /// Body, hand, weapon and rest turn bring the blade from 10 - 85 + 55 + 24 = 4 through -80 at
    /// .05 to -123 at .09. Each joint closes at 0, its resting pose, where the next clip can take
    /// over.
    /// </summary>
    private static Choreography Chop() =>
        new Choreography("Kick01", Strike)
            .Turn(Body, (0, 10), (.05f, -14), (.09f, -19), (.17f, -14), (.29f, 3), (Strike, 0))
            .Lift(Body, (0, .1f), (.07f, -.02f), (Strike, 0))
            .Turn(Head, (0, 5), (.06f, 9), (.13f, -4), (.26f, 4), (Strike, 0))
            .Shift(RightHand, (0, 0), (.05f, .3f), (.17f, .27f), (.3f, 0))
            .Turn(RightHand, (0, -85), (.05f, -165), (.09f, -190), (.17f, -184), (.3f, 8), (Strike, 0))
            .Turn(Weapon, (0, 55), (.05f, 75), (.09f, 62), (.17f, 66), (.25f, 18), (.31f, 10), (Strike, 0))
            .Turn(Cape, (0, 6), (.1f, -28), (.22f, -8), (.3f, 6), (Strike, 0))
            .WithSweep(Sweep, rising: false);

    // The arm goes on over the head and comes to rest a whole turn later.
    private static Choreography Uppercut() =>
        new Choreography("Kick02", Strike)
            .Turn(Body, (0, -17), (.05f, -10), (.11f, 8), (.2f, 10), (.3f, -2), (Strike, 0))
            .Lift(Body, (0, -.03f), (.11f, .14f), (.19f, .12f), (.3f, -.02f), (Strike, 0))
            .Turn(Head, (0, -3), (.08f, -5), (.16f, 8), (Strike, 0))
            .Shift(RightHand, (0, .15f), (.05f, .34f), (.15f, .3f), (.28f, 0))
            .Turn(RightHand, (0, 115), (.05f, 180), (.1f, 200), (.17f, 215), (.3f, 368), (Strike, 360))
            .Turn(Weapon, (0, 85), (.05f, 85), (.1f, 92), (.17f, 90), (.3f, 8), (Strike, 0))
            .Turn(Cape, (0, -20), (.12f, 10), (.24f, -14), (Strike, 0))
            .WithSweep(Sweep, rising: true);

    // Arm and wrist turn against each other, which keeps the blade level.
    private static Choreography Thrust() =>
        new Choreography("Kick03", Strike)
            .Turn(Body, (0, 9), (.05f, -17), (.08f, -20), (.17f, -15), (.29f, 3), (Strike, 0))
            .Shift(Body, (0, -.04f), (.06f, .1f), (.17f, .08f), (.3f, 0))
            .Turn(Head, (0, -4), (.06f, 13), (.17f, 8), (Strike, 0))
            .Shift(RightHand, (0, 0), (.05f, .28f), (.08f, .32f), (.17f, .24f), (.28f, 0))
            .Turn(RightHand, (0, 45), (.05f, 190), (.17f, 185), (.27f, 30), (Strike, 0))
            .Turn(Weapon, (0, -166), (.05f, -287), (.08f, -282), (.17f, -282), (.27f, -95), (Strike, 0))
            .Turn(Cape, (0, 8), (.09f, -24), (.2f, -12), (.3f, 5), (Strike, 0))
            .WithStreaks(Streaks);

    // Crouches, twirls the sword twice as he throws up his arm, looks at it, and nods.
    private static Choreography ShowOff() =>
        new Choreography("NewSword", 1.4f)
            .Turn(Body, (0, 0), (.14f, -8), (.36f, 7), (1, 5), (1.2f, -4), (1.4f, 0))
            .Lift(Body, (0, 0), (.14f, -.05f), (.34f, .13f), (.5f, .07f), (1, .08f), (1.2f, -.03f), (1.4f, 0))
            .Turn(Head, (0, 0), (.14f, -7), (.44f, 14), (.95f, 11), (1.2f, -7), (1.4f, 0))
            .Turn(RightHand, (0, 0), (.14f, 28), (.36f, -52), (.5f, -38), (1, -42), (1.22f, 12), (1.4f, 0))
            .Shift(RightHand, (0, 0), (.14f, 0), (.36f, -.1f), (1, -.1f), (1.22f, 0))
            .Turn(Weapon, (0, 0), (.14f, 20), (.62f, -716), (.76f, -700), (1, -704), (1.25f, -710), (1.4f, -720))
            .Grow(Weapon, (0, 1), (.55f, 1), (.68f, 1.3f), (.82f, 1.18f), (1, 1.2f), (1.25f, 1))
            .Turn(LeftHand, (0, 0), (.14f, -10), (.4f, 48), (.6f, 30), (.8f, 46), (1.2f, -6), (1.4f, 0))
            .Turn(Cape, (0, 0), (.2f, 6), (.45f, -24), (.65f, -10), (.85f, -20), (1.25f, 5), (1.4f, 0));
}
