/*
 * Writes the 44 bytes of header and then the samples, interleaved by channel. The sizes are
 * computed up front from the first channel, so the others need at least as many samples.
 */
using Torvel.Audio;

namespace Torvel.Builder;

/// <summary>16-bit WAV, one channel for effects, two for music.</summary>
internal static class WaveFile
{
    public static void Write(string path, params Wave[] channels)
    {
        var (count, frame) = (channels[0].Samples.Length, channels.Length * 2);
        using var file = new BinaryWriter(File.Create(path));
        file.Write("RIFF"u8);
        // The 36 bytes are the header after this field; 100 stereo samples give 436.
        file.Write(36 + count * frame);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)channels.Length);
        file.Write(Wave.Rate);
        file.Write(Wave.Rate * frame);
        file.Write((short)frame);
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(count * frame);
        for (var i = 0; i < count; i++)
            foreach (var channel in channels)
                file.Write(ToShort(channel.Samples[i]));
    }

    /// <summary>
    /// Clamping first keeps the cast from wrapping; -1 becomes -32767.
    /// </summary>
    public static short ToShort(double sample) => (short)Math.Round(Math.Clamp(sample, -1, 1) * short.MaxValue);
}
