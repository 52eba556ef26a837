/*
 * Builds four blob bosses that start with Puddle, the darker pool that the body then stands in.
 * Body, face and ornaments follow from back to front, and a few late shapes in the body's own
 * colour make things seem to sink into it or drip from it. Bee serves the honey blob alone.
 */
using static Torvel.Art.FoeProps;
using static Torvel.Art.Palette;

namespace Torvel.Art;

/// <summary>Bosses without a bone in them.</summary>
internal static class Slimes
{
    /// <summary>Blue jelly, tiny gold crown sinking in, two buck teeth.</summary>
    public static Pic KingWobble()
    {
        Tone jelly = 0x4FB4F2;
        // The upper tier comes first, and the lower one, which rises to y = -156, overlaps its
        // foot at -130. The closing oval must follow the crown: it covers the crown's base in
        // jelly, and has no outline that would give it away.
        return new Pic()
            .Puddle(jelly)
            // turned out of a mould, in two tiers
            .Add(Poly("-66,-130 -54,-196 58,-196 70,-130", 24), jelly)
            .Crease("-26,-190 -30,-150|4,-192 4,-150|34,-190 38,-150", jelly)
            .Add(
                Blob(
                    "-108,-16! -100,-100 -80,-148 0,-156 84,-148 102,-100 110,-16! 82,-4 56,-14! 26,-2 -2,-12! -30,-2 -58,-14! -84,-4"
                ),
                jelly,
                22
            )
            .Crease("56,-14 56,-70|-84,-100 -88,-50|78,-124 88,-60", jelly)
            .Gloss(-70, -132, 16, 7)
            .Gloss(-40, -180, 9, 5)
            .Mouth(-14, -72, 84, 42, Bite.Buck)
            .Eyes(-14, -110, 25, jelly, 8)
            .Wear(Crown(Gold, Red), 14, -186, .75f, 16)
            .Add(Oval(12, -184, 32, 7, 12), jelly, 0, line: 0);
    }

    /// <summary>Orange lava blob, dark crust on top, flame like a cherry.</summary>
    public static Pic HotPudding() =>
        new Pic()
            .Puddle(Lava)
            .Add(Poly("-116,-6 -78,-170 80,-170 118,-6", 34), Orange, 22)
            .Spots("72,-44,13 48,-24,7 -80,-34,9 86,-76,6", Yellow)
            // crust
            .Add(
                Blob(
                    "-88,-128 -76,-172 0,-186 78,-172 94,-110 80,-96 66,-132 46,-126 30,-146 -30,-146 -62,-142 -74,-116"
                ),
                0x5A3644
            )
            .Stripes("-50,-180! -36,-164! -8,-170! 10,-156!|40,-182! 50,-160! 76,-150!", 6, Lava)
            .Mouth(-14, -70, 100, 46, Bite.Saw)
            .Eyes(-14, -110, 24, Orange, 24, 0xFFF1A8)
            .Wear(Flame(), 2, -178, 1.1f);

    /// <summary>Amber honey blob, honey pot as a hat, two bees.</summary>
    public static Pic Honeyglob()
    {
        Tone honey = 0xFFBE2E;
        // The honey string is drawn after the mouth so that it hangs across the opening. Turn
        // tilts only the pot's outline; the band and rim are written already tilted. The rim
        // climbs from -164 to -146 over 104 units, about 10 degrees, so a new angle means new
        // points for both.
        return new Pic()
            .Puddle(honey)
            .Add(
                Blob("-106,-10 -102,-48 -82,-70 -78,-110 -46,-160 40,-164 72,-116 80,-76 104,-50 108,-10 0,-2"),
                honey,
                22
            )
            .Crease("44,-66 66,-70 82,-78|56,-30 84,-36 102,-48", honey)
            .Gloss(-84, -46, 11, 6)
            .Mouth(-18, -72, 78, 38, Bite.Gums)
            .Limb("-34,-74,8 -34,-52,5 -34,-36,9", honey)
            .Eyes(-14, -110, 23, honey, -4)
            // pot, upside down
            .Add(Blob("-46,-160! -58,-194 -34,-230! 40,-230! 64,-194 52,-160!").Turn(10, 0, -160), Chestnut)
            .Stripes("-56,-206 4,-192 66,-186", 13, Teal)
            .Rods("-50,-164 0,-152 54,-146", 19, Chestnut)
            .Put(Bee(), -104, -176)
            .Put(Bee(), 108, -140, size: -1);
    }

    /// <summary>Lime slime, five eyes of different sizes.</summary>
    public static Pic FiveWinks()
    {
        Tone lime = 0xA5DB3A;
        // The eye stalks precede the body, which hides their roots. Four eyes are open; the fifth
        // is a lime ball with a crease for its closed lid. Those on stalks sit 4 to 6 units above
        // the stalk tips and cover them.
        return new Pic()
            .Puddle(lime)
            .Limb("-50,-120,16 -76,-160,9 -88,-186,9", lime.Far)
            .Limb("4,-140,18 12,-180,10 4,-206,10", lime)
            .Limb("54,-110,16 86,-140,9 94,-166,9", lime)
            .Add(Blob("-112,-12 -98,-80 -60,-140 10,-156 70,-126 98,-66 112,-12 0,-2"), lime, 22)
            .Spots("66,-52,13 80,-28,7 58,-92,7", 0xDDF59A)
            .Mouth(-14, -58, 110, 38)
            .Glare(-52, -96, 19, lime, 18)
            .Glare(6, -104, 31, lime, -14)
            .Stare(-88, -190, 19)
            .Glare(4, -212, 23, lime, 0)
            .Balls("94,-170,17", lime)
            .Crease("80,-172 94,-163 108,-172");
    }

    /// <summary>
    /// Reaches 124 to either side, while the widest body here reaches 118, so a rim of at least 6
    /// stays visible. It has to be the first call, or it would cover the body's foot.
    /// </summary>
    private static Pic Puddle(this Pic pic, Tone goo) => pic.Add(Oval(0, -8, 124, 12), goo.Far);

    /// <summary>
    /// The wings come first so that the body covers their roots. The bee looks left and is centred
    /// on the origin, so a size of -1 turns it round on the spot.
    /// </summary>
    private static Pic Bee() =>
        new Pic()
            .Pair(Oval(7, -17, 7, 11, 20), Snow)
            .Add(Oval(0, 0, 19, 13), Yellow)
            .Stripes("0,-14 0,14|11,-14 11,14", 6, Soot)
            .Eye(-10, -1, 3);
}
