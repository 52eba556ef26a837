/*
 * Draws a horse from separate parts, coloured by the three tones of the record. Parts pairs each
 * name with a function that draws the part when called, and Whole puts the results on one picture
 * in that order, so later parts cover earlier ones. The trunk thus hides the tops of the far legs
 * and the root of the tail, while near legs and neck come after it and have to be blended in.
 */
namespace Torvel.Art;

/// <summary>A horse looking right, in parts that all have their origin on the ground under the saddle.</summary>
internal sealed record Horse(Tone Coat, Tone Hair, Tone Bridle)
{
    public static readonly Horse Chestnut = new(0xC9763F, 0xFFE9C2, 0xE2413F);
    public static readonly Horse Golden = new(0xFFC53D, 0xFFF3DC, 0xE2413F);
    public static readonly Horse Mirrored = new(0xBFE3F5, 0xB48CFF, 0x4E62D8);

    /// <summary>
    /// Read only when a leg is drawn, so it may stand after the static horses, whose construction
    /// just stores their tones.
    /// </summary>
    private static readonly Tone Hoof = 0x6B4A4A;

    /// <summary>The parts by name, from far to near.</summary>
    public IEnumerable<(string Name, Func<Pic> Draw)> Parts() =>
        [
            ("tail", Tail),
            ("far_hind_leg", () => Leg(-28, far: true)),
            ("far_front_leg", () => Leg(46, far: true)),
            ("trunk", Trunk),
            ("hind_leg", () => Leg(-40, far: false)),
            ("front_leg", () => Leg(34, far: false)),
            ("neck", Neck),
            ("head", Head),
        ];

    /// <summary>The standing horse as one picture.</summary>
    public Pic Whole() => Parts().Aggregate(new Pic(), (whole, part) => whole.Put(part.Draw()));

    private Pic Leg(float x, bool far)
    {
        // A negative x means a hind leg, which starts with 21 at the top instead of 17. The limb
        // is shaped about x 0, then moved.
        var limb = Tube(x < 0 ? "0,-56,21 -2,-32,14 0,-14,13" : "0,-56,17 -2,-32,14 0,-14,13").Move(x, 0);
        var leg = new Pic()
            .Add(limb, far ? Coat.Far : Coat, 5, open: far ? null : Oval(x, -66, 28))
            .Dab(Blob("-20,-29! -8,-25 0,-30! 8,-25 20,-29! 20,0! -20,0!").Move(x, 0), far ? Hair.Shade : Hair.Base)
            .Add(Poly("-15,-15 14,-15 18,0 -16,0", 4).Move(x, 0), Hoof, 4);
        // DstOut erases by alpha, whatever the colour: the oval takes away a near leg's top
        // between y -96 and -52, so no hard edge shows against the trunk. A far leg keeps its top,
        // as the trunk is painted over it.
        return far ? leg : leg.Flat(Oval(x, -74, 22), Bits.Dark, 5, SKBlendMode.DstOut);
    }

    private Pic Trunk() =>
        new Pic().Add(Blob("-54,-80 -42,-100 -10,-98 26,-100 54,-98 68,-78 58,-52 14,-40 -30,-41 -52,-54"), Coat);

    /// <summary>
    /// The neck's foot is erased before the mane is added, so the mane keeps its full shape.
    /// </summary>
    private Pic Neck() =>
        new Pic()
            .Add(Tube("32,-74,26 62,-108,22"), Coat, open: Oval(26, -66, 42))
            .Flat(Oval(20, -56, 24), Bits.Dark, 5, SKBlendMode.DstOut)
            .Add(Blob("66,-152! 42,-144 26,-126 16,-100! 28,-100 36,-88! 46,-108 58,-112! 70,-132"), Hair, 6);

    private Pic Head()
    {
        var muzzle = Tone.Mix(Coat.Light, Hair.Base, .4f);
        return new Pic()
            // ear
            .Add(Blob("64,-146 54,-176! 82,-160"), Coat, 4)
            // face
            .Add(Blob("56,-128 66,-150 86,-152 102,-136 120,-122 122,-104 110,-93 88,-93 66,-100"), Coat)
            .On(Oval(118, -106, 23, 24), new Tone(Coat.Light, muzzle, Tone.Mix(Coat.Light, Coat.Base, .5f), Coat.Shade))
            .Dab(Oval(114, -112, 3.5f, 5, 20), Bits.Dark)
            .Line(Line("100,-146 95,-120 96,-88"), 8, Bridle.Base)
            .Eye(81, -127, 7.5f)
            // forelock
            .Add(Blob("62,-152! 74,-166 92,-158 98,-142! 84,-146 76,-140!"), Hair, 4);
    }

    private Pic Tail() =>
        new Pic().Add(Blob("-42,-90 -64,-104 -88,-94 -96,-66 -108,-42! -86,-40 -76,-28! -64,-46 -60,-70"), Hair, 7);
}
