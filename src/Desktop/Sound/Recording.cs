namespace Torvel.Desktop;

/// <summary>A sound in memory, to be read by one thread at a time.</summary>
internal abstract class Recording
{
    /// <summary>Samples a second, of every sound that the content build writes.</summary>
    public const int Rate = 44_100;

    /// <summary>Samples of one channel.</summary>
    public abstract int Length { get; }

    /// <summary>The left and the right sample, from -1 to 1.</summary>
    public abstract Vector2 this[int at] { get; }

    /// <summary>Reads a WAV or a QOA file, told apart by its extension.</summary>
    public static Recording Load(string file)
    {
        var bytes = File.ReadAllBytes(file);
        return Path.GetExtension(file) == ".qoa" ? new QoaRecording(bytes) : WaveRecording.Read(bytes);
    }

    /// <summary>From the samples of all channels in turn; a single channel sounds on both sides.</summary>
    protected static Vector2 Stereo(short[] samples, int channels, int at) =>
        new Vector2(samples[at * channels], samples[at * channels + 1 % channels]) / -short.MinValue;
}
