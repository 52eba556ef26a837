/*
 * Gives a projectile the starting state of one flight. Init clears what an earlier flight left
 * behind, since projectiles are pooled, and Launch then sets destination, speed and torque by
 * kind. The per-frame steering works on these same fields and measures arrival against the
 * destination. Kind and position must be set before Init, and for a dragon's shot its target and
 * caster too, because the launch is computed from them.
 */
namespace Torvel;

// How each kind sets out, and where it is bound.
public sealed partial class ProjectileController
{
    /// <summary>
    /// Holds for the whole way, as no gravity acts on an asteroid.
    /// </summary>
    private const float AsteroidSpeed = 4;

    /// <summary>How far ahead of the hero an arrow that he didn't aim comes down at the least.</summary>
    private const float UnaimedArrowLead = 3.5f;

    /// <summary>
    /// Also the point to which a boomerang returns.
    /// </summary>
    private Vector2 startPosition;
    /// <summary>
    /// Its X and Y also serve separately, as the limits for having got across and having come down.
    /// </summary>
    private Vector2 destinationPosition;
    private Vector2 speed;

    /// <summary>Degrees a second, counter-clockwise.</summary>
    private float torque;

    private Vector2 Place
    {
        get => Node.Position.AsVector2();
        // Keeps Z, so that moving a projectile doesn't change its depth.
        set => Node.Position = new Vector3(value, Node.Z);
    }

    public void Init(IGameplayManager gameplay, IRoadHero player, int offsetIndex = 0) =>
        Init(gameplay.GetRootNode(), player, offsetIndex);

    /// <summary>Launches it from where it stands.</summary>
    /// <param name="root">The node that the ground is measured from.</param>
    /// <param name="player">Arrows come down ahead of him.</param>
    /// <param name="offsetIndex">
    /// The place in a volley of cannonballs, the head that throws a dagger, 1 for the periodic and 2 for the armor's
    /// arrow.
    /// </param>
    public void Init(Node root, IRoadHero player, int offsetIndex = 0)
    {
        // A ruby spares an enemy it has hit for good, so an old entry would make it miss that
        // enemy in its next flight.
        ignoredEnemies.Clear();
        destinationReached = isFinished = false;
        // A launcher that wants another multiplier has to set it after Init.
        DamageMultiplier = 1;
        startPosition = Place;
        // Some kinds rely on this zero: falling ones set no speed, and the dagger only a vertical
        // one.
        speed = Vector2.Zero;
        torque = 0;
        Node.Rotation = 0;
        // Comes last, because it reads the start position and may replace the torque and rotation
        // reset above.
        Launch(root.Y + GROUND_LOCAL_Y, player, offsetIndex);
    }

    private void Launch(float ground, IRoadHero player, int offsetIndex)
    {
        switch (Type)
        {
            case ProjectileTypes.Snowball:
                LetFall();
                torque = Chance.Value() * 150 <= .5f ? 1 : -1;
                break;
            case ProjectileTypes.PoisonDrop or ProjectileTypes.PoisonSupportDrop:
                LetFall();
                break;
            case ProjectileTypes.Cannonball:
                // The same amount is added to both axes: index 2 with a draw of 1 gives (7.25,
                // 15), while index 0 keeps (5.25, 13).
                Bowl(ground, new Vector2(5.25f, 13) + new Vector2(offsetIndex * Chance.Range(.6f, 1.4f)));
                torque = Chance.Range(-100f, -50f);
                break;
            case ProjectileTypes.SkeletonBomb:
                Bowl(ground, new Vector2(3, 1));
                torque = Chance.Range(-600f, -550f);
                // Counts down in flight; a press on the linked button sets it to 0, and the next
                // step explodes the bomb.
                fuse = Chance.Range(2f, 4f);
                break;
            case ProjectileTypes.Arrow or ProjectileTypes.ArmorArrow:
                LaunchArrow(ground, player.GetFirstCollidingPoint(false).X, offsetIndex);
                break;
            case ProjectileTypes.DragonFireball:
                LaunchDragonShot(ground);
                break;
            case ProjectileTypes.HydraDagger:
                destinationPosition = new(Screen.Right + sprite.Bounds.Extents.X, ground + 1.33f + offsetIndex);
                // Covers the difference in height in half a second, whatever it is: 1.5 units give
                // a speed of 3. SteerDagger then levels it off.
                speed.Y = 2 * (destinationPosition.Y - startPosition.Y);
                break;
            case ProjectileTypes.PhoenixAsteroid:
                LaunchAsteroid(ground);
                break;
            case ProjectileTypes.VikingAxe or ProjectileTypes.RoyalRuby:
                LaunchBoomerang(ground);
                break;
            case ProjectileTypes.GreyHurricane:
                destinationPosition = new(Screen.Right + 2, ground);
                speed.Y = -1;
                sway = Chance.Range(5f, 6f);
                // Less than the sway, so the hurricane also moves backwards at times: drift 2 and
                // sway 5 give between -3 and 7.
                drift = Chance.Range(2, 2.5f);
                break;
        }
    }

