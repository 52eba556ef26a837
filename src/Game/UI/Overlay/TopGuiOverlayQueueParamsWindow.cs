/*
 * Queues a window to open; unlike a tutorial step, it can leave the screen undimmed and the game
 * running.
 */
namespace Torvel;

public sealed class TopGuiOverlayQueueParamsWindow(
    UIWindowBase window,
    Action? onActivateCallback,
    string? tag = null,
    bool useFadeAndStopTime = true
) : TopGuiOverlayQueueParamsBase(tag, onActivateCallback, useFadeAndStopTime)
{
    public UIWindowBase Window => window;

    public override string ToString() => $"WindowParams: type - {Window.Node.Name}, {TagText}";
}
