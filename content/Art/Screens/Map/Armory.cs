using static Torvel.Art.Land;

namespace Torvel.Art;

/// <summary>The room in which the armors are shown.</summary>
internal static class Armory
{
    /// <summary>The origin is the middle of its top.</summary>
    public static Pic Pedestal() =>
        new Pic()
            .Flat(Oval(0, 40, 216, 48), Bits.Dark.WithAlpha(110), blur: 6)
            .Add(Oval(0, 28, 200, 44).And(Box(-200, 0, 400, 28)), Palette.Violet.Far, 10, 0)
            .Add(Oval(0, 0, 200, 44), 0xB490F8, 0, 4, line: 4)
            .Line(Oval(0, 0, 172, 33), 7, Palette.Gold.Base);

    /// <summary>A lit arch between two pennants, 560 high. The origin is the middle of its foot.</summary>
    public static Pic Alcove()
    {
        var arch = Oval(0, -290, 290, 270).And(Box(-290, -290, 580, 290));
        var pennant = new Pic()
            .Form(Poly("-46,0 46,0 46,120 0,96 -46,120", 4), 0x9A4678, shade: 8)
            .Dab(Spark(0, 50, 28), Hue(0xE0A858))
            .Form(Box(-56, -8, 112, 12, 6), 0xC89050, shade: 3);
        return new Pic()
            .Fade(arch, new(0, -560), new(0, 0), Hue(0x2A1C4C, 220), Hue(0x2A1C4C, 150), Hue(0x2A1C4C, 0))
            .Fade(arch.Stroked(22), new(0, -560), new(0, -10), Hue(0x9C84DC), Hue(0x8068C0), Hue(0x8068C0, 0))
            .Shine(0, -230, 340, 0xFFE8B8, 150)
            .Put(pennant, -420, -500)
            .Put(pennant, 420, -500);
    }

    /// <summary>Points to the right.</summary>
    public static Pic PageArrow() => new Pic().Add(Poly("-20,-32 30,0 -20,32", 7), Palette.Bone, 6);
}
