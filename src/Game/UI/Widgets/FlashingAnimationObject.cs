namespace Torvel;

/// <summary>Plays a flash again and again while it is on.</summary>
/// <param name="flashAnimator">Has the clip.</param>
/// <param name="clip">The flash; it ends on a picture that shows nothing.</param>
/// <param name="flashInterval">Seconds from the end of one flash to the next.</param>
public sealed class FlashingAnimationObject(Animator flashAnimator, Clip clip, float flashInterval = 3) : Component
{
    private string TweenKey => $"flashingObj{Id}";

    protected override void OnEnabled() =>
        Tweens
            .Sequence(this)
            .AppendWait(flashInterval)
            .Append(() => flashAnimator.Play(clip.Name))
            .AppendWait(clip.Seconds)
            .Named(TweenKey)
            .Loop(Tween.Endless, Loops.Restart);

    protected override void OnDisabled() => Tweens.Kill(TweenKey);
}
