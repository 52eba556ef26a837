/*
 * Records every effect and theme, then writes the files while the same takes are measured, so a
 * fault ends the run as an exception.
 */
using Torvel.Audio;

namespace Torvel.Builder;

/// <summary>The effects as WAV and the music as QOA, each measured for faults.</summary>
internal sealed class Sounds : IContentKind
{
    public string Name => "sounds";

    public IEnumerable<byte[]> Inputs() => [Receipt.CodeOf(typeof(Effects))];

    public string Make(Output output)
    {
        var takes = Take.RecordAll(_ => true);
        // Parallel.Invoke waits for both branches before it throws, so the files are still written
        // when StopAtFaults finds a fault.
        Parallel.Invoke(
            () => Parallel.ForEach(takes, take => Write(take, output)),
            () => Take.StopAtFaults(takes, Take.BusyMinutes(takes))
        );
        return $"{Effects.All.Count} effects and {Themes.All.Count} themes";
    }

    private static void Write(Take take, Output output)
    {
        if (take.IsMusic)
            QoaWriter.Write(output.PathFor($"Audio/music/{take.Name}.qoa"), take.Channels);
        else
            WaveFile.Write(output.PathFor($"Audio/sounds/{take.Name}.wav"), take.Channels);
    }
}
