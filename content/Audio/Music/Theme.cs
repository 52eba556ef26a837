namespace Torvel.Audio;

/// <summary>A piece of music: sections in a row, played as a loop without a seam.</summary>
public abstract class Theme(int slots, double slotSeconds)
{
    /// <summary>Four to six LUFS below the effects of a battle, so that both can play at full volume.</summary>
    private const double Target = -24;

    private const double EchoSeconds = 1.5;

    /// <summary>Slots in a bar.</summary>
    public int Slots => slots;

    /// <summary>The chord of every slot.</summary>
    public List<Chord> Chords { get; } = [];

    /// <summary>What each player plays in each section.</summary>
    public List<Part> Parts { get; } = [];

    /// <param name="level">In dB: 0 for the fullest section, -3 for a soft one.</param>
    protected void Section(double level, string chords, params (Player Player, string Notes)[] parts)
    {
        var (start, read) = (Chords.Count, Score.ReadChords(chords, slots));
        Chords.AddRange(read);
        foreach (var (player, text) in parts)
        {
            var notes = Score.Read(text, read, slots, Synth.Number(player.Lowest));
            Parts.Add(
                new(
                    player with
                    {
                        Level = player.Level + level,
                    },
                    start,
                    notes.ConvertAll(note => note with { Slot = note.Slot + start })
                )
            );
        }
    }

    /// <summary>The whole loop at its loudness.</summary>
    public (Wave Left, Wave Right) Render()
    {
        var count = Wave.Count(Chords.Count * slotSeconds);
        double[] left = new double[count],
            right = new double[count],
            roomLeft = new double[count],
            roomRight = new double[count];
        foreach (var (part, wave) in Parts.AsParallel().AsOrdered().Select((part, i) => (part, Play(part, i))))
        {
            var angle = (part.Player.Place + 1) * Math.PI / 4;
            var (toLeft, toRight, room) = (Math.Cos(angle), Math.Sin(angle), part.Player.Room);
            var start = Wave.Count(part.Start * slotSeconds);
            for (var i = 0; i < wave.Samples.Length; i++)
            {
                var at = (start + i) % count; // what rings on past the end sounds at the beginning
                var (onLeft, onRight) = (wave.Samples[i] * toLeft, wave.Samples[i] * toRight);
                left[at] += onLeft;
                right[at] += onRight;
                roomLeft[at] += onLeft * room;
                roomRight[at] += onRight * room;
            }
        }
        var reverb = new Reverb(EchoSeconds, 4200);
        var ending = ^Wave.Count(2 * EchoSeconds)..;
        reverb.Run(new(roomLeft[ending]), new(roomRight[ending])); // the loop begins in the echo of its end
        var (echoLeft, echoRight) = reverb.Run(new(roomLeft), new(roomRight));
        var (mixLeft, mixRight) = (new Wave(left) + echoLeft, new Wave(right) + echoRight);
        var gain = Math.Pow(10, (Target - Loudness.OfMusic(mixLeft, mixRight)) / 20);
        return (mixLeft * gain, mixRight * gain);
    }

    private Wave Play(Part part, int seed)
    {
        var band = new Band($"{part.Player.Name}{seed}");
        var played = new List<(int At, double Level, double[] Samples)>();
        var (last, roll) = (-1.0, 0);
        foreach (var note in part.Notes)
        {
            (last, roll) = (note.Slot, note.Slot == last ? roll + 1 : 0); // a chord's notes follow each other closely, as under a hand
            var inBar = note.Slot % slots;
            var stress =
                note.Accent || inBar == 0 ? .58
                : inBar == slots / 2 ? .5
                : .41;
            var phrase = .08 * Math.Sin(Math.PI * note.Slot / (4 * slots) % Math.PI); // four bars rise and fall as one breath
            var force = stress + phrase + band.Chance(-.05, .05);
            var wave = part.Player.Sound(
                band,
                440 * Math.Pow(2, (note.Key - 69) / 12.0),
                note.Length * slotSeconds * .97,
                force
            );
            var at = (note.Slot - part.Start) * slotSeconds + .006 + band.Chance(-.005, .005) + .009 * roll;
            played.Add((Wave.Count(at), .35 + 1.2 * force, wave.Samples));
        }
        var sum = new double[played.Max(note => note.At + note.Samples.Length)];
        foreach (var (at, level, samples) in played)
            for (var i = 0; i < samples.Length; i++)
                sum[at + i] += samples[i] * level;
        var all = new Wave(sum);
        return all * Math.Pow(10, (part.Player.Level - Loudness.OfMusic(all)) / 20);
    }
}
