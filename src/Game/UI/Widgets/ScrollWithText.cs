namespace Torvel;

/// <summary>A caption on a parchment that stretches to fit it. The node is the middle of the text.</summary>
/// <param name="style">The pictures and the letters.</param>
/// <param name="size">The text's size, in pixels. The parchment grows with it.</param>
/// <param name="iconPicture">Stands left of the text.</param>
public sealed class ScrollWithText(ScrollStyle style, float size, string? iconPicture = null) : Component, IHasBounds
{
    internal const float IconGap = 0.05f;

    private Sprite spriteA = null!;
    private SlicedSprite spriteB = null!;
    private Sprite spriteC = null!;

    public TextMesh Label { get; private set; } = null!;
    public Sprite? Icon { get; private set; }
    public Rect Bounds => new(spriteA.Left, spriteA.Bottom, spriteC.Right - spriteA.Left, spriteA.Height);

    public void SetText(string text)
    {
        Label.Text = text;
        Icon?.Right = Label.Left - IconGap;
        var left = Icon?.Left ?? Label.Left;
        spriteA.Node.LocalX = spriteB.Node.LocalX = left;
        spriteC.Node.LocalX = Label.Right;
        spriteB.Size = spriteB.Size with { X = Placing.Pixels((Label.Right - left) / spriteB.Scale.X) };
    }

    public void SetAlpha(float alpha)
    {
        spriteA.Alpha = spriteB.Alpha = spriteC.Alpha = Label.Alpha = alpha;
        Icon?.Color = spriteB.Color;
    }

    /// <param name="special">Red in place of the plain parchment.</param>
    public void SetChapterBackground(bool special)
    {
        var chapter = special ? ScrollStyle.RedTitle : ScrollStyle.Title;
        spriteA.Show(chapter.End);
        spriteB.Show(chapter.Middle);
        spriteC.Show(chapter.End);
    }

    public float GetMainScrollHeight() => spriteB.Height;

    public float GetTotalHeight() => spriteA.Height;

    public float GetTotalWidth() => 2 * spriteA.Width + spriteB.Width;

    protected override void OnCreated()
    {
        var scale = size / style.TextSize;
        spriteA = Node.AddSprite(style.End, scale: scale);
        spriteC = Node.AddSprite(style.End, scale: scale);
        spriteC.FlipX = true;
        spriteB = Node.AddPart(new SlicedSprite(Atlases.Holding(style.Middle), style.Middle));
        spriteB.Anchor = Anchor.MiddleLeft;
        spriteB.Scale = new Vector2(scale);
        spriteB.CenterY = spriteB.Collection[style.Middle].Frame.Center.Y * scale;
        Label = Node.AddText("", size, cut: style.Cut);
        if (iconPicture == null)
            return;

        Icon = Node.AddSprite(iconPicture);
        Icon.Scale = new Vector2(Label.Measure("0").Height / Icon.Height);
    }
}
