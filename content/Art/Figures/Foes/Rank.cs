namespace Torvel.Art;

/// <summary>How large a kind of foe is shown and how bold its ink is, whatever size it was drawn at.</summary>
internal sealed record Rank(float Width, float Height, float Ink)
{
    public static readonly Rank Monster = new(200, 186, 5) { FrameWidths = 1.75f };
    public static readonly Rank Strong = new(275, 255, 5);
    public static readonly Rank Boss = new(450, 405, 7);
    public static readonly Rank Overlord = new(490, 465, 8);

    /// <summary>Half of a foe's frame is its collider, and foes queue one collider apart: so they don't hide each other.</summary>
    public float FrameWidths { get; private init; } = 1.5f;

    /// <summary>The figure as large as fits this rank, still standing on (0, 0).</summary>
    public Pic Fit(Pic figure)
    {
        var size = Math.Min(Width / figure.Drawn.Width, Height / -figure.Drawn.Top);
        return new Pic().Put(figure, SKMatrix.CreateScale(size, size), Ink / Pic.Ink / size);
    }
}
