/*
 * Draws the parts of an underground passage: a wall tile that can be repeated sideways, a post for
 * its left end and a store for its right. Tile paints from back to front, with wall, stones and
 * crystals first, then floor and roof, and cuts the result to TileSize. The floor's numbers, the
 * post and the store all count on a height of 143, so a change to TileSize must reach them too.
 */
namespace Torvel.Art;

/// <summary>The treasure horse's way under the road.</summary>
internal static class Cave
{
    /// <summary>The horse's feet stand 126 below the top.</summary>
    public static readonly SKSize TileSize = new(320, 143);

    private static readonly Tone Wall = new(new(0xFF6A4F86), new(0xFF4B3566), new(0xFF3C2853), Pic.InkColor);
    private static readonly Tone Soil = 0x8A6A52;

    /// <summary>A seamless tile, from its upper left corner.</summary>
    public static Pic Tile()
    {
        var (width, height) = (TileSize.Width, TileSize.Height);
        var cave = new Pic().Fade(
            Box(0, 0, width, height),
            new(0, 0),
            new(0, height),
            Wall.Shade,
            Wall.Base,
            Wall.Light
        );
        // Each stone is a dark oval with a smaller, lighter one moved up and to the left, which
        // leaves a shadow at the lower right. The stones span x 17.6 to 312.6, so none is cut at
        // the tile's edge, where its other half would be missing from the neighbour.
        foreach (var (x, y, size) in new[] { (40, 70, 16), (118, 52, 11), (196, 78, 20), (262, 56, 13), (300, 88, 9) })
            cave.Flat(Oval(x, y, size * 1.4f, size), Wall.Shade)
                .Flat(Oval(x - 2, y - 3, size * 1.2f, size * .75f), Wall.Base);

        // The roof's ends meet at the same height.
        var roof = Blob(
            "-20,-20! 340,-20! 340,22! 320,22 296,30 270,20 240,26 214,40 190,24 150,20 122,32 96,22 60,20 32,34 0,22 -20,22!"
        );
        // The crystals go in before the floor and roof and stand at x 84 and 232, far enough from
        // the edges for their glow to stay inside. The floor fills y 122 to 143, which puts the
        // horse's feet 4 below its upper edge.
        return cave.Put(Crystals(0x5FE0FF), 84)
            .Put(Crystals(0xF58FDE), 232)
            // floor
            .Flat(Box(0, 122, width, 21), Soil.Shade)
            .Flat(Box(0, 122, width, 7), Tone.Of(0xA98462).Base)
            // roof
            .Flat(roof.Move(0, 6), Bits.Dark)
            .Flat(roof, Soil.Base)
            .Flat(Box(0, 0, width, 12), Soil.Light)
            .Flat(Box(0, 0, width, 5), Bits.Dark.WithAlpha(60))
            .Cut(width, height);
    }

    /// <summary>The post at the left end; origin at its top.</summary>
    public static Pic Pole() =>
        new Pic()
            .Add(Box(-15, 0, 30, 143, 5), Palette.Planks, 7)
            .Line(Line("-16,40 16,46"), 4, Palette.Planks.Deep)
            .Line(Line("-16,96 16,90"), 4, Palette.Planks.Deep)
            .Add(Box(-24, -4, 48, 24, 6), Palette.Planks, 5);

    /// <summary>The store of treasures at the right end; origin at its top.</summary>
    public static Pic Hangar() =>
        new Pic()
            .Flat(Blob("-74,143! -74,60 -40,20 20,12 93,12! 93,143!"), Bits.Dark)
            .Add(Box(-88, 26, 26, 117, 5), Palette.Planks, 7)
            .Add(Blob("-96,44! -60,2 0,-8 88,-8! 88,14! 0,16 -46,28 -74,58!"), Palette.Planks, 6)
            .Put(Items.Treasure(), 22, 104, 0, .9f)
            .Put(Items.Coin(), -34, 118, 0, .7f)
            .Put(Items.Diamond(), 62, 70, 12, .6f);

    /// <summary>
    /// The heights here are already those of the tile, since Tile moves the picture only sideways:
    /// the stones' feet at y 120 end just above the floor at 122. The glow is laid first and stays
    /// behind them.
    /// </summary>
    private static Pic Crystals(Tone stone) =>
        new Pic()
            .Flat(Oval(4, 96, 26), stone.Base.WithAlpha(68), 8)
            .Flat(Poly("-12,120 -8,88 0,78 7,90 8,120", 2), stone.Base)
            .Flat(Poly("4,120 10,98 17,94 20,120", 2), stone.Shade)
            .Flat(Poly("-8,116 -6,90 0,80 -1,116", 1), stone.Light);
}
