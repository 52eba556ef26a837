namespace Torvel;

// The shared windows, each built when it is first asked for, and one call for each kind of entry.
public sealed partial class UITopGUIOverlay
{
    public UIMessageWindow MessageWindow => field ??= AddWindow(new UIMessageWindow());
    public UIMiniMessageWindow MiniMessageWindow => field ??= AddWindow(new UIMiniMessageWindow());
    public UIRatingWindow RatingWindow => field ??= AddWindow(new UIRatingWindow());
    public UIWaitWindow WaitWindow => field ??= AddWindow(new UIWaitWindow());

    /// <summary>Whether the active entry is this window's.</summary>
    public bool IsShowing(UIWindowBase window) =>
        ActiveParams is TopGuiOverlayQueueParamsWindow entry && entry.Window == window;

    /// <param name="window">One of this overlay's.</param>
    /// <param name="fill">Runs when its turn has come, just after it has begun to open.</param>
    /// <param name="critical">It goes before all that wait.</param>
    /// <param name="tag">For <see cref="RemoveParamsByTag"/>.</param>
    /// <param name="fade">Dims the screen and stops game time.</param>
    public void EnqueueWindow(
        UIWindowBase window,
        Action? fill = null,
        bool critical = false,
        string? tag = null,
        bool fade = true
    ) => Enqueue(new TopGuiOverlayQueueParamsWindow(window, fill, tag, fade), critical);

    public void EnqueueMessage(
        UIMessageWindow.Types type,
        string message,
        string title,
        IReadOnlyList<string>? icons,
        string yes,
        string? no = null,
        TextData? iconText = null,
        bool critical = false,
        string? tag = null
    ) =>
        EnqueueWindow(
            MessageWindow,
            () => MessageWindow.SetData(type, message, title, icons, yes, no, iconText),
            critical,
            tag
        );

    public void EnqueueMiniMessage(
        UIMiniMessageWindow.Types type,
        string message,
        string yes,
        string? no = null,
        bool critical = false,
        string? tag = null
    ) => EnqueueWindow(MiniMessageWindow, () => MiniMessageWindow.SetData(type, message, yes, no), critical, tag);

    public void EnqueueBlock(
        float seconds,
        IEnumerable<Node>? available = null,
        Action? onActivate = null,
        Action? onDeactivate = null,
        bool critical = false,
        string? tag = null
    ) => Enqueue(new TopGuiOverlayQueueParamsBlockScreen(seconds, available, onActivate, onDeactivate, tag), critical);

    private T AddWindow<T>(T window)
        where T : UIWindowBase
    {
        Node.AddPart(window, z: Depths.Windows).Init(0);
        window.Visible = false;
        return window;
    }
}
