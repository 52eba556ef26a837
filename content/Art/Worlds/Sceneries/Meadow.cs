/*
 * Paints a green landscape in three layers, with the buildings and plants that stand in it. Far
 * paints sky, clouds and birds and then puts Horizon over them, so Horizon can also serve without
 * a sky. Near goes from the hazed back hill to the clear bushes in front, and Ground strews
 * pebbles, tufts and flowers over a road. The loops in the figure methods drop the return value of
 * the drawing calls and rely on them changing the picture in place.
 */
using static Torvel.Art.Land;
using static Torvel.Art.Nature;

namespace Torvel.Art;

/// <summary>Where the road begins: green hills, a windmill, and a castle before the mountains.</summary>
internal sealed class Meadow : Scenery
{
    public static readonly Tone Grass = 0x74C043;
    public static readonly Tone Sand = 0xEBC88D;

    private const uint Haze = 0xCDF3F2;
    private static readonly Tone Mountain = 0x86B9DE;
    private static readonly Tone Leaves = 0x4FA83D;

    /// <summary>White, yellow and pink, 64 across.</summary>
    public static Pic[] Flowers => [Flower(0xFFFFFF), Flower(0xFFD84D), Flower(0xFF8FB3)];

    /// <summary>The far layer without its sky.</summary>
    public static Pic Horizon() =>
        new Pic()
            .Bank(490, 84, 0xE2F6FB)
            .Place(Peak(Mountain).Hazed(Haze, .45f), 470, 660, .72f)
            .Place(Peak(Mountain).Hazed(Haze, .45f), 1000, 660, .78f)
            .Place(Peak(Mountain), 230, 660, .92f)
            .Place(Peak(Mountain), 1210, 660, .8f)
            .Mist(470, 640, Haze, 170)
            .Place(Castle().Hazed(Haze, .22f), 740, 530, .78f)
            .Form(Blob("400,640! 560,552 740,512 920,548 1100,640!"), 0xA5DBA0, rim: 6)
            .Dab(Tube("740,514,14 770,540,11 716,568,14 760,620,20"), Hue(0xE6E6BC))
            .Hill(580, 18, 3, 0xA9DF9C);

    public override Pic Far() =>
        new Pic()
            .Wash(0, 520, Hue(0x3FA9EE), Hue(Haze))
            .Place(Skies.Cloud(Bits.White), 220, 200, .8f)
            .Place(Skies.Cloud(Bits.White), 900, 130, .5f)
            .Place(Skies.Cloud(Bits.White), 1110, 280, .6f)
            .Place(Skies.Bird(0xFFFFFF), 500, 230, .7f)
            .Place(Skies.Bird(0xFFFFFF), 556, 204, .5f)
            .Put(Horizon());

    /// <summary>
    /// Figures follow the hill they stand on: the trees with feet at 262 to 276 come before the
    /// hill at 300, those with feet at 340 or lower down after it.
    /// </summary>
    public override Pic Near() =>
        new Pic()
            .Hill(240, 22, 5, 0x9FD984)
            .Strew(9, (262, 276), .46f, Tree().Hazed(Haze, .38f))
            .Place(Windmill().Hazed(Haze, .15f), 400, 290, .9f)
            .Hill(300, 18, 9, 0x90D06C)
            .Place(Tree().Hazed(Haze, .12f), 90, 340, 1)
            .Place(Tree().Hazed(Haze, .12f), 210, 346, .76f)
            .Place(Tree().Hazed(Haze, .12f), 980, 340, .8f)
            .Place(Tree().Hazed(Haze, .12f), 1130, 346, 1.08f)
            .Place(Cottage(Palette.Bone, 0xE2775A).Hazed(Haze, .12f), 660, 340, .8f)
            .Place(Fence(), 750, 346)
            .Strew(6, (352, 364), .9f, Bush(0x62B84C));

    public override Pic Ground() =>
        Road(Grass, Sand)
            .Strew(28, (96, 200), .9f, Pebble(Sand))
            .Strew(24, (64, 72), .85f, Tuft(Grass))
            .Strew(14, (40, 56), .34f, Flowers);

