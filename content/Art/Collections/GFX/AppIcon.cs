/*
 * Composes the icon from three small drawings whose own origins Draw places on a common centre.
 * Since the set uses WholeTextures, the result becomes a file of its own instead of being packed.
 */
namespace Torvel.Art;

/// <summary>The window's icon: a sword before a sunburst, on a tile with a golden rim.</summary>
internal sealed class AppIcon() : PictureSet(WholeTextures)
{
    /// <summary>
    /// Size keeps the square from -128 to 128 even where it is unpainted, so the tile's box, from
    /// -118 to 118, has 10 to spare on each side for its outline.
    /// </summary>
    protected override void Define() => Add("icon", Draw).Size(256, 256);

    private static Pic Draw() =>
        Tile().Put(Sword(), -38, 38, 45, 1.02f).Put(Sparkle(22), -56, -54).Put(Sparkle(15), 62, 52);

    private static Pic Tile()
    {
        var tile = new Pic()
            .Add(Box(-118, -118, 236, 236, 52), Palette.Gold, 7, 5, line: 7)
            .Add(Box(-101, -101, 202, 202, 37), Palette.Blue, 0, 0);
        // Ten rays 36 degrees apart, from 9 to 333, close the circle evenly.
        for (var ray = 0; ray < 10; ray++)
            tile.Dab(Poly("0,0 -26,-160 26,-160").Turn(ray * 36 + 9), Palette.Blue.Light.WithAlpha(70));
        return tile.Glow(0, 0, 98, Palette.Teal.Light.WithAlpha(220), Palette.Teal.Light.WithAlpha(0));
    }

    /// <summary>
    /// Drawn upright around the guard, with the tip near y -174; Draw tilts it by 45 degrees.
    /// </summary>
    private static Pic Sword() =>
        new Pic()
            // blade
            .Add(Poly("-21,-10 -27,-136 0,-174 27,-136 21,-10", 3), 0xE8F0FA, 0, 4, line: 7)
            .Dab(Box(0, -180, 40, 180), Palette.Steel.Base)
            .Dab(Poly("-30,-78 30,-112 30,-94 -30,-60"), Bits.White.WithAlpha(190))
            // grip
            .Add(Box(-10, 0, 20, 44, 6), Palette.Red, 6, line: 7)
            .Add(Oval(0, 50, 15), Palette.Gold, 6, line: 7)
            // guard
            .Add(Tube("-46,-18,12 -24,-6,10 0,-4,11 24,-6,10 46,-18,12"), Palette.Gold, 7, line: 7)
            .Add(Oval(0, -6, 13), Palette.Red, 5)
            .Gloss(-4, -10, 4, 3);

    private static Pic Sparkle(float radius) => new Pic().Flat(Star(0, 0, 4, radius, radius * .3f, 2), Bits.White);
}
