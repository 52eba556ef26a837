namespace Torvel.Engine;

/// <summary>Frame times and dates. Every frame is a step of exactly 1/60 s.</summary>
public sealed class GameTime
{
    /// <summary>The number of steps in a second.</summary>
    public const int StepsPerSecond = 60;

    /// <summary>The length of a step in seconds.</summary>
    public const float StepSeconds = 1f / StepsPerSecond;

    /// <summary>Seconds by which a wait or a tween may end early, so that rounding never costs it a frame.</summary>
    internal const double Tolerance = 0.001;

    private const long TicksBetweenStamps = 1000;

    private readonly TimeProvider clock;
    private double gameSteps;
    private double sceneLoadedAt;
    private DateTime lastStamp;
    private DateTime? heldDate;

    internal GameTime(TimeProvider clock) => this.clock = clock;

    /// <summary>1 lets game time run, 0 stops it. A change counts from the next frame.</summary>
    public float Scale { get; set; } = 1;

    /// <summary>The game time of this frame in seconds. It is 0 while game time stands still: test before dividing.</summary>
    public float Delta { get; private set; } = StepSeconds;

    /// <summary>The real time of a frame in seconds.</summary>
    public float RealDelta => StepSeconds;

    /// <summary>The number of the running or last frame; 0 before the first.</summary>
    public long Frame { get; private set; }

    /// <summary>The sum of all steps in seconds. It runs at scale 0 and stops while the window is minimised.</summary>
    public double Real => (double)Frame / StepsPerSecond;

    /// <summary>Seconds of game time since the start.</summary>
    public double Game => gameSteps / StepsPerSecond;

    /// <summary>Seconds of game time since the running scene was loaded.</summary>
    public double SinceSceneLoad => Game - sceneLoadedAt;

    /// <summary>The date for rules to compare. It stands still within a frame.</summary>
    public DateTime UtcNow => (heldDate ?? clock.GetUtcNow().UtcDateTime) - Lag;

    /// <summary>The date for calendar days and displays.</summary>
    public DateTime LocalNow => ToLocal(UtcNow);

    /// <summary>How far dates lie behind the clock, while the game is told of a pause that began in the past.</summary>
    internal TimeSpan Lag { get; set; }

    /// <summary>The same instant as a UTC date, in the clock's time zone.</summary>
    public DateTime ToLocal(DateTime utc) =>
        DateTime.SpecifyKind(
            TimeZoneInfo.ConvertTimeFromUtc(DateTime.SpecifyKind(utc, DateTimeKind.Utc), clock.LocalTimeZone),
            DateTimeKind.Local
        );

    /// <summary>The local time, but at least 1000 ticks after the last stamp, even when the clock is set back.</summary>
    public DateTime Stamp()
    {
        var now = LocalNow;
        var earliest = lastStamp.AddTicks(TicksBetweenStamps);
        return lastStamp = now > earliest ? now : earliest;
    }

    internal void Advance()
    {
        heldDate = clock.GetUtcNow().UtcDateTime;
        Frame++;
        Delta = Scale * StepSeconds;
        gameSteps += Scale;
    }

    /// <summary>Between frames dates follow the clock, for a pause may last any time.</summary>
    internal void ReleaseDate() => heldDate = null;

    internal void BeginScene() => sceneLoadedAt = Game;
}
