/*
 * Builds each ring on Band, which fixes the place of the hoop, and then adds an ornament centred
 * near (0, -22), over the hoop's top. Parts are laid from back to front, so the order of the
 * chained calls decides what hides what. All lists the drawing functions and makes a new array on
 * each read; a ring is drawn only when its function is called. Ruby can also be called directly,
 * and the equipment icon does so.
 */
namespace Torvel.Art;

/// <summary>The hero's rings, about 90 by 100 around (0, 0): a band, and an ornament on top of it.</summary>
internal static class Rings
{
    private static readonly Tone Copper = 0xE08A52;
    private static readonly Tone Silver = 0xE0E8F5;
    private static readonly Tone Ice = 0x9FE6FF;

    /// <summary>From the first to the most precious.</summary>
    public static Func<Pic>[] All =>
        [Plain, Clover, Fox, Bone, Harvest, Pearl, Serpent, Frost, Ruby, Moon, DragonEye, Sun];

    /// <summary>A golden ring with a cut ruby.</summary>
    public static Pic Ruby() =>
        Band(Palette.Gold).Setting(Palette.Gold).Put(Items.Diamond(0xE8304A).Sized(.95f), 0, -25);

    /// <summary>
    /// The hole's centre is one unit lower than the hoop's, which makes the top thicker: it runs
    /// from y -18 to -4, 14 units, while the bottom runs from 34 to 46, 12 units.
    /// </summary>
    private static Pic Band(Tone metal) => new Pic().Add(Oval(0, 14, 32).Without(Oval(0, 15, 19)), metal, 4, 3);

    /// <summary>
    /// The trapezoid narrows from 48 units at y -22 to 28 at y -4, so it hides the hoop's top and
    /// widens towards the stone.
    /// </summary>
    private static Pic Setting(this Pic ring, Tone metal) => ring.Add(Poly("-24,-22 24,-22 14,-4 -14,-4", 3), metal, 4);

    private static Pic Plain() => Band(Copper).Add(Box(-18, -27, 36, 22, 8), Copper, 5).Gloss(-6, -20, 7, 3, 0);

    private static Pic Clover()
    {
        var ring = Band(Palette.Steel);
        // Gives the turns 45, 135, 225 and 315, so four leaves stand on the diagonals. They turn
        // about (0, -22), the point where the leaf's outline begins, and so meet there.
        for (var turn = 45; turn < 360; turn += 90)
            ring.Add(
                Blob("0,-22! -13,-38 -8,-48 0,-45! 8,-48 13,-38").Turn(turn, 0, -22),
                Palette.Green,
                4,
                2,
                line: 4
            );
        // Drawn after the leaves, to cover the spot where they meet.
        return ring.Flat(Oval(0, -22, 5), Palette.Gold.Base);
    }

    private static Pic Fox() =>
        Band(Palette.Leather)
            .Add(Poly("-25,-52 -8,-38 8,-38 25,-52 26,-28 32,-18 0,6 -32,-18 -26,-28", 3), 0xFF8A2E, 5)
            .Dab(Poly("-34,-20 -10,-14 0,-2 10,-14 34,-20 0,10"), Palette.Bone.Base)
            .Dab(Oval(0, 0, 6), Bits.Dark)
            .Eye(-11, -23, 4)
            .Eye(11, -23, 4);

    private static Pic Bone() => Band(Palette.Bone).Put(Items.Skull().Sized(.92f), 0, -22);

    private static Pic Harvest()
    {
        // Only the right ear is described; the left one is its mirror image. Both go on before the
        // orange oval, which hides their inner ends.
        var ear = Blob("10,-12! 20,-32 42,-38! 34,-16");
        return Band(Palette.Gold)
            .Add(ear, Palette.Gold, 4)
            .Add(ear.Flip(), Palette.Gold, 4)
            .Add(Oval(0, -25, 17, 22), 0xF0821E, 7)
            .Gloss(-6, -33, 7, 4, -60);
    }

    private static Pic Pearl() =>
        Band(Palette.Teal)
            .Add(Blob("0,-4! -32,-20 -28,-38! -16,-48 -8,-47! 0,-52 8,-47! 16,-48 28,-38! 32,-20"), 0xF59AB8, 5)
            .Add(Oval(0, -21, 16), 0xF8F4FF, 6, line: 4)
            .Gloss(-5, -27, 5, 3);

    /// <summary>
    /// The tongue is added before the body because its root lies at (22, -35), where the body's
    /// tube ends and covers it.
    /// </summary>
    private static Pic Serpent() =>
        Band(Palette.Green)
            .Line(Line("-40,18 40,18"), 6, Palette.Gold.Base)
            .Line(Line("-20,50! 0,14! 20,50!"), 6, Palette.Gold.Base)
            .Add(Poly("22,-38 42,-42 36,-35 42,-28 22,-32"), Palette.Red, 0, 0, line: 3)
            .Add(Tube("18,-8,6 -6,-13,8 -20,-26,8 -8,-38,9 8,-37,13 22,-35,7"), Palette.Green, 5)
            .Eye(8, -40, 4);

    /// <summary>
    /// The side shards lean 38 to either side and the pale one stands in front of them. The blue
    /// box comes last and hides their feet at y -12 and -10.
    /// </summary>
    private static Pic Frost() =>
        Band(Ice)
            .Shard(-10, -12, -38, 36, Ice)
            .Shard(10, -12, 38, 36, Ice)
            .Shard(0, -10, 0, 46, 0xD5F5FF)
            .Add(Box(-18, -16, 36, 12, 5), Palette.Blue, 3, line: 4);

    /// <summary>
    /// The cut-out circle's centre is about 12.5 units from the moon's. As 12.5 + 20 is more than
    /// 26, it breaks through the rim at the upper right and leaves a crescent, not a ring; the star
    /// sits in that opening.
    /// </summary>
    private static Pic Moon() =>
        Band(Silver)
            .Add(Oval(0, -25, 24), 0x3D45AD, 5)
            .Add(Oval(0, -25, 26).Without(Oval(11, -31, 20)), Silver, 4, 2, line: 4)
            .Flat(Spark(10, -30, 10), Palette.Gold.Light);

    private static Pic DragonEye() =>
        Band(0x6B5F94)
            .Add(Poly("-38,-44 -14,-42 0,-54 14,-42 38,-44 32,-18 14,-2 -14,-2 -32,-18", 2), Palette.Red, 5)
            .Add(Blob("-26,-23! 0,-39 26,-23! 0,-8"), 0xFFD84D, 4, 0, line: 4)
            .Dab(Oval(0, -23, 5, 14), Bits.Dark);

    /// <summary>
    /// The disc's radius of 17 stays below the star's inner radius of 22, so a band of orange
    /// remains between the disc and the rays.
    /// </summary>
    private static Pic Sun() =>
        Band(Palette.Gold)
            .Add(Star(0, -22, 10, 36, 22, 1), 0xFF8A2E, 3, 2, line: 4)
            .Add(Oval(0, -22, 17), 0xFFE04D, 5, line: 3)
            .Flat(Spark(-4, -26, 11), Bits.White);
}
