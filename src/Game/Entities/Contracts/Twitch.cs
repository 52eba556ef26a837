namespace Torvel;

/// <summary>
/// A short motion that starts over many times a second. It keeps one tween for each length that it is asked for, so
/// playing it allocates nothing.
/// </summary>
/// <param name="target">What moves; the motion ends with it.</param>
/// <param name="show">Sets the pose for a share of the time. At 1 that is the pose at rest.</param>
public sealed class Twitch(Node target, Action<float> show)
{
    private readonly Dictionary<float, Tween> bySeconds = [];
    private Tween? running;

    public void Play(float seconds)
    {
        Complete();
        if (bySeconds.TryGetValue(seconds, out running))
            running.Play();
        else
            running = bySeconds[seconds] = Tweens.Drive(target, seconds, null, show).Eased(Ease.Linear).Keep();
    }

    public void Complete() => running?.Complete();
}
