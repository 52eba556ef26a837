namespace Torvel.Engine;

/// <summary>Shows one picture with its pivot at the node. Until it is given one it shows nothing.</summary>
public class Sprite : Drawable
{
    /// <summary>Each step of brightness costs a pass, and beyond this one nearly everything is white.</summary>
    private const float BrightestValue = 8;

    private SpriteCollection? collection;

    /// <summary>A sprite that gets its picture later.</summary>
    public Sprite() { }

    /// <summary>A sprite that shows a picture of a collection.</summary>
    public Sprite(SpriteCollection collection, string picture) => Set(collection, picture);

    /// <summary>Comes after each setting of the picture, when the material has been put back.</summary>
    public event Action? PictureChanged;

    /// <summary>The collection that <see cref="Picture"/> looks in.</summary>
    public SpriteCollection Collection =>
        collection ?? throw new InvalidOperationException("The sprite has not been given a collection.");

    /// <summary>The picture's name. Setting it keeps colour and scale and puts <see cref="Material.Normal"/> back.</summary>
    public string Picture
    {
        get => Shown?.Name ?? "";
        set => Show(Collection[value], Material.Normal);
    }

    /// <summary>The sprite's own scale, apart from its node's. Children don't share it.</summary>
    public Vector2 Scale { get; set; } = Vector2.One;

    /// <summary>Mirrors the picture about its pivot, whatever <see cref="Scale"/> is.</summary>
    public bool FlipX { get; set; }

    /// <summary>How the picture is blended and shaded.</summary>
    public Material Material { get; set; } = Material.Normal;

    /// <summary>The drawn rectangle in the sprite's own space: its own scale counts, its node's placement doesn't.</summary>
    public Rect Bounds => Area(trimmed: true).Scaled(SignedScale);

    /// <summary><see cref="Bounds"/> with the transparent edges that the picture was drawn with.</summary>
    public Rect FullBounds => Area(trimmed: false).Scaled(SignedScale);

    /// <summary>The upright world rectangle round <see cref="Bounds"/>.</summary>
    public Rect WorldBounds => Bounds.Transformed(Node.WorldMatrix);

    internal override IReadOnlyList<Texture> HeldTextures =>
        Shown is null ? [] : [Shown.Region.Texture, .. collection?.Pages ?? []];

    private protected SpritePicture? Shown { get; private set; }

    private Vector2 SignedScale => FlipX ? Scale with { X = -Scale.X } : Scale;

    /// <summary>Like setting <see cref="Picture"/>, from another collection.</summary>
    public void Set(SpriteCollection collection, string picture)
    {
        var found = collection[picture];
        this.collection = collection;
        Show(found, Material.Normal);
    }

    /// <summary>Shows a whole texture, with the pivot in its centre and 100 pixels to the unit.</summary>
    public void Set(Texture texture) => Show(SpritePicture.Whole(texture), Material.Normal);

    internal sealed override void Draw(Painter painter)
    {
        if (Shown is not { } picture)
            return;

        if (Material.Saturation < 1 && picture.Grey is null)
            picture.ReportMissingGrey(Engine);

        painter.Transform = Matrix3x2.CreateScale(SignedScale) * Node.WorldMatrix;
        var value = MathF.Min(Material.Value, BrightestValue);
        DrawPass(painter, picture, MathF.Min(value, 1), Material.IsAdditive);
        for (var extra = value - 1; extra > 0; extra--)
            DrawPass(painter, picture, MathF.Min(extra, 1), additive: true);
    }

    /// <summary>The rectangle it covers at scale 1.</summary>
    private protected virtual Rect Area(bool trimmed) => (trimmed ? Shown?.Bounds : Shown?.Frame) ?? default;

    /// <summary>Paints the shape once, at scale 1, from the place <paramref name="uv"/> of the picture or its twin.</summary>
    private protected virtual void Paint(Painter painter, SpritePicture picture, in Rect uv) =>
        painter.Quad(picture.Bounds, uv);

    /// <summary>Paints a part of the picture's frame stretched over a target; what was trimmed off stays empty.</summary>
    private protected static void PaintPart(Painter painter, SpritePicture picture, in Rect uv, Rect part, Rect target)
    {
        var bounds = picture.Bounds;
        var min = Vector2.MaxNative(part.Min, bounds.Min);
        var max = Vector2.MinNative(part.Max, bounds.Max);
        if (min.X >= max.X || min.Y >= max.Y)
            return;

        var stretch = target.Size / part.Size;
        var upperLeft = new Vector2(bounds.X, bounds.Top);
        var toUv = uv.Size / new Vector2(bounds.Width, -bounds.Height);
        painter.Quad(
            Rect.Between(target.Min + (min - part.Min) * stretch, target.Min + (max - part.Min) * stretch),
            Rect.Between(uv.Min + (min - upperLeft) * toUv, uv.Min + (max - upperLeft) * toUv)
        );
    }

    private void Show(SpritePicture picture, Material material)
    {
        Shown = picture;
        Material = material;
        PictureChanged?.Invoke();
    }

    private void DrawPass(Painter painter, SpritePicture picture, float brightness, bool additive)
    {
        var tint = Color * new Color(brightness, brightness, brightness);
        var saturation = MathF.Max(Material.Saturation, 0);
        if (saturation >= 1 || picture.Grey is null)
        {
            DrawLayer(painter, picture, picture.Region, tint, additive);
            return;
        }

        // The grey twin covers its share of the colours; light covers nothing, so there the colours give way.
        var colours = additive || saturation == 0 ? saturation : 1;
        DrawLayer(painter, picture, picture.Region, tint with { A = tint.A * colours }, additive);
        DrawLayer(painter, picture, picture.Grey, tint with { A = tint.A * (1 - saturation) }, additive);
    }

    private void DrawLayer(Painter painter, SpritePicture picture, TextureRegion region, Color tint, bool additive)
    {
        painter.Use(picture.Name, region.Texture, additive);
        painter.Color = tint;
        Paint(painter, picture, region.Uv);
    }
}
