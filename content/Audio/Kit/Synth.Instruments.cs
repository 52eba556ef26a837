namespace Torvel.Audio;

/// <summary>Instruments for music and fanfares. All notes are equally strong; <c>force</c> from 0 to 1 makes them brighter.</summary>
public partial class Synth
{
    private static readonly Dictionary<char, int> Steps = new()
    {
        ['C'] = 0,
        ['D'] = 2,
        ['E'] = 4,
        ['F'] = 5,
        ['G'] = 7,
        ['A'] = 9,
        ['B'] = 11,
    };

    /// <summary>"A4" is 440 Hz; also "F#5" and "Bb3".</summary>
    public static double Hz(string note) => 440 * Math.Pow(2, (Number(note) - 69) / 12.0);

    /// <summary>The key's number on a keyboard: "C4" is 60.</summary>
    public static int Number(string note) =>
        12 * (note[^1] - '0' + 1)
        + Steps[note[0]]
        + (
            note[1] == '#' ? 1
            : note[1] == 'b' ? -1
            : 0
        );

    /// <summary>A pair of strings on a wooden body.</summary>
    public Wave Lute(double hz, double seconds, double force = .5)
    {
        var length = Math.Max(seconds, .25) + .35;
        var strings =
            Pluck(hz * .9994, length, 2.6, .35 + .45 * force)
            + Pluck(hz * 1.0006, length, 2.6, .3 + .45 * force).At(.004);
        var body = strings.BandPass(210, 1.5) * .5 + strings.BandPass(480, 1.8) * .35;
        return (strings + body).HighPass(90).Fade(.001, .3).To(1);
    }

    /// <summary>A plucked low string with a round body.</summary>
    public Wave Bass(double hz, double seconds, double force = .5)
    {
        var length = Math.Max(seconds, .2) + .08;
        var body = Sine(length, hz).Hit(2.2, .006) + Sine(length, hz * 2).Hit(1.1, .004) * .3;
        return (Pluck(hz, length, 2, .12 + .2 * force).LowPass(550).To(.5) + body.To(.8)).Fade(.002, .07).To(1);
    }

    /// <summary>A wooden flute: nearly a sine, with breath and a late, slow vibrato.</summary>
    public Wave Flute(double hz, double seconds, double force = .5)
    {
        var length = seconds + .06;
        var pitch = Curve.Line((0, hz * .985), (.045, hz)) * Curve.Wobble(5.1, .0045, .22);
        var level = Curve.Line((0, 0), (.035, 1), (.12, .86), (seconds - .02, .8), (length, 0));
        var tone =
            Sine(length, pitch)
            + Sine(length, pitch * 2) * (.12 + .2 * force)
            + Sine(length, pitch * 3) * (.03 + .09 * force)
            + Sine(length, pitch * 4) * .02;
        var breath = Noise(length).BandPass(hz * 2, 2) * .2 + Noise(length).BandPass(3200, .8).Hit(.09, .008) * .15;
        return (tone + breath).Shape(level).Shape(Curve.Wobble(5.1, .06, .22)).To(1);
    }

    /// <summary>A warm horn: the harder it is blown, the further its overtones open.</summary>
    public Wave Horn(double hz, double seconds, double force = .5)
    {
        var length = seconds + .12;
        var pitch = Curve.Line((0, hz * .975), (.05, hz)) * Curve.Wobble(4.7, .003, .3);
        var bright = hz * (1.5 + 7 * force);
        var open = Curve.Line((0, hz * .8), (.07, bright), (.2, bright * .8), (seconds, bright * .65), (length, hz));
        var level = Curve.Line((0, 0), (.04, 1), (.14, .85), (seconds, .78), (length, 0));
        var buzz = Saw(length, pitch * .9985) + Saw(length, pitch * 1.0015, .06) * .6;
        return buzz.LowPass(open, .8).LowPass(open, .6).Shape(level).To(1);
    }

    /// <summary>A small group of strings: five players, none quite in tune with the next. More force also starts the note faster.</summary>
    public Wave Strings(double hz, double seconds, double force = .5)
    {
        var length = seconds + .3;
        var players = new Wave([]);
        foreach (var detune in new[] { .9945, .9973, 1.0004, 1.0031, 1.0058 })
            players += Saw(length, hz * detune * Curve.Wobble(Chance(4.6, 5.8), .0035), Chance(0, .3));
        var level = Curve.Line((0, 0), (.19 - .18 * force, 1), (seconds, .85), (length, 0));
        return players.LowPass(1500 + 4500 * force, .6).HighPass(140).Shape(level).To(1);
    }

    /// <summary>A marimba's bar.</summary>
    public Wave Marimba(double hz, double force = .5) =>
        (
            Ring(hz, Material.Mallet, Math.Clamp(420 / hz, .35, 1.4))
            + Noise(.012).BandPass(hz * 3, 1).Hit(.012) * (.15 + .3 * force)
        ).To(1);

    /// <summary>A music box's or glockenspiel's bar.</summary>
    public Wave Chime(double hz, double seconds = 1.1) => Ring(hz, Material.Chime, seconds).To(1);

    /// <summary>A soft string that rings on.</summary>
    public Wave Harp(double hz, double seconds = 1.4) =>
        (Pluck(hz, seconds, seconds * 1.3, .34, .4) + Sine(seconds, hz).Hit(seconds * .9, .003) * .25)
            .Fade(.001, .2)
            .To(1);
}
