using static Torvel.Art.Poster;

namespace Torvel.Art;

/// <summary>
/// The land where the road begins, from the clouds on the horizon down to the road. Backdrops have no ink.
/// </summary>
internal static class Homeland
{
    private static readonly Tone Mountain = 0x8CC0E0;
    private static readonly Tone Grass = 0x74C043;
    private static readonly Tone Road = 0xEBC88D;
    private static readonly SKColor Haze = new(0xFFCDF3F2);

    /// <summary>
    /// All that lies behind the road's far edge, which runs at the given height, and the road itself.
    /// </summary>
    public static Pic Landscape(this Pic pic, float roadY) =>
        pic.Put(Distance(), 0, roadY).Put(Fields(), 0, roadY).Put(RoadWithVerge(), 0, roadY);

    /// <summary>The flowery meadow in front of the road, from the given height down.</summary>
    public static Pic Meadow(this Pic pic, float y)
    {
        var chance = new Chance(5);
        pic.Flat(Below(y - 4, 14, 1), Grass.Deep)
            .Flat(Below(y, 14, 1), Grass.Base)
            .Flat(Below(y + 130, 20, 3), Tone.Mix(Grass.Base, Grass.Shade, .4f));
        for (var i = 0; i < 30; i++)
            pic.Put(
                Tuft(),
                i * 44 + chance.To(30),
                y + 26 + (i % 2 == 0 ? chance.To(20) : chance.To(Height - y)),
                size: 1.3f + chance.To(.6f)
            );
        uint[] petals = [0xFFFFFFFF, 0xFFFFD84D, 0xFFFF8FB3];
        for (var i = 0; i < 6; i++)
            pic.Put(Flower(petals[i % 3]), 90 + i * 215 + chance.To(50), y + 80 + chance.To(100), chance.To(70));
        return pic;
    }

    public static Pic Cloud(SKColor color) =>
        new Pic().Add(
            Box(-150, -54, 300, 54, 27).And(Oval(-74, -58, 46)).And(Oval(-6, -80, 62)).And(Oval(74, -54, 48)),
            new Tone(color, color, Tone.Mix(color, Mountain.Base, .45f), color),
            shade: 12,
            rim: 0,
            line: 0
        );

    private static Tone Hazy(Tone tone, float haze) =>
        new(
            Tone.Mix(tone.Light, Haze, haze),
            Tone.Mix(tone.Base, Haze, haze),
            Tone.Mix(tone.Shade, Haze, haze),
            Tone.Mix(tone.Deep, Haze, haze)
        );

    private static Pic Distance()
    {
        var pic = new Pic();
        var chance = new Chance(3);
        for (var i = 0; i < 9; i++)
            pic.Flat(Oval(i * 160, -400 - chance.To(70), 105 + chance.To(40)), new SKColor(0xFFE2F6FB));
        return pic.Flat(Box(0, -400, Width, 400), new SKColor(0xFFE2F6FB))
            .Put(Peak(Hazy(Mountain, .45f)), 470, -160, size: .8f)
            .Put(Peak(Hazy(Mountain, .45f)), 780, -160, size: .7f)
            .Put(Peak(Mountain), 170, -160)
            .Put(Peak(Mountain), 1170, -160, size: 1.08f)
            .Put(Castle(), 850, -205);
    }

    private static Pic Peak(Tone rock) =>
        new Pic()
            .Add(Poly("-380,0 -130,-290 0,-420 120,-310 380,0", 24), rock, shade: 0, rim: 0, line: 0)
            .Dab(Poly("6,-440 -16,-310 34,-220 6,0 400,0 400,-440"), rock.Calm.Shade)
            .Dab(
                Poly("-180,-440 180,-440 130,-290 72,-328 28,-280 -16,-326 -64,-278 -130,-318"),
                Bits.White.WithAlpha(205)
            );

    private static Pic Castle()
    {
        var (wall, roof) = (Hazy(Tone.Of(0xDDE3F2).Calm, .15f), Hazy(Tone.Of(0x7C8FD8).Calm, .2f));
        var castle = new Pic();
        foreach (var (x, height) in new[] { (-48f, 290f), (62, 240), (-150, 190), (150, 180) })
        {
            castle
                .Add(Box(x - 32, -height, 64, height), wall, shade: 16, rim: 0, line: 0)
                .Dab(Box(x - 9, -height + 34, 18, 38, 9), roof.Shade)
                .Flat(
                    Poly($"{x},{-height - 128} {x + 38},{-height - 116} {x},{-height - 104}", 2),
                    Hazy(Palette.Red, .3f).Base
                )
                .Flat(Box(x - 2, -height - 128, 4, 40), roof.Shade)
                .Add(
                    Poly($"{x - 46},{-height + 4} {x},{-height - 100} {x + 46},{-height + 4}", 5),
                    roof,
                    shade: 14,
                    rim: 0,
                    line: 0
                );
        }
        var rampart = Enumerable
            .Range(0, 6)
            .Aggregate(Box(-122, -100, 244, 100), (shape, i) => shape.And(Box(-122 + i * 44, -122, 24, 30)));
        return castle.Add(rampart, wall, shade: 6, rim: 0, line: 0).Dab(Box(-28, -70, 56, 110, 28), roof.Shade);
    }

