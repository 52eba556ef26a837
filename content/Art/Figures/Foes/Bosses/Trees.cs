/*
 * Builds four tree bosses. Stumpy and Crabapple call Boughs and then Roots, so that the trunk
 * hides where the arms begin; the cactus and the fir have bodies of their own. Roots writes its
 * top argument into the outline: -170 meets the cut face of the stump, while -150 ends out of
 * sight under Crabapple's leaves, which are drawn later and hang down to about -128.
 */
using static Torvel.Art.Anatomy;
using static Torvel.Art.FoeProps;
using static Torvel.Art.Grimaces;
using static Torvel.Art.Palette;

namespace Torvel.Art;

/// <summary>Bosses that have pulled up their roots.</summary>
internal static class Trees
{
    /// <summary>Angry stump on root legs, an axe stuck in its top.</summary>
    public static Pic Stumpy() =>
        new Pic()
            .Boughs(Planks)
            .Wear(Leaf(Green), -114, -150, .7f, -10)
            .Roots(Planks, top: -170)
            .Add(Oval(0, -170, 64, 17), Parchment)
            .Line(Oval(0, -170, 38, 9), 4, Wood.Shade)
            .Mouth(-10, -82, 84, 40, Bite.Saw)
            .Eyes(-10, -118, 22, Planks, 26)
            // axe
            .Rods("4,-208 104,-232", 11, Red)
            .Add(Poly("-6,-226 22,-232 28,-200 44,-174 -12,-168 0,-196", 3), Steel);

    /// <summary>Big cactus with two arms, wide straw hat, one pink flower.</summary>
    public static Pic DonPrickle()
    {
        Tone cactus = 0x4FB85A;
        // The spines on the arms start at the arms' edges, so they have to move with them. The
        // body follows and covers the inner ends of the arms. Only the right half of the moustache
        // is written out: it begins at x = -10, the line that mouth and eyes are centred on, and
        // Twice(-10) mirrors it there. The hat's brim comes after the crown to cover its lower
        // edge.
        return new Pic()
            .Feet(34, 30, Leather)
            .Rods("-40,-76 -94,-84 -102,-136", 34, cactus.Far)
            .Rods("40,-56 96,-64 104,-116", 34, cactus)
            .Mark(
                "-122,-116 -134,-120|-114,-80 -124,-72|122,-96 136,-98|112,-56 122,-46|104,-136 106,-148|-102,-156 -104,-166"
            )
            .Add(Box(-60, -190, 120, 180, 44), cactus)
            .Crease("-30,-50 -28,-16|4,-48 4,-12|40,-150 42,-90 36,-18", cactus)
            .Mouth(-10, -88, 56, 28, Bite.Grin)
            .Eyes(-10, -128, 20, cactus, 12)
            .Add(Blob("-10,-104 16,-104 42,-86 44,-64! 24,-86 -4,-90").Twice(-10), Soot)
            // hat
            .Add(Blob("-38,-168! -26,-222 0,-236 26,-222 38,-168!"), 0xF2CE72)
            .Stripes("-40,-188 40,-188", 14, Red)
            .Add(Blob("-116,-186! -60,-176 60,-176 116,-186! 80,-158 0,-152 -80,-158"), 0xF2CE72)
            .Wear(Blossom(0xFF7AC8), 42, -196);
    }

    /// <summary>Round-crowned tree, sour face, throws red apples.</summary>
    public static Pic Crabapple() =>
        new Pic()
            .Boughs(Leather)
            .Roots(0xA5704A, top: -150)
            .Eyes(-10, -100, 21, 0xA5704A, 4)
            .Mark("-42,-52! -28,-62! -14,-52! 0,-62! 16,-50!", 6)
            .Limb("-8,-54,8 -10,-40,9", Flesh)
            .Add(Discs("-62,-162,34 -40,-200,34 8,-210,36 54,-194,34 74,-156,32 30,-156,30 -16,-160,32"), 0x7CC63E)
            .Crease("-30,-186 -16,-178 -2,-186|36,-160 50,-154 62,-162", Green)
            .Put(Apple(), -54, -166)
            .Put(Apple(), 20, -206)
            .Put(Apple(), 72, -176)
            .Wear(Apple(), -118, -166, 1.5f);

    /// <summary>Snowy fir, baubles, crooked star on top, fangs.</summary>
    public static Pic TinselTerror()
    {
        Tone fir = 0x23906E;
        // The tiers go from the bottom up, so that each covers the tip of the one below: the
        // lowest peaks at -150, well inside the next, which spans -200 to -68. The face lies on
        // that middle tier and must come before the snow, whose fringe hangs just above the eyes.
        // The star turns about its own centre, so it tilts without shifting.
        return new Pic()
            .Pair(Tube("14,-40,14 26,-12,11 50,-6,6"), Leather)
            .Add(Blob("0,-150! 116,-40! 76,-30 56,-40! 30,-24 0,-34! -30,-24 -56,-40! -76,-30 -116,-40!"), fir)
            .Stripes("-84,-66 -30,-44 40,-48 90,-66", 8, Gold)
            .Add(Blob("0,-200! 96,-88! 60,-74 0,-68 -60,-74 -96,-88!"), fir)
            .Mouth(-6, -104, 76, 28)
            .Eyes(-6, -132, 19, fir, 24, 0xFFF1A8)
            .Add(Blob("0,-218! 62,-152! 40,-150 26,-162! 0,-154 -22,-164! -40,-152 -62,-154!"), Snow)
            .Balls("-96,-74,12 62,-40,12", Red)
            .Balls("96,-74,12 -58,-38,12", Blue)
            .Add(Star(14, -222, 5, 28, 14, 2).Turn(24, 14, -222), Gold);
    }

    /// <summary>A trunk that walks on its roots and ends at the given height.</summary>
    public static Pic Roots(this Pic pic, Tone bark, float top) =>
        pic.Add(
                Blob(
                    $"-64,{top}! 64,{top}! 64,-70 78,-30 104,-2! 56,-4 34,-24! 16,0! -14,-2! -30,-26! -54,-4 -102,-2! -76,-32 -64,-70"
                ),
                bark
            )
            .Crease("46,-150 50,-110 46,-76|56,-52 66,-24|-56,-56 -64,-28|2,-30 0,-10", bark);

    /// <summary>Two raised arms that fork into twigs.</summary>
    public static Pic Boughs(this Pic pic, Tone bark) =>
        pic.Pair(Tube("54,-82,14 100,-98,11 114,-150,6").And(Tube("102,-104,8 130,-120,5")), bark);

    /// <summary>
    /// The stem comes first, and the two discs cover its foot: they meet at y = -12 on the middle
    /// line, and the stem begins at -10. The origin is the apple's centre, so at scale 1.5 the
    /// thrown one reaches 19.5 below y = -166 and hides the tip of the arm at -150.
    /// </summary>
    private static Pic Apple() =>
        new Pic().Mark("0,-10 4,-22").Add(Discs("-5,0,13 5,0,13"), Red, line: 4).Gloss(-8, -5, 4, 3);
}
