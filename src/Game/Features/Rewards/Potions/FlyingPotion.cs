namespace Torvel;

/// <summary>A new potion before a turning flare, both borrowed from the effect pool.</summary>
public sealed class FlyingPotion
{
    private const float FlightSeconds = 1;
    private const float ArrivalScale = 0.66f;
    private const float ArrivalFlareAlpha = 0.5f;
    private const float FlareSize = 3.2f;
    private const float FlareDegreesPerSecond = 160;

    private readonly Sprite bottle;
    private readonly Sprite flare;

    /// <param name="type">The potion.</param>
    /// <param name="parent">What it hangs below.</param>
    /// <param name="position">Where it appears, in the world.</param>
    public FlyingPotion(PotionTypes type, Node parent, Vector3 position)
    {
        bottle = Root.Pool.GetNextDynamicSprite(GetPotionSpriteName(type), parent, parent.ToLocal(position));
        flare = Root.Pool.GetNextDynamicSprite(Skin.Spark, bottle.Node, 0.05f * Vector3.UnitZ);
        flare.FitInto(FlareSize);
        flare.Node.Spin(360 / FlareDegreesPerSecond);
        bottle.Node.Appear().Unscaled(false);
    }

    /// <summary>Swings sideways first, then up, and shrinks on the second half of the way.</summary>
    /// <param name="target">May move meanwhile.</param>
    /// <param name="staysInFront">Keeps its own depth, for a target that something covers.</param>
    public Tween FlyTo(Node target, bool staysInFront)
    {
        var from = bottle.Node.Position;
        var depth = staysInFront ? from.Z : PoolFlight.InFrontOf(target.Position).Z;
        return Tweens.Drive(bottle.Node, FlightSeconds, begin: null, Show).Eased(Ease.Linear);

        void Show(float share)
        {
            bottle.Node.Position = new Vector3(
                float.Lerp(from.X, target.X, share * share),
                float.Lerp(from.Y, target.Y, MathF.Pow(share, 5)),
                depth
            );
            var arrival = Math.Max(2 * share - 1, 0);
            bottle.Node.Scale = new Vector2(float.Lerp(1, ArrivalScale, arrival));
            flare.Alpha = float.Lerp(1, ArrivalFlareAlpha, arrival);
        }
    }

    public void GiveBack()
    {
        Root.Pool.FinishUsingSprite(flare);
        Root.Pool.FinishUsingSprite(bottle);
    }
}
