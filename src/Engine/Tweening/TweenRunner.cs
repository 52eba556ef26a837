namespace Torvel.Engine;

/// <summary>
/// Makes tweens, runs them oldest first, and ends them by key. A key finds every tween named so, and every tween whose
/// target is the key or a component on it. Tweens run on while their node is off and end silently when it is destroyed.
/// </summary>
public sealed partial class TweenRunner
{
    /// <summary>The easing of a tween that is given none.</summary>
    public const Ease DefaultEase = Ease.OutQuad;

    private readonly GameEngine engine;
    private readonly List<Tween> running = [];

    /// <summary>Lets <see cref="Exists"/> be asked every frame without allocating.</summary>
    private readonly List<Tween> matches = [];

    internal TweenRunner(GameEngine engine) => this.engine = engine;

    /// <summary>The number of tweens that haven't ended; a sequence counts once.</summary>
    public int Count => running.Count(tween => !IsOver(tween));

    /// <summary>The general tween, which all other kinds are made of.</summary>
    /// <param name="target">A key for it. If this is a node or a component, the tween ends when that is destroyed.</param>
    /// <param name="seconds">Its length.</param>
    /// <param name="begin">Reads the start values when it really starts: after its delay, and anew at each replay.</param>
    /// <param name="show">Writes the values for an eased share of the way.</param>
    public Tween Drive(object? target, float seconds, Action? begin, Action<float>? show) =>
        List(new DrivenTween(engine, target, seconds, begin, show));

    /// <summary>Changes a number.</summary>
    public Tween Value(object? target, Func<float> get, Action<float> set, float to, float seconds)
    {
        var from = 0f;
        return Drive(target, seconds, () => from = get(), share => set(Between(from, to, share)));
    }

    /// <summary>A delayed call: completed it runs at once, killed it is dropped.</summary>
    public Tween Call(float seconds, Action action) => Drive(null, seconds, null, null).Completed(action);

    /// <summary>An empty timeline; fill it before the frame goes on.</summary>
    public Sequence Sequence(object? target = null) => List(new Sequence(engine, target));

    /// <summary>Whether a tween of this key is playing.</summary>
    public bool Exists(object key) => Find(key).Count > 0;

    /// <summary>Completes the tweens that have this key now, oldest first. What their callbacks start runs on.</summary>
    /// <returns>How many it ended.</returns>
    public int Complete(object key) => End(key, static tween => tween.Complete());

    /// <summary>Kills the tweens of this key.</summary>
    /// <returns>How many it ended.</returns>
    public int Kill(object key) => End(key, static tween => tween.Kill());

    /// <summary>Kills all tweens, sequences and delayed calls but those of the given keys.</summary>
    public void KillAll(params object[] except)
    {
        foreach (var tween in running)
        {
            if (tween.Owner is null && !Array.Exists(except, tween.Matches))
                tween.Kill();
        }
    }

    internal T List<T>(T tween)
        where T : Tween
    {
        if (!tween.IsListed)
            running.Add(tween);
        tween.IsListed = true;
        return tween;
    }

    internal void Step()
    {
        for (int i = 0, count = running.Count; i < count; i++)
        {
            if (running[i].Owner is null)
                running[i].Step(engine.Time);
        }
        running.RemoveAll(static tween =>
        {
            tween.IsListed = !IsOver(tween);
            return !tween.IsListed;
        });
    }

    /// <summary>A part of a sequence is that sequence's to run.</summary>
    private static bool IsOver(Tween tween) => tween.Owner is not null || tween.HasEnded;

    /// <summary>Exact at both ends, and steady when they are equal.</summary>
    private static float Between(float from, float to, float share) => share == 1 ? to : from + (to - from) * share;

    private static Vector3 Between(Vector3 from, Vector3 to, float share) =>
        share == 1 ? to : from + (to - from) * share;

    private List<Tween> Find(object key)
    {
        matches.Clear();
        foreach (var tween in running)
        {
            if (!IsOver(tween))
                tween.Collect(key, matches);
        }
        return matches;
    }

    private int End(object key, Action<Tween> end)
    {
        if (!Exists(key))
            return 0;

        var ended = 0;
        foreach (var tween in matches.OrderBy(tween => tween.Serial).ToArray())
        {
            // An earlier one's callback may have ended it.
            if (tween.HasEnded)
                continue;

            end(tween);
            ended++;
        }
        return ended;
    }
}
