namespace Torvel.Engine;

/// <summary>Moves one number of one node through the keys of a clip, on one smooth curve.</summary>
internal sealed class Track
{
    private readonly ClipValue driven;
    private readonly (float Second, float Value)[] keys;
    private readonly float[] slopes;

    public Track(string path, ClipValue driven, (float Second, float Value)[] keys, bool loops)
    {
        Path = path;
        this.driven = driven;
        this.keys = keys;
        var isClosed = loops && keys[0].Value == keys[^1].Value;
        slopes = keys.Length < 2 ? [] : [.. keys.Select((_, index) => SlopeAt(index, isClosed))];
    }

    /// <summary>The way from the animator's node down to the driven one.</summary>
    public string Path { get; }

    /// <summary>Whether the node has the component that this needs.</summary>
    public bool CanDrive(Node node) => driven != ClipValue.Alpha || node.Get<Drawable>() is not null;

    public void Apply(Node node, float second)
    {
        var value = ValueAt(second);
        switch (driven)
        {
            case ClipValue.X:
                node.LocalX = value;
                break;
            case ClipValue.Y:
                node.LocalY = value;
                break;
            case ClipValue.Rotation:
                node.LocalRotation = value;
                break;
            case ClipValue.ScaleX:
                node.Scale = node.Scale with { X = value };
                break;
            case ClipValue.ScaleY:
                node.Scale = node.Scale with { Y = value };
                break;
            case ClipValue.Alpha:
                node.Get<Drawable>()?.Alpha = value;
                break;
        }
    }

    private float ValueAt(float second)
    {
        var index = KeyAt(second);
        var from = keys[index];
        if (index == keys.Length - 1 || second <= from.Second)
            return from.Value;

        var to = keys[index + 1];
        var length = to.Second - from.Second;
        var share = (second - from.Second) / length;

        // A cubic Hermite piece: it meets both keys with their slopes.
        var rest = 1 - share;
        return float.Lerp(from.Value, to.Value, share * share * (3 - 2 * share))
            + length * share * rest * (slopes[index] * rest - slopes[index + 1] * share);
    }

    /// <summary>The index of the last key at or before a time; 0 before the first.</summary>
    private int KeyAt(float second)
    {
        var index = 0;
        while (index + 1 < keys.Length && keys[index + 1].Second <= second)
            index++;
        return index;
    }

    // The harmonic mean of the slopes on both sides, and 0 at a turning point, keeps the curve from overshooting.
    private float SlopeAt(int index, bool isClosed)
    {
        var last = keys.Length - 1;
        var before = SlopeAfter(
            index > 0 ? index - 1
            : isClosed ? last - 1
            : 0
        );
        var after = SlopeAfter(
            index < last ? index
            : isClosed ? 0
            : last - 1
        );
        return before * after > 0 ? 2 * before * after / (before + after) : 0;
    }

    private float SlopeAfter(int index)
    {
        var length = keys[index + 1].Second - keys[index].Second;
        return length > 0 ? (keys[index + 1].Value - keys[index].Value) / length : 0;
    }
}
