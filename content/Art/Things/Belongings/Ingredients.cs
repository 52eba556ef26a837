/*
 * Draws the sixteen ingredients and sorts them by colour into four groups. Tray uses one index for
 * both GroupTones and Groups, so these two must keep the same order; it calls the group's four
 * functions and fits the results into a square of two by two. Groups is built anew on each read
 * and holds functions, so a picture is made when its function is called. Ladybug, Spider and
 * Beetle start from Legs and lay their bodies over it.
 */
namespace Torvel.Art;

/// <summary>What goes into the pot, each about 100 by 100 around (0, 0).</summary>
internal static class Ingredients
{
    private static readonly Tone Lime = 0x8BD44A;
    private static readonly Tone Amber = 0xFFB52E;
    /// <summary>
    /// Apart from the heap and the feather this also colours the caterpillar's spots, the spider's
    /// head and the eyes of bat and crow.
    /// </summary>
    private static readonly Tone Sand = 0xFFD96B;

    // The black ones are a dark violet, or they would vanish in their own ink.
    private static readonly Tone Soot = 0x7E76A8;

    /// <summary>
    /// One tone for each row of Groups, in the same order.
    /// </summary>
    private static readonly Tone[] GroupTones = [Palette.Green, Palette.Red, Palette.Gold, Soot];

    /// <summary>Green, red, yellow and black, four of each.</summary>
    public static Func<Pic>[][] Groups =>
        [
            [Grass, Frog, Caterpillar, Egg],
            [Ladybug, () => Motifs.Heart(0xF0456E), Mushroom, Flower],
            [SandHeap, Feather, Spider, Leaf],
            [Bat, CrowSkull, Beetle, Tuft],
        ];

    /// <summary>All four of a group on a tray in its colour, 190 across.</summary>
    public static Pic Tray(int group)
    {
        // Group runs from 0, green, to 3, black; any other number throws here.
        var rim = GroupTones[group];
        var tray = new Pic()
            .Add(Box(-90, -90, 180, 180, 30), rim, 6)
            .Dab(Box(-80, -80, 160, 160, 22), Tone.Mix(rim.Light, Palette.Bone.Base, .6f));
        // Index numbers the four from 0. The remainder picks the column and the whole division the
        // row: place 2 goes to (-40, 40), lower left, and place 3 to (40, 40). A fifth entry would
        // land at y 120, off the tray.
        foreach (var (place, draw) in Groups[group].Index())
            tray.Put(draw().Fitted(82, 4), place % 2 * 80 - 40, place / 2 * 80 - 40);
        return tray;
    }

    /// <summary>A red toadstool.</summary>
    public static Pic Mushroom() =>
        new Pic()
            .Add(Blob("-13,-4! 13,-4! 20,36 0,47 -20,36"), Palette.Bone, 7)
            .Add(Blob("-50,0 -36,-34 0,-48 36,-34 50,0 0,10"), Palette.Red, 9, cast: 5)
            .Dab(Oval(-24, -18, 10, 8, -30), Palette.Bone.Base)
            .Dab(Oval(6, -32, 9, 7), Palette.Bone.Base)
            .Dab(Oval(26, -10, 9, 7, 30), Palette.Bone.Base);

    /// <summary>A bunch of grass.</summary>
    public static Pic Grass() =>
        new Pic()
            .Add(Blob("-16,46! -28,16 -50,-4! -16,4 4,46!"), Palette.Green.Far, 4)
            .Add(Blob("16,46! 30,18 50,2! 18,6 -4,46!"), Palette.Green.Far, 4)
            .Add(Blob("-14,46! -22,0 -34,-38! -6,-8 6,46!"), Palette.Green, 5)
            .Add(Blob("14,46! 24,2 36,-34! 8,-6 -6,46!"), Palette.Green, 5)
            .Add(Blob("-10,46! -11,-6 4,-52! 12,-6 10,46!"), Lime, 5)
            .Add(Box(-18, 28, 36, 11, 4), Palette.Wood, 3, line: 4);

    /// <summary>A sitting frog.</summary>
    public static Pic Frog() =>
        new Pic()
            .Add(Oval(-34, 24, 15, 19, -20), Palette.Green.Far, 4)
            .Add(Oval(34, 24, 15, 19, 20), Palette.Green.Far, 4)
            .Add(Oval(0, 8, 37, 34).And(Oval(-21, -26, 16)).And(Oval(21, -26, 16)), Palette.Green, 8)
            .On(Oval(0, 34, 22, 18), 0xE4F5B0, 3)
            .Dab(Oval(-21, -26, 11).And(Oval(21, -26, 11)), Bits.White)
            .Line(Line("-22,-2 0,8 22,-2"), 4)
            .Eye(-20, -25, 6)
            .Eye(20, -25, 6)
            .Add(Oval(-22, 41, 13, 6), Palette.Green, 2, 2, line: 4)
            .Add(Oval(22, 41, 13, 6), Palette.Green, 2, 2, line: 4);

