/*
 * Draws one chest in three states from shared pieces. A state starts with the shut lid or
 * RaisedLid, adds its contents, and then calls Trunk, whose front must cover the lower edges of
 * lid and heap. Coins and Trunk are extensions that add to the Pic they are given and pass it on,
 * so they fit into the chain. The sparks of the full chest follow Trunk and stay on top.
 */
namespace Torvel.Art;

/// <summary>The great treasure chest. All three states fit in 280 by 280 around (0, 0) and stand on the same spot.</summary>
internal static class Chests
{
    /// <summary>
    /// Outline of the large parts, lids and trunk; straps and fittings are given thinner lines or
    /// the default.
    /// </summary>
    private const float Ink = 7;

    /// <summary>
    /// Closed uses this path three times, as the lid and to trim both straps to its curve, so it
    /// must not be altered in place.
    /// </summary>
    private static readonly SKPath Lid = Blob("-124,22! -122,-36 -92,-74 -50,-80! 50,-80! 92,-74 122,-36 124,22!");

    /// <summary>With its lid shut.</summary>
    public static Pic Closed() =>
        new Pic()
            .Add(Lid, Palette.Planks, 14, line: Ink)
            .Line(Line("-130,-46 130,-46"), 4, Palette.Planks.Deep)
            .Line(Line("-130,-14 130,-14"), 4, Palette.Planks.Deep)
            .Add(Box(-94, -90, 28, 112).Only(Lid), Palette.Gold, 5)
            .Add(Box(66, -90, 28, 112).Only(Lid), Palette.Gold, 5)
            .Trunk();

    /// <summary>Open, with a few coins in it.</summary>
    public static Pic Open() =>
        RaisedLid()
            .Add(Blob("-108,24! -80,-10 0,-40 80,-10 108,24!"), Palette.Gold, 10)
            .Coins((0, -38), (-40, -24), (42, -22), (-80, 2), (80, 4), (-40, 10), (40, 12), (0, 0))
            .Trunk();

    /// <summary>Open and heaped with gold and gems.</summary>
    public static Pic Full() =>
        RaisedLid()
            .Add(Blob("-112,24! -92,-30 -46,-64 0,-82 46,-64 92,-30 112,24!"), Palette.Gold, 10)
            .Coins((0, -70), (-42, -52), (46, -50), (-86, -6), (88, -4), (-26, 2), (30, 4))
            .Put(Items.Diamond(0xF0568E), -54, -16, -20)
            .Put(Items.Diamond(0x6FD63F), 56, -14, 18)
            .Put(Items.Diamond().Sized(1.25f), 0, -26)
            .Trunk()
            .Flat(Spark(-76, -66, 22), Bits.White)
            .Flat(Spark(70, -84, 16), Bits.White);

    private static Pic RaisedLid()
    {
        // Ends at y 22, below the trunk's upper edge, so no gap shows once Trunk is added. Taking
        // a band of 38 along the outline away from the lid leaves the leather lining, with a gold
        // rim of about 19.
        var lid = Blob("-112,22! -124,-70! -100,-120 -50,-130! 50,-130! 100,-120 124,-70! 112,22!");
        return new Pic()
            .Add(lid, Palette.Gold, 7, line: Ink)
            .Add(lid.Without(lid.Stroked(38)), Palette.Leather.Far, 0, 0, line: 4)
            .Line(Line("-130,-74 130,-74"), 4)
            .Line(Line("-130,-36 130,-36"), 4);
    }

    /// <summary>
    /// Places are painted in order, so the last coin lies in front. X also serves as the angle: a
    /// coin at x -42 is turned by -42, one at x 0 not at all. Without places the chest comes back
    /// unchanged.
    /// </summary>
    private static Pic Coins(this Pic chest, params (float X, float Y)[] places) =>
        places.Aggregate(chest, (heap, place) => heap.Put(Items.Coin().Sized(.9f), place.X, place.Y, place.X));

    /// <summary>
    /// The straps stand at the same x as those of the shut lid, so they run on. The rim follows
    /// them to hide the seam at y 20, and the lock goes over the rim.
    /// </summary>
    private static Pic Trunk(this Pic chest) =>
        chest
            .Add(Poly("-122,20 122,20 114,130 -114,130", 10), Palette.Planks, 12, line: Ink)
            .Line(Line("-130,66 130,66"), 4, Palette.Planks.Deep)
            .Line(Line("-130,98 130,98"), 4, Palette.Planks.Deep)
            .Add(Box(-94, 20, 28, 110), Palette.Gold, 5)
            .Dab(Oval(-80, 62, 5).And(Oval(-80, 106, 5)), Palette.Gold.Deep)
            .Add(Box(66, 20, 28, 110), Palette.Gold, 5)
            .Dab(Oval(80, 62, 5).And(Oval(80, 106, 5)), Palette.Gold.Deep)
            .Add(Box(-130, 14, 260, 24, 9), Palette.Gold, 6, cast: 5, line: 6)
            // lock
            .Add(Blob("-28,8! 28,8! 28,52 0,78! -28,52"), Palette.Gold, 7, cast: 4)
            .Dab(Oval(0, 34, 10).And(Poly("-4,36 4,36 7,58 -7,58", 2)), Bits.Dark);
}
