/*
 * Moves a sword without a bearer: one looping hover and three strikes, built once into All, which
 * GhostSwordLook gives to its puppet's animator. Sword and mist share the Grip joint and so move
 * as one. The strikes take their length, sweep and streaks from HeroClips, so a change there
 * alters both figures.
 */
namespace Torvel;

/// <summary>The ghost sword's clips: the hero's three blows, dealt by nobody.</summary>
internal static class GhostSwordClips
{
    private const float End = HeroClips.Strike;

    public static readonly Joint Grip = new("Grip", -10, -205, RestTurn: -18);
    public static readonly Joint Sweep = new("Sweep", 40, -140);
    public static readonly Joint Streaks = new("Streaks", 228, -112);

    public static readonly Clip[] All = Choreography.Clips(Hover(), Chop(), Uppercut(), Thrust());

    private static Choreography Hover() =>
        new Choreography("Walk", 1.6f, loop: true).Bob(Grip, .12f).Swing(Grip, 7, lead: .5f);

    private static Choreography Chop() =>
        new Choreography("Kick01", End)
            .Turn(Grip, (0, 40), (.05f, -70), (.1f, -115), (.18f, -108), (End, 0))
            .Shift(Grip, (0, 0), (.06f, .6f), (.18f, .5f), (End, 0))
            .Lift(Grip, (0, .1f), (.09f, -.8f), (.18f, -.85f), (End, 0))
            .WithSweep(Sweep, rising: false);

    private static Choreography Uppercut() =>
        new Choreography("Kick02", End)
            .Turn(Grip, (0, -135), (.05f, -60), (.1f, -10), (.3f, 350), (End, 360))
            .Shift(Grip, (0, .3f), (.06f, .65f), (End, 0))
            .Lift(Grip, (0, -.9f), (.1f, -.35f), (.22f, .2f), (End, 0))
            .WithSweep(Sweep, rising: true);

    /// <summary>
    /// The rest turn of -18 and the key of -72 make -90, the level blade, held until .18 while the
    /// grip darts from -.4 to .85.
    /// </summary>
    private static Choreography Thrust() =>
        new Choreography("Kick03", End)
            .Turn(Grip, (0, -72), (.18f, -72), (End, 0))
            .Shift(Grip, (0, -.4f), (.05f, .75f), (.09f, .85f), (.18f, .65f), (End, 0))
            .Lift(Grip, (0, -.93f), (.18f, -.93f), (End, 0))
            .WithStreaks(Streaks);
}
