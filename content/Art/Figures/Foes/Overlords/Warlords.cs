/*
 * Builds the mega-bosses who rule by arms, one method to a boss, each returning a picture of its
 * own. The chains begin with what is farthest back, such as capes, staffs, blades or chimneys, go
 * on through body and limbs, and end at the head or the front of the machine. Crowns, weapons and
 * lanterns are ready-made pictures set at a point by Wear or Put. Hands, weapons and crowns meet
 * only because their coordinates agree, so they have to be moved as a group.
 */
using static Torvel.Art.Anatomy;
using static Torvel.Art.FoeProps;
using static Torvel.Art.Grimaces;
using static Torvel.Art.Palette;

namespace Torvel.Art;

/// <summary>The mega-bosses that rule by force of arms.</summary>
internal static class Warlords
{
    /// <summary>Huge crimson horned ogre, iron crown, fur cape, spiked mace.</summary>
    public static Pic KingGnash()
    {
        // Skin.Far goes to the arm that holds the mace and its fist; the plain tone goes to the
        // belly, near arm, head and eyes.
        Tone skin = 0xCC2F4E;
        // Spikes and iron ball of the mace share the centre (-137, -222), and the ball's 32 covers
        // the star's inner 26, so just the points stick out. The far fist at (-128, -94) is drawn
        // after the handle and so closes round it. The snow-white fur comes after the near arm to
        // hide the shoulder, and the head after the horns to hide their roots. The crown goes
        // last, over the brow.
        return new Pic()
            // cape and mace
            .Add(Blob("-90,-190! 100,-190! 140,-100 160,-8! 110,-16 60,-6! -60,-6! -124,-10! -116,-100"), 0x5B3A9E)
            .Rods("-126,-50 -136,-200", 13, Leather)
            .Add(Star(-137, -222, 9, 50, 26), Steel, 0)
            .Balls("-137,-222,32", Iron)
            .Gloss(-148, -234, 10, 5)
            // body
            .Limb("-80,-140,28 -122,-104,24", skin.Far)
            .Add(Oval(-128, -94, 28), skin.Far)
            .Pair(Blob("14,0! 22,-56 70,-56 92,0!"), Iron)
            .Add(Oval(0, -112, 98, 80), skin)
            .Stripes("-100,-66 0,-52 100,-66", 24, Leather)
            .Wear(Items.Skull(), -8, -54, .7f)
            .Limb("88,-144,30 122,-100,27", skin)
            .Stripes("96,-96 146,-116", 16, Gold)
            .Add(Oval(126, -70, 32, 30), skin)
            .Crease("110,-60 110,-44|128,-58 128,-40", skin)
            .Add(Discs("-88,-166,24 -64,-142,24 -30,-124,24 8,-122,24 44,-134,24 76,-156,26 102,-172,22"), Snow)
            .Spots("-70,-134,5 58,-130,5 98,-166,5", Soot)
            // head
            .Pair(Blob("34,-236! 68,-244 74,-296! 104,-246 58,-200!"), Bone, -8)
            .Add(Blob("-80,-166 -68,-232 -8,-254 52,-232 66,-166 36,-126 -52,-126"), skin)
            .Mouth(-12, -174, 104, 38, Bite.Tusks)
            .Eyes(-12, -208, 22, skin, 26, 0xFFF1A8)
            .Wear(Crown(Iron, Lava), -8, -242, 1.25f);
    }

    /// <summary>Giant lapis and gold horned beetle, jewelled turban, two scimitars.</summary>
    public static Pic SultanScarab()
    {
        // Arms, shell, head and eyes share this tone, so the body reads as one piece behind the
        // gold and teal.
        Tone lapis = 0x3A55D0;
        // The blades match because the left one is scaled by 1.15 first and then put down with
        // size -1, which mirrors it, and with the turn reversed from 6 to -6. Both are drawn
        // before the arms, whose ends at x 134 and y -164 cover the hilts. The turban hides the
        // top of the head, the horn stands on the turban, and the jewel comes last: a red ball of
        // 10 on a gold one of 18, leaving a rim of 8 over the horn's foot.
        return new Pic()
            // wing cases, legs and blades
            .Pair(Blob("20,-200! 96,-186 136,-110 128,-36! 60,-80"), Teal)
            .Stripes("70,-180 108,-120 116,-60", 9, Gold)
            .Pair(Tube("30,-50,14 66,-40,12 70,-10,10 92,-7,7"), Soot)
            .Pair(Tube("60,-90,11 102,-70,10 112,-44,6"), Soot)
            .Wear(Scimitar(), 136, -168, 1.15f, 6)
            .Put(Scimitar().Sized(1.15f), -136, -168, -6, -1)
            .Pair(Tube("60,-134,13 112,-130,11 134,-164,13"), lapis)
            .Add(Oval(0, -96, 76, 76), lapis)
            .On(Oval(-6, -76, 50, 52), Gold)
            .Crease("-56,-88 -6,-78 44,-88|-54,-64 -6,-54 42,-64|-40,-42 -6,-34 28,-42", Gold)
            // head
            .Pair(Blob("14,-128! 46,-134! 44,-102 8,-90! 24,-110"), Bone, -8)
            .Add(Oval(-6, -164, 66, 50), lapis)
            .Mouth(-10, -144, 60, 20, Bite.Saw)
            .Eyes(-10, -174, 22, lapis, 22, 0xFFF1A8)
            // turban and horn
            .Add(Blob("-76,-196! -80,-232 -44,-262 32,-262 68,-232 64,-196! -6,-206"), Snow)
            .Crease("-74,-228 -40,-222 -6,-206|64,-228 28,-222 -6,-206|-50,-256 -6,-230 38,-256", Snow)
            .Add(Poly("-20,-232 -14,-272 -40,-304 -6,-286 28,-304 2,-272 8,-232", 4), Gold)
            .Balls("-6,-226,18", Gold)
            .Balls("-6,-226,10", Red);
    }

