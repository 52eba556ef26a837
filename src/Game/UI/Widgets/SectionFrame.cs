namespace Torvel;

/// <summary>
/// What every section has: a blocker and a backdrop over the screen, and the top line with title and close button.
/// </summary>
public sealed class SectionFrame
{
    private const float BackdropDepth = 10;
    private const float TopLineDepth = -5;
    private const float TitleSize = 56;

    private readonly Node topLine;

    /// <param name="section">The section's node, at the world's origin.</param>
    /// <param name="title">May be changed later, through <see cref="Title"/>.</param>
    /// <param name="backdrop">A tile.</param>
    /// <param name="titleSize">Pixels.</param>
    public SectionFrame(Node section, string title, string backdrop = Skin.Backdrop, float titleSize = TitleSize)
    {
        section.AddBlocker(Screen, BackdropDepth);
        Background = section.AddTiled(backdrop, Screen.Width, Screen.Height, z: BackdropDepth);

        topLine = section.AddChild("TopLine", z: TopLineDepth);
        Underlay = topLine.AddSprite(Skin.TopLine);
        Underlay.Scale = new Vector2(Screen.Width / Underlay.Width, 1);
        Underlay.CenterX = 0;
        Underlay.Top = Screen.Top;

        CloseButton = topLine.AddButton("CloseButton", Skin.CloseButton);
        CloseButton.Right = Screen.Right - UIScreenOffset;
        CloseButton.Top = Screen.Top - UIScreenOffset;

        Title = topLine.AddScroll(title, titleSize, y: CloseButton.CenterY, style: ScrollStyle.Title);
        KeepTitleWithin(CloseButton.Left);
    }

    public TiledSprite Background { get; }
    public Sprite Underlay { get; }
    public Button CloseButton { get; }
    public ScrollWithText Title { get; }

    /// <summary>The screen below the top line; its fringe hangs over this.</summary>
    public Rect Body => Screen with { Height = CloseButton.Bottom - UIScreenOffset - Screen.Bottom };

    /// <summary>Puts a pad at the left end of the top line. A second one has to be moved by its caller.</summary>
    public UICurrencyPad AddPad(CurrencyTypes currency)
    {
        var pad = topLine.AddPart(new UICurrencyPad(currency), y: CloseButton.CenterY, name: $"{currency}Pad");
        pad.Left = Screen.Left + UIScreenOffset;
        KeepTitleWithin(-pad.Right);
        return pad;
    }

    private void KeepTitleWithin(float distanceFromMiddle)
    {
        var ends = Title.Width - Title.Label.Width;
        Title.Label.MaxWidth = 2 * (distanceFromMiddle - UIScreenOffset) - ends;
        Title.SetText(Title.Label.Text);
    }
}
