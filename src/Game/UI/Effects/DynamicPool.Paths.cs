namespace Torvel;

// The three ways in which a borrowed thing travels. All move it in the world and keep its depth.
public sealed partial class DynamicPool
{
    /// <summary>The share of a flight after which the thing begins to shrink.</summary>
    private const float ShrinkStart = 0.7f;

    private const float Gravity = 20;
    private const float ThrowDegreesPerSecond = -90;

    /// <summary>A flight to a fixed point, on an arc that bulges to one side or the other by chance.</summary>
    public Sequence GetArcSequence(
        Component target,
        Vector3 targetPosition,
        bool useUnscaledTime = false,
        bool scaleDownNearDestination = false,
        float speedMultiplier = 1
    )
    {
        var node = target.Node;
        var seconds = FlightSeconds(node.Position, targetPosition, speedMultiplier);
        var (easeX, easeY) = IsRegularArc() ? (Ease.InQuad, Ease.InQuart) : (Ease.InQuart, Ease.InQuad);
        var arc = Tweens
            .Sequence()
            .Unscaled(useUnscaledTime)
            .Insert(0, Tweens.Move(node, targetPosition, seconds, Axes.X).Eased(easeX))
            .Insert(0, Tweens.Move(node, targetPosition, seconds, Axes.Y).Eased(easeY));
        if (scaleDownNearDestination)
            arc.Insert(
                ShrinkStart * seconds,
                Tweens.Scale(node, new Vector2(0.1f), (1 - ShrinkStart) * seconds).Eased(Ease.InQuad)
            );
        return arc;
    }

    /// <summary>A flight to a moving node. It always ends there; early, if the parent component goes off.</summary>
    public IEnumerator<Wait> GetFollowArcRoutine(
        Component target,
        Node targetTransform,
        Component parentComponent,
        bool useUnscaledTime = false,
        bool scaleDownNearDestination = false,
        float speedMultiplier = 1
    )
    {
        var node = target.Node;
        var start = node.Position;
        var seconds = FlightSeconds(start, targetTransform.Position, speedMultiplier);
        var regularArc = IsRegularArc();
        var elapsed = 0f;
        while (seconds > 0 && elapsed + Delta(useUnscaledTime) <= seconds && parentComponent.IsOn)
        {
            var share = elapsed / seconds;
            var (quad, quart) = (share * share, MathF.Pow(share, 4));
            var way = regularArc ? new Vector3(quad, quart, 0) : new Vector3(quart, quad, 0);
            node.Position = (start + (targetTransform.Position - start) * way) with { Z = node.Z };
            if (scaleDownNearDestination)
                node.Scale = new Vector2(Math.Clamp(1 - (share - ShrinkStart) / (1 - ShrinkStart), 0.25f, 1));
            elapsed += Delta(useUnscaledTime);
            yield return Wait.Frame;
        }
        node.Position = targetTransform.Position with { Z = node.Z };
    }

    /// <summary>
    /// A throw under gravity, as high as the middle point. It ends near the target, not exactly on it.
    /// </summary>
    public IEnumerator<Wait> GetThrowRoutine(
        Component target,
        Vector3 midPosition,
        Vector3 targetPosition,
        bool useUnscaledTime = false
    )
    {
        var node = target.Node;
        var position = node.Position;
        var rise = MathF.Abs(midPosition.Y - position.Y);
        var fall = rise - MathF.Abs(targetPosition.Y - position.Y);
        var speedY = MathF.Sqrt(2 * Gravity * rise);
        var timeLeft = speedY / Gravity + MathF.Sqrt(2 * fall / Gravity);
        var speedX = (targetPosition.X - position.X) / timeLeft;
        while (timeLeft > 0)
        {
            var delta = Delta(useUnscaledTime);
            speedY -= Gravity * delta;
            position += new Vector3(speedX, speedY, 0) * delta;
            node.Position = position with { Z = node.Z };
            node.LocalRotation += ThrowDegreesPerSecond * delta;
            timeLeft -= delta;
            yield return Wait.Frame;
        }
    }

    private static float FlightSeconds(Vector3 from, Vector3 to, float speedMultiplier) =>
        Vector2.Distance(from.AsVector2(), to.AsVector2()) / DYNAMIC_UI_COLLECT_SPEED / speedMultiplier;

    private static bool IsRegularArc() => Chance.Value() >= 0.5f;

    private static float Delta(bool unscaled) => unscaled ? Time.RealDelta : Time.Delta;
}
