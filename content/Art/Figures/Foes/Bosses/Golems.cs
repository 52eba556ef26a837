/*
 * Draws the stone bosses from back to front, a new Pic per call. Crystals on the back, smoke and
 * the like go in before Boulders, which adds the far arm, the legs and finally the torso. The near
 * arm is left to each boss, since its place in the order differs: Gemjaw adds it before the head
 * so that the wide jaw overlaps it, the others after the face. StoneArm shifts one set of points
 * by x, finger creases included, so both arms keep the same form.
 */
using static Torvel.Art.Anatomy;
using static Torvel.Art.FoeProps;
using static Torvel.Art.Grimaces;
using static Torvel.Art.Palette;

namespace Torvel.Art;

/// <summary>Bosses of stone, with fists that reach the ground.</summary>
internal static class Golems
{
    /// <summary>Grey rock, ice crystals on the back, glowing cyan rune.</summary>
    public static Pic Frostgrumble() =>
        new Pic()
            .Shard(34, -170, 6, 70, Ice)
            .Shard(66, -160, 34, 62, Ice)
            .Boulders(Rock)
            .Flat(Stroke("44,-122! 62,-102! 44,-82! 26,-102! 44,-122!", 7), Ice.Base)
            .Add(Blob("-30,-184 40,-192 90,-164 94,-140! 76,-150 62,-132! 46,-154 20,-146!"), Snow)
            // head
            .Add(Poly("-88,-104 4,-102 0,-66 -76,-62", 12), Rock)
            .Add(Poly("-94,-100 -98,-156 -66,-192 -8,-190 18,-152 10,-96", 14), Rock)
            .Add(Teeth(-42, -106, 46, 2, 10, 34), Bone, 3, line: 4)
            .Embers(-42, -138, 17, Ice)
            .Add(Blob("-98,-164! -72,-200 -10,-200 20,-158! 0,-168 -14,-158! -32,-174 -50,-162! -70,-174"), Snow)
            .StoneArm(112, Rock);

    /// <summary>Red brick body, brick beard, smoking chimney on the head.</summary>
    public static Pic ChimneyChin()
    {
        // The torso's brick lines run only from x 20 to 100, since head and beard cover the rest.
        // The chimney reaches down to -164 and the head, drawn later, starts at -174, which hides
        // the joint; the cap likewise covers the chimney's top edge. The beard's rows are 22 high,
        // and its lines at -72 and -50 meet the steps in its outline, so reshape outline and lines
        // together. The mouth comes after the beard to show through it.
        Tone brick = 0xCB5A40;
        return new Pic()
            .Wear(Smoke(), 6, -216, 1.05f)
            .Boulders(brick)
            .Crease(
                "20,-150 100,-150|20,-120 100,-120|20,-90 100,-90|60,-180 60,-150|46,-150 46,-120|66,-120 66,-90",
                brick
            )
            .Add(Box(-34, -210, 46, 44), brick)
            .Crease("-40,-188 20,-188|-10,-188 -10,-170", brick)
            .Add(Box(-42, -218, 62, 16, 3), Soot)
            .Add(Box(-78, -174, 112, 84, 12), brick)
            .Embers(-24, -142, 18, Yellow)
            // beard
            .Add(
                Poly("-86,-116 40,-116 40,-72 22,-72 22,-50 0,-50 0,-28 -46,-28 -46,-50 -68,-50 -68,-72 -86,-72", 3),
                0xE8B184
            )
            .Crease(
                "-90,-94 44,-94|-90,-72 44,-72|-90,-50 44,-50|-58,-94 -58,-72|12,-94 12,-72|-23,-72 -23,-50",
                Chestnut
            )
            .Mouth(-23, -106, 56, 22, Bite.Grin)
            .StoneArm(110, brick);
    }

    /// <summary>Dark slate rock, huge jaw with pink crystal teeth.</summary>
    public static Pic Gemjaw()
    {
        // The slate tone serves body, arm, skull and all the cracks, while gem ties the crystal on
        // the back to the teeth and the glowing eyes. The jaw has a lighter tone of its own, which
        // sets it off from the skull behind.
        Tone slate = 0x596488,
            gem = 0xFF7AC8;
        // The order makes the bite. The dark throat is painted across the skull from -134 to -104,
        // then the five crystal teeth are rooted at y -92, and the jaw comes after them with its
        // upper edge at -102, so the lowest 10 units of the teeth vanish into it. Raise or lower
        // the jaw and the teeth together, or their roots will show. The last creases crack the jaw
        // and so have to follow it.
        return new Pic()
            .Shard(70, -160, 30, 44, gem)
            .Boulders(slate)
            .StoneArm(114, slate)
            .Add(Poly("-84,-110 -78,-190 -40,-216 24,-208 50,-170 52,-110", 14), slate)
            .Crease("-10,-212! -4,-196! -14,-186!", slate)
            .Dab(Box(-90, -134, 150, 30), Throat.Base)
            .Embers(-20, -166, 18, gem)
            .Shard(-84, -92, -12, 54, gem)
            .Shard(-48, -92, -3, 36, gem)
            .Shard(-14, -92, 0, 42, gem)
            .Shard(18, -92, 3, 34, gem)
            .Shard(50, -92, 10, 58, gem)
            .Add(Poly("-108,-102 72,-102 62,-46 20,-28 -60,-28 -98,-50", 12), 0x7683AA)
            .Crease("-50,-100! -42,-78! -54,-62!|30,-30! 24,-54!", slate);
    }

    /// <summary>Black basalt, lava cracks, head is a smoking volcano.</summary>
    public static Pic OldFumes() =>
        new Pic()
            .Add(Discs("-22,-214,19 6,-226,22 36,-228,17 58,-222,11"), Grey)
            .Boulders(Soot)
            .Stripes("60,-170! 50,-136! 72,-112! 54,-70!|72,-112! 96,-116!", 6, Lava)
            .Add(Poly("-104,-62 -48,-198 8,-198 58,-62 -22,-48", 10), 0x62587A)
            .Add(
                Blob("-52,-200! -20,-206 12,-200! 22,-164 10,-160 2,-178 -12,-160 -24,-162 -30,-180 -44,-168 -58,-170"),
                Lava
            )
            .Dab(Oval(-20, -198, 24, 6), Yellow.Base)
            .Embers(-24, -126, 18, Orange)
            .Add(Poly("-70,-70 -56,-96 -40,-84 -24,-98 -8,-84 8,-96 24,-70 -24,-76", 2), Yellow, 5, line: 4)
            .StoneArm(110, Soot)
            .Stripes("92,-70! 108,-54! 136,-62!", 6, Lava);

    /// <summary>The far arm, the legs and, last, the torso.</summary>
    public static Pic Boulders(this Pic pic, Tone rock) =>
        pic.StoneArm(-96, rock.Far)
            .Pair(Poly("8,0 16,-64 62,-64 72,0", 10), rock, 4)
            .Add(Poly("-76,-140 -42,-180 40,-186 92,-154 96,-100 60,-48 -40,-46 -78,-90", 16), rock, 20);

    /// <summary>An arm that hangs at x, its fist last.</summary>
    public static Pic StoneArm(this Pic pic, float x, Tone rock) =>
        pic.Add(Poly("-30,-156 16,-160 26,-84 -22,-82", 14).Move(x, 0), rock)
            .Add(Poly("-34,-54 -24,-88 24,-90 36,-58 28,-18 -26,-16", 12).Move(x, 0), rock)
            .Crease($"{x - 10},-16 {x - 10},-36|{x + 9},-16 {x + 9},-38", rock);
}
