namespace Torvel.Engine;

/// <summary>A smooth line through points, measured so that equal shares are equal lengths in x and y.</summary>
internal sealed class Spline
{
    private const int SamplesPerSegment = 24;

    private readonly Vector3[] points;

    /// <summary>The length of the line up to each sample.</summary>
    private readonly float[] lengths;

    public Spline(Vector3[] points)
    {
        ArgumentOutOfRangeException.ThrowIfZero(points.Length);
        this.points = points;
        lengths = new float[(points.Length - 1) * SamplesPerSegment + 1];
        for (var i = 1; i < lengths.Length; i++)
            lengths[i] = lengths[i - 1] + (AtSample(i) - AtSample(i - 1)).AsVector2().Length();
    }

    public ReadOnlySpan<Vector3> Points => points;

    public Vector3 At(float share)
    {
        if (share <= 0)
            return points[0];
        if (share >= 1 || lengths[^1] == 0)
            return points[^1];

        var length = share * lengths[^1];
        var found = Array.BinarySearch(lengths, length);
        if (found >= 0)
            return AtSample(found);

        var before = Math.Max(~found - 1, 0);
        return AtSample(before + (length - lengths[before]) / (lengths[before + 1] - lengths[before]));
    }

    /// <summary>A Catmull-Rom curve: at each point it runs parallel to the line between that point's neighbours.</summary>
    private Vector3 AtSample(float sample)
    {
        var segment = Math.Min((int)(sample / SamplesPerSegment), points.Length - 2);
        var t = sample / SamplesPerSegment - segment;
        var way = points[segment + 1] - points[segment];
        var leaving = segment > 0 ? (points[segment + 1] - points[segment - 1]) / 2 : way;
        var arriving = segment + 2 < points.Length ? (points[segment + 2] - points[segment]) / 2 : way;
        return points[segment]
            + t * (leaving + t * (3 * way - 2 * leaving - arriving + t * (leaving + arriving - 2 * way)));
    }
}
