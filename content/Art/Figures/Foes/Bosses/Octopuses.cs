/*
 * Builds four sea bosses from the back to the front, starting with what they hold and ending with
 * faces, hats or gloves. Tentacles comes before Mantle, since the head has to cover the roots of
 * the arms. The diver takes Tentacles alone and puts a helmet where the head would be, while the
 * jellyfish uses neither helper.
 */
using static Torvel.Art.Anatomy;
using static Torvel.Art.FoeProps;
using static Torvel.Art.Grimaces;
using static Torvel.Art.Palette;

namespace Torvel.Art;

/// <summary>Bosses with more arms than they need.</summary>
internal static class Octopuses
{
    /// <summary>Purple octopus, admiral's bicorne, holds an anchor.</summary>
    public static Pic AdmiralInk()
    {
        Tone skin = 0x9558D6;
        // The arm follows the anchor so that its tip at (-116,-134) crosses the shank at x = -108.
        // The ring, centred at y = -196 with radius 10, just touches the shank's top at -186.
        return new Pic()
            // anchor
            .Rods("-108,-186 -108,-84|-128,-164 -88,-164|-140,-108 -128,-86 -108,-78 -88,-86 -76,-108", 11, Steel)
            .Add(Oval(-108, -196, 10).Stroked(7), Steel, 2, line: 4)
            .Limb("-40,-70,16 -76,-124,12 -116,-134,8", skin.Far)
            .Tentacles(skin)
            .Mantle(skin)
            .Mouth(-8, -84, 50, 20)
            .Eyes(-8, -120, 23, skin)
            .Add(Blob("-84,-150! -52,-184 -26,-222 30,-222 58,-184 96,-150! 4,-162"), 0x34407E)
            .Stripes("-84,-150 4,-163 96,-150", 13, Gold)
            .Balls("4,-196,15", Red)
            .Spots("4,-196,6", Snow);
    }

    /// <summary>Coral-red octopus, blue boxing gloves, black eye.</summary>
    public static Pic EightFists()
    {
        Tone skin = 0xFF6E62;
        // Two pairs here and two in Tentacles make the eight arms. The violet spot shares its
        // centre with the second eye and must precede it: radius 33 against 21 leaves a bruise 12
        // wide. Gloves on the left repeat those on the right with x, turn and size negated.
        return new Pic()
            .Pair(Tube("40,-90,14 92,-130,11 92,-180,9"), skin)
            .Pair(Tube("40,-70,14 84,-70,11 112,-96,9"), skin)
            .Tentacles(skin)
            .Mantle(skin)
            .Spots("18,-126,33", Violet)
            .Mouth(-8, -88, 62, 24, Bite.Grin)
            .Glare(-34, -126, 20, skin, 24)
            .Glare(18, -126, 21, Violet.Far, -4)
            .Rods("-10,-180 18,-166|-6,-164 14,-182", 8, Parchment)
            .Put(Glove(), 92, -178, 8)
            .Put(Glove(), -92, -178, -8, -1)
            .Put(Glove(), 108, -90, 34)
            .Put(Glove(), -108, -90, -34, -1)
            .Wear(Glove(), 44, -22, .8f, 70)
            .Wear(Glove(), -44, -22, .8f, -70);
    }

    /// <summary>Pink jellyfish, frilled bell, ribbon tentacles, parasol.</summary>
    public static Pic LadyJellybell()
    {
        Tone bell = 0xFFA3CF;
        // The white frill hides the tops of the tentacles, and the bell then hides the upper part
        // of the frill. The last violet strand ends at (104,-92), on the parasol's handle, so the
        // two move together.
        return new Pic()
            // parasol
            .Rods("108,-80 72,-206", 6, Leather)
            .Add(Blob("6,-184! 20,-224 66,-242 116,-232 140,-200! 116,-204 96,-192! 74,-200 52,-186! 30,-194"), Teal)
            .Crease("66,-242 52,-186|66,-242 96,-192", Teal)
            .Rods("-62,-84 -78,-56 -64,-34 -84,-10|-10,-84 -20,-56 -4,-34 -16,-6|40,-84 70,-70 104,-92", 12, Violet)
            .Rods("-36,-84 -48,-58 -34,-38 -48,-18|16,-84 12,-58 30,-38 22,-12|40,-84 46,-54 68,-40 66,-16", 12, bell)
            .Add(Discs("-86,-88,15 -60,-82,16 -32,-79,16 -4,-79,16 24,-81,16 50,-88,15"), Snow)
            .Add(Blob("-98,-96! -84,-156 -20,-192 46,-158 62,-96! -18,-88"), bell)
            .Spots("-70,-114,9 28,-114,10", Flesh)
            .Gloss(-58, -166, 15, 6)
            .Eyes(-22, -140, 20, Violet, 10)
            .Mark("20,-148 32,-156|-62,-146 -72,-154")
            .Smirk(-22, -110, 36, 4);
    }

    /// <summary>Sea-green octopus in a brass diving helmet, trident.</summary>
    public static Pic DeepDiver()
    {
        Tone skin = 0x3FC79A,
            brass = 0xD9A441;
        // The window is a leather disc of radius 57 under a skin disc of 47, which leaves a rim 10
        // wide. The face goes on that inner disc, and the gloss comes last to read as glass.
        return new Pic()
            .Wear(Trident(Steel), -110, -100, 1.05f, -4)
            .Limb("-40,-60,16 -84,-76,12 -114,-104,8", skin.Far)
            .Tentacles(skin)
            .Balls("88,-196,9 104,-220,13", 0xCFF3FF)
            .Add(Box(-16, -226, 32, 24, 4), brass)
            .Add(Box(62, -160, 24, 44, 6), brass)
            .Add(Oval(0, -138, 74), brass)
            .Add(Box(-66, -80, 132, 24, 10), brass)
            .Spots("-46,-68,5 -14,-68,5 18,-68,5 48,-68,5", Leather)
            .Balls("-10,-140,57", Leather)
            .Add(Oval(-10, -140, 47), skin)
            .Mouth(-12, -120, 40, 16)
            .Eyes(-11, -148, 18, skin)
            .Gloss(-34, -174, 13, 5);
    }

    private static Pic Tentacles(this Pic pic, Tone skin) =>
        pic.Pair(Tube("36,-66,20 72,-26,16 108,-18,11 122,-42,7 108,-52,4"), skin)
            .Pair(Tube("16,-66,20 28,-24,16 54,-9,10 74,-12,5"), skin)
            .Spots("22,-24,4 36,-10,4 54,-6,3", Bone);

    /// <summary>
    /// Its lower edge at y = -52 reaches below the arm roots at y = -66, which is what hides them.
    /// </summary>
    private static Pic Mantle(this Pic pic, Tone skin) =>
        pic.Add(Blob("-52,-66 -68,-126 -50,-182 6,-200 60,-176 72,-120 52,-66 0,-52"), skin)
            .Spots("48,-150,7 56,-128,4", skin.Far);

    /// <summary>
    /// The origin is at the wrist, so a turn swings the fist about the end of the arm. The thumb is
    /// on the left, and a size of -1 moves it to the other side.
    /// </summary>
    private static Pic Glove() =>
        new Pic()
            .Add(Oval(0, -26, 25, 26).And(Oval(-21, -16, 10, 13)), Blue)
            .Gloss(-6, -38, 9, 5)
            .Add(Box(-15, -4, 30, 13, 4), Snow);
}
