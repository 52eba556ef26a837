namespace Torvel;

/// <summary>
/// Edges and centres of sprites, texts, touch boxes and widgets, in the space of their node's parent: neighbours
/// compare directly, also in a window that is scaled to nothing. Below a parent at the origin that space is the
/// world's.
/// </summary>
public static class Placing
{
    extension(Component part)
    {
        /// <summary>Its node's scale counts, its rotation doesn't.</summary>
        public Rect Area => OwnBounds(part).Transformed(ToParent(part.Node));

        public Rect WorldArea => OwnBounds(part).Transformed(part.Node.WorldMatrix);
        public float Width => part.Area.Width;
        public float Height => part.Area.Height;

        public float Left
        {
            get => part.Area.X;
            set => part.Node.LocalX += value - part.Left;
        }

        public float Right
        {
            get => part.Area.Right;
            set => part.Node.LocalX += value - part.Right;
        }

        public float Top
        {
            get => part.Area.Top;
            set => part.Node.LocalY += value - part.Top;
        }

        public float Bottom
        {
            get => part.Area.Y;
            set => part.Node.LocalY += value - part.Bottom;
        }

        public float CenterX
        {
            get => part.Area.Center.X;
            set => part.Node.LocalX += value - part.CenterX;
        }

        public float CenterY
        {
            get => part.Area.Center.Y;
            set => part.Node.LocalY += value - part.CenterY;
        }

        /// <summary>Its node's own active flag.</summary>
        public bool Visible
        {
            get => part.Node.Active;
            set => part.Node.Active = value;
        }
    }

    /// <summary>Sets the local x and y and keeps the depth.</summary>
    public static void PlaceAt(this Node node, float x, float y) => node.LocalPosition = new Vector3(x, y, node.LocalZ);

    /// <summary>Sets a sprite's own scale so that its longer side has the given length.</summary>
    public static void FitInto(this Sprite sprite, float length)
    {
        sprite.Scale = Vector2.One;
        sprite.Scale = new Vector2(length / MathF.Max(sprite.Bounds.Width, sprite.Bounds.Height));
    }

    /// <summary>Stands neighbours side by side, such as an icon and its price, as one group round an x.</summary>
    public static void Row(float centerX, float gap, params ReadOnlySpan<Component> parts)
    {
        var width = -gap;
        foreach (var part in parts)
            width += part.Width + gap;

        var left = centerX - width / 2;
        foreach (var part in parts)
        {
            part.Left = left;
            left = part.Right + gap;
        }
    }

    /// <summary>The place of one of several things that stand a step apart round 0.</summary>
    public static float Spread(int index, int count, float step) => step * (index - (count - 1) / 2f);

    /// <summary>World units as the whole pixels that sliced and tiled sprites are measured in.</summary>
    public static float Pixels(float units) => MathF.Ceiling(units * Viewport.PixelsPerUnit);

    public static Vector2 Pixels(float width, float height) => new(Pixels(width), Pixels(height));

    private static Matrix3x2 ToParent(Node node) =>
        Matrix3x2.CreateScale(node.Scale) * Matrix3x2.CreateTranslation(node.LocalX, node.LocalY);

    private static Rect OwnBounds(Component part) =>
        part switch
        {
            Sprite sprite => sprite.Bounds,
            TextMesh text => text.Bounds,
            TouchBox box => box.Bounds,
            IHasBounds widget => widget.Bounds,
            _ => throw new ArgumentException($"A {part.GetType().Name} has no edges.", nameof(part)),
        };
}
