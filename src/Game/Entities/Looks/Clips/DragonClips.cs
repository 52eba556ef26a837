namespace Torvel;

/// <summary>The joints and the flight of every dragon.</summary>
internal static class DragonClips
{
    public const string Fly = "Fly";

    private static readonly Joint Body = new("Body", 0, 20);
    private static readonly Joint FarWing = new("FarWing", -8, 14, Body);
    private static readonly Joint Tail = new("Tail", -8, 44, Body);
    private static readonly Joint Wing = new("Wing", -12, 22, Body);
    private static readonly Joint Head = new("Head", 4, 8, Body);

    /// <summary>
    /// Builds a flying dragon on a node, and returns its animator.
    /// </summary>
    /// <param name="figure">The node at the dragon's middle.</param>
    /// <param name="name">What the names of its pictures begin with.</param>
    /// <param name="size">The size they were drawn at.</param>
    /// <param name="flight">How it flies.</param>
    public static Animator AddDragon(this Node figure, string name, float size, Flight flight)
    {
        var puppet = new Puppet(figure, size);
        puppet.Add(FarWing, figure.FieldSprite($"{name}_far_wing"));
        puppet.Add(Tail, figure.FieldSprite($"{name}_tail"));
        puppet.Add(Body, figure.FieldSprite($"{name}_body"));
        puppet.Add(Wing, figure.FieldSprite($"{name}_wing"));
        puppet.Add(Head, figure.FieldSprite($"{name}_head"));
        return puppet.Animate(Choreography.Clips(Flying(flight)));
    }

    // The body rises on the downstroke; head and tail follow a little late.
    private static Choreography Flying(Flight flight) =>
        new Choreography(Fly, flight.Seconds, loop: true)
            .Bob(Body, flight.Rise, lead: -.1f)
            .Swing(Body, 3, lead: .15f)
            .Swing(Wing, flight.Stroke, about: 10, times: flight.Beats)
            .Swing(FarWing, flight.Stroke * .8f, lead: -.1f, about: -2, times: flight.Beats)
            .Swing(Head, 4, lead: -.3f)
            .Swing(Tail, 11, lead: -.2f);
}
