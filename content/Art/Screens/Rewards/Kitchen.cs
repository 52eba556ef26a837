/*
 * Builds the scenery for brewing as separate pictures: a wall tile, a window, a cabinet, and a pot
 * with its fire and ripples. Each method returns a new Pic drawn from constants, so they can be
 * called in any order. Pot and Ripple share the Brew tone, which keeps a ripple in the colour of
 * the liquid it lies on. Within a picture, later shapes cover earlier ones, and many edges rely on
 * that to hide where parts meet.
 */
namespace Torvel.Art;

/// <summary>The room in which potions are brewed.</summary>
internal static class Kitchen
{
    /// <summary>
    /// The distance after which the wall repeats: two bricks of 160 across and four courses of 80
    /// down. Wall's loops and steps are written for 320, so this can't change alone, and the number
    /// of courses must stay even for the shifted rows to alternate across the seam.
    /// </summary>
    public const float WallTile = 320;

    /// <summary>
    /// Cabinet derives its posts, boards and frame from the cell's size, with x and y of 0 falling
    /// on the middle of the four by four grid.
    /// </summary>
    private const float CellWidth = 226;
    private const float CellHeight = 168;

    private static readonly Tone Brick = 0x6E4A73;
    private static readonly Tone Brew = 0x45D6D6;

    /// <summary>Each group has a ground of its own, on which its ingredients still show when they are dimmed.</summary>
    private static readonly (Tone Ground, Tone Board)[] Shelves =
    [
        (0x3F6B52, Palette.Green),
        (0x74394E, Palette.Red),
        (0x7A5C38, Palette.Gold),
        (0x8C7CAB, 0x5A4A86),
    ];

    /// <summary>A seamless tile of bricks, from the upper left corner.</summary>
    public static Pic Wall()
    {
        // The mortar reaches 4 beyond the tile on each side, so that its own edge never falls on
        // the seam.
        var wall = new Pic().Flat(Box(-4, -4, WallTile + 8, WallTile + 8), Tone.Mix(Brick.Base, Brick.Shade, .75f));
        for (var course = 0; course < 4; course++)
        for (var place = -1; place < 2; place++)
        {
            // Odd courses shift by half a brick. In course 1, place 1 spans 243 to 397 and is cut
            // at 320, while place -1 spans -77 to 77 and supplies the rest at the next tile's left
            // edge. That is why places start at -1.
            var (x, y) = (160 * place + 80 * (course % 2) + 3, 80 * course + 3);
            // Wear runs from 0 to .1 in steps of .025. The remainder gives places -1 and 1 the
            // same value, since they are two halves of one brick across the seam: in course 1 both
            // get 5 % 5 = 0, while place 0 gets 3 * .025 = .075.
            var wear = (course * 3 + (place + 2) % 2 * 2) % 5 * .025f;
            // The lighter box is 5 taller at the top and ends level with the darker one, which
            // leaves a lit upper edge.
            wall.Flat(Box(x, y, 154, 74, 12), Tone.Mix(Brick.Base, Brick.Light, .16f + wear))
                .Flat(Box(x, y + 5, 154, 69, 12), Tone.Mix(Brick.Base, Brick.Light, wear));
        }
        return wall;
    }

    /// <summary>An arched window on the night, about its middle.</summary>
    public static Pic Window()
    {
        // A circle on a box, from y -138 to 135; the night's gradient uses the same two ends. The
        // hills are cut to this path, so they follow any change to it, but the frame, bars and
        // sill have numbers of their own.
        var pane = Oval(0, -40, 98).And(Box(-98, -40, 196, 175));
        var cream = Palette.Bone.Base;
        return new Pic()
            .Add(Oval(0, -40, 116).And(Box(-116, -40, 232, 180)), Palette.Planks, 6)
            .Add(pane, 0x34509E, 0, 0)
            .Fade(pane, new(0, -138), new(0, 135), new(0xFF232F73), new(0xFF5F86D6))
            // sky
            .Flat(Oval(44, -62, 40), cream.WithAlpha(70), blur: 12)
            .Flat(Oval(46, -62, 32).Without(Oval(31, -72, 28)), cream)
            .Flat(Spark(-46, -72, 14).And(Spark(-64, 38, 10)).And(Spark(58, 40, 9)), cream)
            .Flat(Oval(-24, -32, 4).And(Oval(-72, -26, 3)).And(Oval(-28, 52, 3)).And(Oval(26, 24, 3)), cream)
            // hills
            .Flat(Oval(56, 150, 90, 66).Only(pane), new(0xFF34478F))
            .Flat(Oval(-56, 156, 100, 66).Only(pane), new(0xFF222C66))
            // bars and sill
            .Add(Box(-6, -138, 12, 276).And(Box(-98, -6, 196, 12)), Palette.Planks, 2, 2, line: 4)
            .Add(Box(-132, 132, 264, 26, 9), Palette.Wood, 7);
    }

