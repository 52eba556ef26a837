/*
 * Builds a 104-bar piece for Theme out of text. The constructor calls four methods in playing
 * order, and each hands Section a number, a string of eight bars of chords, and pairs of a player
 * and its notes. Tunes are named notes such as F#4, while chord players and the bass get degrees
 * such as 1 or 135 that take their pitch from the chord. A new chord string therefore moves the
 * accompaniment but not the tune, so the two must be changed together. The constants hold lines
 * that several sections share.
 */
namespace Torvel.Audio;

/// <summary>Main theme 2, daring: a gallop in 4/4, E minor. Every section has eight bars.</summary>
public sealed class DaringTheme : Theme
{
    /// <summary>
    /// Static fields are set in the order they are written, so a player made by "with" must stand
    /// below the one it copies, which would otherwise still be null. A copy keeps whatever it does
    /// not name: Cellos have the level and room of Violins. The lambdas take from force and seconds
    /// what they need: Violins turn a force of 0 to 1 into .5 to 1, Gallop halves the length, and
    /// Harp ignores both.
    /// </summary>
    private static readonly Player Horn =
            new("horn", Role.Tune, (band, hz, seconds, force) => band.Horn(hz, seconds, force), -14, -.2, .3),
        SecondHorn = Horn with { Name = "second horn", Level = -18 },
        Flute = new("flute", Role.Tune, (band, hz, seconds, force) => band.Flute(hz, seconds, force), -15, .3, .35),
        HighFlute = Flute with { Name = "high flute", Level = -18 },
        Lute = new("lute", Role.Tune, (band, hz, seconds, force) => band.Lute(hz, seconds, force), -15, -.3),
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
        Cellos = Violins with { Name = "cellos", Place = -.25 },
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
        HighHarp = Harp with { Name = "high harp", Level = -20, Lowest = "E4" },
        Bass = new("bass", Role.Bass, (band, hz, seconds, force) => band.Bass(hz, seconds, force), -16, 0, .05, "E2"),
        Hoofs = new("hoofs", Role.Beat, (band, _, _, _) => band.Hoof(), -25, .2, .12),
        Drum = new("drum", Role.Beat, (band, _, _, _) => band.BigDrum(), -19, 0, .2),
        Shaker = new("shaker", Role.Beat, (band, _, _, _) => band.Shaker(), -27, -.4, .1);

    // The call.
    private const string Call = "Em | Em C | G | D | Em | Em C | Am | D";
    /// <summary>
    /// Bar 1 has notes of 3, 1, 2 and 2 slots, a rhythm that AnswerTune takes over. The end on D5
    /// over a D chord stays open, so that the answer can follow.
    /// </summary>
    private const string CallTune = """
        E4 - - F#4 G4 - B4 - | A4 - - G4 E4 - - - | D4 - - E4 G4 - B4 - | A4 - - - - - . . |
        E4 - - F#4 G4 - B4 - | E5 - - D5 C5 - - - | A4 - - B4 C5 - E5 - | F#5 - - E5 D5 - - -
        """;
    /// <summary>
    /// Each degree is put into the octave above E2 by itself, so a 5 may lie below its 1. Bar 2
    /// gives E2 on Em, then C3 and G2 on C. The 3 that ends bar 4 is F#2, one step above the E2 of
    /// bar 5.
    /// </summary>
    private const string CallBass = """
        1 - - . 1 - 5 - | 1 - - . 1 - 5 - | 3 - - . 1 - 5 - | 1 - - . 1 - 3 - |
        1 - - . 1 - 5 - | 1 - - . 1 - 5 - | 3 - - . 1 - 5 - | 1 - - . 3 - 5 -
        """;

