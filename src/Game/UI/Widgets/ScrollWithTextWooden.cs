namespace Torvel;

/// <summary>A caption on a wooden plate that stretches to fit it. The node is the middle of the plate.</summary>
/// <param name="size">The text's size, in pixels.</param>
/// <param name="iconPicture">Stands left of the text.</param>
public sealed class ScrollWithTextWooden(float size, string? iconPicture = null) : Component, IHasBounds
{
    private const float Padding = 0.25f;

    private SlicedSprite sprite = null!;

    public TextMesh Label { get; private set; } = null!;
    public Sprite? Icon { get; private set; }
    public Rect Bounds => sprite.Bounds;

    public void SetText(string text)
    {
        Label.Text = text;
        if (Icon != null)
            Placing.Row(0, ScrollWithText.IconGap, Icon, Label);
        sprite.Size = sprite.Size with { X = Placing.Pixels(Label.Right - (Icon?.Left ?? Label.Left) + Padding) };
    }

    /// <summary>Nothing calls it.</summary>
    public void SetAlpha(float alpha)
    {
        sprite.Alpha = Label.Alpha = alpha;
        Icon?.Color = sprite.Color;
    }

    /// <summary>Nothing calls it.</summary>
    public float GetTotalWidth() => sprite.Width;

    /// <summary>Nothing calls it.</summary>
    public float GetTotalHeight() => sprite.Height;

    protected override void OnCreated()
    {
        sprite = Node.AddSliced(Skin.WoodenPlate, 0, size / Viewport.PixelsPerUnit + Padding);
        Label = Node.AddText("", size);
        if (iconPicture == null)
            return;

        Icon = Node.AddSprite(iconPicture);
        Icon.Scale = new Vector2(Label.Measure("0").Height / Icon.Height);
    }
}
