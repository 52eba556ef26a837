namespace Torvel;

/// <summary>
/// Knows a dragon's damage, and whether it can hatch or gain a level now. A setter that changes nothing stays silent,
/// even when it is asked to update.
/// </summary>
public sealed class DragonUpgradePredictor(UpgradeTypes type, DragonHelperTypes helperType) : IUpgradePredictor
{
    private readonly IReadOnlyList<float> balanceDamageMultipliersList = Balance.DragonHelperDamageDictionary[
        helperType
    ];

    /// <summary>At 1 the dragon is still an egg; the player sees one level less.</summary>
    private int currentLevel = -1;
    private int levelOffset = -1;
    private BigInteger baseDamage;
    private BigInteger monstersLeftToUnlock = 1;
    private int undistributedUpgrades = -1;
    private bool isAvailable;
    private int targetCost;

    public event Action<DragonUpgradePredictor>? OnStateChanged;

    public UpgradeTypes Type { get; } = type;
    public DragonHelperTypes HelperType { get; } = helperType;

    public void SetCurrentLevelAndOffset(int currentLevel, int levelOffset, bool updateState)
    {
        var changed =
            Utils.Change(ref this.currentLevel, currentLevel) | Utils.Change(ref this.levelOffset, levelOffset);
        UpdateStateIf(changed && updateState);
    }

    /// <summary>The hero's strongest strike without bonuses, of which the dragon deals a multiple.</summary>
    public void SetBaseDamage(BigInteger baseDamage, bool updateState) =>
        UpdateStateIf(Utils.Change(ref this.baseDamage, baseDamage) && updateState);

    public void SetMonstersLeftToUnlock(BigInteger monstersLeftToUnlock, bool updateState) =>
        UpdateStateIf(Utils.Change(ref this.monstersLeftToUnlock, monstersLeftToUnlock) && updateState);

    public void SetUndistributedUpgrades(int undistributedUpgrades, bool updateState) =>
        UpdateStateIf(Utils.Change(ref this.undistributedUpgrades, undistributedUpgrades) && updateState);

    public void UpdateState()
    {
        targetCost = GetVisualLevel();
        isAvailable = GetIfNotUnlocked()
            ? monstersLeftToUnlock.IsZero
            : undistributedUpgrades >= targetCost && !GetIfWillReachMaxLevelOnBuy();
        OnStateChanged?.Invoke(this);
    }

    public bool GetIfNotUnlocked() => currentLevel == 1 && levelOffset == 0;

    /// <summary>Whether the dragon is at its last level.</summary>
    public bool GetIfWillReachMaxLevelOnBuy() => currentLevel >= balanceDamageMultipliersList.Count;

    public bool GetIfTargetBuysAreAvailable() => isAvailable;

    public int GetVisualLevel() => currentLevel - levelOffset - 1;

    public BigInteger GetDamageForCurrentLevel() =>
        Utils.MultiplyBigIntegerByFloat(baseDamage, GetDamageMultiplierForCurrentLevel());

    public float GetDamageMultiplierForCurrentLevel() => balanceDamageMultipliersList.AtClamped(currentLevel - 1);

    public BigInteger GetMonstersLeftToUnlock() => monstersLeftToUnlock;

    public int GetTargetBuys() => 1;

    public BigInteger GetTargetCostCoins() => 0;

    /// <summary>As of the last <see cref="UpdateState"/>.</summary>
    public int GetTargetCostDragonUpgrades() => targetCost;

    public override string ToString() => $"[UpgradePredictor: Type={Type}]";

    private void UpdateStateIf(bool isDue)
    {
        if (isDue)
            UpdateState();
    }
}
