namespace Torvel.Engine;

/// <summary>
/// A named motion of the nodes below an animator. It holds no state, so animators can share it. A track finds its node
/// by a path such as "Body/Arm"; "" is the animator's own. Before its first key and after its last it holds their values.
/// </summary>
public sealed class Clip
{
    private readonly List<Track> tracks = [];

    /// <summary>A clip without tracks yet.</summary>
    public Clip(string name, float seconds, bool loop)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(seconds);
        Name = name;
        Seconds = seconds;
        Loop = loop;
    }

    /// <summary>What <see cref="Animator.Play"/> finds it by.</summary>
    public string Name { get; }

    /// <summary>Its length at speed 1.</summary>
    public float Seconds { get; }

    /// <summary>Whether it starts over at its end.</summary>
    public bool Loop { get; }

    internal IReadOnlyList<Track> Tracks => tracks;

    /// <summary>
    /// Drives a value on a smooth curve through the keys that never overshoots them. Two keys give a straight line; in
    /// a loop whose first and last value are equal the curve is smooth across the seam too.
    /// </summary>
    public Clip Track(string path, ClipValue value, params (float Second, float Value)[] keys)
    {
        tracks.Add(new Track(path, value, Checked(keys), Loop));
        return this;
    }

    private (float Second, float)[] Checked((float Second, float)[] keys) =>
        keys.Length > 0 && keys.Zip(keys.Skip(1)).All(pair => pair.First.Second <= pair.Second.Second)
            ? keys
            : throw new ArgumentException($"A track of the clip \"{Name}\" needs keys in order of time.", nameof(keys));
}
