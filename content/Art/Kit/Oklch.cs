/*
 * Turns screen colours into lightness, strength and hue and back, so that one can change without
 * the others. From straightens the screen's curve, mixes the channels, takes cube roots and reads
 * the result as an angle and a length; ToColor runs the same steps backwards. The number tables in
 * both are inverses, so they must change together. Alpha is dropped: colours come back opaque.
 */
namespace Torvel.Art;

/// <summary>A colour in the OKLCH space: lightness 0–1, strength 0–.3, hue in degrees.</summary>
internal readonly record struct Oklch(float Lightness, float Strength, float Hue)
{
    public static Oklch From(SKColor color)
    {
        var (red, green, blue) = (Linear(color.Red), Linear(color.Green), Linear(color.Blue));
        var l = MathF.Cbrt(.4122214708f * red + .5363325363f * green + .0514459929f * blue);
        var m = MathF.Cbrt(.2119034982f * red + .6806995451f * green + .1073969566f * blue);
        var s = MathF.Cbrt(.0883024619f * red + .2817188376f * green + .6299787005f * blue);
        var a = 1.9779984951f * l - 2.4285922050f * m + .4505937099f * s;
        var b = .0259040371f * l + .7827717662f * m - .8086757660f * s;
        // Atan2 gives -180 to 180, so a blue at 264 degrees reads as -96; ToColor only needs sine
        // and cosine and takes either.
        return new(
            .2104542553f * l + .7936177850f * m - .0040720468f * s,
            MathF.Sqrt(a * a + b * b),
            float.RadiansToDegrees(MathF.Atan2(b, a))
        );
    }

    /// <summary>Takes strength away until a screen can show the colour: plain clipping turns greens to poison.</summary>
    public SKColor ToColor()
    {
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(Hue));
        // The first pass tries the full strength, so a colour that fits keeps it. The floor of
        // .005 ends the loop even when the lightness itself can't be shown.
        for (var strength = Strength; ; strength *= .97f)
        {
            var (a, b) = (strength * cosine, strength * sine);
            var l = Cube(Lightness + .3963377774f * a + .2158037573f * b);
            var m = Cube(Lightness - .1055613458f * a - .0638541728f * b);
            var s = Cube(Lightness - .0894841775f * a - 1.2914855480f * b);
            var red = 4.0767416621f * l - 3.3077115913f * m + .2309699292f * s;
            var green = -1.2684380046f * l + 2.6097574011f * m - .3413193965f * s;
            var blue = -.0041960863f * l - .7034186147f * m + 1.7076147010f * s;
            if (strength < .005f || (CanShow(red) && CanShow(green) && CanShow(blue)))
                return new(Encoded(red), Encoded(green), Encoded(blue));
        }
    }

    private static float Cube(float value) => value * value * value;

    /// <summary>
    /// The slack absorbs rounding, so pure colours aren't dulled; Encoded clamps the rest.
    /// </summary>
    private static bool CanShow(float linear) => linear is > -.002f and < 1.002f;

    private static float Linear(byte encoded)
    {
        var share = encoded / 255f;
        return share <= .04045f ? share / 12.92f : MathF.Pow((share + .055f) / 1.055f, 2.4f);
    }

    private static byte Encoded(float linear)
    {
        // Negative input takes the straight branch, because Pow would give NaN.
        var share = linear <= .0031308f ? 12.92f * linear : 1.055f * MathF.Pow(linear, 1 / 2.4f) - .055f;
        return (byte)Math.Clamp(MathF.Round(255 * share), 0, 255);
    }
}
