/*
 * Builds four toad bosses around Squat, which draws haunches, belly, front legs and the two
 * sockets on the head. Things behind the toad go before it, mouth and throat after it. Bulges then
 * puts the eyes on the sockets, and has to follow whatever they should overlap, such as the
 * wizard's hat. The two helpers agree on the sockets' centres, (-50,-146) and (26,-150), so a
 * change in one needs the same in the other.
 */
using static Torvel.Art.Anatomy;
using static Torvel.Art.FoeProps;
using static Torvel.Art.Palette;

namespace Torvel.Art;

/// <summary>Bosses that squat and have a very wide mouth.</summary>
internal static class Toads
{
    /// <summary>Violet toad, swollen throat, monocle, top hat.</summary>
    public static Pic BaronBurp()
    {
        // Goes to both Squat and Bulges, so that the eyes match their sockets.
        Tone skin = 0x9B6BE0;
        // The monocle is a disc of radius 29 with 24 cut out, a ring 5 wide. It is centred on the
        // second eye from Bulges, whose radius of 23 fits inside with 1 to spare.
        return new Pic()
            .Squat(skin)
            .Add(Oval(-26, -62, 68, 48), 0xFFD0E0)
            .Gloss(-62, -78, 14, 7)
            .Mark("-88,-110 -20,-106 46,-114 54,-106", 6)
            .Bulges(skin, 0)
            // monocle, hat and burp
            .Add(Oval(26, -150, 29).Without(Oval(26, -150, 24)), Gold, 0, line: 3)
            .Rods("54,-146 68,-122 62,-98", 3, Gold)
            .Wear(TopHat(Red), -8, -176, .95f, -8)
            .Balls("-108,-126,9 -120,-156,14", 0xB9E86B);
    }

    /// <summary>Teal toad, starry pointed wizard's hat, wand.</summary>
    public static Pic Croakmancer()
    {
        Tone skin = 0x2FB8A6;
        // The paw is drawn after the wand and closes over it: at y = -80 the wand is near x =
        // -103, the paw at -102. The two stars on the hat use the picture's coordinates, so they
        // stay behind if the hat is moved.
        return new Pic()
            .Halo(-116, -168, 44, Yellow)
            .Rods("-100,-60 -116,-160", 8, Leather)
            .Add(Star(-116, -168, 5, 25, 12, 2), Yellow)
            .Squat(skin)
            .Balls("-102,-80,14", skin)
            .Add(Blob("-56,-92! -16,-84 26,-92! 14,-50 -6,-30 -30,-14! -30,-36 -48,-56"), Snow)
            .Mouth(-16, -110, 116, 24, Bite.Gums)
            .Wear(PointedHat(Blue, Gold), -4, -166, 1.25f, 4)
            .Flat(Star(-6, -208, 5, 13, 6).And(Star(20, -232, 5, 9, 4)), Yellow.Base)
            .Bulges(skin, 20);
    }

    /// <summary>Golden toad, mouth full of coins, money bag.</summary>
    public static Pic Gulpgold() =>
        new Pic()
            // money bag
            .Add(Blob("66,-176! 52,-212! 78,-204! 98,-216! 94,-178! 126,-140 116,-92 56,-96 44,-140"), Chestnut)
            .Stripes("60,-178 100,-180", 9, Red)
            .Spots("98,-138,14", Gold)
            .Squat(0xF2B72E)
            .Mouth(-18, -116, 140, 70, Bite.Gums)
            .Add(Discs("-62,-82,17 -36,-90,18 -6,-92,18 24,-86,17 -20,-70,22"), Yellow, line: 3)
            .Wear(Items.Coin(), -56, -74, .6f)
            .Wear(Items.Coin(), 16, -78, .6f)
            .Wear(Items.Coin(), -20, -66, .7f)
            .Wear(Items.Coin(), -112, -20, .55f)
            .Bulges(0xF2B72E, -10)
            .Flat(Spark(-100, -176, 18).And(Spark(-8, -200, 13)), Bits.White);

    /// <summary>Mud-brown toad, red checked beret, bagpipes.</summary>
    public static Pic Bogpiper()
    {
        Tone skin = 0x9A7A4A;
        // The body hides the lower ends of the drones, and their bone caps repeat the three upper
        // end points. Each Tartan directly follows the red oval it patterns. The green bobble
        // precedes the beret, which covers its lower part.
        return new Pic()
            // drones
            .Rods("50,-70 76,-210|56,-70 106,-188|60,-66 126,-148", 10, Soot)
            .Balls("76,-210,10 106,-188,10 126,-148,10", Bone)
            .Squat(skin)
            .Balls("-72,-108,25", 0xE09A72)
            .Bulges(skin, -12)
            // bag and blowpipe
            .Rods("-28,-106 10,-70|0,-44 -62,-24", 10, Soot)
            .Add(Oval(32, -58, 50, 36, -14), Red)
            .Tartan(32, -58)
            .Balls("-28,-106,8 -66,-23,10", Bone)
            .Balls("58,-36,15", skin)
            .Balls("-10,-212,10", Green)
            .Add(Oval(-12, -188, 60, 19, -6), Red)
            .Tartan(-12, -180);
    }

    /// <summary>Haunches, a warty body and the front legs.</summary>
    public static Pic Squat(this Pic pic, Tone skin) =>
        pic.Pair(Oval(80, -46, 32, 42, 20), skin)
            .Feet(92, 28, skin)
            .Balls("-50,-146,29 26,-150,33", skin)
            .Add(Blob("-96,-96 -70,-140 0,-152 60,-136 88,-84 70,-26 0,-12 -72,-30"), skin, 20)
            .On(Oval(-18, -40, 62, 52), skin with { Base = skin.Light, Shade = skin.Base })
            .Spots("66,-104,7 72,-80,5 54,-88,4", skin.Far)
            .Pair(Tube("40,-52,13 38,-14,11").And(Discs("24,-7,8 38,-6,8 52,-7,8")), skin, -12);

    /// <summary>The eyes on top of the head.</summary>
    public static Pic Bulges(this Pic pic, Tone skin, float slant) =>
        pic.Glare(-50, -146, 20, skin, slant, 0xFFF1A8).Glare(26, -150, 23, skin, -slant, 0xFFF1A8);

    /// <summary>
    /// The strands reach 60 sideways and 40 up and down from (x, y), beyond the edges of the bag,
    /// so this relies on Dab keeping to the shape added last. An alpha of 130 out of 255 lets about
    /// half of the red show through.
    /// </summary>
    private static Pic Tartan(this Pic pic, float x, float y) =>
        pic.Dab(
            Strands("-30,-40 -24,40|0,-40 6,40|28,-40 34,40|-60,-8 60,-14|-60,18 60,12", 8).Move(x, y),
            Soot.Base.WithAlpha(130)
        );
}
