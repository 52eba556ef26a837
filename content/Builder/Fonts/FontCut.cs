namespace Torvel.Builder;

/// <summary>One look of the letters. Lengths are pixels of the large set, 100 to a world unit at text scale 1.</summary>
/// <param name="Name">The name that the game loads, with {0} for the font multiplier.</param>
/// <param name="Ink">The width of the outline; the shadow is the outline once more, a little lower.</param>
/// <param name="Lift">How far the game raises texts in this cut; the glyphs stand as much lower, and so centred.</param>
internal sealed record FontCut(
    string Name,
    float Em,
    float Ink,
    bool IsGold = false,
    bool IsChinese = false,
    float Lift = 0
)
{
    private const float NormalEm = 46;
    private const float BigEm = 74;

    /// <summary>The large set and the small one.</summary>
    public static readonly int[] Multipliers = [4, 2];

    public static readonly FontCut[] All =
    [
        new("font{0} data", NormalEm, Ink: 4.6f),
        new("fontNoShadow{0} data", NormalEm, Ink: 0),
        new("fontBig{0} data", BigEm, Ink: 6.6f, IsGold: true),
        new("chfont{0}data", NormalEm, Ink: 4.6f, IsChinese: true, Lift: 3.5f),
        new("chfontnosh{0}data", NormalEm, Ink: 0, IsChinese: true, Lift: 5),
        new("chfontbig{0}data", BigEm, Ink: 6.6f, IsGold: true, IsChinese: true, Lift: -3.5f),
    ];

    public float LineHeight => MathF.Round(Em * 1.13f);

    /// <summary>From the top of the line, in whose middle the capitals stand.</summary>
    public float Baseline => LineHeight / 2 + Em * .355f + Lift;

    /// <summary>Added to each advance, or a glyph's outline would cover the edge of the one before.</summary>
    public float Tracking => Ink * .35f;

    public static float ScaleOf(int multiplier) => multiplier / 4f;

    public string NameFor(int multiplier) => string.Format(Name, multiplier);
}
