/*
 * Walks a WAV file chunk by chunk, keeps the channel count from "fmt ", and returns at the first
 * "data" chunk with its bytes copied as 16-bit samples.
 */
using System.Runtime.InteropServices;
using static System.Buffers.Binary.BinaryPrimitives;

namespace Torvel.Desktop;

/// <summary>Reads WAV files of 16-bit samples.</summary>
internal static class WaveReader
{
    private const int FileHeaderSize = 12;
    private const int ChunkHeaderSize = 8;

    public static Recording Read(ReadOnlySpan<byte> file)
    {
        var channels = 1;
        for (var rest = file[FileHeaderSize..]; rest.Length >= ChunkHeaderSize; )
        {
            var body = rest.Slice(ChunkHeaderSize, ReadInt32LittleEndian(rest[4..]));
            if (rest.StartsWith("fmt "u8))
                channels = ReadInt16LittleEndian(body[2..]);
            else if (rest.StartsWith("data"u8))
                return new Recording(MemoryMarshal.Cast<byte, short>(body).ToArray(), channels);

            // A body of odd length is followed by a pad byte: after 5 bytes the step is 8 + 5 + 1
            // = 14.
            rest = rest[(ChunkHeaderSize + body.Length + body.Length % 2)..];
        }

        throw new InvalidDataException("The sound file holds no samples.");
    }
}
