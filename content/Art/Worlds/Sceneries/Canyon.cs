/*
 * Paints the three layers of the canyon tile: Far with sky and hazy rocks, Near with the plants
 * and stones, and Ground with the road. Each override builds a new Pic from back to front, placing
 * pieces made by the static methods below and by Nature. Mesa, Spire and Arch only give an
 * outline; Banded turns it into striped rock. Land's helpers repeat whatever sticks out at one end
 * of the tile at the other, so the ends match.
 */
using static Torvel.Art.Land;
using static Torvel.Art.Nature;

namespace Torvel.Art;

/// <summary>A desert canyon: banded mesas, a great stone arch, cacti and a giant's ribs.</summary>
internal sealed class Canyon : Scenery
{
    /// <summary>
    /// The horizon's colour in the sky, and also what most distant things are mixed with. Change it
    /// here and sky, mist and haze stay in step.
    /// </summary>
    private const uint Haze = 0xFFE3B8;
    private static readonly Tone Rock = 0xDB7F56;
    private static readonly Tone Sand = 0xF2C674;
    private static readonly Tone Clay = 0xE8AE78;
    private static readonly Tone Green = 0x5FA86A;

    /// <summary>
    /// Haze stands in for distance: .68 for the small mesas at the back, .32 for the big one, .24
    /// for the arch. The last hill has its crest between 568 and 600, so it covers the rocks' feet
    /// at 630 and below.
    /// </summary>
    public override Pic Far() =>
        new Pic()
            .Wash(0, 500, Hue(0x3DB4D6), Hue(0xA8E0DA), Hue(Haze))
            .Place(Skies.Sun(0xFFF8D6), 1010, 190)
            .Place(Skies.Wisp(0xFFFFFF, 150), 250, 150)
            .Place(Skies.Wisp(0xFFFFFF, 120), 1120, 270, .7f)
            .Place(Skies.Bird(0x8A5A5A), 420, 230, .8f)
            .Place(Skies.Bird(0x8A5A5A), 350, 262, .55f)
            .Strew(4, (630, 660), .72f, Mesa().Hazed(0xF0CDC0, .68f))
            .Place(Mesa().Hazed(Haze, .32f), 150, 640, 1.05f)
            .Place(Spire().Hazed(Haze, .36f), 1110, 630, 1.15f)
            .Place(Spire().Hazed(Haze, .45f), 1020, 630, .8f)
            .Place(Arch().Hazed(Haze, .24f), 690, 630)
            .Mist(480, 640, Haze, 190)
            .Hill(584, 16, 7, 0xF8D9A0);

    /// <summary>
    /// There is no Wash here, so the layer stays clear above its hills and things. Ribs and hoodoo
    /// are placed before the second hill, which buries their feet; the cacti after it stand in
    /// front.
    /// </summary>
    public override Pic Near() =>
        new Pic()
            .Hill(246, 26, 4, 0xF5CD8A)
            .Strew(6, (276, 286), .4f, Saguaro().Hazed(Haze, .4f), Boulder(Rock).Hazed(Haze, .3f))
            .Place(Ribs().Hazed(Haze, .15f), 760, 312)
            .Place(Hoodoo(), 330, 320)
            .Hill(304, 18, 8, 0xEFBB6E)
            .Place(Saguaro(), 120, 346, 1.1f)
            .Place(Saguaro(), 540, 342, -.72f)
            .Place(Saguaro(), 1090, 348, .95f)
            .Place(Boulder(Rock), 960, 350, 1.1f)
            .Strew(4, (350, 358), .9f, PricklyPear());

    /// <summary>
    /// Strew seeds its Chance from count and heights, here 8 * 31 + 104 * 7 + 190 = 1166 for the
    /// cracks, so changing one of these reshuffles the row. Tufts and boulders keep to the verge,
    /// above the road.
    /// </summary>
    public override Pic Ground() =>
        Road(Sand, Clay)
            .Strew(8, (104, 190), 1, Crack())
            .Strew(16, (96, 200), .8f, Pebble(Clay))
            .Strew(11, (48, 68), .9f, Tuft(0xC9A04E))
            .Strew(3, (56, 64), .4f, Boulder(Rock));

