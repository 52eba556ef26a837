namespace Torvel;

/// <summary>How a burst's size and opacity run over its life.</summary>
/// <param name="FromScale">Its size at the start.</param>
/// <param name="ToScale">The size that it reaches.</param>
/// <param name="ScaleSeconds">How long that takes.</param>
/// <param name="Seconds">Its whole life.</param>
/// <param name="FadeSeconds">The last part of it, in which it fades.</param>
/// <param name="ScaleEase">The easing of the change in size.</param>
public readonly record struct BurstShape(
    float FromScale,
    float ToScale,
    float ScaleSeconds,
    float Seconds,
    float FadeSeconds = 0,
    Ease ScaleEase = Ease.OutCubic
)
{
    public static BurstShape Flare => new(1, 0, ScaleSeconds: 0.5f, Seconds: 0.5f, ScaleEase: Ease.OutQuad);

    public static BurstShape Ring(float toScale) =>
        new(0.1f, toScale, ScaleSeconds: 0.3f, Seconds: 0.35f, FadeSeconds: 0.25f);

    public static BurstShape Explosion(float seconds) => new(0.6f, 1.15f, seconds / 2, seconds, FadeSeconds: seconds);

    public void Show(Sprite picture, float age)
    {
        var grown = Easing.At(ScaleEase, MathF.Min(age / ScaleSeconds, 1));
        picture.Node.Scale = new Vector2(float.Lerp(FromScale, ToScale, grown));

        var fadingFor = age - (Seconds - FadeSeconds);
        if (fadingFor > 0)
            picture.Alpha = 1 - Easing.At(Ease.OutSine, fadingFor / FadeSeconds);
    }
}
