namespace Torvel;

/// <summary>One slot of the mini-coin row, with the coin that flies into it and out of it.</summary>
/// <param name="size">The slot's size, in world units.</param>
public sealed class MiniCoin(float size) : Component
{
    /// <summary>A coin leaves the monster this much larger than it lies in its slot.</summary>
    private const float LaunchScale = 1.6f;

    private Sprite coin = null!;
    private ParticleEmitter sparkles = null!;

    public void Set(bool filled)
    {
        Tweens.Complete(this);
        coin.Node.PlaceAt(0, 0);
        coin.Visible = filled;
    }

    /// <summary>Flies the coin from a world point into the slot.</summary>
    public void Collect(Vector2 from)
    {
        Set(filled: true);
        coin.Node.Position = new Vector3(from, coin.Node.Z);
        coin.Node.Scale = new Vector2(LaunchScale);
        sparkles.Emitting = true;

        var seconds = Vector2.Distance(from, Node.Position.AsVector2()) / DYNAMIC_UI_COLLECT_SPEED;
        Root.Pool.GetArcSequence(
                coin,
                Node.Position,
                useUnscaledTime: false,
                scaleDownNearDestination: false,
                speedMultiplier: 1
            )
            .Insert(0, Tweens.Scale(coin.Node, Vector2.One, seconds).Eased(Ease.InQuart))
            .Named(this)
            .Completed(() => sparkles.Emitting = false);
    }

    /// <summary>Flies the coin from the slot to a world point, where it vanishes.</summary>
    public void PayOut(Vector3 to, Action landed)
    {
        Set(filled: true);
        Tweens
            .Move(coin.Node, to, 0.25f, Axes.X | Axes.Y)
            .Eased(Ease.InCubic)
            .Named(this)
            .Completed(() =>
            {
                coin.Visible = false;
                landed();
            });
    }

    protected override void OnCreated()
    {
        Node.AddSprite("miniCoinSlot").FitInto(size);
        coin = Node.AddSprite("miniCoin", z: -5);
        coin.FitInto(1.08f * size);
        sparkles = coin.Node.AddPart(new ParticleEmitter(EffectLooks.Trail), z: 0.1f);
        coin.Visible = false;
    }
}
