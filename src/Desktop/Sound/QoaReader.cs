using static System.Buffers.Binary.BinaryPrimitives;

namespace Torvel.Desktop;

/// <summary>
/// Reads the "Quite OK Audio" format of the music. Each sample is guessed from the four before it, and the file holds
/// only the rounded errors: 20 errors of 3 bits and their common scale make a slice of 8 bytes.
/// </summary>
internal static class QoaReader
{
    private const int SliceLength = 20;
    private const int WordSize = 8;

    private static readonly double[] ErrorSteps = [.75, -.75, 2.5, -2.5, 4.5, -4.5, 7, -7];

    /// <summary>The errors by scale, then by code.</summary>
    private static readonly int[][] Errors =
    [
        .. Enumerable
            .Range(1, 16)
            .Select(scale => Math.Round(Math.Pow(scale, 2.75)))
            .Select(size =>
                Array.ConvertAll(ErrorSteps, step => (int)Math.Round(step * size, MidpointRounding.AwayFromZero))
            ),
    ];

    public static Recording Read(ReadOnlySpan<byte> file)
    {
        int channels = file[WordSize];
        var samples = new short[ReadInt32BigEndian(file[4..]) * channels];
        var frame = file[WordSize..];
        for (var done = 0; done < samples.Length; )
        {
            var count = ReadUInt16BigEndian(frame[4..]) * channels;
            ReadFrame(frame[WordSize..], channels, samples.AsSpan(done, count));
            frame = frame[ReadUInt16BigEndian(frame[6..])..];
            done += count;
        }

        return new Recording(samples, channels);
    }

    private static void ReadFrame(ReadOnlySpan<byte> frame, int channels, Span<short> samples)
    {
        var slices = frame[(channels * 2 * WordSize)..];
        Span<int> past = stackalloc int[4];
        Span<int> weights = stackalloc int[4];
        for (var channel = 0; channel < channels; channel++)
        {
            Unpack(frame[(channel * 2 * WordSize)..], past);
            Unpack(frame[((channel * 2 + 1) * WordSize)..], weights);
            for (var i = 0; i < samples.Length / channels; i++)
            {
                var slice = ReadUInt64BigEndian(slices[((i / SliceLength * channels + channel) * WordSize)..]);
                var error = Errors[slice >> 60][(slice >> (57 - 3 * (i % SliceLength))) & 7];
                samples[i * channels + channel] = Next(past, weights, error);
            }
        }
    }

    private static void Unpack(ReadOnlySpan<byte> word, Span<int> values)
    {
        for (var i = 0; i < values.Length; i++)
            values[i] = ReadInt16BigEndian(word[(2 * i)..]);
    }

    /// <summary>Corrects the guess by the error, and lets the weights learn from it.</summary>
    private static short Next(Span<int> past, Span<int> weights, int error)
    {
        var guess = 0;
        for (var i = 0; i < past.Length; i++)
        {
            guess += past[i] * weights[i];
            weights[i] += past[i] < 0 ? -(error >> 4) : error >> 4;
        }

        var sample = (short)Math.Clamp((guess >> 13) + error, short.MinValue, short.MaxValue);
        past[1..].CopyTo(past);
        past[^1] = sample;
        return sample;
    }
}
