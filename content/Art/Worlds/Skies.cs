using static Torvel.Art.Land;

namespace Torvel.Art;

/// <summary>What hangs in the sky of more than one land.</summary>
internal static class Skies
{
    /// <summary>A heaped cloud, 300 wide; origin below its middle.</summary>
    public static Pic Cloud(SKColor color) =>
        new Pic().Add(
            Box(-150, -54, 300, 54, 27).And(Oval(-74, -58, 46)).And(Oval(-6, -80, 62)).And(Oval(74, -54, 48)),
            new Tone(color, color, Tone.Mix(color, Hue(0x8CC0E0), .45f), color),
            shade: 12,
            rim: 0,
            line: 0
        );

    /// <summary>A long flat cloud, 380 wide.</summary>
    public static Pic Wisp(uint rgb, byte alpha) =>
        new Pic().Flat(
            Box(-190, -12, 300, 24, 12).And(Box(-90, -32, 170, 26, 13)).And(Box(-30, 6, 220, 22, 11)),
            Hue(rgb, alpha)
        );

    public static Pic Sun(uint rgb) =>
        new Pic().Shine(0, 0, 260, rgb).Flat(Oval(0, 0, 92), Hue(rgb, 80)).Flat(Oval(0, 0, 68), Hue(rgb));

    /// <summary>A full moon of radius 112.</summary>
    public static Pic Moon() =>
        new Pic()
            .Shine(0, 0, 260, 0xFFF1C2, 190)
            .Form(Oval(0, 0, 112), 0xFFF1C2, shade: 12)
            .Dab(Oval(-42, -32, 24, 20).And(Oval(30, 42, 32, 27)).And(Oval(42, -50, 14)), Hue(0xEBD8A4));

    public static Pic Starlet() => new Pic().Flat(Spark(0, 0, 9), Hue(0xFFF6DC, 210));

    /// <summary>A firefly or an ember.</summary>
    public static Pic Mote(uint rgb) => new Pic().Shine(0, 0, 18, rgb).Flat(Oval(0, 0, 3.5f), Hue(rgb));

    public static Pic Bird(uint rgb) =>
        new Pic().Flat(Blob("-30,-4! -14,-13 0,-3! 14,-15 31,-8! 14,-7 0,6! -14,-5"), Hue(rgb));
}
