namespace Torvel.Engine;

/// <summary>A started routine. The handle stays valid for ever and never comes to stand for another.</summary>
/// <remarks>When it is cut short, in whatever way, its <c>finally</c> blocks run at its next turn.</remarks>
public sealed class Routine : IWaitable
{
    private readonly Node node;
    private readonly int timesSwitchedOff;
    private IEnumerator<Wait>? steps;
    private bool isStopped;
    private Wait wait;
    private long waitBegunInFrame;
    private double waitBegunAt;

    internal Routine(Node node, IEnumerator<Wait> steps)
    {
        this.node = node;
        this.steps = node.IsOn ? steps : null;
        timesSwitchedOff = node.TimesSwitchedOff;
    }

    /// <summary>False once it has returned, thrown or been stopped, or its node has gone off.</summary>
    public bool IsRunning => steps is not null && !isStopped && node.TimesSwitchedOff == timesSwitchedOff;

    /// <summary>Whether it has ended and has nothing left to clean up.</summary>
    internal bool IsCleanedUp => steps is null;

    bool IWaitable.HasEnded => !IsRunning;

    /// <summary>Ends it without a further step. A routine that stops itself runs on to its next wait.</summary>
    public void Stop() => isStopped = true;

    /// <summary>Runs it up to its first wait.</summary>
    internal void Begin() => Proceed(isWaiting: false);

    /// <summary>Runs it up to its next wait, if the present one has ended.</summary>
    internal void Step()
    {
        if (waitBegunInFrame != node.Engine.Time.Frame)
            Proceed(isWaiting: true);
        if (IsRunning || steps is not { } ended)
            return;

        steps = null;
        node.Engine.Raise(ended.Dispose);
    }

    private void Proceed(bool isWaiting)
    {
        var time = node.Engine.Time;
        try
        {
            if (!IsRunning || (isWaiting && !wait.IsOver(time, waitBegunAt)))
                return;

            do
            {
                TakeStep();
            } while (IsRunning && wait.IsMet);
            waitBegunInFrame = time.Frame;
            waitBegunAt = wait.Now(time);
        }
        catch (Exception exception)
        {
            Stop();
            node.Engine.Report(exception);
        }
    }

    private void TakeStep()
    {
        if (steps is { } running && running.MoveNext())
            wait = running.Current;
        else
            Stop();
    }
}
