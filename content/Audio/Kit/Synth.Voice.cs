namespace Torvel.Audio;

public partial class Synth
{
    /// <summary>The three that make the vowel and, above them, those of every throat: without these it speaks from behind a wall.</summary>
    private const int Resonances = 11;

    // letter: seconds, level, the three lowest resonances in Hz
    private static readonly Dictionary<char, (double Seconds, double Level, double[] Hz)> Letters = new()
    {
        ['a'] = (.13, 1, [730, 1090, 2440]),
        ['e'] = (.12, 1.2, [530, 1840, 2480]),
        ['i'] = (.11, 1.7, [290, 2250, 3010]),
        ['o'] = (.13, 1.5, [560, 850, 2410]),
        ['u'] = (.12, 2.1, [320, 820, 2240]),
        ['b'] = (.05, .08, [200, 800, 2200]),
        ['d'] = (.045, .08, [200, 1700, 2600]),
        ['g'] = (.05, .08, [220, 1500, 1900]),
        ['l'] = (.06, .5, [360, 1100, 2700]),
        ['m'] = (.08, .3, [250, 950, 2200]),
        ['n'] = (.07, .3, [250, 1500, 2500]),
        ['r'] = (.07, .5, [330, 1060, 1400]),
        ['w'] = (.06, .45, [290, 610, 2150]),
        ['y'] = (.05, .5, [260, 2070, 3020]),
        ['-'] = (.07, 0, [400, 1200, 2400]),
    };

    /// <summary>
    /// A monster says a word such as "gruba": a buzz runs through a row of resonances that glide from letter to letter.
    /// </summary>
    /// <param name="size">Above 1 a bigger body with a darker voice, below 1 a smaller one.</param>
    /// <param name="roughness">0 is a clear voice, 0.7 a growl.</param>
    /// <param name="pace">1 is lively speech, 0.4 a roar.</param>
    public Wave Say(string word, Curve hz, double size, double roughness, double breath, double pace)
    {
        var stops = Stops(word, pace);
        var output = new double[Wave.Count(stops[^1].Time)];
        var memory = new double[Resonances, 2];
        double phase = 0,
            drift = 0,
            beat = 1,
            level = 0;
        for (int i = 0, next = 1; i < output.Length; i++)
        {
            var t = i / (double)Wave.Rate;
            while (stops[next].Time <= t)
                next++;
            var (from, to) = (stops[next - 1], stops[next]);
            var way = (t - from.Time) / (to.Time - from.Time);
            way = way * way * (3 - 2 * way);
            level += (from.Level + (to.Level - from.Level) * way - level) * .01;

            drift += Chance(-.01, .01) - drift * .002;
            phase += hz.At(t) * (1 + drift * (.1 + 2 * roughness)) / Wave.Rate;
            if (phase >= 1)
            {
                phase -= 1;
                beat = beat < 1 ? 1 : 1 - roughness * Chance(.5, 1); // every other beat of a rough voice is weaker
            }
            var sound = level * (Throat(phase) * beat + Chance(-.5, .5) * breath * (phase < .6 ? 4 : 1));

            for (var k = 0; k < Resonances; k++)
            {
                var centre = k < 3 ? from.Hz[k] + (to.Hz[k] - from.Hz[k]) * way : 500 + 1000 * k;
                var width = 70 + .05 * centre;
                var fall = Math.Exp(-Math.PI * width / size / Wave.Rate);
                var (first, second) = (2 * fall * Math.Cos(Math.Tau * centre / size / Wave.Rate), -fall * fall);
                sound = (1 - first - second) * sound + first * memory[k, 0] + second * memory[k, 1];
                (memory[k, 1], memory[k, 0]) = (memory[k, 0], sound);
            }
            output[i] = sound;
        }
        var voice = new Wave(output);
        return (voice + voice.HighPass(1400) * 5).Fade(.003, .02);
    }

    private static List<(double Time, double Level, double[] Hz)> Stops(string word, double pace)
    {
        var stops = new List<(double Time, double Level, double[] Hz)>();
        var time = 0.0;
        foreach (var letter in word)
        {
            var (seconds, level, tones) = Letters[letter];
            if (time == 0)
                stops.Add((0, level = Math.Max(level, 1), tones)); // the game wants to hear something at once
            if (stops.Count == 1 && seconds < .1)
                seconds /= 10;
            seconds /= pace;
            stops.Add((time + seconds * .3, level, tones));
            stops.Add((time + seconds * .7, level, tones));
            time += seconds;
        }
        stops.Add((time + .06, 0, stops[^1].Hz));
        return stops;
    }

    /// <summary>The air's push while the vocal cords open slowly and snap shut.</summary>
    private static double Throat(double phase) =>
        phase switch
        {
            < .42 => .38 * Math.Sin(Math.PI * phase / .42),
            < .58 => -Math.Sin(Math.PI / 2 * (phase - .42) / .16),
            _ => 0,
        };
}
