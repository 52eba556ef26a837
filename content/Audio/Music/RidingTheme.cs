namespace Torvel.Audio;

/// <summary>Main theme 1, cheerful: a canter in 6/8, G major.</summary>
public sealed class RidingTheme : Theme
{
    private static readonly Player Lute =
            new("lute", Role.Tune, (band, hz, seconds, force) => band.Lute(hz, seconds, force), -14, -.25),
        Second =
            new("second lute", Role.Tune, (band, hz, seconds, force) => band.Lute(hz, seconds, force * .8), -19, -.5),
        Flute = new("flute", Role.Tune, (band, hz, seconds, force) => band.Flute(hz, seconds, force), -15, .25, .3),
        HighFlute = Flute with { Name = "high flute", Level = -18 },
        Marimba = new("marimba", Role.Tune, (band, hz, _, force) => band.Marimba(hz, force), -16, .45),
        SoftMarimba = Marimba with { Name = "soft marimba", Level = -20 },
        Horn = new("horn", Role.Tune, (band, hz, seconds, force) => band.Horn(hz, seconds, force * .6), -16, -.15, .35),
        Harp = new("harp", Role.Chords, (band, hz, _, _) => band.Harp(hz), -19, .4, .3, "G3"),
        Strum = new("strum", Role.Chords, (band, hz, seconds, force) => band.Lute(hz, .16, force), -21, .5, .15, "B3"),
        Strings =
            new(
                "strings",
                Role.Chords,
                (band, hz, seconds, force) => band.Strings(hz, seconds, .35),
                -24,
                .1,
                .35,
                "G3"
            ),
        Bass = new("bass", Role.Bass, (band, hz, seconds, force) => band.Bass(hz, seconds, force), -16, 0, .05),
        Hoofs = new("hoofs", Role.Beat, (band, _, _, _) => band.Hoof(), -23, .15, .12),
        Shaker = new("shaker", Role.Beat, (band, _, _, _) => band.Shaker(), -28, -.4, .1),
        Drum = new("drum", Role.Beat, (band, _, _, _) => band.FrameDrum(), -20, 0, .15);

    private const string Verse = "G | G D | C Am | D | G | Em | C D | G";
    private const string Melody = """
        G4 B4 D5 E5 - D5 | B4 - G4 A4 - - | C5 - B4 A4 G4 E4 | F#4 G4 A4 D5 - - |
        G4 B4 D5 E5 - D5 | G5 - E5 B4 - - | C5 D5 C5 A4 - F#4 | G4 - - - . .
        """;
    private const string VerseBass = """
        G2 - . B2 - . | G2 - . F#2 - . | E2 - . A2 - . | D3 - . A2 - . |
        G2 - . B2 - . | E2 - . G2 - . | C3 - . D3 - . | G2 - . D3 - B2
        """;
    private const string Canter = "x . x x . x";
    private const string Beat = "x . . x . . | x . . x . x | x . . x . . | x . . x x x";

