/*
 * Builds four empty suits of armor. Plates supplies everything from the legs to the shoulders, and
 * its far gauntlet closes over a sword, key or mirror drawn before it. The helmet comes after
 * Plates, so that it overlaps the chest, and the opening with its glow goes on top of the helmet.
 * Three suits take that opening from Visor, while DukePadlock cuts a keyhole instead.
 */
using static Torvel.Art.FoeProps;
using static Torvel.Art.Grimaces;
using static Torvel.Art.Palette;

namespace Torvel.Art;

/// <summary>Bosses that are a suit of armor with nobody in it.</summary>
internal static class Suits
{
    /// <summary>Rust-orange empty armor, glowing eyes in the visor, bent sword.</summary>
    public static Pic SirRustalot()
    {
        Tone rust = 0xC9713A;
        // The sword's guard is centred on x = -102, the same as the far gauntlet, and lies at y =
        // -86, where the top of the fist begins. If the gauntlet in Plates moves, blade, guard and
        // rust spots have to follow. The helmet reaches down to y = -96 and the chest up to -112,
        // so no gap opens at the neck.
        return new Pic()
            .Add(Poly("-110,-84 -112,-150 -138,-184 -136,-208 -114,-198 -90,-156 -94,-84", 2), Steel)
            .Spots("-104,-130,7 -118,-180,6", rust)
            .Rods("-124,-86 -80,-86", 10, Iron)
            .Plates(rust)
            .Rods("0,-208 8,-232 32,-230 40,-214", 8, Grey)
            .Add(Poly("-58,-106 -54,-206 46,-212 54,-106 -6,-96", 12), rust)
            .Spots("30,-192,11 42,-178,6 -40,-118,8", Leather)
            .Crease("-26,-134 -26,-114|-8,-132 -8,-110|10,-134 10,-114", width: 6)
            .Visor(Yellow);
    }

    /// <summary>Copper armor, kettle for a helmet, steam from the spout, lid shield.</summary>
    public static Pic LordKettle()
    {
        Tone copper = 0xE88E68;
        // The steam starts 10 units above the spout's tip at (-104,-186). Visor has fixed
        // coordinates, so it is built on a Pic of its own and placed 14 lower, which moves the
        // opening from -182..-140 to -168..-126. The lid comes after Plates to hide the near
        // gauntlet: that fist is 10 units off the lid's centre with radius 20, so it reaches 30 of
        // the lid's 44.
        return new Pic()
            .Put(Smoke(), -104, -196, size: -1)
            .Plates(copper)
            .Rods("-40,-184 -30,-228 30,-228 42,-184", 10, Soot)
            .Limb("-50,-128,17 -84,-146,12 -92,-178,9 -104,-186,8", copper)
            .Balls("0,-204,9", Soot)
            .Add(Blob("-66,-104! -66,-156 -36,-194 36,-194 66,-156 66,-104! 0,-98"), copper)
            .Crease("-44,-184 0,-180 44,-184", copper)
            .Stripes("-70,-108 0,-104 70,-108", 12, Teal)
            .Put(new Pic().Visor(Ice), 0, 14)
            // lid
            .Balls("84,-58,44", Steel)
            .Line(Oval(84, -58, 32), 4, Steel.Deep)
            .Balls("80,-58,11", Soot);
    }

    /// <summary>Black armor, keyhole visor, a giant gold key as a weapon.</summary>
    public static Pic DukePadlock() =>
        new Pic()
            // key
            .Add(
                Stroke("-104,-50 -104,-214", 13)
                    .And(Box(-136, -212, 30, 14))
                    .And(Box(-130, -186, 26, 14))
                    .And(Oval(-104, -30, 19).Stroked(12)),
                Gold,
                4
            )
            .Plates(Soot)
            .Rods("-34,-180 -28,-226 26,-226 32,-180", 17, Steel)
            .Add(Box(-62, -194, 122, 98, 20), 0x7C74A0)
            .Spots("-48,-110,5 46,-110,5", Gold)
            .Add(Oval(-4, -158, 33, 25).And(Poly("-14,-146 6,-146 16,-108 -24,-108", 3)), 0x2D1B3F, 0, 0, line: 0)
            .Embers(-4, -160, 12, Red)
            .Pair(Teeth(72, -122, 0, 1, 10, -30), Steel);

    /// <summary>Gold armor, enormous violet plume, admires a hand mirror.</summary>
    public static Pic Goldplume() =>
        new Pic()
            .Add(
                Blob("-10,-190! -24,-226 16,-250 80,-244 124,-200 132,-140! 110,-160! 102,-130! 84,-172 44,-196"),
                Violet
            )
            .Crease("10,-222 70,-220 108,-176", Violet)
            // mirror
            .Rods("-100,-60 -108,-130", 9, Flesh)
            .Add(Oval(-110, -152, 25, 32, -6), Flesh)
            .On(Oval(-109, -152, 17, 24, -6), 0xCFF3FF)
            .Flat(Spark(-118, -170, 17), Bits.White)
            .Plates(Gold)
            .Add(Blob("-54,-112 -56,-170 -4,-204 48,-172 52,-112 -2,-98"), Gold)
            .Visor(0xFF9AD5)
            .Add(Poly("-74,-134 -8,-142 50,-136 36,-108 -14,-100", 5), Gold)
            .Spots("-30,-122,4 -12,-121,4 6,-122,4", Leather);

    /// <summary>Everything below the helmet. The far gauntlet is at (-102, -68).</summary>
    public static Pic Plates(this Pic pic, Tone metal) =>
        pic.Rods("-28,-50 -30,-16|28,-50 30,-16", 24, Iron)
            .Pair(Blob("10,0! 14,-24 40,-26 64,0!"), metal)
            .Rods("-62,-96 -98,-70|62,-96 88,-56", 20, Iron)
            .Balls("-102,-68,19", metal.Far)
            .Balls("90,-50,20", metal)
            .Add(Poly("-56,-112 56,-112 42,-56 54,-34 -54,-34 -42,-56", 10), metal)
            .Crease("-4,-104 -6,-60", metal)
            .Stripes("-50,-55 50,-55", 11, Leather)
            .Pair(Blob("42,-92! 46,-120 76,-124 94,-90!"), metal);

    /// <summary>
    /// Expects the helmet to be drawn already and to be wide enough here. SirRustalot's left edge
    /// is near x = -55 at y = -182, only about one unit outside the opening. The glow comes second,
    /// centred in the dark shape.
    /// </summary>
    private static Pic Visor(this Pic pic, Tone light) =>
        pic.Flat(Poly("-54,-182 -6,-172 44,-182 42,-140 -52,-140", 8), Bits.Dark).Embers(-6, -160, 15, light);
}