    /// <summary>White ice walrus, icicle tusks, crystal crown, blue mantle.</summary>
    public static Pic EmperorRime()
    {
        // The far flipper takes hide.Far; body, feet and near flipper take the tone as it is.
        Tone hide = 0xDCEBFA;
        // Halo and star share the centre (-134, -246) at the top of the staff. The violet collar
        // comes after body and flippers to cover where they join. On the face the tusks start at y
        // -152 and the muzzle pads, drawn next, reach down to -138, so 14 of each tusk is hidden;
        // both pairs use the offset -14 to stay under the nose. The three crystals stand on y -236
        // to -240, and the gold band is drawn last across their feet.
        return new Pic()
            .Rods("-130,-6 -134,-220", 10, Teal)
            .Halo(-134, -246, 46, Ice)
            .Add(Star(-134, -246, 6, 34, 14, 2), Ice, 4)
            // mantle and body
            .Add(Blob("-60,-200! 60,-206 120,-130 158,-8! 0,-6 -112,-8! -104,-110"), Blue)
            .Stripes("-112,-14 0,-12 160,-14", 20, Snow)
            .Flat(Spark(112, -60, 14).And(Spark(130, -38, 8)), Ice.Base)
            .Limb("-70,-120,22 -128,-110,15", hide.Far)
            .Add(Blob("-86,-50 -78,-150 -62,-226 -8,-250 48,-226 68,-150 90,-50 50,-8 -50,-8"), hide)
            .Crease("-60,-50 0,-36 60,-50|30,-80 60,-90", hide)
            .Pair(Blob("20,-2! 40,-28 76,-24 104,0!"), hide)
            .Add(Blob("52,-128 86,-116 104,-60! 62,-84"), hide)
            .Add(Discs("-76,-150,17 -58,-128,18 -28,-116,18 4,-114,18 36,-122,18 60,-140,18 72,-162,16"), Violet)
            // face
            .Pair(Poly("4,-152 34,-152 22,-44", 3), Ice, -14)
            .Eyes(-12, -204, 21, Rock, 22)
            .Pair(Oval(14, -162, 34, 24, 10), Bone, -14)
            .Spots("10,-164,3 24,-168,3 22,-154,3", Rock)
            .Mark("40,-166 70,-176|42,-156 72,-152|-68,-166 -96,-176|-70,-156 -98,-152", 3.5f)
            .Add(Oval(-14, -180, 15, 10), Soot)
            .Shard(-42, -236, -20, 42, Ice)
            .Shard(28, -236, 20, 42, Ice)
            .Shard(-8, -240, 0, 66, Ice)
            .Rods("-50,-232 -8,-240 36,-232", 12, Gold);
    }

