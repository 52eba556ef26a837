/*
 * Draws the hovering bosses from back to front, a new Pic per call. Most of them stand on Sheet,
 * which adds the arms and then the cloth, so things meant to be behind come before it and faces
 * after it. Thundersulk does without it and builds a cloud from discs. Chain hangs linked rings on
 * the ghost that wears them.
 */
using static Torvel.Art.Anatomy;
using static Torvel.Art.FoeProps;
using static Torvel.Art.Grimaces;
using static Torvel.Art.Palette;

namespace Torvel.Art;

/// <summary>Bosses that hover.</summary>
internal static class Ghosts
{
    /// <summary>Pale wax-yellow ghost, dripping, a burning candle on its head.</summary>
    public static Pic WailingWick()
    {
        // The halo comes first, to glow behind everything. The candle's foot reaches down to -160
        // and the melted wax, added later, rises to -180, which hides the joint. The flame stands
        // at -208, just above the candle's top at -206.
        Tone wax = 0xFBE9A6;
        return new Pic()
            .Halo(0, -222, 52, Yellow)
            .Sheet(wax)
            .Add(Oval(-16, -76, 21, 30), Throat, 0, 0)
            .Dab(Oval(-14, -50, 16, 12), Flesh.Base)
            .Eyes(-14, -128, 22, wax, -20)
            .Limb("-54,-104,3 -56,-84,7", Ice)
            .Limb("28,-104,3 32,-78,8", Ice)
            // candle
            .Add(Box(-20, -206, 40, 46, 6), Red)
            .Add(
                Blob("-56,-160 -30,-180 30,-180 60,-156 62,-128 48,-130 42,-154 20,-158 0,-164 -34,-160 -50,-146"),
                Bone
            )
            .Wear(Flame(), 0, -208, .75f);
    }

    /// <summary>Mint ghost wrapped in chains, iron ball, padlock.</summary>
    public static Pic Jinglechain()
    {
        // The short chain must precede the iron ball, which covers the end of its third link. The
        // padlock follows the long chains so that it lies in front of them.
        Tone mint = 0x9CF0CF;
        return new Pic()
            .Sheet(mint)
            .Mouth(-14, -108, 76, 26, Bite.Saw)
            .Eyes(-14, -142, 21, mint)
            .Chain(-70, -84, 12, 7)
            .Chain(70, -92, 152, 7)
            .Chain(-98, -108, 96, 3)
            .Balls("-104,-30,30", Soot)
            .Gloss(-114, -42, 9, 5)
            // padlock
            .Rods("-16,-56 -12,-74 8,-74 12,-56", 7, Steel)
            .Add(Box(-26, -60, 48, 38, 8), Gold)
            .Spots("-2,-46,6", Soot)
            .Stripes("-2,-44 -2,-32", 6, Soot);
    }

    /// <summary>Ragged violet cloak, carved glowing pumpkin for a head.</summary>
    public static Pic GrimGourd() =>
        new Pic()
            .Wear(Flame(Green, Yellow), -106, -128, .9f)
            .Sheet(0x6E48B0)
            .Pair(Poly("0,-96 92,-168 70,-96", 4), Red, -6)
            .Limb("-8,-196,10 -4,-222,7 14,-230,5", Green)
            .Add(Oval(-46, -150, 36, 50).Twice(-8).And(Oval(-8, -150, 46, 56)), Orange)
            .Crease("-30,-202 -40,-184|14,-202 26,-184|48,-180 54,-150 46,-116", Orange)
            .Embers(-14, -164, 18, Yellow)
            .Add(
                Poly(
                    "-62,-136 -42,-128 -32,-138 -16,-126 0,-138 10,-128 34,-138 14,-108 0,-116 -14,-104 -30,-116 -42,-110"
                ),
                Yellow,
                0,
                0,
                line: 4
            )
            .Balls("-8,-84,9", Gold);

    /// <summary>Dark storm cloud with arms, pout, holds a lightning bolt.</summary>
    public static Pic Thundersulk()
    {
        // The hand follows the bolt and so closes over it. The eight discs of the cloud go in
        // through a single Add, as one shape, and the near arm comes last.
        Tone cloud = 0x7079A8;
        return new Pic()
            .Rods("-40,-56 -48,-28|-6,-44 -16,-8|28,-52 20,-22|62,-56 52,-12", 8, Ice)
            .Wear(Bolt(), -112, -150, 1.6f, -8)
            .Limb("-60,-100,18 -104,-112,15", cloud.Far)
            .Balls("-108,-130,18", cloud)
            .Add(
                Discs("-48,-160,36 2,-182,44 52,-162,38 80,-122,34 50,-92,36 0,-88,36 -48,-100,36 0,-130,64"),
                cloud,
                20
            )
            .Crease("44,-176 62,-168 66,-150", cloud)
            .Eyes(-8, -146, 23, cloud, 22)
            .Add(Blob("-38,-92! -10,-108 18,-92! -10,-82"), 0xA9B0DC)
            .Mark("-42,-90 -10,-108 22,-90", 6)
            .Limb("88,-116,16 112,-92,14 84,-76,16", cloud);
    }

    /// <summary>Two groping arms and, last, a sheet with a ragged hem.</summary>
    public static Pic Sheet(this Pic pic, Tone cloth) =>
        pic.Limb("-54,-96,20 -90,-116,15 -108,-108,9", cloth.Far)
            .Limb("54,-100,20 92,-122,15 112,-112,9", cloth)
            .Add(
                Blob(
                    "-72,-100 -62,-156 -4,-186 56,-158 72,-100 84,-54 116,-24! 76,-16 56,-32! 34,-8! 10,-30! -16,-8! -36,-32! -66,-14! -68,-54"
                ),
                cloth,
                20
            );

    /// <summary>
    /// The first link is centred on (x, y) and the rest follow in the direction of turn, in
    /// degrees. With zero links the picture stays as it was.
    /// </summary>
    private static Pic Chain(this Pic pic, float x, float y, float turn, int links)
    {
        // Later links overlap earlier ones.
        for (var link = 0; link < links; link++)
        {
            // Even links are seen from the front, 9 high, and odd ones nearly edge-on, 2 high. The
            // step of 22 is less than the width of 28, so neighbours interlock by 6.
            var ring = Oval(link * 22, 0, 14, link % 2 == 0 ? 9 : 2).Stroked(6);
            // Turn must precede Move, or the chain would swing away from its anchor. With turn 96
            // at (-98, -108), the link at (22, 0) ends near (-100, -86).
            pic.Add(ring.Turn(turn).Move(x, y), Rock, 0, 0, line: 3);
        }
        // The loop drops what Add returns and relies on it changing this same Pic.
        return pic;
    }
}
