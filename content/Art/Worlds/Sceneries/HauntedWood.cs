/*
 * Paints a wood at dusk in three layers, with the figures that stand in it. Far, Near and Ground
 * chain their calls from back to front, so the order of calls decides what hides what. The figure
 * methods build a new picture per call, with up as negative y, and the layers place or strew it at
 * a size, often with some haze. HollowTree and AutumnTree paint on top of the picture BareTree
 * returns, so their coordinates depend on its limbs and trunk.
 */
using static Torvel.Art.Land;
using static Torvel.Art.Nature;

namespace Torvel.Art;

/// <summary>An autumn wood at dusk: crooked trees, graves and pumpkins, and a manor before the moon.</summary>
internal sealed class HauntedWood : Scenery
{
    private const uint Haze = 0xC88AA6;
    private const uint Candle = 0xFFD866;
    private static readonly Tone Bark = 0x5E4060;
    private static readonly Tone Litter = 0xB8683E;
    private static readonly Tone Path = 0xA88880;
    private static readonly Tone Stone = 0xA09CBC;

    /// <summary>
    /// The moon's radius of 112 at size 1.2 spans x 656 to 924, so the manor at 700 stands out
    /// against it. The hill formed after the manor crests at 462, above the manor's origin at 480,
    /// and hides its foot.
    /// </summary>
    public override Pic Far() =>
        new Pic()
            .Wash(0, 560, Hue(0x35276E), Hue(0x7A4690), Hue(0xF59A78))
            .Strew(18, (20, 280), .8f, Skies.Starlet())
            .Place(Skies.Moon(), 790, 262, 1.2f)
            .Place(Skies.Wisp(0xA870B0, 170), 1010, 300)
            .Place(Skies.Wisp(0x9462A8, 150), 250, 200, 1.1f)
            .Strew(6, (150, 330), .8f, Bat())
            .Bank(540, 62, 0xB0688C)
            .Strew(7, (580, 610), .85f, BareTree().Hazed(0x8E5486, .95f))
            .Place(Manor(), 700, 480, .82f)
            .Form(Blob("400,660! 500,540 560,474 700,462 850,478 900,550 1020,660!"), 0x64407C, shade: 20)
            .Mist(500, 630, Haze, 220)
            .Bank(606, 38, 0xA8627E);

    /// <summary>
    /// The hill at 304 comes after the railing at 312, so that the soil covers the pickets' lower
    /// ends. Haze drops from .5 on the distant trees to .12 on the near ones.
    /// </summary>
    public override Pic Near() =>
        new Pic()
            .Hill(252, 16, 5, 0x9A5C72)
            .Strew(7, (270, 282), .48f, AutumnTree(0xE0803E).Hazed(Haze, .5f), BareTree().Hazed(Haze, .4f))
            .Place(Railing(), 520, 312)
            .Hill(304, 12, 9, 0x96545A)
            .Place(AutumnTree(0xE07A34).Hazed(Haze, .12f), 130, 346, 1.1f)
            .Place(HollowTree(), 400, 346, 1.05f)
            .Place(Grave(), 610, 336, turn: -7)
            .Place(Grave(), 720, 342, .8f, turn: 9)
            .Place(Lantern(), 880, 346)
            .Place(AutumnTree(0xC8503E).Hazed(Haze, .12f), 1090, 348, -.92f)
            .Strew(4, (346, 354), .9f, Pumpkin());

    public override Pic Ground() =>
        Road(Litter, Path)
            .Strew(12, (96, 200), .9f, Pebble(Path))
            .Strew(14, (62, 72), .9f, Tuft(0x9A6A48))
            .Strew(34, (36, 84), 1, Leaf(0xF0A040, 20), Leaf(0xD8503A, -30), Leaf(0xE8803A, 170))
            .Strew(13, (100, 196), 1, Leaf(0xD8884A, -15), Leaf(0xC0604A, 200));

    public static Pic Leaf(uint rgb, float turn) => new Pic().Flat(Blob("-13,0! -2,-6 13,0! 0,6").Turn(turn), Hue(rgb));

    public static Pic Bat() =>
        new Pic().Flat(
            Poly("0,-4 5,-11 8,-3 22,-14 38,2 24,-1 18,8 10,4 0,13 -10,4 -18,8 -24,-1 -38,2 -22,-14 -8,-3 -5,-11"),
            Hue(0x35245A)
        );

    /// <summary>
    /// The limbs come before the trunk, which covers their thick ends. The side twigs start at a
    /// bend of their limb, -48,-146 and 48,-166, and must move with it.
    /// </summary>
    public static Pic BareTree() =>
        Footing(60)
            .Form(Tube("-4,-110,11 -48,-146,8 -60,-196,5 -92,-214,2"), Bark, shade: 5)
            .Form(Tube("-48,-146,5 -84,-146,4 -104,-164,1.5"), Bark)
            .Form(Tube("4,-140,10 48,-166,7 84,-204,4 76,-228,3 60,-220,1.5"), Bark, shade: 5)
            .Form(Tube("48,-166,5 84,-158,3 106,-172,1.5"), Bark)
            .Form(
                Blob("-48,4! -26,-26 -28,-90 -14,-150 -8,-210 -22,-262! 8,-214 14,-156 24,-96 24,-30 50,4!"),
                Bark,
                12,
                3
            );

