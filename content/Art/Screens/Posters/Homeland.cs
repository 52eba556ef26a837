using static Torvel.Art.Poster;

namespace Torvel.Art;

/// <summary>The meadow where the road begins, laid out for the posters.</summary>
internal static class Homeland
{
    /// <summary>All that lies behind the road's far edge, which runs at the given height, and the road itself.</summary>
    public static Pic Landscape(this Pic pic, float roadY)
    {
        var meadow = new Meadow();
        var groundTop = roadY - 73;
        var nearTop = groundTop - 326;
        return pic.Put(Meadow.Horizon(), 0, nearTop - 360)
            .Put(meadow.Near(), 0, nearTop)
            .Put(meadow.Ground(), 0, groundTop);
    }

    /// <summary>The flowery grass in front of the road, from the given height down.</summary>
    public static Pic Foreground(this Pic pic, float y) =>
        pic.Put(
            new Pic()
                .Flat(Land.Ridge(-4, 14, 1), Meadow.Grass.Deep)
                .Flat(Land.Ridge(0, 14, 1), Meadow.Grass.Base)
                .Flat(Land.Ridge(130, 20, 3), Meadow.Grass.Calm.Shade)
                .Strew(15, (30, 50), 1.5f, Nature.Tuft(Meadow.Grass))
                .Strew(14, (70, Height - y), 1.6f, Nature.Tuft(Meadow.Grass))
                .Strew(6, (80, 180), 1, Meadow.Flowers),
            0,
            y
        );
}
