namespace Torvel.Art;

/// <summary>How large a kind of foe is shown and how bold its ink is, whatever size it was drawn at.</summary>
internal sealed record Rank(float Width, float Height, float Ink)
{
    /// <summary>Half of a foe's frame is its collider, and foes queue one collider apart: so they don't hide each other.</summary>
    public const float FrameWidths = 1.5f;

    public static readonly Rank Monster = new(196, 170, 5);
    public static readonly Rank Strong = new(270, 240, 5);
    public static readonly Rank Boss = new(450, 405, 7);
    public static readonly Rank Overlord = new(490, 465, 8);

    /// <summary>The figure as large as fits this rank, still standing on (0, 0).</summary>
    public Pic Fit(Pic figure)
    {
        var size = Math.Min(Width / figure.Drawn.Width, Height / -figure.Drawn.Top);
        return new Pic().Put(figure, SKMatrix.CreateScale(size, size), Ink / Pic.Ink / size);
    }
}
