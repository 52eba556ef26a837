/*
 * Collects measured values with their upper limits, prints them as a table and tells whether all
 * are kept; a row without a limit gets infinity, which prints no verdict.
 */
namespace Torvel.Playtest;

/// <summary>Measured values, each beside its limit.</summary>
internal sealed class Figures
{
    private readonly List<(string Name, double Value, string Unit, double Limit)> rows = [];

    /// <summary>
    /// The limit itself still passes, so a limit of 0 demands exactly none.
    /// </summary>
    public bool AreWithinLimits => rows.All(row => row.Value <= row.Limit);

    public void Add(string name, double value, string unit, double atMost = double.PositiveInfinity) =>
        rows.Add((name, value, unit, atMost));

    public void Print()
    {
        foreach (var (name, value, unit, limit) in rows)
        {
            var verdict = double.IsInfinity(limit) ? "" : $"at most {limit}{(value <= limit ? "" : ": TOO MUCH")}";
            Console.WriteLine($"{name, -52}{value, 10:0.###} {unit, -6}{verdict}");
        }
    }
}
