/*
 * Builds the big moments of a place: chapter title, hard landing, megaboss gate and fanfare, and
 * the background of the smithy. Most methods make their layers first, shape each from its own
 * zero, shift them with At and add them up. Room comes last, so that all layers sound in the same
 * space. Strike and Arpeggio come from the interface sounds and Say is shared with the creatures;
 * Cymbal serves the title and the fanfare.
 */
using static Torvel.Audio.Material;

namespace Torvel.Audio;

public sealed partial class Effects
{
    /// <summary>The title lands 1.25 s after the start, so the chord does too. Everything else stays silent for three quarters of it.</summary>
    private Wave NewChapter()
    {
        // The strokes are scattered over 1.22 s and grow from .4 towards full strength, which
        // leads up to the chord at 1.25 s.
        var roll = Scatter(
                1.22,
                24,
                way => Ring(Hz("G2") * Chance(.99, 1.01), Drum, .5).To((.4 + .6 * way) * Chance(.7, 1))
            )
            .To(.55);
        // The calls are .21 s apart, and one more such step from 1.04 gives 1.25, where the chord
        // enters. Move them together or the pulse breaks.
        var call = Horn(Hz("D4"), .17, .5).At(.62) + Horn(Hz("D4"), .17, .6).At(.83) + Horn(Hz("E4"), .17, .7).At(1.04);
        var chord = new Wave([]);
        foreach (var note in new[] { "G2", "D3", "G3", "B3", "D4", "G4" })
            chord += Horn(Hz(note), 1.5, .75);
        // Has to come before At: the curve counts from the start of the wave, so on a chord
        // already moved to 1.25 s the attack would begin at about .32 instead of 1.
        chord = chord.Shape(Curve.Line((0, 1), (.25, .8), (1.6, .15)));
        var hit = Ring(Hz("G2"), Drum, 1.1).To(.8) + Cymbal(1.6).To(.3);
        return (roll + call.To(.5) + (chord.To(.9) + hit).At(1.25)).Room(1.3, .2);
    }

    /// <summary>The other sounds return after a sixth of its length, so the blow is over by then and the rest is dust.</summary>
    private Wave HardLandShake()
    {
        var blow = (
            Thump(200, 52, .4).To(.7)
            + Burst(160, .42, .4).To(1.2)
            + Noise(.3).LowPass(Curve.Glide(4500, 400, .15)).Hit(.3).To(.8)
        ).Drive(2.2);
        // Squaring makes the dust thin out early: halfway through, a grain has at most a quarter
        // of its strength. It is added after Drive, which works on the blow alone.
        var dust = Scatter(2, 22, way => Burst(Chance(350, 1600), .04, 1.5).To(Chance(.1, 1) * Math.Pow(1 - way, 2)))
            .To(.12);
        return (blow + dust.At(.25)).Room(1.6, .2, 1800);
    }

    /// <summary>
    /// Three short calls, a longer one, two that climb and a held G major chord at 1.8 s.
    /// </summary>
    private Wave MegabossDieFanfare()
    {
        (double At, double Length, string[] Notes)[] calls =
        [
            (0, .16, ["G3", "D4", "G4"]),
            (.2, .16, ["G3", "D4", "G4"]),
            (.4, .16, ["G3", "D4", "G4"]),
            (.6, .5, ["G3", "D4", "B4"]),
            (1.2, .16, ["C3", "G4", "C5"]),
            (1.4, .34, ["D3", "F#4", "A4", "D5"]),
            (1.8, 2.2, ["G2", "G3", "B3", "D4", "B4", "G5"]),
        ];
        var brass = new Wave([]);
        // The last name in each list is the melody and plays at full level, the rest at .6, so the
        // order of the names matters. Shape runs before At, which lets every note fade from its
        // own start.
        foreach (var (at, length, notes) in calls)
        foreach (var note in notes)
            brass += (Horn(Hz(note), length, .75) * (notes[^1] == note ? 1 : .6))
                .Shape(Curve.Line((0, 1), (.3, .8), (2.4, .1)))
                .At(at);
        var drums = Ring(Hz("G2"), Drum, .6).To(.8);
        // The drum times 0, .6, 1.4 and 1.8 repeat starts from the table by hand, as do the
        // cymbal's 1.8 and the chimes just after it; a call that moves must take them along.
        return (
            brass.To(1)
            + drums.To(.5)
            + drums.To(.5).At(.6)
            + drums.To(.4).At(1.4)
            + drums.At(1.8)
            + Cymbal(1.8).To(.25).At(1.8)
            + Arpeggio(.06, ["G5", "B5", "D6", "G6"], note => Chime(note, 1.2).To(.15)).At(1.85)
        ).Room(1.4, .2);
    }

    /// <summary>A gate falls shut behind the hero, something large breathes in the dark.</summary>
    private Wave MegaBossRoomEnter()
    {
        var gong = Ring(Hz("E3"), Gong, 2.6).To(.9) + Thump(230, 55, .5).To(.7);
        // The voices sing the gong's E3 and the B3 a fifth above it. Their wobbles run at 4 and
        // 4.5, so they do not sway in step.
        var choir =
            Say("uo", Hz("E3") * Curve.Wobble(4, .01), size: 1.4, roughness: .1, breath: .4, pace: .16).To(.55)
            + Say("uo", Hz("B3") * Curve.Wobble(4.5, .01), size: 1.2, roughness: .1, breath: .4, pace: .16).To(.3);
        return (gong + choir.At(.05) + Noise(1.6).BandPass(260, .7).Swell(.5).To(.15)).Room(1.8, .3, 2500);
    }

    /// <summary>
    /// The high-pass strips the gong of its low tones, so it adds shimmer to the noise and no clear
    /// note against the chord.
    /// </summary>
    private Wave Cymbal(double seconds) =>
        Noise(seconds).HighPass(3500).Hit(seconds, .002).To(.8) + Ring(720, Gong, seconds * .8).HighPass(2000).To(.4);

    /// <summary>The smith works next door.</summary>
    private Wave EquipmentAmbient1() =>
        (Strike(.9) + Strike(.4).At(.22) + Strike(.9).At(.8) + Strike(.35).At(1.02) + Strike(1).At(1.6))
            .HighPass(400)
            .LowPass(3200)
            .Room(1.3, .5, 2500);

    /// <summary>The bellows breathe twice and the fire answers.</summary>
    private Wave EquipmentAmbient2()
    {
        // Lasts 1 s and is used again at 1.25 s, which leaves a quarter of a second between the
        // two breaths.
        var breath = Whoosh(1, .35, Curve.Line((0, 300), (.35, 560), (1, 260)), .7).To(.8);
        return (
            breath
            + breath.At(1.25)
            + Noise(3).BandPass(220, .7).Swell(1.4).To(.3)
            + Scatter(2.7, 11, _ => Burst(Chance(900, 3600), .01, 2).To(Chance(.2, 1))).To(.4)
        ).Room(.7, .25, 3000);
    }

    /// <summary>Hot iron goes into the water.</summary>
    private Wave EquipmentAmbient3() =>
        (
            Bubble(240, .6).To(.4)
            + Noise(1.9)
                .BandPass(Curve.Glide(5200, 2400, 1.6), .6)
                .Shape(Curve.Line((0, 0), (.05, 1), (.4, .6), (1.9, 0)))
                .To(.7)
            + Scatter(1.3, 30, way => Bubble(Chance(300, 900), .6).To(Chance(.2, 1) * (1 - way))).To(.4).At(.08)
        ).Room(.8, .25, 3500);
}
