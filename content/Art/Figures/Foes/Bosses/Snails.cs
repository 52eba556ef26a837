using static Torvel.Art.Anatomy;
using static Torvel.Art.FoeProps;
using static Torvel.Art.Grimaces;
using static Torvel.Art.Palette;

namespace Torvel.Art;

/// <summary>Bosses that carry something better than a shell.</summary>
internal static class Snails
{
    /// <summary>Teal snail, eyes on stalks, a castle tower for a shell.</summary>
    public static Pic Slowcastle() =>
        new Pic()
            .Rods("50,-180 50,-240", 5, Leather)
            .Add(Poly("52,-242 98,-228 52,-212", 2), Red)
            .Add(
                Poly(
                    "-4,-30 4,-150 -10,-160 -10,-200 14,-200 14,-184 38,-184 38,-200 62,-200 62,-184 86,-184 86,-200 110,-200 110,-160 96,-150 104,-30",
                    3
                ),
                0xB4B8D6
            )
            .Crease("4,-152 96,-152|70,-76 102,-76|82,-76 82,-56|6,-90 30,-90|76,-128 98,-128", Rock)
            .Add(Blob("36,-92! 36,-120 50,-134 64,-120 64,-92!"), Yellow, line: 4)
            .Slug(Teal, slant: 4)
            .Smirk(-72, -92, 54, -5);

    /// <summary>Yellow snail, a black bomb with a lit fuse for a shell.</summary>
    public static Pic Boomshell() =>
        new Pic()
            .Rods("76,-176 88,-204 112,-206", 7, Parchment)
            .Halo(116, -208, 36, Orange)
            .Add(Star(116, -208, 7, 23, 10), Yellow, 0, line: 3)
            .Add(Box(52, -188, 42, 30, 4).Turn(18, 72, -172), Steel)
            .Add(Oval(46, -98, 74), Soot)
            .Gloss(16, -142, 20, 9)
            .Wear(Items.Skull(), 54, -98, .85f, 8)
            .Slug(0xFFD23E, slant: -18)
            .Mouth(-72, -98, 58, 30, Bite.Grin);

    /// <summary>Lilac snail, red and white swirled lollipop for a shell.</summary>
    public static Pic SwirlySweet() =>
        new Pic()
            .Rods("80,-150 118,-220", 12, Parchment)
            .Add(Oval(46, -104, 78), Snow)
            .Line(Spiral(46, -104, 92, 2.75f), 16, Red.Base)
            .Gloss(10, -152, 20, 7)
            .Slug(0xC6A0F5, slant: 14)
            .Mouth(-72, -100, 56, 26)
            .Limb("-76,-82,9 -86,-62,10", Flesh);

    /// <summary>Crimson snail, an overflowing treasure chest for a shell.</summary>
    public static Pic Hoardsnail() =>
        new Pic()
            .Add(Poly("14,-140 30,-214 124,-200 116,-120", 14), Leather)
            .On(Poly("30,-136 42,-198 110,-188 104,-124", 6), Throat)
            .Add(Discs("20,-124,20 48,-138,24 80,-134,24 100,-120,16"), Gold)
            .Crease("36,-140 50,-134|70,-144 86,-138", Gold)
            .Wear(Items.Diamond(), 62, -166, .6f, 12)
            .Add(Box(-8, -120, 128, 92, 8), Planks)
            .Crease("-8,-88 120,-88|-8,-60 120,-60", Planks)
            .Stripes("12,-120 12,-20|100,-120 100,-20|-8,-114 120,-114", 14, Gold)
            .Add(Box(42, -112, 28, 34, 6), Gold)
            .Spots("56,-96,6", Soot)
            .Slug(0xD43558, slant: 22)
            .Mouth(-72, -100, 60, 30, Bite.Saw)
            .Wear(Items.Coin(), 128, -62, .45f);

    /// <summary>The foot, the head and the eyes on their stalks; the mouth belongs at (-72, -98).</summary>
    public static Pic Slug(this Pic pic, Tone skin, float slant) =>
        pic.Rods("-88,-120 -100,-166|-54,-120 -44,-170", 14, skin)
            .Add(
                Blob(
                    "-112,-8 -108,-50 -114,-100 -96,-134 -52,-136 -28,-104 -18,-56 20,-38 90,-34 136,-4! 80,0 0,0 -70,0"
                ),
                skin
            )
            .Spots("-36,-44,6 -16,-28,5 10,-22,4", skin.Far)
            .Glare(-102, -174, 22, skin, slant)
            .Glare(-44, -178, 25, skin, -slant);
}
