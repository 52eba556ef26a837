namespace Torvel;

// How each kind flies, and where it ends if it hits nothing.
public sealed partial class ProjectileController
{
    // Units a second squared.
    public const float Gravity = 30;
    public const float SnowballGravity = 15;
    private const float HurricaneGravity = 5;
    private const float DaggerAcceleration = 24;

    private const float BoomerangSpeed = 12;

    /// <summary>How near a boomerang comes to a point to have reached it.</summary>
    private const float BoomerangReach = 1;

    /// <summary>A ball that lands more softly stays on the ground.</summary>
    private const float SoftestBounce = 3;

    /// <summary>Degrees a second that a ball turns for each unit a second.</summary>
    private const float RollingTorque = 30;

    /// <summary>A landed arrow stays so long, and takes as long again to fade.</summary>
    private const float ArrowRestSeconds = .5f;

    private bool destinationReached;

    /// <summary>What a rolling ball slows down from; null until it has passed the middle of the screen.</summary>
    private float? speedAtMidScreen;

    /// <summary>The seconds until a bomb goes off.</summary>
    private float fuse;
    private bool isReturning;

    /// <summary>Both the rate and the strength of a hurricane's swaying.</summary>
    private float sway;
    private float drift;

    private bool IsDown => Node.Y <= destinationPosition.Y;

    private bool IsAcross => Node.X >= destinationPosition.X;

    /// <summary>-1 below the destination's height, 0 on it, 1 above.</summary>
    private int Altitude => Utils.CompareFloatApprox(Node.Y, destinationPosition.Y, MIN_THRESHOLD);

    public void CustomUpdate()
    {
        var seconds = Time.Delta;
        if (isFinished || seconds == 0)
            return;

        if (!destinationReached)
            Steer(seconds);
        if (Type == ProjectileTypes.SkeletonBomb)
            BurnFuse(seconds);
        Place += speed * seconds;
        if (torque != 0)
            Node.Rotation += torque * seconds;
    }

    private void Steer(float seconds)
    {
        switch (Type)
        {
            case ProjectileTypes.Snowball:
                Drop(SnowballGravity * seconds);
                break;
            case ProjectileTypes.PoisonDrop or ProjectileTypes.PoisonSupportDrop:
                Drop(Gravity * seconds);
                break;
            case ProjectileTypes.Arrow or ProjectileTypes.ArmorArrow:
                SteerArrow(seconds);
                break;
            case ProjectileTypes.DragonFireball:
                SteerDragonShot(seconds);
                break;
            case ProjectileTypes.HydraDagger:
                SteerDagger(seconds);
                break;
            case ProjectileTypes.PhoenixAsteroid when IsDown:
                StopAtDestination();
                Explode();
                break;
            case ProjectileTypes.Cannonball or ProjectileTypes.SkeletonBomb:
                BounceAndRoll(seconds);
                break;
            case ProjectileTypes.VikingAxe or ProjectileTypes.RoyalRuby:
                SteerBoomerang(seconds);
                break;
            case ProjectileTypes.GreyHurricane:
                SteerHurricane(seconds);
                break;
        }
    }

    private void Drop(float pull)
    {
        if (IsDown)
            Arrive();
        else
            speed.Y -= pull;
    }

    private void SteerArrow(float seconds)
    {
        if (!IsDown)
        {
            speed.Y -= Gravity * seconds;
            FaceFlight();
            return;
        }
        destinationPosition.X = Node.X;
        StopAtDestination();
        Tweens.Fade(sprite, 0, ArrowRestSeconds).Delayed(ArrowRestSeconds).Completed(DispatchOnDestroy);
    }

    // A miss falls through the ground. One aimed straight down would never get across, so the lower edge ends it too.
    private void SteerDragonShot(float seconds)
    {
        if (IsAcross || Node.Y < Screen.Y - sprite.Bounds.Height)
        {
            Arrive();
            return;
        }
        speed.Y -= DragonProjectileTrajectoryData.Gravity(body.ArrowMode) * seconds;
        if (body.RotationMode == ProjectileBody.Turning.AlongFlight)
            FaceFlight();
    }

    private void SteerDagger(float seconds)
    {
        if (IsAcross)
        {
            Arrive();
            return;
        }
        speed.X += DaggerAcceleration * seconds;
        if ((speed.Y > 0 && Node.Y >= destinationPosition.Y) || (speed.Y < 0 && IsDown))
            LevelOff();
    }

    private void BounceAndRoll(float seconds)
    {
        if (Altitude < 0)
            HitGround();
        else if (Altitude > 0)
            speed.Y -= Gravity * seconds;
        else
            torque = float.Lerp(torque, -RollingTorque * speed.X, seconds);

        Brake(seconds);
        if (Vector2.DistanceSquared(Place, destinationPosition) <= MIN_THRESHOLD)
            StopAtDestination();
    }

    private void HitGround()
    {
        Sound.PlaySound(Sounds.CannonBallDrop);
        var impact = -speed.Y;
        LevelOff();
        if (impact <= SoftestBounce)
            return;

        if (Type == ProjectileTypes.Cannonball)
        {
            speed.Y = .6f * impact;
            torque -= RollingTorque * speed.Y;
        }
        else
        {
            speed = new Vector2(.9f * speed.X, .3f * impact);
            torque += RollingTorque * speed.Y;
        }
    }

    // Gently on the left half of the screen; on the right half evenly with the way, down to a crawl at the destination.
    private void Brake(float seconds)
    {
        if (IsAcross)
        {
            Node.X = destinationPosition.X;
            speed.X = 0;
        }
        else if (Node.X >= 0)
            speed.X = float.Lerp(speedAtMidScreen ??= speed.X, .01f, Node.X / destinationPosition.X);
        else
            speed.X = MathF.Max(speed.X - .5f * seconds, 1);
    }

    private void BurnFuse(float seconds)
    {
        fuse -= seconds;
        if (fuse <= 0)
            Explode();
    }

    private void SteerBoomerang(float seconds)
    {
        var (goal, agility) = isReturning ? (startPosition, 1.5f) : (destinationPosition, 3);
        speed = Vector2.Lerp(speed, BoomerangSpeed * DirectionTo(goal), agility * seconds);
        if (Vector2.Distance(Place, goal) >= BoomerangReach)
            return;

        if (isReturning)
            DispatchOnDestroy();
        isReturning = true;
    }

    private void SteerHurricane(float seconds)
    {
        if (IsAcross)
            Arrive();
        else
            speed.X = drift - (float)Math.Sin(Time.SinceSceneLoad * sway) * sway;

        if (Altitude < 0)
            LevelOff();
        else if (Altitude > 0)
            speed.Y -= HurricaneGravity * seconds;
    }

    private void LevelOff()
    {
        Node.Y = destinationPosition.Y;
        speed.Y = 0;
    }

    private void StopAtDestination()
    {
        Place = destinationPosition;
        speed = Vector2.Zero;
        destinationReached = true;
    }

    private void Arrive()
    {
        StopAtDestination();
        DispatchOnDestroy();
    }

    private void Explode()
    {
        DispatchOnEnemyContacted(null);
        DispatchOnDestroy();
    }
}
