namespace Torvel.Desktop;

/// <summary>A decoded sound: the samples of all channels in turn, at <see cref="Rate"/>.</summary>
public sealed record Recording(short[] Samples, int Channels)
{
    /// <summary>Samples a second, of every sound that the content build writes.</summary>
    public const int Rate = 44_100;

    /// <summary>Samples of one channel.</summary>
    public int Length => Samples.Length / Channels;

    /// <summary>Reads a WAV or a QOA file, told apart by its extension.</summary>
    public static Recording Load(string file)
    {
        var bytes = File.ReadAllBytes(file);
        return Path.GetExtension(file) == ".qoa" ? QoaReader.Read(bytes) : WaveReader.Read(bytes);
    }
}
