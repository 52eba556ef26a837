namespace Torvel.Art;

/// <summary>What lies behind texts and icons: windows, boards, rows and bars. The middle is (0, 0) unless said otherwise.</summary>
internal static class Panels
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

    private const int PlankHeight = 58;

    /// <summary>A dark window in a parchment frame with golden corners: 200 square, inset 72.</summary>
    public static Pic Window()
    {
        var paper = Box(-94, -94, 188, 188, 26);
        var window = new Pic()
            .Add(paper, Palette.Parchment with { Light = Palette.Parchment.Base }, 5, 0, line: 6)
            .Flat(Box(-74, -74, 148, 148, 16), Bits.Dark)
            .Flat(Box(-69, -69, 138, 138, 12), Palette.Night.Shade)
            .Flat(Box(-66, -58, 132, 124, 10), Tone.Of(0x4D2F62).Base);
        var corner = Blob("-100,-100! -40,-100! -43,-76 -64,-64 -76,-43 -100,-40!").Only(paper);
        for (var quarter = 0; quarter < 4; quarter++)
            window
                .Add(corner.Turn(quarter * 90), Palette.Gold, 5)
                .Flat(Oval(-77, -77, 5).Turn(quarter * 90), Palette.Gold.Deep);
        return window;
    }

    /// <summary>A raised panel with a thin line round its edge.</summary>
    public static Pic Card(float width, float height, Tone face, SKColor edge) =>
        new Pic()
            .Flat(Box(-width / 2, -height / 2, width, height, 28), Bits.Dark)
            .Flat(Box(-width / 2 + 5, -height / 2 + 5, width - 10, height - 10, 23), edge)
            .Fade(
                Box(-width / 2 + 10, -height / 2 + 10, width - 20, height - 20, 18),
                new(0, -height / 2),
                new(0, height / 2),
                Tone.Mix(face.Base, face.Light, .14f),
                Tone.Mix(face.Base, face.Shade, .4f)
            );

    /// <summary>Planks from the upper left corner. Four of them, 640 long, make a seamless tile.</summary>
    public static Pic Planks(float width, float height)
    {
        var wood = Palette.Planks;
        var board = new Pic().Flat(Box(0, 0, width, height), wood.Base);
        for (var plank = 0; plank * PlankHeight < height; plank++)
        {
            var y = plank * PlankHeight;
            board
                .Flat(Box(0, y, width, PlankHeight), wood.Shade.WithAlpha((byte)(plank % 2 * 30)))
                .Flat(Box(0, y, width, 4), wood.Light.WithAlpha(130))
                .Flat(Box(0, y + PlankHeight - 5, width, 5), wood.Deep.WithAlpha(200));
            for (var x = 20 + plank * 97 % 160; x < width; x += 320)
                board
                    .Flat(Stroke("0,22 40,19 90,23", 3.5f).Move(x, y), wood.Shade)
                    .Flat(Stroke("60,38 100,36 130,38", 3.5f).Move(x, y), wood.Shade);
        }
        return board.Cut(width, height);
    }

    /// <summary>A golden rail from the upper left corner.</summary>
    public static Pic Rail(float width, float height) =>
        new Pic()
            .Flat(Box(0, 0, width, height), Bits.Dark)
            .Flat(Box(0, 4, width, height - 8), Palette.Gold.Base)
            .Flat(Box(0, 4, width, 4), Palette.Gold.Light);

    /// <summary>A rail with a red and white fringe, 44 high, from the upper left corner. It repeats every 160.</summary>
    public static Pic Awning(float width)
    {
        var awning = new Pic();
        for (var flap = -1; flap * 80 <= width; flap++)
            awning.Add(
                Blob("0,14! 80,14! 72,30 40,38 8,30").Move(flap * 80, 0),
                flap % 2 == 0 ? 0xC9403F : Palette.Parchment,
                4,
                0,
                line: 4
            );
        return awning.Put(Rail(width, 18));
    }

    /// <summary>The board and awning at the top of a section, from the upper left corner.</summary>
    public static Pic Header() => Planks(1280, 176).Put(Awning(1280), 0, 168);

    /// <summary>The board behind the section buttons, from the upper left corner.</summary>
    public static Pic Footer() =>
        Planks(1280, 296).Flat(Box(0, 18, 1280, 9), Bits.Dark.WithAlpha(80)).Put(Rail(1280, 20));

    /// <summary>Quilted cloth with horseshoes: a seamless tile of 320, from the upper left corner.</summary>
    public static Pic Quilt(Tone cloth)
    {
        var quilt = new Pic().Flat(Box(0, 0, 320, 320), cloth.Base);
        var patch = Poly("0,-160 160,0 0,160 -160,0");
        var shoe = Motifs.Shoe().With(SKMatrix.CreateScale(.7f, .7f));
        quilt.Flat(patch.Move(160, 160), cloth.Shade.WithAlpha(70));
        foreach (var (x, y) in new[] { (0, 0), (320, 0), (0, 320), (320, 320) })
            quilt
                .Flat(patch.Move(x, y).Stroked(5), Tone.Mix(cloth.Base, cloth.Shade, .7f))
                .Flat(Spark(x, y, 22), cloth.Light.WithAlpha(26));
        return quilt.Flat(shoe.Move(160, 160), cloth.Light.WithAlpha(30));
    }

    /// <summary>The dark slot of a currency, 84 high.</summary>
    public static Pic Pad(float width) =>
        new Pic()
            .Add(Box(-width / 2 + 5, -37, width - 10, 74, 37), Palette.Gold, 4, 3)
            .Flat(Box(-width / 2 + 12, -30, width - 24, 60, 30), Bits.Dark)
            .Flat(Box(-width / 2 + 15, -22, width - 30, 49, 25), Palette.Night.Base);

    /// <summary>A list row in which nothing changes sideways; its foot is a little darker.</summary>
    public static Pic Row(float height, Tone tone, float foot, SKColor? edge = null)
    {
        var top = -height / 2;
        var row = new Pic()
            .Fade(
                Box(-12, top, 24, height),
                new(0, top),
                new(0, -top),
                Tone.Mix(tone.Base, tone.Light, .08f),
                tone.Base
            )
            .Flat(Box(-12, -top - foot, 24, foot), tone.Shade.WithAlpha(120))
            .Flat(Box(-12, top, 24, 4), edge ?? tone.Light.WithAlpha(120))
            .Flat(Box(-12, -top - 6, 24, 6), Bits.Dark);
        return edge is { } color ? row.Flat(Box(-12, -top - 10, 24, 4), color) : row;
    }

    /// <summary>The golden ring behind an icon, 140 across.</summary>
    public static Pic Socket(Tone ground) =>
        new Pic()
            .Add(Oval(0, 0, 64), Palette.Gold, 4, 3)
            .Flat(Oval(0, 0, 58), Bits.Dark)
            .Glow(0, 0, 55, Tone.Mix(ground.Base, ground.Light, .35f), ground.Base, ground.Shade);

    /// <summary>The empty trough of a bar, 46 high.</summary>
    public static Pic Trough(float width) =>
        new Pic()
            .Flat(Box(-width / 2, -23, width, 46, 22), Bits.Dark)
            .Flat(Box(-width / 2 + 6, -13, width - 12, 30, 15), Palette.Night.Base);

    /// <summary>What fills a trough, 34 high.</summary>
    public static Pic Filling(float width, Tone tone) =>
        new Pic()
            .Fade(Box(-width / 2, -17, width, 34, 16), new(0, -17), new(0, 17), tone.Base, tone.Base, tone.Shade)
            .Flat(Box(-width / 2 + 10, -13, width - 20, 7, 3.5f), tone.Light);

    /// <summary>A pale tab for tinting. Only its thin foot reaches under its neighbours.</summary>
    public static Pic Toggle(float width, float body, float height) =>
        new Pic()
            .Flat(Box(-width / 2, height / 2 - 5, width, 5), Bits.Dark)
            .Add(Box(-body / 2 + 5, -height / 2 + 5, body - 10, height + 40, 28), 0xF5B678, 8, 5);

    /// <summary>A white bubble whose tail ends at (0, 0).</summary>
    public static Pic Bubble(SKRect body, float radius, string tail) =>
        new Pic().Add(Box(body.Left, body.Top, body.Width, body.Height, radius).And(Poly(tail, 2)), 0xFFFFFF, 5, 0);

    private static Tone ScrollTone(bool red) => red ? 0xC9403F : Palette.Parchment;
}