    private static Pic Flower(uint petals)
    {
        var flower = new Pic();
        // Five petals at 72 degrees close the circle. A petal's centre is 18 out and its radius
        // 14, so the flower reaches 32, half its width of 64. The orange disc comes last to cover
        // the gap in the middle.
        for (var i = 0; i < 5; i++)
            flower.Flat(Oval(0, -18, 14).Turn(72 * i), Hue(petals));
        return flower.Flat(Oval(0, 0, 11), Palette.Orange.Base);
    }

    /// <summary>
    /// The four ovals are joined before forming, so that shade and rim follow the crown as one
    /// shape. It reaches down to -56 and hides the trunk's top at -100.
    /// </summary>
    public static Pic Tree() =>
        Footing(70)
            .Form(Blob("-18,4! -11,-30 -12,-100! 12,-100! 11,-30 20,4!"), Palette.Leather, shade: 8)
            .Form(
                Oval(0, -150, 70).And(Oval(-54, -104, 48)).And(Oval(56, -106, 50)).And(Oval(0, -96, 60, 40)),
                Leaves,
                22,
                6
            )
            .Dab(Oval(-26, -176, 22, 13, -30).And(Oval(-62, -116, 14, 8, -30)), Leaves.Calm.Light);

    public static Pic Fence()
    {
        var fence = new Pic().Form(Box(0, -32, 160, 8).And(Box(0, -16, 160, 8)), 0xE9D3A6);
        // Posts start at 6, 40, 74, 108 and 142. The last, 12 wide, ends at 154, so the 160 rails
        // stick out by 6 at both ends.
        for (var x = 6; x < 160; x += 34)
            fence.Form(Box(x, -42, 12, 46, 5), 0xF6E8C8, shade: 4);
        return fence;
    }

    public static Pic Windmill()
    {
        var mill = Footing(70)
            .Form(Poly("-54,4 -34,-160 34,-160 54,4", 4), Palette.Bone, shade: 18)
            .Dab(Box(-14, -44, 28, 60, 14).And(Oval(0, -88, 9)), Palette.Leather.Base)
            .Form(Blob("-44,-154! -30,-192 0,-210 30,-192 44,-154!"), 0xE2775A, shade: 12);
        // The sail points straight up from its origin, which is the point it turns about when put
        // on the mill.
        var sail = new Pic()
            .Form(Box(0, -124, 34, 94, 3), 0xFFFBF0, shade: 4)
            .Dab(Box(0, -96, 34, 5).And(Box(0, -64, 34, 5)), Palette.Wood.Base)
            .Flat(Box(-4, -128, 8, 128, 3), Palette.Planks.Base);
        // The same sail serves four times, at 32, 122, 212 and 302 degrees. The round cap comes
        // after the loop to cover the joint.
        for (var i = 0; i < 4; i++)
            mill.Put(sail, 0, -164, turn: 32 + i * 90);
        return mill.Form(Oval(0, -164, 11), Palette.Leather);
    }

    public static Pic Castle()
    {
        Tone wall = 0xE4E8F5,
            roof = 0x6C7FD8;
        var castle = new Pic();
        foreach (var (x, height) in new[] { (-48f, 290f), (62, 240), (-150, 190), (150, 170) })
        {
            // The tower stands 30 lower and is made 30 taller, so its top stays where height puts
            // it while its foot goes behind the rampart. Flag and pole come first, to lie behind
            // the tower.
            castle
                .Flat(Poly("0,-132 40,-120 0,-106", 2).Move(x, -height), Palette.Red.Base)
                .Flat(Box(x - 2, -height - 132, 4, 44), roof.Shade)
                .Put(Tower(height + 30, wall, roof, roof.Shade), x, 30);
        }
        // The gate's corner radius of 28 is half its width of 56, which makes the top a round
        // arch.
        return castle.Form(Rampart(6, 110).Move(0, 10), wall, shade: 6).Dab(Box(-28, -84, 56, 130, 28), roof.Shade);
    }
}