    /// <summary>A golden feather.</summary>
    public static Pic Feather() =>
        new Pic()
            .Add(Stroke("-42,46 -14,14", 7), Palette.Bone, 0, 0)
            .Add(Blob("-26,28! -28,-6 -16,-22! -10,-10! -6,-30 44,-48! 38,-10 30,2! 14,2! 22,12! 2,26"), Sand, 7)
            .Line(Line("-28,30 2,-6 32,-36"), 4, Sand.Deep);

    private static Pic Caterpillar()
    {
        var pic = new Pic();
        // Runs from the tail to the neck, so each segment overlaps the one behind it. The radius
        // grows from 13 to 17.5 and the tones alternate, ending in green, against which the lime
        // head stands out.
        foreach (var (index, (x, y)) in new[] { (36, 30), (16, 22), (-6, 28), (-22, 12) }.Index())
            pic.Add(Oval(x, y, 13 + index * 1.5f), index % 2 == 0 ? Lime : Palette.Green, 5)
                .Dab(Oval(x + 2, y - 6, 4), Sand.Base);
        // The feelers go before the head, which covers their lower ends at y -30.
        return pic.Add(Tube("-24,-30,2 -32,-46,5"), Amber, 2, 0, line: 4)
            .Add(Tube("-8,-30,2 2,-46,5"), Amber, 2, 0, line: 4)
            .Add(Oval(-18, -14, 24, 22), Lime, 6)
            .Line(Line("-26,-3 -19,0 -12,-3"), 3.5f)
            .Eye(-28, -16, 5)
            .Eye(-10, -16, 5);
    }

    /// <summary>
    /// The spots are joined into a single shape, so one On lays them all on the shell.
    /// </summary>
    private static Pic Egg() =>
        new Pic()
            .Add(Blob("0,-48 26,-28 37,12 24,41 0,48 -24,41 -37,12 -26,-28"), 0xD2F2B0, 10)
            .On(Oval(12, -20, 11).And(Oval(-20, 8, 12)).And(Oval(18, 24, 13)).And(Oval(-10, 38, 7)), Palette.Green, 3)
            .Gloss(-13, -27, 10, 5, -55);

    /// <summary>
    /// The eyes are dabbed on while the head is the latest shape; the shell then covers the head's
    /// lower part. The line between the wings runs past the shell at both ends, so it must come
    /// directly after it.
    /// </summary>
    private static Pic Ladybug() =>
        Legs(46, Soot)
            .Add(Oval(0, -30, 21, 17), Soot, 4)
            .Dab(Oval(-9, -36, 5).And(Oval(9, -36, 5)), Bits.White)
            .Add(Oval(0, 10, 36), Palette.Red, 8)
            .Line(Line("0,-30 0,50"), 4)
            .Dab(Oval(-17, -2, 8).And(Oval(17, -2, 8)).And(Oval(-15, 24, 7)).And(Oval(15, 24, 7)), Bits.Dark)
            .Gloss(-18, -14, 8, 3);

    private static Pic Flower()
    {
        var flower = new Pic();
        // Steps of 72 give five petals, at 0, 72, 144, 216 and 288. Turn goes round (0, 0), so an
        // oval 27 above it becomes a ring, and the line gets the same angle to stay on its own
        // petal.
        for (var turn = 0; turn < 360; turn += 72)
            flower
                .Add(Oval(0, -27, 19, 21).Turn(turn), 0xF0566E, 5)
                .Line(Line("0,-14 0,-30").Turn(turn), 4, Palette.Red.Shade);
        // Added last: its radius of 14 hides the petals' inner ends and the start of their lines.
        return flower.Add(Oval(0, 0, 14), Palette.Gold, 5);
    }

    private static Pic SandHeap() =>
        new Pic()
            .Add(Blob("-50,34! -26,6 -6,-28 8,-26 28,8 50,34! 0,44"), Sand, 12)
            .Dab(Oval(-16, 22, 4).And(Oval(2, 0, 4)).And(Oval(12, 26, 4)), Sand.Deep)
            .Add(Spark(32, -28, 17), Palette.Bone, 0, 0, line: 3);

    /// <summary>
    /// The stripes reach x ±30, past the body's ±27, and belong to it, so they are drawn before the
    /// head is added over its lower part.
    /// </summary>
    private static Pic Spider() =>
        Legs(50, Amber.Far)
            .Add(Oval(0, -16, 27, 29), Amber, 7)
            .Line(Line("-30,-30 0,-22 30,-30"), 7, Palette.Leather.Base)
            .Line(Line("-30,-14 0,-7 30,-14"), 7, Palette.Leather.Base)
            .Add(Oval(0, 20, 22, 19), Sand, 5)
            .Eye(-9, 20, 5.5f)
            .Eye(9, 20, 5.5f);

