namespace Torvel.Audio;

/// <summary>
/// Music as text. Bars stand between '|', and every bar has the same number of slots:
/// "G4" plays a note, '-' lets it sound on, '.' is silence, "1" or "135" plays these notes of the chord,
/// 'x' is a beat of a drum and 'X' a strong one; a comma splits a slot: "x,x".
/// </summary>
public static class Score
{
    public static string[] Bars(string text) => text.Split('|', StringSplitOptions.TrimEntries);

    /// <summary>One chord for each slot.</summary>
    public static List<Chord> ReadChords(string text, int slots)
    {
        var all = new List<Chord>();
        foreach (var bar in Bars(text))
        {
            var names = bar.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            all.AddRange(Enumerable.Range(0, slots).Select(slot => Chord.Read(names[slot * names.Length / slots])));
        }
        return all;
    }

    /// <summary>A text that is shorter than the chords is played again until they end.</summary>
    public static List<Note> Read(string text, IReadOnlyList<Chord> chords, int slots, int lowest)
    {
        var bars = Bars(text);
        if (chords.Count / slots % bars.Length != 0)
            throw new FormatException($"{bars.Length} bars do not fit into {chords.Count / slots}: {text}");
        var notes = new List<Note>();
        var sounding = 0;
        for (var bar = 0; bar < chords.Count / slots; bar++)
        {
            var tokens = bars[bar % bars.Length].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (tokens.Length != slots)
                throw new FormatException(
                    $"{tokens.Length} slots instead of {slots} in bar: {bars[bar % bars.Length]}"
                );
            for (var slot = 0; slot < slots; slot++)
            {
                var parts = tokens[slot].Split(',');
                for (var part = 0; part < parts.Length; part++)
                {
                    var length = 1.0 / parts.Length;
                    if (parts[part] == "-")
                        for (var i = notes.Count - sounding; i < notes.Count; i++)
                            notes[i] = notes[i] with { Length = notes[i].Length + length };
                    else
                    {
                        var started = Keys(parts[part], chords[bar * slots + slot], lowest).ToList();
                        notes.AddRange(
                            started.Select(key => new Note(
                                bar * slots + slot + part * length,
                                length,
                                key,
                                parts[part] == "X"
                            ))
                        );
                        sounding = started.Count;
                    }
                }
            }
        }
        return notes;
    }

    private static IEnumerable<int> Keys(string token, Chord chord, int lowest) =>
        token switch
        {
            "." => [],
            "x" or "X" => [lowest],
            _ when char.IsDigit(token[0]) => token.Select(degree => chord.Key(degree, lowest)),
            _ => [Synth.Number(token)],
        };
}
