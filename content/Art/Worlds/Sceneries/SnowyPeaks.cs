/*
 * Paints snowy mountains at dawn in three layers, with the figures that stand in them. The layers
 * chain their calls from back to front, and later hills hide the feet of what was placed before
 * them. Fir and NorthernLights repeat one shape at changing sizes or heights, while Horn and
 * Beacon lay snow over formed rock. Snow and Granite are shared by the land and the figures, so
 * changing either recolours both.
 */
using static Torvel.Art.Land;
using static Torvel.Art.Nature;

namespace Torvel.Art;

/// <summary>High mountains at dawn: northern lights, a beacon on the pass, firs round a frozen lake.</summary>
internal sealed class SnowyPeaks : Scenery
{
    private const uint Haze = 0xE6DAF5;
    private static readonly Tone Snow = new(Bits.White, Hue(0xEEF5FF), Hue(0xA9C0EE), Hue(0x8AA0D8));
    private static readonly Tone Granite = 0x7480C8;
    private static readonly Tone Needles = 0x34788E;
    private static readonly Tone Trodden = 0xB9C6EA;

    /// <summary>
    /// The horns' feet at 650 lie below the last hill at 598, which hides them. The mist comes
    /// before the firs, so these get their haze from Hazed alone.
    /// </summary>
    public override Pic Far() =>
        new Pic()
            .Wash(0, 520, Hue(0x343C9E), Hue(0x8486DC), Hue(0xFFCBD9))
            .Strew(22, (20, 250), .9f, Skies.Starlet())
            .Put(NorthernLights())
            .Strew(4, (640, 670), .78f, Peak(0xA9A6E4))
            .Place(Horn(), 330, 650, 1.04f)
            .Place(Horn(), 1130, 650, .8f)
            .Place(Beacon().Hazed(Haze, .15f), 750, 630)
            .Mist(470, 630, Haze, 220)
            .Strew(26, (596, 614), .3f, Fir().Hazed(0xB4BCE8, .75f))
            .Hill(598, 10, 3, 0xD5DFFA);

    /// <summary>
    /// The streaks run from y 260 to 320, past the lake's 268 to 316, and rely on Dab keeping to
    /// the shape formed just before. The snow hill at 312 then covers the near shore.
    /// </summary>
    public override Pic Near() =>
        new Pic()
            .Hill(246, 18, 5, 0xDCE8FF)
            .Strew(8, (262, 276), .5f, Fir().Hazed(Haze, .42f))
            .Form(Oval(660, 292, 250, 24), 0x9BDCF5)
            .Dab(
                Poly("560,260 600,260 550,320 510,320").And(Poly("740,260 756,260 706,320 690,320")),
                Hue(0xFFFFFF, 150)
            )
            .Hill(312, 12, 9, Snow)
            .Place(Fir(), 80, 346, 1.12f)
            .Place(Fir(), 190, 352, .8f)
            .Place(Cottage(0xB07C58, Snow), 370, 340, .85f)
            .Place(Snowman(), 850, 342)
            .Place(Fir(), 1000, 348, .86f)
            .Place(Fir(), 1120, 352, 1.04f);

    public override Pic Ground() =>
        Road(Snow, Trodden)
            .Strew(14, (96, 200), 1, Pebble(Trodden))
            .Strew(6, (66, 76), .62f, Bush(Snow))
            .Strew(4, (54, 64), 1, IceShards())
            .Strew(12, (92, 196), .8f, Skies.Starlet());

    private static Pic NorthernLights()
    {
        var lights = new Pic();
        for (var i = 0; i < 22; i++)
        {
            // The f in 22f matters: whole-number division would give 0 for each band. The share
            // ends at 21/22, just short of the fully clear colour.
            var color = Tone.Mix(Hue(0x7CFFD0, 120), Hue(0x8FB8FF, 0), i / 22f);
            // Taking away the same ridge 8 lower leaves a wavy band 8 high. With steps of 6,
            // neighbours overlap by 2: the first lies around 190 to 198, the next around 184 to
            // 192.
            lights.Flat(Ridge(190 - i * 6, 56, 4).Without(Ridge(198 - i * 6, 56, 4)), color, blur: 4);
        }
        return lights;
    }

