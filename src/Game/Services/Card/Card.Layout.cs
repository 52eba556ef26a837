namespace Torvel;

// The card's nodes: built anew for each page, from top to bottom, in a frame as high as they need.
public sealed partial class Card
{
    /// <summary>In front of the loading screen, and just behind the camera.</summary>
    private const float Depth = -390;

    private const float Width = 10.6f;
    private const float Margin = 0.9f;
    private const float InnerWidth = Width - 2 * Margin;
    private const float Gap = 0.55f;
    private const float ButtonGap = 0.2f;
    private const float ShadeAlpha = 0.75f;
    private const float TitleScale = 1.3f;
    private const int NarrowestWrap = 600;
    private const int WrapStep = 20;
    private const float CountdownWidth = 6.6f;

    /// <summary>How far the bar's fill keeps from its frame at each end.</summary>
    private const float CountdownInset = 0.06f;

    /// <summary>A button's lip lifts the middle of its face.</summary>
    private const float CaptionY = 0.08f;

    private static readonly Vector2 ButtonSize = new(6.6f, 1.5f);
    private static readonly Color TitleColor = Color.FromHex("#FFE27A");

    private readonly List<TouchItem> buttons = [];
    private Node view = null!;
    private Node window = null!;
    private Sprite shade = null!;
    private (TextMesh Text, SlicedSprite Fill)? countdown;

    /// <summary>Where the next piece begins, from the top of the window.</summary>
    private float nextY;

    /// <summary>Those of the page on show, top to bottom.</summary>
    public IReadOnlyList<TouchItem> Buttons => buttons;

    private void Build(CardPage page)
    {
        view = Node.AddChild("Card", z: Depth);
        view.Add(new TouchBox { Size = Screen.Size });
        shade = view.AddChild("Shade").Add(NewShade(page));
        window = view.AddChild("Window", z: -0.1f);
        var frame = window.Add(NewSliced("window"));
        var content = window.AddChild("Content");

        nextY = -Margin;
        AddTitle(content, page.Title);
        page.Illustrate?.Invoke(Stack(content.AddChild("Illustration"), IllustrationHeight));
        AddMessage(content, page.Message);
        countdown = page.Countdown > 0 ? AddCountdown(content) : null;
        for (var index = 0; index < page.Captions.Length; index++)
            AddButton(content, page, index);

        var height = Margin - ButtonGap - nextY;
        frame.Size = new Vector2(Width, height) * Viewport.PixelsPerUnit;
        content.LocalPosition = new Vector3(0, height / 2, -0.1f);
    }

    private void TakeDown()
    {
        view.Destroy();
        buttons.Clear();
    }

    private void Animate(CardPage page)
    {
        var opened = Easing.At(Ease.OutCubic, Math.Min(SecondsOpen / OpeningSeconds, 1));
        shade.Alpha = opened * (page.HidesGame ? 1 : ShadeAlpha);
        window.Scale = Vector2.One * float.Lerp(0.8f, 1, opened);
        foreach (var button in buttons)
            button.Node.Scale = Vector2.One * (button.Touch is null ? 1 : 0.95f);

        if (countdown is not var (text, fill))
            return;

        text.Text = Localization.GetEntryWithParams(Entries.HouseAdvertCountdown, page.Countdown - (int)SecondsOpen);
        var length = float.Lerp(0.34f, CountdownWidth - 2 * CountdownInset, SecondsOpen / page.Countdown);
        fill.Size = fill.Size with { X = length * Viewport.PixelsPerUnit };
    }

    private void AddTitle(Node parent, string title)
    {
        var text = parent.AddChild("Title").Add(NewText(title, TitleScale));
        (text.Color, text.MaxWidth) = (TitleColor, InnerWidth);
        Stack(text.Node, text.Bounds.Height);
    }

    private void AddMessage(Node parent, string message)
    {
        var text = parent.AddChild("Message").Add(NewText(message));
        text.WrapWidth = (int)(InnerWidth * Viewport.PixelsPerUnit);
        var height = text.Bounds.Height;

        // As narrow as the same number of lines allows, so that no word stands alone on the last one.
        while (text.WrapWidth > NarrowestWrap && text.Bounds.Height <= height)
            text.WrapWidth -= WrapStep;
        text.WrapWidth += WrapStep;
        Stack(text.Node, height);
    }

    private (TextMesh, SlicedSprite) AddCountdown(Node parent)
    {
        var bar = Stack(parent.AddChild("Countdown"), height: 1.1f);
        var text = bar.AddChild("Text", y: 0.3f).Add(NewText(""));
        text.Color = TitleColor;
        bar.AddChild("Frame", y: -0.32f).Add(NewSliced("barFrame", new(CountdownWidth, 0.46f)));
        var fill = bar.AddChild("Fill", CountdownInset - CountdownWidth / 2, -0.32f)
            .Add(NewSliced("barFill", new(0, 0.34f)));
        (fill.Anchor, fill.Color) = (Anchor.MiddleLeft, TitleColor);
        return (text, fill);
    }

    // Green invites a press. Under a countdown, waiting is what the player should do.
    private void AddButton(Node parent, CardPage page, int index)
    {
        var node = Stack(parent.AddChild("Button"), ButtonSize.Y, ButtonGap);
        node.Add(NewSliced(index == 0 && page.Countdown == 0 ? "btn" : "btnUnavailable", ButtonSize));
        node.AddChild("Caption", y: CaptionY).Add(NewText(page.Captions[index])).MaxWidth = ButtonSize.X - 0.7f;
        node.Add(new TouchBox { Size = ButtonSize });
        var button = node.Add(new TouchItem());
        button.Clicked += () => Answer(index);
        buttons.Add(button);
    }

    private Node Stack(Node node, float height, float gap = Gap)
    {
        node.LocalPosition = new Vector3(0, nextY - height / 2, 0);
        nextY -= height + gap;
        return node;
    }

    private static SizedSprite NewShade(CardPage page)
    {
        SizedSprite shade = page.HidesGame
            ? new TiledSprite(Root.UIAtlas, "backdropTeal")
            : new SlicedSprite(Root.UIAtlas, "whiteSquare") { Color = Color.Black };
        shade.Size = Screen.Size * Viewport.PixelsPerUnit;
        return shade;
    }

    private static SlicedSprite NewSliced(string picture, Vector2 size = default) =>
        new(Root.UIAtlas, picture) { Size = size * Viewport.PixelsPerUnit };

    private static TextMesh NewText(string text, float scale = 1) =>
        new(Root.GlobalFonts.CurrentNormalFont, text)
        {
            Scale = Vector2.One * scale * MainManager.MAX_SYSTEM_FONT_MULTIPLER / Root.SystemFontMultiplier,
        };
}
