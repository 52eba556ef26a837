namespace Torvel;

/// <summary>The spikes that shoot out of the road and sink again, the origin on the ground.</summary>
public sealed class SkullSpikesLook
{
    public const string Strike = "pick1Anim";

    private const float Seconds = .5f;

    private static readonly Joint Spikes = new("Spikes", 0, 0);

    private static readonly Clip[] Clips = Choreography.Clips(
        new Choreography(Strike, Seconds)
            .Drive(Spikes, ClipValue.ScaleY, (0, .1f), (.03f, 1.3f), (.1f, .92f), (.16f, 1), (.34f, 1), (Seconds, 0))
            .Drive(Spikes, ClipValue.ScaleX, (0, 1.2f), (.03f, .8f), (.1f, 1.1f), (.16f, 1), (Seconds, .8f))
    );

    public SkullSpikesLook(Node parent)
    {
        var puppet = new Puppet(parent.AddChild("Figure"));
        puppet.Add(Spikes, parent.FieldSprite("skullSpikes"));
        Animator = puppet.Animate(Clips);
    }

    /// <summary>Plays <see cref="Strike"/>.</summary>
    public Animator Animator { get; }
}