    /// <summary>
    /// Snow and shadow are drawn larger than the rock, up to -520 and -510 over a summit at -500,
    /// and rely on Dab to keep them on it. The shadow comes after the snow to darken both.
    /// </summary>
    public static Pic Horn() =>
        new Pic()
            .Form(Poly("-380,0 -230,-250 -170,-220 -70,-400 10,-500 70,-390 130,-300 180,-330 380,0", 10), Granite)
            .Dab(
                Poly(
                    "-300,-520 300,-520 230,-210 170,-262 120,-200 70,-290 20,-230 -30,-310 -90,-230 -130,-262 -190,-150 -230,-190 -290,-130"
                ),
                Snow.Base
            )
            .Dab(Poly("10,-510 -14,-380 40,-290 0,-170 60,0 400,0 400,-510"), Hue(0x4A4FA8, 85));

    /// <summary>
    /// The towers' feet at -170 and -180 lie below the rock's upper edge, about -190 to -184, so
    /// the rock must come after them to hide them.
    /// </summary>
    public static Pic Beacon() =>
        new Pic()
            .Shine(0, -318, 110, 0xFFD866, 190)
            .Put(Tower(120, 0x8D8FC4, Snow, Hue(0xFFE27A)), 56, -170, size: .7f)
            .Put(Tower(190, 0x9EA0D2, Snow, Hue(0xFFE27A)), 0, -180, size: .85f)
            .Form(Poly("-180,0 -100,-110 -76,-190 90,-184 110,-100 190,0", 10), Granite, shade: 30)
            .Dab(Blob("-110,-210! 120,-210! 104,-150 60,-162 30,-132 -10,-162 -50,-144 -100,-160"), Snow.Base);

    public static Pic Fir()
    {
        var fir = Footing(60).Form(Box(-10, -44, 20, 48, 3), 0x7A5A58, shade: 6);
        var tier = new Pic()
            .Form(Blob("-76,0! -34,-46 0,-98! 34,-46 76,0! 32,12 -32,12"), Needles, shade: 14)
            .On(Blob("-70,-28 0,-112 70,-28 42,-34 24,-20 2,-36 -22,-16 -42,-32"), Snow, 6);
        // The tiers go from the bottom up, so that each covers the tip of the one below: the first
        // peaks at -38 - 98 = -136, behind the second, whose base is at -98.
        return fir.Put(tier, 0, -38)
            .Put(tier, 0, -98, size: .8f)
            .Put(tier, 0, -152, size: .6f)
            .Put(tier, 0, -196, size: .4f);
    }

    /// <summary>
    /// The arms come first, as their inner ends lie within the body's circle. Body and head overlap
    /// between -61 and -53, and the scarf, -60 to -50, hides the joint.
    /// </summary>
    public static Pic Snowman() =>
        Footing(40)
            .Flat(Stroke("-20,-50 -50,-72", 4).And(Stroke("20,-50 52,-66", 4)), Hue(0x7A5A58))
            .Add(Oval(0, -28, 33), Snow, shade: 10, line: 0)
            .Add(Oval(0, -76, 23), Snow, shade: 7, line: 0)
            .Dab(Oval(-9, -80, 3).And(Oval(6, -80, 3)), Granite.Deep)
            .Flat(Poly("-2,-76 -26,-70 -2,-68"), Palette.Orange.Base)
            .Form(Box(-22, -60, 44, 10, 5).And(Box(8, -56, 10, 26, 4)), 0xE2616F)
            .Form(Poly("-18,-92 -13,-118 13,-118 18,-92", 3), Granite, shade: 6);

    public static Pic IceShards() =>
        new Pic()
            .Form(Poly("4,0 16,-26 24,-20 20,0", 2), 0x8FD0F5, shade: 4)
            .Form(Poly("-10,0 -12,-28 -2,-42 8,-26 6,0", 2), 0xA5E0FA, shade: 6);
}
