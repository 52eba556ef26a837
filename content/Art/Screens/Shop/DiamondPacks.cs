/*
 * Composes packs of diamonds from one gem, repeated in heaps that lie loose, fill a sack or fill a
 * chest. All runs from the smallest pack to the largest, so its order carries meaning for whoever
 * picks by index. It holds functions rather than pictures: each call builds a new Pic, to which
 * Put can add without touching another pack. Heap also serves the shop's goods.
 */
namespace Torvel.Art;

/// <summary>The six packs of diamonds, from a handful to a king's hoard. Each fits 240 by 190 round (0, 0).</summary>
internal static class DiamondPacks
{
    public static readonly Func<Pic>[] All =
    [
        () => new Pic().Put(Heap(rows: 2).Sized(1.15f), 0, 22),
        () => new Pic().Put(Heap(rows: 3).Sized(1.1f), 0, 38),
        Sack,
        () => Coffer(halfWidth: 62, rows: 2),
        () => Coffer(halfWidth: 76, rows: 3).Put(Gem(), -84, 62, -20).Put(Gem(), 84, 62, 20),
        () =>
            Coffer(halfWidth: 84, rows: 3)
                .Put(Heap(rows: 2).Sized(.72f), -78, 70)
                .Put(Heap(rows: 2).Sized(.72f), 78, 70)
                .Put(Motifs.Crown().Fitted(74, 4), 0, -60, -8),
    ];

    /// <summary>A pyramid whose lowest row lies at y 0.</summary>
    public static Pic Heap(int rows)
    {
        var heap = new Pic();
        for (var row = 0; row < rows; row++)
        {
            for (var place = 0; place <= row; place++)
            {
                // Centres the row on 0; 2f keeps the half that integer division would lose. Row 1
                // gives -.5 and .5, so x -24 and 24 with turns of -10 and 10.
                var offset = place - row / 2f;
                // With three rows, y is -64, -32 and 0 from the top down, and the pyramid holds 1
                // + 2 + 3 gems.
                heap.Put(Gem(), offset * 48, (row + 1 - rows) * 32, offset * 20);
            }
        }
        return heap;
    }

    private static Pic Gem() => Items.Diamond().Sized(.95f);

    /// <summary>
    /// The heap goes in before the cloth, which hides its lower part.
    /// </summary>
    private static Pic Sack() =>
        new Pic()
            .Put(Heap(rows: 2), 0, -24)
            .Add(Blob("-40,0! 40,0! 66,44 50,76 0,80 -50,76 -66,44"), Palette.Violet, 10)
            .Add(Blob("-54,-14! 0,-8 54,-14! 40,10! -40,10!"), Palette.Violet, 4)
            .Add(Box(-44, 6, 88, 11, 5), Palette.Gold, 3, line: 4)
            .Put(Gem(), 66, 58, 22);

    /// <summary>
    /// The lid's inside, the heap and the front are stacked in that order, so the gems rise from
    /// behind the front. The gold bands keep 14 from each side, so halfWidth must exceed 44 to keep
    /// them clear of the clasp.
    /// </summary>
    private static Pic Coffer(float halfWidth, int rows) =>
        new Pic()
            .Add(Box(-halfWidth + 4, -46, 2 * halfWidth - 8, 80, 24), Palette.Leather.Far, 0, 0)
            .Put(Heap(rows), 0, 6)
            .Add(Box(-halfWidth, 20, 2 * halfWidth, 58, 8), Palette.Planks, 7)
            .Add(Box(-halfWidth + 14, 20, 16, 58), Palette.Gold, 3, line: 4)
            .Add(Box(halfWidth - 30, 20, 16, 58), Palette.Gold, 3, line: 4)
            .Add(Box(-halfWidth - 4, 16, 2 * halfWidth + 8, 14, 6), Palette.Gold, 4, line: 4)
            .Add(Blob("-14,16! 14,16! 14,42 0,54! -14,42"), Palette.Gold, 4, line: 4)
            .Dab(Oval(0, 33, 5, 7), Bits.Dark);
}