    /// <summary>Four shelves of four compartments, about its middle.</summary>
    public static Pic Cabinet()
    {
        const float Left = -2 * CellWidth;
        const float Top = -2 * CellHeight;
        var frame = Box(Left - 18, Top - 22, 4 * CellWidth + 36, 4 * CellHeight + 44, 22);
        var cabinet = new Pic()
            .Flat(frame.Move(4, 18), Pic.InkColor.WithAlpha(110), blur: 8)
            .Add(frame, Palette.Planks, 8);
        // The list sets the number of rows, but Top and the frame's height assume four, and the
        // posts assume four columns. A fifth group would run out of the frame unless those change
        // too.
        foreach (var (shelf, (ground, board)) in Shelves.Index())
        {
            var y = Top + shelf * CellHeight;
            cabinet
                .Add(Box(Left, y, 4 * CellWidth, CellHeight, 6), ground.Calm, 0, 0)
                .Dab(Box(Left, y, 4 * CellWidth, 22), Pic.InkColor.WithAlpha(70));
            // Only the three inner borders get a post. Each ends 10 above the cell's foot, behind
            // the board that is added next and covers from 22 to 2 above it.
            for (var post = 1; post < 4; post++)
                cabinet.Add(Box(Left + post * CellWidth - 5, y, 10, CellHeight - 10), Palette.Planks, 3, 2, line: 4);
            cabinet.Add(Box(Left - 4, y + CellHeight - 22, 4 * CellWidth + 8, 20, 8), board, 6);
        }
        return cabinet;
    }

    /// <summary>An iron pot, with the middle of its brew at (0, 0).</summary>
    public static Pic Pot()
    {
        var iron = Palette.Iron;
        // An outer oval less an inner one leaves a grip 20 thick. It is drawn for the left and
        // flipped for the right, and goes in before the belly, which covers its inner side.
        var handle = Oval(-268, 108, 42, 56).Without(Oval(-268, 108, 22, 36));
        var leg = Tube("-170,270,34 -206,340,22 -228,386,18");
        // Used twice: as the dark inside of the pot, and to cut the brew. The brew's oval starts
        // at y -36 and the mouth at -58, so a strip of iron shows behind the liquid.
        var mouth = Oval(0, 0, 228, 58);
        var pot = new Pic()
            .Flat(Oval(0, 398, 290, 24), Pic.InkColor.WithAlpha(110), blur: 6)
            .Add(leg, iron.Far, 8)
            .Add(leg.Flip(), iron.Far, 8)
            .Add(handle, iron.Far, 5)
            .Add(handle.Flip(), iron.Far, 5)
            // belly
            .Add(Blob("-228,20! 228,20! 272,130 246,250 140,326 0,342 -140,326 -246,250 -272,130"), iron, 26, 6)
            .Dab(Oval(0, 28, 262, 84), Pic.InkColor.WithAlpha(60))
            .Dab(Oval(0, 372, 250, 92), Palette.Orange.Base.WithAlpha(60))
            .Dab(Oval(-206, 160, 15, 46, -8), SKColors.White.WithAlpha(150))
            .Line(Line("-280,170 -150,226 0,240 150,226 280,170"), 24, iron.Shade);
        // Rivets on the iron band: these points follow the curve of the line drawn just before, so
        // the two must be moved together.
        foreach (var (x, y) in new[] { (-160, 223), (-82, 236), (0, 240), (82, 236), (160, 223) })
            pot.Add(Oval(x, y, 7), Palette.Steel, 2, 1, line: 3);
        return pot
        // rim and brew
        .Add(Oval(0, 0, 264, 84), 0x76819F, 10, 5)
            .Add(mouth, iron.Far, 0, 0)
            .Add(Oval(0, 20, 226, 56).Only(mouth), Brew, 0, 0, line: 4)
            .Dab(Oval(-10, 22, 170, 30), Brew.Light.WithAlpha(130))
            .Line(Line("-176,14 -150,2 -112,-6"), 5, SKColors.White.WithAlpha(150))
            .Line(Line("96,38 136,32 168,20"), 5, SKColors.White.WithAlpha(150));
    }

    /// <summary>The ring round something that swims.</summary>
    public static Pic Ripple() =>
        new Pic()
            .Flat(Oval(0, 0, 46, 14), Brew.Shade)
            .Flat(Oval(0, 0, 52, 17).Stroked(5), SKColors.White.WithAlpha(190));

    /// <summary>Three logs before their embers, about their middle.</summary>
    public static Pic Firewood() =>
        new Pic()
            .Add(
                Blob("-196,4! -176,-44! -140,-24! -104,-62! -62,-28! -6,-72! 44,-28! 96,-60! 132,-24! 174,-46! 196,4!"),
                Palette.Orange,
                0,
                0,
                line: 0
            )
            .Dab(Oval(0, 6, 176, 40), Palette.Gold.Base)
            .Put(Log(), -92, 4, 5)
            .Put(Log(), 92, 4, -5, size: -1)
            .Put(Log(), 0, 22, -1);

    /// <summary>The fire's light on the wall.</summary>
    public static Pic HearthGlow() =>
        new Pic().Glow(0, 0, 420, Palette.Orange.Base.WithAlpha(170), Palette.Orange.Base.WithAlpha(0));

    /// <summary>An arrow that turns back.</summary>
    public static Pic TakeBack() =>
        new Pic().Add(
            Stroke("-14,-18 18,-18 40,8 18,34 -18,34", 19).And(Poly("-48,-18 -10,-48 -10,12", 3)),
            Palette.Bone,
            4
        );

    /// <summary>
    /// The cut end is on the left only, at x -106. Firewood places its right log with size -1,
    /// which brings that end to the outer side there too.
    /// </summary>
    private static Pic Log() =>
        new Pic()
            .Add(Box(-116, -18, 232, 36, 16), Palette.Leather, 8)
            .Line(Line("-60,-4 0,-6 50,-3"), 4, Palette.Leather.Deep)
            .Add(Oval(-106, 0, 14, 18), Palette.Wood, 3, line: 4);
}