    private void LetFall() => destinationPosition = new(startPosition.X, Screen.Y - sprite.Bounds.Extents.Y);

    private void Bowl(float ground, Vector2 launchSpeed)
    {
        // Rests with the centre one extent above the ground. Brake divides by this X, so it must
        // not be 0.
        destinationPosition = new(Chance.Range(.78f, .98f) * Screen.Right, ground + sprite.Bounds.Extents.Y);
        speed = launchSpeed;
        // Makes Brake note this flight's own speed at mid-screen instead of an earlier one.
        speedAtMidScreen = null;
    }

    private void LaunchArrow(float ground, float heroX, int offsetIndex)
    {
        var isFromBow = offsetIndex == 0;
        var length = sprite.Bounds.Width;
        // With the hero at 0, the start at -1 and a length of 1, an unaimed arrow lands at 4.5 or
        // beyond.
        var nearest = MathF.Max(heroX + (isFromBow ? 0 : UnaimedArrowLead), startPosition.X) + length;
        destinationPosition = new(Chance.Range(nearest, Screen.Right - Math.Max(offsetIndex, 1) * length), ground);

        var angle = float.DegreesToRadians(isFromBow ? Chance.Range(30, 60) : Chance.Range(45f, 60f));
        var range = MathF.Abs(destinationPosition.X - startPosition.X);
        // The range formula solved for speed: 10 units at 45 degrees need the root of 300, about
        // 17.3. It assumes landing at launch height; from higher up the arrow flies further, so
        // SteerArrow takes X from where it really lands.
        speed = Heading(angle) * MathF.Sqrt(range * Gravity / MathF.Sin(2 * angle));
        FaceFlight();
    }

    private void LaunchDragonShot(float ground)
    {
        // Beyond the right edge and not at the target, so that a miss flies on. The target only
        // shapes the speed.
        destinationPosition = new(Screen.Right + sprite.Bounds.Width, ground);
        // The flight time is ignored: for a point out of reach the shot still leaves, at the plain
        // horizontal speed.
        speed = DragonProjectileTrajectoryData
            .CalculateBasedOnY(startPosition.X, startPosition.Y, targetPosition.X, targetPosition.Y, body.ArrowMode)
            .Velocity0;
        torque = body.RotationMode == ProjectileBody.Turning.Spin ? -360 : 0;
        if (body.RotationMode != ProjectileBody.Turning.None)
            FaceFlight();
    }

    private void LaunchAsteroid(float ground)
    {
        // Dividing by 4 keeps the impact in the middle: a screen from -8 to 8 gives -2 to 2.
        destinationPosition = new(Chance.Range(Screen.X, Screen.Right) / 4, ground + sprite.Bounds.Extents.Y);
        speed = AsteroidSpeed * DirectionTo(destinationPosition);
        torque = Chance.Range(-100f, 100f);
    }

    // It sets out down and backwards, and swings round.
    private void LaunchBoomerang(float ground)
    {
        destinationPosition = new(Screen.Right, ground + 1);
        speed = BoomerangSpeed * Heading(float.DegreesToRadians(Chance.Range(-135f, -117f)));
        torque = Chance.Value() <= .5f ? Chance.Range(-1000, -800) : Chance.Range(800, 1000);
        if (Type == ProjectileTypes.RoyalRuby)
            torque /= 2;
        // Left true from the last flight, it would send the boomerang straight home.
        isReturning = false;
    }

    private static Vector2 Heading(float radians) => new(MathF.Cos(radians), MathF.Sin(radians));

    /// <summary>
    /// Normalizing a zero vector gives NaN, which would spread to speed and position.
    /// </summary>
    private Vector2 DirectionTo(Vector2 point) => point == Place ? Vector2.Zero : Vector2.Normalize(point - Place);

    // The cobra's drop is drawn falling; all other pictures fly rightwards.
    private void FaceFlight() =>
        Node.Rotation =
            float.RadiansToDegrees(MathF.Atan2(speed.Y, speed.X)) + (Caster == DragonHelperTypes.GreenCobra16 ? 90 : 0);
}
