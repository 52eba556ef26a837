namespace Torvel.Engine;

/// <summary>Plays one clip at a time, in real time. It stops when it goes off, and doesn't start while it is off.</summary>
public sealed class AudioSource : Component
{
    private double position;
    private float delayLeft;
    private int starts;

    /// <summary>What <see cref="Play"/> plays. Setting another clip stops the source.</summary>
    public AudioClip? Clip
    {
        get;
        set
        {
            if (field != value)
                Stop();
            field = value;
        }
    }

    /// <summary>From 0 to 1.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>2 plays twice as fast and an octave higher.</summary>
    public float Pitch { get; set; } = 1;

    /// <summary>Starts over at the end.</summary>
    public bool Loop { get; set; }

    /// <summary>Silences it; the position runs on.</summary>
    public bool Mute { get; set; }

    /// <summary><see cref="Audio.Volume"/> doesn't count for this source.</summary>
    public bool IgnoresListener { get; set; }

    /// <summary>True from <see cref="Play"/>, through its delay and through pauses, to the end or <see cref="Stop"/>.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>In samples; 0 during the delay and when it doesn't play.</summary>
    public int Position => (int)position;

    /// <summary>Starts from the beginning, after a delay in real seconds.</summary>
    public void Play(float delay = 0)
    {
        Stop();
        if (Clip is null || !IsOn)
            return;

        IsPlaying = true;
        delayLeft = delay;
        starts++;
        Engine.Audio.Add(this);
    }

    /// <summary>Ends the sound and puts the position back to 0.</summary>
    public void Stop()
    {
        if (!IsPlaying)
            return;

        IsPlaying = false;
        position = 0;
        Engine.Audio.Remove(this);
    }

    internal Voice? Heard(float listenerVolume)
    {
        var volume = MathF.Min(IgnoresListener ? Volume : Volume * listenerVolume, 1);
        return Clip is not null && !Mute && volume > 0 && Pitch > 0 && delayLeft <= GameTime.Tolerance
            ? new Voice(Id, starts, Clip, volume, Pitch, Loop, Position)
            : null;
    }

    internal void Advance(float realSeconds)
    {
        if (delayLeft > GameTime.Tolerance)
        {
            delayLeft -= realSeconds;
            return;
        }

        var clip = Clip!;
        position += (double)realSeconds * MathF.Max(Pitch, 0) * clip.Samples / clip.Seconds;
        if (Loop)
            position %= clip.Samples;
        else if (position >= clip.Samples)
            Stop();
    }

    protected override void OnDisabled() => Stop();
}
