namespace Torvel;

// The music: one theme at a time.
public sealed partial class SoundManager
{
    private AudioSource musicSource = null!;

    /// <summary>The theme that plays, or the one that has played to its end.</summary>
    private MusicThemes? activeMusicTheme;

    private Routine? activeMusicCoroutine;

    /// <summary>Off, the music runs on unheard.</summary>
    public bool MusicEnabled
    {
        get => !musicSource.Mute;
        set => musicSource.Mute = !value;
    }

    /// <summary>Asking for the theme that was started last changes nothing.</summary>
    /// <param name="id">The theme.</param>
    /// <param name="onComplete">Called each time the theme has been played through.</param>
    /// <param name="volume">From 0 to 1.</param>
    /// <param name="loop">Whether the theme starts again at its end.</param>
    public void PlayMusic(MusicThemes id, Action? onComplete = null, float volume = 1, bool loop = false)
    {
        if (activeMusicTheme == id)
            return;

        StopMusic();
        activeMusicTheme = id;
        musicSource.Clip = Engine.Resources.Audio($"Audio/music/music{(int)id + 1}");

        // The source loops by itself: starting it again a frame after its end would leave an audible gap.
        Play(musicSource, volume, delay: 0, pitch: 1, loop);
        if (onComplete != null)
            activeMusicCoroutine = StartRoutine(ReportEndsOfTheme(onComplete));
    }

    public void StopMusic()
    {
        activeMusicTheme = null;
        activeMusicCoroutine?.Stop();
        musicSource.Stop();
    }

    private IEnumerator<Wait> ReportEndsOfTheme(Action onComplete)
    {
        while (musicSource.IsPlaying)
        {
            var position = musicSource.Position;
            yield return Wait.Frame;
            if (!musicSource.IsPlaying || musicSource.Position < position)
                onComplete();
        }
    }
}
