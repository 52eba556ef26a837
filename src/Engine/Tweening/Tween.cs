namespace Torvel.Engine;

/// <summary>
/// A change over time. It runs from its creation, so settings are chained in the same statement. The handle stays valid
/// for ever and never comes to stand for another.
/// </summary>
public abstract class Tween : IWaitable
{
    /// <summary>The number of legs of a tween that never ends.</summary>
    public const int Endless = -1;

    private readonly object? target;
    private readonly Node? targetNode;
    private object? key;
    private Ease ease;
    private float delay;
    private int legs = 1;
    private Loops loops;
    private bool isUnscaled;
    private bool isKept;
    private Action? updated;
    private Action? completed;

    private State state;
    private bool hasBegun;
    private bool isCompleting;
    private int leg;

    /// <summary>Seconds since it was created or started over, the delay included.</summary>
    private double time;

    /// <summary>The frame in which it was last set going. Like a wait, it gets none of that frame's time.</summary>
    private long playedInFrame;

    private protected Tween(GameEngine engine, object? target, Ease ease)
    {
        Engine = engine;
        this.target = target;
        this.ease = ease;
        targetNode = target is Component { IsAttached: true } component ? component.Node : target as Node;
        playedInFrame = engine.Time.Frame;
    }

    private enum State
    {
        Playing,

        /// <summary>At its end, but it can be played again.</summary>
        Finished,
        Killed,
    }

    /// <summary>Whether it hasn't ended. It plays during its delay too.</summary>
    public bool IsPlaying => !HasEnded;

    /// <summary>Whether it has reached its end, was completed or killed, or has lost its target.</summary>
    public bool HasEnded =>
        state >= State.Finished || targetNode is { IsDestroyed: true } || Owner is { HasEnded: true };

    /// <summary>Rises with the order of creation.</summary>
    internal int Serial { get; } = Ids.Next();

    /// <summary>The sequence that it is a part of, and that drives it.</summary>
    internal Sequence? Owner { get; set; }

    /// <summary>Whether <see cref="TweenRunner"/> has it in its list.</summary>
    internal bool IsListed { get; set; }

    /// <summary>The seconds from its creation to its end; an endless tween counts one leg.</summary>
    internal double Length => delay + LegSeconds * Math.Max(legs, 1);

    private protected GameEngine Engine { get; }

    private protected abstract double LegSeconds { get; }

    /// <summary>Rises whenever it starts over, so that a step can tell that a callback has done so.</summary>
    private protected int Run { get; private set; }

    private bool IsGone => state == State.Killed || targetNode is { IsDestroyed: true };

    /// <summary>Gives it a key to be found by: a text or any object. Many tweens may share one.</summary>
    public Tween Named(object key)
    {
        this.key = key;
        return this;
    }

    /// <summary>Sets how the way is spread over the time of each leg.</summary>
    public Tween Eased(Ease ease)
    {
        this.ease = ease;
        return this;
    }

    /// <summary>Lets it wait before it reads its start value and begins.</summary>
    public Tween Delayed(float seconds)
    {
        delay = MathF.Max(seconds, 0);
        return this;
    }

    /// <summary>Lets it run on real time. In a sequence, the sequence's choice holds.</summary>
    public Tween Unscaled(bool unscaled = true)
    {
        isUnscaled = unscaled;
        return this;
    }

    /// <summary>Sets the number of legs: 4 with <see cref="Loops.Back"/> is twice there and back; -1 is endless.</summary>
    public Tween Loop(int legs, Loops loops)
    {
        this.legs = legs < 0 ? Endless : Math.Max(legs, 1);
        this.loops = loops;
        return this;
    }

    /// <summary>Lets it survive its end, so that it can be played again.</summary>
    public Tween Keep()
    {
        isKept = true;
        return this;
    }

    /// <summary>Adds a callback for after each step.</summary>
    public Tween Updated(Action action)
    {
        updated += action;
        return this;
    }

    /// <summary>Adds a callback for its end, whether that comes by time or by <see cref="Complete"/>.</summary>
    public Tween Completed(Action action)
    {
        completed += action;
        return this;
    }

    /// <summary>
    /// Sets the end value and runs all callbacks that are still due, inside this call. An endless tween is only killed;
    /// an ended one is left alone.
    /// </summary>
    public void Complete()
    {
        if (HasEnded || isCompleting)
            return;
        if (legs == Endless)
        {
            Kill();
            return;
        }

        isCompleting = true;
        Seek(Length);
        isCompleting = false;
    }

