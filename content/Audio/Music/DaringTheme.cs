namespace Torvel.Audio;

/// <summary>Main theme 2, daring: a gallop in 4/4, E minor.</summary>
public sealed class DaringTheme : Theme
{
    private static readonly Player Horn =
            new("horn", Role.Tune, (band, hz, seconds, force) => band.Horn(hz, seconds, force), -14, -.2, .3),
        SecondHorn = Horn with { Name = "second horn", Level = -18 },
        Flute = new("flute", Role.Tune, (band, hz, seconds, force) => band.Flute(hz, seconds, force), -15, .3, .35),
        Violins =
            new(
                "violins",
                Role.Tune,
                (band, hz, seconds, force) => band.Strings(hz, seconds, .5 + force * .5),
                -15,
                .2,
                .3
            ),
        HighViolins = Violins with { Name = "high violins", Level = -18 },
        Gallop =
            new(
                "gallop",
                Role.Chords,
                (band, hz, seconds, force) => band.Strings(hz, seconds * .5, .5 + force).Cut(.2).Fade(.003, .08),
                -21,
                -.35,
                .2,
                "G3"
            ),
        Strings =
            new(
                "strings",
                Role.Chords,
                (band, hz, seconds, force) => band.Strings(hz, seconds, .35),
                -23,
                .35,
                .35,
                "G3"
            ),
        Harp = new("harp", Role.Chords, (band, hz, _, _) => band.Harp(hz), -18, .4, .3, "G3"),
        Bass = new("bass", Role.Bass, (band, hz, seconds, force) => band.Bass(hz, seconds, force), -16, 0, .05, "E2"),
        Hoofs = new("hoofs", Role.Beat, (band, _, _, _) => band.Hoof(), -25, .2, .12),
        Drum = new("drum", Role.Beat, (band, _, _, _) => band.BigDrum(), -18, 0, .2),
        Shaker = new("shaker", Role.Beat, (band, _, _, _) => band.Shaker(), -27, -.4, .1);

    private const string Galloping = "1 1,1 1 1,1 1 1,1 5 5,5";
    private const string Running = "1 1,1 5 1,1 8 1,1 5 1,1";
    private const string Beat = "X . . x . . x . | X . . x . . x . | X . . x . . x . | X . x x . x x x";

    public DaringTheme()
        : base(slots: 8, slotSeconds: 60 / 138.0 / 2)
    {
        // the horn calls
        Section(
            -1.5,
            "Em | Em C | G | D | Em | Em C | Am | D",
            (
                Horn,
                """
                E4 - - F#4 G4 - B4 - | A4 - - G4 E4 - - - | D4 - - E4 G4 - B4 - | A4 - - - - - . . |
                E4 - - F#4 G4 - B4 - | E5 - - D5 C5 - - - | A4 - - B4 C5 - E5 - | F#5 - - E5 D5 - - -
                """
            ),
            (
                Bass,
                """
                1 - - . 1 - 5 - | 1 - - . 1 - 5 - | 3 - - . 1 - 5 - | 1 - - . 1 - 3 - |
                1 - - . 1 - 5 - | 1 - - . 1 - 5 - | 3 - - . 1 - 5 - | 1 - - . 3 - 5 -
                """
            ),
            (Gallop, Galloping),
            (Drum, Beat),
            (Hoofs, "x . x x x . x x")
        );

        // the violins answer it upside down
        Section(
            -1.5,
            "Em | C | G | D | Em | C | Am D | Em",
            (
                Violins,
                """
                B4 - - A4 G4 - E4 - | C5 - - B4 G4 - E4 - | D5 - - C5 B4 - G4 - | A4 - B4 - A4 - F#4 - |
                B4 - - A4 G4 - E4 - | C5 - - D5 E5 - G5 - | E5 - - C5 D5 - F#5 - | E5 - - - - - . .
                """
            ),
            (
                Bass,
                """
                1 - - . 1 - 5 - | 3 - - . 1 - 5 - | 3 - - . 1 - 5 - | 1 - - . 1 - 3 - |
                1 - - . 1 - 5 - | 3 - - . 1 - 5 - | 1 - - . 3 - 5 - | 1 - - . 1 - 5 -
                """
            ),
            (Gallop, Galloping),
            (Drum, Beat),
            (Shaker, "x x x x x x x x")
        );

        // over the ridge
        Section(
            0,
            "C | D | Em | Bm | C | D | Em | Em",
            (
                Violins,
                """
                E5 - - D5 C5 - G4 - | F#5 - - E5 D5 - A4 - | G5 - - F#5 E5 - B4 - | F#5 - - - D5 - - - |
                E5 - D5 E5 G5 - E5 - | F#5 - E5 F#5 A5 - F#5 - | B5 - - A5 G5 - E5 - | G5 - - - - - - -
                """
            ),
            (
                SecondHorn,
                "G4 - - - - - - - | F#4 - - - A4 - - - | G4 - - - B4 - - - | F#4 - - - B4 - - - | G4 - - - - - - - | A4 - - - F#4 - - - | B4 - - - - - - - | G4 - - - - - . ."
            ),
            (Bass, "1 - - . 3 - 5 -"),
            (Gallop, Running),
            (Drum, Beat),
            (Shaker, "x x x x x x x x")
        );

        // a look back: half the pace, hardly a drum
        Section(
            -3,
            "C | G | Am | Em | C | G | Am | D",
            (
                Flute,
                "G4 - - - - - A4 - | B4 - - - D5 - - - | C5 - - - - - B4 - | G4 - - - - - - - | E5 - - - - - D5 - | D5 - - - B4 - - - | A4 - B4 - C5 - E5 - | D5 - - - F#5 - - -"
            ),
            (Harp, "1 5 8 5 3 5 8 5"),
            (Strings, "135 - - - - - - -"),
            (
                Bass,
                "1 - - - - - - - | 3 - - - - - - - | 1 - - - - - - - | 1 - - - - - - - | 1 - - - - - - - | 3 - - - - - - - | 3 - - - 1 - - - | 1 - - - 3 - - -"
            ),
            (
                Drum,
                ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . | x . . . . . . . | x . . . . . . . | x . . . x . . . | x . x . x x x,x x,x"
            )
        );

        // the call again, with the violins above it
        Section(
            0,
            "Em | Em C | G | D | Em | C | D | Em",
            (
                Horn,
                """
                E4 - - F#4 G4 - B4 - | A4 - - G4 E4 - - - | D4 - - E4 G4 - B4 - | A4 - - - D5 - - - |
                E5 - - D5 B4 - G4 - | E4 - - G4 C5 - G4 - | D5 - - C5 A4 - F#4 - | E4 - - - - - . .
                """
            ),
            (
                HighViolins,
                "B4 - - - E5 - - - | E5 - - - G5 - - - | G5 - - - D5 - - - | F#5 - - - - - - - | G5 - - - E5 - - - | G5 - - - E5 - - - | F#5 - - - D5 - - - | E5 - - - - - . ."
            ),
            (
                Bass,
                """
                1 - - . 1 - 5 - | 1 - - . 1 - 5 - | 3 - - . 1 - 5 - | 1 - - . 1 - 3 - |
                1 - - . 1 - 5 - | 1 - - . 3 - 5 - | 1 - - . 3 - 5 - | 1 - - . 1 - 5 -
                """
            ),
            (Gallop, Running),
            (Drum, Beat),
            (Hoofs, "x . x x x . x x"),
            (Shaker, "x x x x x x x x")
        );
    }
}
