/*
 * Builds the mega-bosses of the wild, each from scratch in one method that returns a new Pic.
 * Their chains are longer than a common foe's and run in groups from back to front: limbs, wings
 * or crowns that need hidden roots, then the body, then face and trimmings. Several parts are tied
 * only by matching coordinates, such as a lure and its stalk, so moving one means moving its
 * partners. Unblinking also fills its picture in a loop, and MotherMire wears three copies of the
 * small private Toadstool.
 */
using static Torvel.Art.Anatomy;
using static Torvel.Art.FoeProps;
using static Torvel.Art.Grimaces;
using static Torvel.Art.Palette;

namespace Torvel.Art;

/// <summary>The mega-bosses that came out of the wild.</summary>
internal static class Horrors
{
    /// <summary>Hollow dead oak, antler branches, rust leaves, orange fire inside.</summary>
    public static Pic OldRotroot()
    {
        // Bark colours the antlers, arms, trunk and creases; rust colours the crown of leaves and
        // the two loose ones, so those stay alike.
        Tone bark = 0x846460,
            rust = 0xD9622B;
        // And joins a branch and its twigs into one shape before it is painted, and the trunk then
        // covers where antlers and arms begin. Moss and creases need the trunk in place first. In
        // the mouth the Lava hollow comes before the yellow flames, which rise 52 from y -44 to
        // -96 and so stay below its upper edge. The last two leaves sit at x 146 and -148, just
        // beyond the roots, as if falling.
        return new Pic()
            // antlers and leaves
            .Add(Fuzz(92, -258, 36, 10, 10, .85f).Twice(), rust)
            .Pair(Tube("34,-200,18 62,-246,12 58,-296,4").And(Tube("58,-236,10 104,-250,7 120,-286,3")), bark)
            // arms and trunk
            .Pair(
                Tube("60,-150,22 118,-164,15 140,-120,12 136,-76,4")
                    .And(Tube("138,-126,9 164,-96,3"))
                    .And(Tube("136,-122,8 112,-88,3")),
                bark
            )
            .Add(
                Blob(
                    "-70,-232! -44,-214! -26,-254! -4,-220! 22,-256! 42,-214! 70,-234! 76,-120 90,-50 142,-2! 84,-6 56,-28! 36,0! 0,-16 -34,0! -54,-28! -84,-6 -140,-2! -90,-50 -76,-120"
                ),
                bark
            )
            .Crease("56,-200 62,-140 58,-100|70,-60 96,-20|-68,-64 -94,-22|-4,-214 -6,-194|20,-30 24,-8", bark)
            .On(Discs("-88,-46,18 -104,-24,18 -124,-10,14 -76,-24,10"), 0x6E9A4A)
            // the fire inside
            .Embers(-8, -170, 23, Orange)
            .Add(
                Poly(
                    "-60,-128 -42,-112 -28,-132 -10,-110 8,-132 24,-112 44,-130 38,-66 22,-50 10,-68 -8,-44 -24,-68 -38,-50 -54,-68",
                    2
                ),
                Lava,
                0,
                0
            )
            .Dab(Teeth(-8, -44, 28, 3, 20, -52), Yellow.Base)
            .Wear(Leaf(rust), 146, -190, .6f, 40)
            .Wear(Leaf(rust), -148, -30, .6f, -30);
    }

    /// <summary>Deep-sea angler fish on legs, glowing lure, needle teeth, coral crown.</summary>
    public static Pic DreadMaw()
    {
        // Colours the stalk, body, lower lip and eyes, while skin.Far sets the legs back behind
        // the body.
        Tone skin = 0x2E6F9E;
        // The lure hangs together by numbers alone: its stalk ends at (-134, -250), and the ball
        // of size 19 at (-136, -232) reaches up to about -251 to meet it. The halo shares the
        // ball's centre and goes first so as to glow behind it. In the maw the throat comes first,
        // then tongue and upper teeth. The lower teeth stand on y -72 and the lip, drawn after
        // them along about -68, hides their roots.
        return new Pic()
            // fins and legs
            .Add(Blob("100,-130! 160,-200! 150,-160! 170,-136! 150,-112! 162,-72!"), Violet)
            .Crease("110,-132 152,-182|110,-132 164,-136|110,-132 154,-88", Violet)
            .Rods("-30,-60 -36,-12|50,-60 58,-12", 22, skin.Far)
            .Add(Teeth(-46, 0, 0, 1, 36, -30), Violet)
            .Add(Teeth(52, 0, 0, 1, 36, -30), Violet)
            // coral crown and lure
            .Rods(
                "30,-220 32,-286|32,-256 12,-276|32,-262 52,-282|60,-210 76,-262|70,-244 94,-254|4,-220 -6,-254",
                12,
                0xFF7A8A
            )
            .Rods("-34,-220 -60,-278 -112,-282 -134,-250", 7, skin)
            .Halo(-136, -232, 52, Yellow)
            .Balls("-136,-232,19", Yellow)
            // body and maw
            .Add(Blob("-112,-150 -70,-218 10,-234 84,-200 122,-132 84,-62 0,-38 -84,-56 -126,-104"), skin)
            .Spots("84,-160,6 98,-136,5 70,-184,5", Ice)
            .Add(Blob("-114,-154! -40,-150 48,-138! 20,-84 -50,-68 -124,-104!"), Throat, 0, 0)
            .Spots("-30,-54,36", Flesh)
            .Dab(Teeth(-40, -156, 26, 6, 9, 42), Bits.White)
            .Add(Teeth(-62, -72, 28, 5, 8, -54).Turn(6, -62, -72), 0xFFFFFF, 0, 0, line: 3)
            .Limb("-130,-96,11 -70,-68,15 0,-68,13 46,-122,6", skin)
            .Eyes(-30, -186, 23, skin, 22, 0xC8F56B)
            .Add(Blob("62,-104! 108,-112! 98,-92! 104,-66! 80,-74"), Violet);
    }