    /// <summary>Riveted walking furnace, fiery grate for a mouth, crown of chimneys.</summary>
    public static Pic IronTyrant()
    {
        // Shared by the feet and the furnace, so the two keep one metal while steel and Chestnut
        // mark the joints.
        Tone plate = 0x6B7394;
        // The chimneys come first and run down to y -212 and -214, past the furnace top at -226,
        // so the furnace covers their open ends. The left smoke is shrunk to .7 and then put with
        // size -1 to mirror it. The grate is layered as Lava, then flames rising 50 from y -78,
        // then Soot bars, which must stay last to hold the fire behind them. The dial's red hand
        // is about 11 long and so fits inside its ball of 13.
        return new Pic()
            // crown of chimneys
            .Wear(Smoke(), 58, -270, .9f)
            .Wear(Flame(), -4, -278, .7f)
            .Put(Smoke().Sized(.7f), -64, -270, size: -1)
            .Add(Box(-72, -262, 28, 50).Twice(-4).And(Box(-20, -274, 32, 60)), Soot)
            .Rods("-74,-262 -42,-262|34,-262 66,-262|-22,-274 14,-274", 11, Gold)
            // limbs
            .Rods("-46,-60 -52,-20|46,-60 52,-20", 26, Steel)
            .Pair(Poly("16,0 24,-30 80,-30 98,0", 8), plate)
            .Rods("-90,-170 -132,-150 -134,-100|90,-170 132,-150 136,-100", 22, Steel)
            .Pair(Poly("106,-112 164,-112 170,-54 150,-38 146,-74 126,-74 122,-38 100,-54", 6), Chestnut)
            .Pair(Oval(100, -176, 30), Chestnut)
            // furnace
            .Add(Poly("-84,-226 78,-226 98,-52 -102,-52", 22), plate)
            .Stripes("-100,-216 100,-216|-110,-62 110,-62", 18, Chestnut)
            .Spots("-60,-215,4 -24,-215,4 14,-215,4 52,-215,4 -76,-63,4 -40,-63,4 -2,-63,4 36,-63,4 72,-63,4", Gold)
            .Embers(-10, -178, 23, Orange)
            .Add(Poly("-74,-142 54,-142 62,-80 -82,-80", 14), Lava, 0, 0)
            .Dab(Teeth(-10, -78, 34, 4, 24, -50), Yellow.Base)
            .Stripes("-54,-146 -58,-76|-24,-146 -26,-76|6,-146 6,-76|34,-146 38,-76", 9, Soot)
            .Balls("72,-150,13", Bone)
            .Crease("72,-150 79,-158", Red);
    }

    /// <summary>Skeleton king, dark robe, cyan flames in the eyes, lantern staff.</summary>
    public static Pic BoneRegent()
    {
        // The far sleeve takes robe.Far, which keeps it apart from the robe it lies on.
        Tone robe = 0x54408E;
        // The staff stands at x -112, and the two knuckles at the same x are drawn after the
        // sleeve, so the hand seems to hold it. The lantern hangs at (-152, -264) from the staff's
        // tip at (-152, -268). Ribs go on after the dark opening of the robe. The jaw comes before
        // the skull, whose lower edge at y -154 overlaps the jaw's top at -158 by 4 and closes the
        // gap. Eye flames and crown are last, on the finished skull.
        return new Pic()
            // staff
            .Rods("-112,-4 -112,-250 -128,-282 -152,-268", 9, Leather)
            .Wear(Lantern(Ice), -152, -264, 1.1f)
            // collar and robe
            .Pair(Blob("0,-140! 70,-150 108,-250! 74,-232! 62,-262! 0,-220!"), Red, -2)
            .Add(
                Blob("-56,-160! 56,-160! 84,-90 124,-4! 84,-14! 60,-2! 30,-14! 0,-2! -30,-14! -60,-2! -96,-6! -78,-90"),
                robe
            )
            .On(Poly("-30,-160 26,-160 18,0 -24,0"), Soot)
            .Stripes("-32,-160 -26,0|28,-160 20,0", 8, Gold)
            .Stripes("-18,-124 -2,-118 14,-124|-16,-106 -2,-100 12,-106|-14,-88 -2,-82 10,-88|-2,-136 -2,-66", 8, Bone)
            .Add(Poly("-50,-156 -104,-132 -96,-76 -56,-110", 8), robe.Far)
            .Balls("-112,-128,11 -112,-112,11", Bone)
            .Add(Poly("50,-156 112,-124 106,-66 56,-108", 8), robe)
            .Rods("112,-112 140,-118|116,-112 124,-132|130,-116 146,-130", 8, Bone)
            .Wear(Flame(Ice, Snow), 134, -140, .9f)
            // skull
            .Add(Box(-42, -158, 72, 26, 10), Bone)
            .Crease("-24,-156 -24,-144|-6,-156 -6,-144|12,-156 12,-144")
            .Add(Oval(-4, -206, 60, 48).And(Box(-44, -180, 76, 26, 6)), Bone)
            .Crease("-24,-168 -24,-152|-6,-168 -6,-152|12,-168 12,-152|34,-240! 28,-226! 40,-220!")
            .Dab(Teeth(-8, -173, 0, 1, 8, -15), Bits.Dark)
            .Sockets(-8, -204, 19, Ice)
            .Wear(Crown(Gold, Teal), 0, -242, 1.2f, 6);
    }
}
