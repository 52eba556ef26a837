namespace Torvel;

/// <summary>
/// A disc of prizes that turns inside a rim of lamps, under a pointer. A sector is known by its angle: the disc's
/// rotation that brings it under the pointer.
/// </summary>
public sealed class PrizeWheel(string discPicture, int sectors, float scale = 1) : Component
{
    public const string Collection = "WheelAtlas";

    private const float SnapSeconds = 0.5f;
    private const int Lamps = 24;
    private const float LampRadius = 4.93f;
    private const float PointerY = 5.42f;

    /// <summary>The pointer is pushed aside over this share of a sector, before a border slips past it.</summary>
    private const float FlickShare = 0.3f;
    private const float FlickDegrees = 24;

    private readonly List<Node> prizes = [];
    private readonly List<Sprite> lamps = [];
    private Node disc = null!;
    private Tween? spin;

    /// <summary>Degrees a second, as a mean over the slowing turn.</summary>
    public required float Speed { get; init; }

    /// <summary>How far from a sector's middle the turn may end before the snap; less than half a sector.</summary>
    public required int Scatter { get; init; }

    public bool Unscaled { get; init; }

    /// <summary>The pointer at the top.</summary>
    public Sprite Tip { get; private set; } = null!;
    public bool IsSpinning => spin is { HasEnded: false };

    public float Angle
    {
        get => disc.LocalRotation;
        set
        {
            disc.LocalRotation = value;
            foreach (var prize in prizes)
                prize.LocalRotation = -value;
        }
    }

    private float SectorDegrees => 360f / sectors;

    /// <summary>A node that goes round with its sector and stays upright.</summary>
    public Node AddPrize(float angle, float distance)
    {
        var place = Angles.Rotate(distance * Vector2.UnitY, -angle);
        prizes.Add(disc.AddChild("Prize", place.X, place.Y, -0.2f));
        return prizes[^1];
    }

    /// <summary>Turns clockwise several times, ends near the sector and snaps to its middle.</summary>
    public void Spin(float angle, Action stopped)
    {
        var start = Angles.Normalize(Angle);
        var rest = angle - 360 * DrawExtraTurns();
        var near = rest + Chance.Range(-Scatter, Scatter);
        Sound.PlaySoundLoop(Sounds.RouletteSpin);
        spin = Tweens
            .Sequence(Node)
            .Append(TurnDisc(start, near, (start - near) / Speed, Ease.OutQuad, fadeRate: 1.25f))
            .Append(TurnDisc(near, rest, SnapSeconds, Ease.OutBounce, fadeRate: 1))
            .Unscaled(Unscaled)
            .Completed(() =>
            {
                Sound.StopSoundLoop(Sounds.RouletteSpin);
                spin = null;
                stopped();
            });
    }

    /// <summary>Ends a running spin within the call, with its result.</summary>
    public void CompleteSpin() => spin?.Complete();

    protected override void OnCreated()
    {
        var pictures = Engine.Resources.Sprites(Collection);
        disc = Node.AddSprite(pictures, discPicture, scale: scale).Node;
        Node.AddSprite(pictures, "wheelRim", z: -0.3f, scale: scale);
        Node.AddSprite(pictures, "wheelHub", z: -0.3f, scale: scale);
        for (var i = 0; i < Lamps; i++)
        {
            var place = Angles.Rotate(scale * LampRadius * Vector2.UnitY, -360f * i / Lamps);
            lamps.Add(Node.AddSprite(pictures, "wheelLamp", place.X, place.Y, -0.4f, scale));
        }
        Tip = Node.AddSprite(pictures, "wheelPointer", y: scale * PointerY, z: -0.5f);
    }

    // Every third lamp is lit, and the light runs round: slowly at rest, with the disc while that turns.
    protected override void OnUpdate()
    {
        var run = Time.Real * 0.6 - Angle / 90;
        for (var i = 0; i < lamps.Count; i++)
            lamps[i].Alpha = Math.Clamp(0.3f + (float)Math.Cos(Math.Tau * (run - i / 3.0)), 0, 1);
    }

    protected override void OnDestroyed()
    {
        if (spin != null)
            Sound.StopSoundLoop(Sounds.RouletteSpin);
    }

    /// <summary>Two to four.</summary>
    private static int DrawExtraTurns()
    {
        var turns = 0;
        for (var budget = 1f; budget > 0; budget -= Chance.Range(0.3f, 0.9f))
            turns++;
        return turns;
    }

    private Tween TurnDisc(float from, float to, float seconds, Ease ease, float fadeRate) =>
        Tweens
            .Drive(
                disc,
                seconds,
                begin: null,
                share =>
                {
                    Angle = float.Lerp(from, to, Easing.At(ease, share));
                    FlickPointer();
                    Sound.ChangePlayingSoundLoopVolume(Sounds.RouletteSpin, Math.Clamp(1 - fadeRate * share, 0, 1));
                }
            )
            .Eased(Ease.Linear);

    private void FlickPointer()
    {
        var toNextBorder = Angles.Normalize(Angle + SectorDegrees / 2) % SectorDegrees / SectorDegrees;
        Tip.Node.LocalRotation = FlickDegrees * MathF.Max(0, 1 - toNextBorder / FlickShare);
    }
}
