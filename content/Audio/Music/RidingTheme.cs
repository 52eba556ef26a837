/*
 * Composes a 160-bar piece in 20 sections. The constructor gives Theme the bar and the tempo, then
 * calls five methods in playing order, and each hands Section a number, eight bars of chords, and
 * pairs of a player and its text. The tune goes from G to C, pauses, turns to E minor and comes
 * home to G. Outside CrossTheHeath the bass is written in named notes, which do not follow the
 * chords as degrees do, so each key has its own tune, bass and chord string. Patterns in degrees
 * or x marks serve in any key.
 */
namespace Torvel.Audio;

/// <summary>Main theme 1, cheerful: a canter in 6/8, G major. Every section has eight bars.</summary>
public sealed class RidingTheme : Theme
{
    /// <summary>
    /// A copy made by "with" must stand below its source, since static fields are set in written
    /// order. Marimba, Mallets, Harp and Bells ignore the note's length, so a "-" after their notes
    /// only spaces them out. Strum makes each note .16 seconds long whatever the text says. Violins
    /// are cut .15 seconds after the written end and fade over that time, so that one note runs
    /// softly into the next.
    /// </summary>
    private static readonly Player Lute =
            new("lute", Role.Tune, (band, hz, seconds, force) => band.Lute(hz, seconds, force), -14, -.25),
        Second =
            new("second lute", Role.Tune, (band, hz, seconds, force) => band.Lute(hz, seconds, force * .8), -19, -.5),
        Flute = new("flute", Role.Tune, (band, hz, seconds, force) => band.Flute(hz, seconds, force), -15, .25, .3),
        HighFlute = Flute with { Name = "high flute", Level = -18 },
        Marimba = new("marimba", Role.Tune, (band, hz, _, force) => band.Marimba(hz, force), -16, .45),
        SoftMarimba = Marimba with { Name = "soft marimba", Level = -20 },
        Horn = new("horn", Role.Tune, (band, hz, seconds, force) => band.Horn(hz, seconds, force * .6), -16, -.15, .35),
        LowHorn = Horn with { Name = "low horn", Level = -20 },
        Violins =
            new(
                "violins",
                Role.Tune,
                (band, hz, seconds, force) =>
                    band.Strings(hz, seconds, .4 + force * .5).Cut(seconds + .15).Fade(0, .15),
                -15,
                -.2,
                .3
            ),
        Bells = new("bells", Role.Tune, (band, hz, _, _) => band.Chime(hz), -17, .35, .35),
        Mallets = new("mallets", Role.Chords, (band, hz, _, force) => band.Marimba(hz, force), -21, .45, .2, "G4"),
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
        Bass = new("bass", Role.Bass, (band, hz, seconds, force) => band.Bass(hz, seconds, force), -16, 0, .05, "E2"),
        Hoofs = new("hoofs", Role.Beat, (band, _, _, _) => band.Hoof(), -23, .15, .12),
        Shaker = new("shaker", Role.Beat, (band, _, _, _) => band.Shaker(), -28, -.4, .1),
        Drum = new("drum", Role.Beat, (band, _, _, _) => band.FrameDrum(), -20, 0, .15);

    // The tune, and the same turned over.
    private const string Verse = "G | G D | C Am | D | G | Em | C D | G";
    /// <summary>
    /// The opening G4, B4, D5 is the figure that other sections move to new chords. In bars with
    /// two chords the second comes at the fourth slot: A4 in bar 2 falls on D. The last note leaves
    /// two slots of rest.
    /// </summary>
    private const string Melody = """
        G4 B4 D5 E5 - D5 | B4 - G4 A4 - - | C5 - B4 A4 G4 E4 | F#4 G4 A4 D5 - - |
        G4 B4 D5 E5 - D5 | G5 - E5 B4 - - | C5 D5 C5 A4 - F#4 | G4 - - - . .
        """;
    /// <summary>
    /// Starts with the same three notes but leaps to G5 instead of E5. It fits the chords of Verse,
    /// so it can take the place of Melody over the same bass.
    /// </summary>
    private const string Turned = """
        G4 B4 D5 G5 - E5 | D5 - B4 A4 - - | E5 - D5 C5 B4 A4 | F#4 A4 D5 F#5 - - |
        G5 - D5 E5 - D5 | B4 - G4 E5 - - | E5 - C5 A4 - F#4 | G4 - - - - .
        """;
    /// <summary>
    /// Named notes let the line walk: G2, F#2, E2 from bar 2 into bar 3, where F#2 is the third of
    /// D and E2 the third of C. If Verse changes, this must be rewritten too.
    /// </summary>
    private const string VerseBass = """
        G2 - . B2 - . | G2 - . F#2 - . | E2 - . A2 - . | D3 - . A2 - . |
        G2 - . B2 - . | E2 - . G2 - . | C3 - . D3 - . | G2 - . D3 - B2
        """;

