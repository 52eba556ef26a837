namespace Torvel.Art;

/// <summary>Pieces of the interface, each with its middle at (0, 0) unless said otherwise. This part has the panels.</summary>
internal static partial class Ui
{
    /// <summary>Source of parchment windows: 114 by 119, inset 44.</summary>
    public static Pic Parchment()
    {
        var paper = Box(-52, -54, 104, 104, 18);
        var pic = new Pic()
            .Flat(Box(-56, -46, 112, 106, 20), Bits.Dark.WithAlpha(80))
            .Add(paper, Palette.Parchment, 6, 4)
            .Line(Box(-44, -46, 88, 88, 11), 3.5f, new(0xFFE0B878));
        foreach (var (across, down) in new[] { (1, 1), (-1, 1), (-1, -1), (1, -1) })
            pic.Add(
                Blob("-56,-58! -22,-58! -25,-44 -38,-40 -41,-27 -56,-24!")
                    .With(SKMatrix.CreateScale(across, down))
                    .Only(paper),
                Palette.Gold,
                4,
                3,
                line: 4
            );
        return pic;
    }

    /// <summary>Planks with a frame: the top bar and boards. Origin at the upper left.</summary>
    public static Pic Board(float width, float height)
    {
        var pic = new Pic()
            .Add(Box(0, 0, width, height, 8), Palette.Leather, 0, 0)
            .Dab(Box(0, 0, width, height - 12), Palette.Planks.Base);
        for (float y = 0, plank = 0; y < height - 12; y += 58, plank++)
        {
            pic.Dab(Box(0, y, width, 4), Palette.Planks.Light.WithAlpha(130))
                .Dab(Box(0, y + 53, width, 5), Palette.Planks.Deep);
            for (float x = 40 + plank * 97 % 190; x < width; x += 290)
                pic.Line(Line($"{x},{y + 22} {x + 40},{y + 19} {x + 90},{y + 23}"), 3.5f, Palette.Planks.Shade)
                    .Line(Line($"{x + 60},{y + 38} {x + 100},{y + 36} {x + 130},{y + 38}"), 3.5f, Palette.Planks.Shade);
        }
        return pic;
    }

    /// <summary>A dark recess, so that light texts read on wood. Origin at the upper left.</summary>
    public static Pic Recess(float width, float height, float radius = 22) =>
        new Pic()
            .Add(Box(5, 5, width - 10, height - 10, radius), Palette.Night, 0, 0, line: 4)
            .Dab(Box(0, 0, width, 15), Bits.Dark.WithAlpha(110))
            .Line(Box(8, 8, width - 16, height - 13, radius - 3), 3, Palette.Night.Light.WithAlpha(60));

    /// <summary>A caption's strip of parchment; red in the mega-boss's arena.</summary>
    public static Pic Scroll(float width, float height = 46, bool red = false) =>
        new Pic().Add(Box(-width / 2, -height / 2, width, height, height * .3f), ScrollTone(red), 5, 4);

    /// <summary>A tall scroll with swallow tails, for chapter names. The width is that of its middle.</summary>
    public static Pic Banner(float width, float height = 81, bool red = false)
    {
        var tone = ScrollTone(red);
        var tail = Poly(
                $"-49,{-height * .3f} 43,{-height * .3f} 24,{height * .14f} 43,{height * .6f} -49,{height * .6f}",
                4
            )
            .Move(width / 2, 0);
        return new Pic()
            .Add(tail, tone.Far, 5)
            .Add(tail.Flip(), tone.Far, 5)
            .Add(Box(-width / 2, -height / 2, width, height, 10), tone, 5, 4)
            .Line(Box(-width, -height / 2 + 10, width * 2, height - 21), 3.5f, tone.Shade);
    }

    /// <summary>Source of the objective's wooden plate: 80 by 56, inset 24.</summary>
    public static Pic Plate() =>
        new Pic().Add(Box(-35, -23, 70, 46, 12), 0xC98A4B, 5).Line(Line("-60,8 60,8"), 3, Palette.Planks.Shade);

    /// <summary>A frame with a clipped fill: boss health. It lies 5 lower than its middle, as the game sets the text in it.</summary>
    public static Pic Bar(float width, float height, float full, uint color)
    {
        float x = -width / 2 + 5,
            y = -height / 2 + 10;
        Tone tone = color;
        return new Pic()
            .Add(Box(x, y, width - 10, height - 10, height / 2 - 5), Palette.Night, 0, 0)
            .Dab(Box(x, y, (width - 10) * full, height), tone.Base)
            .Dab(Box(x, y, (width - 10) * full, height * .36f), tone.Light);
    }

    /// <summary>Health over a monster: plain rectangles, because the game stretches them.</summary>
    public static Pic Health(float width, float full) =>
        new Pic()
            .Flat(Box(-width / 2, -10, width, 20), Bits.Dark)
            .Flat(Box(-width / 2 + 4, -6, (width - 8) * full, 12), new SKColor(full > .35f ? 0xFF6FD63F : 0xFFFF5A4A));

    /// <summary>A speech bubble; origin near the tip of its tail.</summary>
    public static Pic Bubble(float width, float height) =>
        new Pic().Add(
            Box(-width * .4f, -height - 22, width, height, 22).And(Poly("-26,-30 14,-30 -22,4", 2)),
            0xFFFFFF,
            5,
            0
        );

    /// <summary>Backing of the section buttons, as wide as the screen.</summary>
    public static Pic Underlay()
    {
        const int width = 1280;
        const int height = 290;
        return new Pic()
            .Put(Board(width, height), -width / 2, -height / 2)
            .Flat(Box(-width / 2, -height / 2, width, 14), Palette.Gold.Shade)
            .Flat(Box(-width / 2, -height / 2, width, 8), Palette.Gold.Base)
            .Flat(Box(-width / 2, -height / 2 - 5, width, 5), Bits.Dark)
            .Flat(Box(-width / 2, -height / 2 + 14, width, 9), Bits.Dark.WithAlpha(90));
    }

    /// <summary>A row of the upgrades and dragons lists: 4 pixels wide, stretched over the screen, so nothing may change sideways.</summary>
    public static Pic Row(float height) =>
        new Pic()
            .Flat(Box(-2, -height / 2, 4, height), Palette.Night.Base)
            .Flat(Box(-2, -height / 2, 4, 4), Palette.Night.Light.WithAlpha(120))
            .Flat(Box(-2, height / 2 - height * .45f, 4, height * .45f), Palette.Night.Shade.WithAlpha(110))
            .Flat(Box(-2, height / 2 - 6, 4, 6), Bits.Dark);

    private static Tone ScrollTone(bool red) => red ? 0xC9403F : Palette.Parchment;
}