    private static Pic Leaf()
    {
        // The right half reaches 1 past the middle, to x -1, so it overlaps its mirror image and
        // And joins them without a slit.
        var half = Poly("-1,-52 13,-28 22,-32 19,-8 40,-24 40,-10 50,-4 30,16 34,28 -1,26", 2);
        return new Pic()
            .Add(Stroke("0,20 0,36 6,48", 7), Palette.Leather, 0, 0)
            .Add(half.And(half.Flip()), Amber, 6)
            .Line(Line("0,28 0,-30"), 4, Amber.Deep)
            .Line(Line("-28,-4! 0,20! 28,-4!"), 4, Amber.Deep);
    }

    private static Pic Bat()
    {
        // The wing's inner points, at x 10, end up behind the body, which is about 23 wide on
        // either side. Flip gives the left wing, so a change here alters both.
        var wing = Blob("10,-6! 30,-30! 50,-14 54,20! 42,10 33,24! 24,14 10,26!");
        return new Pic()
            .Add(wing, Soot.Far, 4)
            .Add(wing.Flip(), Soot.Far, 4)
            .Add(Blob("-19,-40! -7,-24! 7,-24! 19,-40! 23,-4 16,26 0,36 -16,26 -23,-4"), Soot, 6)
            .Dab(Oval(-9, -7, 6).And(Oval(9, -7, 6)), Sand.Base)
            .Dab(Poly("-10,6 -2,6 -6,17").And(Poly("10,6 2,6 6,17")), Bits.White);
    }

    /// <summary>
    /// From back to front: lower beak, skull, upper beak. The eye is dabbed on before the upper
    /// beak is added, because it belongs to the skull.
    /// </summary>
    private static Pic CrowSkull() =>
        new Pic()
            .Add(Blob("-4,-2! -30,26 -42,42! -8,32 18,18!"), Soot.Far, 3)
            .Add(Blob("-10,-18 6,-40 34,-38 48,-12 36,14 8,20"), 0xA49CC4, 8)
            .Dab(Oval(20, -12, 12, 14, 20), Bits.Dark)
            .Dab(Oval(17, -15, 4), Sand.Base)
            .Add(Blob("-6,-24! -34,-4 -52,32! -22,14 8,8! 2,-8"), Soot, 5)
            .Dab(Oval(-16, -4, 6, 3, -35), Bits.Dark);

    private static Pic Beetle()
    {
        // The root at (8, -24) lies within the head's oval, which is added later and hides it. The
        // shell in turn overlaps the head's lower edge.
        var pincer = Tube("8,-24,5 19,-38,5 8,-52,2");
        return Legs(44, Soot.Far)
            .Add(pincer, Soot, 2, 2, line: 4)
            .Add(pincer.Flip(), Soot, 2, 2, line: 4)
            .Add(Oval(0, -17, 19, 14), Soot.Far, 4)
            .Add(Blob("-26,-8! 26,-8! 28,24 0,48 -28,24"), 0x7068C8, 8)
            .Line(Line("0,-10 0,50"), 4)
            .Gloss(-14, 10, 4, 12, 0);
    }

    /// <summary>
    /// The bone band covers the narrow waist at y 22, where the outline comes in to x ±10, so the
    /// hairs look tied together.
    /// </summary>
    private static Pic Tuft() =>
        new Pic()
            .Add(
                Blob(
                    "-16,46! -10,22! -34,0 -44,-28! -22,-14! -18,-46! 0,-22! 18,-52! 22,-18! 46,-30! 34,2 10,22! 18,46! 0,38!"
                ),
                Soot,
                7
            )
            .Line(Line("-4,16 -12,-10"), 4, Soot.Light)
            .Line(Line("6,14 12,-14"), 4, Soot.Deep)
            .Add(Box(-15, 16, 30, 12, 5), Palette.Bone, 3, line: 4);

    /// <summary>
    /// Six legs to start an insect or spider with; the caller must add its body afterwards to hide
    /// the middle, where they meet.
    /// </summary>
    private static Pic Legs(float reach, Tone tone)
    {
        // Reach is the x of the middle foot, and the others fall short of it by 6 and 12: with 50
        // the feet are at (44, -28), (50, 16) and (38, 44). The callers' 44, 46 and 50 are whole,
        // so they print without a decimal mark into this comma-separated text.
        var legs = Stroke($"0,0 {reach - 12},-14 {reach - 6},-28", 5)
            .And(Stroke($"0,4 {reach - 10},6 {reach},16", 5))
            .And(Stroke($"0,8 {reach - 18},28 {reach - 12},44", 5));
        // Both sides are joined before they are drawn, so one outline runs round all the legs and
        // none crosses the middle.
        return new Pic().Add(legs.And(legs.Flip()), tone, 0, 0, line: 3.5f);
    }
}
