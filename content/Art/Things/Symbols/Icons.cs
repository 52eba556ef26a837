/*
 * Paints the powerups' symbols in code and hands each back as a Pic. The methods here start a new
 * Pic, add shapes from back to front and return it, so they can be called in any order and share
 * only read-only tones. Drawing on a Pic changes it in place, and a later shape covers an earlier
 * one, so the order of a chain is part of the picture. Some tilted things are drawn straight in an
 * inner Pic and turned as a whole by Put: 42 degrees for the spear, -40 for the bow.
 */
namespace Torvel.Art;

/// <summary>Symbols of about 120 by 120 around (0, 0). This part has those of the powerups.</summary>
internal static partial class Icons
{
    private static readonly Tone Ice = 0x9FE6FF;
    /// <summary>
    /// Equal to the default steel of Motifs.Blade, which has to repeat the number because a default
    /// argument must be a constant and a Tone is not. Change both to keep the metals alike.
    /// </summary>
    private static readonly Tone Steel = 0xD5E2F0;

    /// <summary>A spear, pointing up to the right.</summary>
    public static Pic Spear() =>
        new Pic().Put(
            new Pic()
                .Add(Box(-6, -40, 12, 104, 4), Palette.Planks, 4)
                .Add(Blob("0,-80! 20,-46 12,-24! -12,-24! -20,-46"), Steel, 0)
                .Dab(Box(0, -90, 40, 80), Steel.Shade)
                .Add(Box(-14, -30, 28, 14, 5), Palette.Red, 4),
            0,
            0,
            42
        );

    /// <summary>A yellow bolt.</summary>
    public static Pic Lightning() =>
        new Pic().Add(Poly("14,-58 -36,8 -8,8 -20,56 38,-16 8,-16 34,-58", 4), 0xFFE04D, 8);

    /// <summary>A ball of snow.</summary>
    public static Pic Snowball() =>
        new Pic()
            .Add(Oval(0, 0, 46), 0xEFF8FF, 14)
            .Dab(Oval(-16, -18, 9, 6, -35), Bits.White)
            .Dab(Oval(14, 8, 7, 5), new SKColor(0xFFB8D4F5))
            .Dab(Oval(-12, 18, 6, 4), new SKColor(0xFFB8D4F5));

    /// <summary>A cannon on its wheel, muzzle up to the right.</summary>
    public static Pic Cannon() =>
        new Pic()
            .Add(Blob("-48,-10! -34,-40 4,-40 22,-10!"), Palette.Planks, 6)
            .Put(
                new Pic()
                    .Add(Oval(-44, 0, 9), Palette.Gold, 3)
                    .Add(Blob("-38,-14 -24,-24 10,-22! 44,-18! 44,18! 10,22! -24,24 -38,14"), Palette.Iron, 10)
                    .Line(Line("-16,-30 -16,30"), 9, Palette.Gold.Base)
                    .Add(Box(34, -23, 16, 46, 5), Palette.Gold, 5),
                -2,
                -48,
                -24
            )
            .Add(Oval(-10, -21, 21), Palette.Planks, 5)
            .Add(Oval(-10, -21, 8), Palette.Gold, 3, 2)
            .Sized(.96f)
            .Centred();

    /// <summary>A bow with its arrow.</summary>
    public static Pic Bow() =>
        new Pic()
            .Put(
                new Pic()
                    .Add(Box(-58, -3, 104, 6, 2), Palette.Planks, 0, 0)
                    .Add(Poly("70,0 40,-16 40,16", 2), Steel, 5)
                    .Add(Poly("-62,-12 -40,-12 -32,0 -40,12 -62,12 -54,0", 2), Palette.Red, 4)
                    .Add(Stroke("-14,-58 14,-44 28,0 14,44 -14,58", 13), Palette.Planks, 5)
                    .Add(Box(16, -14, 20, 28, 6), Palette.Red, 4),
                0,
                0,
                -40
            )
            .Flat(Stroke("-48,-35 27,54", 3), Bits.White.WithAlpha(200));

    /// <summary>A green drop with a skull's face.</summary>
    public static Pic Poison() =>
        new Pic()
            .Add(Blob("0,-60! 22,-24 42,4 36,38 0,54 -36,38 -42,4 -22,-24"), 0x7ED321, 12)
            .Dab(Oval(-14, 12, 9, 11, 12), Bits.Dark)
            .Dab(Oval(14, 12, 9, 11, -12), Bits.Dark)
            .Dab(Box(-12, 32, 24, 6, 3), Bits.Dark)
            .Gloss(-16, -16, 6, 12, 30);

    /// <summary>A flame.</summary>
    public static Pic Fire(uint color = 0xFF6A2E) =>
        new Pic()
            .Add(
                Blob("-4,-60! 26,-30 28,-12 42,-24! 52,14 28,50 -6,56 -42,40 -50,4 -34,-24! -24,-8 -20,-32"),
                color,
                10
            )
            .On(Blob("4,-16! 24,8 24,32 4,48 -20,38 -20,12 -8,8"), 0xFFD84D);

    /// <summary>A snowflake.</summary>
    public static Pic Freeze()
    {
        // One bar through the middle, from -56 to 56, makes two opposite arms, so three bars give
        // the six arms.
        var flake = Box(-6, -56, 12, 112, 5);
        // Puts a V on each arm, open outwards: for y = -34 the points are -18,-46 0,-34 18,-46, as
        // 34 * 1.35 = 45.9 is rounded. Whole numbers also keep a culture's decimal comma out of a
        // text where commas part x from y.
        foreach (var y in new[] { -34, 34 })
            flake = flake.And(Stroke($"-18,{y * 1.35f:0} 0,{y} 18,{y * 1.35f:0}", 10));
        // Both turns start from the upright bar. The three are joined before the single Add, so
        // the flake is coloured and inked as one shape.
        return new Pic().Add(flake.And(flake.Turn(60)).And(flake.Turn(120)), Ice, 4).Flat(Oval(0, 0, 9), Bits.White);
    }

    /// <summary>A sabre with the trails of its strokes.</summary>
    public static Pic RapidSlash()
    {
        var pic = new Pic();
        // The fainter trail lies further from the blade and is painted first, so the stronger one
        // overlaps it. Both alphas fit a byte.
        foreach (var (x, alpha) in new[] { (-34, 160), (-17, 210) })
            pic.Flat(Blob("-14,-50! 22,-22 26,18 4,52! 10,14 4,-20").Move(x, 0), Bits.White.WithAlpha((byte)alpha));
        // The sword comes last to lie over its trails.
        return pic.Put(
            new Sword(Blades.Cutlass, Guards.Bar, Palette.Bone, Palette.Gold, Palette.Red).Draw(),
            4,
            36,
            28,
            .95f
        );
    }
}
