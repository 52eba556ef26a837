namespace Torvel;

// The card's nodes: built anew for each page, from top to bottom, in a frame as high as they need.
public sealed partial class Card
{
    /// <summary>In front of the loading screen, and just behind the camera.</summary>
    private const float Depth = -390;

    private const float Width = 10.6f;
    private const float Margin = 0.9f;
    private const float Gap = 0.5f;
    private const float OpeningSeconds = 0.2f;
    private const float ShadeAlpha = 0.75f;
    private static readonly Vector2 ButtonSize = new(6.4f, 1.5f);
    private static readonly Color TitleColor = Color.FromHex("#FFE27AFF");

    private Node? view;
    private Node window = null!;
    private Sprite shade = null!;
    private TextMesh? countdown;

    /// <summary>The lower edge of what has been placed so far, from the top of the window.</summary>
    private float bottom;

    private readonly List<TouchItem> buttons = [];

    /// <summary>Those of the page on show, top to bottom.</summary>
    public IReadOnlyList<TouchItem> Buttons => buttons;

    private void Build(CardPage page)
    {
        view = Below(Node, "Card");
        view.LocalPosition = new Vector3(0, 0, Depth);
        view.Add(new TouchBox { Size = Screen.Size * 2 });
        shade = Below(view, "Shade").Add(new Sprite(Root.UIAtlas, "whiteSquare") { Color = Color.Black });
        shade.Scale = Screen.Size * 2 / shade.Bounds.Size;
        window = Below(view, "Window");
        var frame = Below(window, "Frame").Add(new SlicedSprite(Root.UIAtlas, "window"));
        var content = Below(window, "Content");

        bottom = -Margin;
        AddText(content, page.Title).Color = TitleColor;
        AddText(content, page.Message);
        countdown = page.Countdown > 0 ? AddText(content, $"{page.Countdown}") : null;
        foreach (var (index, caption) in page.Captions.Index())
            AddButton(content, index, caption);

        var height = Margin - Gap - bottom;
        frame.Size = new Vector2(Width, height) * Viewport.PixelsPerUnit;
        content.LocalPosition = new Vector3(0, height / 2, -0.1f);
    }

    private void TakeDown()
    {
        view?.Destroy();
        view = null;
        buttons.Clear();
    }

    private void Animate(CardPage page)
    {
        var opened = Easing.At(Ease.OutCubic, Math.Min(SecondsOpen / OpeningSeconds, 1));
        shade.Alpha = ShadeAlpha * opened;
        window.Scale = Vector2.One * float.Lerp(0.8f, 1, opened);
        countdown?.Text = $"{page.Countdown - (int)SecondsOpen}";
    }

    private TextMesh AddText(Node parent, string text)
    {
        var mesh = Below(parent, "Text").Add(NewText(text));
        mesh.WrapWidth = (int)((Width - 2 * Margin) * Viewport.PixelsPerUnit);
        Stack(mesh.Node, mesh.Bounds.Height);
        return mesh;
    }

    private void AddButton(Node parent, int index, string caption)
    {
        var node = Below(parent, "Button");
        node.Add(new SlicedSprite(Root.UIAtlas, "btnGreen") { Size = ButtonSize * Viewport.PixelsPerUnit });
        node.Add(new TouchBox { Size = ButtonSize });
        Below(node, "Caption").Add(NewText(caption));
        var button = node.Add(new TouchItem());
        button.Clicked += () => Close(index);
        buttons.Add(button);
        Stack(node, ButtonSize.Y);
    }

    private static TextMesh NewText(string text) =>
        new(Root.GlobalFonts.CurrentNormalFont, text)
        {
            Scale = Vector2.One * MainManager.MAX_SYSTEM_FONT_MULTIPLER / Root.SystemFontMultiplier,
        };

    private void Stack(Node node, float height)
    {
        node.LocalPosition = new Vector3(0, bottom - height / 2, 0);
        bottom -= height + Gap;
    }

    private Node Below(Node parent, string name)
    {
        var node = new Node(Engine, name);
        node.SetParent(parent, keepWorld: false);
        return node;
    }
}
