namespace Torvel;

/// <summary>
/// Plays every sound effect and the music. Each effect has a source of its own; a few spare ones take the repeats
/// that overlap it.
/// </summary>
public sealed partial class SoundManager : Component
{
    /// <summary>As a stop group, these let a boss's new sound cut off its last one.</summary>
    public static readonly IReadOnlyList<Sounds> BOSS_SOUNDS =
    [
        Sounds.BossAppear,
        Sounds.BossDeath1,
        Sounds.BossDeath2,
        Sounds.BossDeath3,
    ];

    private const int SoundBuffersLength = 10;

    private readonly Dictionary<Sounds, AudioSource> soundSourcesDictionary = [];
    private readonly List<AudioSource> soundSourcesBuffer = [];

    /// <summary>Off, the effects run on unheard.</summary>
    public bool SoundsEnabled
    {
        get;
        set
        {
            field = value;
            foreach (var source in soundSourcesDictionary.Values.Concat(soundSourcesBuffer))
                source.Mute = !value;
        }
    } = true;

    /// <param name="id">The effect.</param>
    /// <param name="volume">From 0 to 1.</param>
    /// <param name="delay">Seconds of real time.</param>
    /// <param name="pitch">A factor of the speed.</param>
    /// <param name="minPlaybackPercentage">A repeat is dropped until this share of the clip has been played.</param>
    /// <param name="stopSoundGroup">Effects to cut off first. An effect in its own group always starts over.</param>
    public void PlaySound(
        Sounds id,
        float volume = 1,
        float delay = 0,
        float pitch = 1,
        float minPlaybackPercentage = 0.1f,
        IReadOnlyList<Sounds>? stopSoundGroup = null
    )
    {
        for (var i = 0; i < stopSoundGroup?.Count; i++)
            StopEverywhere(stopSoundGroup[i]);

        var source = soundSourcesDictionary[id];
        if (!source.IsPlaying)
            Play(source, volume, delay, pitch);
        else if (!HasJustBegun(source, minPlaybackPercentage))
            PlaySoundWithBuffer(id, volume, delay, pitch, minPlaybackPercentage);
    }

    public void PlaySoundLoop(
        Sounds id,
        bool forceStartOver = false,
        float volume = 1,
        float delay = 0,
        float pitch = 1
    )
    {
        var source = soundSourcesDictionary[id];
        if (!source.IsPlaying || forceStartOver)
            Play(source, volume, delay, pitch, loop: true);
    }

    public void StopSoundLoop(Sounds id) => soundSourcesDictionary[id].Stop();

    public void ChangePlayingSoundLoopVolume(Sounds id, float volume)
    {
        var source = soundSourcesDictionary[id];
        if (source.IsPlaying)
            source.Volume = volume;
    }

    /// <summary>Holds or resumes all output, the music too.</summary>
    public void MuteAllAudio(bool mute) => Engine.Audio.Paused = mute;

    protected override void OnCreated()
    {
        musicSource = AddSource("Music");
        foreach (var id in Enum.GetValues<Sounds>())
        {
            var source = AddSource($"SoundSource{id}");
            source.Clip = Engine.Resources.Audio($"Audio/sounds/{id}");
            source.IgnoresListener = DuckingShares.ContainsKey(id);
            soundSourcesDictionary.Add(id, source);
        }
        for (var i = 0; i < SoundBuffersLength; i++)
            soundSourcesBuffer.Add(AddSource($"SoundBuffer{i}"));
        Engine.Audio.Volume = 1;
    }

    private static bool HasJustBegun(AudioSource source, float share) =>
        source.Position <= source.Clip!.Samples * share;

    private static void Play(AudioSource source, float volume, float delay, float pitch, bool loop = false)
    {
        source.Volume = volume;
        source.Pitch = pitch;
        source.Loop = loop;
        source.Play(delay);
    }

    private AudioSource AddSource(string name) => Node.AddChild(name).Add(new AudioSource());

    // With every spare source busy the sound is dropped.
    private void PlaySoundWithBuffer(Sounds id, float volume, float delay, float pitch, float minPlaybackPercentage)
    {
        var clip = soundSourcesDictionary[id].Clip;
        foreach (var spare in soundSourcesBuffer)
        {
            if (!spare.IsPlaying)
            {
                spare.Clip = clip;
                Play(spare, volume, delay, pitch);
                return;
            }
            if (ReferenceEquals(spare.Clip, clip) && HasJustBegun(spare, minPlaybackPercentage))
                return;
        }
    }

    private void StopEverywhere(Sounds id)
    {
        var source = soundSourcesDictionary[id];
        source.Stop();
        foreach (var spare in soundSourcesBuffer)
        {
            if (ReferenceEquals(spare.Clip, source.Clip))
                spare.Stop();
        }
    }
}
