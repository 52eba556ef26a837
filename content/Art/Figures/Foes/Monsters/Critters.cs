using static Torvel.Art.FoeProps;
using static Torvel.Art.Grimaces;
using static Torvel.Art.Palette;

namespace Torvel.Art;

/// <summary>The body plans that monsters of several sceneries share. Each gets its face and gear from its scenery.</summary>
internal static class Critters
{
    /// <summary>A big head on a small body; the far hand is at (-54, -44), the crown of the head at (-4, -152).</summary>
    public static Pic Goblin(this Pic pic, Tone skin, Tone cloth) =>
        pic.Limb("-22,-58,10 -48,-46,9", skin.Far)
            .Balls("-54,-44,12", skin.Far)
            .Feet(19, 19, skin)
            .Add(Blob("-26,-70 4,-76 30,-68 36,-40 26,-16 -20,-16 -34,-38"), skin)
            .Add(Blob("-36,-42! 0,-34 37,-42! 34,-14! 18,-20 8,-6! -6,-18 -20,-8! -34,-20"), cloth)
            .Limb("28,-62,10 44,-48,9", skin)
            .Balls("46,-42,12", skin)
            .Pair(Blob("30,-122 54,-142 80,-142! 68,-106 38,-94"), skin, -4)
            .Add(Oval(-4, -110, 50, 43), skin);

    /// <summary>A skull on a rib cage; the far hand is at (-54, -50).</summary>
    public static Pic Skeleton(this Pic pic, Tone eyes) =>
        pic.Rods("-14,-30 -18,-6 -30,-5|14,-30 18,-6 28,-5|-20,-62 -38,-48 -54,-50|20,-62 40,-50 42,-34", 9, Bone)
            .Balls("-54,-50,9 42,-32,9", Bone)
            .Add(Box(-25, -72, 50, 46, 16), Bone)
            .Crease("-26,-52 -8,-49|8,-49 26,-52|-24,-40 -8,-38|8,-38 24,-40")
            .Add(Oval(-4, -114, 47, 39).And(Box(-36, -94, 56, 28, 8)), Bone)
            .Crease("-22,-78 -22,-66|-8,-78 -8,-66|6,-78 6,-66")
            .Dab(Teeth(-9, -85, 0, 1, 6, -11), Bits.Dark)
            .Sockets(-8, -113, 14, eyes);

    /// <summary>A ball of fur with wings and one eye.</summary>
    public static Pic Batling(Tone fur, Tone wings) =>
        new Pic()
            .Pair(Blob("18,-92! 34,-124 66,-148! 80,-120 96,-96! 76,-94 68,-70! 50,-78 38,-60! 28,-66 18,-64"), wings)
            .Pair(Tube("18,-88,7 36,-120,7 66,-146,4"), fur)
            .Pair(Oval(15, -32, 10, 12), fur)
            .Pair(Blob("34,-114 42,-142 30,-154! 10,-128"), Bone)
            .Add(Fuzz(0, -82, 44, 10, 9), fur)
            .Mouth(-5, -58, 46, 18)
            .Glare(-6, -92, 25, fur, -8, 0xFFF1A8);

    /// <summary>Four legs and a head with pointed ears, about (-36, -96); the tail belongs at (58, -60).</summary>
    public static Pic Prowler(this Pic pic, Tone fur) =>
        pic.Rods("-34,-40 -38,-9|30,-40 28,-9", 18, fur.Far)
            .Rods("-8,-40 -10,-9|50,-44 56,-9", 19, fur)
            .Add(Oval(14, -52, 52, 31), fur)
            .Pair(Poly("-28,-128 6,-164 10,-108", 4), fur, -34)
            .On(Poly("-14,-128 1,-148 4,-120"), Flesh)
            .Add(Fuzz(-34, -96, 43, 10, 6, .92f), fur);

    /// <summary>A prowler's long jaws and its eyes.</summary>
    public static Pic Muzzle(this Pic pic, Tone fur, Tone jaws) =>
        pic.Add(Blob("-94,-88 -56,-94 -14,-82 -22,-54 -74,-56"), jaws)
            .Mouth(-50, -76, 58, 16, Bite.Saw)
            .Balls("-88,-90,8", Soot)
            .Eyes(-38, -109, 16, fur, 22, 0xFFF1A8);

