/*
 * Builds the pictures of four mushroom bosses as chains of calls on a new Pic, where later shapes
 * lie over earlier ones, so the order of a chain is its depth. The ground is near y = 0 and
 * heights are negative. Three bosses get arms, feet and body from Stalk, which has to follow
 * things held behind the body, such as the scythe, and precede the face and the cap. Glowcap lays
 * out a body of its own, because its raised arms carry caps made by Lamp. The class holds no
 * state.
 */
using static Torvel.Art.Anatomy;
using static Torvel.Art.FoeProps;
using static Torvel.Art.Palette;

namespace Torvel.Art;

/// <summary>Bosses whose cap is their pride.</summary>
internal static class Mushrooms
{
    /// <summary>Pink spotted cap like a hat, pearl necklace, puffs of spores.</summary>
    public static Pic MadamSpore() =>
        new Pic()
            .Stalk(Bone)
            .Eyes(-12, -104, 20, Violet, 4)
            .Mark("32,-112 44,-120|-52,-110 -62,-118")
            .Add(Blob("-34,-68! -22,-78 -14,-73! -6,-78 6,-68! -14,-58"), Red, 3, line: 3)
            .Crease("-34,-68 6,-68", width: 3)
            .Balls("-54,-52,8 -40,-42,8 -24,-37,8 -8,-36,8 8,-37,8 24,-42,8 40,-50,8 52,-60,8", Snow)
            .Add(Blob("-128,-124 -92,-154 -56,-202 10,-216 66,-196 96,-164 130,-152 96,-130 0,-136 -70,-128"), 0xF56FB0)
            .Spots("-52,-170,16 6,-194,14 20,-156,12 -96,-138,8", Bone)
            .Wear(Blossom(Violet), 72, -176, 1.2f)
            .Add(Discs("-112,-186,11 -100,-198,12 -116,-202,9 118,-98,10 128,-110,9"), 0xD9B8FF, 4, line: 3);

    /// <summary>Tall black cap with skull spots, sickly yellow stalk, little scythe.</summary>
    public static Pic DeathcapDan() =>
        new Pic()
            // scythe
            .Rods("-88,-6 -94,-160", 9, Leather)
            .Add(Blob("-88,-164! -124,-160 -150,-122! -120,-138 -90,-140!"), Steel)
            .Stalk(0xDDE07A)
            .Mouth(-12, -62, 62, 26, Bite.Grin)
            .Eyes(-12, -96, 20, Soot, 14)
            .Add(
                Blob(
                    "-80,-112! -62,-176 -30,-230 10,-244 46,-216 68,-166 86,-108! 62,-122! 46,-108! 24,-126! -4,-118! -28,-128! -50,-114! -62,-126!"
                ),
                Soot
            )
            .Wear(Items.Skull(), -14, -170, .7f, -8)
            .Wear(Items.Skull(), 42, -150, .4f, 14)
            .Wear(Items.Skull(), 16, -214, .36f, 10);

    /// <summary>Three glowing cyan caps, deep blue stalk.</summary>
    public static Pic Glowcap()
    {
        // The type has to be written out: it turns the number into a Tone, and the far arm needs
        // that Tone's Far shade.
        Tone stalk = 0x4A5CC4;
        // The arms come before the body, which hides their shoulders. The small caps hang on the
        // arm tips: the far arm ends at (-98,-150) and its cap sits at (-100,-142), the near one
        // ends at (102,-124) with its cap at (104,-116). A moved arm therefore needs its cap moved
        // too.
        return new Pic()
            .Halo(0, -170, 110, Ice)
            .Limb("-40,-70,14 -90,-104,11 -98,-150,10", stalk.Far)
            .Limb("40,-60,14 92,-84,11 102,-124,10", stalk)
            .Feet(32, 28, stalk)
            .Add(Blob("-34,-170 34,-170 46,-110 60,-44 36,-12 -36,-12 -60,-44 -48,-110"), stalk)
            .Mouth(-8, -72, 66, 34)
            .Eyes(-6, -110, 20, stalk, 18, 0xC9FBFF)
            .Wear(Lamp(), 0, -152, 1.6f)
            .Wear(Lamp(), -100, -142, .8f, -14)
            .Wear(Lamp(), 104, -116, .75f, 16);
    }

    /// <summary>Red and yellow fool's cap with bells, wide grin.</summary>
    public static Pic JesterMorel() =>
        new Pic()
            .Stalk(0xF2D3B0)
            .Add(Poly("-62,-50 60,-50 68,-22 38,-32 22,-10 0,-30 -24,-10 -40,-32 -70,-22", 2), Teal)
            .Mouth(-8, -82, 88, 34, Bite.Grin)
            .Stare(-32, -110, 16)
            .Stare(12, -112, 21)
            .Balls("-14,-90,9", Red)
            // cap
            .Limb("-30,-146,28 -72,-186,20 -110,-170,10 -118,-148,4", Red)
            .Limb("30,-146,28 74,-186,20 110,-170,10 118,-148,4", Red)
            .Limb("0,-150,30 0,-200,19 -20,-228,5", Gold)
            .Spots("-8,-176,7 10,-192,6 12,-164,6", Gold.Far)
            .Rods("-58,-134 0,-142 58,-134", 18, Violet)
            .Balls("-118,-138,12 118,-138,12 -28,-230,12", Gold);

    /// <summary>Arms, feet and, last, the stalk that bears the face.</summary>
    public static Pic Stalk(this Pic pic, Tone flesh) =>
        pic.Limb("-50,-76,13 -86,-64,11", flesh.Far)
            .Balls("-90,-66,15", flesh.Far)
            .Limb("50,-80,13 88,-64,11 76,-42,13", flesh)
            .Feet(32, 28, flesh)
            .Add(Blob("-46,-146 46,-146 60,-96 66,-44 40,-12 -40,-12 -66,-44 -60,-96"), flesh);

    /// <summary>
    /// The origin is the middle of the cap's base, with the dome rising to y = -48, so a cap is
    /// placed by the point where it rests. At scale 1.6 and y = -152 the large one peaks near -229.
    /// </summary>
    private static Pic Lamp() =>
        new Pic().Add(Blob("-48,0 -34,-34 0,-48 34,-34 48,0 0,6"), 0x4FF0F0).Spots("-22,-16,8 6,-32,7 24,-10,7", Snow);
}
