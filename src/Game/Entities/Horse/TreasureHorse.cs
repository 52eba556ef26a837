namespace Torvel;

/// <summary>
/// The horse that fetches treasures: empty to the hangar at the right, loaded back to the left. Its mirror twin runs the
/// same course in the opposite phase, also while it is hidden.
/// </summary>
public sealed class TreasureHorse : Component
{
    private const string BounceId = "bounceEnemy";
    private const float PotionFactor = 4;
    private const float TapFactor = 4;
    private const float AdFactor = 2;

    private CaveHorse horse = null!;
    private CaveHorse mirror = null!;
    private ScrollWithText hangarAccelerationScroll = null!;

    /// <summary>World units a second without any boost.</summary>
    private float calculatedSpeedX;

    /// <summary>Times the base speed.</summary>
    private float pace = 1;

    private bool isLoadedWithDiamond;
    private bool horseTapIsAnimatingNow;
    private int bounceModeArtefactLevel;
    private int diamondModeArtefactLevel;

    /// <summary>Loaded legs until the next diamond.</summary>
    private int diamondModeCounter;

    /// <summary>A treasure has reached the left edge; true when a diamond came with it.</summary>
    public event Action<bool>? OnHorseArrived;

    /// <summary>Either horse was tapped; true for the first tap of a leg.</summary>
    public event Action<bool>? OnHorseTap;

    public TouchBox HorseCollider => horse.TapArea;
    public Node HorseTransform => horse.Body;
    public bool ReturningFromHangar { get; private set; }
    public bool TapSpeedBoostApplied { get; private set; }
    public bool SpeedPotionApplied { get; private set; }
    public bool MirrorModeIsActive { get; private set; }
    public bool AdSpeedUpIsActive { get; private set; }

    /// <param name="parent">The battlefield.</param>
    /// <param name="z">Before the cave, behind its pole and hangar.</param>
    public static TreasureHorse Create(Node parent, float z) =>
        parent.AddChild("TreasureHorse", z: z).Add(new TreasureHorse());

    /// <param name="horseCaveSprite">The cave, which hangs from its node.</param>
    public void Init(TiledSprite horseCaveSprite)
    {
        var middle = horseCaveSprite.Node.Y - horseCaveSprite.Bounds.Extents.Y;
        horse.Node.Y = mirror.Node.Y = middle;
        hangarAccelerationScroll.Node.X = Screen.Right - 0.8f;
        hangarAccelerationScroll.Node.Y = horseCaveSprite.Node.Y;

        calculatedSpeedX = Screen.Width * 2 / Balance.TreasureIncomeInterval;
        SpeedPotionApplied = false;
        SetAdSpeedUpMode(false);
        Reset();
        horse.TurboButton.Down += HandleTurboButtonOnDown;
        mirror.TurboButton.Down += HandleTurboButtonOnDown;
    }

    /// <summary>Back to the start of a trip.</summary>
    public void Reset()
    {
        horse.StandAt(Screen.X);
        mirror.StandAt(Screen.Right);
        horseTapIsAnimatingNow = false;
        BeginLeg(returning: false, withDiamond: false);
    }

    /// <param name="needToMove">False while the chest is full: the horses wait where they are.</param>
    public void CustomUpdate(bool needToMove)
    {
        if (needToMove)
        {
            var step = calculatedSpeedX * pace * Time.Delta * (ReturningFromHangar ? -1 : 1);
            horse.Node.LocalX += step;
            mirror.Node.LocalX -= step;
            if (ReturningFromHangar ? horse.Node.X <= Screen.X : horse.Node.X >= Screen.Right)
                TurnRound();
        }

        SetGait(needToMove ? pace : 0);
    }

    public void SimulateTap() => horse.TurboButton.SimulateClick();

    public void ApplySpeedPotion(bool apply)
    {
        SpeedPotionApplied = apply;
        UpdatePace();
    }