    /// <summary>Stops it where it is, for good, and runs nothing. An ended tween is left alone.</summary>
    public void Kill()
    {
        if (state < State.Finished)
            state = State.Killed;
    }

    /// <summary>Lets a kept tween that has ended start over, from the value as it is now.</summary>
    public void Play()
    {
        if (IsGone || state == State.Playing)
            return;

        Reset(readsStartAnew: true);
        playedInFrame = Engine.Time.Frame;
        Engine.Tweens.List(this);
    }

    internal bool Matches(object wanted) => wanted.Equals(key) || wanted == target || wanted == targetNode;

    /// <summary>Adds itself, and its parts, where they have a key and haven't ended.</summary>
    internal virtual void Collect(object wanted, List<Tween> found)
    {
        if (Matches(wanted) && !HasEnded)
            found.Add(this);
    }

    /// <summary>Moves on by the time of this frame.</summary>
    internal void Step(GameTime clock)
    {
        var seconds = isUnscaled ? clock.RealDelta : clock.Delta;
        if (state == State.Playing && (seconds > 0 || Length == 0))
            Seek(playedInFrame == clock.Frame ? time : time + seconds);
    }

    /// <summary>Moves forward to a time, with all callbacks on the way. An exception kills it and is reported.</summary>
    internal void Seek(double to)
    {
        if (HasEnded)
            return;

        time = to;
        if (to < delay - GameTime.Tolerance)
            return;

        try
        {
            Advance(Math.Max(to - delay, 0));
        }
        catch (Exception exception)
        {
            Kill();
            Engine.Report(exception);
        }
    }

    /// <summary>Shows the values of a time that it has been at before, without any callback.</summary>
    internal void Revisit(double at)
    {
        if (!hasBegun || IsGone)
            return;

        var (atLeg, share) = Locate(Math.Max(at - delay, 0));
        Show(Progress(atLeg, share), isRevisit: true);
    }

    /// <summary>Makes it ready to run from its beginning, without changing any value.</summary>
    internal void Reset(bool readsStartAnew)
    {
        if (IsGone)
            return;

        state = State.Playing;
        time = 0;
        leg = 0;
        isCompleting = false;
        hasBegun &= !readsStartAnew;
        Run++;
        ResetParts(readsStartAnew);
    }

    /// <summary>Reads the start value.</summary>
    private protected virtual void Begin() { }

    /// <summary>Writes the values for a share of the way.</summary>
    /// <param name="progress">0 at the start value, 1 at the end value.</param>
    /// <param name="isRevisit">It has been there before, so no callback is due.</param>
    private protected abstract void Show(float progress, bool isRevisit);

    private protected virtual void ResetParts(bool readsStartAnew) { }

    private void ShowStart()
    {
        if (hasBegun)
            Show(0, isRevisit: true);
    }

    private void Advance(double seconds)
    {
        if (!hasBegun)
        {
            hasBegun = true;
            Begin();
        }

        var run = Run;
        var (toLeg, share) = Locate(seconds);
        while (leg < toLeg && IsStillOn(run))
            FinishLeg(run);
        if (!IsStillOn(run))
            return;

        Show(Progress(leg, share), IsBackwards(leg));
        if (updated is not null && IsStillOn(run))
            Engine.Raise(updated);
        if (leg == legs - 1 && share == 1 && IsStillOn(run))
        {
            state = isKept || Owner is not null ? State.Finished : State.Killed;
            Engine.Raise(completed);
        }
    }

    private void FinishLeg(int run)
    {
        Show(Progress(leg, 1), IsBackwards(leg));
        if (!IsStillOn(run))
            return;

        leg++;
        if (!IsBackwards(leg))
        {
            ShowStart();
            ResetParts(readsStartAnew: false);
        }
    }

    /// <summary>False when a callback has ended it or started it over.</summary>
    private bool IsStillOn(int run) => run == Run && !HasEnded;

    private (int Leg, float Share) Locate(double seconds)
    {
        var legSeconds = LegSeconds;
        if (legSeconds <= 0 || (legs != Endless && seconds >= legSeconds * legs - GameTime.Tolerance))
            return (Math.Max(legs - 1, 0), 1);

        var legsDone = seconds / legSeconds;
        return ((int)legsDone, (float)(legsDone - (int)legsDone));
    }

    private bool IsBackwards(int ofLeg) => loops == Loops.Back && ofLeg % 2 == 1;

    private float Progress(int ofLeg, float share) => Easing.At(ease, IsBackwards(ofLeg) ? 1 - share : share);
}
