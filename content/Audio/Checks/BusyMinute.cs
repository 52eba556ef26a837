namespace Torvel.Audio;

/// <summary>
/// A minute of hard fighting, mixed as the game would play it. Each clip is levelled by itself; this shows whether all
/// of them together still leave room and let the music through.
/// </summary>
public sealed class BusyMinute
{
    private const double Seconds = 60;

    /// <summary>The game drops a repeat within this share of a clip's length.</summary>
    private const double RepeatGuard = .1;

    private const double HighestPeak = -1;
    private const double LoudestMix = -15;
    private const double MostAboveMusic = 8;

    private static readonly (string Sound, double PerSecond, double From, double To, double PitchSpread)[] Script =
    [
        ("NormalHit", 7, 0, 60, 0),
        ("CriticalHit", 1.2, 0, 60, .2),
        ("CoinCollect", 4, 0, 60, 0),
        ("CoinCollect", 20, 50, 54, 0),
        ("MonsterDeath1", .4, 0, 30, 0),
        ("MonsterDeath2", .4, 1, 30, 0),
        ("MonsterDeath3", .4, 2, 30, 0),
        ("MonsterSpeech1", .1, 4, 30, 0),
        ("UpgradeBuy1", 4, 8, 12, 0),
        ("ArrowShoot", 6, 15, 50, .2),
        ("CannonShoot", 1, 20, 50, .2),
        ("HardKickSpeedUp", 1, 20.6, 50, 0),
        ("BossAppear", .1, 30, 31, 0),
        ("PoisonDrop", 4, 32, 44, 0),
        ("LightningUse", .15, 34, 48, 0),
        ("SnowHit", .2, 36, 48, 0),
        ("FireUse", .1, 40, 41, 0),
        ("BossDeath1", .1, 50, 51, 0),
    ];

    /// <summary>Mixes the finished effects, by name, over both channels of a theme.</summary>
    public BusyMinute(IReadOnlyDictionary<string, Wave> effects, Wave[] music)
    {
        var fight = new double[Wave.Count(Seconds)];
        var freeAt = new Dictionary<string, double>();
        foreach (var (sound, at, pitch) in Requests().OrderBy(request => request.At))
        {
            if (at < freeAt.GetValueOrDefault(sound))
                continue;

            freeAt[sound] = at + effects[sound].Seconds * RepeatGuard;
            Play(effects[sound].Samples, pitch, fight.AsSpan(Wave.Count(at)));
            Played++;
        }

        var alone = new Wave(fight);
        var mix = Array.ConvertAll(music, channel => channel.Cut(Seconds) + alone);
        EffectsLoudness = Loudness.OfMusic(alone, alone);
        MusicLoudness = Loudness.OfMusic(music);
        MixLoudness = Loudness.OfMusic(mix);
        Peak = Measure.Decibels(mix.Max(channel => channel.Peak));
    }

    /// <summary>How many effects sounded.</summary>
    public int Played { get; }

    /// <summary>In LUFS.</summary>
    public double EffectsLoudness { get; }

    /// <summary>In LUFS.</summary>
    public double MusicLoudness { get; }

    /// <summary>In LUFS.</summary>
    public double MixLoudness { get; }

    /// <summary>The mix's peak, in dB.</summary>
    public double Peak { get; }

    /// <summary>What is wrong with the mix.</summary>
    public IEnumerable<string> Complaints()
    {
        if (Peak > HighestPeak)
            yield return $"peak {Peak:F1} dB leaves no room";
        if (MixLoudness > LoudestMix)
            yield return $"is too loud at {MixLoudness:F1} LUFS";
        if (EffectsLoudness - MusicLoudness > MostAboveMusic)
            yield return $"drowns the music by {EffectsLoudness - MusicLoudness:F1} LU";
    }

    private static IEnumerable<(string Sound, double At, double Pitch)> Requests()
    {
        var dice = new Synth(nameof(BusyMinute));
        foreach (var (sound, perSecond, from, to, spread) in Script)
            for (var at = from; at < to; at += dice.Chance(.6, 1.4) / perSecond)
                yield return (sound, at, 1 + dice.Chance(-spread, spread));
    }

    private static void Play(double[] clip, double pitch, Span<double> into)
    {
        for (var i = 0; i < into.Length && i * pitch < clip.Length; i++)
            into[i] += clip[(int)(i * pitch)];
    }
}
