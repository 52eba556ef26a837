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

    private static Tone ScrollTone(bool red) => red ? 0xC9403F : Palette.Parchment;
}
