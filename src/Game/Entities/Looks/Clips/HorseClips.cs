/*
 * Gives a horse its skeleton and two looping gaits, a gallop and a stand. A look first calls
 * AddHorse to hang pictures on the joints, then animates the puppet with All and plays a gait by
 * its name. Legs, tail and neck hang on Trunk and the head on Neck, so the trunk's bob and rock
 * carry the whole horse.
 */
namespace Torvel;

/// <summary>The joints and gaits of every horse.</summary>
internal static class HorseClips
{
    /// <summary>
    /// HeroLook.SetPace compares this name with the clip now playing and calls Play only on a
    /// change, so setting the pace in every frame doesn't restart the stride.
    /// </summary>
    public const string Gallop = "Gallop";
    public const string Stand = "Stand";

    /// <summary>Seconds of one stride.</summary>
    public const float Stride = .46f;

    public static readonly Joint Trunk = new("Trunk", 0, -70);
    public static readonly Joint Tail = new("Tail", -46, -86, Trunk);
    public static readonly Joint FarHindLeg = new("FarHindLeg", -30, -56, Trunk);
    public static readonly Joint FarFrontLeg = new("FarFrontLeg", 44, -56, Trunk);
    public static readonly Joint HindLeg = new("HindLeg", -38, -60, Trunk);
    public static readonly Joint FrontLeg = new("FrontLeg", 34, -60, Trunk);
    public static readonly Joint Neck = new("Neck", 34, -80, Trunk);
    public static readonly Joint Head = new("Head", 66, -118, Neck);

    /// <summary>
    /// Stands below the joints, since both methods read them as this field is set.
    /// </summary>
    public static readonly Clip[] All = Choreography.Clips(Galloping(), Standing());

    /// <summary>Hangs a horse's pictures, whose names begin alike, on these joints.</summary>
    public static void AddHorse(this Puppet puppet, Func<string, Sprite> part)
    {
        // Goes from the far side to the near one: tail and far legs before the trunk, near legs
        // after it. HeroLook adds barding and saddle after these, to lie on top.
        puppet.Add(Tail, part("tail"));
        puppet.Add(FarHindLeg, part("far_hind_leg"));
        puppet.Add(FarFrontLeg, part("far_front_leg"));
        puppet.Add(Trunk, part("trunk"));
        puppet.Add(HindLeg, part("hind_leg"));
        puppet.Add(FrontLeg, part("front_leg"));
        puppet.Add(Neck, part("neck"));
        puppet.Add(Head, part("head"));
    }

    // The horse is highest while its legs are stretched out, and rocks nose-up as it pushes off.
    private static Choreography Galloping() =>
        new Choreography(Gallop, Stride, loop: true)
            .Bob(Trunk, .06f, about: .04f)
            .Swing(Trunk, 4, lead: .2f)
            .Swing(FrontLeg, 36, lead: .02f, about: 6)
            .Swing(FarFrontLeg, 34, lead: -.2f, about: 4)
            .Swing(HindLeg, 32, lead: .52f, about: -6)
            .Swing(FarHindLeg, 30, lead: .3f, about: -2)
            .Swing(Neck, 4, lead: .6f, about: -2)
            .Swing(Head, 4, lead: .45f)
            .Swing(Tail, 13, lead: .3f, about: -20);

    // Breathes, swishes its tail, and paws the ground.
    private static Choreography Standing() =>
        new Choreography(Stand, 3.6f, loop: true)
            .Bob(Trunk, .008f, about: -.008f, times: 2)
            .Swing(Neck, 2, lead: .2f, times: 2)
            .Turn(Head, (0, 0), (1.9f, 0), (2.2f, -9), (2.9f, -7), (3.15f, 5), (3.6f, 0))
            .Turn(FrontLeg, (0, 0), (2.1f, 0), (2.3f, 30), (2.45f, -5), (2.65f, 26), (2.8f, -5), (3, 0), (3.6f, 0))
            .Turn(Tail, (0, 0), (.5f, 0), (.7f, -26), (.95f, 6), (1.15f, -16), (1.5f, 3), (1.9f, 0), (3.6f, 0));
}
