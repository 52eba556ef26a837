namespace Torvel;

/// <summary>
/// Overlap queries on a fixed set of layers, into a buffer that every query overwrites. Where more shapes overlap
/// than it holds, the nearest are kept.
/// </summary>
public sealed class AreaCaster(int bufferLength, params string[] layerNames)
{
    private readonly int layerMask = Layers.Mask(layerNames);

    public int NumContactedColliders { get; private set; }

    /// <summary>Entries from <see cref="NumContactedColliders"/> on are left over from earlier queries.</summary>
    public HitShape[] ContactingCollidersArray { get; } = new HitShape[bufferLength];

    /// <summary>What the last query found, nearest first.</summary>
    public ReadOnlySpan<HitShape> Contacts => ContactingCollidersArray.AsSpan(0, NumContactedColliders);

    public void UpdateWithCircle(Vector2 center, float radius) =>
        NumContactedColliders = Root.Engine.Overlaps.Circle(center, radius, layerMask, ContactingCollidersArray);

    public void UpdateWithRectangle(Vector2 cornerA, Vector2 cornerB) =>
        NumContactedColliders = Root.Engine.Overlaps.Rectangle(cornerA, cornerB, layerMask, ContactingCollidersArray);

    public void UpdateWithRectangle(Rect area) => UpdateWithRectangle(area.Min, area.Max);
}
