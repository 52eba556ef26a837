namespace Torvel.Engine;

/// <summary>One link in the chain of masks over a node.</summary>
/// <param name="Area">Where the mask hides, in the world.</param>
/// <param name="Next">Index of the next link, or <see cref="End"/>.</param>
internal readonly record struct MaskLink(Rect Area, int Next)
{
    public const int End = -1;
}
