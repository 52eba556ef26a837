namespace Torvel.Engine;

/// <summary>A character of a laid-out text.</summary>
/// <param name="CodePoint">The character.</param>
/// <param name="Glyph">Its picture and width.</param>
/// <param name="Color">What the last colour code before it said, if there was one.</param>
internal record struct Letter(int CodePoint, Glyph Glyph, Color? Color)
{
    /// <summary>The pen's distance from the start of the line.</summary>
    public float X { get; set; }

    /// <summary>The line's number, from 0.</summary>
    public int Line { get; set; }
}
