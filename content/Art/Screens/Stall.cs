/*
 * Draws the set of a shop scene: square tiles for the wall and the counter's front, a strip for
 * the counter's top, and loose props. Each method builds a new Pic, and nothing is shared but the
 * sizes and two tones. The tiles are laid out from (0, 0) and end in a Cut to their exact size,
 * while the props are drawn about the origin or standing on it. Later calls in a chain cover
 * earlier ones, so their order is part of the drawing.
 */
namespace Torvel.Art;

/// <summary>The armourer's stall. Its tiles begin at their upper left corner.</summary>
internal static class Stall
{
    /// <summary>
    /// The stones in Wall and the grain in Front are placed by plain numbers that fit 160, so a new
    /// size means redrawing both.
    /// </summary>
    public const float TileSize = 160;
    /// <summary>
    /// The counter itself takes 54 of this; the 18 left below it show the shadow.
    /// </summary>
    public const float CounterHeight = 72;

    private static readonly Tone Stone = 0x6E4C6C;
    private static readonly Tone Oak = 0x9C5F38;

    /// <summary>Two courses of stones.</summary>
    public static Pic Wall()
    {
        var wall = new Pic().Flat(Box(0, 0, TileSize, TileSize), Stone.Shade);
        // A stone is 154 wide and inset 3, which leaves joints of 6. The lower course is shifted
        // by half a tile: its stones span -77 to 77 and 83 to 237, so the half cut off at the
        // right edge goes on at the left of the next tile.
        foreach (var (x, y) in new[] { (0, 0), (-80, 80), (80, 80) })
            wall.Flat(Box(x + 3, y + 3, 154, 74, 12), Stone.Calm.Light)
                .Flat(Box(x + 3, y + 8, 154, 69, 12), y == 0 ? Stone.Base : Stone.Calm.Shade);
        return wall.Cut(TileSize, TileSize);
    }

    /// <summary>One upright plank of the counter's front.</summary>
    public static Pic Front() =>
        new Pic()
            .Flat(Box(0, 0, TileSize, TileSize), Oak.Base)
            .Flat(Box(0, 0, 5, TileSize), Oak.Light.WithAlpha(140))
            .Flat(Box(TileSize - 6, 0, 6, TileSize), Oak.Deep)
            .Flat(Stroke("44,14 40,50 45,88", 3.5f), Oak.Calm.Shade)
            .Flat(Stroke("108,70 112,108 107,146", 3.5f), Oak.Calm.Shade)
            .Cut(TileSize, TileSize);

    /// <summary>The counter's top, with the shadow it casts.</summary>
    public static Pic Counter() =>
        new Pic()
            .Flat(Box(0, 0, TileSize, CounterHeight), Pic.InkColor.WithAlpha(70))
            .Flat(Box(0, 0, TileSize, 54), Pic.InkColor)
            .Flat(Box(0, 5, TileSize, 44), Palette.Wood.Base)
            .Flat(Box(0, 5, TileSize, 8), Palette.Wood.Light)
            .Flat(Box(0, 38, TileSize, 11), Palette.Wood.Shade)
            .Cut(TileSize, CounterHeight);

    /// <summary>A shield on two crossed swords, to hang on the wall.</summary>
    public static Pic Trophy()
    {
        // Upright and centred, from the tip at -150 to the pommel's foot at 150, so both turned
        // copies cross at the origin. The guard follows blade and grip because it hides where they
        // meet.
        var sword = new Pic()
            .Add(Poly("0,-150 15,-126 15,86 -15,86 -15,-126", 3), Palette.Steel.Far, shade: 7)
            .Add(Box(-8, 92, 16, 42, 5), Palette.Leather.Far, shade: 3)
            .Add(Box(-34, 82, 68, 16, 8), Palette.Gold.Far, shade: 3)
            .Add(Oval(0, 138, 12), Palette.Gold.Far, shade: 3);
        // The swords go first, so the shield covers their crossing. The red field is 14 narrower
        // on either side than the steel, which leaves the rim.
        return new Pic()
            .Put(sword, turn: 42)
            .Put(sword, turn: -42)
            .Add(Blob("0,-74! 64,-56! 58,24 0,82! -58,24 -64,-56!"), Palette.Steel.Far, shade: 6)
            .Add(Blob("0,-58! 50,-44! 45,18 0,63! -45,18 -50,-44!"), Palette.Red.Far, shade: 9, line: 3)
            .Put(Motifs.Horseshoe(Palette.Gold).Fitted(58, 4), 0, -4);
    }

    /// <summary>An anvil with its hammer, on a stump whose foot is at the origin.</summary>
    public static Pic Anvil() =>
        new Pic()
            // stump
            .Add(Poly("-82,-62 82,-62 96,4 -96,4", 6), Palette.Chestnut, shade: 10)
            .On(Box(-100, -38, 200, 16), Palette.Iron, shade: 3)
            // anvil
            .Add(
                Blob("-66,-60! -62,-78! -30,-88 -32,-110 -70,-120! 78,-120! 40,-108 38,-88 68,-78! 72,-60!"),
                Palette.Iron,
                shade: 8
            )
            .Add(Blob("-146,-152! 112,-152! 112,-118! -56,-114! -110,-126"), Palette.Rock, shade: 9)
            // hammer
            .Add(Stroke("0,-186 128,-164", 16), Palette.Wood, shade: 4)
            .Add(Box(-34, -220, 50, 66, 9).Turn(9, -9, -187), Palette.Steel, shade: 8)
            .On(Box(-44, -198, 70, 22).Turn(9, -9, -187), Palette.Gold, shade: 3);

    /// <summary>A tasselled cushion that lies on the origin.</summary>
    public static Pic Cushion() =>
        new Pic()
            .Add(Blob("-92,-40! 0,-44 92,-40! 84,-14 94,14! 0,18 -94,14! -84,-14"), Palette.Red, shade: 12)
            .Dab(Oval(0, -24, 44, 8), Palette.Red.Shade)
            .Add(Oval(-94, -40, 10), Palette.Gold, shade: 3)
            .Add(Oval(94, -40, 10), Palette.Gold, shade: 3)
            .Add(Oval(-96, 14, 11), Palette.Gold, shade: 3)
            .Add(Oval(96, 14, 11), Palette.Gold, shade: 3);
}
