namespace Torvel;

/// <summary>One of the two horses of the cave: its body, cargo and boxes. <see cref="TreasureHorse"/> drives it.</summary>
internal sealed class CaveHorse
{
    private const float GroundY = -0.55f;
    private const float HopY = -0.05f;

    /// <summary>A faster gallop has too few frames to a stride, and the legs flicker or seem to stand.</summary>
    private const float FastestGait = 6;

    /// <summary>A little wider than the horse, which is a small and moving target.</summary>
    private static readonly Vector2 TouchSize = new(2.2f, 1.4f);

    private readonly TreasureHorseLook look;

    public CaveHorse(Node node, bool mirror)
    {
        Node = node;
        look = new TreasureHorseLook(node, mirror);
        TapArea = node.Add(new TouchBox { Size = TouchSize });
        TurboButton = node.Add(new TouchItem());

        var solid = node.AddChild("Collider");
        solid.Layer = Constants.Layers.HORSE;
        solid.Tag = Constants.Tags.TREASURE_HORSE;
        Collider = solid.Add(new HitBox { Size = TreasureHorseLook.ColliderSize });

        SpeedUpParticles = look
            .ReflectionContainer.AddChild("SpeedUpParticles", -0.45f, 0.2f, 0.01f)
            .Add(new ParticleEmitter(HeroParticles.SpeedUp));
    }

    /// <summary>The node that travels.</summary>
    public Node Node { get; }

    /// <summary>The node that hops and bounces.</summary>
    public Node Body => look.AnimatorContainer;

    public TouchBox TapArea { get; }
    public TouchItem TurboButton { get; }
    public HitBox Collider { get; }
    public ParticleEmitter SpeedUpParticles { get; }

    /// <param name="pace">Times the base speed; 0 stands.</param>
    public void SetGait(float pace) => look.Animator.Speed = MathF.Min(pace, FastestGait);

    /// <summary>A horse runs right empty and comes back loaded.</summary>
    public void ShowLeg(bool loaded, bool withDiamond)
    {
        look.ReflectionContainer.Scale = new Vector2(loaded ? -1 : 1, 1);
        look.Treasure.Node.Active = loaded;
        look.Diamond.Node.Active = loaded && withDiamond;
    }

    public Tween Hop() =>
        Tweens
            .Sequence(Body)
            .Append(Tweens.MoveLocal(Body, HopY * Vector3.UnitY, 0.03f, Axes.Y))
            .Append(Tweens.MoveLocal(Body, GroundY * Vector3.UnitY, 0.3f, Axes.Y).Eased(Ease.InQuad));

    public Tween Squash() =>
        Tweens.Punch(Body, Motion.Scale, -0.3f * Vector3.UnitY, 1.2f, vibrato: 6, elasticity: 0.1f);

    /// <summary>Ends a hop or a squash and stands the horse at a world x.</summary>
    public void StandAt(float x)
    {
        Tweens.Kill(Body);
        Body.LocalY = GroundY;
        Body.Scale = Vector2.One;
        Node.X = x;
    }
}
