namespace Torvel.Engine;

/// <summary>One living particle: in the world, or in its node's space for a local emitter.</summary>
internal struct Particle
{
    public Vector2 Position;
    public Vector2 Velocity;

    /// <summary>Seconds since its birth.</summary>
    public float Age;

    /// <summary>The share of its life that is over.</summary>
    public float Progress;

    /// <summary>What a second adds to <see cref="Progress"/>.</summary>
    public float Pace;

    public float Size;

    /// <summary>Radians at birth.</summary>
    public float Rotation;

    /// <summary>Radians a second.</summary>
    public float Spin;

    public float Sway;

    /// <summary>Radians a second.</summary>
    public float SwayRate;

    public float SwayPhase;
    public int Picture;
    public int Tint;

    /// <summary>Where it shows, the sway included.</summary>
    public readonly Vector2 ShownPosition =>
        Sway == 0
            ? Position
            : Position with
            {
                X = Position.X + Sway * (MathF.Sin(SwayPhase + SwayRate * Age) - MathF.Sin(SwayPhase)),
            };

    /// <summary>A new particle of an emitter that <paramref name="placement"/> takes to the particles' space.</summary>
    public static Particle Born(ParticleLook look, in Matrix3x2 placement, ChanceSource chance)
    {
        var offset = look.Area * SpotInArea(look.RoundArea, chance);
        var direction = look.Outward ? MathF.Atan2(offset.Y, offset.X) : float.DegreesToRadians(look.Direction);
        direction += float.DegreesToRadians(look.Spread) * (chance.Value() - 0.5f);
        var heading = Vector2.TransformNormal(Towards(direction), placement);
        return new Particle
        {
            Position = Vector2.Transform(offset, placement),
            Velocity = heading == Vector2.Zero ? heading : Vector2.Normalize(heading) * look.Speed.Roll(chance),
            Pace = 1 / MathF.Max(look.Life.Roll(chance), GameTime.StepSeconds),
            Size = look.Size.Roll(chance),
            Rotation = float.DegreesToRadians(look.Rotation.Roll(chance)),
            Spin = float.DegreesToRadians(look.Spin.Roll(chance)),
            Sway = look.Sway.Roll(chance),
            SwayRate = MathF.Tau * look.SwayRate.Roll(chance),
            SwayPhase = MathF.Tau * chance.Value(),
            Picture = chance.Range(0, look.Pictures.Length),
            Tint = chance.Range(0, look.Tints.Length),
        };
    }

    /// <summary>A point of the square of side 1 round (0, 0), or of the circle in it; all are equally likely.</summary>
    private static Vector2 SpotInArea(bool isRound, ChanceSource chance) =>
        isRound
            ? Towards(MathF.Tau * chance.Value()) * (MathF.Sqrt(chance.Value()) / 2)
            : new Vector2(chance.Value() - 0.5f, chance.Value() - 0.5f);

    private static Vector2 Towards(float radians)
    {
        var (sin, cos) = MathF.SinCos(radians);
        return new Vector2(cos, sin);
    }
}
