namespace Torvel;

/// <summary>The look of a <see cref="ScrollWithText"/>.</summary>
/// <param name="End">The left end, with its pivot at the inner edge; mirrored, the right end.</param>
/// <param name="Middle">What is stretched between them.</param>
/// <param name="TextSize">The pixels of the text that the pictures fit at their own size.</param>
/// <param name="Cut">The letters.</param>
public sealed record ScrollStyle(string End, string Middle, float TextSize, FontCut Cut)
{
    /// <summary>A small strip with dark letters, which read better than outlined ones at this size.</summary>
    public static ScrollStyle Caption { get; } = new("scroll_a", "scroll_b", 34, FontCut.NoShadow);

    /// <summary>A banner with tails.</summary>
    public static ScrollStyle Title { get; } = new("chapter_a", "chapter_b", 56, FontCut.Normal);

    public static ScrollStyle RedTitle { get; } = Title with { End = "chapterRed_a", Middle = "chapterRed_b" };
}
