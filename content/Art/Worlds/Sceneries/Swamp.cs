/*
 * Paints a swamp in three layers, with its giant mushrooms, hut and water plants. Far and Near
 * reuse Toadstool and Bell at many sizes, hazed by up to .9 at the back and as little as .12 in
 * front. Ground makes its own road from two repeated series of Plank laid over a dark base.
 * MushroomHouse adds windows and lanterns to the picture Toadstool returns, so its coordinates
 * depend on that stem and cap.
 */
using static Torvel.Art.Land;
using static Torvel.Art.Nature;

namespace Torvel.Art;

/// <summary>A misty swamp under giant mushrooms, with a hut on stilts; the road is a boardwalk.</summary>
internal sealed class Swamp : Scenery
{
    private const uint Haze = 0xA6DDB4;
    private const uint Glimmer = 0xF0FF9A;
    private static readonly Tone Moss = 0x5C9E58;
    private static readonly Tone Timber = 0x9A8462;
    private static readonly Tone Stem = 0xE2E6C4;

    /// <summary>
    /// The vines start between -50 and 10, and the dark foliage comes after them to cover where
    /// they begin. The motes come last, to glow in front of the rest.
    /// </summary>
    public override Pic Far() =>
        new Pic()
            .Wash(0, 540, Hue(0x1F5A6A), Hue(0x4E9C8C), Hue(0xCDEDB4))
            .Strew(7, (610, 680), 1.25f, Bell(0x6FB79C).Hazed(0x7CC0A0, .9f), Toadstool(0x6FB79C).Hazed(0x86C8A4, .9f))
            .Place(Bell(0x5A7FC8).Hazed(0x6FB79C, .55f), 160, 640, 1.75f)
            .Place(Toadstool(0x9A62C8).Hazed(0x6FB79C, .55f), 1090, 640, -1.5f)
            .Place(MushroomHouse().Hazed(0x6FB79C, .36f), 660, 640, 2.05f)
            .Mist(430, 620, Haze, 235)
            .Bank(606, 40, 0x84C49E)
            .Strew(13, (-50, 10), 1, Vine())
            .Strew(12, (-16, 8), 1, new Pic().Form(Oval(0, 0, 90, 46), 0x1E5058))
            .Strew(16, (170, 520), 1, Skies.Mote(Glimmer));

    /// <summary>
    /// The water starts at 272, below the feet of the distant mushrooms at 254 to 262. An islet is
    /// placed before what grows on it.
    /// </summary>
    public override Pic Near() =>
        new Pic()
            .Hill(248, 8, 5, 0x6DB088)
            .Strew(7, (254, 262), .34f, Toadstool(0xB06CC8).Hazed(Haze, .45f), Bell(0x58A8D8).Hazed(Haze, .45f))
            .Wash(272, 370, Hue(0x86CDB0), Hue(0x3F8F88))
            .Strew(12, (284, 340), 1, new Pic().Flat(Box(-40, 0, 80, 4, 2), Hue(0xDFFFE0, 110)))
            .Strew(8, (296, 344), 1, LilyPad())
            .Place(StiltHut().Hazed(Haze, .16f), 850, 312, .9f)
            .Place(Islet(), 300, 336)
            .Place(Toadstool(0xC85CB0).Hazed(Haze, .14f), 290, 330, .98f)
            .Place(Bell(0x4FB4E0).Hazed(Haze, .12f), 392, 334, .5f)
            .Place(Islet(), 1130, 342, .7f)
            .Place(Bell(0x8A70E0).Hazed(Haze, .12f), 1130, 338, .86f)
            .Strew(7, (352, 364), 1, Cattails());

    /// <summary>
    /// Boards are 60 wide and the second series starts 64 along, which leaves a gap of 4 where the
    /// dark ridge shows. The board tops at 72 and 75 cover the ridge's upper edge at 76.
    /// </summary>
    public override Pic Ground() =>
        new Pic()
            .Hill(26, 8, 4, Moss)
            .Strew(18, (48, 66), 1, Tuft(Moss))
            .Strew(7, (54, 66), .17f, Toadstool(0xFF8FC8), Bell(0x7FE8FF))
            .Flat(Ridge(76, 0, 0), Timber.Deep)
            .Repeat(Plank(Timber, 72), 10, 0)
            .Repeat(Plank(0xA48E68, 75), 10, 0, first: 64)
            .Strew(7, (76, 82), 1, new Pic().Form(Blob("-40,-4 0,-10 42,-4 24,10 4,5 -18,14"), Moss, shade: 4));

    /// <summary>
    /// The board shifts 24 to the left on its way down. Its foot at 250 lies beyond the layer's
    /// height of 240, which keeps the rounded lower corners out of the layer.
    /// </summary>
    private static Pic Plank(Tone wood, float top) =>
        new Pic()
            .Form(Poly($"0,{top} 60,{top} 36,250 -24,250", 5), wood, shade: 5, rim: 3)
            .Dab(Oval(16, 92, 3).And(Oval(40, 92, 3)), wood.Shade)
            .Line(Line("22,124 19,150 13,176"), 3, wood.Calm.Shade);

