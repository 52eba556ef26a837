namespace Torvel.Art;

/// <summary>What can be tapped, and the light behind it. The middle is (0, 0) unless said otherwise.</summary>
internal static class Buttons
{
    public enum Face
    {
        Available,
        Unavailable,
        Using,
    }

    /// <summary>A button with a lip to press. Every size is a sprite of its own.</summary>
    public static Pic Button(float width, float height, uint face = 0xE3A25A, float radius = 26)
    {
        Tone tone = face;
        var (x, y) = (-width / 2 + 5, -height / 2 + 5);
        var (innerWidth, innerHeight) = (width - 10, height - 14);
        return new Pic()
            .Flat(Box(x - 4, y + 8, width - 2, height - 10, radius + 4), Bits.Dark.WithAlpha(90))
            .Add(Box(x, y, innerWidth, innerHeight, radius), tone.Far.Far, 0, 0)
            .Add(Box(x, y, innerWidth, innerHeight - 14, radius), tone, 6, 4, line: 0)
            .Dab(Box(x + 9, y + 8, innerWidth - 18, innerHeight * .36f, radius - 8), Bits.White.WithAlpha(45));
    }

    /// <summary>A row's buy button.</summary>
    public static Pic Buy(bool affordable) => Button(270, 146, affordable ? 0x5FBF3Fu : 0x7E7A90, 24);

    /// <summary>Round face of every powerup button, 200 across. The icon tells which powerup it is.</summary>
    public static Pic Powerup(Face face)
    {
        var (ring, disc) = face switch
        {
            Face.Available => (Palette.Gold, (Tone)0x4E62D8),
            Face.Using => ((Tone)0xFF9A3D, (Tone)0xFFD84D),
            _ => (Palette.Rock, (Tone)0x544E6E),
        };
        return new Pic()
            .Flat(Oval(0, 9, 97), Bits.Dark.WithAlpha(90))
            .Add(Oval(0, 2, 93), ring.Far.Far, 0, 0)
            .Add(Oval(0, -5, 88), ring, 8, 5, line: 0)
            .Add(Oval(0, -4, 71), disc, 12, 0, line: 4)
            .Dab(Oval(0, -50, 58, 34), Bits.White.WithAlpha(36));
    }

    /// <summary>A tab on the lists' upper border. Its feet lie under its neighbours'.</summary>
    public static Pic Tab(float width = 160, uint color = 0xE3A25A, float feet = 20) =>
        new Pic().Add(
            Box(-width / 2 + feet, -51, width - 2 * feet, 107, 26)
                .And(
                    Blob(
                        $"{-width / 2 + 5},56! {-width / 2 + feet - 2},44 {-width / 2 + feet + 2},16! {width / 2 - feet - 2},16! {width / 2 - feet + 2},44 {width / 2 - 5},56!"
                    )
                ),
            color,
            6,
            4
        );

    /// <summary>Behind a portrait of the boss carousel, 134 across; a mega-boss also gets a crown of spikes.</summary>
    public static Pic Medal(bool mega = false)
    {
        var pic = new Pic();
        if (mega)
            pic.Add(Fuzz(0, 0, 62, 12, 14), 0xC9403F, 6);
        return pic.Add(Oval(0, 0, 62), mega ? (Tone)0xFF9A3D : Palette.Gold, 6)
            .Add(Oval(0, 0, 51), 0x7FB4E8, 0, 0, line: 4)
            .Dab(Oval(0, -26, 54, 32), Bits.White.WithAlpha(50));
    }

    /// <summary>Turning rays behind whatever can be tapped with profit.</summary>
    public static Pic Flare(float radius, uint color = 0xFFE88A)
    {
        var light = new SKColor(color).WithAlpha(255);
        var rays = Build(path =>
        {
            for (var ray = 0; ray < 10; ray++)
            {
                var sweep = ray % 2 == 0 ? 18 : 11;
                path.AddPath(Sector(0, 0, radius, ray * 36 - 90 - sweep / 2f, sweep));
            }
        });
        return new Pic()
            .Glow(0, 0, radius, light, light, light.WithAlpha(0))
            .Flat(Oval(0, 0, radius + 1).Without(rays), light, mode: SKBlendMode.DstOut)
            .Glow(0, 0, radius * .85f, light.WithAlpha(204), light.WithAlpha(204), light.WithAlpha(0));
    }
}
