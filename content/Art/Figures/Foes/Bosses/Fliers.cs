/*
 * Draws the winged bosses from back to front, a new Pic per call, with wings before bodies and
 * faces after them. Both bats take their legs, ears and body from Bat; CountSnooze puts Webs
 * behind it, while DivaScreech draws feathered wings of its own. The moth and the hornet use
 * neither helper. In QueenBuzz the sting precedes the abdomen that covers its base, and the dark
 * stripes follow that abdomen directly.
 */
using static Torvel.Art.Anatomy;
using static Torvel.Art.FoeProps;
using static Torvel.Art.Grimaces;
using static Torvel.Art.Palette;

namespace Torvel.Art;

/// <summary>Bosses on the wing.</summary>
internal static class Fliers
{
    /// <summary>Indigo bat, striped nightcap, heavy lids, two fangs.</summary>
    public static Pic CountSnooze()
    {
        // The fur tone also colours the wing bones. The heavy lids are whole discs of which only
        // the lower part is painted over: white half discs of radius 15 and 18 lie on lids of 19
        // and 22, then dark pupils, then a line along each flat edge at y -114. All of these must
        // move together. The cap's brim comes after its stripes and covers their lower ends.
        Tone fur = 0x5A55C0;
        return new Pic()
            .Webs(0x8F7AE0, fur)
            .Bat(fur)
            .Smirk(-8, -82, 54, 2)
            .Balls("-32,-118,19 14,-118,22", fur.Far)
            .Flat(Sector(-32, -114, 15, 0, 180).And(Sector(14, -114, 18, 0, 180)), Bits.White)
            .Flat(Sector(-36, -114, 8, 0, 180).And(Sector(9, -114, 9, 0, 180)), Bits.Dark)
            .Mark("-50,-114 -14,-114|-7,-114 35,-114")
            // nightcap
            .Add(Blob("-50,-152! -28,-200 20,-226 72,-212 96,-176! 56,-190 46,-150!"), Snow)
            .Stripes("-46,-184 50,-172|-10,-220 54,-192|56,-226 66,-190", 13, Red)
            .Rods("-50,-150 0,-158 48,-150", 15, Snow)
            .Balls("98,-170,14", Yellow)
            .Rods("-96,-230! -72,-230! -96,-204! -72,-204!", 7, Snow);
    }

    /// <summary>Fluffy beige moth, feather antennae, eye-spot wings, bitten lantern.</summary>
    public static Pic Lampmuncher()
    {
        // The lower wings go in first so that the upper pair overlaps them, and the eye spots
        // follow both. The bite is not cut out of the lantern: dark discs are painted over it, so
        // they must come after Wear and be moved by hand if the lantern moves. The paws come later
        // still, to hold it from the front.
        Tone fluff = 0xEBD2A4;
        return new Pic()
            .Pair(Blob("30,-96 96,-92 112,-44 70,-26 36,-56"), Chestnut)
            .Pair(Blob("30,-130 76,-188 132,-196 134,-130 96,-88 40,-90"), 0xD9A066)
            .Balls("-98,-148,21 98,-148,21", Bone)
            .Balls("-98,-148,9 98,-148,9", Teal)
            .Pair(Blob("12,-166! 14,-204 54,-238! 50,-200"), Bone)
            .Crease("14,-170 48,-228|22,-206 44,-204|20,-190 38,-188", Bone)
            .Add(Fuzz(0, -112, 58, 14, 11, 1.1f), fluff)
            .Mouth(-8, -100, 64, 30, Bite.Buck)
            .Stare(-32, -134, 19)
            .Stare(14, -134, 22)
            // lantern, with a bite out of it
            .Wear(Lantern(Yellow), -14, -74, 1.35f)
            .Flat(Discs("12,-44,10 10,-30,8"), Bits.Dark)
            .Balls("-46,-48,11 26,-56,11", fluff);
    }

