namespace Torvel;

/// <summary>
/// Keeps a decoration alive with small random motions about its parent's origin. Its owner switches it with
/// <see cref="Component.Enabled"/>; switching off undoes what the motions have changed.
/// </summary>
public sealed class RandomlyMovingRotatingObject : Component
{
    private readonly List<Routine> routines = [];

    /// <summary>How far it drifts on each axis; 0 for no drift.</summary>
    public float MoveMaxOffset { get; init; }

    /// <summary>A full turn now and then.</summary>
    public bool Rotate { get; init; }

    /// <summary>A double pulse every two seconds or so.</summary>
    public bool Scale { get; init; }

    /// <summary>An endless spin.</summary>
    public bool ConstantRotate { get; init; }

    /// <summary>A sideways shake every four seconds or so.</summary>
    public bool Wiggle { get; init; }

    /// <summary>A node that shakes up and down just after each wiggle.</summary>
    public Node? WiggleYNode { get; init; }

    private bool Move => MoveMaxOffset > 0;

    private Vector2 Place
    {
        get => Node.LocalPosition.AsVector2();
        set => Node.LocalPosition = new Vector3(value, Node.LocalZ);
    }

    protected override void OnEnabled()
    {
        if (Move)
            routines.Add(StartRoutine(MoveCoroutine()));
        if (Rotate)
            routines.Add(StartRoutine(RotateCoroutine()));
        if (Scale)
            routines.Add(StartRoutine(ScaleCoroutine()));
        if (Wiggle)
            routines.Add(StartRoutine(WiggleCoroutine()));
        if (!ConstantRotate)
            return;

        Node.LocalRotation = 0;
        Tweens.Rotate(Node, -360, 2, Turn.Add).Eased(Ease.InOutCubic).Loop(Tween.Endless, Loops.Restart).Named(this);
    }

    protected override void OnDisabled()
    {
        routines.ForEach(routine => routine.Stop());
        routines.Clear();

        // A shake that is completed leaves its node where it found it.
        Tweens.Complete(this);
        if (Move)
            Place = new Vector2(AnyOffset(), AnyOffset());
        if (Rotate)
            Node.LocalRotation = 0;
        if (Scale)
            Node.Scale = Vector2.One;
        if (Wiggle)
            Place = Vector2.Zero;
    }

    private static float EitherWay(float size) => Chance.Value() <= .5f ? -size : size;

    private float AnyOffset() => Chance.Range(-MoveMaxOffset, MoveMaxOffset);

    private IEnumerator<Wait> MoveCoroutine()
    {
        Place = new Vector2(AnyOffset(), AnyOffset());
        while (true)
        {
            var target = new Vector2(
                MathF.Cos(Chance.Radians()) * AnyOffset(),
                -MathF.Sin(Chance.Radians()) * AnyOffset()
            );
            while (Vector2.Distance(Place, target) > .1f)
            {
                Place = Vector2.Lerp(Place, target, Time.Delta * .66f);
                yield return Wait.Frame;
            }
            yield return Wait.Frame;
        }
    }

    private IEnumerator<Wait> RotateCoroutine()
    {
        Node.LocalRotation = 0;
        while (true)
        {
            var goal = EitherWay(360);
            for (var angle = 0f; MathF.Abs(goal - angle) > 3; )
            {
                Node.LocalRotation = angle = float.Lerp(angle, goal, Time.Delta * 3);
                yield return Wait.Frame;
            }
            Node.LocalRotation = 0;
            yield return Wait.Seconds(Chance.Range(1f, 3f));
        }
    }

    private IEnumerator<Wait> ScaleCoroutine()
    {
        Node.Scale = Vector2.One;
        while (true)
        {
            yield return Wait.Seconds(Chance.Range(1.5f, 2.5f));
            yield return Tweens.Scale(Node, new Vector2(1.1f), .1f).Loop(4, Loops.Back).Named(this);
        }
    }

    private IEnumerator<Wait> WiggleCoroutine()
    {
        Node.Scale = Vector2.One;
        while (true)
        {
            yield return Wait.Seconds(Chance.Range(3f, 5f));
            Punch(Node, Vector3.UnitX * EitherWay(.2f), Ease.OutQuad);
            if (WiggleYNode is null)
                continue;

            yield return Wait.Seconds(Chance.Range(.01f, .05f));
            Punch(WiggleYNode, Vector3.UnitY * EitherWay(.1f), Ease.InQuad);
        }
    }

    private void Punch(Node node, Vector3 by, Ease ease) =>
        Tweens.Punch(node, Motion.Position, by, .5f, vibrato: 10, elasticity: 1).Eased(ease).Named(this);
}