    // Two players in turn.
    private const string Talk = "C | G | Am | Em | C | G | Am | D";
    /// <summary>
    /// Speaks in bars 1, 2, 5 and 6 and rests where Reply plays. In bar 8 it comes in again over
    /// the held A4 of Reply.
    /// </summary>
    private const string Question = """
        E5 - G5 E5 D5 C5 | D5 - - B4 - - | . . . . . . | . . . . . . |
        E5 - G5 E5 D5 C5 | D5 - G5 B5 - - | . . . . . . | D5 - E5 F#5 - -
        """;
    /// <summary>
    /// Fills the bars that Question leaves empty, so the two belong together, whichever players
    /// have them.
    /// </summary>
    private const string Reply = """
        . . . . . . | . . . . . . | A4 C5 E5 A5 - G5 | G5 - E5 B4 - - |
        . . . . . . | . . . . . . | A5 - G5 E5 - C5 | A4 - - - - -
        """;
    /// <summary>
    /// The bars begin C3, B2, A2, E2. The last F#2 lies a semitone below the G2 that opens
    /// VerseBass.
    /// </summary>
    private const string TalkBass = """
        C3 - - G2 - . | B2 - - G2 - . | A2 - - C3 - . | E2 - - G2 - . |
        C3 - - G2 - . | B2 - - D3 - . | C3 - - A2 - . | D3 - - F#2 - .
        """;

    // Long notes for a rest.
    private const string Shade = "Em | C | G | D | Am | Em | C | D";
    /// <summary>
    /// Bars 4 and 8 are a single note of six slots, which leaves room for another voice, as in
    /// RideThroughTheWood.
    /// </summary>
    private const string ShadeTune = """
        B4 - - - A4 G4 | E4 - - G4 - - | B4 - - D5 - B4 | A4 - - - - - |
        C5 - - - B4 A4 | G4 - - B4 - - | E5 - - D5 - C5 | D5 - - - - -
        """;
    /// <summary>
    /// One note to a bar. B2 serves as the third of G in bar 3 and as the fifth of Em in bar 6, so
    /// that the last four bars climb A2, B2, C3, D3.
    /// </summary>
    private const string ShadeBass = """
        E2 - - - - - | C3 - - - - - | B2 - - - - - | D3 - - - - - |
        A2 - - - - - | B2 - - - - - | C3 - - - - - | D3 - - - - -
        """;

    // The tune's first figure, carried upwards until the tune itself must come.
    private const string Climb = "C | D | Em | G | C | Am | D | D7";
    /// <summary>
    /// Bar 5 takes the first figure to G4, C5, E5, G5 and bar 6 to A4, C5, E5, A5. Bar 8 spells out
    /// D7 as D4, F#4, A4, C5; its seventh, C, is heard only in this tune, since the accompaniment
    /// has just 1, 3, 5 and 8.
    /// </summary>
    private const string ClimbTune = """
        E5 - - E5 D5 C5 | D5 - - A4 - - | G5 - - F#5 E5 D5 | D5 - - B4 - - |
        G4 C5 E5 G5 - E5 | A4 C5 E5 A5 - E5 | F#5 - E5 D5 - A4 | D4 F#4 A4 C5 - A4
        """;
    /// <summary>
    /// Ends on F#2, which pulls to the G2 of VerseBass; both uses of Climb are followed by Verse.
    /// </summary>
    private const string ClimbBass = """
        C3 - - E2 - - | F#2 - - A2 - - | E2 - - G2 - - | B2 - - G2 - - |
        C3 - - G2 - . | C3 - - A2 - . | D3 - - A2 - . | D3 - - F#2 - .
        """;

