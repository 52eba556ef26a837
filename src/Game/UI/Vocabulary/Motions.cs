namespace Torvel;

/// <summary>
/// The movements that recur on every screen. All run on real time; <c>.Unscaled(false)</c> ties one to game time. Those
/// that scale take 1 as the node's size at rest.
/// </summary>
public static class Motions
{
    /// <summary>Swells and shrinks for ever; one leg takes the given time.</summary>
    public static Tween Pulse(this Node node, float scale = 1.1f, float seconds = 0.5f)
    {
        node.Rest();
        return ScaleTo(node, scale, seconds).Eased(Ease.InOutSine).Loop(Tween.Endless, Loops.Back);
    }

    /// <summary>Swells once and comes back.</summary>
    public static Tween Pop(this Node node, float scale = 1.25f, float seconds = 0.2f)
    {
        node.Rest();
        return ScaleTo(node, scale, seconds / 2).Loop(2, Loops.Back);
    }

    /// <summary>Switches the node on and grows it from nothing, a little beyond its size and back.</summary>
    public static Tween Appear(this Node node, float seconds = 0.25f)
    {
        node.Active = true;
        node.Scale = Vector2.Zero;
        return ScaleTo(node, 1, seconds).Eased(Ease.OutBack);
    }

    /// <summary>Takes the place of whichever of these movements is scaling the node.</summary>
    public static Tween ScaleTo(this Node node, float scale, float seconds)
    {
        Tweens.Kill(ScaleKey(node));
        return Tweens.Scale(node, new Vector2(scale), seconds).Named(ScaleKey(node)).Unscaled();
    }

    /// <summary>Ends a pulse or a pop and gives the node its size at rest.</summary>
    public static void Rest(this Node node)
    {
        Tweens.Kill(ScaleKey(node));
        node.Scale = Vector2.One;
    }

    /// <summary>Floats up from where it stands and back, for ever.</summary>
    public static Tween Bob(this Node node, float height = 0.2f, float seconds = 0.6f) =>
        Tweens
            .MoveLocal(node, node.LocalPosition + height * Vector3.UnitY, seconds, Axes.Y)
            .Eased(Ease.InOutSine)
            .Loop(Tween.Endless, Loops.Back)
            .Unscaled();

    /// <summary>Rocks to both sides and comes to rest: a refusal, or a call for attention.</summary>
    public static Tween Shake(this Node node, float degrees = 10, float seconds = 0.4f)
    {
        var key = (node, nameof(Shake));
        Tweens.Complete(key);
        return Tweens
            .Punch(node, Motion.Rotation, degrees * Vector3.UnitZ, seconds, vibrato: 6, elasticity: 1)
            .Named(key)
            .Unscaled();
    }

    /// <summary>Turns a finger that points up by an angle, and lets it draw back and poke for ever, on game time.</summary>
    /// <remarks>A mirrored one moves the other way: from its place into the target, and back.</remarks>
    public static Tween Point(this Node finger, float degrees, bool mirrored = false)
    {
        finger.LocalRotation = degrees;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        var way = (mirrored ? -0.25f : 0.25f) * new Vector3(sin, -cos, 0);
        return Tweens
            .MoveLocal(finger, finger.LocalPosition + way, 0.5f, Axes.X | Axes.Y)
            .Eased(Ease.InOutQuad)
            .Loop(Tween.Endless, Loops.Back);
    }

    /// <summary>A ring spreads and fades, again and again, until the tweens named after the sprite are killed.</summary>
    public static void Ripple(this Sprite ring, bool unscaled)
    {
        const float Seconds = 0.5f;
        Tweens.Kill(ring);
        ring.Node.Scale = Vector2.Zero;
        ring.Alpha = 1;
        Repeat(Tweens.Scale(ring.Node, new Vector2(5), Seconds));
        Repeat(Tweens.Fade(ring, 0, Seconds));

        void Repeat(Tween wave) =>
            wave.Eased(Ease.InOutQuad).Loop(Tween.Endless, Loops.Restart).Named(ring).Unscaled(unscaled);
    }

    /// <summary>Turns clockwise for ever.</summary>
    public static Tween Spin(this Node node, float secondsPerTurn = 12)
    {
        var key = (node, nameof(Spin));
        Tweens.Kill(key);
        return Tweens
            .Rotate(node, -360, secondsPerTurn, Turn.Add)
            .Eased(Ease.Linear)
            .Loop(Tween.Endless, Loops.Restart)
            .Named(key)
            .Unscaled();
    }

    /// <summary>Shakes harder and harder, like something about to burst. A part for a sequence, on that one's time.</summary>
    public static Tween Tremble(this Node node, float seconds)
    {
        return Tweens
            .Sequence(node)
            .Insert(0, Shudder(Motion.Scale, new Vector3(0.1f, 0.1f, 0), vibrato: 30))
            .Insert(0, Shudder(Motion.Rotation, 10 * Vector3.UnitZ, vibrato: 15));

        Tween Shudder(Motion motion, Vector3 strength, int vibrato) =>
            Tweens.Shake(node, motion, strength, seconds, vibrato, randomness: 90, fadeOut: false).Eased(Ease.InExpo);
    }

    private static (Node, string) ScaleKey(Node node) => (node, nameof(ScaleTo));
}
