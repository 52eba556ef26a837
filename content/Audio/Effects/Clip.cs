namespace Torvel.Audio;

/// <summary>A sound effect under the name that the game plays it by.</summary>
/// <param name="Seconds">An exact length, for the sounds whose length tells the game when the others return.</param>
public sealed record Clip(
    string Name,
    Level Level,
    Func<Effects, Wave> Make,
    bool Loops = false,
    double? Seconds = null
)
{
    private const double Ceiling = .89;

    /// <summary>The finished sound: free of rumble, brought to its loudness, silent at both ends.</summary>
    public Wave Render()
    {
        var made = Make(new Effects(Name));
        if (!Loops)
            made = made.HighPass(30).Trim();
        if (Seconds is { } exact)
            made = (made + new Wave(new double[Wave.Count(exact)])).Cut(exact).Fade(0, exact / 6);
        var wave = made * Math.Pow(10, ((int)Level - Loudness.OfEffect(made)) / 20);
        return wave.Peak > Ceiling ? wave * (Ceiling / wave.Peak) : wave;
    }
}
