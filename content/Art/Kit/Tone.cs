namespace Torvel.Art;

/// <summary>Four steps of one colour. Solid shapes are painted with tones, never with loose colours.</summary>
public readonly record struct Tone(SKColor Light, SKColor Base, SKColor Shade, SKColor Deep)
{
    private const float WarmHue = 95;
    private const float CoolHue = 300;

    /// <summary>For the parts of a figure that are turned away from us: one step darker.</summary>
    public Tone Far => new(Base, Shade, Deep, Deep);

    /// <summary>For backdrops: the steps closer together.</summary>
    public Tone Calm => new(Mix(Base, Light, .6f), Base, Mix(Base, Shade, .5f), Shade);

    /// <summary>Lets 0xRRGGBB stand wherever a tone is asked for.</summary>
    public static implicit operator Tone(uint rgb) => Of(rgb);

    /// <summary>The steps of 0xRRGGBB: shadows turn cooler and a little richer, lights turn warmer.</summary>
    public static Tone Of(uint rgb)
    {
        var (lightness, strength, hue) = Oklch.From(new SKColor(0xFF000000 | rgb));
        return new(
            new Oklch(lightness + (1 - lightness) * .5f, strength * .8f, Toward(hue, WarmHue, .12f)).ToColor(),
            new Oklch(lightness, strength, hue).ToColor(),
            new Oklch(lightness * .82f, strength * .87f + .006f, Toward(hue, CoolHue, .09f)).ToColor(),
            new Oklch(lightness * .62f, strength * .78f + .012f, Toward(hue, CoolHue, .2f)).ToColor()
        );
    }

    /// <summary>The colour that lies the given share of the way from one to another.</summary>
    public static SKColor Mix(SKColor from, SKColor to, float share) =>
        new(
            (byte)(from.Red + (to.Red - from.Red) * share),
            (byte)(from.Green + (to.Green - from.Green) * share),
            (byte)(from.Blue + (to.Blue - from.Blue) * share),
            (byte)(from.Alpha + (to.Alpha - from.Alpha) * share)
        );

    private static float Toward(float hue, float target, float share) =>
        hue + Math.Clamp(((target - hue + 540) % 360 - 180) * share, -120 * share, 80 * share);
}
