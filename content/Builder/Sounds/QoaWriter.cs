/*
 * Encodes the samples of one or more channels as a QOA file. Write puts a file header and then
 * frames, each with its own header, the state of every channel's Guess, and the slices, taking the
 * channels in turn. For each slice, Encode plays the decoder's part on copies of the Guess and
 * hands the best copy on to the next slice. Predict, Next and the Errors table must therefore
 * match the decoder's arithmetic exactly, or the sound drifts away from the samples.
 */
using System.Buffers.Binary;
using Torvel.Audio;

namespace Torvel.Builder;

/// <summary>
/// Writes the open "Quite OK Audio" format: a fifth of a WAV's size at 3.2 bits a sample. Each sample is guessed from the
/// four before it, and only the rounded error is kept: 20 errors of 3 bits and their common scale make a slice.
/// </summary>
internal static class QoaWriter
{
    private const int SlicesPerFrame = 256,
        SliceLength = 20;

    /// <summary>
    /// Indexed by scale and code; even codes are positive, odd ones negative. Scale 0 gives 1, -1,
    /// 3, -3, 5, -5, 7, -7, as halves round away from zero.
    /// </summary>
    private static readonly int[,] Errors = MakeErrors();

    private static int[,] MakeErrors()
    {
        double[] steps = [.75, -.75, 2.5, -2.5, 4.5, -4.5, 7, -7];
        var errors = new int[16, 8];
        for (var scale = 0; scale < 16; scale++)
        for (var code = 0; code < 8; code++)
            errors[scale, code] = (int)
                Math.Round(steps[code] * Math.Round(Math.Pow(scale + 1, 2.75)), MidpointRounding.AwayFromZero);
        return errors;
    }

    /// <summary>
    /// The first channel's length counts for all, so the others must have at least as many samples.
    /// </summary>
    public static void Write(string path, params Wave[] channels)
    {
        var samples = Array.ConvertAll(channels, wave => Array.ConvertAll(wave.Samples, WaveFile.ToShort));
        var guesses = Array.ConvertAll(channels, _ => Guess.Start);
        var count = samples[0].Length;
        using var file = File.Create(path);
        Span<byte> number = stackalloc byte[8];

        void Put(ulong value, Span<byte> buffer)
        {
            BinaryPrimitives.WriteUInt64BigEndian(buffer, value);
            file.Write(buffer);
        }

        Put((ulong)0x716F6166 << 32 | (uint)count, number); // "qoaf"
        for (var start = 0; start < count; start += SlicesPerFrame * SliceLength)
        {
            var length = Math.Min(SlicesPerFrame * SliceLength, count - start);
            // Rounded up, so that 21 samples take two slices.
            var slices = (length + SliceLength - 1) / SliceLength;
            // The frame's header, then 16 bytes of state and 8 for each slice per channel: a full
            // stereo frame has 8 + 2 * (16 + 2048) = 4136 bytes.
            var size = 8 + channels.Length * (16 + 8 * slices);
            Put((ulong)channels.Length << 56 | (ulong)Wave.Rate << 32 | (ulong)length << 16 | (uint)size, number);
            // Written before the slices change it, so a decoder can begin at any frame.
            foreach (var guess in guesses)
            {
                Put(Pack(guess.Past), number);
                Put(Pack(guess.Weights), number);
            }
            for (var slice = start; slice < start + length; slice += SliceLength)
            for (var channel = 0; channel < channels.Length; channel++)
                Put(
                    Encode(
                        samples[channel].AsSpan(slice, Math.Min(SliceLength, start + length - slice)),
                        ref guesses[channel]
                    ),
                    number
                );
        }
    }

    /// <summary>Tries all sixteen scales and keeps the one that comes nearest.</summary>
    private static ulong Encode(ReadOnlySpan<short> samples, ref Guess guess)
    {
        var (best, bestCode, after) = (long.MaxValue, 0UL, guess);
        for (var scale = 0; scale < 16; scale++)
        {
            var (trial, code, miss) = (guess.Copy(), (ulong)scale, 0L);
            for (var i = 0; i < SliceLength; i++)
            {
                // Shifts even when the sample is skipped, so that the scale always ends up in the
                // top 4 of the 64 bits. Samples are skipped past the end of a short last slice, or
                // once this scale can't win any more, as the miss never shrinks.
                code <<= 3;
                if (i >= samples.Length || miss >= best)
                    continue;
                var choice = Nearest(samples[i] - trial.Predict(), scale);
                // Measured against the decoded sample after clamping, which is what will be heard.
                long error = samples[i] - trial.Next(Errors[scale, choice]);
                miss += error * error + trial.Restlessness();
                code |= (uint)choice;
            }
            if (miss < best)
                (best, bestCode, after) = (miss, code, trial);
        }
        guess = after;
        return bestCode;
    }

    /// <summary>
    /// Compares only codes with the sign of the error. At scale 0 an error of 4 is as near to 3 as
    /// to 5, and the earlier code, 2, stays.
    /// </summary>
    private static int Nearest(int error, int scale)
    {
        var sign = error < 0 ? 1 : 0;
        var choice = sign;
        for (var code = sign + 2; code < 8; code += 2)
            if (Math.Abs(error - Errors[scale, code]) < Math.Abs(error - Errors[scale, choice]))
                choice = code;
        return choice;
    }

    /// <summary>
    /// The first value lands in the highest 16 bits. The cast keeps the low 16 bits, so -8192 is
    /// stored as E000.
    /// </summary>
    private static ulong Pack(int[] values) => values.Aggregate(0UL, (packed, value) => packed << 16 | (ushort)value);

    /// <summary>The last four samples and how much each says about the next.</summary>
    private sealed record Guess(int[] Past, int[] Weights)
    {
        public static Guess Start => new([0, 0, 0, 0], [0, 0, -(1 << 13), 1 << 14]);

        public Guess Copy() => new((int[])Past.Clone(), (int[])Weights.Clone());

        /// <summary>
        /// Weights have 13 binary places: those at the start mean -1 and 2, which continues a
        /// straight line, so 100 and 110 predict 120.
        /// </summary>
        public int Predict() =>
            (Past[0] * Weights[0] + Past[1] * Weights[1] + Past[2] * Weights[2] + Past[3] * Weights[3]) >> 13;

        public short Next(int error)
        {
            var sample = (short)Math.Clamp(Predict() + error, short.MinValue, short.MaxValue);
            // Each weight moves by a sixteenth of the error, up or down by the sign of its sample.
            // This has to use the old samples, so they are shifted only afterwards.
            var step = error >> 4;
            for (var i = 0; i < 4; i++)
                Weights[i] += Past[i] < 0 ? -step : step;
            (Past[0], Past[1], Past[2], Past[3]) = (Past[1], Past[2], Past[3], sample);
            return sample;
        }

        /// <summary>Weights that run away make later guesses bad, and do not fit into the file.</summary>
        public long Restlessness()
        {
            var sum = 0L;
            foreach (var weight in Weights)
                sum += (long)weight * weight;
            // The start weights give 1280 here, well under 0x8FF (2303), and cost nothing. Beyond
            // it the excess is squared and counts like a sample error when scales are compared.
            var over = (sum >> 18) - 0x8FF;
            return over > 0 ? over * over : 0;
        }
    }
}
