using System.Buffers.Binary;

namespace Torvel.Engine;

/// <summary>Reads the length of a sound from the start of its file.</summary>
internal static class AudioHeader
{
    /// <summary>Room for the few chunks that may come before the samples of a WAV file.</summary>
    private const int MostBytes = 1024;

    public static AudioClip Read(string file)
    {
        using var reader = new BinaryReader(File.OpenRead(file));
        ReadOnlySpan<byte> header = reader.ReadBytes(MostBytes);
        var (samples, rate) =
            header.StartsWith("RIFF"u8) ? ReadWav(header)
            : header.StartsWith("qoaf"u8) ? ReadQoa(header)
            : default;
        return samples > 0 && rate > 0
            ? new AudioClip(file, samples, (float)samples / rate)
            : throw new InvalidDataException($"\"{file}\" holds no sound.");
    }

    // After the file's sample count comes the first frame, which begins with 8 bits of channels and 24 of rate.
    private static (int Samples, int Rate) ReadQoa(ReadOnlySpan<byte> header) =>
        header.Length < 12
            ? default
            : (
                BinaryPrimitives.ReadInt32BigEndian(header[4..]),
                BinaryPrimitives.ReadInt32BigEndian(header[8..]) & 0xFFFFFF
            );

    private static (int Samples, int Rate) ReadWav(ReadOnlySpan<byte> header)
    {
        var rate = 0;
        var bytesPerSample = 0;
        for (var at = 12L; at + 8 <= header.Length; )
        {
            var chunk = header[(int)at..];
            var length = BinaryPrimitives.ReadUInt32LittleEndian(chunk[4..]);
            if (chunk.StartsWith("fmt "u8) && chunk.Length >= 24)
            {
                rate = BinaryPrimitives.ReadInt32LittleEndian(chunk[12..]);
                bytesPerSample = BinaryPrimitives.ReadUInt16LittleEndian(chunk[20..]);
            }
            else if (chunk.StartsWith("data"u8) && bytesPerSample > 0)
            {
                return ((int)(length / bytesPerSample), rate);
            }
            at += 8L + length + length % 2;
        }
        return default;
    }
}
