/*
 * Supplies the parts of a prize wheel as separate pictures: disc, rim, lit lamp, hub and pointer,
 * along with a crystal ball and the prizes. The disc has to be a picture of its own so that it can
 * turn while the rim and pointer stay still. The parts fit by their radii alone: the rim starts at
 * 466 and laps over the disc's edge at 474, and the hub's 88 hides where the spokes meet. A change
 * to one radius therefore has to be checked against the others.
 */
namespace Torvel.Art;

/// <summary>The wheels of fortune, around their hub. Only the disc turns, so it alone has no lit side.</summary>
internal static class Wheels
{
    private const float DiscRadius = 474;
    /// <summary>
    /// Midway between the rim's edges at 466 and 520, and also in the middle of its red groove from
    /// 478 to 508, which leaves 4 on each side of a bulb.
    /// </summary>
    private const float LampRadius = 493;
    private const int Lamps = 24;

    /// <summary>One sector for each tone, clockwise from the top.</summary>
    public static Pic Disc(params Tone[] tones)
    {
        var disc = new Pic();
        // Without tones this is infinite, but neither loop runs then and the disc comes back
        // empty.
        var sweep = 360f / tones.Length;
        foreach (var (i, tone) in tones.Index())
        {
            // Angles count from the right, so -90 is the top, and the half sweep centres the first
            // tone there. With eight tones it spans -112.5 to -67.5, and tone i has its middle i *
            // sweep clockwise from the top.
            var sector = Sector(0, 0, DiscRadius, -90 + (i - .5f) * sweep, sweep);
            var dark = Tone.Mix(tone.Base, tone.Shade, .6f);
            disc.Flat(sector, tone.Base)
                .Flat(sector.Without(Oval(0, 0, 438)), dark)
                .Flat(sector.Only(Oval(0, 0, 176)), Tone.Mix(tone.Base, tone.Shade, .3f))
                .Flat(sector.Only(Oval(0, 0, 128)), dark);
        }
        // Spokes need a loop of their own after all sectors, or the next sector would cover half
        // of each. A spoke is drawn upwards, so half a sweep more puts it on the border between
        // tone i and the next.
        for (var i = 0; i < tones.Length; i++)
        {
            var spoke = new Pic()
                .Add(Box(-5, -DiscRadius, 10, DiscRadius), Palette.Gold, 0, 0, line: 4)
                .Add(Oval(0, -446, 14), Palette.Gold, 0, 0);
            disc.Put(spoke, turn: (i + .5f) * sweep);
        }
        return disc;
    }

    /// <summary>The golden ring, with its lamps unlit.</summary>
    public static Pic Rim()
    {
        var rim = new Pic().Add(Ring(466, 520), Palette.Gold, 9, line: 7).Dab(Ring(478, 508), Palette.Red.Shade);
        for (var i = 0; i < Lamps; i++)
        {
            // Sine for x and negative cosine for y start at the top and go clockwise: lamp 0 is at
            // (0, -493) and lamp 6, a quarter round, at (493, 0).
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / Lamps);
            rim.Add(Oval(LampRadius * sin, -LampRadius * cos, 11), Palette.Orange, 3, 2, line: 3);
        }
        return rim;
    }

    /// <summary>
    /// Drawn about its own middle. The white disc has the same radius of 11 as a bulb in Rim, so it
    /// covers one exactly when put at that bulb's place.
    /// </summary>
    public static Pic Lamp() =>
        new Pic()
            .Glow(0, 0, 44, Palette.Gold.Light, Palette.Gold.Base.WithAlpha(130), Palette.Gold.Base.WithAlpha(0))
            .Flat(Oval(0, 0, 11), Bits.White);

    public static Pic Hub() =>
        new Pic()
            .Add(Oval(0, 0, 88), Palette.Gold, 12, line: 6)
            .Add(Oval(0, 0, 64), Palette.Violet.Far, 8, line: 4)
            .Put(Motifs.Horseshoe(Palette.Gold).Fitted(92, 4));

    /// <summary>Hangs from the origin and points down.</summary>
    public static Pic Pointer() =>
        new Pic()
            .Add(Blob("0,108! -38,32 -44,-8 0,-44 44,-8 38,32"), Palette.Red, 10, line: 6)
            .Add(Oval(0, 0, 18), Palette.Gold, 5, line: 4);

    /// <summary>A white crystal ball, to be tinted.</summary>
    public static Pic Orb() =>
        new Pic()
            .Add(Oval(0, 0, 90), 0xD5CCF7, 18)
            // mist
            .On(Blob("-84,22 -44,2 0,22 44,8 84,20 56,66 0,84 -56,66"), 0xAE9CEB)
            .On(Blob("-62,56 -24,42 18,54 62,48 36,76 -30,78"), 0x8F7BDB)
            .On(Blob("-6,-44 30,-60 66,-36 60,-14 34,-32"), 0xBDAFF1);

    /// <summary>The lights on the ball, which keep their white.</summary>
    public static Pic OrbShine() =>
        new Pic()
            .Glow(0, 0, 76, Bits.White.WithAlpha(150), Bits.White.WithAlpha(0))
            .Flat(Oval(-40, -48, 25, 13, -40), Bits.White)
            .Flat(Oval(-64, -14, 7), Bits.White)
            .Flat(Spark(48, 44, 17), Bits.White.WithAlpha(210));

    /// <summary>A medal with coins on it: they are multiplied.</summary>
    public static Pic Multiplier(Tone ground) =>
        new Pic()
            .Add(Fuzz(0, 0, 84, 14, 9), ground.Far, 5)
            .Add(Oval(0, 0, 68), ground, 9, line: 4)
            .Put(Items.Coin().Sized(1.15f), 0, -28)
            .Put(Items.Coin().Sized(1.15f), -26, 12, -14)
            .Put(Items.Coin().Sized(1.15f), 26, 14, 12);

    /// <summary>
    /// The back of the pouch comes first, then the coins, then its front, so that the coins seem to
    /// stick out of the opening.
    /// </summary>
    public static Pic CoinPrize() =>
        new Pic()
            .Add(Blob("-26,-30! -54,-62 0,-58 54,-62 26,-30!"), Palette.Chestnut.Far, 4)
            .Put(Items.Coin(), -22, -58, -16)
            .Put(Items.Coin(), 22, -62, 14)
            .Add(Blob("-28,-26! -52,-52! 0,-42 52,-52! 28,-26! 68,20 66,66 0,80 -66,66 -68,20"), Palette.Chestnut, 13)
            .Add(Box(-34, -31, 68, 15, 7), Palette.Red, 3, line: 4)
            .Put(Motifs.Horseshoe(Palette.Gold).Fitted(56, 3), 0, 20);

    public static Pic DiamondPrize() =>
        new Pic()
            .Put(Items.Diamond().Sized(1.2f), -44, -30, -24)
            .Put(Items.Diamond().Sized(1.2f), 44, -30, 24)
            .Put(Items.Diamond().Sized(2), 0, 12)
            .Flat(Spark(0, -64, 18), Bits.White);

    /// <summary>
    /// Inner must be smaller than outer, or nothing is left of the ring.
    /// </summary>
    private static SKPath Ring(float inner, float outer) => Oval(0, 0, outer).Without(Oval(0, 0, inner));
}