    /// <summary>A low reptile with a raised tail; its head is about (-44, -78).</summary>
    public static Pic Lizard(this Pic pic, Tone skin, Tone spots) =>
        pic.Rods("-30,-30 -42,-7 -54,-6|24,-30 18,-6", 13, skin.Far)
            .Limb("-30,-56,26 18,-40,25 62,-50,16 78,-86,10 64,-114,4", skin)
            .Spots("14,-52,7 38,-46,6 60,-56,5 75,-80,4", spots)
            .Rods("-4,-28 -6,-7 -20,-6|44,-30 54,-7 42,-6", 13, skin)
            .Add(Blob("-92,-70 -72,-102 -28,-112 0,-84 -12,-50 -60,-44"), skin)
            .Mouth(-52, -72, 62, 18, Bite.Saw)
            .Eyes(-44, -104, 16, skin, 18, 0xFFF1A8);

    /// <summary>A domed shell on six legs. The shell comes last, for its markings; <see cref="BeetleHead"/> follows.</summary>
    public static Pic Beetle(this Pic pic, Tone shell) =>
        pic.Rods("-14,-30 -24,-16 -26,-4|20,-30 18,-4|52,-30 66,-18 68,-4", 9, Soot)
            .Add(Blob("-42,-28! -34,-90 20,-118 72,-92 86,-28! 20,-22"), shell)
            .Gloss(8, -102, 15, 6, -15);

    /// <summary>The head of a beetle, about (-44, -56).</summary>
    public static Pic BeetleHead(this Pic pic, Tone head) =>
        pic.Add(Oval(-44, -56, 40, 37), head).Mouth(-48, -42, 40, 15).Eyes(-46, -66, 16, head);

    /// <summary>An egg-shaped bird; the top of its head is at (-4, -132).</summary>
    public static Pic Chick(this Pic pic, Tone down, Tone breast, Tone wing) =>
        pic.Claws(-16, Orange)
            .Claws(26, Orange)
            .Add(Poly("36,-70 84,-88 74,-66 86,-54 44,-36", 3), wing)
            .Add(Blob("-54,-64 -44,-114 -4,-134 38,-114 54,-62 34,-26 -34,-26"), down)
            .On(Oval(-20, -44, 36, 34), breast)
            .Add(Blob("14,-66 38,-72 56,-34! 26,-40"), wing)
            .Eyes(-14, -98, 16, down);

    /// <summary>A worm that humps its back; its head is about (-44, -108).</summary>
    public static Pic Worm(this Pic pic, Tone skin, Tone rings) =>
        pic.Limb("-42,-104,28 -42,-50,23 -20,-21,21 14,-38,18 38,-62,16 62,-40,14 80,-9,8", skin)
            .Stripes("-70,-52 -18,-60|-40,-4 -18,-44|20,-14 -2,-50|38,-40 36,-84|50,-26 80,-44", 9, rings)
            .Add(Oval(-44, -108, 43, 40), skin);

    /// <summary>A flame with a face and two flickering hands.</summary>
    public static Pic Wisp(Tone outer, Tone heart) =>
        new Pic()
            .Halo(0, -70, 80, outer)
            .Wear(Flame(outer, heart), -70, -44, .55f, -20)
            .Wear(Flame(outer, heart), 72, -56, .55f, 20)
            .Add(
                Blob(
                    "0,-14 -42,-30 -54,-74 -44,-126! -26,-108 -12,-140 16,-168! 20,-130 30,-112 48,-132! 54,-74 42,-30"
                ),
                outer
            )
            .On(Blob("-2,-20 -34,-38 -36,-78 -4,-116! 30,-80 30,-38"), heart)
            .Mouth(-6, -50, 42, 20)
            .Eyes(-6, -76, 16, outer);

    /// <summary>A stem with arms, feet and a face, waiting for its cap at y -80.</summary>
    public static Pic Stem(Tone flesh) =>
        new Pic()
            .Feet(20, 18, flesh)
            .Limb("-38,-40,10 -56,-26,9", flesh.Far)
            .Add(Blob("-36,-90 36,-90 46,-36 30,-10 -30,-10 -46,-36"), flesh)
            .Mouth(-8, -32, 44, 17)
            .Eyes(-8, -56, 16, flesh)
            .Limb("42,-40,10 56,-24,9", flesh);
}
