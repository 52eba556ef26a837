/*
 * Builds each symbol from a few shapes round (0, 0) and returns it as a new Pic; the methods share
 * no state and don't call one another. Shapes joined with And, such as the stems and heads in
 * Notes, become one path and are drawn as one body. Separate Add calls stack up instead: in Bell
 * the clapper and knob come first, so the body covers their inner halves. MakerSign is laid out on
 * a larger scale than the others.
 */
namespace Torvel.Art;

/// <summary>The symbols of the settings page, about 100 by 100.</summary>
internal static class SettingsSymbols
{
    /// <summary>A loudspeaker with two waves.</summary>
    public static Pic Speaker() =>
        new Pic()
            .Add(Poly("-50,-17 -30,-17 0,-42 0,42 -30,17 -50,17", 4), Palette.Bone, 6)
            .Add(Stroke("16,-17 23,0 16,17", 8), Palette.Bone, 2, 0)
            .Add(Stroke("32,-33 45,0 32,33", 8), Palette.Bone, 2, 0);

    /// <summary>Two joined notes.</summary>
    public static Pic Notes() =>
        new Pic().Add(
            Poly("-22,-34 42,-48 42,24 32,24 32,-24 -12,-14 -12,34 -22,34", 2)
                .And(Oval(-29, 35, 17, 13, -20))
                .And(Oval(25, 25, 17, 13, -20)),
            Palette.Bone,
            4
        );

    /// <summary>A bell.</summary>
    public static Pic Bell() =>
        new Pic()
            .Add(Oval(0, 36, 11), Palette.Gold, 3)
            .Add(Oval(0, -43, 7), Palette.Gold, 3)
            .Add(Blob("-44,32! -31,10 -26,-24 0,-40 26,-24 31,10 44,32!"), Palette.Bone, 8);

    /// <summary>A heart in a speech bubble.</summary>
    public static Pic Like() =>
        new Pic()
            .Add(Box(-50, -42, 100, 72, 18).And(Poly("-28,24 -2,24 -32,50", 2)), 0xFFFFFF, 4, 0)
            .Put(Motifs.Heart(Palette.Red).Sized(.55f), 0, -6);

    /// <summary>A globe with a letter in a bubble.</summary>
    public static Pic Globe() =>
        new Pic()
            .Add(Oval(-6, -6, 44), 0x4DA8F0, 8)
            .On(Blob("-46,-34 -14,-44 -8,-26 -22,-12 -16,4 -26,26 -38,4 -50,-10"), Palette.Green, 3)
            .On(Blob("8,-42 36,-34 42,-6 20,0 6,-14 12,-26"), Palette.Green, 3)
            .Add(Box(6, 2, 44, 38, 10).And(Poly("14,36 28,36 10,52", 1)), 0xFFFFFF, 3, 0)
            .Flat(Text.Letters("A", 28, 21, 30), Bits.Dark);

    /// <summary>The makers' sign: hammer and pencil crossed in a horseshoe.</summary>
    public static Pic MakerSign()
    {
        // Upright with its tip at y 140, so that one turn can slant the whole. The shaft comes
        // last and covers the lower 10 of the pink end.
        var pencil = new Pic()
            .Add(Poly("-15,100 15,100 0,140", 3), Palette.Skin, 4)
            .Dab(Box(-15, 122, 30, 30), Bits.Dark)
            .Add(Box(-15, -130, 30, 40, 8), 0xF07AA6, 5)
            .Add(Box(-15, -100, 30, 200), Palette.Orange, 8);
        // The handle starts at y -100, behind the head, which reaches down to -72 and hides its
        // top.
        var hammer = new Pic()
            .Add(Box(-12, -100, 24, 240, 8), Palette.Leather, 6)
            .Add(Box(-56, -134, 112, 62, 10), Palette.Steel, 10)
            .On(Box(-16, -140, 32, 80), Palette.Red);
        // Both tools are put at the same point and turned by 36 degrees in opposite directions, so
        // they cross there, with the hammer on top.
        return new Pic()
            .Put(Motifs.Horseshoe(Palette.Gold).Fitted(420, 7))
            .Put(pencil, 0, -14, 36)
            .Put(hammer, 0, -14, -36);
    }
}
