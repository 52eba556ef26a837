namespace Torvel;

// Exclusive sounds: while one plays, the listener is turned down and with it everything else.
public sealed partial class SoundManager
{
    private const string ListenerFadeKey = "audiovolume";
    private const float DuckSeconds = 0.1f;
    private const float RecoverSeconds = 0.5f;

    /// <summary>
    /// The sounds that stay audible over a ducked listener, and the share of their length that ducks it.
    /// </summary>
    private static readonly Dictionary<Sounds, float> DuckingShares = new()
    {
        [Sounds.NewChapter] = 0.75f,
        [Sounds.HardLandShake] = 0.165f,
        [Sounds.MegabossDieFanfare] = 0.75f,
    };

    private int exclusiveSoundsPlayingNow;

    /// <summary>Whoever kills all tweens must spare these, or a ducked listener would stay silent for good.</summary>
    public static IEnumerable<string> DuckingTweenKeys =>
        [ListenerFadeKey, .. DuckingShares.Keys.Select(DuckingEndKey)];

    public void PlaySoundExclusively(Sounds id, float volume = 1, float delay = 0, float pitch = 1)
    {
        var endKey = DuckingEndKey(id);
        Tweens.Complete(endKey);
        if (exclusiveSoundsPlayingNow++ == 0)
            FadeListener(to: 0, DuckSeconds);

        var source = soundSourcesDictionary[id];
        Play(source, volume, delay, pitch);
        var seconds = source.Clip!.Seconds * DuckingShares.GetValueOrDefault(id, 1);
        Tweens.Call(seconds + delay, EndExclusiveSound).Named(endKey).Unscaled();
    }

    private static string DuckingEndKey(Sounds id) => $"audiovolumeresume{id}";

    private void EndExclusiveSound()
    {
        if (--exclusiveSoundsPlayingNow == 0)
            FadeListener(to: 1, RecoverSeconds);
    }

    private void FadeListener(float to, float seconds)
    {
        var listener = Engine.Audio;
        Tweens.Kill(ListenerFadeKey);
        Tweens
            .Value(null, () => listener.Volume, volume => listener.Volume = volume, to, seconds)
            .Named(ListenerFadeKey)
            .Unscaled();
    }
}
