/*
 * Defines the sound command, which records the matching sounds and prints a table of their
 * measures. For each take Run also draws a picture or writes a WAV file if the options ask for it.
 * Without names it goes on to the busy minutes, which mix the takes. StopAtFaults is called last,
 * so the table and the files are complete by then.
 */
using System.CommandLine;
using System.IO.Enumeration;
using Torvel.Audio;

namespace Torvel.Builder;

/// <summary>The verb that measures sounds and lets one look at them and listen to them.</summary>
internal static class SoundVerb
{
    private static readonly Argument<string[]> Names = new("names")
    {
        Description = "Effects or themes, with * and ?. By default all, and then also a busy minute of them.",
    };

    private static readonly Option<bool> Look = new("--look") { Description = "Draws waveform and frequencies." };
    private static readonly Option<bool> Wav = new("--wav") { Description = "Writes files for any player." };

    private static readonly Option<string> Out = new("--out")
    {
        Description = "The folder to write to.",
        DefaultValueFactory = _ => Path.Combine("artifacts", "sounds"),
    };

    public static Command Create()
    {
        var verb = new Command("sound", "Makes sounds and prints their measures.") { Names, Look, Wav, Out };
        verb.SetAction(Run);
        return verb;
    }

    private static void Run(ParseResult given)
    {
        var names = given.GetValue(Names) ?? [];
        // No names lets every sound through. Case is ignored here, as that is the default of
        // MatchesSimpleExpression.
        var takes = Take.RecordAll(name =>
            names.Length == 0 || names.Any(pattern => FileSystemName.MatchesSimpleExpression(pattern, name))
        );
        if (takes.Count == 0)
            throw new ContentException("sound", $"Nothing is named \"{string.Join(' ', names)}\".");

        var output = new Output(given.GetRequiredValue(Out));
        Console.WriteLine("name                     seconds  peak dB     LUFS  middle Hz  dB lost on small speakers");
        foreach (var take in takes)
        {
            // Without a start value, Aggregate gives a single channel back as it is.
            var mono = take.Channels.Aggregate((left, right) => left + right);
            Print(take, mono);
            if (given.GetValue(Look))
                Spectrogram.Draw(take.Name, mono).Save(output.PathFor($"{take.Name}.png"));
            if (given.GetValue(Wav))
                WaveFile.Write(output.PathFor($"{take.Name}.wav"), take.Channels);
        }

        // The busy minutes are made from the takes, so they are left out when names have narrowed
        // these down; StopAtFaults then gets an empty list.
        var minutes = names.Length == 0 ? Take.BusyMinutes(takes).ToList() : [];
        foreach (var (name, minute) in minutes)
            Console.WriteLine(
                $"{name}: {minute.Played} effects at {minute.EffectsLoudness:F1}, music at {minute.MusicLoudness:F1}, "
                    + $"together {minute.MixLoudness:F1} LUFS, peak {minute.Peak:F1} dB"
            );
        Take.StopAtFaults(takes, minutes);
    }

    /// <summary>
    /// Peak and music loudness come from the separate channels, the other figures from the mono
    /// sum.
    /// </summary>
    private static void Print(Take take, Wave mono)
    {
        // The loudest channel counts, not the sum, in which opposite samples such as 0.5 and -0.5
        // would cancel out.
        var peak = Measure.Decibels(take.Channels.Max(channel => channel.Peak));
        var loudness = take.IsMusic ? Loudness.OfMusic(take.Channels) : Loudness.OfEffect(mono);
        // The widths fit the heading that Run prints, so change both together. The negative width
        // aligns names to the left; one longer than 24 letters pushes its row to the right.
        Console.WriteLine(
            $"{take.Name, -24} {mono.Seconds, 7:F2} {peak, 8:F1} {loudness, 8:F1} "
                + $"{Measure.Middle(mono), 10:F0} {Measure.LostOnSmallSpeaker(mono), 8:F1}"
        );
    }
}
