namespace Torvel;

/// <summary>
/// The formation of the helpers: rows above the hero that widen upwards. Some dragons need a certain place for their
/// attack; the others take the rest as they come. All places are local to the flock's node.
/// </summary>
public sealed class DragonHelperPositioner
{
    private const float Spacing = 1.25f;
    private const float LowestRowY = -1.5f;
    private const float Depth = -2.2f;

    private static readonly int[] RowLengths = [1, 2, 4, 6, 7];

    /// <summary>Slots count row by row, from the lower left.</summary>
    private static readonly Dictionary<int, DragonHelperTypes> SlotOwners = new()
    {
        [0] = DragonHelperTypes.GreenHydra17,
        [3] = DragonHelperTypes.RedFire3,
        [5] = DragonHelperTypes.GreySpike6,
        [7] = DragonHelperTypes.BrownViking18,
        [13] = DragonHelperTypes.PurpleCloud20,
        [14] = DragonHelperTypes.BlueCrystal10,
    };

    private readonly Dictionary<DragonHelperTypes, Vector3> reservedConstantPositions = [];
    private readonly List<Vector3> dynamicPositions = [];

    /// <summary>Which of the shared places each dragon holds.</summary>
    private readonly Dictionary<DragonHelperTypes, int> activePositions = [];

    public DragonHelperPositioner(float playerDefaultX, float playerDefaultY)
    {
        foreach (var (slot, place) in Slots(playerDefaultX).Index())
        {
            if (SlotOwners.TryGetValue(slot, out var owner))
                reservedConstantPositions[owner] = place;
            else
                dynamicPositions.Add(place);
        }

        reservedConstantPositions[DragonHelperTypes.SpiderInitial] = new Vector3(
            playerDefaultX,
            playerDefaultY - 0.55f,
            Depth - 0.001f
        );
    }

    /// <summary>The helper's place; it stays the same until <see cref="FreePosition"/>.</summary>
    public Vector3 ReservePosition(DragonHelperTypes targetType)
    {
        if (reservedConstantPositions.TryGetValue(targetType, out var place))
            return place;

        if (!activePositions.TryGetValue(targetType, out var index))
        {
            while (activePositions.ContainsValue(index))
                index++;
            activePositions[targetType] = index;
        }
        return dynamicPositions[index];
    }

    /// <summary>Nothing calls it: a dragon keeps its place.</summary>
    public void FreePosition(DragonHelperTypes targetType) => activePositions.Remove(targetType);

    private static IEnumerable<Vector3> Slots(float playerDefaultX) =>
        from row in Enumerable.Range(0, RowLengths.Length)
        from column in Enumerable.Range(0, RowLengths[row])
        select new Vector3(
            playerDefaultX - Spacing + Spacing * column,
            LowestRowY + Spacing * row,
            Depth + 0.01f * column + 0.001f * row
        );
}
