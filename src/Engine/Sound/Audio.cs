using System.Runtime.InteropServices;

namespace Torvel.Engine;

/// <summary>The listener. It keeps the time of all sources itself, so everything works alike without a device.</summary>
public sealed class Audio
{
    private readonly IPlatform platform;
    private readonly List<AudioSource> playing = [];
    private readonly List<Voice> voices = [];

    internal Audio(IPlatform platform) => this.platform = platform;

    /// <summary>From 0 to 1; multiplies every source that doesn't ignore the listener.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>Holds all output and all positions.</summary>
    public bool Paused { get; set; }

    internal void Add(AudioSource source) => playing.Add(source);

    internal void Remove(AudioSource source) => playing.Remove(source);

    /// <summary>Stops the output until the next step, for the times when no steps run.</summary>
    internal void Silence() => platform.Play([]);

    // The platform hears of a source before it moves on, or every sound would lose its first frame.
    internal void Step(float realSeconds)
    {
        if (Paused)
        {
            Silence();
            return;
        }

        voices.Clear();
        foreach (var source in playing)
        {
            if (source.Heard(Volume) is { } voice)
                voices.Add(voice);
        }
        platform.Play(CollectionsMarshal.AsSpan(voices));

        for (var i = playing.Count - 1; i >= 0; i--)
            playing[i].Advance(realSeconds);
    }
}