    public RidingTheme()
        : base(slots: 6, slotSeconds: 60 / 108.0 / 3)
    {
        // the lute rides out alone with the horse
        Section(-1, Verse, (Lute, Melody), (Bass, VerseBass), (Hoofs, Canter), (Strum, ". . 135 . . 135"));

        // the flute turns the tune over
        Section(
            -1,
            Verse,
            (
                Flute,
                """
                G4 B4 D5 G5 - E5 | D5 - B4 A4 - - | E5 - D5 C5 B4 A4 | F#4 A4 D5 F#5 - - |
                G5 - D5 E5 - D5 | B4 - G4 E5 - - | E5 - C5 A4 - F#4 | G4 - - - - .
                """
            ),
            (Bass, VerseBass),
            (Hoofs, Canter),
            (Strum, ". 15 135 . 15 135"),
            (Drum, Beat),
            (Shaker, Canter)
        );

        // the flute asks, the marimba answers
        Section(
            -1.5,
            "C | G | Am | Em | C | G | Am | D",
            (
                Flute,
                "E5 - G5 E5 D5 C5 | D5 - - B4 - - | . . . . . . | . . . . . . | E5 - G5 E5 D5 C5 | D5 - G5 B5 - - | . . . . . . | D5 - E5 F#5 - -"
            ),
            (
                Marimba,
                ". . . . . . | . . . . . . | A4 C5 E5 A5 - G5 | G5 - E5 B4 - - | . . . . . . | . . . . . . | A5 - G5 E5 - C5 | A4 - - - - -"
            ),
            (
                Bass,
                "C3 - - G2 - . | B2 - - G2 - . | A2 - - C3 - . | E2 - - G2 - . | C3 - - G2 - . | B2 - - D3 - . | C3 - - A2 - . | D3 - - F#2 - ."
            ),
            (Strings, "135 - - - - -"),
            (Hoofs, Canter),
            (Strum, ". . 135 . . 135"),
            (Shaker, Canter)
        );

        // both lutes
        Section(
            -.5,
            Verse,
            (Lute, Melody),
            (
                Second,
                """
                D4 G4 B4 G4 - B4 | G4 - E4 D4 - - | E4 - D4 C4 E4 C4 | D4 E4 F#4 A4 - - |
                D4 G4 B4 G4 - B4 | B4 - G4 G4 - - | E4 G4 E4 F#4 - D4 | B3 - - - . .
                """
            ),
            (Bass, VerseBass),
            (Hoofs, Canter),
            (Strum, ". 15 135 . 15 135"),
            (Drum, Beat),
            (Shaker, Canter)
        );

        // a rest in the shade: long notes, no drums
        Section(
            -2.5,
            "Em | C | G | D | Am | Em | C | D",
            (
                Horn,
                "B4 - - - A4 G4 | E4 - - G4 - - | B4 - - D5 - B4 | A4 - - - - - | C5 - - - B4 A4 | G4 - - B4 - - | E5 - - D5 - C5 | D5 - - - - -"
            ),
            (
                Bass,
                "E2 - - - - - | C3 - - - - - | B2 - - - - - | D3 - - - - - | A2 - - - - - | B2 - - - - - | C3 - - - - - | D3 - - - - -"
            ),
            (Harp, "1 3 5 8 5 3"),
            (Strings, "135 - - - - -")
        );

        // the hoofs return and carry the first tune's figure upwards
        Section(
            -1.5,
            "C | D | Em | G | C | Am | D | D7",
            (
                Flute,
                "E5 - - E5 D5 C5 | D5 - - A4 - - | G5 - - F#5 E5 D5 | D5 - - B4 - - | G4 C5 E5 G5 - E5 | A4 C5 E5 A5 - E5 | F#5 - E5 D5 - A4 | D4 F#4 A4 C5 - A4"
            ),
            (
                Bass,
                "C3 - - E2 - - | F#2 - - A2 - - | E2 - - G2 - - | B2 - - G2 - - | C3 - - G2 - . | C3 - - A2 - . | D3 - - A2 - . | D3 - - F#2 - ."
            ),
            (Harp, "1 3 5 8 5 3"),
            (Strings, "135 - - - - -"),
            (
                Hoofs,
                ". . . . . . | . . . . . . | x . . x . . | x . . x . . | x . x x . x | x . x x . x | x . x x . x | x . x x . x"
            )
        );

        // home, everybody
        Section(
            0,
            Verse,
            (Lute, Melody),
            (
                HighFlute,
                "D5 - - G5 - - | G5 - - D5 - - | E5 - - E5 - - | D5 - - F#5 - - | D5 - - G5 - - | B5 - - G5 - - | E5 - - F#5 - - | G5 - - - . ."
            ),
            (
                SoftMarimba,
                ". . D5 . . D5 | . . D5 . . D5 | . . E5 . . E5 | . . F#5 . . D5 | . . D5 . . D5 | . . E5 . . E5 | . . E5 . . D5 | D5 - B4 G4 - -"
            ),
            (Bass, VerseBass),
            (Hoofs, Canter),
            (Strum, ". 15 135 . 15 135"),
            (Drum, Beat),
            (Shaker, Canter)
        );
    }
}
