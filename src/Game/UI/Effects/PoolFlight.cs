namespace Torvel;

/// <summary>A picture that is borrowed from the effect pool, flies to its counter and is given back.</summary>
/// <param name="Picture">What flies.</param>
/// <param name="From">A world point. Its z is the depth of the whole flight.</param>
public sealed record PoolFlight(string Picture, Vector3 From)
{
    /// <summary>The flight moves and hides with this node; without one it is on its own.</summary>
    public Node? Parent { get; init; }

    /// <summary>An amount that flies at the picture's right.</summary>
    public string? Text { get; init; }

    /// <summary>A picture that flies behind the first.</summary>
    public string? Underlay { get; init; }

    public Color TextColor { get; init; } = Color.White;
    public float Scale { get; init; } = 1;
    public bool HasTrail { get; init; } = true;
    public bool Unscaled { get; init; }
    public bool Shrinks { get; init; }
    public float Speed { get; init; } = 1;

    /// <summary>The point to fly to for an icon at this one: near enough to pass in front of its bar.</summary>
    public static Vector3 InFrontOf(Vector3 icon) => icon - 5 * Vector3.UnitZ;

    /// <summary>Flies to a world point. Completing the sequence lands it at once; never kill it.</summary>
    public Sequence To(Vector3 target, Action? landed = null)
    {
        var (carrier, land) = TakeOff(landed);
        var arc = Root.Pool.GetArcSequence(carrier, target, Unscaled, Shrinks, Speed);
        arc.Completed(land);
        return arc;
    }

    /// <summary>Flies as a tween of the caller's own moves its node. Complete that tween if need be; never kill it.</summary>
    public void Along(Func<Node, Tween> move, Action? landed = null)
    {
        var (carrier, land) = TakeOff(landed);
        move(carrier.Node).Completed(land);
    }

    /// <summary>
    /// Falls to a world y at a mean speed, and flies on from there to a world point. Both legs carry the name.
    /// </summary>
    public void Bounce(float floorY, float fallSpeed, Vector3 target, string name, Action? landed = null)
    {
        var (carrier, land) = TakeOff(landed);
        Tweens
            .Value(carrier, () => carrier.Node.Y, y => carrier.Node.Y = y, floorY, (From.Y - floorY) / fallSpeed)
            .Eased(Ease.InQuad)
            .Named(name)
            .Completed(() => Root.Pool.GetArcSequence(carrier, target).Named(name).Completed(land));
    }

    /// <summary>Flies to a node that may move. It lands at once when its owner goes off.</summary>
    public Routine Follow(Node target, Component owner, Action? landed = null)
    {
        var (carrier, land) = TakeOff(landed);
        return Run(Root.Pool.GetFollowArcRoutine(carrier, target, owner, Unscaled, Shrinks, Speed), land);
    }

    /// <summary>Is thrown as high as a world y and falls near a world point.</summary>
    public Routine Throw(float peakY, Vector3 target, Action? landed = null)
    {
        var (carrier, land) = TakeOff(landed);
        return Run(Root.Pool.GetThrowRoutine(carrier, peakY * Vector3.UnitY, target, Unscaled), land);
    }

    // The pool runs it: a routine of the screen would end with the screen, and never land.
    private static Routine Run(IEnumerator<Wait> path, Action land) => Root.Pool.RunFlight(Then(path, land));

    private static IEnumerator<Wait> Then(IEnumerator<Wait> path, Action land)
    {
        while (path.MoveNext())
            yield return path.Current;
        land();
    }

    private (Component Carrier, Action Land) TakeOff(Action? landed)
    {
        var pool = Root.Pool;
        var trail = HasTrail ? pool.GetNextDynamicParticles(DynamicPool.ParticlesTypes.Currency) : null;
        var sprite = pool.GetNextDynamicSprite(Picture, trail?.Node ?? pool.Node, -0.1f * Vector3.UnitZ);
        sprite.Scale = new Vector2(Scale);
        var amount = Text == null ? null : AddAmount(sprite);
        var underlay =
            Underlay == null ? null : pool.GetNextDynamicSprite(Underlay, sprite.Node, 0.05f * Vector3.UnitZ);
        underlay?.Scale = sprite.Scale;

        var carrier = trail ?? (Component)sprite;
        carrier.Node.SetParent(Parent ?? pool.Node, keepWorld: false);
        carrier.Node.Position = From;
        return (carrier, Land);

        void Land()
        {
            if (amount != null)
                pool.FinishUsingText(amount);
            if (underlay != null)
                pool.FinishUsingSprite(underlay);
            pool.FinishUsingSprite(sprite);
            if (trail != null)
                pool.FinishUsingParticles(trail);
            landed?.Invoke();
        }
    }

    private CustomTextMesh AddAmount(Sprite sprite)
    {
        var amount = Root.Pool.GetNextDynamicText();
        DynamicPool.Hang(amount, sprite.Node, new Vector3(sprite.Bounds.Right, -TEXT_Y_OFFSET, 0));
        var mesh = amount.TextMeshComponent;
        (mesh.Text, mesh.Color, mesh.Anchor) = (Text, TextColor, Anchor.MiddleLeft);
        return amount;
    }
}
