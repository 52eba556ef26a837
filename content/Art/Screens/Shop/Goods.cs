namespace Torvel.Art;

/// <summary>What the shop's stalls show, each round (0, 0) and at its size on the screen.</summary>
internal static class Goods
{
    /// <summary>The golden dragon in a shower of coins.</summary>
    public static Pic GoldenRain()
    {
        (float X, float Y)[] places =
        [
            (-190, -70),
            (-135, -10),
            (-200, 45),
            (-125, 80),
            (-55, 115),
            (190, -80),
            (140, -15),
            (205, 35),
            (135, 75),
            (60, 115),
        ];
        var rain = new Pic();
        foreach (var (x, y) in places)
        {
            rain.Fade(Box(x - 16, y - 76, 32, 76), new(0, y - 76), new(0, y), new(0x00FFE88A), new(0x99FFE88A))
                .Put(Items.Coin().Sized(1.05f), x, y, x / 6);
        }
        return rain.Put(Dragons.Golden.Whole().Fitted(230, 6).Centred(), 0, -25);
    }

    /// <summary>A screen that spills diamonds.</summary>
    public static Pic FreeDiamonds() =>
        new Pic()
            .Add(Box(-135, -120, 270, 195, 26), Palette.Blue, 8, line: 6)
            .Add(Box(-114, -100, 228, 152, 14), 0x5AA9F0, 0, 0, line: 4)
            .Dab(Poly("-120,10 -10,-110 40,-110 -120,66"), Bits.White.WithAlpha(50))
            .Add(Poly("-32,-70 48,-24 -32,22", 7), Palette.Bone, 6)
            .Put(DiamondPacks.Heap(rows: 2).Sized(1.15f), -135, 100)
            .Put(DiamondPacks.Heap(rows: 2).Sized(1.15f), 135, 100);

    /// <summary>Three great coins.</summary>
    public static Pic TripleCoins()
    {
        var coin = Items.Coin().Fitted(150, 6);
        return new Pic()
            .Put(coin, -115, 5, -18)
            .Put(coin, 115, 5, 18)
            .Put(Items.Coin().Fitted(195, 6), 0, -30)
            .Write("x3", 0, 80, 110)
            .Twinkling();
    }

    /// <summary>The powerups round an hourglass.</summary>
    public static Pic Refill() =>
        new Pic()
            .Put(Medal(Icons.Lightning()), -160, -68)
            .Put(Medal(Icons.Fire()), 160, -68)
            .Put(Medal(Icons.Bow()), -160, 62)
            .Put(Medal(Icons.Poison()), 160, 62)
            .Put(Icons.Refill().Fitted(245, 7));

    /// <summary>A sword in its glow, left of the middle, since its factor is written beside it.</summary>
    public static Pic MagicSteel(uint steel, uint glow) =>
        new Pic()
            .Glow(-10, 0, 160, new SKColor(glow).WithAlpha(200), new SKColor(glow).WithAlpha(0))
            .Put(Motifs.Blade(steel).Fitted(250, 6).Centred(), -20)
            .Twinkling();

    /// <summary>A chest for a wide stall.</summary>
    public static Pic Pack(Pic chest) => new Pic().Put(chest.Sized(1.2f), size: 1.3f);

    private static Pic Medal(Pic symbol) => Panels.Socket(Palette.Blue.Far).Put(symbol.Fitted(84, 4)).Sized(.85f);

    private static Pic Twinkling(this Pic pic) =>
        pic.Flat(Spark(-120, -100, 20), Bits.White)
            .Flat(Spark(150, -105, 16), Bits.White)
            .Flat(Spark(-175, 90, 14), Bits.White);
}
