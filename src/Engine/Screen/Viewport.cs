namespace Torvel.Engine;

/// <summary>How the world lies on a drawing surface: whole, scaled evenly and centred, with bars beside it.</summary>
public readonly struct Viewport
{
    /// <summary>Pixels to the unit wherever a size is given in pixels, whichever picture set is loaded.</summary>
    public const float PixelsPerUnit = 100;

    private readonly Vector2 eye;
    private readonly float zoom;

    /// <param name="surfaceSize">In pixels.</param>
    /// <param name="camera">Null looks at (0, 0) without zoom.</param>
    public Viewport(Vector2 surfaceSize, Camera? camera = null)
    {
        Scale = MathF.Min(surfaceSize.X / World.Width, surfaceSize.Y / World.Height);
        Pixels = Rect.Around(surfaceSize / 2, World.Size * Scale);
        eye = camera?.Node.Position.AsVector2() ?? Vector2.Zero;
        zoom = camera?.Zoom ?? 1;
    }

    /// <summary>What a camera at rest shows, on every surface.</summary>
    public static Rect World { get; } = new(-6.4f, -11.36f, 12.8f, 22.72f);

    /// <summary>Surface pixels to the unit, without zoom.</summary>
    public float Scale { get; }

    /// <summary>The part of the surface between the bars, in pixels from its upper left corner.</summary>
    public Rect Pixels { get; }

    /// <summary>The part of the world that shows, with the camera's place and zoom.</summary>
    public Rect Visible => Rect.Around(eye, World.Size / zoom);

    /// <summary>Takes world points to surface pixels.</summary>
    public Matrix3x2 WorldToPixels =>
        Matrix3x2.CreateTranslation(-eye) * Matrix3x2.CreateScale(Stretch) * Matrix3x2.CreateTranslation(Pixels.Center);

    private Vector2 Stretch => new Vector2(1, -1) * (Scale * zoom);

    /// <summary>The surface pixel that shows a world point.</summary>
    public Vector2 ToPixel(Vector2 world) => (world - eye) * Stretch + Pixels.Center;

    /// <summary>The world point under a surface pixel.</summary>
    public Vector2 ToWorld(Vector2 pixel) => (pixel - Pixels.Center) / Stretch + eye;
}
