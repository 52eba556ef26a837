namespace Torvel.Art;

/// <summary>The gloved hand that shows where to tap.</summary>
internal static class Hands
{
    /// <summary>Pointing up, 150 long, with the finger's tip at (0, 0).</summary>
    public static Pic Pointing() =>
        new Pic()
            // curled fingers
            .Add(Tube("56,70,10 54,92,11"), Palette.Bone, 4)
            .Add(Tube("39,60,11 38,88,11"), Palette.Bone, 4)
            .Add(Tube("21,53,11 20,86,11"), Palette.Bone, 4)
            // palm, thumb and forefinger
            .Add(
                Blob("-12,70! 30,78 65,82! 60,108 48,124! -2,124! -14,104")
                    .And(Tube("0,14,12 0,84,13"))
                    .And(Tube("-32,72,10 -20,92,12 0,108,14")),
                Palette.Bone,
                7,
                open: Box(15, 66, 48, 22)
            )
            // cuff
            .Add(Box(-10, 120, 66, 26, 8), Palette.Red, 6)
            .Dab(Box(-12, 120, 70, 8), Palette.Gold.Base);

    /// <summary>The ring that spreads from a tap.</summary>
    public static Pic Wave(float radius, float width) => new Pic().Flat(Oval(0, 0, radius).Stroked(width), Bits.White);
}
