namespace Torvel;

/// <summary>An entry of the top overlay's queue.</summary>
public abstract class TopGuiOverlayQueueParamsBase(string? tag, Action? onActivateCallback, bool useFadeAndStopTime)
{
    /// <summary>A label by which related entries can be dropped together.</summary>
    public string? Tag => tag;

    /// <summary>Fills what the entry shows, when its turn has come.</summary>
    public Action? OnActivateCallback => onActivateCallback;

    /// <summary>While it is active, the screen is dimmed and game time stands still.</summary>
    public bool UseFadeAndStopTime => useFadeAndStopTime;

    protected string TagText => $"tag: {Tag ?? "NULL"}";
}
