namespace Torvel;

/// <summary>
/// Blocks all touches for a while, except those on a few nodes that are lifted in front of the blocker.
/// </summary>
public sealed class TopGuiOverlayQueueParamsBlockScreen(
    float blockScreenDelay,
    IEnumerable<Node>? availableTransforms = null,
    Action? onActivateCallback = null,
    Action? onDeactivateCallback = null,
    string? tag = null
) : TopGuiOverlayQueueParamsBase(tag, onActivateCallback, useFadeAndStopTime: false)
{
    private readonly Node[] available = [.. availableTransforms ?? []];
    private float[] restingDepths = [];

    /// <summary>Seconds of game time.</summary>
    public float BlockScreenDelay => blockScreenDelay;

    public Action? OnDeactivateCallback => onDeactivateCallback;

    public void SetupAvailableTransforms(float blockerZ)
    {
        restingDepths = [.. available.Select(node => node.LocalZ)];
        foreach (var node in available)
            node.Z = blockerZ - 1;
    }

    public void ResetAvailableTransforms()
    {
        foreach (var (node, z) in available.Zip(restingDepths))
            node.LocalZ = z;
    }

    public override string ToString() => $"BlockScreenParams: delay - {BlockScreenDelay}, {TagText}";
}
