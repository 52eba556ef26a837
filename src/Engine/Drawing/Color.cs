using System.Globalization;

namespace Torvel.Engine;

/// <summary>Red, green, blue and straight (not premultiplied) alpha, each from 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    /// <summary>As a tint it changes nothing.</summary>
    public static Color White => new(1, 1, 1);

    /// <summary>Opaque black.</summary>
    public static Color Black => new(0, 0, 0);

    /// <summary>White with alpha 0.</summary>
    public static Color Clear => new(1, 1, 1, 0);

    /// <summary>One colour tinted by the other.</summary>
    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    /// <summary>Reads "#RRGGBBAA" or "#RRGGBB"; the "#" may be left out.</summary>
    /// <exception cref="FormatException">The text is neither.</exception>
    public static Color FromHex(string html) =>
        TryParseHex(html.AsSpan().TrimStart('#'), out var color)
            ? color
            : throw new FormatException($"\"{html}\" is not a colour.");

    /// <summary>The colour that lies a share of the way between two others.</summary>
    public static Color Lerp(Color from, Color to, float share) =>
        new(
            float.Lerp(from.R, to.R, share),
            float.Lerp(from.G, to.G, share),
            float.Lerp(from.B, to.B, share),
            float.Lerp(from.A, to.A, share)
        );

    /// <summary>"RRGGBBAA", as the colour codes of texts want it.</summary>
    public string ToHex() => $"{ToByte(R):X2}{ToByte(G):X2}{ToByte(B):X2}{ToByte(A):X2}";

    internal static bool TryParseHex(ReadOnlySpan<char> digits, out Color color)
    {
        color = default;
        if (digits.Length is not (6 or 8) || !uint.TryParse(digits, NumberStyles.AllowHexSpecifier, null, out var bits))
            return false;

        if (digits.Length == 6)
            bits = bits << 8 | 0xFF;
        color = new Color(FromByte(bits >> 24), FromByte(bits >> 16), FromByte(bits >> 8), FromByte(bits));
        return true;
    }

    /// <summary>Easings overshoot, and a renderer that turns 1.01 into a byte would show nearly nothing.</summary>
    internal Color Clamped()
    {
        var held = Vector4.ClampNative(new Vector4(R, G, B, A), Vector4.Zero, Vector4.One);
        return new Color(held.X, held.Y, held.Z, held.W);
    }

    private static float FromByte(uint bits) => (bits & 0xFF) / 255f;

    private static int ToByte(float value) => (int)MathF.Round(Math.Clamp(value, 0, 1) * 255);
}
