namespace Torvel;

/// <summary>
/// The flinch of a struck picture: it tilts, stretches and is pushed back at once, and then settles. Poison and fire
/// start hundreds of these a second, so each is a single tween that computes the whole pose.
/// </summary>
public sealed class HitRecoil
{
    private const float SnapSeconds = .01f;
    private const float HoldSeconds = .05f;
    private const float Stretch = .15f;
    private const float Push = .1f;
    private const float LeapSeconds = .1f;
    private const float LeapHeight = .75f;

    private readonly Node picture;
    private readonly Action<float> show;
    private readonly Twitch flinching;
    private Tween? running;
    private float force;
    private float tilt;
    private float hold;
    private float leap;
    private float length;

    public HitRecoil(Node picture)
    {
        this.picture = picture;
        show = Show;
        flinching = new Twitch(picture, show);
    }

    /// <param name="force">1 for a plain hit.</param>
    public void Flinch(float force)
    {
        Prepare(force, leapStretch: null);
        flinching.Play(length);
    }

    /// <summary>Like <see cref="Flinch"/>, for a caller that waits for the end.</summary>
    /// <param name="force">1 for a plain hit.</param>
    /// <param name="leapStretch">If given, the picture leaps back, and all takes so many times as long.</param>
    public Tween Play(float force, float? leapStretch = null)
    {
        Prepare(force, leapStretch);
        return running = Tweens.Drive(picture, length, null, show).Eased(Ease.Linear);
    }

    /// <summary>Puts the picture to rest.</summary>
    public void Complete()
    {
        flinching.Complete();
        running?.Complete();
    }

    private void Prepare(float force, float? leapStretch)
    {
        Complete();
        this.force = force;
        tilt = Chance.Range(-15f, -10f) * force;
        hold = (leapStretch ?? 1) * force * HoldSeconds;
        leap = (leapStretch ?? 0) * LeapSeconds;
        length = MathF.Max(2 * hold, leap);
    }

    private static float EaseOut(float share) => 1 - JumpData.EaseQuadIn(1 - Math.Clamp(share, 0, 1));

    private void Show(float share)
    {
        var second = share * length;
        var unsettled = 1 - EaseOut((second - hold) / hold);
        var flinch = EaseOut(second / SnapSeconds) * unsettled;
        picture.LocalRotation = tilt * flinch;
        picture.Scale = new Vector2(1, 1 + Stretch * force * flinch);

        var leapt = leap > 0 ? MathF.Min(second / leap, 1) : 0;
        picture.LocalX = Push * force * (leap > 0 ? leapt * unsettled : flinch);
        picture.LocalY = LeapHeight * 4 * leapt * (1 - leapt);
    }
}
