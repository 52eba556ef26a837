/*
 * Composes the beaked bosses, a new Pic per call, by laying shapes from back to front. Legs or
 * feet go in before the body, whose lower edge covers their tops, and the face follows the body.
 * Claws, Wing and Beak extend the Pic they are given and return it for further chaining. Claws
 * varies only in x, Beak can be moved freely, and Wing has a fixed place that suits an upright
 * body.
 */
using static Torvel.Art.Anatomy;
using static Torvel.Art.FoeProps;
using static Torvel.Art.Grimaces;
using static Torvel.Art.Palette;

namespace Torvel.Art;

/// <summary>Bosses with a beak, too fat to fly.</summary>
internal static class Birds
{
    /// <summary>Fat white rooster, red comb, eye patch, black tricorn.</summary>
    public static Pic CaptainCluck() =>
        new Pic()
            // tail
            .Limb("70,-80,14 112,-96,15 130,-64,5", Teal.Far)
            .Limb("66,-96,14 96,-152,18 132,-140,5", Teal)
            .Rods("-28,-30 -28,-4", 13, Planks)
            .Claws(30, Orange)
            .Add(Discs("30,-206,17 52,-192,16 62,-170,14"), Red)
            .Add(Blob("-88,-80 -74,-136 -50,-184 10,-192 48,-160 66,-120 92,-76 62,-30 0,-22 -62,-34"), Snow, 20)
            .Wing(Snow)
            // face
            .Crease("-76,-134 -10,-160 44,-172", width: 6)
            .Add(Oval(-52, -142, 17), Soot)
            .Glare(0, -144, 24, Snow, -22)
            .Add(Oval(-46, -76, 12, 20).And(Oval(-28, -78, 12, 18)), Red)
            .Beak(-30, -112, Gold)
            .Wear(Tricorn(), -18, -184, 1.1f, -10);

    /// <summary>Brown owl, round spectacles, scholar's flat cap.</summary>
    public static Pic DeanHoot()
    {
        // The parchment belly must directly follow the body, because On marks the latest shape.
        // The spectacles are gold discs partly covered by smaller eyes: radius 33 under 22 and 37
        // under 26, which leaves a rim of 11 on both. The rims meet at x -15, since -48 + 33 = 22
        // - 37, and the orange beak is added after them to cover that joint.
        Tone down = 0xA8713F;
        return new Pic()
            .Claws(-30, Gold)
            .Claws(34, Gold)
            .Add(Blob("-70,-120! -104,-104 -124,-136! -122,-84 -80,-56!"), down.Far)
            .Pair(Blob("40,-176! 92,-204! 74,-144!"), down, -4)
            .Add(Blob("-88,-80 -82,-150 -50,-184 44,-184 76,-150 86,-80 58,-28 0,-20 -60,-30"), down, 20)
            .On(Oval(-14, -44, 56, 46), Parchment)
            .Crease("-46,-60 -36,-50 -26,-60|-8,-60 2,-50 12,-60|-28,-40 -18,-30 -8,-40", down)
            .Wing(down.Far)
            // spectacles
            .Balls("-48,-132,33 22,-132,37", Gold)
            .Glare(-48, -132, 22, down, 10)
            .Glare(22, -132, 26, down, -10)
            .Add(Blob("-16,-122! -2,-106 -18,-80! -30,-106"), Orange)
            // cap
            .Add(Box(-44, -204, 80, 28, 8), Soot)
            .Add(Poly("-80,-208 -4,-230 72,-208 -4,-192", 3), Soot)
            .Limb("-62,-208,3 -70,-196,3 -70,-180,7", Red);
    }

