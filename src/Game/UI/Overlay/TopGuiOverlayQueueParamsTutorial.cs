/*
 * Queues one tutorial step; the base always gets true for the fade, so game time stands still
 * while the step is active.
 */
namespace Torvel;

/// <summary>One step of a tutorial.</summary>
public sealed class TopGuiOverlayQueueParamsTutorial(
    TutorialTypes tutorialType,
    Action? onActivateCallback,
    string? tag = null
) : TopGuiOverlayQueueParamsBase(tag, onActivateCallback, useFadeAndStopTime: true)
{
    public TutorialTypes TutorialType => tutorialType;

    public override string ToString() => $"TutorialParams: type - {TutorialType}, {TagText}";
}
