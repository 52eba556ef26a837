namespace Torvel;

/// <summary>What a step lifts and where it points. Offsets are world units from the first target.</summary>
/// <param name="Targets">They come in front of the fade, and so can be pressed.</param>
public sealed record TutorialStep(params Node[] Targets)
{
    /// <summary>Where the finger's tip rests.</summary>
    public Vector2 FingerOffset { get; init; }

    /// <summary>When given, the finger sweeps there and back instead of poking.</summary>
    public Vector2? SecondFingerOffset { get; init; }

    /// <summary>Degrees against the clock; at 0 the finger points up.</summary>
    public float FingerAngle { get; init; }
    public bool FlipFingerX { get; init; }
    public Vector2 TextOffset { get; init; }
    public Anchor TextAnchor { get; init; } = Anchor.MiddleCenter;
    public object[] TextParams { get; init; } = [];

    /// <summary>The place of the extra picture, in the world.</summary>
    public Vector2 PicturePosition { get; init; }

    /// <summary>What must hold for the player to do the step, besides its first target being on.</summary>
    public Func<bool>? Requires { get; init; }

    public bool IsPossible => Targets is [] or [{ IsOn: true }, ..] && (Requires?.Invoke() ?? true);

    /// <summary>Points at a control from one side.</summary>
    /// <param name="control">What is to be pressed.</param>
    /// <param name="fingerAngle">A multiple of 45 degrees.</param>
    /// <param name="within">A row that is lifted with the control in it.</param>
    public static TutorialStep At<T>(T control, float fingerAngle = 0, Component? within = null)
        where T : Component, IHasBounds
    {
        // Near the edge, so that the hand hides little, but on it, so that a press on the tip counts.
        const float Reach = 0.7f;
        var target = (within ?? control).Node;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(fingerAngle));
        var side = Vector2.Round(new Vector2(sin, -cos));
        var tip = control.Bounds.Center + Reach * side * control.Bounds.Extents;
        return new TutorialStep(target)
        {
            FingerOffset = (control.Node.Position - target.Position).AsVector2() + tip,
            FingerAngle = fingerAngle,
            FlipFingerX = fingerAngle is > 90 and < 180,
        };
    }

    public TutorialStep WithText(float x, float y, Anchor anchor) =>
        this with
        {
            TextOffset = new Vector2(x, y),
            TextAnchor = anchor,
        };
}
