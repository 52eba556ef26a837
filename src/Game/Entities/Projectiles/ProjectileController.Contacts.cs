namespace Torvel;

// What a projectile touches. It looks twenty times a second, so a fast one can slip through a thin enemy.
public sealed partial class ProjectileController
{
    private readonly AreaCaster raycaster = new(2, "LEnemies", "LHorse");

    /// <summary>The enemies that it has hit and passes through, each with the last check that spares it.</summary>
    private readonly Dictionary<Node, long> ignoredEnemies = [];
    private long check;

    private bool LooksForEnemies =>
        Type switch
        {
            ProjectileTypes.Arrow or ProjectileTypes.ArmorArrow => !destinationReached,
            ProjectileTypes.SkeletonBomb or ProjectileTypes.PhoenixAsteroid => false,
            _ => true,
        };

    public void InfrequentUpdate()
    {
        check++;
        if (isFinished || !LooksForEnemies)
            return;

        if (circleCollider.Enabled)
            raycaster.UpdateWithCircle(Place + circleCollider.Offset, circleCollider.Radius);
        else
            raycaster.UpdateWithRectangle(boxCollider.WorldBounds);

        foreach (var contact in raycaster.Contacts)
        {
            if (contact.Node.Tag is Constants.Tags.MONSTER or Constants.Tags.BOSS)
            {
                Strike(contact.Node);
                return;
            }
            if (contact.Node.Tag == Constants.Tags.TREASURE_HORSE)
                MeetHorse();
        }
    }

    // A drop of poison is thrown up exactly to the top of the screen, and has another chance.
    private void MeetHorse()
    {
        if (Type is ProjectileTypes.PoisonDrop or ProjectileTypes.PoisonSupportDrop)
            speed.Y = MathF.Sqrt(2 * Gravity * MathF.Abs(Screen.Top - Node.Y));
    }

    private void Strike(Node enemy)
    {
        if (ignoredEnemies.TryGetValue(enemy, out var sparedUntil) && check <= sparedUntil)
            return;

        DispatchOnEnemyContacted(enemy);
        if (Type is ProjectileTypes.VikingAxe or ProjectileTypes.GreyHurricane)
            ignoredEnemies[enemy] = check + 1;
        else if (Type == ProjectileTypes.RoyalRuby)
            ignoredEnemies[enemy] = long.MaxValue;
        else
            DispatchOnDestroy();
    }
}
