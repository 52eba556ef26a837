/*
 * Puts the values in bit-reversed order, then merges ever longer spectra inside the same array, so
 * the input is lost; Measure.Middle feeds it blocks of 4096.
 */
using System.Numerics;

namespace Torvel.Audio;

/// <summary>The fast Fourier transform.</summary>
public static class Fourier
{
    /// <summary>Turns samples into frequencies, in place. Their number is a power of two.</summary>
    public static void Transform(Complex[] data)
    {
        // With 8 values, index 1 (001) trades places with 4 (100); the test i < j keeps a pair
        // from being swapped back.
        for (int i = 1, j = 0; i < data.Length; i++)
        {
            var bit = data.Length >> 1;
            for (; (j & bit) != 0; bit >>= 1)
                j ^= bit;
            j ^= bit;
            if (i < j)
                (data[i], data[j]) = (data[j], data[i]);
        }
        for (var length = 2; length <= data.Length; length *= 2)
        {
            // One step around the unit circle, multiplied up as k advances.
            var turn = Complex.FromPolarCoordinates(1, -Math.Tau / length);
            for (var start = 0; start < data.Length; start += length)
            {
                var angle = Complex.One;
                for (var k = start; k < start + length / 2; k++, angle *= turn)
                {
                    var (even, odd) = (data[k], data[k + length / 2] * angle);
                    (data[k], data[k + length / 2]) = (even + odd, even - odd);
                }
            }
        }
    }
}
