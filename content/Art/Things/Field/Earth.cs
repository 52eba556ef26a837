/*
 * Paints a tall backdrop of soil whose colours all start from At, so that layers, pebbles, bones
 * and crystals match the earth at their depth. Draw lays the gradient, then four wavy layers from
 * top to bottom, then the details, and finally cuts off what sticks out. The helpers draw on the
 * Pic they are given and return it for chaining, so their order is also the order of overlap.
 */
namespace Torvel.Art;

/// <summary>The earth behind the lower bars. It is calm in the middle, where the powerups are.</summary>
internal static class Earth
{
    public const int Width = 1280;
    public const int Height = 1067;

    private const float MiddleDepth = 420;
    private const float LowDepth = 900;

    private static readonly SKColor Top = new(0xFFB0764E);
    private static readonly SKColor Middle = new(0xFF8A5560);
    private static readonly SKColor Low = new(0xFF59447A);

    /// <summary>From its upper left corner.</summary>
    public static Pic Draw()
    {
        // Takes eleven colours at equal steps of 106.7, from depth 0 to the full height, so that
        // the gradient follows the bend At makes at MiddleDepth.
        SKColor[] depths = [.. Enumerable.Range(0, 11).Select(step => At(step * Height / 10f))];
        var earth = new Pic().Fade(Box(0, 0, Width, Height), new(0, 0), new(0, Height), depths);
        foreach (var (index, y) in new[] { 200f, 400, 610, 800 }.Index())
        {
            // The layer is drawn three times: light, then dark 6 lower, which leaves a thin bright
            // edge, then half clear 70 lower, which softens the way down.
            var layer = Layer(y, index + 1);
            earth
                .Flat(layer, At(y, .2f))
                .Flat(layer.Move(0, 6), At(y, -.1f))
                .Flat(layer.Move(0, 70), At(y + 70, -.03f).WithAlpha(90));
        }
        return earth
            .Pebbles()
            .DragonBones()
            .Crystals(70, 500, 1.5f, 0x5FE0FF)
            .Crystals(1215, 520, 1.3f, 0xF58FDE)
            .Crystals(30, 860, 1, 0xF58FDE)
            .Cut(Width, Height);
    }

    // The colour at a depth, lighter or darker by a share.
    private static SKColor At(float y, float light = 0)
    {
        // Depth 660, for example, gives (660 - 420) / 480 = 0.5, halfway from Middle to Low. From
        // 900 down the share stays at 1.
        var color =
            y < MiddleDepth
                ? Tone.Mix(Top, Middle, y / MiddleDepth)
                : Tone.Mix(Middle, Low, Math.Min((y - MiddleDepth) / (LowDepth - MiddleDepth), 1));
        return Tone.Mix(color, light > 0 ? new(0xFFFFF0D8) : Bits.Dark, Math.Abs(light));
    }

    private static SKPath Layer(float y, int number) =>
        Build(path =>
        {
            path.MoveTo(0, Height);
            for (var x = 0; x <= Width; x += 8)
            {
                // One full turn spans the width, and both waves repeat a whole number of times, so
                // the left and right ends have the same height. Layer 1 has two large waves, layer
                // 2 three and layer 3 one.
                var angle = x * MathF.Tau / Width;
                path.LineTo(
                    x,
                    y + 20 * MathF.Sin(angle * (number % 3 + 1) + number * 2) + 7 * MathF.Sin(angle * 7 + number)
                );
            }
            path.LineTo(Width, Height);
            path.Close();
        });

    private static Pic Pebbles(this Pic earth)
    {
        var chance = new Chance(5);
        for (var index = 0; index < 74; index++)
        {
            var (x, y) = (chance.To(Width), chance.Between(100, Height - 20));
            // One pebble in five, 15 of the 74, may grow to 38 instead of 22.
            var (size, turn) = (chance.Between(8, index % 5 == 0 ? 38 : 22), chance.Between(-30, 30));
            earth
                .Flat(Oval(x + 2, y + 5, size * 1.35f, size, turn), At(y, -.3f))
                .Flat(Oval(x, y, size * 1.35f, size, turn), At(y, .1f))
                .Flat(Oval(x - size * .35f, y - size * .35f, size * .6f, size * .3f, turn), At(y, .24f));
        }
        return earth;
    }

    private static Pic DragonBones(this Pic earth)
    {
        // Both colours are taken at depth 200, so the whole skeleton has one shade.
        var (bone, hollow) = (At(200, .5f), At(200, -.25f));
        // The numbers are whole, so the text holds no decimal separators; 1010 and 66 give
        // "1010,196 988,233 1004,262".
        foreach (var (x, length) in new[] { (1010, 66), (1054, 84), (1100, 88), (1146, 74), (1190, 52) })
            earth.Flat(Stroke($"{x},196 {x - 22},{200 + length / 2} {x - 6},{196 + length}", 13), bone);
        return earth
            // spine
            .Flat(Stroke("950,190 1040,176 1140,180 1230,214 1290,276", 20), bone)
            // skull
            .Flat(Blob("966,150 930,128 884,136 850,166 806,186 800,212 830,226 880,224 930,228 966,206"), bone)
            .Flat(Oval(902, 170, 15, 17), hollow)
            .Flat(Oval(826, 194, 6, 5), hollow)
            .Flat(Poly("820,214 832,214 826,232", 1), bone)
            .Flat(Stroke("826,246 880,250 940,236", 14), bone);
    }

    private static Pic Crystals(this Pic earth, float x, float y, float size, Tone stone)
    {
        // The shard's foot is at (0, 0), so the three copies turn and grow from the ground. Mixing
        // in the earth's colour dulls them with depth.
        var shard = new Pic()
            .Flat(Poly("-12,0 -13,-46 0,-68 13,-44 12,0", 2), Tone.Mix(stone.Base, At(y), .45f))
            .Flat(Poly("2,0 0,-66 13,-44 12,0", 1), Tone.Mix(stone.Shade, At(y), .45f));
        return earth
            .Put(shard, x - 20 * size, y, -24, size)
            .Put(shard, x + 22 * size, y, 22, size)
            .Put(shard, x, y, 0, size);
    }
}
