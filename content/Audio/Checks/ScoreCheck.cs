namespace Torvel.Audio;

/// <summary>Finds in the notes what would sound wrong, since nobody has to listen to a score to see it.</summary>
public static class ScoreCheck
{
    /// <summary>Below this key (C3) two notes need a fifth between them, or they blur.</summary>
    private const int Low = 48;

    /// <summary>Each fault with its bar, slot and player.</summary>
    public static IEnumerable<string> Complaints(Theme theme)
    {
        var tunes = theme.Parts.Where(part => part.Player.Role != Role.Beat).ToList();
        return tunes
            .SelectMany(part => WrongNotes(theme, part).Concat(Leaps(theme, part)))
            .Concat(Clashes(theme, tunes))
            .Concat(StruckSemitones(theme, tunes))
            .Concat(Parallels(theme, tunes));
    }

    /// <summary>A note on a strong beat belongs to the chord, or moves on by one step to a note that does.</summary>
    private static IEnumerable<string> WrongNotes(Theme theme, Part part)
    {
        for (var i = 0; i < part.Notes.Count; i++)
        {
            var note = part.Notes[i];
            if (note.Slot % (theme.Slots / 2) != 0 || theme.Chords[(int)note.Slot].Has(note.Key))
                continue;
            var next = part.Notes.Skip(i + 1).FirstOrDefault(other => other.Slot > note.Slot);
            if (next is null || Math.Abs(next.Key - note.Key) > 2 || !theme.Chords[(int)next.Slot].Has(next.Key))
                yield return $"{Place(theme, note, part)} is foreign to {theme.Chords[(int)note.Slot].Name} and does not resolve";
        }
        foreach (var note in part.Notes)
            for (var slot = (int)note.Slot + 1; slot < note.Slot + note.Length; slot++)
                if (slot % (theme.Slots / 2) == 0 && !theme.Chords[slot].Has(note.Key))
                    yield return $"{Place(theme, note, part)} is held into {theme.Chords[slot].Name}";
    }

    private static IEnumerable<string> Leaps(Theme theme, Part part)
    {
        foreach (var (from, to) in part.Notes.Zip(part.Notes.Skip(1)))
            if (part.Player.Role == Role.Tune && Math.Abs(to.Key - from.Key) > 12)
                yield return $"{Place(theme, to, part)} leaps more than an octave";
    }

    private static IEnumerable<string> Clashes(Theme theme, List<Part> parts)
    {
        for (var slot = 0; slot < theme.Chords.Count; slot++)
        {
            var sounding = parts
                .SelectMany(part =>
                    part.Notes.Where(note => note.Slot <= slot && note.Slot + note.Length > slot)
                        .Select(note => (part, note))
                )
                .OrderBy(pair => pair.note.Key)
                .ToList();
            foreach (var (a, b) in sounding.Zip(sounding.Skip(1)))
            {
                var (gap, together) = (
                    b.note.Key - a.note.Key,
                    Math.Min(a.note.Slot + a.note.Length, b.note.Slot + b.note.Length) - slot
                );
                if (gap == 1 && together >= 2 && (a.note.Slot == slot || b.note.Slot == slot))
                    yield return $"{Place(theme, b.note, b.part)} rubs against the {a.part.Player.Name}";
                if (a.note.Key < Low && gap is > 0 and < 7 && b.note.Slot == slot)
                    yield return $"{Place(theme, b.note, b.part)} blurs with the low {a.part.Player.Name}";
            }
        }
    }

    /// <summary>A semitone or a minor ninth may pass by a held note; struck together it sounds wrong, however short.</summary>
    private static IEnumerable<string> StruckSemitones(Theme theme, List<Part> parts) =>
        from moment in parts.SelectMany(part => part.Notes.Select(note => (part, note))).GroupBy(pair => pair.note.Slot)
        from lower in moment
        from upper in moment
        where upper.note.Key - lower.note.Key is 1 or 13
        select $"{Place(theme, upper.note, upper.part)} is struck against the {lower.part.Player.Name}";

    /// <summary>Two voices that move in fifths or octaves from one strong beat to the next sound like one.</summary>
    private static IEnumerable<string> Parallels(Theme theme, List<Part> parts)
    {
        var voices = parts.Where(part => part.Player.Role != Role.Chords).ToList();
        foreach (var upper in voices)
        foreach (var lower in voices)
            for (var slot = 0; slot + theme.Slots / 2 < theme.Chords.Count; slot += theme.Slots / 2)
            {
                var (a1, a2, b1, b2) = (
                    At(lower, slot),
                    At(lower, slot + theme.Slots / 2),
                    At(upper, slot),
                    At(upper, slot + theme.Slots / 2)
                );
                if (a1 is null || a2 is null || b1 is null || b2 is null || a1.Key >= b1.Key || a1.Key == a2.Key)
                    continue;
                if (b1.Key - a1.Key == b2.Key - a2.Key && (b1.Key - a1.Key) % 12 is 0 or 7)
                    yield return $"{Place(theme, b2, upper)} runs parallel to the {lower.Player.Name}";
            }
    }

    private static Note? At(Part part, int slot) =>
        part.Notes.FirstOrDefault(note => note.Slot <= slot && note.Slot + note.Length > slot);

    private static string Place(Theme theme, Note note, Part part) =>
        $"bar {(int)note.Slot / theme.Slots + 1}, slot {note.Slot % theme.Slots + 1}: {part.Player.Name} {"C C#D D#E F F#G G#A A#B ".Substring(note.Key % 12 * 2, 2).Trim()}{note.Key / 12 - 1}";
}
