namespace Torvel;

/// <summary>A picture that can be pressed. It dips and lights up while it is held.</summary>
public sealed class Button(string picture, float scale = 1) : Component, IHasBounds
{
    private const float HeldScale = 0.95f;

    /// <summary>
    /// The lip below a button's face puts the face's middle this share of the height above the picture's.
    /// </summary>
    private const float FaceRise = 0.06f;

    private const float CaptionShare = 0.86f;

    private Node look = null!;

    public event Action? Clicked
    {
        add => Item.Clicked += value;
        remove => Item.Clicked -= value;
    }

    public event Action? Down
    {
        add => Item.Down += value;
        remove => Item.Down -= value;
    }

    /// <summary>When given, the picture is sliced to this size. Such a button dips, but doesn't light up.</summary>
    public Vector2? Size { get; init; }

    public TouchItem Item { get; private set; } = null!;

    /// <summary>As large as the first picture, until it is given other bounds.</summary>
    public TouchBox Box { get; private set; } = null!;

    public Sprite Face { get; private set; } = null!;

    /// <summary>The parent for icons, prices and marks, which dip with the face.</summary>
    public Node Content { get; private set; } = null!;

    /// <summary>The text in the middle of the face. It shrinks to fit.</summary>
    public TextMesh Label =>
        field ??= Content.AddText("", 40, y: FaceRise * Bounds.Height, maxWidth: CaptionShare * Bounds.Width);

    /// <summary>A button that isn't touchable keeps its look and still swallows presses.</summary>
    public bool Touchable
    {
        get => Item.Enabled;
        set => Item.Enabled = value;
    }

    public Rect Bounds => Face.Bounds;

    public Button WithLabel(string text, float size = 40)
    {
        Label.Text = text;
        Label.Node.Get<CustomTextMesh>()!.FontSize = Root.GlobalFonts.Legible(size);
        return this;
    }

    /// <summary>Makes it touchable with the given face, or untouchable with the grey one.</summary>
    public void SetAvailable(bool available, string face = Skin.Button)
    {
        Touchable = available;
        Face.Show(available ? face : Skin.ButtonUnavailable);
    }

    protected override void OnCreated()
    {
        look = Node.AddChild("Look");
        Face = Size is { } size ? look.AddSliced(picture, size.X, size.Y) : look.AddSprite(picture, scale: scale);
        Content = look.AddChild("Content", z: 2 * HighlightingButton.Depth);
        Box = Node.Add(new TouchBox { Bounds = Bounds });
        Item = Node.Add(new TouchItem());
        if (Size is null)
            Node.Add(new HighlightingButton(Face));
        Item.Down += Dip;
        Item.Up += () => look.ScaleTo(1, 0.15f).Eased(Ease.OutBack);
    }

    protected override void OnDisabled() => look.Rest();

    private void Dip()
    {
        look.Rest();
        look.Scale = new Vector2(HeldScale);
    }
}
