namespace Torvel;

/// <summary>Gives the text mesh of its node the font of the current language, in one of three cuts.</summary>
public sealed class CustomTextMesh(FontCut cut = FontCut.Normal) : Component
{
    /// <summary>Pixels of the normal cuts at text scale 1.</summary>
    public const float NormalSize = 46;

    private const float BigSize = 74;

    private bool useShadowedFont = cut != FontCut.NoShadow;
    private bool useBigFont = cut == FontCut.Big;
    private float currentYOffset;
    private bool initCompleted;

    public TextMesh TextMeshComponent => field ??= Node.Get<TextMesh>() ?? Node.Add(new TextMesh());

    /// <summary>In pixels, 100 to the unit. A change of the cut keeps the text's scale, and so changes this.</summary>
    public float FontSize
    {
        get => TextMeshComponent.Scale.Y * PixelsAtScaleOne;
        set => TextMeshComponent.Scale = new Vector2(value / PixelsAtScaleOne);
    }

    // The small set of fonts has half the size.
    private float PixelsAtScaleOne =>
        (useBigFont ? BigSize : NormalSize) * Root.SystemFontMultiplier / MainManager.MAX_SYSTEM_FONT_MULTIPLER;

    public void SetShadow(bool shadowed)
    {
        useShadowedFont = shadowed;
        ApplyCurrentFont();
    }

    public void SetBig(bool big)
    {
        useBigFont = big;
        ApplyCurrentFont();
    }

    /// <summary>
    /// The font is set at once, for layouts to measure; its offset waits for the start, when they are done.
    /// </summary>
    public void ApplyCurrentFont()
    {
        var fonts = Root.GlobalFonts;
        (TextMeshComponent.Font, var offset) =
            useBigFont ? (fonts.CurrentBigFont, fonts.CurrentBigFontYOffset)
            : useShadowedFont ? (fonts.CurrentNormalFont, fonts.CurrentNormalFontYOffset)
            : (fonts.CurrentNoShadowFont, fonts.CurrentNoShadowFontYOffset);
        if (!initCompleted)
            return;

        Node.LocalY += offset - currentYOffset;
        currentYOffset = offset;
    }

    protected override void OnCreated()
    {
        FontSize = useBigFont ? BigSize : NormalSize;
        ApplyCurrentFont();
    }

    protected override void OnStart()
    {
        initCompleted = true;
        ApplyCurrentFont();
    }
}