    private static Pic Banded(SKPath outline)
    {
        var rock = new Pic().Form(outline, Rock, shade: 30, rim: 6);
        // The bands are 800 wide, more than any outline passed in, and rely on Dab to keep to the
        // rock formed just before. Fixed heights make the layers agree from rock to rock; the one
        // at -352 shows only on the arch, since mesa and spire end lower.
        foreach (var (y, height) in new[] { (-352, 14), (-280, 24), (-232, 9), (-170, 28), (-104, 12) })
            rock.Dab(Box(-400, y, 800, height).Turn(-2), Rock.Light.WithAlpha(120));
        return rock;
    }

    public static Pic Mesa() =>
        Banded(Poly("-290,0 -190,-130 -176,-300 -140,-322 40,-322 62,-296 68,-236 140,-232 160,-120 280,0", 12));

    public static Pic Spire() => Banded(Poly("-110,0 -46,-120 -34,-290 -8,-306 26,-292 40,-130 110,0", 10));

    /// <summary>
    /// The opening reaches down to 20, past the feet at 0, so it cuts right through and leaves no
    /// sill.
    /// </summary>
    public static Pic Arch() =>
        Banded(
            Poly("-290,0 -226,-140 -214,-300 -150,-392 -20,-424 130,-404 206,-320 222,-150 290,0", 26)
                .Without(Blob("-140,20! -134,-190 -84,-306 14,-340 104,-296 140,-170 150,20!"))
        );

    public static Pic Hoodoo() =>
        new Pic()
            .Form(
                Blob("-66,10! -36,-50 -38,-100 -20,-150 -16,-190! 18,-190! 24,-140 40,-96 38,-46 70,10!"),
                0xC46A4E,
                16,
                4
            )
            .Dab(Box(-70, -112, 140, 16).And(Box(-70, -60, 140, 9)), Rock.Calm.Light)
            .Form(Poly("-60,-186 -44,-230 30,-240 62,-206 48,-180", 12), 0xB8634C, 12, 4);

    /// <summary>
    /// The arms come first so that the trunk covers their joints. The trunk's box ends at 24 with
    /// corners of 22; cutting all below 4 leaves a flat foot instead of a round one.
    /// </summary>
    public static Pic Saguaro() =>
        Footing(50)
            .Form(Tube("-8,-74,14 -48,-84,14 -54,-140,13"), Green, 8, 4)
            .Form(Tube("8,-104,13 44,-114,13 50,-166,12"), Green, 8, 4)
            .Form(Box(-22, -206, 44, 230, 22).Without(Box(-30, 4, 60, 30)), Green, 12, 4)
            .Line(Line("-7,-186 -7,-8"), 4, Green.Calm.Shade)
            .Flat(Star(4, -208, 6, 14, 8, 3), Hue(0xFF8FB3));

    public static Pic PricklyPear() =>
        new Pic()
            .Form(Oval(-22, -46, 13, 18, -30), Green, 5)
            .Form(Oval(20, -50, 14, 19, 25), Green, 5)
            .Form(Oval(0, -18, 20, 24), Green, 7, 3)
            .Flat(Oval(28, -70, 6).And(Oval(-32, -63, 5)), Hue(0xF0607A));

    public static Pic Ribs()
    {
        var ribs = new Pic();
        // Index pairs each size with its place, which sets the ribs 44 apart, at x = -90, -46, -2,
        // 42 and 86. Their lower ends lie below the ground line, ready to be buried by a hill.
        foreach (var (index, size) in new[] { .8f, 1.05f, 1, .82f, .6f }.Index())
            ribs.Put(
                new Pic().Form(Tube("0,20,12 -16,-50,11 0,-110,8 38,-142,3"), Palette.Bone, 7),
                index * 44 - 90,
                0,
                0,
                size
            );
        return ribs;
    }

    public static Pic Crack() =>
        new Pic().Flat(Stroke("-44,2! -18,-4! 2,4! 40,-3!", 4).And(Stroke("2,4! 12,14! 30,16!", 3)), Clay.Calm.Shade);
}
