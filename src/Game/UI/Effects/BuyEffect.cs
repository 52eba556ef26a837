/*
 * Plays a fading outline, a turning flare and a particle burst together on one button. Each sprite
 * goes back to the pool when its own sequence completes, while the burst returns on the pool's
 * timer or sooner through StopBurst.
 */
namespace Torvel;

/// <summary>How a button answers a purchase. All of it is borrowed from the pool, and returns in real time.</summary>
public static class BuyEffect
{
    private const string TweenKey = "upgrBuyFX";
    private const float FadeInSeconds = 0.15f;
    private const float FadeOutSeconds = 0.3f;

    public static void PlayBuyFX(this Button button) => Play(button.Node);

    /// <param name="place">A node in the middle of the button.</param>
    public static void Play(Node place)
    {
        FadeOutline(place);
        TurnFlare(place);
        // Must come before the new burst, or the search below could find and end that one instead.
        StopBurst(place);
        Root.Pool.PlayUpgradeBurst(place, -Vector3.UnitZ);
    }

    public static void StopBurst(Node place)
    {
        // Only direct children are searched, and OfType drops the nulls of those without an
        // emitter. With no burst running, nothing happens.
        var emitters = place.Children.Select(child => child.Get<ParticleEmitter>()).OfType<ParticleEmitter>();
        if (emitters.FirstOrDefault() is { } burst)
            Root.Pool.FinishUsingParticles(burst, forceFinishNow: true);
    }

    private static void FadeOutline(Node button)
    {
        var stroke = Root.Pool.GetNextDynamicSprite("upgradeBtnStroke", button, -Vector3.UnitZ);
        stroke.Node.Scale = new Vector2(2);
        Borrowing(stroke)
            .Insert(0, Tweens.Fade(stroke, 0, FadeOutSeconds))
            .Insert(0, Tweens.Scale(stroke.Node, new Vector2(1.5f, 2), FadeOutSeconds));
    }

    private static void TurnFlare(Node button)
    {
        var flare = Root.Pool.GetNextDynamicSprite(Skin.Spark, button, 0.01f * Vector3.UnitZ);
        flare.Scale = new Vector2(3);
        flare.Alpha = 0;
        // The turn spans both fades: in from 0 to 0.15 s, out from 0.15 to 0.45 s.
        Borrowing(flare)
            .Insert(0, Tweens.Rotate(flare.Node, -30, FadeInSeconds + FadeOutSeconds, Turn.Add))
            .Insert(0, Tweens.Fade(flare, 1, FadeInSeconds))
            .Insert(FadeInSeconds, Tweens.Fade(flare, 0, FadeOutSeconds));
    }

    private static Sequence Borrowing(Sprite sprite)
    {
        var sequence = Tweens.Sequence(sprite);
        // Unscaled, so that the sprite still comes back while game time stands still.
        sequence.Named(TweenKey).Unscaled().Completed(() => Root.Pool.FinishUsingSprite(sprite));
        return sequence;
    }
}
