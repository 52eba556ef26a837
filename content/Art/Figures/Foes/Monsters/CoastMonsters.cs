/*
 * Draws the sea foes, each method passing a new picture through one chain of calls. The order of
 * the chain is the order of depth: far limbs and fins first, then the body, then the face and
 * whatever lies in front. Belly patches, stripes and creases belong to the shape added before
 * them, so a new shape must not come between. The ground is near y 0, and negative y is up.
 */
using static Torvel.Art.Anatomy;
using static Torvel.Art.FoeProps;
using static Torvel.Art.Grimaces;
using static Torvel.Art.Palette;

namespace Torvel.Art;

/// <summary>What the tide washes up.</summary>
internal static class CoastMonsters
{
    /// <summary>A red crab in a borrowed shell.</summary>
    public static Pic HermitCrab() =>
        new Pic()
            .Add(Oval(34, -84, 50).And(Discs("66,-124,24 84,-146,11")), Snow)
            .Line(Spiral(36, -84, 48, 2), 7, Flesh.Base)
            .Rods("-30,-30 -44,-4|0,-30 2,-4|26,-30 44,-22 50,-4", 9, Red.Far)
            .Rods("-32,-70 -36,-102|2,-70 4,-104", 10, Red)
            .Add(Oval(-10, -50, 48, 32), Red)
            .Mouth(-16, -56, 44, 20)
            .Eyes(-16, -108, 17, Red)
            .Wear(Crawlers.Claw(Red), -56, -36, .65f, -32);

    /// <summary>A fish on a bird's legs.</summary>
    public static Pic Snapper()
    {
        // Shared by body and eyelids, so that the lids look like part of the head. The Saw mouth
        // is 52 wide, which puts five upper teeth 10.92 apart, with four lower ones between them.
        // The upper tips end at y -56.4 and the lower at about -53.1, so the rows nearly meet.
        Tone scales = 0x3F9BEA;
        return new Pic()
            .Claws(-14, Orange)
            .Claws(30, Orange)
            .Add(Blob("44,-76! 92,-116! 82,-78 94,-42!"), Orange)
            .Add(Blob("-24,-118! -4,-156! 8,-138! 26,-146! 38,-104!"), Orange)
            .Add(Blob("-76,-72 -46,-116 4,-124 58,-78 6,-30 -48,-36"), scales)
            .On(Oval(-10, -26, 60, 22), Snow)
            .Mouth(-44, -68, 52, 24, Bite.Saw)
            .Eyes(-34, -94, 15, scales)
            .Add(Poly("6,-72 36,-84 34,-54", 4), Orange);
    }

    /// <summary>A starfish that walks on two arms.</summary>
    public static Pic Starfish() =>
        new Pic()
            .Add(Star(0, -72, 5, 96, 50, 18).Turn(-4, 0, -72), 0xB06BF0)
            .Spots("-4,-138,5 62,-98,5 -66,-90,5 42,-22,5 -36,-16,5", Bone)
            .Mouth(-6, -60, 46, 22, Bite.Buck)
            .Eyes(-6, -86, 16, 0xB06BF0);

    /// <summary>A pufferfish, blown up.</summary>
    public static Pic Puffer()
    {
        // The skin has a radius of 56 and hides the star's inner radius of 46, so its points stand
        // out by 18 as spines. Star and skin must keep the same centre, or the spines become
        // uneven.
        Tone skin = 0x7CCB4A;
        return new Pic()
            .Add(Poly("50,-84 96,-112 94,-56", 7), Teal)
            .Add(Star(0, -84, 12, 74, 46), Bone, 0, line: 4)
            .Add(Oval(0, -84, 56), skin)
            .On(Oval(-6, -42, 54, 32), Bone)
            .Stare(-32, -98, 16)
            .Stare(6, -100, 19)
            .Add(Oval(-22, -64, 14, 12), Flesh, line: 4)
            .Spots("-23,-64,5", Throat)
            .Add(Poly("24,-66 50,-78 48,-50", 4), Teal)
            .Balls("-78,-116,7 -70,-142,10", 0xCFF3FF);
    }

    /// <summary>A clam that peers out over its pearl.</summary>
    public static Pic Clam()
    {
        // Both halves of the shell share this tone and leave a gap between them. The right eye
        // spans y -90 to -58, inside that gap, and the lids take the Throat tone to blend into the
        // dark. The pearl waits until the lower half has its creases, since those mark the last
        // shape.
        Tone shell = 0x3CCBB4;
        return new Pic()
            .Feet(26, 18, Flesh)
            .Add(Oval(2, -68, 62, 40), Throat, 0, 0)
            .Eyes(-10, -74, 16, Throat)
            .Add(Blob("-74,-50! 0,-44 72,-56! 50,-20 0,-10 -50,-18"), shell)
            .Crease("-44,-48 -30,-14|-4,-44 -2,-10|36,-48 28,-14", shell)
            .Balls("-54,-58,11", Snow)
            .Add(
                Blob("-76,-112! -58,-140! -36,-140! -18,-156! 4,-146! 28,-150! 40,-130! 62,-122! 72,-72! 10,-98"),
                shell
            )
            .Crease("-36,-140 -24,-106|4,-146 10,-100|40,-130 42,-88", shell);
    }

    /// <summary>A gull in a pirate's headscarf.</summary>
    public static Pic Gull() =>
        new Pic()
            .Chick(Snow, Snow, Rock)
            .Limb("-18,-72,12 -56,-70,9 -76,-62,5", Gold)
            .Crease("-76,-66 -14,-70", width: 4)
            .Add(Poly("34,-116 68,-134 58,-114 70,-100", 2), Red)
            .Add(Blob("-44,-116! -26,-138 10,-142 40,-110! -2,-120"), Red)
            .Spots("-18,-128,4 8,-131,4 26,-122,3", Snow);

    /// <summary>The strong one: a shark in a bathing suit.</summary>
    public static Pic Shark()
    {
        // Its Far shade sets the tail and far fin back. The suit's stripes run wider than the body
        // and count on being kept within it, so they follow it directly. The near fin comes last,
        // to lie over them.
        Tone skin = 0x6C8FB8;
        return new Pic()
            .Add(Blob("50,-60! 104,-60 130,-104! 126,-50 138,-14! 96,-32 50,-24!"), skin.Far)
            .Add(Blob("30,-170! 72,-196 110,-194! 86,-160 74,-110!"), skin)
            .Add(Blob("-50,-100! -100,-80 -114,-48! -54,-60!"), skin.Far)
            .Feet(38, 30, skin)
            .Add(Blob("-70,-70 -80,-140 -84,-204 -30,-212 40,-176 78,-100 70,-30 0,-12 -54,-24"), skin)
            .On(Oval(-34, -76, 58, 82), Snow)
            .Stripes("-80,-52 0,-42 80,-52|-80,-26 0,-16 80,-26", 13, Red)
            .Crease("44,-140 48,-116|56,-130 60,-108", skin)
            .Mouth(-24, -130, 98, 54, Bite.Saw)
            .Eyes(-26, -168, 20, skin, 24)
            .Add(Blob("44,-96 78,-88 98,-46! 52,-62"), skin);
    }
}