    /// <summary>Swamp hag sitting in a cauldron on legs, toadstool crown, green brew.</summary>
    public static Pic MotherMire()
    {
        // Skin serves the hands, face, nose and both eyes. Brew serves the froth, the drip and the
        // loose bubbles, so the spilled drops match what is in the pot.
        Tone skin = 0x9CC46A,
            brew = 0x8CF03C;
        // The hag is drawn in two halves around the cauldron. Shawl, arms and hands come before
        // it, so the pot hides her from the waist down: the violet oval reaches y -72, while the
        // pot starts at -108. Froth follows the pot, the iron rim covers the froth's lower edge,
        // and the drip runs over the rim. Only then come the face and crown. The middle toadstool
        // is the largest and is worn last, in front of the two that lean 24 to either side.
        return new Pic()
            // ladle, hair and shawl
            .Rods("-80,-110 -132,-230", 10, Planks)
            .Add(Oval(-136, -240, 17, 25, -22), Planks)
            .Add(
                Blob("-60,-240 60,-240 86,-180 104,-140! 74,-150! 70,-120! -70,-120! -78,-150! -96,-146! -78,-190"),
                Steel
            )
            .Add(Oval(0, -116, 74, 44), Violet)
            .Limb("-56,-130,14 -102,-162,9", Violet.Far)
            .Balls("-106,-168,14", skin)
            .Limb("56,-130,14 112,-150,9", Violet)
            .Rods("118,-156 112,-184|118,-156 130,-184|118,-156 144,-168", 8, skin)
            // cauldron
            .Put(Birds.Claws(new Pic(), 0, Orange).Sized(1.4f), -52)
            .Put(Birds.Claws(new Pic(), 0, Orange).Sized(1.4f), 58)
            .Add(Blob("-96,-108! -108,-68 -64,-32 0,-26 64,-32 108,-68 96,-108!"), Soot)
            .Gloss(-78, -70, 7, 14, -20)
            .Wear(Items.Skull(), -4, -60, .6f)
            .Add(Discs("-76,-116,15 -48,-112,13 54,-114,14 80,-118,16"), brew)
            .Rods("-102,-106 0,-98 102,-106", 18, Iron)
            .Limb("60,-108,11 62,-88,6 62,-72,9", brew)
            .Balls("134,-104,8 148,-130,6", brew)
            // face and toadstool crown
            .Add(Blob("-58,-200 -40,-240 30,-240 52,-196 28,-146 -20,-126 -48,-150"), skin)
            .Mouth(-10, -168, 62, 26, Bite.Buck)
            .Glare(-32, -204, 16, skin, 20, 0xFFF1A8)
            .Glare(14, -206, 23, skin, -14, 0xFFF1A8)
            .Limb("-14,-192,9 -48,-184,12 -72,-166,6", skin)
            .Balls("-46,-195,4", Chestnut)
            .Wear(Toadstool(), -40, -232, .8f, -24)
            .Wear(Toadstool(), 36, -232, .8f, 24)
            .Wear(Toadstool(), -2, -236, 1.15f);
    }

