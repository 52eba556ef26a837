namespace Torvel.Engine;

/// <summary>Turns anchors into numbers.</summary>
public static class AnchorExtensions
{
    /// <summary>Where the anchor lies in a rectangle: (0, 0) is the lower left corner, (1, 1) the upper right.</summary>
    public static Vector2 Share(this Anchor anchor) => new((int)anchor % 3 / 2f, 1 - (int)anchor / 3 / 2f);
}
