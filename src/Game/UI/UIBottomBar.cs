namespace Torvel;

/// <summary>
/// One of the bars that share the lower half of the screen. The root moves its x and switches it on and off.
/// </summary>
public abstract class UIBottomBar : Component
{
    /// <summary>The part of the bar on which a press counts as an attack, if it has one.</summary>
    public virtual TouchItem? MaskButton => null;

    /// <summary>Ends the animations that must not run on while the bar leaves.</summary>
    public virtual bool CleanUpAndGetIfSequencesWereRunning() => false;
}