    /// <summary>
    /// The underside comes first, then the stem over it with a shadow near its top, and then the
    /// cap, which hides the stem's end at -166.
    /// </summary>
    public static Pic Toadstool(Tone cap) =>
        new Pic()
            .Form(Oval(4, -160, 106, 22), cap.Far)
            .Form(Blob("-34,4! -20,-50 -12,-110 -14,-166! 22,-166! 20,-110 20,-50 34,4!"), Stem, shade: 12)
            .Dab(Box(-30, -170, 70, 24), Stem.Shade)
            .Form(Blob("-112,-160 -92,-208 -34,-242 40,-242 98,-208 118,-160 60,-166 0,-170 -60,-166"), cap, 12, 4)
            .Dab(Oval(-52, -206, 20, 13, -25).And(Oval(14, -220, 22, 12)).And(Oval(70, -192, 15, 11, 30)), cap.Light)
            .Dab(Oval(-6, -186, 10, 7).And(Oval(-88, -178, 8, 6)), cap.Light);

    public static Pic Bell(Tone cap) =>
        new Pic()
            .Form(Tube("0,0,14 -10,-70,9 4,-170,8"), Stem, shade: 6)
            .Form(
                Blob("-58,-150! -44,-200 -22,-244 6,-258 32,-240 50,-198 68,-150! 36,-156 6,-146 -26,-156"),
                cap,
                14,
                4
            )
            .Line(Line("-8,-236 -20,-200 -26,-166"), 5, cap.Calm.Light)
            .Line(Line("14,-232 16,-196 14,-162"), 5, cap.Calm.Light);

    public static Pic MushroomHouse() =>
        Toadstool(0xD8629A)
            .Shine(2, -112, 34, 0xFFE27A)
            .Flat(Box(-4, -124, 13, 20, 6).And(Box(-9, -84, 12, 17, 6)), Hue(0xFFE27A))
            .Flat(Stroke("-76,-164 -76,-134", 1.5f).And(Stroke("82,-164 82,-122", 1.5f)), Timber.Deep)
            .Put(Skies.Mote(0xFFE27A), -76, -130, size: 1.5f)
            .Put(Skies.Mote(0xFFE27A), 82, -118, size: 1.5f);

    /// <summary>
    /// The floor beam spans -76 to -63 and comes after stilts, walls and door to cover their ends
    /// at -70 and -64. The roof comes last to cover the walls' top at -152.
    /// </summary>
    public static Pic StiltHut() =>
        new Pic()
            .Form(
                Stroke("-52,-70 -60,6", 11).And(Stroke("50,-70 60,6", 11)).And(Stroke("-54,-14 52,-56", 7)),
                Timber.Far
            )
            .Form(Poly("-56,-70 -62,-152 60,-152 54,-70"), Timber, shade: 12)
            .Dab(Box(-40, -124, 30, 60, 12), Timber.Deep)
            .Dab(Oval(24, -110, 14), Hue(0xFFE27A))
            .Form(Box(-82, -76, 164, 13, 5), Timber, shade: 4)
            .Form(
                Blob("-94,-132! -40,-186 -6,-226 26,-252! 26,-208 52,-172 92,-134! 40,-142 0,-134 -44,-142"),
                0x7FA04E,
                14,
                4
            );

    private static Pic Vine()
    {
        var vine = new Pic().Flat(Tube("0,0,5 8,50,4 -4,100,3 4,150,2"), Hue(0x266660));
        // Leaves alternate sides: an odd i gives x 14 and a turn of 35, an even i x -8 and -35. At
        // 28 apart, the fifth hangs at 140, just short of the stem's end at 150.
        for (var i = 1; i <= 5; i++)
            vine.Flat(Oval(i % 2 * 22 - 8, i * 28, 13, 7, i % 2 * 70 - 35), Hue(0x2E7868));
        return vine;
    }

    private static Pic Islet() => new Pic().Form(Blob("-140,8! -80,-14 20,-20 110,-12 150,8! 0,14"), Moss, 6, 4);

    /// <summary>
    /// The wedge's outer corners, 30,2 and 16,12, lie outside the 28 by 9 oval, so the notch is
    /// open at the rim.
    /// </summary>
    public static Pic LilyPad() =>
        new Pic().Form(Oval(0, 0, 28, 9).Without(Poly("0,0 30,2 16,12")), 0x8FCF68, shade: 3);

    public static Pic Cattails()
    {
        // One reed serves twice, at different leans and sizes; the tuft comes last to hide both
        // feet.
        var reed = new Pic().Flat(Stroke("0,0 0,-92", 4), Moss.Shade).Form(Box(-6, -84, 12, 32, 6), 0x8B6248, shade: 4);
        return new Pic().Put(reed, -8, 0, -10, .8f).Put(reed, 6, 0, 6).Put(Tuft(Moss), size: 1.7f);
    }
}
