/*
 * Builds small pictures around the origin, a new one per call. Plain shapes go through Bit, which
 * gives them the Pale tones and an outline; others layer flat shapes, fades and glows from back to
 * front. White and grey take a tint, while Flame, Ice, Aura, Halo and the edge of Flake bring
 * colours of their own.
 */
namespace Torvel.Art;

/// <summary>The pictures of particles, about 64 across. All but fire and ice are white, for the game to tint.</summary>
internal static class Specks
{
    /// <summary>
    /// SKColor reads the number as ARGB, so the leading FF is needed: without it the colour would
    /// be fully transparent.
    /// </summary>
    private static readonly SKColor Rime = new(0xFF9BE3FF);
    private static readonly Tone Pale = new(Bits.White, new(0xFFF6F6F6), new(0xFFBDB8CC), new(0xFF8C86A0));

    public static Pic Dot() => new Pic().Flat(Oval(0, 0, 20), Bits.White, 1.5f);

    public static Pic Glint() =>
        new Pic()
            .Glow(0, 0, 24, Bits.White.WithAlpha(170), Bits.White.WithAlpha(0))
            .Flat(Star(0, 0, 4, 34, 9, 1), Bits.White);

    /// <summary>Flying right.</summary>
    public static Pic Streak() => new Pic().Flat(Blob("32,0 20,6 -32,0! 20,-6"), Bits.White);

    public static Pic Gust() => new Pic().Flat(Tube("-32,-4,1 -10,8,4 20,6,4 30,-6,3 16,-12,1"), Bits.White);

    public static Pic Puff() =>
        new Pic().Add(
            Oval(-14, 6, 18).And(Oval(14, 8, 17)).And(Oval(-4, -12, 19)).And(Oval(16, -8, 13)).And(Oval(0, 14, 15)),
            Pale.Calm,
            shade: 6,
            rim: 0,
            line: 0
        );

    /// <summary>
    /// The grey ring reaches 27 + 4.5 = 31.5 and the white one 25 + 3 = 28, so a grey edge of 3.5
    /// stays visible.
    /// </summary>
    public static Pic Bubble() =>
        new Pic()
            .Flat(Oval(0, 0, 27).Stroked(9), Pale.Deep)
            .Flat(Oval(0, 0, 26), Bits.White.WithAlpha(150))
            .Flat(Oval(0, 0, 25).Stroked(6), Bits.White)
            .Flat(Oval(-9, -10, 8, 5, -40), Bits.White);

    public static Pic Flake()
    {
        var arm = Stroke("0,0 0,-27", 6).And(Stroke("-8,-23! 0,-15! 8,-23!", 5));
        // The seed is the arm at 0 degrees and the steps add 60 to 300, which makes six. The arm
        // is both seed and source, so And and Turn must leave it unchanged.
        var flake = Enumerable.Range(1, 5).Aggregate(arm, (all, i) => all.And(arm.Turn(i * 60)));
        // The stroke of 4 lies under the white, which leaves an edge of 2.
        return new Pic().Flat(flake.Stroked(4), new SKColor(0xFF7FB4E8)).Flat(flake, Bits.White);
    }

    /// <summary>Flying right.</summary>
    public static Pic Drop() => Bit(Blob("28,0 20,14 2,14 -28,0! 2,-14 20,-14"));

    public static Pic Leaf() => Bit(Blob("-28,0! -6,-16 28,-2! 4,15")).Line(Line("-26,0 14,-1"), 4, Pale.Deep);

    public static Pic Shard() => Bit(Poly("0,-28 14,-6 4,28 -13,4", 2));

    public static Pic Crumb() => Bit(Poly("-24,16 4,-22 24,18", 5)).Dab(Oval(2, 4, 6), Pale.Shade);

    public static Pic FiveTips() => Bit(Star(0, 0, 5, 30, 15, 3));

    public static Pic Arrow() => Bit(Poly("0,-28 24,0 10,0 10,26 -10,26 -10,0 -24,0", 3));

    public static Pic Confetti() =>
        new Pic().Add(Blob("-26,-14! 0,-7 26,-12! 24,10! 0,15 -28,8!"), Pale, 4, 0, line: 0);

    /// <summary>A tongue of fire; a negative width leans the other way.</summary>
    public static Pic Flame(float width)
    {
        // The path is scaled, not the finished picture, so the stroke of 5 keeps its thickness
        // whatever the width.
        var tongue = Blob("0,40 -24,30 -29,4 -18,-20! -11,-8! -4,-28 10,-48! 14,-24 27,-2 25,28")
            .With(SKMatrix.CreateScale(width, 1));
        return new Pic()
            .Flat(tongue.Stroked(5), new SKColor(0xFFD8382E))
            .Fade(tongue, new(0, -40), new(0, 30), new SKColor(0xFFFF5A2E), new SKColor(0xFFFFA030))
            .Flat(Blob("0,35 -13,26 -12,8 3,-14! 8,4 14,22").With(SKMatrix.CreateScale(width, 1)), 0xFFFFE97A);
    }

    /// <summary>A clear crystal, 200 high.</summary>
    public static Pic Ice()
    {
        var crystal = Poly("-34,100 -50,-40 -4,-100 48,-50 36,100", 4);
        // The body fades to clear at the foot, and the outline fades too, between -60 and 90, so
        // the lower end has no hard edge.
        return new Pic()
            .Fade(crystal, new(0, -100), new(0, 100), Rime.WithAlpha(70), Rime.WithAlpha(60), Rime.WithAlpha(0))
            .Flat(Poly("-4,-100 -50,-40 -40,50 -12,-36"), Bits.White.WithAlpha(45))
            .Fade(crystal.Stroked(5), new(0, -60), new(0, 90), Bits.White, Bits.White.WithAlpha(0))
            .Flat(Spark(-4, -92, 16), Bits.White);
    }

    /// <summary>The front of the hero's blast. It is clear inside, since it grows far beyond the screen.</summary>
    public static Pic Aura()
    {
        var gold = Palette.Gold.Base;
        // With evenly spread stops, the seventeen colours keep the glow clear out to 11/16 of the
        // radius, 22 of 32. It peaks at 15/16, or 30, and is clear again at the rim.
        return new Pic().Glow(
            0,
            0,
            32,
            [
                .. Enumerable.Repeat(gold.WithAlpha(0), 12),
                gold.WithAlpha(25),
                gold.WithAlpha(70),
                gold.WithAlpha(150),
                Bits.White.WithAlpha(235),
                Bits.White.WithAlpha(0),
            ]
        );
    }

    /// <summary>A ring of light that points out what is within it, 300 across.</summary>
    public static Pic Halo()
    {
        var halo = new Pic()
            .Flat(Oval(0, 0, 132).Stroked(26), Palette.Gold.Base.WithAlpha(170), 9)
            .Flat(Oval(0, 0, 132).Stroked(8), Palette.Gold.Light);
        // The first turn spins a spark about its own centre and the second carries it round the
        // ring, so it ends upright: for 75, -75 and +75 cancel. Swapped, the pivot 0,-132 would no
        // longer be the spark's centre.
        foreach (var (turn, size) in new[] { (-40, 34), (75, 24), (150, 30), (235, 20) })
            halo.Flat(Spark(0, -132, size).Turn(-turn, 0, -132).Turn(turn), Bits.White);
        return halo;
    }

    private static Pic Bit(SKPath shape) => new Pic().Add(shape, Pale, shade: 6, rim: 0, line: 4);
}
