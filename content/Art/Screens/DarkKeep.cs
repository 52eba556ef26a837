/*
 * Paints a fortress by night as two separate pictures, the backdrop from Sky and the building from
 * Draw, both about (0, 0) with y pointing down. Draw stacks its pieces from far to near, so each
 * covers what was put before it. They meet along the ground line Foot, and the walls go through
 * Stone for one dark fill and a thin lit edge.
 */
using static Torvel.Art.Land;

namespace Torvel.Art;

/// <summary>
/// The fortress's keep by night, as large as the screen, whose middle is (0, 0). The title lies there, between its eyes
/// and its jaws.
/// </summary>
internal static class DarkKeep
{
    public static readonly SKSize SkySize = new(Width, 2272);

    /// <summary>
    /// Keep, bulwark, gate and causeway follow this ground line; the towers, the bulwark's stones
    /// and the gate's upper points have fixed heights and must be adjusted along with it.
    /// </summary>
    private const float Foot = 470;
    private const uint Night = 0x120919;
    private const uint Blood = 0xB01E32;
    private const uint Ember = 0xF0481E;
    private const uint Heat = 0xFFC04A;
    /// <summary>
    /// The red first step serves only the edge line in Stone, which replaces it with the base for
    /// the fill.
    /// </summary>
    private static readonly Tone Wall = new(Hue(0x8A2436), Hue(0x24142F), Hue(0x180C22), Hue(Night));

    /// <summary>The glow behind the keep, and its smoke.</summary>
    public static Pic Sky() =>
        new Pic()
            .Flat(Box(-Width, -SkySize.Height, 2 * Width, 2 * SkySize.Height), Hue(Night))
            .Glow(0, -130, 1060, Hue(0xD02C30), Hue(0x8E1830), Hue(0x3A1028), Hue(Night))
            .Flat(Oval(-430, -640, 360, 54, 6).And(Oval(470, -500, 320, 44, -8)), Hue(Night, 120), blur: 22)
            .Flat(Oval(190, -820, 520, 70, -3), Hue(Night, 130), blur: 28)
            .Flat(Box(-Width, Foot, 2 * Width, SkySize.Height), Hue(Night));

    public static Pic Draw()
    {
        var keep = new Pic();
        // Wing draws the right half only; size -1 supplies the left. Face and bulwark come later
        // to cover its inner side and feet.
        foreach (var side in (int[])[-1, 1])
            keep.Put(Wing(), size: side);
        return keep.Put(Face()).Put(Bulwark()).Put(Causeway()).Put(Jaws()).Put(Sparks());
    }

    /// <summary>The towers and horn of the right half.</summary>
    private static Pic Wing() =>
        new Pic()
            .Put(Tower(), 490, -130)
            .Put(Tower(), 300, -230)
            .Stone(Tube("96,-290,58 196,-390,40 206,-500,22 150,-610,3"));

    /// <summary>Its battlements are at (0, 0), and its foot is hidden behind the bulwark.</summary>
    private static Pic Tower() =>
        new Pic()
            .Stone(Poly("-68,600 -68,50 -100,0 -104,-70 -62,-30 0,-230 62,-30 104,-70 100,0 68,50 68,600", 4))
            .Shine(0, 62, 70, Ember, 110)
            .Flat(Poly("0,20 13,44 13,100 -13,100 -13,44", 3), Hue(Ember));

    private static Pic Face()
    {
        // The gradient below runs from -244 to -150, this eye's highest and lowest points, so
        // change them together.
        var eye = Poly("26,-168 136,-244 128,-176 84,-150", 5);
        var eyes = eye.And(eye.Flip());
        return new Pic()
            .Stone(
                Poly(
                    $"-190,{Foot} -170,-270 -176,-370 -110,-326 -76,-404 -40,-336 0,-450 40,-336 76,-404 110,-326 176,-370 170,-270 190,{Foot}",
                    4
                )
            )
            .Flat(eyes.Stroked(30), Hue(Ember, 190), blur: 22)
            .Fade(eyes, new(0, -244), new(0, -150), Hue(Ember), Hue(Heat))
            .Flat(Oval(-84, -186, 8, 24).And(Oval(84, -186, 8, 24)), Wall.Base);
    }

    private static Pic Bulwark()
    {
        // Scaling must precede the move; afterwards it would carry the foot from 470 to 1128.
        var wall = new Pic().Stone(Nature.Rampart(13, 136).With(SKMatrix.CreateScale(2.4f, 2.4f)).Move(0, Foot));
        (float X, float Y)[] stones = [(210, 200), (470, 190), (520, 236), (250, 390), (500, 400)];
        // Each left stone sits 14 nearer the middle and 16 lower than a true mirror image: 210 to
        // 294 is answered by -280 to -196.
        foreach (var (x, y) in stones)
            wall.Dab(Box(x, y, 84, 36, 8).And(Box(-x - 70, y + 16, 84, 36, 8)), Hue(0x321A3A));
        return wall.Dab(Box(-Width, Foot - 6, 2 * Width, 12), Wall.Shade);
    }

    private static Pic Jaws()
    {
        var gate = Blob($"-160,{Foot}! -156,330 -110,232 0,190 110,232 156,330 160,{Foot}!");
        // The teeth are cut out of the light, not painted, so what Draw put there earlier shows
        // through.
        var fangs = Grimaces
            .Teeth(0, 170, 196, 2, 48, 210)
            .And(Grimaces.Teeth(0, 170, 66, 2, 36, 124))
            .And(Grimaces.Teeth(0, Foot + 2, 62, 3, 28, -76));
        return new Pic()
            .Flat(gate.Stroked(40), Hue(Blood, 170), blur: 34)
            .Fade(gate.Without(fangs), new(0, 220), new(0, Foot), Hue(Blood), Hue(Ember), Hue(0xFF8A2E));
    }

    /// <summary>The light that falls out of the gate.</summary>
    private static Pic Causeway() =>
        new Pic().Fade(
            Poly($"-160,{Foot} 160,{Foot} 380,{Foot + 380} -380,{Foot + 380}"),
            new(0, Foot),
            new(0, Foot + 380),
            Hue(Blood, 220),
            Hue(Blood, 70),
            Hue(Blood, 0)
        );

    /// <summary>
    /// The two low sparks stay beside the causeway, which at y 620 reaches only about 247 to either
    /// side.
    /// </summary>
    private static Pic Sparks()
    {
        (float X, float Y)[] places = [(-520, -380), (-400, -560), (-330, 620), (420, -440), (560, -400), (500, 660)];
        return places.Aggregate(new Pic(), (sparks, at) => sparks.Put(Skies.Mote(0xFF7A2E), at.X, at.Y, size: 1.5f));
    }

    /// <summary>Black against the glow, which catches its edge.</summary>
    private static Pic Stone(this Pic pic, SKPath shape) =>
        pic.Add(shape, Wall with { Light = Wall.Base }, 18, 0, line: 0).Line(shape, 7, Wall.Light.WithAlpha(150));
}
