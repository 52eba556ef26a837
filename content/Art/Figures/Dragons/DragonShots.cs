/*
 * Draws the projectiles as vector pictures laid out about (0, 0), heading towards +x with y
 * growing downwards. All pairs a dragon's number with a drawing function, so nothing is drawn
 * until a caller invokes Draw, and each call builds a new Pic. Order matters within a chain: Add
 * lays a solid shape over the earlier ones, while Dab and Line mark the solid shape added last.
 * The private drawings can be reached from outside only through All.
 */
namespace Torvel.Art;

/// <summary>What the helper dragons throw, each as large as its collider and pointing right.</summary>
internal static class DragonShots
{
    private static readonly Tone Gold = Palette.Gold;
    /// <summary>
    /// Separate from Palette.Steel, which the club tail uses, so changing either leaves the other
    /// as it was.
    /// </summary>
    private static readonly Tone Steel = 0xD5E2F0;
    private static readonly Tone Wood = 0xB9773F;
    private static readonly Tone Bone = Palette.Bone;
    private static readonly Tone Red = Palette.Red;
    private static readonly Tone Fire = 0xFF8A2E;
    private static readonly Tone Violet = 0xB070F0;
    private static readonly Tone Ice = 0xE6F8FF;
    private static readonly Tone Water = 0x4FA8F5;
    private static readonly Tone Leaf = 0x8FD045;
    private static readonly Tone Iron = 0x6F7794;
    private static readonly Tone Pink = 0xFFB3D9;
    private static readonly Tone Wind = 0xDDE3F2;

    /// <summary>The shots by their dragon's number. Dragons 8 and 16 shoot the powerups' arrow and poison.</summary>
    public static IEnumerable<(int Dragon, Func<Pic> Draw)> All =>
        [
            (1, Fireball),
            (2, Cheese),
            (3, () => Comet(Fire)),
            (4, Snowflake),
            (5, Acorn),
            (6, Hurricane),
            (7, Raindrop),
            (9, Sweet),
            (10, () => new Pic().Shard(-22, 0, 90, 46, Water)),
            (11, Bolt),
            (12, Mine),
            (13, Asteroid),
            (14, Star),
            (15, SkullBomb),
            (17, Dagger),
            (18, Axe),
            (19, Ruby),
            (20, Spiral),
        ];

    public static Pic Fireball() => Comet(Violet);

    /// <summary>
    /// The lowest hole reaches y = 21 while the cheese ends at y = 17, so it shows as a bite out of
    /// the bottom edge.
    /// </summary>
    public static Pic Cheese() =>
        new Pic()
            .Add(Poly("-23,-4 12,-20 23,-6 23,17 -23,17", 3), Gold, 3, line: 4)
            .Dab(Poly("-24,-4 12,-22 24,-6"), Gold.Light)
            .Dab(Oval(-10, 6, 5), Gold.Deep)
            .Dab(Oval(11, 3, 4), Gold.Deep)
            .Dab(Oval(4, 16, 5), Gold.Deep);

    public static Pic Snowflake()
    {
        // The bar runs from -22 to 22 through the middle, so each copy gives two opposite arms,
        // and turns of 0, 60 and 120 degrees make all six.
        var arm = Box(-22, -4, 44, 8, 4);
        // Bars and hub are joined into one shape before Add, so the ink follows the outer outline
        // only and does not cross the middle.
        return new Pic()
            .Add(arm.And(arm.Turn(60)).And(arm.Turn(120)).And(Oval(0, 0, 11)), Ice, 2, 0, line: 4)
            .Dab(Oval(0, 0, 5), Water.Light);
    }

    /// <summary>
    /// Stalk, nut, then cap: the cap spans y = -18 to -1 and so hides both the stalk's foot at -12
    /// and the nut's top at -6.
    /// </summary>
    public static Pic Acorn() =>
        new Pic()
            .Add(Box(-3, -24, 6, 12, 2), Wood.Far, 0, 0, line: 4)
            .Add(Blob("-14,-6! 14,-6! 11,12 0,22! -11,12"), Fire, 4, line: 4)
            .Add(Blob("-18,-1! -13,-14 0,-18 13,-14 18,-1!"), Wood, 4, line: 4);

    /// <summary>
    /// A loose leaf for Hurricane, which shrinks it to .7 and turns it.
    /// </summary>
    private static Pic Leaflet() =>
        new Pic()
            .Add(Blob("-22,10! -10,-14 24,-14! 12,13"), Leaf, 5, line: 4)
            .Line(Line("-20,9 0,0 14,-8"), 4, Leaf.Deep);