    // Its answer, upside down.
    private const string Answer = "Em | C | G | D | Em | C | Am D | Em";
    /// <summary>
    /// Bar 1 falls B4, A4, G4, E4 where the call climbs E4, F#4, G4, B4. The end on E5 over Em
    /// closes what the call left open.
    /// </summary>
    private const string AnswerTune = """
        B4 - - A4 G4 - E4 - | C5 - - B4 G4 - E4 - | D5 - - C5 B4 - G4 - | A4 - B4 - A4 - F#4 - |
        B4 - - A4 G4 - E4 - | C5 - - D5 E5 - G5 - | E5 - - C5 D5 - F#5 - | E5 - - - - - . .
        """;
    private const string AnswerBass = """
        1 - - . 1 - 5 - | 3 - - . 1 - 5 - | 3 - - . 1 - 5 - | 1 - - . 1 - 3 - |
        1 - - . 1 - 5 - | 3 - - . 1 - 5 - | 1 - - . 3 - 5 - | 1 - - . 1 - 5 -
        """;

    // Up a ridge, step by step.
    private const string Ridge = "C | D | Em | Bm | C | D | Em | Em";
    /// <summary>
    /// Bars 1 to 3 start on E5, F#5 and G5. Bars 5 to 7 set out the same way but leap to B5, the
    /// top of the tune.
    /// </summary>
    private const string RidgeTune = """
        E5 - - D5 C5 - G4 - | F#5 - - E5 D5 - A4 - | G5 - - F#5 E5 - B4 - | F#5 - - - D5 - - - |
        E5 - D5 E5 G5 - E5 - | F#5 - E5 F#5 A5 - F#5 - | B5 - - A5 G5 - E5 - | G5 - - - - - - -
        """;
    /// <summary>
    /// Uses notes of the chord and never rises above the tune: at the end of bars 1 to 3 the two
    /// meet on G4, A4 and B4. Check this line whenever RidgeTune changes.
    /// </summary>
    private const string BelowRidge = """
        G4 - - - - - - - | F#4 - - - A4 - - - | G4 - - - B4 - - - | F#4 - - - B4 - - - |
        G4 - - - - - - - | A4 - - - F#4 - - - | B4 - - - - - - - | G4 - - - - - . .
        """;
    /// <summary>
    /// One bar is enough for all eight, as the degrees follow the chords: C3, E2, G2 on C, but B2,
    /// D3, F#2 on Bm.
    /// </summary>
    private const string RidgeBass = "1 - - . 3 - 5 -";

    // The view from it, at half the pace.
    private const string View = "C | G | Am | Em | C | G | Am | D";
    /// <summary>
    /// The call's 3, 1, 2 and 2 slots become 6, 2, 4 and 4 here, spread over two bars.
    /// </summary>
    private const string ViewTune = """
        G4 - - - - - A4 - | B4 - - - D5 - - - | C5 - - - - - B4 - | G4 - - - - - - - |
        E5 - - - - - D5 - | D5 - - - B4 - - - | A4 - B4 - C5 - E5 - | D5 - - - F#5 - - -
        """;
    /// <summary>
    /// The 3 on G in bar 2 is B2, so that the bass steps down C3, B2, A2 over the first three bars.
    /// </summary>
    private const string ViewBass = """
        1 - - - - - - - | 3 - - - - - - - | 1 - - - - - - - | 1 - - - - - - - |
        1 - - - - - - - | 3 - - - - - - - | 3 - - - 1 - - - | 1 - - - 3 - - -
        """;

    // What goes with them.
    private const string Galloping = "1 1,1 1 1,1 1 1,1 5 5,5";
    /// <summary>
    /// A comma puts two notes into one slot, and 8 is the chord's 1 an octave up. With G3 as the
    /// lowest key, the single strokes are G3, D4, G4, D4 on G, but E4, B3, E5, B3 on Em.
    /// </summary>
    private const string Running = "1 1,1 5 1,1 8 1,1 5 1,1";
    private const string Ripple = "1 5 8 5 3 5 8 5";
    /// <summary>
    /// Three degrees in one entry sound together. The sections that use this have one chord to a
    /// bar, so it is never held across a change.
    /// </summary>
    private const string Held = "135 - - - - - - -";
    private const string Hoofbeat = "x . x x x . x x";
    private const string Eighths = "x x x x x x x x";
    /// <summary>
    /// Four bars long, so a section has it twice, and the fuller fourth bar leads into what
    /// follows.
    /// </summary>
    private const string Beat = "X . . x . . x . | X . . x . . x . | X . . x . . x . | X . x x . x x x";
    /// <summary>
    /// Written out for all eight bars because it must not repeat: four are silent, then come 1, 1,
    /// 2 and 8 strokes.
    /// </summary>
    private const string Gathering = """
        . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . |
        x . . . . . . . | x . . . . . . . | x . . . x . . . | x . x . x x x,x x,x
        """;

