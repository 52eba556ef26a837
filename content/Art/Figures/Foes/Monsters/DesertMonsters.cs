/*
 * Draws the canyon foes, partly on body plans from Critters. Those plans continue a picture
 * already begun, so what must lie behind, such as the frill, the worm's horns or the bird's crest,
 * is added before the plan is called. Scarab needs a stricter order: Beetle leaves the shell as
 * the last shape, the gold stripes mark it, and only then come horn and head. Worm draws no face,
 * so SandWorm adds its own, placed by the plan's head position.
 */
using static Torvel.Art.FoeProps;
using static Torvel.Art.Palette;

namespace Torvel.Art;

/// <summary>The dwellers of the canyon. None has the colour of sand.</summary>
internal static class DesertMonsters
{
    /// <summary>A ball cactus in bloom.</summary>
    public static Pic Prickler()
    {
        // The body hides the inner part of the star, leaving a ring of spines. The blossom reaches
        // 21 below its centre, to y -113, so it overlaps the body's top at -128 and does not
        // float.
        Tone cactus = 0x52BE6A;
        return new Pic()
            .Feet(26, 20, Leather)
            .Add(Star(0, -72, 14, 78, 48), Bone, 0, line: 3)
            .Add(Oval(0, -70, 60, 58), cactus)
            .Crease("22,-124 42,-74 28,-18|-6,-128 -8,-104|-8,-26 -6,-12", cactus)
            .Mouth(-12, -54, 50, 22)
            .Eyes(-12, -80, 17, cactus)
            .Wear(Blossom(0xFF7AC8), 12, -134);
    }

    /// <summary>A mummy that is coming undone.</summary>
    public static Pic Mummy() =>
        new Pic()
            .Rods("36,-112 68,-104 74,-78 88,-70", 11, Snow)
            .Limb("-16,-62,10 -76,-66,9", Snow.Far)
            .Feet(19, 19, Snow)
            .Add(Box(-30, -80, 62, 68, 20), Snow)
            .Crease("-30,-50 32,-38|-30,-28 32,-48|-30,-26 32,-20", Snow)
            .Limb("14,-54,10 -52,-46,9", Snow)
            .Add(Box(-50, -158, 94, 86, 36), Snow)
            .Crease("-50,-140 44,-130|-30,-158 44,-142|-50,-84 44,-94|-30,-94 30,-76", Snow)
            .Dab(Poly("-52,-128 46,-130 46,-100 -52,-98"), Bits.Dark)
            .Embers(-8, -115, 14, Green);

    /// <summary>A blue beetle with a golden horn.</summary>
    public static Pic Scarab() =>
        new Pic()
            .Beetle(Blue)
            .Stripes("-10,-112 4,-70 2,-24|36,-114 48,-70 46,-24", 9, Gold)
            .Add(Blob("-68,-78! -84,-116 -68,-150! -60,-124 -46,-134! -48,-110 -32,-88!"), Gold)
            .BeetleHead(Teal);

    /// <summary>A teal lizard with a pink frill.</summary>
    public static Pic Frillneck() =>
        new Pic()
            .Add(Fuzz(-36, -90, 52, 11, 14), 0xF0609A)
            .Line(Oval(-36, -90, 46), 7, Yellow.Base)
            .Lizard(0x2FC4C0, Blue);

    /// <summary>A horned worm with one eye.</summary>
    public static Pic SandWorm() =>
        new Pic()
            .Pair(Blob("-30,-140! -12,-166! -8,-130!"), Bone, -44)
            .Worm(0x9B6BE0, 0xD9B8FF)
            .Mouth(-50, -100, 58, 26, Bite.Saw)
            .Glare(-48, -124, 17, 0x9B6BE0, -8);

    /// <summary>A crested bird with a hooked beak.</summary>
    public static Pic Buzzard() =>
        new Pic()
            .Wear(Leaf(Violet), 0, -124, .8f, 30)
            .Wear(Leaf(Violet), -6, -124, .85f, -6)
            .Chick(0xD0508E, Bone, Violet)
            .Add(Blob("-12,-80 -42,-86 -70,-72 -68,-46! -54,-60 -12,-62"), Gold);

    /// <summary>The strong one: a temple's jade statue.</summary>
    public static Pic Idol()
    {
        // Only keeps the part of the sun above y -150; lower rays would stick out beside the head,
        // which spans x -76 to 36. The Grin mouth is 74 wide and gets three thin lines, 20.35
        // apart, at x -42.35, -22 and -1.65. The nose follows the eyes because it overlaps their
        // inner edges.
        Tone jade = 0x3DB592;
        return new Pic()
            .Add(Star(-20, -160, 11, 84, 56, 3).Only(Box(-120, -260, 200, 110)), Gold)
            .Boulders(jade)
            .Stripes("20,-70! 20,-86! 40,-86! 40,-70! 60,-70! 60,-86! 84,-86!", 7, Gold)
            .Add(Box(-76, -200, 112, 122, 14), jade)
            .Stripes("-80,-186 40,-186", 13, Red)
            .Mouth(-22, -114, 74, 24, Bite.Grin)
            .Embers(-22, -154, 18, Yellow)
            .Add(Poly("-22,-150 -10,-124 -36,-124", 3), jade, line: 4)
            .StoneArm(108, jade);
    }
}
