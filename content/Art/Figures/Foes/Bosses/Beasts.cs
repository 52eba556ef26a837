/*
 * Builds drawings of four-legged bosses, a new Pic per call, with no state shared between calls.
 * Shapes are laid from back to front, so the order of the chained calls decides what hides what.
 * Barrel supplies tail, legs and body, and each boss calls it before its head so that the head
 * overlaps the chest. Horn serves the ram alone, once before the head for the far side and once at
 * the very end for the near side.
 */
using static Torvel.Art.Anatomy;
using static Torvel.Art.FoeProps;
using static Torvel.Art.Grimaces;
using static Torvel.Art.Palette;

namespace Torvel.Art;

/// <summary>Bosses on four legs that lead with the head.</summary>
internal static class Beasts
{
    /// <summary>Brown boar, huge curled tusks, gold nose ring.</summary>
    public static Pic TuskerTom()
    {
        // The bristles go in before Barrel and so rise from behind the back. The nose ring,
        // centred on y -50 with radius 16, reaches up to -66, while the snout drawn after it
        // reaches down to -58, so the ring seems to pass through the snout.
        Tone hide = 0x9A5E3A;
        return new Pic()
            .Add(Fuzz(20, -120, 80, 14, 22).Only(Box(-70, -240, 190, 130)), Soot)
            .Barrel(hide, Soot)
            .Pair(Blob("-16,-158! 26,-194! 22,-136!"), hide, -44)
            .Add(Oval(-42, -106, 70, 66), hide)
            .Eyes(-46, -132, 20, hide, 24)
            // tusks and snout
            .Pair(Tube("-26,-66,13 8,-76,13 22,-108,9 10,-132,3"), Bone, -56)
            .Add(Oval(-58, -50, 16).Stroked(7), Gold, 2, line: 4)
            .Add(Oval(-58, -84, 36, 26), Flesh)
            .Dab(Oval(-46, -84, 6, 10).Twice(-59), Throat.Base);
    }

    /// <summary>Woolly cream ram, huge spiral horns, iron forehead plate.</summary>
    public static Pic BatteringRam() =>
        new Pic()
            .Barrel(Soot, Iron)
            .Add(
                Discs("-20,-150,34 26,-164,36 72,-150,34 100,-112,30 88,-72,30 44,-60,30 0,-66,30 34,-110,66"),
                Bone,
                16
            )
            .Crease("70,-110 84,-104 84,-88|40,-80 54,-74 64,-82", Bone)
            .Horn(-100, Wood.Far)
            .Add(Blob("-98,-128 -78,-174 -20,-174 2,-128 -14,-70 -54,-48 -90,-70"), 0xB89A8A)
            .Spots("-68,-88,5 -46,-88,5", Soot)
            .Mouth(-56, -74, 46, 16, Bite.Grin)
            .Eyes(-50, -124, 19, 0xB89A8A, 20, 0xFFF1A8)
            .Add(Poly("-92,-150 -80,-194 -18,-194 -6,-150 -50,-136", 6), Iron)
            .Spots("-74,-158,5 -26,-158,5 -70,-182,5 -30,-182,5", Steel)
            .Add(Poly("-62,-164 -56,-216 -38,-164", 3), Steel)
            .Horn(22, Wood);