    private static Pic Fields()
    {
        var chance = new Chance(8);
        var pic = new Pic().Flat(Below(-215, 20, 0), Hazy(Grass, .5f).Base);
        foreach (var x in new float[] { 40, 250, 400, 610, 1060, 1240 })
            pic.Put(Tree(haze: .4f), x, -170 + chance.To(20), size: .6f + chance.To(.15f));
        pic.Flat(Below(-140, 18, 2.4f), Hazy(Grass, .25f).Light).Flat(Below(-133, 18, 2.4f), Hazy(Grass, .28f).Base);
        foreach (var x in new float[] { 120, 340, 1000, 1200 })
            pic.Put(Tree(haze: .12f), x, -84 + chance.To(24), size: .95f + chance.To(.25f));
        return pic.Put(Cottage(), 620, -52);
    }

    private static Pic Tree(float haze)
    {
        var leaves = Hazy(Tone.Of(0x4FA83D).Calm, haze);
        return new Pic()
            .Flat(Oval(14, 2, 70, 11), Bits.Dark.WithAlpha(35))
            .Add(
                Blob("-18,4! -11,-30 -12,-100! 12,-100! 11,-30 20,4!"),
                Hazy(Palette.Leather.Calm, haze),
                shade: 8,
                rim: 0,
                line: 0
            )
            .Add(
                Oval(0, -150, 70).And(Oval(-54, -104, 48)).And(Oval(56, -106, 50)).And(Oval(0, -96, 60, 40)),
                leaves,
                shade: 22,
                rim: 6,
                line: 0
            )
            .Dab(Oval(-26, -176, 22, 13, -30), leaves.Light)
            .Dab(Oval(-62, -116, 14, 8, -30), leaves.Light);
    }

    private static Pic Cottage() =>
        new Pic()
            .Add(Box(-72, -70, 144, 74), Palette.Bone.Calm, shade: 10, rim: 0, line: 0)
            .Dab(Box(-16, -44, 32, 60, 14), Palette.Planks.Base)
            .Dab(Box(-56, -46, 24, 24, 4), Palette.Gold.Base)
            .Dab(Box(32, -46, 24, 24, 4), Palette.Gold.Base)
            .Add(Box(36, -158, 24, 40, 3), Palette.Planks.Calm, shade: 6, rim: 0, line: 0)
            .Add(Poly("-94,-62 -64,-136 64,-136 94,-62", 8), Tone.Of(0xE2775A).Calm, shade: 10, line: 0);

    private static Pic RoadWithVerge()
    {
        var chance = new Chance(2);
        var pic = new Pic()
            .Flat(Below(-58, 7, 4), Grass.Base)
            .Flat(Below(-6, 6, 1), Grass.Shade)
            .Flat(Below(0, 6, 1), Road.Shade)
            .Flat(Below(16, 6, 1), Road.Base);
        foreach (var y in new float[] { 60, 140 })
            pic.Flat(Below(y, 6, y).Without(Below(y + 24, 8, y + 1)), Road.Light.WithAlpha(110));
        for (var i = 0; i < 22; i++)
        {
            var (x, y, size) = (chance.To(Width), 36 + chance.To(170), 6 + chance.To(9));
            pic.Flat(Oval(x + 1, y + 4, size * 1.5f, size), Road.Calm.Shade)
                .Flat(Oval(x, y, size * 1.5f, size), Road.Light)
                .Put(Tuft(), i * 60 + chance.To(40), -8 - chance.To(16));
        }
        return pic;
    }

    private static Pic Tuft() =>
        new Pic()
            .Flat(Stroke("-7,0 -12,-12 -22,-17", 6), Grass.Shade)
            .Flat(Stroke("7,0 13,-12 21,-15", 6), Grass.Shade)
            .Flat(Stroke("0,2 -1,-14 4,-27", 6), Grass.Light);

    private static Pic Flower(SKColor petals)
    {
        var flower = new Pic();
        for (var i = 0; i < 5; i++)
            flower.Flat(Oval(0, -18, 14).Turn(72 * i), petals);
        return flower.Flat(Oval(0, 0, 11), Palette.Orange.Base);
    }
}
