namespace Torvel.Engine;

/// <summary>Tweens and callbacks on one timeline. It ends when its last part or wait has ended.</summary>
public sealed class Sequence : Tween
{
    /// <summary>In the order of their times, so that a part has ended before the next one reads its start value.</summary>
    private readonly List<Entry> entries = [];
    private double length;

    internal Sequence(GameEngine engine, object? target)
        : base(engine, target, Ease.Linear) { }

    private protected override double LegSeconds => length;

    /// <summary>Takes over a new tween and starts it at a time. An endless one runs until the sequence ends.</summary>
    public Sequence Insert(float at, Tween part) => Add(new Entry(at, Adopt(part), null));

    /// <summary>Takes over a new tween and starts it after all that is in so far.</summary>
    public Sequence Append(Tween part) => Add(new Entry(length, Adopt(part), null));

    /// <summary>Runs a callback after all that is in so far; in a loop, on every leg that runs forwards.</summary>
    public Sequence Append(Action callback) => Add(new Entry(length, null, callback));

    /// <summary>Lengthens the sequence by a time in which nothing happens.</summary>
    public Sequence AppendWait(float seconds)
    {
        length += MathF.Max(seconds, 0);
        return this;
    }

    /// <inheritdoc cref="Tween.Named"/>
    public new Sequence Named(object key) => (Sequence)base.Named(key);

    /// <inheritdoc cref="Tween.Unscaled"/>
    public new Sequence Unscaled(bool unscaled = true) => (Sequence)base.Unscaled(unscaled);

    internal override void Collect(object wanted, List<Tween> found)
    {
        base.Collect(wanted, found);
        foreach (var entry in entries)
            entry.Part?.Collect(wanted, found);
    }

    private protected override void Show(float progress, bool isRevisit)
    {
        if (isRevisit)
            RevisitParts(progress * length);
        else
            AdvanceParts(progress * length);
    }

    private protected override void ResetParts(bool readsStartAnew)
    {
        foreach (var entry in entries)
        {
            entry.HasRun = false;
            entry.Part?.Reset(readsStartAnew);
        }
    }

    private Tween Adopt(Tween part)
    {
        if (part.Owner is not null || part == this)
            throw new InvalidOperationException("A tween can be a part of one sequence only, and not of itself.");

        part.Owner = this;
        return part;
    }

    private Sequence Add(Entry entry)
    {
        entries.Insert(entries.FindLastIndex(other => other.At <= entry.At + GameTime.Tolerance) + 1, entry);
        length = Math.Max(length, entry.At + (entry.Part?.Length ?? 0));
        return this;
    }

    private void AdvanceParts(double now)
    {
        var run = Run;
        for (var i = 0; i < entries.Count && run == Run && !HasEnded; i++)
        {
            var entry = entries[i];
            if (entry.At > now + GameTime.Tolerance)
                continue;

            if (entry.Part is not null)
            {
                entry.Part.Seek(Math.Max(now - entry.At, 0));
            }
            else if (!entry.HasRun)
            {
                entry.HasRun = true;
                Engine.Raise(entry.Callback);
            }
        }
    }

    /// <summary>Undoes the parts that lie ahead, last first; then those that have begun by this time have their say.</summary>
    private void RevisitParts(double now)
    {
        for (var i = entries.Count - 1; i >= 0 && entries[i].At >= now; i--)
            entries[i].Part?.Revisit(0);
        for (var i = 0; i < entries.Count && entries[i].At < now; i++)
            entries[i].Part?.Revisit(now - entries[i].At);
    }

    private sealed record Entry(double At, Tween? Part, Action? Callback)
    {
        public bool HasRun { get; set; }
    }
}
