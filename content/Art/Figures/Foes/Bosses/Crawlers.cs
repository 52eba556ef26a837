/*
 * Draws the many-legged bosses from back to front, a new Pic per call. Legs comes before the body
 * so that the body hides where the legs join it. Claw returns a separate Pic with its joint at the
 * origin, and Wear then sets it on the end of an arm with a scale and a turn of its own.
 * Hourspinner alone breaks the chain, to add its clock marks in a loop.
 */
using static Torvel.Art.Anatomy;
using static Torvel.Art.FoeProps;
using static Torvel.Art.Grimaces;
using static Torvel.Art.Palette;

namespace Torvel.Art;

/// <summary>Bosses on many legs.</summary>
internal static class Crawlers
{
    /// <summary>Orange crab, one giant claw, white bushy eyebrows.</summary>
    public static Pic OldPincher()
    {
        // The small claw is worn at (116, -112), exactly where its arm ends, so move both
        // together. The eye stalks precede the shell, which covers their feet, and the giant claw
        // comes last to lie in front of everything.
        Tone shell = 0xFF8442;
        return new Pic()
            .Legs(shell, 20)
            .Limb("84,-90,11 116,-112,10", shell)
            .Wear(Claw(shell), 116, -112, .5f, 14)
            .Limb("-40,-76,15 -86,-92,14 -92,-120,14", shell.Far)
            .Rods("-6,-120 -10,-160|46,-120 50,-160", 15, shell)
            .Add(Blob("-62,-84! -36,-124 20,-136 78,-124 104,-84! 76,-40 20,-28 -36,-40"), shell, 18)
            .On(Oval(16, -26, 66, 24), Parchment)
            .Spots("74,-100,7 60,-116,5 86,-84,4", Parchment)
            .Mouth(12, -92, 70, 30, Bite.Buck)
            .Eyes(20, -164, 24, shell, 12)
            .Pair(Blob("26,-180! 38,-202 62,-204 88,-214! 80,-198! 90,-190! 60,-182"), Snow, 19)
            .Wear(Claw(shell), -90, -110, 1.35f, -8);
    }

    /// <summary>Dark violet spider, grey bun, knitting needles, red yarn ball.</summary>
    public static Pic GrannyKnit()
    {
        // The two raised rods at the back plus the three pairs from Legs make eight legs. The
        // needles cross near (4, -206), and the bun, centred on (4, -202) with radius 27, is drawn
        // after them to hide the crossing.
        Tone fur = 0x6E4AA0;
        return new Pic()
            .Rods("-50,-90 -100,-150 -128,-100|50,-90 104,-150 132,-96", 12, fur.Far)
            .Legs(fur, 0)
            // bun with its needles
            .Rods("-44,-228 48,-186|50,-230 -38,-186", 6, Gold)
            .Balls("-44,-228,7 50,-230,7", Red)
            .Balls("4,-202,27", Steel)
            .Add(Fuzz(0, -106, 72, 18, 7), fur)
            .Add(Blob("-74,-128! -52,-172 0,-188 54,-172 76,-126! 30,-142 -6,-166! -38,-142"), Steel)
            .Crease("14,-176 50,-152|-24,-174 -50,-152", Steel)
            .Balls("-36,-114,25 20,-114,27", Flesh)
            .Glare(-36, -114, 17, fur, 14)
            .Glare(20, -114, 19, fur, -14)
            .Smirk(-8, -76, 60)
            // yarn
            .Rods("-66,-20 -20,-6 20,-14 44,-5", 5, Red)
            .Balls("-78,-32,31", Red)
            .Crease("-104,-46 -78,-36 -56,-12|-92,-60 -66,-48 -48,-28|-104,-20 -86,-34|-92,-6 -74,-26", Red);
    }

