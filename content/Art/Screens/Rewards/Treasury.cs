namespace Torvel.Art;

/// <summary>The furniture of the chest section, and riches.</summary>
internal static class Treasury
{
    /// <summary>A board on two brackets, with coins stacked at its ends; origin in the middle of its top edge.</summary>
    public static Pic Shelf() =>
        new Pic()
            .Add(Poly("-440,30 -380,30 -392,76 -428,76", 8), Palette.Planks.Far, 4)
            .Add(Poly("380,30 440,30 428,76 392,76", 8), Palette.Planks.Far, 4)
            .Add(Box(-540, -6, 1080, 46, 12), Palette.Planks, 10)
            .Line(Line("-500,14 -380,12 -300,16"), 3, Palette.Planks.Deep)
            .Line(Line("-90,18 20,14 110,17"), 3, Palette.Planks.Deep)
            .Line(Line("330,13 420,17 505,14"), 3, Palette.Planks.Deep)
            .Put(Stack(5), -420)
            .Put(Stack(3), -478)
            .Put(Stack(6), 478)
            .Put(Stack(3), 420);

    /// <summary>A tile of the horse's cave, enlarged, with ink along top and bottom; origin at its upper left.</summary>
    public static Pic Gallery(float size)
    {
        var (width, height) = (Cave.TileSize.Width * size, Cave.TileSize.Height * size);
        return new Pic()
            .Put(Cave.Tile(), size: size)
            .Flat(Box(0, 0, width, 6), Pic.InkColor)
            .Flat(Box(0, height - 8, width, 8), Pic.InkColor);
    }

    private static Pic Stack(int coins)
    {
        var stack = new Pic();
        for (var level = 0; level < coins; level++)
        {
            var (x, y) = (level % 3 * 3 - 3, -26 - level * 15);
            stack
                .Add(Oval(x, y + 12, 32, 11).And(Box(x - 32, y, 64, 12)), Palette.Gold.Far, 0, line: 4)
                .Add(Oval(x, y, 32, 11), Palette.Gold, 0, line: 4);
        }
        return stack;
    }
}