    /// <summary>Shaggy blue-white mammoth, trunk, red scarf, icicles.</summary>
    public static Pic ShaggyStomp()
    {
        // The icicles precede the shaggy coat, whose hem covers their roots. The striped scarf end
        // is finished before the neck piece, and the trunk follows the tusks so that it hangs in
        // front of them.
        Tone fur = 0xC4DDF7;
        return new Pic()
            .Barrel(fur, Rock)
            .Add(Teeth(56, -56, 26, 3, 8, 34), Ice, 3, line: 4)
            .Add(Blob("-30,-170 40,-178 100,-140 116,-56! 96,-66! 84,-44! 64,-62! 46,-40! 28,-60! 0,-44! -30,-90"), fur)
            .Crease("70,-130 80,-100|92,-116 98,-92", fur)
            // scarf and head
            .Rods("14,-84 36,-60 34,-30", 22, Red)
            .Stripes("20,-44 50,-42", 7, Snow)
            .Rods("-60,-74 -10,-76 26,-120", 24, Red)
            .Pair(Oval(22, -148, 24, 36, 16), fur, -40)
            .Add(
                Blob(
                    "-98,-130 -84,-184 -66,-198! -62,-218! -44,-204! -28,-220! -20,-200! 6,-180 14,-126 -20,-86 -70,-88"
                ),
                fur
            )
            .Eyes(-44, -154, 20, fur, 16)
            .Pair(Tube("-26,-102,10 -6,-72,10 20,-78,7 26,-98,3"), Bone, -54)
            .Add(Tube("-52,-118,19 -60,-70,16 -86,-40,13 -116,-48,11 -122,-72,12"), fur, open: Oval(-52, -130, 26, 18))
            .Crease("-70,-92 -50,-88|-76,-72 -56,-64", fur);
    }

    /// <summary>Dark mole, steel drill for a nose, miner's lamp.</summary>
    public static Pic Drillsnout()
    {
        // The orange collar follows the drill to cover its flat base, and the halo precedes the
        // lamp to glow behind it. The claws turn about their own root (12, -36), which keeps them
        // under the paw added afterwards.
        Tone fur = 0x6A5878;
        return new Pic()
            .Barrel(fur, Flesh)
            .Add(Oval(-22, -110, 68, 64), fur)
            .Mouth(-14, -88, 52, 26, Bite.Buck)
            .Eyes(-26, -132, 19, fur, 6)
            // drill
            .Add(Poly("-62,-108 -146,-70 -56,-62", 3), Steel)
            .Crease("-80,-108 -86,-60|-100,-100 -106,-62|-120,-90 -124,-64", Steel)
            .Rods("-60,-104 -54,-64", 12, Orange)
            // helmet
            .Add(Blob("-82,-156! -64,-196 -20,-210 24,-196 42,-156!"), Gold)
            .Rods("-90,-156 -20,-160 52,-154", 11, Gold)
            .Halo(-50, -188, 48, Yellow)
            .Balls("-48,-186,19", Iron)
            .Spots("-50,-186,13", Snow)
            .Add(Teeth(12, -36, 17, 3, 8, 36).Turn(24, 12, -36), Bone, 3, line: 4)
            .Add(Oval(14, -44, 28, 19, 20), Flesh);
    }

    /// <summary>A curly tail, four legs and, last, the body.</summary>
    public static Pic Barrel(this Pic pic, Tone hide, Tone hoof)
    {
        // The tail starts at (100, -110), inside the body's right edge at 112, so the body hides
        // its root.
        pic.Rods("100,-110 124,-120 126,-140 114,-138", 8, hide);
        // Far legs come first in the array and so end up behind the near ones. The hoof must
        // directly follow its leg, as On marks the shape just added.
        foreach (var (x, tone) in new[] { (-62, hide.Far), (34, hide.Far), (-22, hide), (68, hide) })
            pic.Add(Box(x, -70, 34, 70, 9), tone).On(Box(x, -18, 34, 20), hoof);
        // Coming last, the body covers the leg tops: it reaches down to -34 and the legs start at
        // -70. It is also the shape that a following On would mark.
        return pic.Add(Oval(22, -106, 90, 72), hide, 20);
    }

    /// <summary>
    /// Only x and tone vary; the height is fixed to suit the ram's head. The spiral takes the
    /// oval's half-width of 38, so change both together.
    /// </summary>
    private static Pic Horn(this Pic pic, float x, Tone horn) =>
        pic.Add(Oval(x, -146, 38, 42), horn).Line(Spiral(x, -144, 38, 2), 5, horn.Deep);
}
