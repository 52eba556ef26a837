/*
 * Builds four serpent bosses, with the tail first and the head near the end of the chain.
 * Rattlejack and PharaohHiss stack Coils, Neck and Head in that order, so that each part hides the
 * lower end or joint of the next one's support. Twinfang swaps Neck for two limbs, and ShockNoodle
 * is a single winding limb with a head of its own.
 */
using static Torvel.Art.FoeProps;
using static Torvel.Art.Grimaces;
using static Torvel.Art.Palette;

namespace Torvel.Art;

/// <summary>Bosses that rear up from their coils.</summary>
internal static class Serpents
{
    /// <summary>Sand-yellow coil, red diamonds, a baby's rattle as tail tip.</summary>
    public static Pic Rattlejack()
    {
        Tone sand = 0xEBC66A;
        // The rattle's ball spans y = -204 to -152 and so covers the top of its handle at -160.
        // Its stripe belongs directly after the ball.
        return new Pic()
            .Limb("70,-40,18 108,-74,13 108,-130,7", sand)
            .Rods("108,-126 108,-160", 9, Snow)
            .Balls("108,-178,26", 0x8FD0FF)
            .Stripes("80,-178 136,-178", 13, Flesh)
            .Mark("72,-204 64,-186|142,-206 148,-188")
            .Coils(sand, Red)
            .Neck(sand)
            .Wear(Head(sand), -30, -170, 1.1f);
    }

    /// <summary>Turquoise cobra, blue and gold striped headcloth.</summary>
    public static Pic PharaohHiss()
    {
        Tone scales = 0x35CDBE;
        // The headcloth goes between coils and neck, so that it frames the head from behind. Its
        // stripes lie 30 apart and are 14 thick, which leaves 16 of gold between them.
        return new Pic()
            .Limb("70,-30,18 112,-50,12 118,-90,4", scales)
            .Coils(scales, Gold)
            // headcloth
            .Add(Blob("-104,-96! -110,-150 -78,-220 -16,-236 46,-220 78,-150 70,-96! -16,-110"), Gold)
            .Stripes("-120,-112 90,-112|-120,-142 90,-142|-120,-172 90,-172|-120,-202 90,-202", 14, Blue)
            .Neck(scales)
            .Wear(Head(scales), -20, -164)
            .Add(Poly("-16,-236 -4,-218 -16,-202 -28,-218", 3), Red, line: 4);
    }

    /// <summary>Blue eel, yellow zigzag fin, sparks.</summary>
    public static Pic ShockNoodle()
    {
        Tone eel = 0x3F7BEA;
        // Both fins precede the body, so only their points stick out.
        return new Pic()
            .Add(
                Poly("-50,-200 -36,-240 -16,-212 14,-232 14,-198 48,-196 26,-168 54,-146 20,-130 30,-100 -10,-110"),
                Yellow
            )
            .Add(Poly("50,-100 46,-140 72,-126 88,-156 100,-122 134,-128 118,-96 146,-76 110,-60"), Yellow)
            .Limb("-10,-160,28 -30,-90,27 -30,-36,26 22,-26,25 52,-84,22 92,-98,19 108,-50,14 126,-10,4", eel)
            .Spots("-24,-96,8 -26,-62,8 -8,-26,8 32,-42,7 54,-84,6 92,-96,6", Yellow)
            .Add(Blob("-112,-150 -84,-194 -30,-208 16,-180 10,-130 -40,-112 -92,-120"), eel)
            .Mouth(-54, -148, 88, 26, Bite.Saw)
            .Stare(-68, -180, 15)
            .Stare(-26, -178, 20)
            .Wear(Bolt(), -98, -64, .7f, 20)
            .Wear(Bolt(), 100, -200, .6f, 30);
    }

    /// <summary>Crimson serpent with two heads that glare at each other.</summary>
    public static Pic Twinfang()
    {
        Tone scales = 0xD43558;
        // Head looks left, so the left one is flipped by the size of -1 to face the other. That
        // argument is then taken, hence Sized(.85f) beforehand to match the right head's scale.
        return new Pic()
            .Limb("-10,-60,24 -84,-100,21 -84,-160,20", scales.Far)
            .Limb("10,-60,24 88,-110,21 80,-186,20", scales)
            .Coils(scales, Bone)
            .Put(Head(scales).Sized(.85f), -72, -156, -8, -1)
            .Wear(Head(scales), 68, -196, .85f, -14);
    }

    /// <summary>Two rings of a snake, with a row of diamonds.</summary>
    private static Pic Coils(this Pic pic, Tone scales, Tone pattern) =>
        pic.Add(Box(-96, -48, 196, 48, 24), scales)
            .Dab(Diamonds(2, -22, 5), pattern.Base)
            .Add(Box(-72, -88, 150, 46, 23), scales)
            .Dab(Diamonds(2, -65, 4), pattern.Base);

    /// <summary>
    /// Joins triangles pointing down and up into diamonds; the half unit makes their bases overlap.
    /// Rows are centred on x: at x = 2, five run from -70 to 74 and four from -52 to 56, a stagger
    /// of 18.
    /// </summary>
    private static SKPath Diamonds(float x, float y, int count) =>
        Teeth(x, y, 36, count, 14, 14).And(Teeth(x, y + .5f, 36, count, 14, -14));

    private static Pic Neck(this Pic pic, Tone scales) =>
        pic.Add(Tube("-8,-84,28 8,-116,26 -6,-156,26"), scales, open: Box(-50, -84, 90, 40))
            .Stripes("-24,-84 -8,-116 -20,-150", 20, Bone);

    /// <summary>
    /// A Pic of its own rather than an extension, so that a caller can scale, turn or flip the
    /// whole head at once.
    /// </summary>
    private static Pic Head(Tone scales) =>
        new Pic()
            .Add(Blob("-64,6 -48,-26 -8,-42 36,-32 50,4 26,38 -30,38"), scales)
            .Spots("-54,0,3 -42,2,3", Soot)
            .Mouth(-10, 14, 72, 18)
            .Rods("-14,28 -34,46 -56,44|-38,46 -48,58", 5, Red)
            .Eyes(-2, -16, 18, scales, 22, 0xFFF1A8);
}