    // What goes with them.
    private const string OffBeats = ". . 135 . . 135";
    /// <summary>
    /// Leaves the first and fourth slots to the bass. Each degree is placed above B3 by itself, so
    /// on G the 135 sounds as B3, D4, G4 and the 15 as D4, G4.
    /// </summary>
    private const string Strumming = ". 15 135 . 15 135";
    /// <summary>
    /// On G the harp rises G3, B3, D4, G4 and falls back. On Em it starts on E4 and drops to G3, as
    /// the 3 is placed above G3 by itself.
    /// </summary>
    private const string Ripple = "1 3 5 8 5 3";
    private const string Held = "135 - - - - -";
    /// <summary>
    /// Struck once in two bars, so it needs chords that stay for two bars, as both of its sections
    /// have.
    /// </summary>
    private const string HeldLong = "135 - - - - - | - - - - - -";
    private const string Walk = "x . . x . .";
    private const string Canter = "x . x x . x";
    /// <summary>
    /// Bars 2 and 4 add strokes, the fourth the most, to lead on; an eight-bar section has the
    /// pattern twice.
    /// </summary>
    private const string Beat = "x . . x . . | x . . x . x | x . . x . . | x . . x x x";
    /// <summary>
    /// Two silent bars, two of Walk and four of Canter, written out because the growth must not
    /// start again halfway.
    /// </summary>
    private const string IntoCanter = """
        . . . . . . | . . . . . . | x . . x . . | x . . x . . |
        x . x x . x | x . x x . x | x . x x . x | x . x x . x
        """;

    /// <summary>
    /// Three slots to a beat at 108 beats a minute make a slot of about .185 seconds and a bar of
    /// 1.11, so the 20 sections last just under three minutes.
    /// </summary>
    public RidingTheme()
        : base(slots: 6, slotSeconds: 60 / 108.0 / 3)
    {
        SetOut();
        PassTheVillage();
        CrossTheHeath();
        RideThroughTheWood();
        ComeHome();
    }

    private void SetOut()
    {
        // the lute rides out alone with the horse
        Section(-1, Verse, (Lute, Melody), (Bass, VerseBass), (Hoofs, Canter), (Strum, OffBeats));

        // the flute turns the tune over
        Section(
            -1,
            Verse,
            (Flute, Turned),
            (Bass, VerseBass),
            (Hoofs, Canter),
            (Strum, Strumming),
            (Drum, Beat),
            (Shaker, Canter)
        );

        // the flute asks, the marimba answers
        Section(
            -1.5,
            Talk,
            (Flute, Question),
            (Marimba, Reply),
            (Bass, TalkBass),
            (Strings, Held),
            (Hoofs, Canter),
            (Strum, OffBeats),
            (Shaker, Canter)
        );

        // both lutes
        const string Below = """
            D4 G4 B4 G4 - B4 | G4 - E4 D4 - - | E4 - D4 C4 E4 C4 | D4 E4 F#4 A4 - - |
            D4 G4 B4 G4 - B4 | B4 - G4 G4 - - | E4 G4 E4 F#4 - D4 | B3 - - - . .
            """;
        // Below has a note wherever Melody has one and stays under it, as G4 under E5 in bar 1. A
        // change of rhythm in Melody must be made here too.
        Section(
            -.5,
            Verse,
            (Lute, Melody),
            (Second, Below),
            (Bass, VerseBass),
            (Hoofs, Canter),
            (Strum, Strumming),
            (Drum, Beat),
            (Shaker, Canter)
        );

        // a rest in the shade, without drums
        Section(-2.5, Shade, (Horn, ShadeTune), (Bass, ShadeBass), (Harp, Ripple), (Strings, Held));

        // the hoofs return
        Section(
            -1.5,
            Climb,
            (Flute, ClimbTune),
            (Bass, ClimbBass),
            (Harp, Ripple),
            (Strings, Held),
            (Hoofs, IntoCanter)
        );

        // the marimba has the tune, over a horn
        const string LongNotes = """
            D4 - - - - - | D4 - - - - - | E4 - - C4 - - | D4 - - F#4 - - |
            G4 - - D4 - - | B3 - - E4 - - | E4 - - D4 - - | D4 - - B3 - -
            """;
        // The marimba's notes die away by themselves, so the horn supplies the held sound. It
        // never goes above the tune, and in the last bar its B3 sounds on through the tune's rest.
        Section(
            -.5,
            Verse,
            (Marimba, Melody),
            (LowHorn, LongNotes),
            (Bass, VerseBass),
            (Hoofs, Canter),
            (Shaker, Canter)
        );
    }

