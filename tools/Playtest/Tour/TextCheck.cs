using static Torvel.Driving.GameDriver;

namespace Torvel.Playtest;

/// <summary>Finds the texts of a picture that leave the screen or their plate, or run into each other.</summary>
internal static class TextCheck
{
    /// <summary>A glyph's picture has empty pixels, outline and shadow round its fill.</summary>
    private const float Tolerance = 0.12f;

    public static IEnumerable<string> Faults(DrawList list)
    {
        var items = list.Items.ToList();
        var texts = items
            .Index()
            .Where(text => IsText(text.Item) && !IsFlying(text.Item) && !IsCovered(text.Item, items.Skip(text.Index)))
            .ToList();
        foreach (var (index, text) in texts)
        {
            if (LeavesSideways(text.Area, Viewport.World))
                yield return $"{Quote(text)} leaves the screen";
            else if (PlateOf(text, items.Take(index)) is { } plate && LeavesSideways(text.Area, plate.Area))
                yield return $"{Quote(text)} is wider than its \"{plate.Picture}\"";

            foreach (var other in texts.Where(other => other.Index > index && Collide(text, other.Item)))
                yield return $"{Quote(text)} runs into {Quote(other.Item)}";
        }
    }

    /// <summary>Damage and rewards, which pass over each other for a moment.</summary>
    private static bool IsFlying(DrawItem text) => text.Node.Name.StartsWith("DynamicText", StringComparison.Ordinal);

    private static string Quote(DrawItem text) => $"\"{text.Picture.ReplaceLineEndings(" ")}\"";

    /// <summary>Whether it is covered by a backdrop, a window or a fade.</summary>
    private static bool IsCovered(DrawItem text, IEnumerable<DrawItem> nearer) =>
        nearer.Any(item => !IsText(item) && !item.Additive && item.Area.Contains(text.Area.Center));

    /// <summary>The nearest picture behind the text, if that is a panel or a button.</summary>
    private static DrawItem? PlateOf(DrawItem text, IEnumerable<DrawItem> farther) =>
        farther.LastOrDefault(item => !IsText(item) && item.Area.Contains(text.Area.Center))
            is { Node: { } node } behind
        && (node.Get<SlicedSprite>() != null || node.Get<TouchItem>() != null)
        && text.Node.Parent is { } parent
        // A scroll is made to fit, and its ends reach beyond the middle piece.
        && parent.Get<ScrollWithText>() is null
        && (parent == node || parent == node.Parent)
            ? behind
            : null;

    private static bool LeavesSideways(Rect text, Rect place) =>
        text.X < place.X - Tolerance || text.Right > place.Right + Tolerance;

    private static bool Collide(DrawItem one, DrawItem other) =>
        one.Node != other.Node
        && MathF.Min(one.Area.Right, other.Area.Right) - MathF.Max(one.Area.X, other.Area.X) > 2 * Tolerance
        && MathF.Min(one.Area.Top, other.Area.Top) - MathF.Max(one.Area.Y, other.Area.Y) > 2 * Tolerance;
}
