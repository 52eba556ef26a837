/*
 * Builds the swamp's foes as pictures, from simple ones that lean on Critters or a shared Worm or
 * Slug body to the crocodile, which is laid out part by part. A method makes its own Pic, adds
 * parts from the farthest to the nearest and returns it, so calls don't affect one another. Marks
 * such as spots, stripes and creases come right after the shape they decorate, before a later part
 * can cover it.
 */
using static Torvel.Art.Anatomy;
using static Torvel.Art.FoeProps;
using static Torvel.Art.Grimaces;
using static Torvel.Art.Palette;

namespace Torvel.Art;

/// <summary>What creeps and buzzes in the swamp, in warm colours.</summary>
internal static class SwampMonsters
{
    /// <summary>A mushroom whose pointed cap drips.</summary>
    public static Pic Inkcap() =>
        Critters
            .Stem(0xE6D8F5)
            .Add(
                Blob(
                    "-62,-78! -46,-126 -12,-168 20,-176! 30,-146 50,-118 64,-76! 44,-86! 30,-76! 14,-86! -4,-78! -24,-86! -42,-76!"
                ),
                Orange
            )
            .Stripes("-44,-112 0,-106 50,-110|-26,-144 4,-138 34,-142", 9, Bone)
            .Balls("66,-58,5", Orange);

    /// <summary>A red frog that lashes with its tongue.</summary>
    public static Pic DartFrog()
    {
        // Used for the eye mounds, body, front legs and both Glare calls, so the eyes stay in the
        // colour of the mounds around them.
        Tone skin = 0xF0483E;
        // Each eye is a Glare on a ball with the same centre: size 15 on 22 at (-34, -98) and 17
        // on 24 at (18, -102), which leaves a rim of 7 round both. Shift an eye and its ball must
        // shift too. The tongue comes last because it starts in the mouth and runs out over the
        // face.
        return new Pic()
            .Pair(Oval(54, -32, 22, 30, 20), Blue)
            .Feet(62, 20, Blue)
            .Balls("-34,-98,22 18,-102,24", skin)
            .Add(Oval(-2, -54, 60, 46), skin)
            .Spots("40,-66,6 44,-44,5", Soot)
            .On(Oval(-10, -12, 36, 24), Yellow)
            .Rods("-30,-26 -32,-6|14,-26 16,-6", 13, skin)
            .Mouth(-12, -68, 76, 22, Bite.Gums)
            .Glare(-34, -98, 15, skin)
            .Glare(18, -102, 17, skin, -18)
            .Limb("-14,-52,6 -60,-44,5 -84,-62,5 -82,-82,9", Flesh);
    }

    /// <summary>A mosquito with a striped belly.</summary>
    public static Pic Mosquito() =>
        new Pic()
            .Add(Oval(26, -134, 38, 14, -56), 0xCFF3FF)
            .Add(Oval(46, -116, 38, 13, -24), 0xCFF3FF)
            .Rods("-10,-70 -26,-44 -20,-18|6,-66 0,-38 8,-14", 5, Soot)
            .Add(Oval(44, -62, 42, 25, 34), 0xE8558A)
            .Stripes("42,-96 20,-54|66,-76 44,-38", 9, Bone)
            .Balls("2,-82,21", Rock)
            .Add(Oval(-28, -100, 34, 31), Rock)
            .Eyes(-30, -108, 17, Rock, 20, 0xFFD0D0)
            .Limb("-38,-86,7 -92,-54,2", Bone);

    /// <summary>A yellow grub with buck teeth.</summary>
    public static Pic Grub() =>
        new Pic()
            .Rods("-58,-140 -68,-164|-30,-142 -22,-166", 5, Leather)
            .Worm(0xFFD76A, Chestnut)
            .Mouth(-50, -96, 44, 22, Bite.Buck)
            .Eyes(-46, -118, 16, Chestnut, 4);

    /// <summary>A violet flame.</summary>
    public static Pic MarshLight() => Critters.Wisp(0xC77BFF, 0xFFD6F5);

    /// <summary>A snail with a mushroom on its shell.</summary>
    public static Pic BogSnail() =>
        new Pic()
            .Rods("70,-160 76,-190", 14, Bone)
            .Add(Sector(76, -186, 30, 186, 180), Red)
            .Add(Oval(44, -98, 72), 0x5B7BD6)
            .Line(Spiral(48, -98, 66, 2), 7, Blue.Deep)
            .Slug(0xFFAE8A, slant: 12)
            .Mouth(-72, -100, 58, 30);

    /// <summary>The strong one: a crocodile with a water lily.</summary>
    public static Pic Crocodile()
    {
        // Typed as Tone so that hide.Far can set the far arm and lower jaw apart from the nearer
        // parts.
        Tone hide = 0xD070B8;
        // The jaws are built from the bottom up. The lower jaw's top is at y -124; the teeth hang
        // from -130 and reach 24 down to -106, so they overlap it. The upper jaw comes next and
        // covers their roots. Eyes, near arm and lily follow, as they lie in front of the head or
        // body.
        return new Pic()
            .Add(Teeth(70, -130, 30, 3, 16, -36).Turn(50, 70, -130), Gold)
            .Limb("50,-50,30 104,-30,18 132,-60,5", hide)
            .Limb("-40,-84,15 -78,-66,15", hide.Far)
            .Feet(42, 32, hide)
            .Add(Blob("-62,-60 -48,-150 -10,-196 40,-180 72,-110 76,-44 30,-12 -36,-16"), hide)
            .On(Oval(-16, -48, 44, 52), Bone)
            .Crease("-54,-64 22,-64|-56,-42 26,-42", Bone)
            // jaws
            .Add(Box(-116, -124, 140, 30, 15), hide.Far)
            .Add(Teeth(-52, -130, 24, 5, 10, 24), 0xFFFFFF, 0, 0, line: 3)
            .Add(Blob("-128,-134 -122,-168 -96,-166 -40,-166 26,-160 28,-128 -50,-126"), hide)
            .Spots("-112,-156,4 -98,-154,4", Soot)
            .Eyes(-8, -184, 21, hide, 18, 0xFFF1A8)
            .Limb("50,-96,17 62,-58,17", hide)
            .Wear(Blossom(Snow), 46, -192);
    }
}
