namespace Torvel;

/// <summary>The colours of texts and tints.</summary>
public static class Colors
{
    /// <summary>Coins, and the numbers that matter in a sentence.</summary>
    public static readonly Color Gold = new(0.9725f, 0.8862f, 0.2666f);

    /// <summary>The count of treasures, and what a chest pays.</summary>
    public static readonly Color Treasure = Color.FromHex("F0DB42");

    /// <summary>The titles of windows.</summary>
    public static readonly Color Title = Color.FromHex("FFD84D");

    /// <summary>Letters without outline, on paper and in bubbles.</summary>
    public static readonly Color Ink = Color.FromHex("2D1B3F");

    /// <summary>Lines of second rank on a dark ground.</summary>
    public static readonly Color Muted = Color.FromHex("EAE2F5");

    /// <summary>What counts for less than its neighbour: the amount without an offer.</summary>
    public static readonly Color Faded = Color.FromHex("B9B2AA");

    /// <summary>A gain that stands out within a sentence.</summary>
    public static readonly Color Gain = Color.FromHex("00FE00");

    public static readonly Color Green = Color.FromHex("A8E67D");
    public static readonly Color Red = Color.FromHex("FF6B5E");
    public static readonly Color Diamond = Color.FromHex("8FE3FF");

    /// <summary>The fill of a progress bar.</summary>
    public static readonly Color Growth = Color.FromHex("6FD148");

    /// <summary>A tint that darkens: 1 changes nothing, 0 is black.</summary>
    public static Color Grey(float level, float alpha = 1) => new(level, level, level, alpha);

    /// <summary>The code that colours the rest of a text.</summary>
    public static string Code(this Color color) => "^C" + color.ToHex();

    /// <summary>A value in this colour, within a white text.</summary>
    public static string Paint(this Color color, object value) => $"{color.Code()}{value}{Color.White.Code()}";
}
