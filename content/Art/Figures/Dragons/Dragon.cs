namespace Torvel.Art;

/// <summary>
/// A hovering helper looking right, in parts that all have their origin in its middle. Each part can be exchanged;
/// what is not is drawn as on a plain dragon.
/// </summary>
internal sealed record Dragon(Tone Skin, Tone Belly, Tone Web, Tone Trim)
{
    public Func<Dragon, Pic> Tail { get; init; } = DragonTails.Spade;

    public Func<Dragon, Pic> Body { get; init; } = DragonBodies.Plain;

    /// <summary>Draws the near wing; the far one is the same in darker tones.</summary>
    public Func<Dragon, Pic> Wing { get; init; } = DragonWings.Webbed;

    public Func<Dragon, Pic> Head { get; init; } = DragonHeads.Horned;

    /// <summary>The parts by name, from far to near.</summary>
    public IEnumerable<(string Name, Func<Pic> Draw)> Parts() =>
        [
            ("far_wing", FarWing),
            ("tail", () => Tail(this)),
            ("body", () => Body(this)),
            ("wing", () => Wing(this)),
            ("head", () => Head(this)),
        ];

    /// <summary>The dragon at rest as one picture.</summary>
    public Pic Whole() => Parts().Aggregate(new Pic(), (whole, part) => whole.Put(part.Draw()));

    private Pic FarWing() =>
        new Pic().Put(Wing(this with { Skin = Skin.Far, Web = Web.Far, Trim = Trim.Far }), 10, -2, 22);
}
