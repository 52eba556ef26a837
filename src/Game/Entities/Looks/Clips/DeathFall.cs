namespace Torvel;

/// <summary>One way of leaving the road: a stunt, and then a drop out of the screen.</summary>
/// <param name="StuntSeconds">How long the stunt takes.</param>
/// <param name="Stunt">The pose at a share of the stunt, and on beyond 1 during the drop. It starts at rest.</param>
internal sealed record DeathFall(float StuntSeconds, Func<float, FallPose> Stunt)
{
    private const float DropSeconds = .6f;
    private const float KeysPerSecond = 60;

    /// <summary>The distance from the road to the lower edge of the screen, and a margin.</summary>
    private const float Depth = 14;

    /// <param name="name">The clip's name.</param>
    /// <param name="height">The body's height.</param>
    /// <param name="vigour">The share of the stunt's leaps and stretches that a body of this weight makes.</param>
    public Clip ToClip(string name, float height, float vigour)
    {
        var seconds = StuntSeconds + DropSeconds;
        var steps = (int)MathF.Round(seconds * KeysPerSecond);
        var poses = Enumerable
            .Range(0, steps + 1)
            .Select(step => seconds * step / steps)
            .Select(second => (Second: second, Pose: FeetAt(second, height, vigour)))
            .ToList();
        (float, float)[] Keys(Func<FallPose, float> value) => [.. poses.Select(key => (key.Second, value(key.Pose)))];
        return new Clip(name, seconds, loop: false)
            .Track("", ClipValue.X, Keys(pose => pose.X))
            .Track("", ClipValue.Y, Keys(pose => pose.Y))
            .Track("", ClipValue.Rotation, Keys(pose => pose.Turn))
            .Track("", ClipValue.ScaleX, Keys(pose => pose.Width))
            .Track("", ClipValue.ScaleY, Keys(pose => pose.Height));
    }

    // The node's origin is between the feet, but a tumbling body turns about its middle.
    private FallPose FeetAt(float second, float height, float vigour)
    {
        var pose = Stunt(second / StuntSeconds);
        var (width, tall) = (Tamed(pose.Width, vigour), Tamed(pose.Height, vigour));
        var dropped = MathF.Max(second - StuntSeconds, 0) / DropSeconds;
        var drop = dropped * dropped * (Depth + 2 * height + MathF.Max(Stunt(1 + DropSeconds / StuntSeconds).Y, 0));
        var middle = pose.OnFeet ? 0 : tall * height / 2;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(pose.Turn));
        return new(pose.X * vigour + middle * sin, pose.Y * vigour + middle * (1 - cos) - drop, pose.Turn, width, tall);
    }

    private static float Tamed(float scale, float vigour) => scale > 1 ? 1 + (scale - 1) * vigour * vigour : scale;
}
