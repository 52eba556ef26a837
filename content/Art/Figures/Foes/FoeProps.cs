/*
 * Builds the hats, flames, plants and weapons that foes put on with Wear, and holds tones they
 * share. Each call returns a new picture drawn around its own (0, 0), with negative y upwards, so
 * moving a shape here shifts it on every wearer. Parts are added from back to front, and bands and
 * creases follow the shape they mark.
 */
using static Torvel.Art.Palette;

namespace Torvel.Art;

/// <summary>What several foes wear or carry. Hats and flames stand on (0, 0); weapons are held there and point up.</summary>
internal static class FoeProps
{
    /// <summary>Black cloth and cast iron, light enough to show against the ink.</summary>
    public static readonly Tone Soot = 0x4B4466;

    /// <summary>Snow, smoke and white cloth.</summary>
    public static readonly Tone Snow = 0xF1F6FF;

    /// <summary>Ice and cold light.</summary>
    public static readonly Tone Ice = 0x7FE3FF;

    /// <summary>Molten rock and fire.</summary>
    public static readonly Tone Lava = 0xFF6A2E;

    /// <summary>The heart of a flame, and lamplight.</summary>
    public static readonly Tone Yellow = 0xFFE14D;

    /// <summary>
    /// The hot default; cold flames pass their own tones to the other overload.
    /// </summary>
    public static Pic Flame() => Flame(Lava, Yellow);

    /// <summary>
    /// The heart ends at y -33 and the flame at -60, which leaves a broad rim of the outer tone.
    /// </summary>
    public static Pic Flame(Tone outer, Tone heart) =>
        new Pic()
            .Add(Blob("0,0 -19,-10 -21,-34! -11,-29 -6,-46 6,-60! 10,-40 21,-22 17,-7"), outer, 4)
            .Dab(Blob("0,-3 -10,-12 1,-33! 10,-13"), heart.Base);

    /// <summary>
    /// Each disc is x, y and radius; the lowest reaches y 2, so the puff touches its origin.
    /// </summary>
    public static Pic Smoke() =>
        new Pic().Add(Anatomy.Discs("0,-8,10 12,-22,15 30,-26,13 24,-12,10"), Snow, 5, line: 4);

    /// <summary>
    /// The middle point rises to -52, ten above its neighbours.
    /// </summary>
    public static Pic Crown(Tone metal, Tone gem) =>
        new Pic()
            .Add(Blob("-32,0! -42,-42! -19,-24! 0,-52! 19,-24! 42,-42! 32,0! 0,4"), metal, 6)
            .Balls("0,-14,6", gem);

    /// <summary>
    /// The brim comes first so that the cone stands on it.
    /// </summary>
    public static Pic PointedHat(Tone felt, Tone band) =>
        new Pic()
            .Add(Oval(0, 0, 62, 12), felt)
            .Add(Blob("-36,-4! -20,-44 8,-72 48,-62! 24,-48 36,-4! 0,2"), felt)
            .Stripes("-40,-10 0,-5 40,-10", 13, band);

    /// <summary>
    /// The band must follow the crown directly, before the brim is added.
    /// </summary>
    public static Pic TopHat(Tone band) =>
        new Pic()
            .Add(Poly("-27,0 -33,-56 33,-56 27,0", 6), Soot)
            .Stripes("-40,-13 40,-13", 14, band)
            .Rods("-44,-4 0,2 44,-4", 10, Soot);

    public static Pic Tricorn() =>
        new Pic()
            .Add(Blob("-62,-22! -34,-26 0,-50 34,-26 62,-22! 44,4! 0,-2 -44,4!"), Soot)
            .Stripes("-62,-20 -34,-24 0,-48 34,-24 62,-20", 11, Gold)
            .Stripes("-10,-28 10,-12|10,-28 -10,-12", 6, Bone);

    /// <summary>
    /// The horns come first, so the dome hides their roots.
    /// </summary>
    public static Pic HornedHelm() =>
        new Pic()
            .Pair(Blob("26,-8! 52,-18 56,-48! 42,-32 22,-28!"), Bone)
            .Add(Blob("-38,0! -28,-28 0,-40 28,-28 38,0!"), Steel)
            .Rods("-38,0 38,0", 10, Iron);

    /// <summary>
    /// The ball reaches down to y -35, and the wool then covers its lower edge.
    /// </summary>
    public static Pic Bobble(Tone wool) =>
        new Pic()
            .Balls("10,-46,11", Snow)
            .Add(Blob("-34,0! -24,-28 4,-40 28,-26 34,0!"), wool)
            .Rods("-33,0 0,-3 33,0", 13, Snow);

    /// <summary>
    /// Centred on its origin, not standing on it: the petals reach down to y 21. The sixth disc
    /// fills the gap between the five.
    /// </summary>
    public static Pic Blossom(Tone petals) =>
        new Pic()
            .Add(Anatomy.Discs("0,-13,10 13,-4,10 8,11,10 -8,11,10 -13,-4,10 0,0,9"), petals, 3, line: 4)
            .Spots("0,0,7", Yellow);

    public static Pic Leaf(Tone blade) =>
        new Pic().Add(Blob("0,0! -15,-22 0,-52! 15,-22"), blade).Crease("0,0 0,-30", blade, 4);

    public static Pic Bolt() =>
        new Pic().Add(Poly("-2,-44 22,-44 8,-12 24,-12 -16,44 -4,4 -20,4", 2), Yellow, 4, line: 4);

    /// <summary>
    /// The head covers most of the steel, so just the outer corners show as spikes.
    /// </summary>
    public static Pic Club() =>
        new Pic()
            .Add(Poly("-36,-84 0,-100 36,-72 0,-62"), Steel, 3)
            .Limb("0,16,8 0,-40,14 0,-88,24", Planks)
            .Crease("-6,-92 -6,-72|7,-66 5,-44", Planks);

    /// <summary>
    /// Teeth sets its points at x -21, 0 and 21, over the ends of the prongs. The length of -20
    /// turns them up, from y -98 to -118.
    /// </summary>
    public static Pic Trident(Tone metal) =>
        new Pic()
            .Rods("0,50 0,-104|-20,-100 -17,-76 0,-70 17,-76 20,-100", 8, metal)
            .Add(Grimaces.Teeth(0, -98, 21, 3, 8, -20), metal, 0, line: 4);

    public static Pic Scimitar() =>
        new Pic()
            .Add(Blob("-7,-12! -14,-50 -12,-84 16,-112! 14,-84 22,-72! 9,-50 7,-12!"), Steel, 7)
            .Rods("0,16 0,-10|-17,-13 17,-13", 9, Gold);

    /// <summary>
    /// Hangs below its origin, unlike the weapons, so it is worn at the hand that carries it.
    /// </summary>
    public static Pic Lantern(Tone light) =>
        new Pic()
            .Halo(0, 30, 44, light)
            .Add(Poly("-18,14 18,14 14,48 -14,48", 3), light, 0)
            .Dab(Oval(0, 32, 7, 10), Bits.White)
            .Add(Poly("0,-4 23,15 -23,15", 3), Iron)
            .Rods("-14,50 14,50", 7, Iron);
}