    /// <summary>Violet scorpion, a gold bell hanging from its raised sting.</summary>
    public static Pic Bellsting()
    {
        // The clapper precedes the bell and shows only below its hem: the hem is at -164 and the
        // clapper reaches down to -153. The far claw sits on its arm's end at (-96, -76).
        Tone shell = 0xA45BDB;
        return new Pic()
            .Legs(shell, 16)
            // tail, with the bell on its sting
            .Balls("88,-88,25 108,-122,23 110,-158,21 94,-190,20 64,-210,19", shell)
            .Add(Blob("50,-226 20,-234 -14,-220! 18,-210 44,-198"), Bone)
            .Balls("-6,-160,7", Iron)
            .Add(Blob("-36,-164! -26,-180 -22,-204 -6,-214 10,-204 14,-180 24,-164!"), Gold)
            .Stripes("-36,-175 24,-175", 5, Gold.Far)
            .Limb("-50,-66,12 -96,-76,11", shell.Far)
            .Wear(Claw(shell), -96, -76, .8f, -22)
            .Add(Oval(4, -82, 80, 58), shell)
            .Crease("44,-134 60,-90 50,-36", shell)
            .Mouth(-18, -70, 74, 30, Bite.Saw)
            .Eyes(-18, -102, 22, shell, 22, 0xFFF1A8)
            .Wear(Claw(shell), 84, -44, .62f, -80);
    }

    /// <summary>Brass spider, clock face on the body, wind-up key.</summary>
    public static Pic Hourspinner()
    {
        // One tone colours case, bells, knees and head, and its Deep shade the clock marks.
        Tone brass = 0xD9A441;
        // Key and bells precede the case, which covers their roots. The bone dial comes last here,
        // ready for the marks.
        var spider = new Pic()
            .Legs(Iron, 0)
            .Balls("-104,-74,9 104,-74,9 -76,-50,8 76,-50,8", brass)
            // key and bells
            .Rods("60,-140 108,-160", 12, Steel)
            .Add(Discs("106,-182,19 122,-148,19").Without(Discs("106,-182,7 122,-148,7")), Steel)
            .Pair(Sector(48, -200, 30, 210, 180), brass)
            .Add(Oval(0, -130, 80), brass)
            .Add(Oval(-3, -132, 62), Bone);
        // Twelve steps of 30 degrees fill the circle about the dial's centre (-3, -132). Hours 0,
        // 3, 6 and 9 get marks of 14, the others 7; the extra length grows inwards, as the outer
        // end stays 56 from the centre.
        for (var hour = 0; hour < 12; hour += 1)
            spider.Dab(Box(-6, -188, 6, hour % 3 == 0 ? 14 : 7).Turn(hour * 30, -3, -132), brass.Deep);
        // The hands cover the marks and the red pin covers their joint at (-3, -140). The head
        // then hides the foot of the dial, including the mark for hour 6 between y -90 and -76.
        return spider
            .Mark("-30,-166 -3,-140! 22,-154", 8)
            .Balls("-3,-140,5", Red)
            .Pair(Blob("6,-40! 30,-44! 26,-18 8,-6! 12,-24"), Steel, -10)
            .Add(Oval(-10, -74, 58, 42), brass)
            .Eyes(-12, -78, 21, brass, 22, 0xB8F6FF);
    }

    /// <summary>An open pincer that stands on (0, 0).</summary>
    public static Pic Claw(Tone shell) =>
        new Pic()
            .Add(Blob("4,-14 28,-26 34,-52 18,-78! 12,-54 -2,-38"), shell.Far)
            .Add(Blob("0,4 -28,-12 -36,-52 -20,-82 4,-94! -6,-72! 0,-64! -8,-56! 0,-42 20,-24 18,-6"), shell)
            .Gloss(-22, -56, 4, 11, 15);

    /// <summary>
    /// Pass the body's centre as x. It is used twice, to move each leg and as the mirror line for
    /// its twin: with x 20, a foot at 120 moves to 140 and its twin lands at -100. The widest pair
    /// is drawn first and the narrowest in front.
    /// </summary>
    private static Pic Legs(this Pic pic, Tone tone, float x) =>
        pic.Pair(Tube("40,-70,9 104,-74,9 120,-6,4").Move(x, 0), tone, x)
            .Pair(Tube("30,-56,9 76,-50,9 88,-4,4").Move(x, 0), tone, x)
            .Pair(Tube("20,-50,9 46,-32,9 50,-4,4").Move(x, 0), tone, x);
}