    public void SetAdSpeedUpMode(bool active)
    {
        AdSpeedUpIsActive = active;
        UpdatePace();
        horse.SpeedUpParticles.Emitting = mirror.SpeedUpParticles.Emitting = active;
        hangarAccelerationScroll.Node.Active = active;
    }

    public void SetMirrorMode(bool isActive) => mirror.Node.Active = MirrorModeIsActive = isActive;

    public void SetBounceMode(int artefactLevel) => bounceModeArtefactLevel = artefactLevel;

    public bool CanEnemyBounceOff() => bounceModeArtefactLevel > 0;

    public void BounceEnemyOff()
    {
        Tweens.Complete(BounceId);
        horse.Squash().Named(BounceId);
        mirror.Squash().Named(BounceId);
    }

    /// <param name="artefactLevel">At 0 no diamond ever comes.</param>
    /// <param name="forceDiamond">The next loaded leg carries one.</param>
    public void SetDiamondMode(int artefactLevel, bool forceDiamond)
    {
        diamondModeArtefactLevel = artefactLevel;
        diamondModeCounter = artefactLevel <= 0 || forceDiamond ? 0 : DrawLegsUntilDiamond();
    }

    public void SetUnlocked(bool unlocked) => Node.Active = unlocked;

    /// <summary>The first horse's body, in the world.</summary>
    public Rect GetBounds() => horse.Collider.WorldBounds;

    protected override void OnCreated()
    {
        horse = new CaveHorse(Node.AddChild("Horse"), mirror: false);
        mirror = new CaveHorse(Node.AddChild("MirrorHorse", z: 0.02f), mirror: true);
        hangarAccelerationScroll = Node.AddScroll($"x{AdFactor}", size: 36, z: -1);
        SetMirrorMode(false);
    }

    private void TurnRound()
    {
        var arrivedWithDiamond = isLoadedWithDiamond;
        var someoneDelivers = ReturningFromHangar || MirrorModeIsActive;
        var someoneLoads = !ReturningFromHangar || MirrorModeIsActive;
        BeginLeg(!ReturningFromHangar, withDiamond: someoneLoads && CountDownToDiamond());
        if (someoneDelivers)
            OnHorseArrived?.Invoke(arrivedWithDiamond);
    }

    private void BeginLeg(bool returning, bool withDiamond)
    {
        ReturningFromHangar = returning;
        isLoadedWithDiamond = withDiamond;
        TapSpeedBoostApplied = false;
        UpdatePace();
        horse.ShowLeg(loaded: returning, withDiamond);
        mirror.ShowLeg(loaded: !returning, withDiamond);
    }

    private bool CountDownToDiamond()
    {
        if (diamondModeArtefactLevel <= 0 || --diamondModeCounter > 0)
            return false;

        diamondModeCounter = DrawLegsUntilDiamond();
        return true;
    }

    private int DrawLegsUntilDiamond() =>
        (int)MathF.Round(Chance.Range(-1f, 1f) + 100f / GetHorseDiamondChance(diamondModeArtefactLevel));

    private void UpdatePace()
    {
        pace =
            (SpeedPotionApplied ? PotionFactor : 1)
            * (TapSpeedBoostApplied ? TapFactor : 1)
            * (AdSpeedUpIsActive ? AdFactor : 1);
        SetGait(pace);
    }

    private void SetGait(float gait)
    {
        horse.SetGait(gait);
        mirror.SetGait(gait);
    }

    private void HandleTurboButtonOnDown()
    {
        var firstTapPerTurn = !TapSpeedBoostApplied;
        TapSpeedBoostApplied = true;
        if (firstTapPerTurn && !horseTapIsAnimatingNow)
        {
            horseTapIsAnimatingNow = true;
            horse.Hop();
            mirror.Hop().Completed(LandFromHop);
        }

        OnHorseTap?.Invoke(firstTapPerTurn);
    }

    /// <summary>The boost begins with the landing, unless a turn has cleared it meanwhile.</summary>
    private void LandFromHop()
    {
        horseTapIsAnimatingNow = false;
        UpdatePace();
    }
}
