namespace Torvel.Audio;

/// <summary>A root (0 is C) and the semitones above it.</summary>
public sealed record Chord(string Name, int Root, int[] Steps)
{
    /// <summary>"G", "Em", "Dsus", "D7".</summary>
    public static Chord Read(string name)
    {
        var sharp = name.Length > 1 && name[1] is '#' or 'b';
        var root = Synth.Number(name[..(sharp ? 2 : 1)] + "0") % 12;
        return new(
            name,
            root,
            name[(sharp ? 2 : 1)..] switch
            {
                "" => [0, 4, 7],
                "m" => [0, 3, 7],
                "sus" => [0, 5, 7],
                "7" => [0, 4, 7, 10],
                _ => throw new FormatException($"unknown chord {name}"),
            }
        );
    }

    public bool Has(int key) => Steps.Contains((key - Root + 120) % 12);

    /// <summary>The chord's note 1, 3, 5, 7 or 8, within the octave above a lowest key (8: an octave higher).</summary>
    public int Key(char degree, int lowest)
    {
        var step = degree switch
        {
            '1' or '8' => Steps[0],
            '3' => Steps[1],
            '5' => Steps[2],
            '7' => Steps[^1],
            _ => throw new FormatException($"unknown degree {degree}"),
        };
        return lowest + (Root + step - lowest % 12 + 12) % 12 + (degree == '8' ? 12 : 0);
    }
}
