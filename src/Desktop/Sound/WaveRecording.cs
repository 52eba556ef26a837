/*
 * Keeps an effect's samples decoded in one array, so reading at an index is only a lookup. Read
 * fills it from the file's chunks, and "fmt " has to come before "data" for its channel count to
 * be used; until then it is 1.
 */
using System.Runtime.InteropServices;
using static System.Buffers.Binary.BinaryPrimitives;

namespace Torvel.Desktop;

/// <summary>An effect: the 16-bit samples of a WAV file, of all channels in turn.</summary>
internal sealed class WaveRecording(short[] samples, int channels) : Recording
{
    private const int FileHeaderSize = 12;
    private const int ChunkHeaderSize = 8;

    /// <summary>
    /// Counts one channel only: 88,200 values in 2 channels give 44,100, a second at Rate.
    /// </summary>
    public override int Length => samples.Length / channels;

    public override Vector2 this[int at] => Stereo(samples, channels, at);

    public static WaveRecording Read(ReadOnlySpan<byte> file)
    {
        var channels = 1;
        for (var rest = file[FileHeaderSize..]; rest.Length >= ChunkHeaderSize; )
        {
            // A size that reaches past the end of the file makes Slice throw.
            var body = rest.Slice(ChunkHeaderSize, ReadInt32LittleEndian(rest[4..]));
            if (rest.StartsWith("fmt "u8))
                channels = ReadInt16LittleEndian(body[2..]);
            else if (rest.StartsWith("data"u8))
                return new WaveRecording(MemoryMarshal.Cast<byte, short>(body).ToArray(), channels);

            rest = rest[(ChunkHeaderSize + body.Length + body.Length % 2)..];
        }

        throw new InvalidDataException("The sound file holds no samples.");
    }
}
