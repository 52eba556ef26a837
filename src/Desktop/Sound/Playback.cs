namespace Torvel.Desktop;

/// <summary>One playing of a recording. It is silent until the recording has been loaded.</summary>
internal sealed class Playback(Task<Recording> recording, int start, float volume)
{
    /// <summary>The fade from full volume to none in 5 ms: quick enough to go unnoticed, slow enough not to click.</summary>
    private const float GlidePerSample = 200f / Recording.Rate;

    private double position = start;
    private float heardVolume = volume;

    public float Volume { get; set; } = volume;
    public float Pitch { get; set; } = 1;
    public bool Loop { get; set; }

    /// <summary>
    /// The engine has reached the end, and the rest is played without it. The device lags by its buffer, by the
    /// loading, and by all the steps that a slow frame makes at once: for a click that is the whole sound.
    /// </summary>
    public bool RingsOut { get; set; }

    public bool IsOver =>
        RingsOut
            ? heardVolume == 0 || recording.IsFaulted
            : Volume == 0 && (heardVolume == 0 || !recording.IsCompletedSuccessfully);

    public void MixInto(Span<float> stereo)
    {
        if (!recording.IsCompletedSuccessfully)
            return;

        var samples = recording.Result;
        var length = samples.Length;
        for (var i = 0; i + 1 < stereo.Length; i += 2, position += Pitch)
        {
            if (position >= length)
            {
                if (!Loop)
                {
                    heardVolume = 0;
                    return;
                }

                position %= length;
            }

            heardVolume += Math.Clamp(Volume - heardVolume, -GlidePerSample, GlidePerSample);
            var at = (int)position;
            var next =
                at + 1 < length ? at + 1
                : Loop ? 0
                : at;
            var heard = heardVolume * Vector2.Lerp(samples[at], samples[next], (float)(position - at));
            stereo[i] += heard.X;
            stereo[i + 1] += heard.Y;
        }
    }
}
