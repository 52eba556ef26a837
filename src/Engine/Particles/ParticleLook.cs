namespace Torvel.Engine;

/// <summary>
/// What an emitter makes. Plain data that emitters can share; a variant is <c>look with { ... }</c>. Lengths are world
/// units, times seconds, angles degrees counter-clockwise from the right.
/// </summary>
/// <param name="Collection">The name of the sprite collection.</param>
/// <param name="Pictures">Each particle shows one of these, by chance, turning round its pivot.</param>
public sealed record ParticleLook(string Collection, params string[] Pictures)
{
    /// <summary>Particles a second while the emitter is emitting.</summary>
    public float Rate { get; init; }

    /// <summary>Particles for each <see cref="ParticleEmitter.Emit"/>.</summary>
    public int Burst { get; init; }

    /// <summary>No more than this many live at a time.</summary>
    public int MaxCount { get; init; } = 500;

    /// <summary>An emitter that comes on emitting looks as if it had run this long: for snow and clouds.</summary>
    public float Prewarm { get; init; }

    /// <summary>How long a particle lives.</summary>
    public Between Life { get; init; } = 1;

    /// <summary>The size of the rectangle round the node in which they are born; it turns and scales with the node.</summary>
    public Vector2 Area { get; init; }

    /// <summary>They are born in the ellipse inside <see cref="Area"/>.</summary>
    public bool RoundArea { get; init; }

    /// <summary>Where they fly; it turns and mirrors with the node.</summary>
    public float Direction { get; init; } = 90;

    /// <summary>They fly away from the middle of <see cref="Area"/>, whatever <see cref="Direction"/> says.</summary>
    public bool Outward { get; init; }

    /// <summary>The whole width of the fan round their direction; 360 is everywhere.</summary>
    public float Spread { get; init; }

    /// <summary>Units a second at birth.</summary>
    public Between Speed { get; init; }

    /// <summary>Units a second squared: (0, -10) falls, (0, 2) rises like smoke, an x is wind.</summary>
    public Vector2 Gravity { get; init; }

    /// <summary>Slows them: after 1 / drag seconds about a third of the speed is left.</summary>
    public float Drag { get; init; }

    /// <summary>How far they swing to each side, like snow or bubbles.</summary>
    public Between Sway { get; init; }

    /// <summary>Swings a second.</summary>
    public Between SwayRate { get; init; } = 1;

    /// <summary>The longer side of the untrimmed picture.</summary>
    public Between Size { get; init; } = 0.3f;

    /// <summary>Factors for the size, evenly spread over the life.</summary>
    public float[] SizeOverLife { get; init; } = [1];

    /// <summary>The picture's angle at birth.</summary>
    public Between Rotation { get; init; }

    /// <summary>Degrees a second.</summary>
    public Between Spin { get; init; }

    /// <summary>The picture's right side points where the particle flies; <see cref="Rotation"/> adds to that.</summary>
    public bool AlignToMotion { get; init; }

    /// <summary>With <see cref="AlignToMotion"/>: the share by which each unit a second lengthens it. For sparks and rain.</summary>
    public float Stretch { get; init; }

    /// <summary>Colours with alpha, evenly spread over the life. By default they fade out in the last third.</summary>
    public Color[] ColorOverLife { get; init; } = [Color.White, Color.White, Color.White, Color.Clear];

    /// <summary>Each particle is also tinted by one of these, by chance.</summary>
    public Color[] Tints { get; init; } = [Color.White];

    /// <summary>The emitter starts with <see cref="Material.Additive"/>.</summary>
    public bool Additive { get; init; }
}
