namespace Torvel.Art;

/// <summary>What flies over the road.</summary>
internal static class Things
{
    /// <summary>Flying right, the pivot in the hot middle. Shots of dragons are 40 to 55 across.</summary>
    public static Pic Fireball(uint color = 0xFF6A2E) =>
        new Pic()
            .Flat(Oval(0, 0, 26), new SKColor(color | 0x55000000), 8)
            .Add(Blob("20,0 13,14 0,18 -18,14 -44,16! -34,5 -56,0! -36,-6 -46,-16! -18,-14 0,-18 13,-14"), color, 5)
            .On(Blob("15,0 8,10 -6,9 -26,3! -6,-9 8,-10"), 0xFFD84D, 3)
            .Dab(Oval(5, 0, 6), Bits.White);

    /// <summary>An iron ball, 42 across.</summary>
    public static Pic Cannonball() => new Pic().Add(Oval(0, 0, 16), Palette.Iron, 6).Gloss(-5, -6, 5, 3);

    /// <summary>The star where a blow lands, 110 across.</summary>
    public static Pic Hit(uint color = 0xFFD84D)
    {
        static SKPath Burst(float outer, float inner) =>
            Star(0, 0, 8, outer, inner, 2).And(Star(0, 0, 4, outer + 10, inner * .7f, 2).Turn(45));

        return new Pic().Add(Burst(40, 23), color, 0, 0).Flat(Burst(25, 14), Bits.White);
    }
}
