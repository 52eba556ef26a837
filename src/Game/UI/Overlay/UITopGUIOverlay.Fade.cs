/*
 * Dims the screen to match the active queue entry and blocks touches for set times.
 * UpdateFadeAndTime compares the entry's wish with fadeIsActive and acts only on a change, so two
 * dimming entries in a row cause no flicker. Blocking is separate: each BlockScreen call runs its
 * own routine, and all share one counter.
 */
namespace Torvel;

// The fade, which dims the screen and holds game time, and the blocker, which swallows all touches.
public sealed partial class UITopGUIOverlay
{
    private const float FadeAlpha = 0.75f;

    private static readonly Color FadeColor = Color.FromHex("0E081600");

    private SlicedSprite fadeSprite = null!;
    private TouchBox delayedBlocker = null!;
    private bool fadeIsActive;
    private int delayedBlockerCalls;

    public event Action<Touch?>? OnFadeTapped;

    /// <summary>Keeps all touches off for some seconds. Blocks may overlap.</summary>
    public void BlockScreen(float delay, Action? onComplete = null, bool useUnscaledTime = false) =>
        StartRoutine(BlockTouches(Wait.Seconds(delay, useUnscaledTime), onComplete));

    private IEnumerator<Wait> BlockTouches(Wait delay, Action? onComplete)
    {
        delayedBlocker.Visible = ++delayedBlockerCalls > 0;
        yield return delay;
        // With two blocks running, the first to end lowers the count from 2 to 1 and the blocker
        // stays; only the last one lifts it, before its callback runs.
        delayedBlocker.Visible = --delayedBlockerCalls > 0;
        onComplete?.Invoke();
    }

    private void BuildFadeAndBlocker()
    {
        // Larger than the screen, which the camera may be shaking.
        fadeSprite = Node.AddSliced(Skin.Plain, Screen.Width + 2, Screen.Height + 2, z: Depths.Fade);
        fadeSprite.Node.Name = "Fade";
        fadeSprite.Color = FadeColor;
        fadeSprite.Visible = false;
        var fadeButton = fadeSprite.Node.AddTouchArea("FadeButton", Screen);
        fadeButton.Down += () => OnFadeTapped?.Invoke(fadeButton.Touch);

        delayedBlocker = Node.AddBlocker(Screen, Depths.TouchBlocker, "DelayedBlocker");
        delayedBlocker.Visible = false;
    }

    private void UpdateFadeAndTime()
    {
        var wanted = ActiveParams?.UseFadeAndStopTime ?? false;
        if (wanted == fadeIsActive)
            return;

        fadeIsActive = wanted;
        Root.SetTimeState(pauseGame: wanted);
        fadeSprite.Visible = true;
        // A fade-out still running would hide the sprite at its end, so it is dropped before a new
        // fade starts. The new one is unscaled because game time may now be paused.
        Tweens.Kill(fadeSprite);
        Tweens
            .Fade(fadeSprite, wanted ? FadeAlpha : 0, TOP_GUI_OVERLAY_TWEEN_LENGTH)
            .Unscaled()
            .Completed(() => fadeSprite.Visible = wanted);
    }
}