    /// <summary>In C major.</summary>
    private void PassTheVillage()
    {
        // Verse chord by chord in the new key: G becomes C, D becomes G, C becomes F, Am becomes
        // Dm and Em becomes Am.
        const string VerseInC = "C | C G | F Dm | G | C | Am | F G | C";
        // VerseBass a fourth higher, except that notes that would pass E3 go an octave down: D3
        // becomes G2 and C3 becomes F2. The closing B2 also becomes E2.
        const string BassInC = """
            C3 - . E3 - . | C3 - . B2 - . | A2 - . D3 - . | G2 - . D3 - . |
            C3 - . E3 - . | A2 - . C3 - . | F2 - . G2 - . | C3 - . G2 - E2
            """;

        // the horn takes the tune down with it
        const string MelodyInC = """
            C4 E4 G4 A4 - G4 | E4 - C4 D4 - - | F4 - E4 D4 C4 A3 | B3 C4 D4 G4 - - |
            C4 E4 G4 A4 - G4 | C5 - A4 E4 - - | F4 G4 F4 D4 - B3 | C4 - - - . .
            """;
        // The tune is Melody seven semitones lower, G4 to C4, while the bass moved up. The mallets
        // leave out the root, and on C they play G4 and E5.
        Section(-.5, VerseInC, (Horn, MelodyInC), (Bass, BassInC), (Mallets, ". . 35 . . 35"), (Drum, Walk));

        // a dance, the flute at its highest
        const string TurnedInC = """
            C5 E5 G5 C6 - A5 | G5 - E5 D5 - - | A5 - G5 F5 E5 D5 | B4 D5 G5 B5 - - |
            C6 - G5 A5 - G5 | E5 - C5 A5 - - | A5 - F5 D5 - B4 | C5 - - - - .
            """;
        // TurnedInC is Turned five semitones higher, so its G5 becomes C6. It shares BassInC
        // because the chords are the same as for the horn.
        Section(
            -1,
            VerseInC,
            (Flute, TurnedInC),
            (Bass, BassInC),
            (Strum, Strumming),
            (Drum, Beat),
            (Shaker, "x x x x x x")
        );

        // the lute asks the way back to G, the bells answer
        Section(-2, Talk, (Lute, Question), (Bells, Reply), (Bass, TalkBass), (Strings, Held), (Hoofs, Canter));
    }

    /// <summary>Without a tune, so that the ear can rest.</summary>
    private void CrossTheHeath()
    {
        // only the horse goes on
        Section(
            -1,
            "G | G | Em | Em | C | C | Dsus | D",
            (Bass, "1 - - - - . | 1 - . 5 - ."),
            (Strum, ". . . 135 . . | . . 135 . . 135"),
            (Hoofs, Canter)
        );

        // it stands still
        Section(
            0,
            "C | C | G | G | Am | Am | Em | Em",
            (Harp with { Place = 0 }, "1 - 5 8 - - | 3 - - 5 - -"),
            (Strings, HeldLong)
        );

        // the marimba tries the tune's first three notes
        const string Tries = """
            E4 G4 C5 - - - | . . . . . . | E4 A4 C5 - - - | . . . . . . |
            E4 G4 B4 - - - | . . . . . . | F#4 B4 D5 - - - | . . . B4 - F#4
            """;
        // Each try is a chord's three notes going up: E4, G4, C5 on C, then E4, A4, C5 on Am. Each
        // chord lasts two bars, so the second can stay empty under the held strings; only the last
        // one gets a small answer.
        Section(
            -1,
            "C | C | Am | Am | Em | Em | Bm | Bm",
            (SoftMarimba, Tries),
            (Bass, "1 - - - - - | - - - - - ."),
            (Strings, HeldLong),
            (Hoofs, Walk)
        );
    }

    /// <summary>In E minor.</summary>
    private void RideThroughTheWood()
    {
        // the lute finds the tune again, a third lower
        const string MelodyInMinor = """
            E4 G4 B4 C5 - B4 | G4 - E4 F#4 - - | A4 - G4 E4 D4 C4 | D4 E4 F#4 B4 - - |
            E4 G4 B4 C5 - B4 | E5 - C5 G4 - - | A4 B4 A4 F#4 - D4 | E4 - - - . .
            """;
        // Bars 7 and 8 climb C3, D3, E3 to close the phrase, with C3 as the third of Am.
        const string BassInMinor = """
            E2 - . A2 - . | E2 - . B2 - . | C3 - . A2 - . | B2 - . D3 - . |
            E3 - . A2 - . | C3 - . E2 - . | C3 - . D3 - . | E3 - . B2 - .
            """;
        // The tune is moved by steps of the scale and not by a fixed number of semitones: G4 to E4
        // is three, B4 to G4 is four. The chords therefore had to be chosen anew instead of being
        // moved from Verse.
        Section(
            -2,
            "Em Am | Em Bm | Am | Bm | Em Am | C | Am D | Em",
            (Lute, MelodyInMinor),
            (Bass, BassInMinor),
            (Hoofs, Canter),
            (Drum, Beat)
        );

        // the violins sing in the shade, and the flute calls from above
        const string Calls = """
            . . . . . . | . . . C5 E5 G5 | G5 - - - - - | . . . D5 F#5 A5 |
            A5 - - E5 - - | . . . E5 G5 B5 | G5 - - - - - | F#5 - - - - .
            """;
        // The flute enters in the second half of bars 2, 4 and 6, while the violins hold a note,
        // and climbs the chord of the bar: C5, E5, G5 on C, D5, F#5, A5 on D.
        Section(-2.5, Shade, (Violins, ShadeTune), (HighFlute, Calls), (Bass, ShadeBass), (Harp, Ripple));
    }

