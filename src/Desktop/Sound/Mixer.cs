namespace Torvel.Desktop;

/// <summary>Follows the engine's voices on the game's thread, and mixes them on the sound device's.</summary>
internal sealed class Mixer(Func<AudioClip, Task<Recording>> load)
{
    private readonly Lock gate = new();
    private readonly Dictionary<AudioClip, Task<Recording>> recordings = [];
    private readonly List<Track> tracks = [];

    /// <summary>Loads away from the game's thread: a slow disk takes the time of several frames.</summary>
    public Mixer()
        : this(clip => Task.Run(() => Recording.Load(clip.File))) { }

    /// <summary>Makes these voices the audible ones. What is missing fades out, unless it had come to its end.</summary>
    public void Follow(ReadOnlySpan<Voice> voices)
    {
        lock (gate)
        {
            foreach (var track in tracks)
            {
                if (!track.Playback.RingsOut)
                    track.Playback.Volume = 0;
            }

            foreach (var voice in voices)
            {
                var playback = Find(voice) ?? Begin(voice);
                (playback.Volume, playback.Pitch, playback.Loop) = (voice.Volume, voice.Pitch, voice.Loop);
                playback.RingsOut = EndsInThisStep(voice);
            }

            tracks.RemoveAll(static track => track.Playback.IsOver);
        }
    }

    /// <summary>Writes the next samples, left and right in turn.</summary>
    public void Mix(Span<float> stereo)
    {
        stereo.Clear();
        lock (gate)
        {
            foreach (var track in tracks)
                track.Playback.MixInto(stereo);
        }

        foreach (ref var sample in stereo)
            sample = Math.Clamp(sample, -1, 1);
    }

    // The position is rounded down, hence the one sample more.
    private static bool EndsInThisStep(Voice voice) =>
        !voice.Loop && voice.Position + 1 + voice.Pitch * Recording.Rate * GameTime.StepSeconds >= voice.Clip.Samples;

    private Playback? Find(Voice voice)
    {
        foreach (var track in tracks)
        {
            if (track.Source == voice.Source && track.Start == voice.Start)
                return track.Playback;
        }

        return null;
    }

    private Playback Begin(Voice voice)
    {
        if (!recordings.TryGetValue(voice.Clip, out var recording))
            recordings[voice.Clip] = recording = load(voice.Clip);

        var playback = new Playback(recording, voice.Position, voice.Volume);
        tracks.Add(new Track(voice.Source, voice.Start, playback));
        return playback;
    }

    private readonly record struct Track(int Source, int Start, Playback Playback);
}
