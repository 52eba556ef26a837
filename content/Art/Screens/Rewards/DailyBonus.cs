/*
 * Draws the daily bonus's chest, pouch, order and heap of coins, each built afresh from shapes
 * laid over one another. The chest takes its three tones from the caller, while its shape stays
 * the same. Its lining is painted first and reaches under both lid and trunk, and the metal bands
 * come after the wood to cover the seams at about -70 and 72.
 */
namespace Torvel.Art;

/// <summary>The pictures of the daily bonus and its mission.</summary>
internal static class DailyBonus
{
    /// <summary>An open chest from the front; the day's reward is written on its dark lining.</summary>
    public static Pic DayChest(Tone wood, Tone metal, Tone lining) =>
        new Pic()
            // lining
            .Add(Box(-108, -74, 216, 156, 6), wood.Far, 0)
            .Add(Box(-95, -70, 190, 150, 8), lining.Far, 0, 0, line: 3)
            .Glow(0, 4, 88, lining.Light.WithAlpha(90), lining.Light.WithAlpha(0))
            // lid
            .Add(Blob("-114,-68! -108,-100 -78,-116! 78,-116! 108,-100 114,-68!"), wood, 8)
            .Line(Line("-120,-94 120,-94"), 3, wood.Deep)
            .Add(Box(-80, -117, 24, 50, 3).And(Box(56, -117, 24, 50, 3)), metal, 4, line: 4)
            .Add(Box(-117, -78, 234, 15, 7), metal, 4, line: 4)
            .Add(Poly("0,-104 15,-86 0,-68 -15,-86", 3), metal, 4, line: 4)
            // trunk
            .Add(Poly("-114,72 114,72 108,117 -108,117", 8), wood, 8)
            .Add(Box(-112, 72, 24, 45, 5).And(Box(88, 72, 24, 45, 5)), metal, 4, line: 4)
            .Add(Box(-117, 64, 234, 15, 7), metal, 4, line: 4);

    /// <summary>A pouch with a moon on it: the four black ingredients.</summary>
    public static Pic IngredientPouch() =>
        new Pic()
            .Add(
                Blob("-10,-14! -19,-29! 0,-25 19,-29! 10,-14! 28,6 25,25 0,30 -25,25 -28,6"),
                Palette.Violet,
                6,
                line: 4
            )
            .Dab(Oval(0, 10, 13).Without(Oval(7, 6, 11)), Palette.Bone.Base)
            .Add(Box(-14, -17, 28, 7, 3), Palette.Gold, 0, line: 3);

    /// <summary>A sealed order with one line ticked off.</summary>
    public static Pic Order() =>
        new Pic()
            .Add(Box(-56, -66, 112, 132, 6), Palette.Parchment, 9)
            .Line(Line("-6,-32 38,-32"), 7, Palette.Parchment.Deep)
            .Line(Line("-38,-2 38,-2"), 7, Palette.Parchment.Deep)
            .Line(Line("-38,26 6,26"), 7, Palette.Parchment.Deep)
            .Add(Box(-68, -80, 136, 26, 13), Palette.Wood, 6)
            .Add(Box(-68, 54, 136, 26, 13), Palette.Wood, 6)
            .Put(Motifs.Tick().Fitted(42, 3), -30, -32)
            .Add(Fuzz(42, 40, 27, 9, 4), Palette.Red, 5, line: 4)
            .Dab(Star(42, 40, 5, 14, 6), Palette.Gold.Base);

    /// <summary>
    /// The origin is the middle of the single top coin; lower rows are painted later and overlap
    /// the ones above.
    /// </summary>
    public static Pic CoinHeap()
    {
        var heap = new Pic();
        foreach (var (row, count) in new[] { 1, 3, 4, 5 }.Index())
        {
            // The row is centred by (count - 1) / 2f, where the f keeps the half for even counts,
            // then shifted right by 9 for each row. Row 2 with its 4 coins gets x = -48, -4, 40,
            // 84 at y = 58. The remainder gives turns from -32 to 32 in steps of 16, and
            // neighbours in a row never share one.
            for (var i = 0; i < count; i++)
                heap.Put(Items.Coin(), 44 * (i - (count - 1) / 2f) + 9 * row, 29 * row, (i * 3 + row) % 5 * 16 - 32);
        }
        return heap.Put(Items.Diamond(), 84, 52, 18, .9f).Flat(Spark(-46, 4, 15), Bits.White);
    }
}
