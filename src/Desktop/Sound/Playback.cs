namespace Torvel.Desktop;

/// <summary>One playing of a recording. It is silent until the recording has been decoded.</summary>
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
    /// decoding, and by all the steps that a slow frame makes at once: for a click that is the whole sound.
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

        var (samples, channels) = recording.Result;
        var length = recording.Result.Length;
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
            for (var side = 0; side < 2; side++)
            {
                var channel = side % channels;
                var sample = float.Lerp(
                    samples[at * channels + channel],
                    samples[next * channels + channel],
                    (float)(position - at)
                );
                stereo[i + side] += heardVolume * sample / -short.MinValue;
            }
        }
    }
}
