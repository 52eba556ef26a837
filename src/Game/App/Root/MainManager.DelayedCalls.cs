namespace Torvel;

// Calls put off to the next frame. A burst of requests under one identifier runs once.
public sealed partial class MainManager
{
    private readonly OrderedDictionary<string, (Routine Waiting, Action Callback)> delayedCallsDictionary = [];

    public enum DelayedCallStopMode
    {
        /// <summary>Drops the pending call.</summary>
        Kill,

        /// <summary>Runs the pending call now.</summary>
        Complete,
    }

    /// <param name="id">A short word and the caller's id.</param>
    /// <param name="onComplete">What runs in the next frame.</param>
    /// <param name="oldTweenStopMode">What becomes of a call that is still pending under this identifier.</param>
    public void FrameDelayedCall(
        string id,
        Action onComplete,
        DelayedCallStopMode oldTweenStopMode = DelayedCallStopMode.Kill
    )
    {
        StopDelayedCall(id, oldTweenStopMode);

        // A completed call may have scheduled itself again; the newer request takes its place.
        StopDelayedCall(id, DelayedCallStopMode.Kill);
        delayedCallsDictionary.Add(id, (StartRoutine(CompleteInNextFrame(id)), onComplete));
    }

    public void StopDelayedCall(string id, DelayedCallStopMode stopMode)
    {
        // The entry goes first, so that its callback can use the identifier again.
        if (!delayedCallsDictionary.Remove(id, out var call))
            return;

        call.Waiting.Stop();
        if (stopMode == DelayedCallStopMode.Complete)
            call.Callback();
    }

    public void StopAllDelayedCalls(DelayedCallStopMode stopMode)
    {
        foreach (var id in delayedCallsDictionary.Keys.ToArray())
            StopDelayedCall(id, stopMode);
    }

    private IEnumerator<Wait> CompleteInNextFrame(string id)
    {
        yield return Wait.Frame;
        StopDelayedCall(id, DelayedCallStopMode.Complete);
    }
}
