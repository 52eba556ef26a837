namespace Torvel;

/// <summary>
/// Makes the pieces of a screen, each on a new child node at a local place. On equal z, what is made later lies in
/// front and is pressed first.
/// </summary>
public static class Building
{
    public const float VideoButtonScale = 1.25f;

    /// <summary>A component on a node of its own, which is named after its type unless a name is given.</summary>
    public static T AddPart<T>(this Node parent, T part, float x = 0, float y = 0, float z = 0, string? name = null)
        where T : Component => parent.AddChild(name ?? part.GetType().Name, x, y, z).Add(part);

    /// <summary>The scale is the sprite's own, so its node's is free for tweens.</summary>
    public static Sprite AddSprite(
        this Node parent,
        string picture,
        float x = 0,
        float y = 0,
        float z = 0,
        float scale = 1
    ) => parent.AddSprite(Atlases.Holding(picture), picture, x, y, z, scale);

    public static Sprite AddSprite(
        this Node parent,
        SpriteCollection collection,
        string picture,
        float x = 0,
        float y = 0,
        float z = 0,
        float scale = 1
    ) => parent.AddPart(new Sprite(collection, picture) { Scale = new Vector2(scale) }, x, y, z, picture);

    /// <summary>Width and height are world units.</summary>
    public static SlicedSprite AddSliced(
        this Node parent,
        string picture,
        float width,
        float height,
        float x = 0,
        float y = 0,
        float z = 0,
        Anchor anchor = Anchor.MiddleCenter
    ) =>
        parent.AddPart(
            new SlicedSprite(Atlases.Holding(picture), picture)
            {
                Size = Placing.Pixels(width, height),
                Anchor = anchor,
            },
            x,
            y,
            z,
            picture
        );

    /// <summary>Width and height are world units.</summary>
    public static TiledSprite AddTiled(
        this Node parent,
        string picture,
        float width,
        float height,
        float x = 0,
        float y = 0,
        float z = 0,
        Anchor anchor = Anchor.MiddleCenter
    ) =>
        parent.AddPart(
            new TiledSprite(Atlases.Holding(picture), picture)
            {
                Size = Placing.Pixels(width, height),
                Anchor = anchor,
            },
            x,
            y,
            z,
            picture
        );

    /// <summary>Rays that turn slowly, to stand behind a prize.</summary>
    public static Sprite AddFlare(
        this Node parent,
        float radius,
        float x = 0,
        float y = 0,
        float z = 0,
        string picture = Skin.Flare
    )
    {
        var flare = parent.AddSprite(picture, x, y, z);
        flare.Scale = new Vector2(2 * radius / flare.Width);
        flare.Node.Spin();
        return flare;
    }

    /// <summary>
    /// A text whose size is given in pixels, 100 to the unit. It breaks its lines at <c>wrap</c> units and shrinks to
    /// fit <c>maxWidth</c> units. It is white, or ink in the cut without shadow.
    /// </summary>
    public static TextMesh AddText(
        this Node parent,
        string text,
        float size,
        float x = 0,
        float y = 0,
        float z = 0,
        Anchor anchor = Anchor.MiddleCenter,
        Color? color = null,
        FontCut cut = FontCut.Normal,
        float maxWidth = 0,
        float wrap = 0
    )
    {
        var mesh = new TextMesh
        {
            Text = text,
            Anchor = anchor,
            Color = color ?? (cut == FontCut.NoShadow ? Colors.Ink : Color.White),
            MaxWidth = maxWidth > 0 ? maxWidth : wrap,
            WrapWidth = (int)Placing.Pixels(wrap),
        };
        parent.AddPart(mesh, x, y, z, "Text").Node.Add(new CustomTextMesh(cut)).FontSize = size;
        return mesh;
    }

    /// <summary>The same with a text of the current language.</summary>
    public static TextMesh AddText(
        this Node parent,
        Entries entry,
        float size,
        float x = 0,
        float y = 0,
        float z = 0,
        Anchor anchor = Anchor.MiddleCenter,
        Color? color = null,
        FontCut cut = FontCut.Normal,
        float maxWidth = 0,
        float wrap = 0
    ) => parent.AddText(entry.Text(), size, x, y, z, anchor, color, cut, maxWidth, wrap);

    /// <summary>A button as large as its picture. The scale is the picture's; captions keep their size.</summary>
    public static Button AddButton(
        this Node parent,
        string name,
        string picture,
        float x = 0,
        float y = 0,
        float z = 0,
        float scale = 1
    ) => parent.AddPart(new Button(picture, scale), x, y, z, name);

    /// <summary>The blocker greys the button out and takes its presses while there is no video.</summary>
    public static (Button Button, Node Blocker) AddVideoButton(this Node parent, string name, float x, float y)
    {
        var button = parent.AddButton(name, "btnTeal", x, y, scale: VideoButtonScale).WithLabel("", 44);
        button.Label.Node.LocalY = -0.25f;
        button.Content.AddSprite("videoIcon", y: 0.42f);
        var blocker = button.Node.AddBlocker(button.Bounds, z: -1, "VideoBlocker").Node;
        blocker.AddSprite(Skin.ButtonUnavailable, scale: VideoButtonScale).Alpha = 0.75f;
        return (button, blocker);
    }

    public static ScrollWithText AddScroll(
        this Node parent,
        string text,
        float size,
        float x = 0,
        float y = 0,
        float z = 0,
        ScrollStyle? style = null,
        float maxWidth = 0,
        string? icon = null
    )
    {
        var scroll = parent.AddPart(new ScrollWithText(style ?? ScrollStyle.Caption, size, icon), x, y, z);
        scroll.Label.MaxWidth = maxWidth;
        scroll.SetText(text);
        return scroll;
    }

    /// <summary>A rectangle that swallows every press on what lies behind it.</summary>
    public static TouchBox AddBlocker(this Node parent, Rect area, float z = 0, string name = "TapBlocker") =>
        parent.AddPart(new TouchBox { Bounds = area }, z: z, name: name);

    /// <summary>A rectangle without a picture that takes presses.</summary>
    public static TouchItem AddTouchArea(this Node parent, string name, Rect area, float z = 0) =>
        parent.AddBlocker(area, z, name).Node.Add(new TouchItem());

    /// <summary>A list that scrolls within a rectangle of the parent's space.</summary>
    public static ScrollList AddList(this Node parent, Rect view, float z = 0) =>
        parent.AddPart(new ScrollList(view), z: z);
}