    public static Pic Raindrop() =>
        new Pic().Add(Blob("-32,0! -6,-12 10,-16 22,0 10,16 -6,12"), Water, 5, line: 4).Gloss(8, -7, 7, 3, 0);

    /// <summary>
    /// The red grip has to follow the shaft directly, before the blade becomes the last solid
    /// shape. The white line is centred on the cutting edge, so only the inner half of its 14 units
    /// shows on the steel.
    /// </summary>
    public static Pic Axe() =>
        new Pic()
            .Add(Box(-5, -46, 10, 94, 4), Wood, 3)
            .Line(Line("-8,28 8,28"), 14, Red.Base)
            .Add(Blob("-12,-38! 8,-38 26,-50! 36,-26 26,-2! 8,-18 -12,-20!"), Steel, 0)
            .Line(Line("27,-50 36,-26 27,-2"), 14, Bits.White);

    /// <summary>
    /// The white glint shares two corners with the light inner facet, (-12, -5) and (-6, -12); move
    /// them together or the glint leaves the facet.
    /// </summary>
    public static Pic Ruby() =>
        new Pic()
            .Add(Poly("-10,-21 10,-21 21,-9 21,9 10,21 -10,21 -21,9 -21,-9", 2), Red, 6, 0)
            .Dab(Poly("-6,-12 6,-12 12,-5 12,5 6,12 -6,12 -12,5 -12,-5"), Red.Light)
            .Dab(Poly("-12,-5 -6,-12 4,-12 -12,4"), Bits.White);

    /// <summary>
    /// The skull comes after the fuse and jaw because it covers where they join it: it spans y =
    /// -30 to 24, the fuse starts at -26 and the jaw at 12. The tooth lines start at 24, just where
    /// the jaw comes into view, and must be drawn while the jaw is still the last solid shape.
    /// </summary>
    public static Pic SkullBomb() =>
        new Pic()
            .Add(Stroke("0,-26 4,-37 13,-40", 6), Wood, 0, 0, line: 4)
            .Add(Box(-15, 12, 30, 20, 6), Bone, 4)
            .Line(Line("-5,24 -5,34"), 3.5f)
            .Line(Line("5,24 5,34"), 3.5f)
            .Add(Oval(0, -3, 31, 27), Bone, 6)
            .Dab(Oval(-12, 0, 9, 10), Bits.Dark)
            .Dab(Oval(12, 0, 9, 10), Bits.Dark)
            .Dab(Oval(-11, 1, 4), Fire.Base)
            .Dab(Oval(11, 1, 4), Fire.Base)
            .Dab(Poly("0,9 4,17 -4,17"), Bits.Dark);

    /// <summary>
    /// The round head leads at x = 20 and three tongues trail behind, the longest to x = -48. Only
    /// the flame's tone differs between the shots of dragons 1 and 3.
    /// </summary>
    private static Pic Comet(Tone flame) =>
        new Pic()
            .Add(Blob("20,0 6,-18 -16,-17 -36,-16! -26,-6 -48,2! -26,8 -32,17! -12,17 6,18"), flame, 0, 0, line: 4)
            .Dab(Blob("14,0 3,-11 -24,1! 3,11"), flame.Light)
            .Dab(Oval(4, 0, 6), Bits.White);

    /// <summary>200 by 400, standing on its tip; sheer, so that whoever it passes stays in sight.</summary>
    private static Pic Hurricane()
    {
        const int gusts = 8;
        var wind = new Pic();
        // Builds the funnel from the tip upwards. The ovals' centres lie 46 apart while the half
        // heights of neighbours add up to at least 55, so the gusts overlap without gaps.
        for (var gust = 0; gust < gusts; gust++)
        {
            // The sine sways the funnel by up to 13 to either side. The last gust, 7, sits at
            // about (0, -356).
            var (x, y) = (13 * MathF.Sin(gust * .9f), -34 - gust * 46f);
            // These are half sizes: gust 0 gets 20 by 27 and gust 7 gets 93.5 by 35.4, so the
            // funnel is about 187 wide and its top lies near y = -391. Changing the steps or the
            // count changes the overall 200 by 400.
            var (width, height) = (20 + gust * 10.5f, 27 + gust * 1.2f);
            var whirl = Oval(x, y, width, height, -8);
            // Cutting away a copy moved 8 upwards leaves a crescent along the lower edge. The
            // sideways shift alternates, so even gusts are thick at the right and odd ones at the
            // left, which looks like spinning.
            var streak = whirl.Without(whirl.Move(gust % 2 == 0 ? -8 : 8, -8));
            // Flat with low alpha keeps the wind sheer; 36 of 255 is about 14 percent. The dark
            // streak goes 4 lower and before the white one, so just a thin shadow shows beneath
            // it.
            wind.Flat(whirl, Wind.Base.WithAlpha(36))
                .Flat(streak.Move(0, 4), Iron.Base.WithAlpha(180))
                .Flat(streak, Bits.White.WithAlpha(215));
        }

        // The ring lies inside the top gust as the funnel's mouth. The leaves come last, over the
        // wind, and hover at its rim: near y = -110 the funnel reaches x = 54 or so, and the leaf
        // is centred at 62.
        return wind.Flat(Oval(0, -8, 40, 9), Bits.White.WithAlpha(130), 3)
            .Flat(Oval(0, -366, 76, 17, -8).Stroked(5), Bits.White.WithAlpha(170))
            .Put(Leaflet().Sized(.7f), -66, -200, 30)
            .Put(Leaflet().Sized(.7f), 62, -110, 130);
    }

