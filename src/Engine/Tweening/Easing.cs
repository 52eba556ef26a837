namespace Torvel.Engine;

/// <summary>The easing curves, and a spring for following a moving target.</summary>
public static class Easing
{
    /// <summary>The share of the way at a share of the time; exactly 0 up to the start and exactly 1 from the end on.</summary>
    public static float At(Ease ease, float share) =>
        share switch
        {
            <= 0 => 0,
            >= 1 => 1,
            _ => Inside(ease, share),
        };

    /// <summary>One step of a critically damped spring. It never passes the target: there it stops.</summary>
    /// <param name="value">The value now.</param>
    /// <param name="target">The value to reach.</param>
    /// <param name="velocity">Units a second; keep it from step to step.</param>
    /// <param name="smoothTime">About the seconds that it takes to get there.</param>
    /// <param name="maxSpeed">The limit in units a second.</param>
    /// <param name="delta">The seconds of this step.</param>
    public static float Spring(
        float value,
        float target,
        ref float velocity,
        float smoothTime,
        float maxSpeed,
        float delta
    )
    {
        smoothTime = MathF.Max(smoothTime, 0.0001f);
        var stiffness = 2 / smoothTime;
        var offset = Math.Clamp(value - target, -maxSpeed * smoothTime, maxSpeed * smoothTime);
        var decay = MathF.Exp(-stiffness * delta);
        var drift = (velocity + stiffness * offset) * delta;
        velocity = (velocity - stiffness * drift) * decay;
        var result = value - offset + (offset + drift) * decay;
        if ((target > value) != (result > target))
            return result;

        velocity = 0;
        return target;
    }

    private static float Inside(Ease ease, float t)
    {
        var rest = 1 - t;
        return ease switch
        {
            Ease.Linear => t,
            Ease.InQuad => t * t,
            Ease.OutQuad => 1 - rest * rest,
            Ease.InOutQuad => t < 0.5f ? 2 * t * t : 1 - 2 * rest * rest,
            Ease.InCubic => t * t * t,
            Ease.OutCubic => 1 - rest * rest * rest,
            Ease.InOutCubic => t < 0.5f ? 4 * t * t * t : 1 - 4 * rest * rest * rest,
            Ease.InQuart => t * t * t * t,
            Ease.OutSine => float.SinPi(t / 2),
            Ease.InOutSine => (1 - float.CosPi(t)) / 2,
            Ease.InExpo => float.Exp2(-10 * rest),
            Ease.OutCirc => MathF.Sqrt(1 - rest * rest),
            Ease.InElastic => DyingSwing(rest),
            Ease.OutElastic => 1 - DyingSwing(t),
            Ease.OutBounce => Bounce(t),
            Ease.OutBack => 1 - rest * rest * (2.7f * rest - 1.7f),
            _ => throw new ArgumentOutOfRangeException(nameof(ease), ease, null),
        };
    }

    /// <summary>Starts at 1 and swings round 0 with a period of 0.3, down to a thousandth at the end.</summary>
    private static float DyingSwing(float t) => float.Exp2(-10 * t) * float.CosPi(2 * t / 0.3f);

    /// <summary>A fall and three hops, each half as long as the one before; time is counted in falls.</summary>
    private static float Bounce(float t)
    {
        var time = t * 2.75f;
        var (top, halfLength) = time switch
        {
            < 1 => (0f, 1f),
            < 2 => (1.5f, 0.5f),
            < 2.5f => (2.25f, 0.25f),
            _ => (2.625f, 0.125f),
        };
        return 1 - halfLength * halfLength + (time - top) * (time - top);
    }
}
