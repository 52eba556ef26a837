/*
 * Paints the backdrop of a hatching scene in layers: sky, beams of light, cloud banks, and a nest
 * that holds two pieces of shell. Every method returns a new Pic, and none is kept between calls.
 * Calls on a Pic alter it in place, so their order within a method is the order from back to
 * front. The Rays overload with arguments also serves Vault, which passes its own light and
 * strength.
 */
namespace Torvel.Art;

/// <summary>A nest above the clouds, where dragons hatch. (0, 0) is the middle of the screen.</summary>
internal static class Eyrie
{
    private static readonly SKColor Sunlight = new(0xFFFFF8D6);
    private static readonly Tone Twigs = 0xD9A04C;
    private static readonly Tone Cloud = new(Bits.White, new(0xFFF6F9FF), new(0xFFCBD8FA), new(0xFFA9BCF2));

    /// <summary>Deep blue that lightens towards the nest.</summary>
    public static Pic Sky() =>
        new Pic()
            .Fade(
                Box(-660, -1160, 1320, 2320),
                new(0, -1140),
                new(0, 1140),
                new(0xFF353C9E),
                new(0xFF4FA3E6),
                new(0xFF4A6FCF)
            )
            .Glow(0, 0, 820, Sunlight, new(0xB0CFF3FF), new(0x408FD8FF), new(0x008FD8FF));

    /// <summary>The sun behind the nest.</summary>
    public static Pic Rays() => Rays(Sunlight, strength: 1);

    /// <summary>Beams that fade with their distance from the middle.</summary>
    public static Pic Rays(SKColor light, float strength)
    {
        const int Beams = 16;
        // The alphas below are cast to bytes, so strength must lie between 0 and about 1.96, where
        // 130 * strength reaches 255.
        var rays = new Pic();
        for (var beam = 0; beam < Beams; beam++)
        {
            // Axes lie 22.5 degrees apart and a beam is 11 wide, so each sector starts 5.5 before
            // its axis and 11.5 stay free between beams.
            var turn = beam * 360f / Beams;
            // Turning a point of the x axis gives the gradient's far end, so the light fades along
            // the beam: beam 4 turns by 90 degrees and ends at (0, 1180), straight down.
            var tip = SKMatrix.CreateRotationDegrees(turn).MapPoint(1180, 0);
            rays.Fade(
                Sector(0, 0, 1190, turn - 5.5f, 11),
                new(0, 0),
                tip,
                light.WithAlpha((byte)(130 * strength)),
                light.WithAlpha((byte)(45 * strength)),
                light.WithAlpha(0)
            );
        }
        return rays;
    }

    /// <summary>Three banks, a screen wide and 520 high; origin in the middle of their top.</summary>
    public static Pic Clouds() =>
        new Pic()
            .Put(Bank(90, 0xFFA9BDF5, seed: 3))
            .Put(Bank(230, 0xFFCFDDFC, seed: 8))
            .Put(Bank(370, 0xFFF0F5FF, seed: 5));

    /// <summary>With the empty shell in it, on its cloud; origin in the middle of its rim.</summary>
    public static Pic Nest()
    {
        var cloud = Oval(0, 120, 330, 80)
            .And(Oval(-280, 120, 100, 62))
            .And(Oval(280, 124, 104, 60))
            .And(Oval(-170, 172, 110, 56))
            .And(Oval(10, 186, 120, 56))
            .And(Oval(180, 172, 100, 52));
        var shell = Poly("-52,40 -62,-20 -46,-66 -24,-34 -2,-84 20,-38 46,-62 60,-14 48,40", 5);
        return new Pic()
            .Add(cloud, Cloud, 22, line: 6)
            // hollow
            .Add(Oval(0, 0, 240, 58), Twigs, 6, line: 6)
            .Flat(Oval(0, 4, 206, 38), Twigs.Deep)
            .Add(shell.Turn(-18).Move(-158, 4), Palette.Bone, 9)
            .Add(shell.Flip().Turn(20).Move(160, 8), Palette.Bone, 9)
            // wall
            .Add(Blob("-244,4! -150,36 0,46 150,36 244,4! 212,92 120,140 0,152 -120,140 -212,92"), Twigs, 20, line: 6)
            .Line(Line("-240,40 -120,78 40,84"), 5, Twigs.Deep)
            .Line(Line("-30,66 110,66 240,30"), 5, Twigs.Deep)
            .Line(Line("-190,96 -80,112 10,106"), 5, Twigs.Deep)
            .Line(Line("-20,128 100,112 210,72"), 5, Twigs.Deep)
            .Add(Stroke("-282,34 -220,52 -130,56", 13), Twigs, 3)
            .Add(Stroke("140,92 220,66 286,22", 13), Twigs, 3);
    }

    private static Pic Bank(float top, uint color, int seed)
    {
        var chance = new Chance(seed);
        var bank = Box(-680, top + 40, 1360, 520);
        // Puffs reach at least 110 to either side and stand at most 190 apart, so neighbours
        // overlap. The last centre is at 570 or beyond and so covers the box's right edge at 680.
        // And returns the joined path, which must be assigned back.
        for (float x = -680; x < 760; x += chance.Between(120, 190))
            bank = bank.And(Oval(x, top + chance.Between(30, 70), chance.Between(110, 150), chance.Between(70, 100)));
        // The white copy goes first and 7 higher, so the coloured bank hides all of it but a
        // bright edge along the top.
        return new Pic().Flat(bank.Move(0, -7), Bits.White).Flat(bank, color);
    }
}
