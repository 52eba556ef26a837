using static System.Buffers.Binary.BinaryPrimitives;

namespace Torvel.Desktop;

/// <summary>
/// Music in the "Quite OK Audio" format. Each sample is guessed from the four before it, and the file holds only the
/// rounded errors: 20 errors of 3 bits and their common scale make a slice of 8 bytes, and 256 slices a frame that
/// stands by itself. Only the frame being played is decoded: a whole theme would take 30 MB.
/// </summary>
internal sealed class QoaRecording : Recording
{
    private const int SliceLength = 20;
    private const int FrameLength = 256 * SliceLength;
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

    private readonly byte[] file;
    private readonly int channels;
    private readonly short[] samples;
    private int decodedFrame = -1;

    public QoaRecording(byte[] file)
    {
        this.file = file;
        Length = ReadInt32BigEndian(file.AsSpan(4));
        channels = file[WordSize];
        samples = new short[FrameLength * channels];

        // Later it would be the sound device's thread that fails, and the game with it.
        if (Length <= 0 || channels == 0 || file.Length < BytesFor(Length))
            throw new InvalidDataException("The music file is incomplete.");
    }

    public override int Length { get; }

    public override Vector2 this[int at]
    {
        get
        {
            if (at / FrameLength != decodedFrame)
                Decode(at / FrameLength);
            return Stereo(samples, channels, at % FrameLength);
        }
    }

    /// <summary>The file's header, then each frame's header and four values twice for each channel, then its slices.</summary>
    private long BytesFor(long length)
    {
        var frames = (length + FrameLength - 1) / FrameLength;
        var slices = (length + SliceLength - 1) / SliceLength;
        return WordSize * (1 + frames * (1 + 2 * channels) + slices * channels);
    }

    private void Decode(int number)
    {
        decodedFrame = number;
        var start = number * FrameLength;
        var frame = file.AsSpan((int)BytesFor(start) + WordSize);
        var slices = frame[(channels * 2 * WordSize)..];
        Span<int> past = stackalloc int[4];
        Span<int> weights = stackalloc int[4];
        for (var channel = 0; channel < channels; channel++)
        {
            Unpack(frame[(channel * 2 * WordSize)..], past);
            Unpack(frame[((channel * 2 + 1) * WordSize)..], weights);
            for (var i = 0; i < Math.Min(FrameLength, Length - start); i++)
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
