namespace Torvel.Art;

/// <summary>The furniture of the shop.</summary>
internal static class Market
{
    /// <summary>A stall's wooden frame round its dark cloth, 160 square, to be sliced.</summary>
    public static Pic Stall() =>
        new Pic()
            .Add(Box(-74, -74, 148, 148, 26), Palette.Planks, 4, 3)
            .Flat(Box(-61, -61, 122, 122, 16), Bits.Dark)
            .Fade(Box(-57, -57, 114, 114, 12), new(0, -40), new(0, 40), new(0xFF623E78), new(0xFF472A59));

    /// <summary>Striped cloth on a pole, with its origin in the middle.</summary>
    public static Pic Awning(Tone cloth, float width, int flaps)
    {
        var (left, flap) = (-width / 2, width / flaps);
        var awning = new Pic().Flat(Box(left + 20, 10, width - 40, 56, 20), Bits.Dark.WithAlpha(90), blur: 4);
        for (var index = 0; index < flaps; index++)
        {
            var strip = Box(0, -44, flap, 60).And(Oval(flap / 2, 16, flap / 2, 28)).Move(left + index * flap, 0);
            awning.Add(strip, index % 2 == 0 ? cloth : Palette.Bone, 9, 0, line: 4);
        }
        return awning.Add(Box(left, -54, width, 18, 8), Palette.Planks, 4, cast: 6, line: 4);
    }

    /// <summary>A red tag, 64 by 56, to be sliced.</summary>
    public static Pic Ribbon() => new Pic().Add(Box(-27, -23, 54, 46, 12), Palette.Red, 4, 3, line: 4);

    /// <summary>A rosette for a discount.</summary>
    public static Pic Badge() => new Pic().Add(Star(0, 0, 14, 98, 80, 3), Palette.Red, 8);

    /// <summary>The hero and his dragons on a hill of gold: 1280 by 1140, from the upper left corner.</summary>
    public static Pic Hoard()
    {
        var hill = Blob("-60,1200! -60,930! 300,770 640,700 980,770 1340,930! 1340,1200!");
        var hoard = new Pic().Put(Buttons.Flare(150), 640, 560, size: 3.7f).Add(hill, Palette.Gold.Far, 0);
        var chance = new Chance(7);
        for (var row = 0; row < 11; row++)
        {
            for (var x = -20f + row % 2 * 36; x < 1320; x += 72)
            {
                var y = 724 + row * 44 + MathF.Pow(MathF.Abs(x - 640) / 640, 1.7f) * 195 + chance.Between(-12, 12);
                hoard.Put(Items.Coin().Sized(1.45f), x + chance.Between(-14, 14), y, chance.Between(-50, 50));
            }
        }
        return hoard
            .Put(Items.Diamond().Sized(2.1f), 250, 930, -18)
            .Put(Items.Diamond(0xF0568E).Sized(2.1f), 1020, 900, 14)
            .Put(Items.Diamond(0x6FD63F).Sized(1.8f), 440, 1040, 10)
            .Put(Items.Diamond().Sized(1.8f), 860, 1030, 22)
            .Put(Motifs.Crown().Sized(1.5f), 640, 930, -10)
            .Stand(Poster.Hero.Mounted(Sword.All[4]), 630, 730, size: 2.2f, shadowWidth: 400)
            .Figure(Dragons.Helpers[0].Whole(), 270, 340, size: 1.5f)
            .Figure(Dragons.Helpers[3].Whole(), 160, 570, size: 1.5f)
            .Figure(Dragons.Helpers[2].Whole(), 1020, 320, size: -1.5f)
            .Figure(Dragons.Helpers[1].Whole(), 1120, 560, size: -1.5f);
    }
}
