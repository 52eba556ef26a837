using System.Diagnostics.CodeAnalysis;

namespace Torvel;

/// <summary>The three cuts of the font family that the current language is written in.</summary>
public sealed class FontsManager
{
    /// <summary>Pixels. Below this the strokes of dense characters run together.</summary>
    private const float LeastChineseSize = 40;

    private readonly Resources resources;
    private readonly int multiplier;

    /// <param name="resources">Where the fonts are loaded from.</param>
    /// <param name="multiplier">
    /// Picks the small or the large set; see <see cref="MainManager.SystemFontMultiplier"/>.
    /// </param>
    /// <param name="language">The language to begin with.</param>
    public FontsManager(Resources resources, int multiplier, Languages language)
    {
        this.resources = resources;
        this.multiplier = multiplier;
        Load(GetFontTypeForLanguage(language));
    }

    public enum FontTypes
    {
        NotSet,
        Normal,
        Chinese,
    }

    public FontTypes CurrentFontType { get; private set; }

    /// <summary>The everyday cut, with a shadow.</summary>
    public Font CurrentNormalFont { get; private set; }

    public Font CurrentNoShadowFont { get; private set; }

    public Font CurrentBigFont { get; private set; }

    /// <summary>World units by which a text in this cut is raised, so that both families sit at one height.</summary>
    public float CurrentNormalFontYOffset { get; private set; }

    public float CurrentNoShadowFontYOffset { get; private set; }

    public float CurrentBigFontYOffset { get; private set; }

    public static FontTypes GetFontTypeForLanguage(Languages language) =>
        language == Languages.Chinese ? FontTypes.Chinese : FontTypes.Normal;

    /// <summary>The size for small words, in pixels: the one asked for, or the least that the script can be read at.</summary>
    public float Legible(float size) => CurrentFontType == FontTypes.Chinese ? MathF.Max(size, LeastChineseSize) : size;

    public void ReloadFonts(Languages language)
    {
        var family = GetFontTypeForLanguage(language);
        if (family != CurrentFontType)
            Load(family);
    }

    [MemberNotNull(nameof(CurrentNormalFont), nameof(CurrentNoShadowFont), nameof(CurrentBigFont))]
    private void Load(FontTypes family)
    {
        CurrentFontType = family;
        var isChinese = family == FontTypes.Chinese;
        CurrentNormalFont = resources.Font(isChinese ? $"chfont{multiplier}data" : $"font{multiplier} data");
        CurrentNoShadowFont = resources.Font(
            isChinese ? $"chfontnosh{multiplier}data" : $"fontNoShadow{multiplier} data"
        );
        CurrentBigFont = resources.Font(isChinese ? $"chfontbig{multiplier}data" : $"fontBig{multiplier} data");
        CurrentNormalFontYOffset = isChinese ? 0.035f : 0;
        CurrentNoShadowFontYOffset = isChinese ? 0.05f : 0;
        CurrentBigFontYOffset = isChinese ? -0.035f : 0;
    }
}
