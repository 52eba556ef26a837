/*
 * Turns a stereo input into echoes: each side passes two diffusers, then enters four of eight
 * delay lines, whose damped outputs are mixed back into all eight. The lines, the dulled values,
 * the diffusers and step live on between calls, so one instance serves one continuous signal. The
 * right wave must be at least as long as the left, which sets the count.
 */
namespace Torvel.Audio;

/// <summary>A room: eight echoing delay lines that feed each other, duller with every round.</summary>
internal sealed class Reverb(double seconds, double dampingHz)
{
    private static readonly int[] Lengths = [1031, 1327, 1523, 1871, 2053, 2311, 2677, 2999];

    private readonly double[][] lines = Array.ConvertAll(Lengths, length => new double[length]);
    private readonly double[] dulled = new double[Lengths.Length];
    /// <summary>
    /// Longer lines lose more per round, so all fall by 60 dB in the given seconds: for 1 s, 1,031
    /// samples give about .85 and 2,999 about .63.
    /// </summary>
    private readonly double[] gains = Array.ConvertAll(
        Lengths,
        length => Math.Pow(10, -3.0 * length / (Wave.Rate * seconds))
    );
    private readonly double damping = Math.Exp(-Math.Tau * dampingHz / Wave.Rate);
    private readonly Diffuser[] diffusers = [new(113), new(241), new(379), new(557)];
    private int step;

    /// <summary>The room's answer alone, without the sound itself. A second call goes on where the first ended.</summary>
    public (Wave Left, Wave Right) Run(Wave left, Wave right)
    {
        var (outLeft, outRight) = (new double[left.Samples.Length], new double[left.Samples.Length]);
        Span<double> heard = stackalloc double[Lengths.Length];
        for (var i = 0; i < outLeft.Length; i++, step++)
        {
            var sum = 0.0;
            for (var k = 0; k < heard.Length; k++)
            {
                dulled[k] = lines[k][step % Lengths[k]] * (1 - damping) + dulled[k] * damping;
                heard[k] = dulled[k] * gains[k];
                sum += heard[k];
            }
            var (inLeft, inRight) = (left.Samples[i], right.Samples[i]);
            (inLeft, inRight) = (
                diffusers[1].Next(diffusers[0].Next(inLeft)),
                diffusers[3].Next(diffusers[2].Next(inRight))
            );
            // Taking a quarter of the sum from each of eight lines mixes them without changing
            // their total energy, so gains and damping alone set the decay. Each write replaces
            // the slot just read, which makes the delay exactly the line's length.
            for (var k = 0; k < heard.Length; k++)
                lines[k][step % Lengths[k]] = heard[k] - sum / 4 + (k % 2 == 0 ? inLeft : inRight);
            outLeft[i] = (heard[0] - heard[2] + heard[4] - heard[6]) * .5;
            outRight[i] = (heard[1] - heard[3] + heard[5] - heard[7]) * .5;
        }
        return (new Wave(outLeft), new Wave(outRight));
    }

    /// <summary>Smears a click into many without colouring the sound.</summary>
    private sealed class Diffuser(int length)
    {
        readonly double[] line = new double[length];
        int at;

        /// <summary>
        /// A single 1 comes out as -.6 at once, .64 after one length and .384 after two.
        /// </summary>
        public double Next(double input)
        {
            var old = line[at];
            var stored = input + old * .6;
            line[at] = stored;
            at = (at + 1) % length;
            return old - stored * .6;
        }
    }
}