    /// <summary>One giant floating violet eye, bat wings, ring of crystals.</summary>
    public static Pic Unblinking()
    {
        // Lid colours the wings, tentacles, eyeball and, through its Shade, the drooping brow. Gem
        // is for the crystals alone.
        Tone lid = 0x7B45C9,
            gem = 0xFF7AC8;
        // Kept in a variable because the loop below goes on adding to it. The tentacles start at y
        // -100, inside the eyeball that is added later and reaches down to -68, so their roots end
        // up hidden.
        var eye = new Pic()
            .Put(new Pic().Webs(0xB0489E, lid).Sized(1.25f), 0, -30)
            .Limb("-40,-100,16 -60,-54,11 -44,-28,7 -60,-12,3", lid.Far)
            .Limb("40,-100,16 58,-58,11 46,-32,7 64,-18,3", lid.Far)
            .Limb("0,-100,18 -6,-52,12 8,-24,7 -2,-6,3", lid);
        // Adds the crystals from the outside in, so the upright one lies on top. Heights shrink
        // with the turn: 66 at 0, 54 at 24 and 42 at 48. Each stands 84 from the eye's centre, 6
        // inside the ball's 90, so the ball must be added afterwards to cover the feet. The result
        // of Put is dropped, which works because Put changes eye itself.
        foreach (var turn in new float[] { -48, 48, -24, 24, 0 })
            eye.Put(new Pic().Shard(0, -84, 0, 66 - Math.Abs(turn) / 2, gem), 0, -158, turn);
        // Kept because the same shape is first shaded and then outlined. It is wider than the ball
        // and rises above it, so only the lower edge, near y -206 and tilted by 7, crosses the eye
        // and reads as the lid's rim.
        var brow = Box(-100, -290, 200, 84).Turn(-7, 0, -200);
        // From here the layers run inward: ball, white, veins, iris, yellow ring, slit pupil,
        // glint. Iris and pupil centre on about x -18 while the white centres on -4, which makes
        // the eye look left. The brow goes last because it must cover the top of the white, which
        // reaches y -226.
        return eye.Add(Oval(0, -158, 90), lid)
            .Crease("-44,-84 -4,-78 38,-84", lid)
            .Add(Oval(-4, -160, 72, 66), 0xFFFFFF, 8, 0)
            .Stripes("66,-150! 50,-146! 42,-154!|50,-112! 40,-124! 28,-122!|-60,-118! -54,-130!", 4, Flesh)
            .On(Oval(-18, -158, 43), 0xB45BFF)
            .Spots("-19,-158,28", Yellow)
            .Dab(Oval(-20, -158, 10, 31), Bits.Dark)
            .Spots("-38,-176,9", Snow)
            .Dab(brow, lid.Shade)
            .Line(brow, 6);
    }

    /// <summary>Slate dragon, lava belly, torn wings, crown of horns.</summary>
    public static Pic Cinderwing()
    {
        // A Tone, so that scales.Far can darken the far thigh against the near one.
        Tone scales = 0x66709E;
        // Wings and their bones are two Pair calls that share the offset 8; change it in both or
        // the bones leave the skin. The tail's end at (152, -70) runs over the gold star at (152,
        // -80). The horn row stands on y -232 and is drawn before the head, whose top points lie
        // at about -242, so the head hides the roots. Lava belly and its stripes follow the body,
        // and the near thigh then overlaps them. The flame comes last, at the snout.
        return new Pic()
            // wings and tail
            .Pair(
                Blob(
                    "40,-150! 76,-240 132,-284! 156,-220 168,-146! 150,-166! 144,-150! 134,-176! 118,-132! 100,-156 76,-116!"
                ),
                Red,
                8
            )
            .Crease("130,-278 118,-136|128,-278 80,-122", Red)
            .Pair(Tube("44,-150,11 78,-240,8 132,-286,5"), scales, 8)
            .Add(Star(152, -80, 7, 27, 14, 2), Gold)
            .Limb("50,-46,30 116,-24,18 150,-44,10 152,-70,6", scales)
            // body
            .Add(Oval(-44, -30, 34, 30), scales.Far)
            .Add(Blob("-62,-70 -44,-170 30,-180 70,-120 84,-50 40,-10 -36,-14"), scales)
            .On(Oval(-12, -72, 44, 62), Lava)
            .Stripes("-50,-96 -12,-88 26,-96|-54,-70 -12,-62 30,-70|-48,-44 -12,-36 24,-44", 7, Yellow)
            .Add(Oval(56, -38, 34, 36), scales)
            .Add(Teeth(46, 0, 18, 3, 8, -20), Bone, 0, line: 3)
            .Add(Teeth(-54, 0, 18, 3, 8, -20), Bone, 0, line: 3)
            .Limb("50,-122,15 44,-94,12 22,-96,11", scales)
            // head, with its crown of horns
            .Pair(Blob("14,-226! 42,-246 48,-284! 64,-240 36,-202!"), Gold, -16)
            .Add(Teeth(-16, -232, 26, 3, 12, -40).And(Teeth(-16, -232, 0, 1, 13, -64)), Gold, 5)
            .Add(Blob("-116,-176 -100,-202 -66,-210 -44,-242 14,-240 42,-200 28,-146 -30,-124 -100,-136"), scales)
            .Spots("-100,-188,5 -82,-192,5", Lava)
            .Mouth(-44, -170, 116, 36, Bite.Saw)
            .Eyes(-18, -208, 20, scales, 26, 0xFFE14D)
            .Wear(Flame(), -108, -156, .85f, -104);
    }

    /// <summary>
    /// A small cap for the hag's crown, unrelated to the meadow foe of the same name. The stem's
    /// foot is at (0, 0), so Wear can place, scale and tilt it by that point. It is 56 high, so at
    /// 1.15 it stands about 64 tall. The cap comes after the stem to hide its upper end.
    /// </summary>
    private static Pic Toadstool() =>
        new Pic()
            .Rods("0,0 0,-26", 15, Bone)
            .Add(Blob("-30,-24 -20,-48 0,-56 20,-48 30,-24 0,-20"), Red)
            .Spots("-12,-38,6 10,-44,5 16,-30,4", Bone);
}
