/*
 * Paints the boss arena as three layers: Far with volcano and keep, Near with the wall behind its
 * moat, and Ground with paving in place of the usual road. Each layer is a new Pic built from back
 * to front out of pieces drawn by the static methods. Walls, pillars, braziers and stones are set
 * by Land's Repeat, so their widths and the counts have to fit the tile's 1280 together.
 */
using static Torvel.Art.Land;
using static Torvel.Art.Nature;

namespace Torvel.Art;

/// <summary>The arena of the mega-bosses: a black fortress under a volcano, behind a moat of lava.</summary>
internal sealed class Fortress : Scenery
{
    private const uint Haze = 0xD8604A;
    private const uint Lava = 0xFF8A2E;
    /// <summary>
    /// The hottest colour, laid in narrower shapes over Lava or along the moat's edge.
    /// </summary>
    private const uint Heat = 0xFFD866;
    private static readonly Tone Basalt = 0x5A4468;
    private static readonly Tone Paving = 0x80708E;

    /// <summary>
    /// The mist dims the feet of crags, volcano and keep; the sparks are strewn after it and so
    /// stay bright.
    /// </summary>
    public override Pic Far() =>
        new Pic()
            .Wash(0, 560, Hue(0x351846), Hue(0x8E2C4E), Hue(0xF58A46))
            .Place(Skies.Wisp(0x4A2048, 170), 760, 130, 1.4f)
            .Place(Skies.Wisp(0x6A2850, 170), 1150, 250, 1.1f)
            .Strew(8, (610, 650), 1.1f, Crag().Hazed(0xB84A4E, .85f))
            .Place(Volcano(), 330, 640)
            .Place(Keep().Hazed(Haze, .2f), 920, 590)
            .Mist(470, 640, Haze, 210)
            .Strew(24, (80, 520), .85f, Skies.Mote(0xFFB84A));

    /// <summary>
    /// Four walls of 288 stand 320 apart, the first from 16 to 304, the next from 336. Pillars at
    /// 320 and 960 and braziers at 0 and 640 cover the gaps of 32. The two ridges share wave and
    /// seed, so the moat's bright rim is 6 high all along, and the lava hides the feet of all that
    /// stands behind it.
    /// </summary>
    public override Pic Near() =>
        new Pic()
            .Repeat(Wall(), 4, 300, first: 160)
            .Repeat(Pillar(), 2, 304, first: 320)
            .Repeat(Brazier(), 2, 304)
            .Flat(Ridge(294, 4, 7), Hue(Heat))
            .Fade(Ridge(300, 4, 7), new(0, 300), new(0, 360), Hue(0xFFA838), Hue(0xE8502E))
            .Strew(
                11,
                (314, 344),
                1,
                new Pic().Flat(Oval(0, 0, 34, 4), Hue(Heat)),
                new Pic().Flat(Oval(0, 0, 26, 5), Hue(0xB83A36))
            )
            .Strew(5, (356, 366), .34f, Crag());

    /// <summary>
    /// The dark base shows through as joints. Kerbstones are 124 wide in steps of 128, flagstones
    /// 156 in steps of 160, so 4 stay open between neighbours. The rows start at different x to
    /// keep the joints from lining up.
    /// </summary>
    public override Pic Ground() =>
        new Pic()
            .Flat(Ridge(34, 0, 0), Basalt.Shade)
            .Repeat(new Pic().Form(Box(2, 0, 124, 44, 7), Basalt, 9, 4), 10, 24)
            .Repeat(Flagstone(36), 8, 74)
            .Repeat(Flagstone(44), 8, 114, first: 80)
            .Repeat(Flagstone(80), 8, 162, first: 20)
            .Strew(4, (120, 186), 1, Fissure());

    /// <summary>
    /// The lower edge is shifted 8 to the left at both ends, so neighbours slant alike and the
    /// joint keeps its width.
    /// </summary>
    private static Pic Flagstone(float height) =>
        new Pic().Form(Poly($"6,0 162,0 154,{height} -2,{height}", 7), Paving, shade: 4);

    public static Pic Fissure()
    {
        // One line is stroked twice: wide, faint and blurred as the glow, then narrow and solid on
        // top.
        var line = Line("-44,0! -20,-6! -2,5! 18,-3! 44,4!");
        return new Pic().Flat(line.Stroked(10), Hue(Lava, 130), blur: 4).Flat(line.Stroked(4), Hue(0xFFB84A));
    }

    public static Pic Crag() =>
        new Pic().Form(Poly("-130,0 -84,-130 -58,-100 -8,-240 40,-120 66,-160 130,0", 5), Basalt, 26, 5);

