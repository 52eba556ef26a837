namespace Torvel.Art;

/// <summary>What travels with the hero, and the traces of his blows.</summary>
internal static class Gear
{
    private static readonly Tone Iron = 0x5B6480;
    private static readonly Tone Gold = Palette.Gold;
    private static readonly Tone Wood = Palette.Planks;
    private static readonly Tone Chest = 0xA85A32;
    private static readonly SKColor Spectral = new(0xFF3A52D0);

    /// <summary>The cannon without its wheel, origin on the ground. Its width, 110, decides where the hero stands.</summary>
    public static Pic CannonBody() =>
        new Pic()
            .Add(Blob("-48,-10! -34,-40 4,-40 22,-10!"), Wood, 6)
            .Put(
                new Pic()
                    .Add(Oval(-44, 0, 9), Gold, 3)
                    .Add(Blob("-38,-14 -24,-24 10,-22! 44,-18! 44,18! 10,22! -24,24 -38,14"), Iron, 10)
                    .Line(Line("-16,-30 -16,30"), 9, Gold.Base)
                    .Add(Box(34, -23, 16, 46, 5), Gold, 5),
                -2,
                -48,
                -24
            )
            .Sized(.96f);

    /// <summary>The wheel, about its axle at (-10, -21). Unshaded, since it turns.</summary>
    public static Pic CannonWheel() =>
        new Pic()
            .Add(Oval(-10, -21, 21), Wood, 0, 0)
            .Dab(Oval(-10, -21, 14), Wood.Deep)
            .Line(Line("-30,-21 10,-21"), 7, Wood.Light)
            .Line(Line("-10,-41 -10,-1"), 7, Wood.Light)
            .Add(Oval(-10, -21, 6), Gold, 0, 0, line: 3);

    /// <summary>The treasure horse's load: a chest heaped with coins, about its middle.</summary>
    public static Pic Load() =>
        new Pic()
            // lid, thrown back
            .Add(Poly("-33,-4 -28,-30 26,-30 33,-4", 8), Chest.Far, 0)
            // coins
            .Add(Oval(-18, -9, 12), Gold, 3, line: 3)
            .Add(Oval(18, -9, 12), Gold, 3, line: 3)
            .Add(Oval(0, -16, 14), Gold, 3, line: 3)
            // box
            .Add(Box(-33, -6, 66, 32, 5), Chest, 6)
            .Line(Line("-21,-8 -21,30"), 8, Gold.Base)
            .Line(Line("21,-8 21,30"), 8, Gold.Base)
            .Add(Box(-8, -4, 16, 17, 4), Gold, 3, 2, line: 4)
            .Dab(Oval(0, 4, 3, 4), Bits.Dark);

    /// <summary>The diamond that sometimes rides on the load.</summary>
    public static Pic LoadedDiamond() =>
        new Pic().Glow(0, 0, 44, Palette.Teal.Light, Palette.Teal.Light.WithAlpha(0)).Put(Items.Diamond().Sized(.82f));

    /// <summary>A blade's sweep about (0, 0), open to the left.</summary>
    public static Pic Sweep(SKColor gleam) =>
        new Pic()
            .Flat(Blob("-20,-128! 70,-108 128,-30 120,52 40,116! 84,56 92,0 82,-54 46,-102"), Bits.White.WithAlpha(225))
            .Flat(Blob("30,-118! 90,-84 122,-22 114,48 72,94! 102,34 104,-30 78,-82"), gleam);

    /// <summary>The streaks of a thrust, pointing right, their tip at (0, 0).</summary>
    public static Pic Streaks(SKColor gleam) =>
        new Pic()
            .Flat(Blob("0,0! -52,-38 -150,-56! -84,-20! -190,0! -84,20! -150,56! -52,38"), Bits.White.WithAlpha(215))
            .Flat(Blob("-10,0! -52,-19 -130,0! -52,19"), gleam);

    /// <summary>The mist round the ghost sword: the sword only adds light, and needs a darker ground against the sky.</summary>
    public static Pic GhostMist() =>
        new Pic()
            .Flat(Oval(0, -44, 36, 82), Spectral.WithAlpha(215), 11)
            .Flat(Tube("0,-4,22 -12,30,13 6,54,7 -6,72,2"), Spectral.WithAlpha(150), 5);

    /// <summary>The contact shadow of a figure 300 wide.</summary>
    public static Pic Shadow() => new Pic().Flat(Oval(0, 0, 100, 20), Bits.Dark.WithAlpha(95), 3);

    /// <summary>Twelve rays that fade outwards, 280 across.</summary>
    public static Pic Halo()
    {
        var clear = Gold.Base.WithAlpha(0);
        var rays = Enumerable
            .Range(0, 12)
            .Select(ray => Poly("0,0 -20,-140 20,-140").Turn(ray * 30))
            .Aggregate(Shape.And);
        return new Pic()
            .Glow(0, 0, 140, Bits.White, Gold.Light, clear)
            .Flat(Box(-150, -150, 300, 300).Without(rays), Bits.Dark.WithAlpha(200), 2, SKBlendMode.DstOut)
            .Glow(0, 0, 90, Bits.White, Gold.Light.WithAlpha(170), clear);
    }
}
