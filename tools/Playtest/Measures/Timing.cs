using System.Diagnostics;

namespace Torvel.Playtest;

/// <summary>How long the runs of one piece of work took, and what they allocated.</summary>
internal sealed record Timing(double MedianMs, double WorstOfThousandMs, double MeanBytes)
{
    /// <summary>The runtime compiles hot code anew for a while; what counts is the speed after that.</summary>
    private static readonly TimeSpan WarmUp = TimeSpan.FromSeconds(1.5);

    /// <param name="runs">How many are measured.</param>
    /// <param name="work">What is measured.</param>
    /// <param name="between">Comes before each run and isn't measured.</param>
    public static Timing Of(int runs, Action work, Action? between = null)
    {
        for (var start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start) < WarmUp; )
        {
            between?.Invoke();
            work();
        }

        var times = new double[runs];
        var bytes = 0L;
        for (var run = 0; run < runs; run++)
        {
            between?.Invoke();
            var (allocated, start) = (GC.GetAllocatedBytesForCurrentThread(), Stopwatch.GetTimestamp());
            work();
            times[run] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            bytes += GC.GetAllocatedBytesForCurrentThread() - allocated;
        }

        Array.Sort(times);
        return new Timing(times[runs / 2], times[runs * 999 / 1000], (double)bytes / runs);
    }
}
