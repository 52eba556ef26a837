namespace Torvel;

/// <summary>The throw with which a dragon's shot reaches a point. It always goes rightwards.</summary>
/// <param name="Velocity0">Units a second at the launch.</param>
/// <param name="T">The seconds of flight; 0 when the point is out of reach.</param>
public readonly record struct DragonProjectileTrajectoryData(Vector2 Velocity0, float T)
{
    private const float PlainSpeed = 8;
    private const float Tolerance = .001f;
    private const float ShortestDownwardFlight = .05f;

    /// <summary>The share of the screen's width from which on a throw is at its highest.</summary>
    private const float LongRange = .66f;

    /// <param name="arrowMode">A steep lob, where the others are thrown downwards.</param>
    public static float Gravity(bool arrowMode) => arrowMode ? 15 : 5;

    /// <summary>Chooses the vertical speed by the distance, and the horizontal one to fit it.</summary>
    public static DragonProjectileTrajectoryData CalculateBasedOnY(
        float x0,
        float y0,
        float xf,
        float yf,
        bool arrowMode
    )
    {
        var distance = MathF.Abs(xf - x0);
        var speedY = (arrowMode ? 2 : -6) + 5 * Math.Clamp(distance / (LongRange * Screen.Width), 0, 1);
        var seconds = SecondsToDescend(y0 - yf, speedY, Gravity(arrowMode));
        var isOutOfReach = seconds == 0 || (speedY < 0 && (yf >= y0 || seconds < ShortestDownwardFlight));
        return isOutOfReach ? new(new(PlainSpeed, speedY), 0) : new(new(distance / seconds, speedY), seconds);
    }

    /// <summary>Keeps the plain horizontal speed, and chooses the vertical one. Nothing calls it.</summary>
    public static DragonProjectileTrajectoryData CalculateBasedOnX(
        float x0,
        float y0,
        float xf,
        float yf,
        bool arrowMode
    )
    {
        var seconds = MathF.Abs(xf - x0) / PlainSpeed;
        var speedY = seconds > 0 ? (yf - y0 + (arrowMode ? 6 : 3) * seconds * seconds) / seconds : 0;
        return new(new(PlainSpeed, speedY), seconds);
    }

    public override string ToString() => $"[DragonProjectileTrajectoryData: Velocity0={Velocity0}, T={T}]";

    /// <summary>0 when the throw never gets as high as the target.</summary>
    private static float SecondsToDescend(float drop, float speedY, float gravity)
    {
        var discriminant = speedY * speedY + 2 * gravity * drop;
        return Utils.CompareFloatApprox(discriminant, 0, Tolerance) switch
        {
            < 0 => 0,
            0 => MathF.Abs(speedY / gravity),
            > 0 => MathF.Abs((speedY + MathF.Sqrt(discriminant)) / gravity),
        };
    }
}
