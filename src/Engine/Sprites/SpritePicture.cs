namespace Torvel.Engine;

/// <summary>One picture of a collection. Its rectangles are in world units, relative to its pivot.</summary>
public sealed class SpritePicture
{
    private bool hasReportedMissingGrey;

    internal SpritePicture(string name, TextureRegion region, Rect bounds, Rect frame)
    {
        Name = name;
        Region = region;
        Bounds = bounds;
        Frame = frame;
    }

    /// <summary>Its name within the collection.</summary>
    public string Name { get; }

    /// <summary>The picture without its transparent edges.</summary>
    public Rect Bounds { get; }

    /// <summary>The picture as it was drawn, transparent edges included.</summary>
    public Rect Frame { get; }

    /// <summary>Left, right, top and bottom border for slicing, as shares of <see cref="Bounds"/>.</summary>
    public Vector4 Borders { get; internal init; }

    /// <summary>Whether it can be shown with a saturation below 1. Trying without a twin is reported.</summary>
    public bool HasGreyTwin => Grey is not null;

    internal TextureRegion Region { get; }

    internal TextureRegion? Grey { get; init; }

    /// <summary>Once only: it is drawn in its colours, picture after picture.</summary>
    internal void ReportMissingGrey(GameEngine engine)
    {
        if (hasReportedMissingGrey)
            return;

        hasReportedMissingGrey = true;
        engine.Report(new KeyNotFoundException($"The picture \"{Name}\" has no grey twin."));
    }

    internal static SpritePicture Whole(Texture texture)
    {
        var area = Rect.Around(Vector2.Zero, new Vector2(texture.Width, texture.Height) / Viewport.PixelsPerUnit);
        return new SpritePicture(texture.Name, new TextureRegion(texture, new Rect(0, 0, 1, 1)), area, area);
    }
}