    /// <summary>
    /// The face uses BareTree's coordinates and falls on the trunk, the last shape formed there.
    /// </summary>
    public static Pic HollowTree() =>
        BareTree()
            .Dab(Poly("-20,-116 -4,-104 -18,-96", 2).And(Poly("18,-118 4,-104 17,-97", 2)), Hue(Candle))
            .Dab(Oval(-1, -64, 10, 18), Bark.Deep);

    /// <summary>
    /// The side clumps hide the limb tips, such as -92,-214. The crown hides the trunk's top at
    /// -262 and comes last to overlap both clumps.
    /// </summary>
    public static Pic AutumnTree(Tone leaves) =>
        BareTree()
            .Form(Oval(-70, -196, 52, 36).And(Oval(-98, -172, 34, 24)), leaves, 12, 4)
            .Form(Oval(74, -204, 54, 38).And(Oval(100, -176, 32, 22)), leaves, 12, 4)
            .Form(Oval(-4, -254, 62, 42).And(Oval(-40, -230, 40, 28)).And(Oval(36, -230, 42, 28)), leaves, 14, 5)
            .Dab(Oval(-24, -270, 18, 9, -20), leaves.Calm.Light);

    public static Pic Manor()
    {
        Tone wall = 0x523672,
            roof = 0x3C285E;
        // The towers go first, so that the hall covers what lies behind it. The hall spans x -104
        // to 136 and the roof -122 to 154, an overhang of 18 at either end.
        return new Pic()
            .Put(Tower(190, wall, roof, Hue(Candle)), -112, 10, turn: -6, size: .9f)
            .Put(Tower(260, wall, roof, Hue(Candle)), 76, 10, turn: 5)
            .Form(Box(-104, -116, 240, 126), wall, shade: 12)
            .Dab(Box(-76, -84, 20, 34, 9).And(Box(36, -84, 20, 34, 9)).And(Box(90, -84, 20, 34, 9)), Hue(Candle))
            .Dab(Box(-28, -66, 38, 90, 19), roof.Shade)
            .Form(Poly("-122,-108 -70,-176 -34,-168 -10,-216 20,-166 110,-160 154,-108", 4), roof, shade: 8)
            .Dab(Oval(-9, -152, 11), Hue(Candle));
    }

    private static Pic Railing()
    {
        var railing = new Pic().Flat(Box(0, -58, 300, 5), Bark.Base);
        // Eleven pickets, 30 apart, fill the bar's 300. Their lean runs through -4, 0, 4, -2, 2
        // degrees and then repeats. Turning comes before moving, so a picket tilts about its own
        // foot and not about the railing's left end.
        for (var i = 0; i <= 10; i++)
            railing.Flat(
                Poly("-3,10 -3,-72 -8,-72 0,-90 8,-72 3,-72 3,10").Turn(i * 7 % 5 * 2 - 4).Move(i * 30, 0),
                Bark.Base
            );
        return railing;
    }

    public static Pic Grave() =>
        Footing(38)
            .Form(Blob("-28,4! -28,-50 0,-76 28,-50 28,4!"), Stone, 9, 3)
            .Dab(Box(-15, -48, 26, 5, 2).And(Box(-15, -34, 20, 5, 2)), Stone.Shade);

    /// <summary>
    /// The glow is centred on the glass, y -144 being midway between -160 and -128, and comes first
    /// to lie behind it.
    /// </summary>
    public static Pic Lantern() =>
        new Pic()
            .Form(Tube("0,4,7 -4,-90,5 4,-170,5 34,-186,4 48,-168,3"), Bark)
            .Shine(48, -144, 70, Candle)
            .Form(Poly("34,-160 62,-160 58,-128 38,-128", 3), Candle)
            .Form(Poly("28,-158 48,-174 68,-158", 2), Bark);

    public static Pic Pumpkin() =>
        new Pic()
            .Flat(Stroke("0,-44 6,-58", 7), Hue(0x6A7A3E))
            .Form(Oval(-13, -22, 21, 24).And(Oval(13, -22, 21, 24)), 0xF08A30, 7, 3)
            .Dab(Poly("-20,-26 -12,-36 -6,-26").And(Poly("6,-26 12,-36 20,-26")), Hue(0xFFF0A0))
            .Dab(Poly("-18,-18 -6,-14 0,-18 6,-14 18,-18 8,-6 -8,-6"), Hue(0xFFF0A0));
}
