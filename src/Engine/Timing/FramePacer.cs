namespace Torvel.Engine;

/// <summary>Tells the window's loop how many steps the time since its last picture asks for.</summary>
public sealed class FramePacer
{
    /// <summary>More steps than these are dropped: after a stall the game goes on, it doesn't race.</summary>
    public const int MaxStepsPerPicture = 4;

    private const double SleepSeconds = 10;

    /// <summary>
    /// The share of a step that may be taken ahead of time. On a display of 60 pictures a second, jitter would
    /// otherwise give no step to one picture and two to the next.
    /// </summary>
    private const double Slack = 0.25;

    private double stepsOwed;

    /// <summary>How long the loop may rest before the next step is due.</summary>
    public TimeSpan UntilNextStep => TimeSpan.FromSeconds(Math.Max(0, 1 - stepsOwed) / GameTime.StepsPerSecond);

    /// <summary>Whether so long a time between two frames means that the computer has slept.</summary>
    public static bool IsSleep(TimeSpan elapsed) => elapsed.TotalSeconds > SleepSeconds;

    /// <summary>The number of steps to run now, given the time since the last call.</summary>
    public int StepsFor(TimeSpan elapsed)
    {
        stepsOwed += Math.Max(0, elapsed.TotalSeconds) * GameTime.StepsPerSecond;
        if (stepsOwed > MaxStepsPerPicture)
            stepsOwed = MaxStepsPerPicture;

        // Only a picture that would get no step at all borrows; the remainder thus settles away from both edges.
        var steps = (int)(stepsOwed < 1 ? stepsOwed + Slack : stepsOwed);
        stepsOwed -= steps;
        return steps;
    }
}
