namespace Torvel;

/// <summary>
/// The stretch of road that the red dragon's breath burns. Its far end moves out once the flame has reached the
/// ground, and its near end follows at the last.
/// </summary>
public struct FireBreath(float mouthX, float seconds)
{
    public const float TickSeconds = 0.1f;

    private const float Reach = 5;
    private const float SecondsToGround = 0.4f;
    private const float SweepSeconds = 0.8f;

    private readonly float start = mouthX + 2;
    private readonly float totalSeconds = seconds;

    public float SecondsLeft { get; private set; } = seconds;

    public float Near { get; private set; } = mouthX + 2;

    /// <summary>Left of <see cref="Near"/> while nothing burns yet.</summary>
    public float Far { get; private set; } = mouthX + 2;

    public void Tick()
    {
        if (SecondsLeft < SweepSeconds)
            Near = start + (1 - SecondsLeft / SweepSeconds) * Reach;

        var swept = totalSeconds - SecondsLeft - SecondsToGround;
        if (swept < SweepSeconds)
            Far = start + swept / SweepSeconds * Reach;
        SecondsLeft -= TickSeconds;
    }
}
