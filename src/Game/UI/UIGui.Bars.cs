/*
 * Keeps the bottom bars by type and changes between them by sliding the whole row sideways. AddBar
 * leaves a bar switched off, so ChangeGameplayBarType has to run afterwards to place it and show
 * the chosen one. The change event comes once the slides are started, not when they land, unless
 * the change is instant.
 */
namespace Torvel;

// The bottom bars lie side by side, a screen's width apart; the one that shows stands at x 0.
public sealed partial class UIGui
{
    /// <summary>
    /// A bar's place is its index less the chosen one's: with Gameplay chosen, Upgrades goes to -1
    /// screen and Dragons to +1.
    /// </summary>
    private static readonly GameplayBarTypes[] BarsFromLeft =
    [
        GameplayBarTypes.Upgrades,
        GameplayBarTypes.Gameplay,
        GameplayBarTypes.Dragons,
    ];

    private readonly Dictionary<GameplayBarTypes, UIBottomBar> bars = [];

    public event Action<GameplayBarTypes>? OnCurrentGameplayBarTypeChanged;

    public GameplayBarTypes CurrentGameplayBarType { get; private set; }

    /// <summary>Builds a bar at the origin and switches it off.</summary>
    public T AddBar<T>(GameplayBarTypes type, T bar)
        where T : UIBottomBar
    {
        bars[type] = Node.AddPart(bar, z: Depths.BottomBars);
        bar.Visible = false;
        if (bar.MaskButton is { } mask)
            AddAttackArea(mask);
        return bar;
    }

    public void ChangeGameplayBarType(GameplayBarTypes newBarType, bool instant)
    {
        var previous = CurrentGameplayBarType;
        CurrentGameplayBarType = newBarType;
        foreach (var bar in bars.Values)
            Tweens.Complete(bar.Node);

        // The clean-up runs callbacks, which may have asked for yet another bar.
        if (
            previous == GameplayBarTypes.Gameplay
            && newBarType != previous
            && bars.GetValueOrDefault(previous)?.CleanUpAndGetIfSequencesWereRunning() == true
        )
        {
            // Takes the current type, not newBarType, so that a callback's choice wins. If that is
            // unchanged, previous equals the new type in the repeated call, which skips the
            // clean-up and slides.
            ChangeGameplayBarType(CurrentGameplayBarType, instant);
            return;
        }

        foreach (var (type, bar) in bars)
            SlideBar(bar.Node, Array.IndexOf(BarsFromLeft, type) - Array.IndexOf(BarsFromLeft, newBarType), instant);
        OnCurrentGameplayBarTypeChanged?.Invoke(CurrentGameplayBarType);
    }

    private static void SlideBar(Node bar, int screensToTheRight, bool instant)
    {
        var shows = screensToTheRight == 0;
        // The arriving bar must be on while it moves; a leaving one goes off only on landing.
        if (shows)
            bar.Active = true;
        var slide = Tweens
            .Move(bar, screensToTheRight * Screen.Width * Vector3.UnitX, SECTION_TWEEN_LENGTH, Axes.X)
            .Eased(Ease.InOutQuad)
            .Unscaled()
            .Completed(() => bar.Active = shows);
        if (instant)
            slide.Complete();
    }
}
