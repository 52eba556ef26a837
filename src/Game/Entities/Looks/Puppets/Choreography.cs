namespace Torvel;

/// <summary>
/// A clip of a <see cref="Puppet"/> in the making. Turns are degrees counter-clockwise and moves are world units, both
/// counted from the joint's rest.
/// </summary>
internal sealed class Choreography(string name, float seconds, bool loop = false)
{
    private const int KeysPerWave = 12;

    private readonly Dictionary<(Joint Joint, ClipValue Value), (float Second, float Value)[]> tracks = [];

    /// <summary>
    /// The clips of one animator. Each holds at rest what only the others move, so that none of them can be cut short
    /// and leave a limb behind. What any of them fades is unseen at rest.
    /// </summary>
    public static Clip[] Clips(params Choreography[] all)
    {
        var driven = all.SelectMany(each => each.tracks.Keys).Distinct().ToList();
        return [.. all.Select(each => each.ToClip(driven))];
    }

    public Choreography Turn(Joint joint, params (float Second, float Degrees)[] keys) =>
        Drive(joint, ClipValue.Rotation, keys);

    public Choreography Shift(Joint joint, params (float Second, float Right)[] keys) =>
        Drive(joint, ClipValue.X, keys);

    public Choreography Lift(Joint joint, params (float Second, float Up)[] keys) => Drive(joint, ClipValue.Y, keys);

    public Choreography Grow(Joint joint, params (float Second, float Scale)[] keys) =>
        Drive(joint, ClipValue.ScaleX, keys).Drive(joint, ClipValue.ScaleY, keys);

    public Choreography Fade(Joint joint, params (float Second, float Alpha)[] keys) =>
        Drive(joint, ClipValue.Alpha, keys);

    /// <summary>Turns to and fro once in the clip; <paramref name="lead"/> is a share of that swing.</summary>
    public Choreography Swing(Joint joint, float degrees, float lead = 0, float about = 0, int times = 1) =>
        Wave(joint, ClipValue.Rotation, degrees, lead, about, times);

    /// <summary>Rises and sinks like <see cref="Swing"/>.</summary>
    public Choreography Bob(Joint joint, float height, float lead = 0, float about = 0, int times = 1) =>
        Wave(joint, ClipValue.Y, height, lead, about, times);

    public Choreography Wave(Joint joint, ClipValue value, float reach, float lead, float about, int times = 1)
    {
        var keys = new (float, float)[times * KeysPerWave + 1];
        for (var i = 0; i < keys.Length; i++)
        {
            var share = (float)(i % KeysPerWave) / KeysPerWave + lead;
            keys[i] = (seconds * i / (keys.Length - 1), about + reach * MathF.Sin(share * MathF.Tau));
        }

        return Drive(joint, value, keys);
    }

    public Choreography Drive(Joint joint, ClipValue value, params (float Second, float Value)[] keys)
    {
        tracks.Add((joint, value), keys);
        return this;
    }

    private static float Origin(Joint joint, ClipValue value) =>
        value switch
        {
            ClipValue.X => joint.Rest.X,
            ClipValue.Y => joint.Rest.Y,
            ClipValue.Rotation => joint.RestTurn,
            _ => 0,
        };

    private Clip ToClip(IEnumerable<(Joint, ClipValue)> driven)
    {
        var clip = new Clip(name, seconds, loop);
        foreach (var (joint, value) in driven)
        {
            var rest = value is ClipValue.ScaleX or ClipValue.ScaleY ? 1 : 0;
            var keys = tracks.GetValueOrDefault((joint, value)) ?? [(0, rest)];
            var path = value == ClipValue.Alpha ? $"{joint.Path}/{Puppet.PictureNode}" : joint.Path;
            clip.Track(path, value, [.. keys.Select(key => (key.Second, Origin(joint, value) + key.Value))]);
        }

        return clip;
    }
}