    /// <summary>
    /// A slot is half a beat at 138 beats a minute, about .217 seconds, so a section lasts about
    /// 13.9. The .0 matters: in whole numbers 60 / 138 is 0, and the slots would have no length.
    /// </summary>
    public DaringTheme()
        : base(slots: 8, slotSeconds: 60 / 138.0 / 2)
    {
        RideOut();
        GiveChase();
        PassTheNight();
        Charge();
    }

    private void RideOut()
    {
        // the horn calls
        Section(-1.5, Call, (Horn, CallTune), (Bass, CallBass), (Gallop, Galloping), (Drum, Beat), (Hoofs, Hoofbeat));

        // the violins answer
        Section(
            -1.5,
            Answer,
            (Violins, AnswerTune),
            (Bass, AnswerBass),
            (Gallop, Galloping),
            (Drum, Beat),
            (Shaker, Eighths)
        );

        // over the ridge
        Section(
            0,
            Ridge,
            (Violins, RidgeTune),
            (SecondHorn, BelowRidge),
            (Bass, RidgeBass),
            (Gallop, Running),
            (Drum, Beat),
            (Shaker, Eighths)
        );

        // a look back, with hardly a drum
        Section(-3, View, (Flute, ViewTune), (Harp, Ripple), (Strings, Held), (Bass, ViewBass), (Drum, Gathering));
    }

    private void GiveChase()
    {
        // the lute runs ahead with the call, and the flute fills its pauses
        const string Fills = """
            . . . . . . . . | . . . . . G5 E5 G5 | D5 - - - - - . . | . . D5 E5 F#5 - A5 - |
            B5 - - - - - . . | . . . . . G5 E5 G5 | E5 - - - - - . . | . . . . . A5 F#5 A5
            """;
        // The flute moves where the lute holds: in bar 2 the lute stays on E4 from the fifth slot,
        // and the flute plays G5, E5, G5 from the sixth.
        Section(
            -1.5,
            Call,
            (Lute, CallTune),
            (HighFlute, Fills),
            (Bass, CallBass),
            (Hoofs, Hoofbeat),
            (Shaker, Eighths)
        );

        // now the horn answers, below the flute
        const string Above = """
            G5 - - - - - - - | E5 - - - G5 - - - | G5 - - - D5 - - - | F#5 - - - D5 - - - |
            G5 - - - E5 - - - | E5 - - - G5 - - - | A5 - - - - - - - | G5 - - - - - . .
            """;
        // The flute stays at or above the horn; they meet once, on G5 at the end of bar 6.
        Section(
            -1,
            Answer,
            (Horn, AnswerTune),
            (HighFlute, Above),
            (Bass, AnswerBass),
            (Gallop, Running),
            (Drum, Beat),
            (Hoofs, Hoofbeat)
        );
    }

    /// <summary>Long without a tune, so that the ear can rest.</summary>
    private void PassTheNight()
    {
        // only the gallop goes on
        Section(
            0,
            "Em | Em | C | C | Am | Am | Bm | Bm",
            (Gallop, Galloping),
            (Bass, "1 - - - - - - . | 1 - - . 5 - - ."),
            (Hoofs, Hoofbeat)
        );

        // it stands still
        Section(
            -1,
            "Em | Em | G | G | C | Am | D | D",
            (Harp with { Place = -.1 }, "1 - 5 - 8 - - - | 3 - - 5 8 - 5 -"),
            (Strings, Held)
        );

        // the cellos remember the call, at half its pace
        const string SlowCall = """
            E3 - - - - - F#3 - | G3 - - - B3 - - - | A3 - - - - - G3 - | E3 - - - - - - - |
            D3 - - - - - E3 - | G3 - - - B3 - - - | A3 - - - - - - - | - - - - - - . .
            """;
        // The last A3 lasts 14 slots, across the bar line, and belongs to both Dsus and D. Above
        // it the harp's 3 falls from G4 to F#4, so the harp alone resolves the chord.
        Section(
            -1.5,
            "Em | Em | Am | C | G | G | Dsus | D",
            (Cellos, SlowCall),
            (HighHarp, Ripple),
            (Drum, "x . . . . . . . | x . . . . . x .")
        );
    }

