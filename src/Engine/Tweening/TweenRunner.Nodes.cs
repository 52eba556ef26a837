namespace Torvel.Engine;

// The kinds of tween that move, turn and scale nodes.
public sealed partial class TweenRunner
{
    /// <summary>Moves a node to a world position, on the chosen axes only.</summary>
    public Tween Move(Node node, Vector3 to, float seconds, Axes axes = Axes.All) =>
        OnAxes(node, to, seconds, axes, static node => node.Position, static (node, value) => node.Position = value);

    /// <summary>Moves a node to a local position, on the chosen axes only.</summary>
    public Tween MoveLocal(Node node, Vector3 to, float seconds, Axes axes = Axes.All) =>
        OnAxes(
            node,
            to,
            seconds,
            axes,
            static node => node.LocalPosition,
            static (node, value) => node.LocalPosition = value
        );

    /// <summary>Adds its share of a local way each frame, so that it blends with other moves.</summary>
    public Tween MoveBy(Node node, Vector3 by, float seconds)
    {
        var added = 0f;
        return Drive(
            node,
            seconds,
            () => added = 0,
            share =>
            {
                node.LocalPosition += by * (share - added);
                added = share;
            }
        );
    }

    /// <summary>Changes a node's scale, on the chosen axes only.</summary>
    public Tween Scale(Node node, Vector2 to, float seconds, Axes axes = Axes.All) =>
        OnAxes(
            node,
            new Vector3(to, 0),
            seconds,
            axes,
            static node => new Vector3(node.Scale, 0),
            static (node, value) => node.Scale = value.AsVector2()
        );

    /// <summary>Changes a node's local rotation.</summary>
    public Tween Rotate(Node node, float degrees, float seconds, Turn turn = Turn.Shortest)
    {
        float from = 0,
            to = 0;
        return Drive(node, seconds, Begin, share => node.LocalRotation = Between(from, to, share));

        void Begin()
        {
            from = node.LocalRotation;
            to = from + (turn == Turn.Add ? degrees : Angles.Between(from, degrees));
        }
    }

    /// <summary>Moves a node along a smooth curve from its place through the points, without turning it.</summary>
    public Tween Path(Node node, IReadOnlyList<Vector3> points, float seconds, bool local = false)
    {
        Vector3[] through = [default, .. points];
        Spline? spline = null;
        return Drive(node, seconds, Begin, Show);

        void Begin()
        {
            through[0] = local ? node.LocalPosition : node.Position;

            // A path that names the node's own place first would start with a little loop.
            spline = new Spline(through.Length > 1 && through[0] == through[1] ? through[1..] : through);
        }

        void Show(float share)
        {
            if (local)
                node.LocalPosition = spline!.At(share);
            else
                node.Position = spline!.At(share);
        }
    }

    /// <summary>Shakes a node to and fro and ends at the start value.</summary>
    /// <param name="node">The node to shake.</param>
    /// <param name="motion">Which of its local values shakes.</param>
    /// <param name="strength">The farthest it gets on each axis.</param>
    /// <param name="seconds">The length of the whole shake.</param>
    /// <param name="vibrato">The number of swings.</param>
    /// <param name="randomness">Degrees by which a swing may miss the direction opposite to the last.</param>
    /// <param name="fadeOut">Whether the swings get smaller towards the end.</param>
    public Tween Shake(
        Node node,
        Motion motion,
        Vector3 strength,
        float seconds,
        int vibrato,
        float randomness,
        bool fadeOut
    )
    {
        var swings = new Vector3[Math.Max(vibrato, 1)];
        var angle = engine.Chance.Range(0f, 360f);
        for (var i = 0; i < swings.Length; i++)
        {
            angle += 180 + engine.Chance.Range(-randomness, randomness);
            var direction = new Vector3(Angles.Rotate(Vector2.UnitX, angle), i % 2 == 0 ? 1 : -1);
            swings[i] = direction * strength * (fadeOut ? Fading(i, swings.Length) : 1);
        }
        return Swing(node, motion, strength, seconds, swings);
    }

    /// <summary>Knocks a node away and lets it swing back to the start value.</summary>
    /// <param name="node">The node to knock.</param>
    /// <param name="motion">Which of its local values swings.</param>
    /// <param name="by">The first and largest swing.</param>
    /// <param name="seconds">The length of the whole punch.</param>
    /// <param name="vibrato">The number of swings.</param>
    /// <param name="elasticity">How far it swings to the other side: 0 not at all, 1 as far.</param>
    public Tween Punch(Node node, Motion motion, Vector3 by, float seconds, int vibrato, float elasticity)
    {
        var swings = new Vector3[Math.Max(vibrato, 1)];
        for (var i = 0; i < swings.Length; i++)
            swings[i] = by * Fading(i, swings.Length) * (i % 2 == 0 ? 1 : -Math.Clamp(elasticity, 0, 1));
        return Swing(node, motion, by, seconds, swings);
    }

    private static float Fading(int swing, int swings) => 1 - (float)swing / swings;

    private static Vector3 Mix(Axes axes, Vector3 chosen, Vector3 others) =>
        new(
            (axes & Axes.X) != 0 ? chosen.X : others.X,
            (axes & Axes.Y) != 0 ? chosen.Y : others.Y,
            (axes & Axes.Z) != 0 ? chosen.Z : others.Z
        );

    private static Vector3 Read(Node node, Motion motion) =>
        motion switch
        {
            Motion.Position => node.LocalPosition,
            Motion.Rotation => new Vector3(0, 0, node.LocalRotation),
            _ => new Vector3(node.Scale, 0),
        };

    private static void Write(Node node, Motion motion, Vector3 value)
    {
        if (motion == Motion.Position)
            node.LocalPosition = value;
        else if (motion == Motion.Rotation)
            node.LocalRotation = value.Z;
        else
            node.Scale = value.AsVector2();
    }

    private Tween OnAxes(
        Node node,
        Vector3 to,
        float seconds,
        Axes axes,
        Func<Node, Vector3> get,
        Action<Node, Vector3> set
    )
    {
        var from = Vector3.Zero;
        return Drive(
            node,
            seconds,
            () => from = get(node),
            share => set(node, Mix(axes, Between(from, to, share), get(node)))
        );
    }

    /// <summary>Leads a value from its start through the offsets and back, on the axes on which it has a reach.</summary>
    private Tween Swing(Node node, Motion motion, Vector3 reach, float seconds, Vector3[] offsets)
    {
        Vector3[] stops = [Vector3.Zero, .. offsets, Vector3.Zero];
        var axes = (reach.X != 0 ? Axes.X : 0) | (reach.Y != 0 ? Axes.Y : 0) | (reach.Z != 0 ? Axes.Z : 0);
        var rest = Vector3.Zero;
        return Drive(node, seconds, () => rest = Read(node, motion), Show).Eased(Ease.Linear);

        void Show(float share)
        {
            var place = Math.Clamp(share, 0, 1) * (stops.Length - 1);
            var stop = Math.Min((int)place, stops.Length - 2);
            var offset = Between(stops[stop], stops[stop + 1], Easing.At(Ease.InOutSine, place - stop));
            Write(node, motion, Mix(axes, rest + offset, Read(node, motion)));
        }
    }
}
