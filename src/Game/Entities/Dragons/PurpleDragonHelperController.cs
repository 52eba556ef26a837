namespace Torvel;

/// <summary>A helper that flies to its place with a flare behind it, and recoils from its shots. All dragons are such.</summary>
public sealed class PurpleDragonHelperController(DragonHelperTypes dragonType) : DragonHelperController(dragonType)
{
    /// <summary>World units a second.</summary>
    public const float APPEAR_SPEED = 6.5f;

    public const string MoveId = "purpledragonmove";
    private const float HatchedScale = 1.5f;
    private const float FlareDegreesPerSecond = -30;
    private const float FlareFadeSeconds = 0.5f;

    private string ReboundId => field ??= $"{Id}shootRebound";

    private Node Flare => Look.Flare.Node;

    /// <summary>Every dragon and the spider, hidden. They shoot in the order in which they are made.</summary>
    public static void CreateFlock(Node parent)
    {
        var flock = parent.AddChild("DragonHelpers");
        foreach (var type in DRAGON_HELPER_TYPES_UPGRADABLE_ONLY.Append(DragonHelperTypes.SpiderInitial))
            flock.AddChild(type.ToString()).Add(new PurpleDragonHelperController(type)).Deactivate();
    }

    public override void Init()
    {
        base.Init();
        Flare.Active = false;
    }

    public override void Activate(Vector3 dragonNativeLocalPosition)
    {
        base.Activate(dragonNativeLocalPosition);

        // So that the flock doesn't flap in step.
        Look.Animator.Play(Look.Animator.Current!, Chance.Value());
    }

    /// <summary>Flies in from a world point to its place. One that is already on its way goes on from where it is.</summary>
    public void Activate(Vector3 guiSpawnPosition, Vector3 dragonNativeLocalPosition)
    {
        if (IsActive && !ReadyToShoot)
        {
            Node.Z = guiSpawnPosition.Z;
        }
        else
        {
            Activate(dragonNativeLocalPosition);
            Node.Position = guiSpawnPosition;
        }

        // It stays before the screen it came from until it has arrived.
        var target = dragonNativeLocalPosition with
        {
            Z = Node.LocalZ,
        };
        var seconds = FlyTo(target, Ease.OutCubic, arrived: () => Settle(dragonNativeLocalPosition));
        LightFlare();
        Tweens
            .Sequence(Node)
            .Named(MoveId)
            .Insert(seconds, Tweens.Fade(Look.Flare, 0, FlareFadeSeconds))
            .Completed(() => Flare.Active = false);
    }

    /// <summary>Flies off and hides. Nothing calls it.</summary>
    public void Deactivate(Vector3 offscreenLocalPosition) =>
        FlyTo(offscreenLocalPosition, Ease.InCubic, arrived: Deactivate);

    public override void ShowOnly(Vector3 dragonPosition)
    {
        base.ShowOnly(dragonPosition);
        Node.Scale = new Vector2(HatchedScale);
        LightFlare();
    }

    public override void ShootRebound()
    {
        Tweens.Complete(ReboundId);
        var rebound = Tweens.Sequence(SpriteContainer).Named(ReboundId);
        switch (DragonType)
        {
            case DragonHelperTypes.RedFire3:
                Tremble(rebound, strength: 0.05f, seconds: 1.5f, vibrato: 15, calmSeconds: 0.5f);
                break;
            case DragonHelperTypes.GreenDino11:
                Tremble(rebound, strength: 0.075f, seconds: 0.3f, vibrato: 30, calmSeconds: 0.1f);
                break;
            default:
                rebound
                    .Append(
                        Tweens.MoveLocal(SpriteContainer, Chance.Range(-0.3f, -0.2f) * Vector3.UnitX, 0.05f, Axes.X)
                    )
                    .Append(Tweens.MoveLocal(SpriteContainer, Vector3.Zero, 0.2f, Axes.X));
                break;
        }
    }

    protected override void OnUpdate()
    {
        if (Flare.Active)
            Flare.LocalRotation += FlareDegreesPerSecond * Time.Delta;
    }

    /// <returns>The seconds that the flight takes.</returns>
    private float FlyTo(Vector3 localPosition, Ease ease, Action arrived)
    {
        Tweens.Kill(Node);
        ReadyToShoot = false;
        ChangingPosition = true;

        var shrinkSeconds = Vector2.Distance(Node.Scale, Vector2.One) / APPEAR_SPEED;
        Tweens.Scale(Node, Vector2.One, shrinkSeconds).Eased(ease).Named(MoveId);

        var seconds = Vector3.Distance(Node.LocalPosition, localPosition) / APPEAR_SPEED;
        Tweens
            .MoveLocal(Node, localPosition, seconds)
            .Eased(ease)
            .Named(MoveId)
            .Completed(arrived)
            .Completed(() => ChangingPosition = false);
        return seconds;
    }

    private void Settle(Vector3 place)
    {
        Node.LocalPosition = place;
        ReadyToShoot = true;
    }

    private void LightFlare()
    {
        Flare.Active = true;
        Flare.Rotation = 0;
        Look.Flare.Alpha = 1;
    }

    private void Tremble(Sequence rebound, float strength, float seconds, int vibrato, float calmSeconds)
    {
        var reach = new Vector3(strength, strength, 0);
        rebound
            .Append(
                Tweens.Shake(SpriteContainer, Motion.Position, reach, seconds, vibrato, randomness: 90, fadeOut: false)
            )
            .Append(Tweens.MoveLocal(SpriteContainer, Vector3.Zero, calmSeconds));
    }
}
