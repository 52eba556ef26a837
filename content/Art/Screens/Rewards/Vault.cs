namespace Torvel.Art;

/// <summary>The treasure vault behind a boss's chest.</summary>
internal static class Vault
{
    private static readonly SKColor Night = new(0xFF1E1338);
    private static readonly SKColor Lamplight = new(0xFFFFE2C4);
    private static readonly SKColor Joint = new(0x70241445);

    /// <summary>Dark violet that glows behind the chest; (0, 0) is the middle of the screen.</summary>
    public static Pic Wall() =>
        new Pic()
            .Fade(Box(-660, -1160, 1320, 2320), new(0, -1140), new(0, 500), Night, new(0xFF3A2366), new(0xFF55308F))
            .Glow(0, 260, 900, new(0xFFC58CF0), new(0xA08A4FD0), new(0x406A3BB0), new(0x006A3BB0));

    /// <summary>The light that bursts from the chest.</summary>
    public static Pic Rays() => Eyrie.Rays(Lamplight, strength: .62f);

    /// <summary>Flagstones that run to the wall; origin where the chest stands.</summary>
    public static Pic Floor()
    {
        var floor = new Pic()
            .Fade(Box(-680, -30, 1360, 680), new(0, -30), new(0, 600), new(0xFF6A41A8), new(0xFF3E2672), Night)
            .Flat(Oval(0, 30, 470, 70), new(0x70D9A6FF), blur: 40);
        for (var joint = -7; joint <= 7; joint++)
            floor.Flat(Stroke($"{joint * 110},-30 {joint * 330},640", 5), Joint);
        foreach (var y in new[] { 36, 128, 268, 470 })
            floor.Flat(Box(-680, y, 1360, 5), Joint);
        return floor.Flat(Box(-680, -30, 1360, 7), Pic.InkColor).Flat(Oval(0, 0, 290, 30), new(0x90170C30), blur: 8);
    }

    /// <summary>Coins and gems against the left edge; origin at its foot, on that edge.</summary>
    public static Pic Heap()
    {
        const int Rows = 7;
        var chance = new Chance(4);
        var heap = new Pic()
            .Flat(Oval(120, 2, 260, 20), new(0x70170C30), blur: 6)
            .Add(Blob("-40,0! -40,-220! 50,-212 160,-130 270,-52 350,0!"), Palette.Gold.Far, 0);
        for (var row = 0; row < Rows; row++)
        {
            for (float x = row % 2 * -24; x <= 30 + 47 * row; x += 48)
            {
                var y = -206 + 30 * row + chance.Between(-5, 5);
                heap.Put(Items.Coin(), x + chance.Between(-5, 5), y, chance.Between(-50, 50));
            }
        }
        return heap.Put(Items.Diamond(), 70, -150, -16)
            .Put(Items.Diamond(0xF0568E), 190, -56, 20)
            .Flat(Spark(120, -176, 24), Bits.White)
            .Flat(Spark(40, -70, 16), Bits.White);
    }

    /// <summary>A chest at twice its size, with the origin in the middle of its foot.</summary>
    public static Pic OnItsFoot(Pic chest) => new Pic().Put(chest, 0, -260, size: 2);
}
