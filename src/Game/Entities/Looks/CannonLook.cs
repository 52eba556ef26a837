namespace Torvel;

/// <summary>The cannon that rolls behind the hero, the origin on the ground below it.</summary>
public sealed class CannonLook
{
    public const string Go = "Go";

    private const float TurnSeconds = .6f;

    private static readonly Joint Carriage = new("Carriage", -10, -21);
    private static readonly Joint Wheel = new("Wheel", -10, -21);

    private static readonly Clip[] Clips = Choreography.Clips(
        new Choreography(Go, TurnSeconds, loop: true)
            .Turn(Wheel, (0, 0), (TurnSeconds, -360))
            .Swing(Carriage, 4, times: 2)
            .Bob(Carriage, .015f, lead: .2f, about: .015f, times: 2)
    );

    public CannonLook(Node parent)
    {
        var figure = parent.AddChild("Figure");
        figure.AddShadow(width: .9f);
        var puppet = new Puppet(figure);
        Body = puppet.Add(Carriage, parent.FieldSprite("cannon_body"));
        puppet.Add(Wheel, parent.FieldSprite("cannon_wheel"));
        Animator = puppet.Animate(Clips);
    }

    /// <summary>Plays <see cref="Go"/>. Its node holds all that is seen of the cannon.</summary>
    public Animator Animator { get; }

    public Sprite Body { get; }
}
