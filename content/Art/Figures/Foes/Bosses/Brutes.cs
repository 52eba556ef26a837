using static Torvel.Art.Anatomy;
using static Torvel.Art.FoeProps;
using static Torvel.Art.Palette;

namespace Torvel.Art;

/// <summary>Bosses that are a face with arms and feet.</summary>
internal static class Brutes
{
    /// <summary>Red, one whole horn and one broken, wooden club.</summary>
    public static Pic Snagglehorn() =>
        new Pic()
            // horns, one of them broken
            .Add(Poly("-34,-180 -52,-212 -62,-200 -74,-210 -80,-196 -90,-198 -70,-150", 2), Bone.Far)
            .Add(Blob("26,-182! 58,-182 74,-206 68,-238! 104,-216 102,-168 62,-146!"), Bone)
            .Wear(Club(), -102, -70, 1.1f, -12)
            .Trunk(Oval(0, -104, 92, 90), 0xE2554F)
            .On(Oval(-12, -16, 62, 42), Bone)
            .Mouth(-14, -96, 112, 52, Bite.Grin)
            .Eyes(-14, -138, 26, 0xE2554F)
            .NearArm(0xE2554F);

    /// <summary>Pink, chef's hat, apron, giant ladle.</summary>
    public static Pic ChefGristle() =>
        new Pic()
            // ladle
            .Rods("-100,-40 -114,-170", 10, Steel)
            .Add(Sector(-114, -196, 32, 0, 180), Steel)
            .Add(Oval(-114, -196, 32, 8), Green)
            .Trunk(Blob("-92,-64 -72,-128 -44,-172 4,-180 50,-166 76,-120 94,-64 66,-20 0,-12 -66,-20"), 0xF7A0B4)
            // apron
            .On(Blob("-100,-70! -10,-56 100,-72! 60,-48! 50,0! -66,0! -70,-50!"), Snow)
            .Spots("-30,-34,9 -16,-26,5 22,-38,6", Red)
            .Mouth(-14, -94, 70, 30, Bite.Tusks)
            .Eyes(-14, -134, 21, 0xF7A0B4)
            // moustache and hat
            .Add(Blob("-14,-110 14,-110 44,-122! 32,-96 2,-94").Twice(-14), Soot)
            .Add(Discs("-34,-210,25 2,-222,29 38,-208,25").And(Box(-38, -204, 80, 40, 8)), Snow)
            .Crease("-40,-180 44,-180", Snow)
            .NearArm(0xF7A0B4);

    /// <summary>Blue, one eye, a war drum on the belly, two bone sticks.</summary>
    public static Pic Drumbelly() =>
        new Pic()
            .Wear(Leaf(Gold), -10, -190, .9f, -34)
            .Wear(Leaf(Gold), 14, -190, .9f, 34)
            .Wear(Leaf(Red), 2, -190)
            .Rods("-100,-70 -112,-150", 11, Bone)
            .Add(Discs("-122,-154,12 -104,-158,12"), Bone)
            .Trunk(Poly("-72,-200 76,-196 92,-20 -86,-20", 40), 0x5B8BE6)
            .Mouth(-10, -122, 92, 32, Bite.Saw)
            .Glare(-10, -162, 28, 0x5B8BE6, -6)
            // drum
            .Add(Poly("-76,-74 52,-74 42,-10 -66,-10", 10), Red)
            .Stripes("-72,-64! -50,-14! -30,-60! -10,-14! 10,-60! 30,-14! 48,-64!", 6, Gold)
            .Add(Oval(-12, -72, 66, 14), Parchment)
            .Rods("104,-56 116,-150", 11, Bone)
            .Add(Discs("108,-158,12 126,-154,12"), Bone)
            .NearArm(0x5B8BE6);

    /// <summary>Ash grey, an anvil on the head, smith's hammer.</summary>
    public static Pic Anvilhead() =>
        new Pic()
            // hammer
            .Rods("-100,-40 -110,-140", 12, Planks)
            .Add(Box(-142, -172, 62, 42, 6).Turn(-6, -110, -150), Steel)
            .Trunk(Fuzz(0, -94, 78, 14, 12), 0xA9A4B8)
            .On(Box(-100, -46, 200, 18), Leather)
            .On(Box(-28, -50, 32, 26, 5), Gold)
            .Mouth(-14, -90, 90, 32, Bite.Tusks)
            .Eyes(-14, -126, 22, 0xA9A4B8, 8)
            // anvil
            .Add(Poly("-48,-156 -26,-182 -34,-196 -70,-204 -92,-226 68,-226 68,-202 34,-194 28,-182 52,-156", 5), Iron)
            .Stripes("-80,-222 64,-222", 9, Steel)
            .NearArm(0xA9A4B8);

    /// <summary>The far arm, the feet and, last, the body, so that markings can follow.</summary>
    public static Pic Trunk(this Pic pic, SKPath body, Tone skin) =>
        pic.Limb("-66,-108,21 -94,-80,20", skin.Far)
            .Add(Oval(-100, -68, 25, 24), skin.Far)
            .Feet(44, 33, skin)
            .Add(body, skin, 20);

    /// <summary>The arm on our side, its fist at (104, -54).</summary>
    public static Pic NearArm(this Pic pic, Tone skin) =>
        pic.Limb("78,-110,22 100,-78,23", skin)
            .Add(Oval(104, -54, 28, 26), skin)
            .Crease("88,-44 88,-32|104,-42 104,-28", skin);
}