    /// <summary>Magenta bat, wide singing mouth, feather boa, tiara.</summary>
    public static Pic DivaScreech()
    {
        // The wing feathers come from a mirrored pair, but their ribs are written out for both
        // sides, so a change on one side has to be repeated with the sign of x turned. The mouth
        // is built in layers: throat, tongue, teeth and finally the red lips, which trace the same
        // oval as the throat and cover the cut ends of the teeth. Keep those two ovals equal.
        Tone fur = 0xD648B0;
        return new Pic()
            .Put(
                new Pic()
                    .Pair(
                        Blob(
                            "30,-110! 60,-190 112,-232! 112,-196 136,-170! 114,-152 128,-114! 100,-112 92,-80! 60,-90"
                        ),
                        0xFF9AD5
                    )
                    .Mark(
                        "40,-116 108,-226|40,-116 130,-170|40,-116 122,-114|-40,-116 -108,-226|-40,-116 -130,-170|-40,-116 -122,-114",
                        3.5f
                    )
            )
            .Bat(fur)
            .Add(Discs("-62,-72,15 -44,-54,16 -18,-46,16 10,-46,16 36,-54,16 58,-72,15 66,-46,14 74,-22,13"), Snow)
            .Add(Oval(-10, -88, 25, 29), Throat, 0, 0)
            .Dab(Oval(-8, -62, 18, 14), Flesh.Base)
            .Dab(Teeth(-10, -116, 24, 2, 7, 22), Bits.White)
            .Line(Oval(-10, -88, 25, 29), 8, Red.Base)
            .Eyes(-8, -140, 17, Teal, -12)
            .Wear(Crown(Steel, Ice), -4, -168, .75f)
            .Add(Oval(-112, -40, 13, 10).And(Stroke("-102,-42! -102,-80! -86,-70!", 6)), Yellow, 3, line: 4);
    }

    /// <summary>Black and yellow hornet, clear wings, crown, sceptre.</summary>
    public static Pic QueenBuzz() =>
        new Pic()
            .Add(Oval(78, -186, 58, 23, -42), 0xCFF3FF)
            .Crease("40,-150 104,-210", Ice)
            .Add(Oval(92, -146, 50, 19, -14), 0xCFF3FF)
            .Crease("50,-136 122,-154", Ice)
            .Add(Poly("74,-44 118,-4 56,-22", 2), Steel)
            .Add(Oval(40, -72, 62, 48, 38), Gold)
            .Stripes("58,-124 36,-80 -10,-60|92,-92 70,-52 24,-28", 19, Soot)
            // sceptre
            .Rods("-92,-40 -104,-150", 8, Gold)
            .Balls("-105,-162,17", Red)
            .Rods("-20,-90 -60,-70 -94,-86", 10, Soot)
            .Add(Fuzz(-8, -104, 36, 10, 8), Snow)
            .Rods("-48,-184 -62,-216 -80,-216|8,-186 22,-220 38,-224", 5, Soot)
            .Add(Oval(-20, -150, 56, 48), Gold)
            .Mouth(-26, -128, 48, 18)
            .Eyes(-24, -158, 21, Soot, 22)
            .Wear(Crown(Orange, Teal), -20, -194, .75f);

    /// <summary>The two spread wings of a bat.</summary>
    public static Pic Webs(this Pic pic, Tone web, Tone bones) =>
        pic.Pair(Blob("36,-126! 66,-164 104,-176! 128,-130 138,-66! 116,-84 100,-52! 80,-76 60,-52! 40,-76"), web)
            .Crease("104,-172 100,-56|102,-172 62,-58", web)
            .Pair(Tube("40,-126,9 68,-162,8 104,-178,5"), bones);

    /// <summary>
    /// Legs and ears go in first, and the furry body then covers their roots: the ear's lower
    /// points (16, -160) and (52, -132) both lie within 60 of the body's centre (-2, -106). Call it
    /// after the wings and before the face. Each foot is joined to its leg with And, so the two are
    /// added as one shape.
    /// </summary>
    private static Pic Bat(this Pic pic, Tone fur) =>
        pic.Pair(Tube("22,-50,9 24,-22,6").And(Oval(24, -18, 12, 8)), fur)
            .Pair(Blob("16,-160! 42,-196 66,-206! 68,-168 52,-132!"), fur, -4)
            .Add(Fuzz(-2, -106, 60, 14, 7, 1.08f), fur);
}
