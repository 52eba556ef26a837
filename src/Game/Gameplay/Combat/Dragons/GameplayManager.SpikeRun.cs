/*
 * Moves the crystal dragon out past the right edge and home again, and raises spikes as it passes
 * evenly spaced points on the road. SpiderSpikesCoroutine joins two runs of SpikeRunLeg, one for
 * each direction. A leg moves the dragon frame by frame and starts a separate
 * CreateDragonSpikesCoroutine for each spike, so spikes strike and vanish on their own time while
 * the run goes on.
 */
namespace Torvel;

// The crystal dragon's run across the field and back, which raises spikes from the road below it.
public sealed partial class GameplayManager
{
    private const float SpikeSpacing = 0.75f;
    private const float FirstSpikeDistance = 3.75f;
    private const float SpikeRunHeight = -0.75f;
    private const float SpikeRunTopSpeed = 15;
    private const float SpikeRunAcceleration = 15;

    private Routine? spiderSpikesCoroutine;

    /// <summary>
    /// The legs are lazy iterators, so the second reads its starting values only once the first has
    /// ended.
    /// </summary>
    private IEnumerator<Wait> SpiderSpikesCoroutine(DragonHelperController spider) =>
        SpikeRunLeg(spider, forwardThrust: true).Concat(SpikeRunLeg(spider, forwardThrust: false)).GetEnumerator();

    private IEnumerable<Wait> SpikeRunLeg(DragonHelperController spider, bool forwardThrust)
    {
        var way = forwardThrust ? 1 : -1;
        // Home comes from the positioner and not from where the dragon stands, because the second
        // leg begins at the far end.
        var originalPosition = dragonPositioner.ReservePosition(spider.DragonType);
        var turningX = Screen.Right + spider.GetBounds().Extents.X;
        var firstSpikeX = HomeFrontX + FirstSpikeDistance;
        var spike = new Vector3(forwardThrust ? firstSpikeX : Screen.Right, GroundY - 0.2f, ProjectileDepth);
        var speed = forwardThrust ? 1f : 10f;

        spider.SpriteContainer.Scale = spider.SpriteContainer.Scale with { X = way };
        // Out, it runs while the dragon is left of the turning point, and back, while it is right
        // of home.
        while (RoadSpeed.Compare(spider.Node.X, forwardThrust ? turningX : originalPosition.X) == -way)
        {
            var x = Utils.Clamp(spider.Node.LocalX + speed * Time.Delta * way, originalPosition.X, turningX);
            // The share of the way from home to the right edge, which sets the height. With home
            // at -4 and the edge at 6, an X of 1 gives 5 / 10 = 0.5. It is clamped, as the turning
            // point lies beyond the edge.
            var share = Math.Clamp((x - originalPosition.X) / (MathF.Abs(originalPosition.X) + Screen.Right), 0, 1);
            var y = float.Lerp(
                originalPosition.Y,
                SpikeRunHeight,
                Easing.At(forwardThrust ? Ease.OutCubic : Ease.OutSine, share)
            );
            spider.Node.LocalPosition = spider.Node.LocalPosition with { X = x, Y = y };
            speed = MathF.Min(speed + SpikeRunAcceleration * Time.Delta, SpikeRunTopSpeed);

            var raisesSpikes = forwardThrust || HasArtefact(ArtefactTypes.SecondDragonReverseSpikes);
            var isOnRoad =
                RoadSpeed.Compare(spike.X, firstSpikeX) >= 0 && RoadSpeed.Compare(spike.X, Screen.Right) <= 0;
            // Multiplying by the direction lets one test serve both legs: the dragon has reached
            // or passed the spike's place. At most one spike rises per frame.
            if (raisesSpikes && isOnRoad && (spider.Node.X - spike.X) * way >= 0)
            {
                StartRoutine(CreateDragonSpikesCoroutine(spike));
                spike += new Vector3(SpikeSpacing * way, 0, -PROJECTILES_Z_OFFSET);
            }
            yield return Wait.Frame;
        }
        spider.SpriteContainer.Scale = spider.SpriteContainer.Scale with { X = 1 };
    }

    private IEnumerator<Wait> CreateDragonSpikesCoroutine(Vector3 position)
    {
        var spikes = miniPool.GetSkullSpikesFromPool();
        DynamicPool.Hang(spikes, Node, Node.ToLocal(position));
        spikes.PlayAnimation(SkullSpikesLook.Strike);
        yield return Wait.Seconds(0.03f);

        // The hit area is 0.4 wide and 1.2 high, standing on the spike's base. It is tested once,
        // 0.03 seconds after the spikes appear, so an enemy arriving later is not hurt.
        miscRaycaster.UpdateWithRectangle(new Rect(position.X - 0.2f, position.Y, 0.4f, 1.2f));
        foreach (var contact in miscRaycaster.Contacts)
            HitEnemy(EnemyOn(contact.Node), new Hit(CalculateDragonDamage(UpgradeTypes.Dragon10)));
        yield return Wait.Seconds(0.47f);

        miniPool.ReturnSkullSpikesToPool(spikes);
    }
}