    /// <summary>Dark vulture, bald pink head, white napkin round the neck, fork.</summary>
    public static Pic Bonepicker() =>
        new Pic()
            .Wear(Trident(Steel), -108, -62, .85f, -8)
            .Limb("-50,-70,20 -104,-62,12", Soot.Far)
            .Claws(-16, Flesh)
            .Claws(44, Flesh)
            // hunched body and napkin
            .Add(Blob("-66,-70 -46,-130 20,-156 64,-186 102,-150 106,-80 126,-30! 70,-32 0,-24 -46,-36"), 0x5E5480, 20)
            .Put(new Pic().Wing(0x7A6EA0), 22, -14)
            .Add(Poly("-62,-112 34,-118 -20,-38", 6), Snow)
            .Stripes("-52,-84! -20,-54! 14,-88!", 7, Red)
            .Add(Discs("-48,-120,17 -20,-114,18 10,-118,18 32,-132,16"), Snow)
            // head
            .Mark("-10,-216 -14,-236|4,-216 10,-234")
            .Add(Oval(-10, -174, 53, 46), Flesh)
            .Eyes(-16, -184, 20, Flesh, 20, 0xFFF1A8)
            .Add(Blob("-16,-162 -46,-170 -78,-154 -78,-118! -60,-136 -8,-140!"), Bone)
            .Crease("-64,-142 -14,-148");

    /// <summary>Stout penguin, gold epaulettes, medals, a frozen fish as a sword.</summary>
    public static Pic GeneralWaddle()
    {
        // The fish precedes the far flipper, whose end at (-98, -82) covers the grip, so move the
        // two together. Belly and sash follow the coat before any other shape is added, as they
        // are markings on it. The epaulettes wait until the near flipper is drawn, because its
        // shoulder at (66, -118) would otherwise cover the one at (68, -132).
        Tone coat = 0x3A4A80;
        return new Pic()
            // fish
            .Add(Blob("-102,-84! -124,-130 -112,-206! -86,-136 -94,-84! -78,-58! -116,-58!"), Ice)
            .Crease("-104,-180 -112,-170|-112,-180 -104,-170|-122,-156 -92,-156", Teal)
            .Limb("-56,-104,18 -98,-82,11", coat.Far)
            .Feet(36, 32, Orange)
            .Add(Blob("-80,-70 -70,-140 -48,-200 0,-216 46,-198 68,-140 84,-70 60,-20 0,-12 -58,-20"), coat, 20)
            .On(Oval(-10, -62, 58, 64), Snow)
            .Stripes("-66,-36 44,-112", 15, Red)
            .Add(Box(-46, -98, 12, 16), Blue, line: 3)
            .Balls("-40,-76,9 12,-54,9", Gold)
            .Limb("66,-118,17 92,-84,17 100,-52,6", coat)
            // epaulettes
            .Rods("56,-130 58,-110|70,-130 74,-110|84,-130 90,-112|-64,-128 -68,-112|-76,-128 -82,-114", 7, Gold)
            .Pair(Oval(68, -132, 24, 10, 8), Gold, 2)
            .Eyes(-12, -168, 20, coat, 14)
            .Pair(Blob("-4,-184! 30,-204 62,-214! 50,-196 64,-190! 30,-186"), Yellow, -12)
            .Beak(-18, -140, Orange);
    }

    /// <summary>A leg with three toes.</summary>
    public static Pic Claws(this Pic pic, float x, Tone tone) =>
        pic.Rods($"{x},-34 {x},-8|{x - 26},-5 {x},-10 {x + 16},-5|{x},-10 {x - 10},-2", 10, tone);

    /// <summary>
    /// The points are absolute and there is no position to pass, so call it once the body is drawn.
    /// For a body that sits elsewhere, draw the wing in a Pic of its own and shift that with Put,
    /// as Bonepicker does: an offset of (22, -14) takes the point (34, -96) to (56, -110).
    /// </summary>
    private static Pic Wing(this Pic pic, Tone feathers) =>
        pic.Add(Blob("34,-96 62,-108 88,-82 98,-40! 76,-48! 70,-34! 54,-48! 42,-42! 30,-70"), feathers);

    /// <summary>
    /// The lower half goes in first, in the darker far tone, and the upper half overlaps it. The
    /// points are relative to (x, y) and the tip lies to the left: with (-30, -112), the tip at
    /// (-46, 8) lands on (-76, -104). Both halves need the same Move to stay joined.
    /// </summary>
    private static Pic Beak(this Pic pic, float x, float y, Tone horn) =>
        pic.Add(Poly("22,2 -30,16 10,22", 5).Move(x, y), horn.Far)
            .Add(Blob("24,2! 4,-14 -24,-10 -46,8! -10,8").Move(x, y), horn);
}
