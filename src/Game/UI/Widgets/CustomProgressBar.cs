namespace Torvel;

/// <summary>A bar that fills from the left. The node is its middle.</summary>
public sealed class CustomProgressBar(Color? fillColor = null) : Component, IHasBounds
{
    private const float SmallestChange = 0.001f;

    /// <summary>Pixels of the frame that show round the fill.</summary>
    private const float Rim = 6;

    private SlicedSprite backgroundSprite = null!;
    private SlicedSprite fillSprite = null!;

    /// <summary>Pixels. A fill narrower than its own two ends can't be drawn.</summary>
    private float leastFillWidth;

    public float Value { get; private set; }
    public Rect Bounds => backgroundSprite.Bounds;

    /// <summary>In pixels, 100 to the unit.</summary>
    public void SetDimensions(float width, float height)
    {
        backgroundSprite.Size = new Vector2(width, height);
        fillSprite.Node.LocalX = backgroundSprite.Left + Rim / Viewport.PixelsPerUnit;
        fillSprite.Scale = Vector2.One - new Vector2(2 * Rim) / backgroundSprite.Size;
        SetValue(Value, forceSet: true);
    }

    public void SetValue(float newValue, bool forceSet = false)
    {
        newValue = float.IsNaN(newValue) ? 0 : Math.Clamp(newValue, 0, 1);
        if (!forceSet && Utils.CompareFloatApprox(newValue, Value, SmallestChange) == 0)
            return;

        Value = newValue;
        var size = backgroundSprite.Size * new Vector2(Value, 1);
        fillSprite.Visible = size.X >= leastFillWidth;
        if (fillSprite.Visible)
            fillSprite.Size = size;
    }

    protected override void OnCreated()
    {
        backgroundSprite = Node.AddPart(new SlicedSprite(Root.UIAtlas, Skin.BarFrame), name: "Background");
        fillSprite = Node.AddPart(
            new SlicedSprite(Root.UIAtlas, Skin.BarFill) { Anchor = Anchor.MiddleLeft },
            name: "Fill"
        );
        fillSprite.Color = fillColor ?? Colors.Growth;
        leastFillWidth = (fillSprite.Borders.X + fillSprite.Borders.Y) * fillSprite.Size.X;
        SetDimensions(backgroundSprite.Size.X, backgroundSprite.Size.Y);
    }
}