    public static Pic Volcano()
    {
        var volcano = new Pic();
        // The smoke is painted before the mountain, which covers its lower end. The puffs run from
        // the highest and largest, at -590, down to the smallest near the crater, each over the
        // one before.
        foreach (var (x, y, size) in new[] { (150, -590, 3.4f), (50, -540, 2.8f), (-30, -500, 2), (10, -450, 1.8f) })
            volcano.Put(Specks.Puff().Hazed(0x54284E, .9f), x, y, size: size);
        // The streams and the pool are marks on the cone and must follow its Form; the thin Heat
        // stream comes last to lie inside the wider Lava.
        return volcano
            .Shine(0, -400, 230, Lava, 220)
            .Form(Blob("-440,0! -220,-170 -74,-400! -30,-386! 10,-398! 70,-392! 220,-170 440,0!"), 0x64365A)
            .Dab(Poly("30,-410 70,-250 40,-130 110,0 460,0 460,-410"), Hue(0x3A1E48, 110))
            .Dab(Tube("-30,-396,22 -44,-320,12 -96,-240,12 -104,-160,9 -170,-60,8"), Hue(Lava))
            .Dab(Tube("24,-396,20 36,-330,10 18,-270,9 54,-190,4"), Hue(Lava))
            .Dab(Oval(0, -396, 80, 24), Hue(Lava))
            .Dab(Tube("-20,-396,14 -42,-326,5 -92,-246,3"), Hue(Heat));
    }

    public static Pic Keep()
    {
        Tone wall = 0x42305A,
            roof = 0x2F2048;
        var keep = new Pic();
        // The outer, lower towers come first, so the inner ones overlap them.
        foreach (var (x, height) in new[] { (-200, 200), (200, 210), (-110, 280), (110, 270) })
            keep.Put(Tower(height, wall, roof, Hue(Lava)), x);
        var horn = Tube("-40,-330,20 -76,-372,13 -66,-436,2");
        // Each Form stands before the last: horns, then the middle tower over their roots, then
        // the long wall, 376 wide, over its foot. The eyes have to be dabbed between the two
        // ramparts to land on the tower. The gate reaches 42 below the ground, so only its arched
        // top is seen as round.
        return keep.Form(horn.And(horn.Flip()), roof)
            .Form(Rampart(3, 340), wall, shade: 18)
            .Dab(Poly("-40,-300 -8,-282 -34,-270", 2).And(Poly("40,-300 8,-282 34,-270", 2)), Hue(Heat))
            .Form(Rampart(9, 150), wall, shade: 8)
            .Dab(Box(-44, -128, 88, 170, 44), Hue(Lava))
            .Dab(Poly("-46,-132 46,-132 40,-84 27,-108 14,-80 0,-108 -14,-80 -27,-108 -40,-84"), wall.Base);
    }

    private static Pic Wall()
    {
        // Seven merlons make it 288 wide, which Near's spacing counts on.
        var wall = new Pic().Form(Rampart(7, 76), Basalt, shade: 4, rim: 3);
        foreach (var (x, y) in new[] { (-110, -60), (-30, -40), (60, -62), (84, -30), (-90, -28) })
            wall.Dab(Box(x, y, 40, 16, 4), Basalt.Calm.Shade);
        return wall.Dab(Box(-150, -16, 300, 20), Hue(Lava, 70));
    }

    /// <summary>
    /// The crown is formed over the column's top, and the banner, with its emblem, in front of
    /// both.
    /// </summary>
    private static Pic Pillar() =>
        new Pic()
            .Form(Box(-40, -190, 80, 190), Basalt, 16, 4)
            .Form(Poly("-52,-176 -56,-236 -30,-210 0,-252 30,-210 56,-236 52,-176", 4), Basalt, 10, 4)
            .Form(Poly("-25,-170 25,-170 25,-56 0,-78 -25,-56"), 0xC0384A, shade: 6)
            .Dab(Poly("-15,-112 -17,-142 -7,-130 0,-146 7,-130 17,-142 15,-112"), Hue(Heat));

    /// <summary>
    /// The flame is put between post and bowl, so the bowl's rim at -156 covers its lower end.
    /// </summary>
    public static Pic Brazier() =>
        new Pic()
            .Form(Box(-28, -124, 56, 124), Basalt, 12, 4)
            .Put(Specks.Flame(1.2f), 0, -182, size: .95f)
            .Form(Poly("-48,-156 48,-156 30,-120 -30,-120", 6), Basalt, 9, 4);
}