    private void Charge()
    {
        // the horn looks ahead, and the horses start
        Section(
            -2,
            View,
            (Horn, ViewTune),
            (Gallop, Galloping),
            (Bass, ViewBass),
            (Hoofs, "x . . . x . x ."),
            (Drum, Gathering)
        );

        // the flute leads up the ridge
        Section(
            -1.5,
            Ridge,
            (Flute, RidgeTune),
            (SecondHorn, BelowRidge),
            (Bass, RidgeBass),
            (Harp, "1 5 8 5 1 5 8 5"),
            (Drum, Beat),
            (Hoofs, Hoofbeat)
        );

        // everybody: the call comes to its end at last, with the violins above it
        const string WholeCall = """
            E4 - - F#4 G4 - B4 - | A4 - - G4 E4 - - - | D4 - - E4 G4 - B4 - | A4 - - - D5 - - - |
            E5 - - D5 B4 - G4 - | E4 - - G4 C5 - G4 - | D5 - - C5 A4 - F#4 - | E4 - - - - - . .
            """;
        // Each note belongs to its chord and lies above the horn's. GiveChase has its own constant
        // of this name, and a change to one does not reach the other.
        const string Above = """
            B4 - - - E5 - - - | E5 - - - G5 - - - | G5 - - - D5 - - - | F#5 - - - - - - - |
            G5 - - - E5 - - - | G5 - - - E5 - - - | F#5 - - - D5 - - - | E5 - - - - - . .
            """;
        const string WholeCallBass = """
            1 - - . 1 - 5 - | 1 - - . 1 - 5 - | 3 - - . 1 - 5 - | 1 - - . 1 - 3 - |
            1 - - . 1 - 5 - | 1 - - . 3 - 5 - | 1 - - . 3 - 5 - | 1 - - . 1 - 5 -
            """;
        // From bar 6 the chords leave Call: C, D, Em instead of Em C, Am, D. Only so can the horn
        // end on E4 over Em.
        Section(
            -.5,
            "Em | Em C | G | D | Em | C | D | Em",
            (Horn, WholeCall),
            (HighViolins, Above),
            (Bass, WholeCallBass),
            (Gallop, Running),
            (Drum, Beat),
            (Hoofs, Hoofbeat),
            (Shaker, Eighths)
        );

        // flute and lute share the answer, and leave it open for the horn to call again
        const string OddBars = """
            B4 - - A4 G4 - E4 - | . . . . . . . . | D5 - - C5 B4 - G4 - | . . . . . . . . |
            B4 - - A4 G4 - E4 - | . . . . . . . . | E5 - - D5 C5 - A4 - | A4 - - - . . . .
            """;
        // Bars 2, 4 and 6 come from AnswerTune, as bars 1, 3 and 5 of OddBars do; the last two
        // bars are new.
        const string EvenBars = """
            . . . . . . . . | C5 - - B4 G4 - E4 - | . . . . . . . . | A4 - B4 - A4 - F#4 - |
            . . . . . . . . | C5 - - D5 E5 - G5 - | . . . . . . . . | D5 - - C5 A4 - F#4 -
            """;
        // Am and D get a bar each, where Answer has both in bar 7 and closes on Em. The section
        // thus ends on D, ready for the Em that opens the piece.
        Section(
            -2,
            "Em | C | G | D | Em | C | Am | D",
            (Flute, OddBars),
            (Lute, EvenBars),
            (Bass, "1 - - . 1 - 5 - | 3 - - . 1 - 5 -"),
            (Hoofs, Hoofbeat),
            (Drum, Gathering)
        );
    }
}
