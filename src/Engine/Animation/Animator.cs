namespace Torvel.Engine;

/// <summary>
/// Plays one of its clips on the nodes below it, in game time, after the tweens and before the late updates. It plays
/// nothing until it is told to. Disabled or off, it keeps its place in the clip and leaves the nodes alone.
/// </summary>
public sealed class Animator : Component
{
    private readonly Dictionary<string, Clip> clips;
    private readonly Dictionary<Clip, Node[]> drivenNodes = [];
    private Clip? clip;
    private double second;

    /// <summary>The frame that shows the pose as it is, without moving on.</summary>
    private long heldFrame;

    /// <summary>An animator that knows these clips by their names.</summary>
    public Animator(params IEnumerable<Clip> clips) => this.clips = clips.ToDictionary(each => each.Name);

    /// <summary>Comes once at the end of a clip that doesn't loop, with its name. The last pose stays.</summary>
    public event Action<Animator, string>? Finished;

    /// <summary>The name of the clip that plays, or played last.</summary>
    public string? Current => clip?.Name;

    /// <summary>The seconds of the current clip.</summary>
    public float Length => clip?.Seconds ?? 0;

    /// <summary>1 is the clip's own speed; 0 freezes the pose.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Whether a clip has been started and hasn't finished.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>The names of its clips.</summary>
    public IReadOnlyCollection<string> ClipNames => clips.Keys;

    /// <summary>Starts a clip, also the running one anew, and shows its pose at once, or as soon as the animator is on.</summary>
    /// <param name="clip">The clip's name.</param>
    /// <param name="at">The share of its length to start at; only the fraction counts.</param>
    public void Play(string clip, float at = 0)
    {
        this.clip = clips.GetValueOrDefault(clip) ?? throw new KeyNotFoundException($"There is no clip \"{clip}\".");
        second = (at - MathF.Floor(at)) * Length;
        IsPlaying = true;
        if (IsOn)
            Resume();
    }

    internal void Step(float delta)
    {
        if (!IsPlaying || clip is null)
            return;

        if (heldFrame != Engine.Time.Frame)
            second += delta * Speed;
        var hasEnded = !clip.Loop && second >= Length - GameTime.Tolerance;
        if (hasEnded)
            second = Length;
        else if (clip.Loop)
            second -= Math.Floor(second / Length) * Length;

        ShowPose(clip);
        if (!hasEnded)
            return;

        IsPlaying = false;
        Engine.Raise(Finished, this, clip.Name);
    }

    protected override void OnEnabled()
    {
        if (IsPlaying)
            Resume();
    }

    private void Resume()
    {
        heldFrame = Engine.Time.Frame;
        ShowPose(clip!);
    }

    private void ShowPose(Clip shown)
    {
        // A clip that can't be shown stops here, so that it fails once and not in every frame.
        try
        {
            var nodes = drivenNodes.GetValueOrDefault(shown) ?? (drivenNodes[shown] = FindNodes(shown));
            for (var i = 0; i < nodes.Length; i++)
                shown.Tracks[i].Apply(nodes[i], (float)second);
        }
        catch (Exception exception)
        {
            IsPlaying = false;
            Engine.Report(exception);
        }
    }

    private Node[] FindNodes(Clip shown) => [.. shown.Tracks.Select(track => FindNode(shown, track))];

    private Node FindNode(Clip shown, Track track) =>
        Node.Child(track.Path) is { } found && track.CanDrive(found)
            ? found
            : throw new InvalidOperationException(
                $"The clip \"{shown.Name}\" finds nothing to drive at \"{track.Path}\" below \"{Node}\"."
            );
}
