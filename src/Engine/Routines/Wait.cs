namespace Torvel.Engine;

/// <summary>What a routine yields. A wait holds no state, so one may serve many routines at once.</summary>
public readonly record struct Wait
{
    private readonly float seconds;
    private readonly bool inRealTime;
    private readonly Func<bool>? done;
    private readonly IWaitable? awaited;

    private Wait(float seconds = 0, bool inRealTime = false, Func<bool>? done = null, IWaitable? awaited = null)
    {
        this.seconds = seconds;
        this.inRealTime = inRealTime;
        this.done = done;
        this.awaited = awaited;
    }

    /// <summary>Ends in the next frame, also while game time stands still.</summary>
    public static Wait Frame => default;

    /// <summary>Whether it has ended without any time having passed.</summary>
    internal bool IsMet => awaited?.HasEnded ?? done?.Invoke() ?? false;

    /// <summary>Ends when the routine has ended in whatever way; one that already has costs no frame.</summary>
    public static implicit operator Wait(Routine routine) => new(awaited: routine);

    /// <summary>Ends when the tween has ended in whatever way; one that already has costs no frame.</summary>
    public static implicit operator Wait(Tween tween) => new(awaited: tween);

    /// <summary>Ends in the first frame at or after so much game time, the next one at the earliest.</summary>
    public static Wait Seconds(float seconds) => new(seconds);

    /// <summary>Ends in the first frame at or after so much real time, the next one at the earliest.</summary>
    public static Wait RealSeconds(float seconds) => new(seconds, inRealTime: true);

    /// <summary>For a routine whose caller chooses between game time and real time.</summary>
    public static Wait Seconds(float seconds, bool inRealTime) => new(seconds, inRealTime);

    /// <summary>Ends when the condition holds. It is asked at once, then each frame.</summary>
    public static Wait Until(Func<bool> done) => new(done: done);

    /// <summary>The reading of the clock that this wait counts on.</summary>
    internal double Now(GameTime time) => inRealTime ? time.Real : time.Game;

    internal bool IsOver(GameTime time, double begunAt) =>
        awaited is null && done is null ? Now(time) - begunAt >= seconds - GameTime.Tolerance : IsMet;
}
