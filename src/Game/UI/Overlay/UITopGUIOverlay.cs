namespace Torvel;

/// <summary>
/// Shows windows, tutorial steps and screen blocks above everything else, one at a time, in the order of a queue. A
/// block ends by itself; the others end when their owner calls <see cref="RemoveActiveParams"/>.
/// </summary>
public sealed partial class UITopGUIOverlay : Component
{
    /// <summary>Real seconds for which touches are kept off while a window grows or shrinks.</summary>
    private const float WindowBlockSeconds = 0.175f;

    private readonly List<TopGuiOverlayQueueParamsBase> queue = [];

    /// <summary>The active entry's closing callbacks are running.</summary>
    private bool isRemoving;

    public TopGuiOverlayQueueParamsBase? ActiveParams { get; private set; }
    public bool IsIdle => ActiveParams == null;

    public void EnqueueParamsNormal(TopGuiOverlayQueueParamsBase entry) => Enqueue(entry, critical: false);

    /// <summary>The entry becomes the next one; it doesn't interrupt the active one. Nothing calls it.</summary>
    public void EnqueueParamsCritical(TopGuiOverlayQueueParamsBase entry) => Enqueue(entry, critical: true);

    /// <summary>
    /// Ends the active entry, if there is one. The next opens at once, while a window is still shrinking.
    /// </summary>
    public void RemoveActiveParams()
    {
        if (ActiveParams is not { } entry || isRemoving)
            return;

        isRemoving = true;
        Engine.Raise(() => Deactivate(entry));
        isRemoving = false;
        ActiveParams = null;
        UpdateQueue();
    }

    /// <summary>
    /// Drops the waiting entries with a tag, without their callbacks, and ends the active one if it has it.
    /// </summary>
    public void RemoveParamsByTag(string tag) => RemoveWhere(entry => entry.Tag == tag);

    /// <summary>The same for some entries, wherever they are.</summary>
    public void RemoveParams(IReadOnlyCollection<TopGuiOverlayQueueParamsBase> entries) =>
        RemoveWhere(entries.Contains);

    protected override void OnCreated()
    {
        BuildFadeAndBlocker();
        BuildTutorial();
    }

    private void Enqueue(TopGuiOverlayQueueParamsBase entry, bool critical)
    {
        queue.Insert(critical ? 0 : queue.Count, entry);
        UpdateQueue();
    }

    private void RemoveWhere(Predicate<TopGuiOverlayQueueParamsBase> goes)
    {
        queue.RemoveAll(goes);
        if (ActiveParams is { } active && goes(active))
            RemoveActiveParams();
    }

    private void UpdateQueue()
    {
        if (ActiveParams == null && queue is [var next, ..])
        {
            queue.RemoveAt(0);
            ActiveParams = next;
            Activate(next);
        }
        UpdateFadeAndTime();
    }

    private void Activate(TopGuiOverlayQueueParamsBase entry)
    {
        switch (entry)
        {
            case TopGuiOverlayQueueParamsWindow { Window: var window }:
                OpenWindow(window);
                Engine.Raise(entry.OnActivateCallback);
                Sound.PlaySound(Sounds.New);
                break;
            case TopGuiOverlayQueueParamsTutorial:
                Engine.Raise(entry.OnActivateCallback);
                if (ActiveParams == entry)
                    Tutorial.Show();
                break;
            case TopGuiOverlayQueueParamsBlockScreen block:
                block.SetupAvailableTransforms(delayedBlocker.Node.Z);
                Engine.Raise(entry.OnActivateCallback);
                BlockScreen(block.BlockScreenDelay, () => EndBlock(block));
                break;
        }
    }

    private void Deactivate(TopGuiOverlayQueueParamsBase entry)
    {
        switch (entry)
        {
            case TopGuiOverlayQueueParamsWindow { Window: var window }:
                CloseWindow(window);
                break;
            case TopGuiOverlayQueueParamsTutorial:
                Tutorial.Hide();
                Tutorial.ResetData();
                break;
            case TopGuiOverlayQueueParamsBlockScreen block:
                block.ResetAvailableTransforms();
                block.OnDeactivateCallback?.Invoke();
                break;
        }
    }

    // A block that was dropped by its tag must not take its successor with it.
    private void EndBlock(TopGuiOverlayQueueParamsBlockScreen block)
    {
        if (ActiveParams == block)
            RemoveActiveParams();
    }

    private void OpenWindow(UIWindowBase window)
    {
        BlockScreen(WindowBlockSeconds, useUnscaledTime: true);
        window.Node.LocalZ = Depths.Windows;
        window.Visible = true;
        window.ShowContainer();
    }

    private void CloseWindow(UIWindowBase window)
    {
        BlockScreen(WindowBlockSeconds, useUnscaledTime: true);
        window.Node.LocalZ = Depths.ClosingWindows;
        window.HideContainer(() => window.Visible = false);
    }
}
