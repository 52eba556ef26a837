namespace Torvel.Art;

/// <summary>Flares, glows and streaks: light without ink, around (0, 0).</summary>
internal static class Lights
{
    private static readonly SKColor Clear = Bits.White.WithAlpha(0);
    private static readonly SKColor Warm = new(0xFFFFE88A);
    private static readonly SKColor Electric = new(0xFF6FD8FF);

    /// <summary>A white glow, 128 across.</summary>
    public static Pic Glow() => new Pic().Glow(0, 0, 64, Bits.White, Bits.White.WithAlpha(110), Clear);

    /// <summary>A soft white ring, 128 across.</summary>
    public static Pic Ring() =>
        new Pic().Glow(
            0,
            0,
            64,
            Clear,
            Clear,
            Clear,
            Clear,
            Bits.White.WithAlpha(25),
            Bits.White.WithAlpha(80),
            Bits.White,
            Clear
        );

    /// <summary>A warm star with a white heart.</summary>
    public static Pic Twinkle(float radius) =>
        new Pic()
            .Glow(0, 0, radius * .8f, Warm, Warm.WithAlpha(110), Warm.WithAlpha(0))
            .Flat(Spark(0, 0, radius * .62f).Turn(45), Warm, 1)
            .Flat(Star(0, 0, 4, radius, radius * .14f), Bits.White, 1);

    /// <summary>The slanted streak that crosses a button.</summary>
    public static Pic Shine() => new Pic().Flat(Poly("4,-116 34,-116 -14,116 -44,116"), Bits.White.WithAlpha(150), 3);

    /// <summary>A length of lightning, 32 by 128, that joins itself at top and bottom.</summary>
    public static Pic Bolt()
    {
        var way = Line("7,-76! -7,-52! 6,-34! -3,-24! 8,-4! -8,14! 4,28! -6,38! 7,52! -7,76!");
        return new Pic().Flat(way.Stroked(12), Electric, 1.5f).Flat(way.Stroked(6), Bits.White);
    }

    /// <summary>The flash where lightning strikes.</summary>
    public static Pic Strike(int tips, float turn) =>
        new Pic()
            .Glow(0, 0, 50, Electric, Electric.WithAlpha(120), Electric.WithAlpha(0))
            .Flat(Star(0, 0, tips, 48, 17).Turn(turn), Electric)
            .Flat(Star(0, 0, tips, 36, 12).Turn(turn), Bits.White);
}
