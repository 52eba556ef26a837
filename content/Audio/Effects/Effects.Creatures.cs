/*
 * Voices the monsters and bosses and builds the sounds of a dragon and a horse. Monster words go
 * through Mumble and boss cries through Roar, and both hand a word and a pitch curve in Hz over
 * seconds to Say. The dragon borrows Arpeggio from the interface sounds, and the horse is put
 * together from Hoof. Clip.Render levels the finished wave, so the gains here set the balance
 * between layers, not the final loudness.
 */
using static Torvel.Audio.Material;

namespace Torvel.Audio;

public sealed partial class Effects
{
    /// <summary>
    /// The smaller the size in these five speeches, the higher the starting pitch: .78 starts at
    /// 260 Hz, 1.25 at 112 Hz. Keep the two together when adding one.
    /// </summary>
    private Wave MonsterSpeech1() =>
        Mumble("gruba-wam", size: 1.1, Curve.Line((0, 140), (.25, 175), (.5, 125), (.9, 100)));

    /// <summary>
    /// Ends on a rise, as the fourth speech does, while the other three fall.
    /// </summary>
    private Wave MonsterSpeech2() =>
        Mumble("meli-melo", size: .78, Curve.Line((0, 260), (.2, 330), (.45, 250), (.8, 340)), pace: 1.25);

    private Wave MonsterSpeech3() =>
        Mumble("bolo-rum", size: 1.25, Curve.Line((0, 112), (.3, 95), (.5, 128), (.9, 84)), roughness: .3, pace: .9);

    private Wave MonsterSpeech4() =>
        Mumble("lomu-rogu", size: .95, Curve.Line((0, 175), (.3, 215), (.55, 165), (.9, 235)));

    private Wave MonsterSpeech5() =>
        Mumble(
            "oladi-du",
            size: .86,
            Curve.Line((0, 240), (.15, 200), (.4, 290), (.9, 170)),
            roughness: .2,
            pace: 1.15
        );

    /// <summary>
    /// The three deaths share a shape: a jump within a tenth of a second, then a fall of more than
    /// an octave, here from 430 to 150 Hz.
    /// </summary>
    private Wave MonsterDeath1() =>
        Mumble("awau", size: .85, Curve.Line((0, 330), (.08, 430), (.45, 150)), roughness: .3, pace: .9);

    private Wave MonsterDeath2() =>
        Mumble("yeow", size: .75, Curve.Line((0, 420), (.1, 540), (.45, 210)), roughness: .2);

    private Wave MonsterDeath3() =>
        Mumble("aouw", size: 1.1, Curve.Line((0, 200), (.07, 240), (.45, 92)), roughness: .5, pace: .9);

    private Wave BossAppear() => Roar("raoaw", Curve.Line((0, 80), (.3, 122), (1, 98), (1.7, 62)), pace: .38);

    /// <summary>A roar that sinks and goes out.</summary>
    private Wave BossDeath1() => Roar("aou", Curve.Line((0, 130), (.2, 145), (1.4, 50)), pace: .32);

    /// <summary>A choked one, in gulps.</summary>
    private Wave BossDeath2() => Roar("a-ga-gaou", Curve.Line((0, 120), (.25, 140), (.5, 110), (1.5, 52)), pace: .52);

    /// <summary>A howl that falls from high up.</summary>
    private Wave BossDeath3() => Roar("oiaou", Curve.Line((0, 150), (.25, 230), (.7, 120), (1.5, 56)), pace: .45);

    /// <summary>Wings, and gold dust after them.</summary>
    private Wave GoldenDragonAppear()
    {
        var run = Arpeggio(
            .06,
            ["D5", "E5", "G5", "A5", "B5", "D6", "E6", "G6"],
            note => Harp(note, 1).To(.5) + Chime(note * 2, .6).To(.14)
        );
        // One stroke lasts .3 s and repeats every .36 s, weaker each time, so the strokes do not
        // run together.
        var wing = Whoosh(.3, .1, Curve.Line((0, 260), (.1, 650), (.3, 220)), .8).To(.5);
        return (run + wing + wing.To(.45).At(.36) + wing.To(.35).At(.72)).Room(.9, .2);
    }

    /// <summary>A canter that picks up speed, with the harness jingling.</summary>
    private Wave HorseRun()
    {
        var run = new Wave([]);
        // Stride lengths of .4, .372, .346 and .322 s start at 0, .4, .772 and 1.118 s; the next
        // start, 1.44, ends the loop. The hooves land at 0, 27 and 54 percent of a stride, which
        // leaves the canter's pause after the third.
        for (double t = 0, stride = .4; t < 1.3; t += stride, stride *= .93)
            run +=
                Hoof(.75).At(t)
                + Hoof(.6).At(t + stride * .27)
                + Hoof(1).At(t + stride * .54)
                + Ring(Chance(3000, 3600), Coin, .12).To(.07).At(t + stride * .55);
        return run.Drive(1.6);
    }

    /// <summary>
    /// Draws new pitches on each call so that no two steps need match, and applies force last,
    /// which keeps the balance of the parts.
    /// </summary>
    private Wave Hoof(double force) =>
        (
            Thump(Chance(300, 360), 120, .09).To(.5)
            + Burst(Chance(250, 330), .09).To(.4)
            + Ring(Chance(600, 700), Wood, .05).To(.4)
            + Burst(Chance(1000, 1400), .05).To(.3)
        ).To(force);

    private Wave Mumble(string word, double size, Curve hz, double roughness = .15, double pace = 1) =>
        Say(word, hz, size, roughness, breath: .2, pace).HighPass(130).Drive(1.2);

    /// <summary>Two throats of different size at once, with the rattle of air between them.</summary>
    private Wave Roar(string word, Curve hz, double pace)
    {
        var low = Say(word, hz, size: 1.5, roughness: .7, breath: .5, pace).To(1);
        // A factor of 1.49 is just short of a pure fifth (1.5), so overtones nearly meet and beat:
        // at 100 Hz, 300 against 298.
        var high = Say(word, hz * 1.49, size: 1.15, roughness: .5, breath: .9, pace).To(.6);
        return (low + high).Drive(2.6).HighPass(80).Room(.9, .22, 3500);
    }
}