    /// <summary>
    /// The ball hides the pinched middle of the wrapper. Both stripes run past the ball's half
    /// height of 15, so that they end at its edge and not short of it.
    /// </summary>
    public static Pic Sweet() =>
        new Pic()
            .Add(Poly("-29,-13 0,0 29,-13 26,0 29,13 0,1 -29,13 -26,0", 1), Pink, 0, 0, line: 4)
            .Add(Oval(0, 0, 17, 15), Bone, 3, line: 4)
            .Line(Line("-4,-18 -12,16"), 6, Red.Base)
            .Line(Line("10,-16 2,18"), 6, Red.Base);

    private static Pic Bolt() => new Pic().Add(Poly("-40,-10 -2,-16 -4,-4 40,8 0,16 2,4", 2), Gold, 4, line: 4);

    /// <summary>
    /// The crossed bars are one shape, 26 long each way, so 7 units of spike stand out beyond the
    /// ball of radius 19.
    /// </summary>
    private static Pic Mine() =>
        new Pic()
            .Add(Box(-26, -5, 52, 10, 3).And(Box(-5, -26, 10, 52, 3)), Steel, 2, line: 4)
            .Add(Oval(0, 0, 19), Iron, 5, line: 4)
            .Add(Oval(0, 0, 7), Red, 0, 2, line: 3);

    /// <summary>
    /// The glow is laid first, so only the part outside the rock is seen. The second crack starts
    /// at (-4, -6), a bend of the first, and therefore looks like a branch.
    /// </summary>
    private static Pic Asteroid() =>
        new Pic()
            .Flat(Oval(0, 0, 32), Gold.Base.WithAlpha(170), 4)
            .Add(Poly("-25,-8 -12,-24 10,-25 26,-6 20,18 -2,26 -22,16", 7), Red.Far, 6)
            .Line(Line("-14,-24 -4,-6! 12,-4! 24,10"), 5, Gold.Base)
            .Line(Line("-4,-6 -10,10! -4,26"), 5, Fire.Base);

    private static Pic Star() =>
        new Pic()
            .Add(Poly("0,-27 8,-10 26,-8 13,5 16,23 0,14 -16,23 -13,5 -26,-8 -8,-10", 4), Pink, 4, line: 4)
            .Dab(Oval(0, 0, 7), Bits.White);

    /// <summary>
    /// The shade covers the blade's lower half and must come before the guard, or it would fall on
    /// the guard. The guard spans x = -13 to -6 and hides the joint between the grip, ending at -9,
    /// and the blade, starting at -8.
    /// </summary>
    private static Pic Dagger() =>
        new Pic()
            .Add(Box(-27, -4, 18, 8, 3), Leaf, 0, 0, line: 4)
            .Add(Blob("-8,-7! 10,-8 30,0! 10,8 -8,7!"), Steel, 0, 0, line: 4)
            .Dab(Box(-10, 0, 44, 12), Steel.Shade)
            .Add(Box(-13, -12, 7, 24, 3), Gold, 0, 0, line: 4);

    /// <summary>
    /// The line's outer end is about 21 from the middle, and with half its width of 5 it just stays
    /// within the disc of radius 24.
    /// </summary>
    private static Pic Spiral() =>
        new Pic()
            .Add(Oval(0, 0, 24), Violet, 0, 0, line: 4)
            .Line(Line("0,0 5,2 1,8 -8,3 -4,-9 11,-8 14,8 -2,18 -18,6 -14,-16"), 5, Bits.White);
}
