/*
 * Makes the sounds of menus, purchases, coins and rewards, mostly from short struck notes. Clink
 * and Strike are small building blocks, and Arpeggio lays notes out in time; the other parts of
 * the class use Strike and Arpeggio too, so a change to either reaches battle, creature or place
 * sounds. Times given to At count from the start of the wave they are called on, which is why a
 * group in brackets moves as one.
 */
using static Torvel.Audio.Material;

namespace Torvel.Audio;

public sealed partial class Effects
{
    /// <summary>Up to twenty a second while coins fly in: tiny, with a high but soft ring.</summary>
    private Wave CoinCollect() => Clink(Hz("B6"), .16).To(.7) + Clink(Hz("D7"), .24).To(.7).At(.03);

    /// <summary>
    /// The seconds stretch only the ring; the tick at the front stays at 12 ms, so short and long
    /// coins strike alike.
    /// </summary>
    private Wave Clink(double hz, double seconds) => Ring(hz, Coin, seconds).To(.8) + Burst(7000, .012).To(.25);

    /// <summary>Every window opens with it.</summary>
    private Wave New() => Marimba(Hz("D5")).To(.7) + (Marimba(Hz("G5")).To(.8) + Chime(Hz("G6"), .5).To(.12)).At(.075);

    private Wave ToggleClick() => Ring(1500, Wood, .03).To(.8) + Ring(1050, Wood, .04).To(.6).At(.035);

    /// <summary>
    /// Steps up a fifth, G5 to D6, where Error steps down from G4 to D4.
    /// </summary>
    private Wave SoundOn() =>
        Marimba(Hz("G5")).To(.6) + (Marimba(Hz("D6")).To(.7) + Chime(Hz("D6"), .7).To(.35)).At(.11);

    /// <summary>A soft "no": two muffled notes down.</summary>
    private Wave Error() =>
        Pulse(.1, Hz("G4"), .35).LowPass(1500).Fade(.004, .03).To(.8)
        + Pulse(.17, Hz("D4"), .35).LowPass(1200).Fade(.004, .06).To(1).At(.11);

    private Wave EnterRoom() =>
        Ring(640, Wood, .05).To(.5)
        + Whoosh(.4, .14, Curve.Line((0, 300), (.14, 900), (.4, 300)), .7).To(.35)
        + (Thump(300, 98, .16).To(.6) + Ring(330, Wood, .12).To(.4)).At(.2);

    /// <summary>
    /// Two rushes of air, loudest at .09 and .2 s with a dip between them; the soft thump lands on
    /// the second. The volume curve reaches zero at .34 s, just as the noise runs out.
    /// </summary>
    private Wave PageTurn() =>
        Noise(.34)
            .BandPass(Curve.Line((0, 1800), (.1, 4200), (.2, 2600), (.34, 3400)), .7)
            .Shape(Curve.Line((0, 0), (.02, .35), (.09, 1), (.15, .25), (.2, .8), (.23, .3), (.34, 0)))
        + Scatter(.28, 160, _ => Burst(Chance(2000, 7000), .005).To(Chance(.1, 1))).To(.3)
        + Thump(450, 200, .05).To(.12).At(.2);

    /// <summary>
    /// The G major triad is complete after .1 s. BusyMinute asks for this sound as little as .15 s
    /// apart, so a climb is still done before the next one begins.
    /// </summary>
    private Wave UpgradeBuy1() =>
        Marimba(Hz("G4")).To(.6)
        + Marimba(Hz("B4")).To(.65).At(.05)
        + (Marimba(Hz("D5")).To(.8) + Chime(Hz("D6"), .5).To(.2) + Clink(Hz("D7"), .2).To(.1)).At(.1);

    /// <summary>The smith's last two blows, then the new piece gleams.</summary>
    private Wave SwordsRingsAndArmorBuy() =>
        Strike(.8)
        + Strike(1).At(.17)
        + Arpeggio(.09, ["G4", "B4", "D5", "G5"], note => Harp(note, 1.1).To(.6) + Chime(note * 2, .8).To(.2)).At(.34);

    /// <summary>
    /// Force scales the finished blow, so a weak strike has the same mix of parts as a strong one.
    /// </summary>
    private Wave Strike(double force) =>
        (Ring(620, Anvil, .3).To(.5) + Thump(380, 130, .07).To(.5) + Burst(3000, .015).To(.3)).To(force);

    /// <summary>
    /// The blade rings at .12 s and the chimes start at .14 s, both before the .15 s whoosh is
    /// over, so no gap opens between them.
    /// </summary>
    private Wave NewEquipment() =>
        Whoosh(.15, .05, Curve.Glide(1800, 5000, .14), 2).To(.4)
        + Ring(1180, Blade, .7).To(.35).At(.12)
        + Arpeggio(.08, ["E5", "G5", "B5", "D6"], note => Chime(note, 1).To(.5)).At(.14);

    /// <summary>The lid falls open and the coins pour.</summary>
    private Wave ChestExchange() =>
        Thump(330, 105, .11).To(.6)
        + Ring(340, Wood, .1).To(.5)
        + Scatter(.75, 34, way => Clink(Hz("D7") * Chance(.8, 1.5), .2).To(Chance(.3, 1) * (1 - .5 * way)))
            .To(.7)
            .At(.05)
        + (Chime(Hz("G5"), .9).To(.4) + Chime(Hz("D6"), .9).To(.3)).At(.8);

    /// <summary>Pegs of a wheel rattle past a wooden tongue. The volume falls as the wheel slows.</summary>
    private Wave RouletteSpin()
    {
        const int Pegs = 24;
        const double Seconds = 1.5;
        var rattle = new Wave([]);
        // Pegs differ in pitch and loudness but not in time. They come every 62.5 ms, the last at
        // 1.4375 s, so the step over the seam to the first peg is as long as the others; Loop must
        // get the same Seconds that spaces them.
        for (var i = 0; i < Pegs; i++)
            rattle += (Ring(Chance(860, 980), Wood, .035).To(.8) + Burst(3200, .008).To(.3))
                .To(Chance(.75, 1))
                .At(i * Seconds / Pegs);
        return rattle.Loop(Seconds);
    }

    /// <summary>A whirl upwards that arrives after a second, as the flares do.</summary>
    private Wave ResetCooldowns() =>
        Whoosh(1, .9, Curve.Glide(300, 3500, .95)).To(.22)
        + Arpeggio(
            .095,
            ["G4", "A4", "B4", "D5", "E5", "G5", "A5", "B5", "D6"],
            note => Marimba(note).To(.45) + Chime(note * 2, .4).To(.08)
        )
        + (Chime(Hz("G5")).To(.5) + Chime(Hz("D6")).To(.45) + Chime(Hz("G6")).To(.3)).At(.93);

    /// <summary>
    /// Turns note names into Hz, lets play make each sound and starts them step seconds apart
    /// without cutting the tails. ResetCooldowns has nine notes .095 s apart, so the last starts at
    /// .76 s, ahead of its chord at .93. No notes give an empty wave.
    /// </summary>
    private Wave Arpeggio(double step, string[] notes, Func<double, Wave> play)
    {
        var all = new Wave([]);
        for (var i = 0; i < notes.Length; i++)
            all += play(Hz(notes[i])).At(i * step);
        return all;
    }
}
