/*
 * Builds the meadow's foes as pictures, one static method to a foe. A method starts from an empty
 * Pic or a shared figure such as Critters.Stem, chains drawing calls and returns the result;
 * nothing is kept between calls. Parts go on from back to front, so the order of a chain decides
 * what covers what. The foes stand near (0, 0) with negative y going up, the footing on which
 * Rank.Fit scales a figure.
 */
using static Torvel.Art.FoeProps;
using static Torvel.Art.Grimaces;
using static Torvel.Art.Palette;

namespace Torvel.Art;

/// <summary>The pests of the meadow. None is green.</summary>
internal static class MeadowMonsters
{
    /// <summary>An orange goblin with a club.</summary>
    public static Pic Goblin() =>
        new Pic()
            .Wear(Club(), -56, -44, .7f, -26)
            .Goblin(0xF2A444, 0x3D6FD6)
            .Mouth(-10, -92, 58, 20)
            .Eyes(-10, -119, 17, 0xF2A444, 16, 0xFFF1A8)
            .Add(Oval(-20, -102, 14, 9, -20), 0xF2A444, line: 4);

    /// <summary>A magenta toadstool.</summary>
    public static Pic Toadstool() =>
        Critters
            .Stem(0xF7E0B5)
            .Add(Blob("-80,-88 -70,-124 -38,-152 4,-162 44,-150 74,-122 82,-88 42,-80 0,-78 -42,-80"), 0xCF4A92)
            .Spots("-40,-120,17 16,-138,16 54,-106,14 0,-100,11", 0xFFE27A)
            .Gloss(-30, -146, 12, 5);

    /// <summary>A blue blob with a daisy.</summary>
    public static Pic Dewdrop()
    {
        // Goes to both the body and the Eyes call, so one edit recolours the two together.
        Tone goo = 0x58AEF5;
        // The stalk starts at y -104, below the body's top points at -112, and is drawn first so
        // that the body hides its root. Its upper end at (14, -140) meets the daisy at (16, -146);
        // move the two together.
        return new Pic()
            .Rods("6,-104 14,-140", 6, Green)
            .Wear(Blossom(Snow), 16, -146)
            .Add(Blob("-78,-6 -68,-36 -58,-84 -22,-112 22,-112 54,-84 66,-38 78,-8 40,0 -40,0"), goo, 20)
            .Spots("46,-40,9 52,-64,5", Ice)
            .Gloss(-32, -98, 12, 5)
            .Mouth(-12, -44, 68, 28)
            .Eyes(-12, -72, 18, goo, 14);
    }

    /// <summary>A hare that wields a carrot.</summary>
    public static Pic Hare()
    {
        // Declared as Tone and not var, because the far ear needs fur.Far and a plain number has
        // no such member.
        Tone fur = 0xF3E9F5;
        // The far ear, then the near ear with its Flesh stripe, come before the body, which covers
        // their roots. The carrot follows the face, and the last fur ball at (-52, -44) overlaps
        // its thick end at (-64, -44), so the paw seems to grip it. Drawn earlier, that paw would
        // vanish behind the carrot.
        return new Pic()
            .Balls("54,-34,15", fur)
            .Add(Oval(-22, -138, 14, 36, -12), fur.Far)
            .Limb("16,-104,12 28,-150,15 60,-146,11 68,-128,5", fur)
            .Stripes("18,-112 28,-148 54,-146", 9, Flesh)
            .Feet(26, 25, fur)
            .Add(Blob("-50,-40 -46,-92 0,-116 44,-92 50,-40 28,-12 -28,-12"), fur)
            .Mouth(-8, -52, 42, 26, Bite.Buck)
            .Eyes(-8, -80, 16, Violet, 22)
            .Balls("-10,-58,5", Flesh)
            // carrot
            .Wear(Leaf(Green), -62, -36, .55f, 170)
            .Limb("-64,-44,14 -72,-84,10 -80,-122,3", Orange)
            .Crease("-80,-68 -68,-70|-74,-90 -62,-92", Orange)
            .Balls("-52,-44,10", fur);
    }

    /// <summary>A ladybird with golden feelers.</summary>
    public static Pic Ladybird() =>
        new Pic()
            .Rods("-58,-84 -74,-120|-34,-88 -36,-128", 5, Soot)
            .Balls("-75,-122,7 -36,-130,7", Gold)
            .Beetle(Red)
            .Spots("6,-76,12 50,-82,11 32,-44,12 72,-48,9", Soot)
            .BeetleHead(0x6A6090);

    /// <summary>A sunflower that bites.</summary>
    public static Pic Sunflower() =>
        new Pic()
            .Wear(Leaf(Teal), -4, -30, 1, -76)
            .Wear(Leaf(Teal), 4, -30, 1, 76)
            .Rods("0,-70 0,-26 -16,-6 -28,-5|0,-26 16,-6 28,-5", 11, Leather)
            .Add(Star(-2, -108, 12, 68, 44, 8), Yellow, 8)
            .Add(Oval(-4, -108, 42), Chestnut)
            .Mouth(-8, -96, 46, 20, Bite.Saw)
            .Eyes(-6, -119, 15, Chestnut);

    /// <summary>The strong one: a giant turnip.</summary>
    public static Pic Turnip() =>
        new Pic()
            .Wear(Leaf(Green), -12, -170, 1.3f, -40)
            .Wear(Leaf(Green), 12, -170, 1.3f, 42)
            .Wear(Leaf(Green), 0, -170, 1.5f)
            .Trunk(Blob("-90,-110 -62,-166 0,-182 62,-166 90,-110 62,-48 18,-22 0,-4! -18,-22 -62,-48"), Bone)
            .On(Blob("-110,-110! -60,-116 -30,-102 0,-114 40,-102 110,-116! 100,-200! -100,-200!"), 0xB455C8)
            .Crease("50,-70 70,-76|-20,-32 6,-32", Bone)
            .Mouth(-14, -90, 88, 40, Bite.Buck)
            .Eyes(-14, -130, 24, 0xB455C8)
            .NearArm(Bone);
}
