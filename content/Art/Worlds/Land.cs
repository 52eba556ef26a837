namespace Torvel.Art;

/// <summary>
/// What all backdrops are painted with. They have no ink, and whatever leaves a tile at one end comes in at the other.
/// </summary>
internal static class Land
{
    /// <summary>The width of every tile: the screen's.</summary>
    public const float Width = 1280;

    private const float Overhang = 32;
    private const float Depth = 760;

    public static SKColor Hue(uint rgb, byte alpha = 255) => new SKColor(rgb).WithAlpha(alpha);

    /// <summary>Exactly one tile, with the pivot in the middle of its upper edge.</summary>
    public static Picture Tile(this Picture picture, float height) => picture.Cut(0, 0, Width, height).Anchor(.5f, 0);

    /// <summary>A solid shape as backdrops have them: no ink, and tones close together.</summary>
    public static Pic Form(this Pic pic, SKPath shape, Tone tone, float shade = 0, float rim = 0) =>
        pic.Add(shape, tone.Calm, shade, rim, line: 0);

    /// <summary>A round light that thins out towards its edge.</summary>
    public static Pic Shine(this Pic pic, float x, float y, float radius, uint rgb, byte alpha = 150) =>
        pic.Glow(x, y, radius, Hue(rgb, alpha), Hue(rgb, (byte)(alpha / 3)), Hue(rgb, 0));

    /// <summary>The shadow at the foot of a thing whose origin is on the ground.</summary>
    public static Pic Footing(float radius) => new Pic().Flat(Oval(8, 2, radius, radius / 6), Bits.Dark.WithAlpha(40));

    /// <summary>The thing as seen through much air: mixed with the horizon's colour.</summary>
    public static Pic Hazed(this Pic thing, uint rgb, float share) =>
        new Pic()
            .Put(thing)
            .Flat(
                Box(-2 * Width, -Width, 5 * Width, 3 * Width),
                Hue(rgb, (byte)(share * 255)),
                mode: SKBlendMode.SrcATop
            );

    /// <summary>A stripe across the tile whose colours change evenly from top to bottom.</summary>
    public static Pic Wash(this Pic pic, float top, float bottom, params SKColor[] colors) =>
        pic.Fade(Box(-Overhang, top, Width + 2 * Overhang, Depth - top), new(0, top), new(0, bottom), colors);

    /// <summary>Fog that thickens from nothing at one height to full at another.</summary>
    public static Pic Mist(this Pic pic, float top, float bottom, uint rgb, byte alpha = 255) =>
        pic.Wash(top, bottom, Hue(rgb, 0), Hue(rgb, alpha));

    /// <summary>All below a wavy line that meets itself at the tile's ends. The seed picks the waves.</summary>
    public static SKPath Ridge(float y, float wave, int seed) =>
        Build(path =>
        {
            path.MoveTo(-Overhang, Depth);
            for (var x = -Overhang; x <= Width + Overhang; x += 8)
            {
                var angle = x * MathF.Tau / Width;
                var swell = MathF.Sin(angle * (1 + seed % 3) + seed);
                var ripple = MathF.Sin(angle * (3 + seed % 4) + seed * 2);
                path.LineTo(x, y + wave * (.6f * swell + .4f * ripple));
            }
            path.LineTo(Width + Overhang, Depth);
            path.Close();
        });

    /// <summary>A wavy stripe across the tile.</summary>
    public static SKPath Band(float y, float height, float wave, int seed) =>
        Ridge(y, wave, seed).Without(Ridge(y + height, wave, seed + 3));

    /// <summary>Rolling ground with a lit crest, darker further down.</summary>
    public static Pic Hill(this Pic pic, float y, float wave, int seed, Tone tone) =>
        pic.Flat(Ridge(y, wave, seed), tone.Calm.Light)
            .Fade(Ridge(y + 6, wave, seed), new(0, y - wave), new(0, y + 160), tone.Base, tone.Calm.Shade);

    /// <summary>Puts a thing on the tile, and again at the other end if it sticks out. A negative size mirrors it.</summary>
    public static Pic Place(this Pic pic, Pic thing, float x, float y, float size = 1, float turn = 0)
    {
        foreach (var at in (float[])[x - Width, x, x + Width])
        {
            var placed = new Pic().Put(thing, at, y, turn, size);
            if (placed.Bounds.Right > 0 && placed.Bounds.Left < Width)
                pic.Put(placed);
        }
        return pic;
    }

    /// <summary>Spreads things loosely over the tile's width, taking the kinds in turn, each a little different.</summary>
    public static Pic Strew(this Pic pic, int count, (float Top, float Bottom) y, float size, params Pic[] kinds)
    {
        var chance = new Chance(count * 31 + (int)y.Top * 7 + (int)y.Bottom);
        for (var i = 0; i < count; i++)
        {
            var x = (i + chance.To(.8f)) * Width / count;
            pic.Place(kinds[i % kinds.Length], x, chance.Between(y.Top, y.Bottom), size * chance.Between(.78f, 1.22f));
        }
        return pic;
    }

    /// <summary>The same thing at even steps across the tile.</summary>
    public static Pic Repeat(this Pic pic, Pic thing, int count, float y, float first = 0)
    {
        for (var i = 0; i < count; i++)
            pic.Place(thing, first + i * Width / count, y);
        return pic;
    }

    /// <summary>One silhouette of round humps down to the tile's foot: far clouds, far woods.</summary>
    public static Pic Bank(this Pic pic, float y, float radius, uint rgb) =>
        pic.Strew((int)(Width / radius), (y - radius * .5f, y), 1, new Pic().Flat(Oval(0, 0, radius), Hue(rgb)))
            .Flat(Ridge(y, 0, 0), Hue(rgb));
}
