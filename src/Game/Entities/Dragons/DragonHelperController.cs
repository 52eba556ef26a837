namespace Torvel;

/// <summary>A helper above the hero. It knows when to shoot; the gameplay controller decides what the shot is.</summary>
public class DragonHelperController(DragonHelperTypes dragonType) : Component, IGameEntity
{
    private const float FuryIntervalFactor = 0.33f;

    /// <summary>Seconds until the next shot.</summary>
    private float shootInterval;
    private float originalShootInterval;

    public event Action<DragonHelperController>? OnShoot;

    public DragonHelperTypes DragonType { get; } = dragonType;

    /// <summary>Holds the pictures: free for the recoil and for turning round.</summary>
    public Node SpriteContainer => Look.SpriteContainer;

    public bool FuryMode { get; private set; }
    public bool IsActive { get; private set; }

    /// <summary>It is on its way to another place.</summary>
    public bool ChangingPosition { get; set; }

    protected DragonLook Look { get; private set; } = null!;

    /// <summary>It rests at its place.</summary>
    protected bool ReadyToShoot { get; set; }

    public virtual void Init()
    {
        IsActive = ReadyToShoot = false;
        RestartTimer();
    }

    /// <summary>Seconds between two shots, without fury.</summary>
    public float GetShootInterval() =>
        DragonType == DragonHelperTypes.SpiderInitial
            ? Balance.SpiderShootInterval
            : Balance.DragonHelpersDictionary[DragonType].ShootInterval;

    public virtual void Activate(Vector3 dragonNativeLocalPosition)
    {
        Node.Active = IsActive = ReadyToShoot = true;
        Node.LocalPosition = dragonNativeLocalPosition;
    }

    public virtual void Deactivate() => Node.Active = IsActive = ReadyToShoot = false;

    /// <summary>Shows it at a world point without letting it fight: it has just hatched.</summary>
    public virtual void ShowOnly(Vector3 dragonPosition)
    {
        Node.Active = true;
        Node.Position = dragonPosition;
    }

    public virtual void ShootRebound() { }

    public void SetFuryMode(bool furyMode)
    {
        if (furyMode == FuryMode)
            return;

        FuryMode = furyMode;
        RestartTimer();
    }

    public void InfrequentUpdate(bool targetsInSight)
    {
        if (!IsActive || !ReadyToShoot || !targetsInSight)
            return;

        shootInterval -= INFREQUENT_UPDATE_STEP;
        if (shootInterval > 0)
            return;

        shootInterval = originalShootInterval;
        OnShoot?.Invoke(this);
    }

    /// <summary>In the picture's own space.</summary>
    public Rect GetBounds() => Look.Sprite.Bounds;

    public Vector3 GetCenterOffset() => GetBounds().Center.Y * Vector3.UnitY;

    public Vector3 GetCenterPosition() => Node.ToWorld(GetCenterOffset());

    public Vector3 GetSpriteCenterPosition() => Look.Sprite.Node.ToWorld(GetCenterOffset());

    public Node GetSceneObject() => Node;

    protected override void OnCreated() => Look = new DragonLook(Node, DragonType);

    /// <summary>Starts at a random point, so that the flock doesn't shoot in step.</summary>
    private void RestartTimer()
    {
        originalShootInterval = GetShootInterval() * (FuryMode ? FuryIntervalFactor : 1);
        shootInterval = Chance.Range(0, originalShootInterval);
    }
}
