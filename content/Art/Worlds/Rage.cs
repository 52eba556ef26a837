using static Torvel.Art.Land;

namespace Torvel.Art;

/// <summary>What hides the scenery while the hero rages: a blaze that rushes by.</summary>
internal static class Rage
{
    /// <summary>A tile like a scenery's far layer. Its streaks are long, because it moves 64 pixels a frame.</summary>
    public static Pic Backdrop() =>
        new Pic()
            .Wash(0, 700, Hue(0x5A1648), Hue(0xB42A44), Hue(0xF2682E), Hue(0xFFC35A))
            .Strew(9, (30, 460), 1.5f, Streak(0x4A1040, 60, 16))
            .Strew(11, (260, 700), 1.3f, Streak(0xFFB03A, 110, 15))
            .Strew(14, (30, 690), .9f, Streak(0xFFF1C2, 130, 5));

    private static Pic Streak(uint rgb, byte alpha, float thickness) =>
        new Pic().Flat(Blob($"-300,0! -160,{-thickness} 340,0! -160,{thickness}"), Hue(rgb, alpha));
}
