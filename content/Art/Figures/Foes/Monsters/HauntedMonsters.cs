/*
 * Draws the spooks, some from scratch and some on plans from Critters. Skeleton and Prowler
 * continue a given picture, so the Sexton's cloak and the cat's tail go in first and end up
 * behind. Batling starts its own picture, so Flitter can only add things in front, here the hat.
 * Gear is placed by the plan's coordinates: the lantern hangs at (-66, -56), close to the
 * skeleton's far hand at (-54, -50), and would come loose if that hand moved. Embers replaces Eyes
 * where a face is a hole with light in it.
 */
using static Torvel.Art.Anatomy;
using static Torvel.Art.FoeProps;
using static Torvel.Art.Grimaces;
using static Torvel.Art.Palette;

namespace Torvel.Art;

/// <summary>The spooks of the autumn wood, in cold colours.</summary>
internal static class HauntedMonsters
{
    /// <summary>A patched ghost.</summary>
    public static Pic Bedsheet() =>
        new Pic()
            .Sheet(Snow)
            .Add(Box(30, -80, 32, 30, 3).Turn(12, 46, -65), Teal, line: 3)
            .Mouth(-14, -92, 60, 38, Bite.Gums)
            .Embers(-14, -132, 22, Violet);

    /// <summary>A blue spider.</summary>
    public static Pic Spinner() =>
        new Pic()
            .Pair(Tube("20,-60,6 64,-96,6 88,-6,4"), Rock)
            .Add(Oval(22, -98, 46, 44), 0x4E62D8)
            .Dab(Teeth(30, -112, 0, 1, 14, 22).And(Teeth(30, -111, 0, 1, 14, -22)), Ice.Base)
            .Pair(Tube("20,-46,6 52,-58,6 64,-4,4"), Rock, -4)
            .Pair(Tube("10,-36,6 30,-30,6 36,-4,4"), Rock, -6)
            .Add(Fuzz(-14, -58, 36, 12, 6), 0x7683D8)
            .Smirk(-18, -42, 36, 3)
            .Eyes(-16, -66, 15, Blue, 20, 0xFFD0D0);

    /// <summary>A hooded skeleton with a lantern.</summary>
    public static Pic Sexton() =>
        new Pic()
            .Add(
                Blob("-52,-110 -30,-160 20,-168 64,-150! 50,-120 48,-70 62,-8! 30,-16! 0,-8! -40,-14! -36,-70"),
                0x2C9C8B
            )
            .Skeleton(Ice)
            .Wear(Lantern(0xB9F06B), -66, -56, .85f);

    /// <summary>A one-eyed bat in a top hat.</summary>
    public static Pic Flitter() => Critters.Batling(0x3FC0D0, 0x5B7BD6).Wear(TopHat(Flesh), 0, -126, .6f, 6);

    /// <summary>A carved green pumpkin on twigs.</summary>
    public static Pic Squash()
    {
        // The rind is one shape joined from three ovals: one at x 30, its mirror image at -30, and
        // a middle one that rises 6 higher. Joining them before Add gives a single outline, and
        // the creases then suggest the ribs. Twigs and stem start inside the rind, which covers
        // their roots, so they must come first. The mouth is a plain yellow polygon, because Mouth
        // would fill it with the dark Throat tone and it would not glow like the eyes.
        Tone rind = 0x8FD05A;
        return new Pic()
            .Rods("-20,-30 -26,-6 -40,-5|20,-30 26,-6 40,-5|-56,-74 -82,-70 -84,-96|56,-74 82,-62 88,-80", 8, Leather)
            .Limb("0,-116,10 4,-142,7 22,-150,4", Leather)
            .Add(Oval(30, -76, 34, 46).Twice().And(Oval(0, -76, 40, 52)), rind)
            .Crease("-18,-124 -28,-108|18,-124 30,-106|48,-104 52,-74 44,-42", rind)
            .Embers(-8, -88, 15, Yellow)
            .Add(
                Poly("-42,-62 -26,-56 -18,-64 -6,-56 6,-64 14,-56 28,-62 12,-38 -6,-44 -26,-38"),
                Yellow,
                0,
                0,
                line: 4
            );
    }

    /// <summary>A cat in a witch's hat.</summary>
    public static Pic WitchCat() =>
        new Pic()
            .Rods("58,-58 82,-80 72,-112 86,-132", 12, 0x6A6090)
            .Prowler(0x6A6090)
            .Smirk(-40, -78, 36, 4)
            .Eyes(-38, -102, 17, Soot, 16, 0xC8F56B)
            .Balls("-42,-85,3", Flesh)
            .Mark("-70,-84 -96,-90|-70,-76 -94,-70|-8,-82 18,-88|-8,-76 16,-70", 3.5f)
            .Wear(PointedHat(Violet, Gold), -34, -134, .6f, -6);

    /// <summary>The strong one: a mossy gravestone with its candle.</summary>
    public static Pic Headstone() =>
        new Pic()
            .Trunk(Blob("-76,-20! -76,-150 -50,-204 0,-220 52,-204 78,-150 78,-20!"), 0x9FB0C8)
            .Crease("30,-212! 22,-190! 38,-178!|-76,-60! -56,-52! -50,-36!", Rock)
            .On(Discs("-52,-208,26 -22,-220,22 -72,-180,16 60,-24,24 30,-16,16"), Green)
            .Mouth(-10, -104, 84, 44, Bite.Grin)
            .Embers(-10, -146, 22, 0x9CF0CF)
            .NearArm(0x9FB0C8)
            .Add(Box(40, -228, 18, 30, 3), Bone)
            .Wear(Flame(Teal, Snow), 49, -230, .45f);
}
