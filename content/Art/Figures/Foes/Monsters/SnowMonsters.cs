/*
 * Builds the foes of the snowy peaks, each as a fresh Pic that its method fills by a chain of
 * calls and hands back. Shared bodies such as Goblin, Prowler and Chick supply the bulk of some
 * foes, and the calls around them add what lies behind or in front. What comes later in a chain
 * covers what came before, so hats, beards and muzzles follow the bodies they sit on. Faces are
 * set a little left of x 0, which turns the foes to the left.
 */
using static Torvel.Art.FoeProps;
using static Torvel.Art.Palette;

namespace Torvel.Art;

/// <summary>The folk of the peaks, in colours that show on snow.</summary>
internal static class SnowMonsters
{
    /// <summary>A snowman under a bucket.</summary>
    public static Pic Snowman() =>
        new Pic()
            .Rods("-36,-52 -76,-72|-64,-66 -68,-86|36,-52 74,-68|62,-64 78,-52", 6, Leather)
            .Add(Oval(0, -38, 48, 38), Snow)
            .Spots("-10,-42,5 -10,-24,5", Soot)
            .Rods("-34,-70 0,-64 34,-72|24,-66 32,-38", 14, Red)
            .Add(Oval(-2, -106, 43, 37), Snow)
            .Mouth(-6, -90, 42, 14, Bite.Saw)
            .Eyes(-6, -114, 15, Steel, 22)
            .Limb("-12,-100,7 -60,-96,2", Orange)
            .Add(Poly("-30,-134 -16,-172 28,-166 34,-126", 3), Iron)
            .Stripes("-34,-136 36,-128", 8, Steel);

    /// <summary>A blue wolf.</summary>
    public static Pic Wolf() =>
        new Pic()
            .Add(Blob("52,-54 60,-92 88,-116! 94,-76 72,-48"), 0x5B7BD6)
            .Spots("90,-112,20", Snow)
            .Prowler(0x5B7BD6)
            .Muzzle(0x5B7BD6, Snow);

    /// <summary>A bearded goblin with helm and axe.</summary>
    public static Pic Raider() =>
        new Pic()
            .Rods("-56,-20 -74,-104", 7, Leather)
            .Add(Blob("-70,-102! -96,-110! -98,-84 -86,-64! -66,-82!"), Steel)
            .Goblin(0x7CC65A, Leather)
            .Add(Blob("-46,-100! -8,-96 34,-102! 24,-66 -8,-44! -38,-68"), Orange)
            .Mouth(-10, -90, 36, 14, Bite.Grin)
            .Eyes(-10, -113, 16, 0x7CC65A)
            .Wear(HornedHelm(), -4, -134, 1.1f);

    /// <summary>A puffin in a woollen hat.</summary>
    public static Pic Puffin() =>
        new Pic()
            .Chick(0x3A4A80, Snow, 0x3A4A80)
            .Add(Blob("-16,-84! -48,-84 -70,-66! -46,-52 -16,-56!"), Orange)
            .Stripes("-36,-90 -38,-50", 8, Red)
            .Crease("-68,-66 -16,-69")
            .Wear(Bobble(Green), 0, -122, 1, 6);

    /// <summary>A block of ice on feet.</summary>
    public static Pic IceCube() =>
        new Pic()
            .Feet(28, 20, Teal)
            .Shard(20, -116, 14, 44, Ice)
            .Shard(-10, -116, -10, 30, Ice)
            .Add(Poly("-62,-108 -36,-126 66,-126 68,-34 42,-12 -62,-12", 7), 0x45C8F5, 0)
            .Dab(Poly("40,-106 70,-130 72,-30 42,-8"), Teal.Shade)
            .Dab(Poly("-66,-106 -38,-130 70,-130 40,-106"), Ice.Light)
            .Mouth(-12, -48, 62, 24, Bite.Saw)
            .Eyes(-12, -77, 17, Teal);

    /// <summary>A ball of fur in earmuffs.</summary>
    public static Pic Muffball() =>
        new Pic()
            .Feet(26, 22, Leather)
            .Rods("-56,-96 -40,-140 0,-152 42,-140 58,-96", 8, Soot)
            .Add(Fuzz(0, -72, 54, 13, 12), 0xF28A3C)
            .Mouth(-8, -56, 56, 26, Bite.Tusks)
            .Eyes(-8, -86, 17, 0xF28A3C)
            .Pair(Oval(58, -90, 16, 22), 0xE85AA8);

    /// <summary>The strong one: a horned heap of fur with a snowball.</summary>
    public static Pic Yeti()
    {
        // Shared by the trunk, the eyes and the near arm. They are drawn in separate calls, so a
        // different tone in one of them would show as a patch.
        Tone fur = 0xB58AE0;
        // Horns and snowball go first: the horns start at y -182, inside the fur that reaches 82
        // up from -106 to about -188, so the trunk hides their roots. The pale face patch needs
        // the trunk already there, and mouth and eyes go on top of the patch. NearArm closes the
        // chain so that the arm passes in front of the body and face.
        return new Pic()
            .Pair(Stroke("40,-182 78,-204 102,-180 88,-156", 22), Bone, -2)
            .Balls("-108,-112,30", Snow)
            .Trunk(Fuzz(0, -106, 82, 15, 14), fur)
            .On(Oval(-14, -112, 64, 58), 0xDCEBFF)
            .Mouth(-14, -98, 88, 36, Bite.Tusks)
            .Eyes(-14, -136, 22, fur)
            .NearArm(fur);
    }
}
