/*
 * Paints a night camp as separate layers: sky, starry moon, ground, glow and flame. Ground works
 * from far to near, so later shapes cover the feet of earlier ones, and takes its props from the
 * private helpers. It leaves the hearth unlit at (0, -200); Flame and Glow have origins of their
 * own and must be placed there to meet it.
 */
namespace Torvel.Art;

/// <summary>The riders' camp by night, behind the friends. (0, 0) is the middle of the screen's lower edge.</summary>
internal static class Camp
{
    public const float Height = 1640;
    /// <summary>
    /// Half of the 1280 wide screen and 20 to spare on either side. The ridges in Ground and the
    /// closing points in Hill spell out 660 themselves, so they must change with it.
    /// </summary>
    private const float HalfWidth = 660;
    private const uint Dusk = 0x3A2A63;

    /// <summary>It rises out of the section's backdrop.</summary>
    public static Pic Sky() =>
        new Pic().Fade(
            Box(-HalfWidth, -Height, 2 * HalfWidth, Height),
            new(0, -Height),
            new(0, -560),
            Land.Hue(0x3B2C70, 0),
            Land.Hue(0x3B2C70),
            Land.Hue(0x553A85),
            Land.Hue(0x8A5596)
        );

    /// <summary>With the stars around it; origin in its middle.</summary>
    public static Pic Moon()
    {
        var night = new Pic();
        var chance = new Chance(7);
        // Each star draws x, y and size in that order; a draw added or moved shifts the stars
        // after it.
        for (var star = 0; star < 46; star++)
            night.Put(
                Skies.Starlet(),
                chance.Between(-950, 290),
                chance.Between(-300, 420),
                size: chance.Between(.5f, 1.4f)
            );
        return night.Put(Skies.Moon(), size: .8f);
    }

    public static Pic Ground()
    {
        var ground = new Pic().Flat(Hill("-660,-600! -380,-660 -60,-590 300,-670 660,-620!"), Land.Hue(0x4F3A80));
        // Sizes grow from .45 near the middle to 1.3 at the edge. The next hill, with its ridge
        // between -510 and -550, covers the feet at -520.
        foreach (
            var (x, size) in new[]
            {
                (-610, 1.2f),
                (-510, .9f),
                (-420, .7f),
                (-120, .55f),
                (-50, .45f),
                (420, .75f),
                (510, 1f),
                (610, 1.3f),
            }
        )
            ground.Put(Fir(), x, -520, size: size);
        return ground
            .Flat(Hill("-660,-520! -300,-550 100,-510 400,-540 660,-515!"), Land.Hue(0x413070))
            .Flat(Hill("-660,-350! -300,-390 200,-380 660,-340!"), Land.Hue(0x352659))
            .Put(Tent().Hazed(Dusk, .35f), -370, -330)
            .Put(
                new Pic().Put(Horse.Chestnut.Whole(), SKMatrix.CreateScale(-1.45f, 1.45f), .7f).Hazed(Dusk, .4f),
                370,
                -320
            )
            .Put(Log().Hazed(Dusk, .3f), -250, -150, 12)
            .Put(Log().Hazed(Dusk, .3f), 250, -140, -12)
            .Put(Hearth(), 0, -200);
    }

    public static Pic Glow() => new Pic().Shine(0, 0, 430, 0xFF9A3D, 130);

    /// <summary>Origin at its foot.</summary>
    public static Pic Flame() => new Pic().Put(Icons.Fire().Sized(1.5f), 0, -80);

    /// <summary>
    /// The ridge must run from left to right: the closing points lead back from right to left, 10
    /// below the screen's edge.
    /// </summary>
    private static SKPath Hill(string ridge) => Blob($"{ridge} 660,10! -660,10!");

    private static Pic Fir() =>
        new Pic().Flat(
            Poly(
                "0,-250 42,-170 22,-170 62,-100 36,-100 80,-20 10,-20 10,10 -10,10 -10,-20 -80,-20 -36,-100 -62,-100 -22,-170 -42,-170",
                4
            ),
            Land.Hue(0x33265E)
        );

    private static Pic Tent() =>
        new Pic()
            // pennant
            .Add(Box(-4, -310, 8, 90, 3), Palette.Leather, 2)
            .Add(Poly("4,-308 70,-288 4,-268", 3), Palette.Red, 5)
            // canvas
            .Add(Blob("0,-240! 80,-110 190,0! -190,0! -80,-110"), Palette.Bone, 16)
            .On(Poly("0,-240 135,0 85,0").And(Poly("0,-240 -135,0 -85,0")), Palette.Red)
            .Add(Blob("0,-150! 22,-60 52,0! -52,0! -22,-60"), Palette.Night, 8);

    private static Pic Log() =>
        new Pic()
            .Add(Box(-80, -22, 160, 44, 18), Palette.Leather, 10)
            .Add(Oval(66, 0, 15, 21), Palette.Wood, 3, line: 4);

    private static Pic Hearth()
    {
        // Turns of 16 and 164 mirror each other, so the two cut ends show on opposite sides.
        var hearth = new Pic().Put(Log(), 0, -8, 16, .8f).Put(Log(), 0, -8, 164, .8f);
        // From back to front, so that nearer stones overlap farther ones.
        foreach (var (x, y) in new[] { (-98, 6), (98, 6), (-64, 26), (64, 26), (-22, 36), (22, 36) })
            hearth.Add(Oval(x, y, 23, 16), Palette.Rock, 6);
        return hearth;
    }
}