    private void ComeHome()
    {
        // out in the light: the marimba turns the tune over
        Section(
            -1,
            Verse,
            (Marimba with { Place = -.2 }, Turned),
            (Bass, VerseBass),
            (Strum, OffBeats),
            (Hoofs, Canter)
        );

        // the flute asks, the lute answers
        Section(
            -1.5,
            Talk,
            (Flute, Question),
            (Lute, Reply),
            (Bass, TalkBass),
            (Mallets, ". . 35 . . 35"),
            (Hoofs, Canter),
            (Shaker, Canter)
        );

        // the last hill
        const string LongNotes = """
            G4 - - - - - | A4 - - F#4 - - | B4 - - - - - | - - - D4 - - |
            E4 - - - - - | E4 - - - - - | D4 - - F#4 - - | D4 - - - - -
            """;
        // The horn's B4 is held for nine slots from bar 3 into bar 4, as it belongs to both Em and
        // G. The drum grows through IntoCanter while the hoofs canter from the start.
        Section(
            -1,
            Climb,
            (Violins, ClimbTune),
            (LowHorn, LongNotes),
            (Bass, ClimbBass),
            (Harp, Ripple),
            (Hoofs, Canter),
            (Drum, IntoCanter)
        );

        // everybody
        const string Above = """
            D5 - - G5 - - | G5 - - D5 - - | E5 - - E5 - - | D5 - - F#5 - - |
            D5 - - G5 - - | B5 - - G5 - - | E5 - - F#5 - - | G5 - - - . .
            """;
        // Plays on the third and sixth slots, between the flute's notes on the first and fourth.
        // In the last bar it runs down D5, B4, G4 while the tune holds its final note.
        const string Between = """
            . . D5 . . D5 | . . D5 . . D5 | . . E5 . . E5 | . . F#5 . . D5 |
            . . D5 . . D5 | . . E5 . . E5 | . . E5 . . D5 | D5 - B4 G4 - -
            """;
        Section(
            -.5,
            Verse,
            (Lute, Melody),
            (HighFlute, Above),
            (SoftMarimba, Between),
            (Bass, VerseBass),
            (Hoofs, Canter),
            (Strum, Strumming),
            (Drum, Beat),
            (Shaker, Canter)
        );

        // the tune's last bars are handed round, and stay open for the lute to ride out again
        const string Farewell = """
            E5 - C5 A4 - F#4 | G4 - - - - . | . . . . . . | . . . . . . |
            E5 - - - D5 C5 | C5 - - - B4 A4 | A4 - - - - - | - - - . . .
            """;
        // Repeats the close of Melody after the flute has played the close of Turned. Its A4 and
        // D4 in bar 8 begin in the slot where the flute's long A4 stops.
        const string Echo = """
            . . . . . . | . . . . . . | C5 D5 C5 A4 - F#4 | G4 - - - - - |
            . . . . . . | . . . . . . | . . . . . . | . . . A4 - D4
            """;
        // Under the second close it goes to E3 and not G2, so the tune's G4 sounds over Em and
        // does not end the piece. From bar 5 the notes are held longer, mostly one to a bar.
        const string FarewellBass = """
            C3 - . D3 - . | G2 - . B2 - . | E2 - . D3 - . | E3 - . B2 - . |
            C3 - - - - . | A2 - - - - . | D3 - - - - . | D3 - . A2 - .
            """;
        // The strings are struck twice a bar because bars 1 and 3 change from C to D halfway,
        // where Held would sound across the change. The section stops on D, which leads back to
        // the G that opens the piece.
        Section(
            -2,
            "C D | G | C D | Em | C | Am | D | D",
            (Flute, Farewell),
            (Marimba, Echo),
            (Bass, FarewellBass),
            (Strings, "135 - - 135 - -"),
            (Hoofs, Canter)
        );
    }
}
