namespace Torvel;

/// <summary>
/// Knows the price and the gain of the next purchase for the hero or a damage powerup. A setter that changes nothing
/// stays silent, even when it is asked to update.
/// </summary>
public sealed class UpgradePredictor(UpgradeTypes type) : IUpgradePredictor
{
    private readonly IReadOnlyList<BigInteger> balanceDamageList = Balance.GetDamageList(type);

    /// <summary>Entry n - 1 is the price of going from level n to the next.</summary>
    private readonly IReadOnlyList<BigInteger> balanceCostList = Balance.GetUpgradeCostList(type);

    /// <summary>The place in the curves, from 1.</summary>
    private int currentLevel = -1;

    /// <summary>The entries that a powerup skipped when it was won; the player doesn't see them as levels.</summary>
    private int levelOffset = -1;
    private int targetBuys = -1;
    private BigInteger coins = -1;
    private int availableBuys;
    private BigInteger targetCost;

    public event Action<UpgradePredictor>? OnStateChanged;

    public UpgradeTypes Type { get; } = type;

    public void SetCurrentLevelAndOffset(int currentLevel, int levelOffset, bool updateState)
    {
        if ((currentLevel, levelOffset) == (this.currentLevel, this.levelOffset))
            return;

        (this.currentLevel, this.levelOffset) = (currentLevel, levelOffset);
        if (updateState)
            UpdateState();
    }

    public void SetCoins(BigInteger coins, bool updateState)
    {
        if (Utils.Change(ref this.coins, coins) && updateState)
            UpdateState();
    }

    public void SetTargetBuys(int targetBuys, bool updateState)
    {
        if (Utils.Change(ref this.targetBuys, targetBuys) && updateState)
            UpdateState();
    }

    public void UpdateState()
    {
        (availableBuys, targetCost) = (0, 0);
        var lastLevel = Math.Min(currentLevel + targetBuys, balanceCostList.Count);
        for (var level = currentLevel; level < lastLevel; level++)
        {
            targetCost += balanceCostList[level - 1];
            if (coins >= targetCost)
                availableBuys++;
        }
        OnStateChanged?.Invoke(this);
    }

    /// <summary>A purchase is made whole or not at all, also when fewer levels are left than it buys.</summary>
    public bool GetIfTargetBuysAreAvailable() => availableBuys == targetBuys;

    /// <summary>Whether the purchase would run past the end of the curve.</summary>
    public bool GetIfWillReachMaxLevelOnBuy() => currentLevel + targetBuys > balanceDamageList.Count;

    public BigInteger GetDamageForCurrentLevel() => balanceDamageList.AtClamped(currentLevel - 1);

    public BigInteger GetDamageForTargetLevel() => balanceDamageList.AtClamped(currentLevel + targetBuys - 1);

    public int GetVisualLevel() => currentLevel - levelOffset;

    public int GetTargetBuys() => targetBuys;

    /// <summary>As of the last <see cref="UpdateState"/>.</summary>
    public BigInteger GetTargetCostCoins() => targetCost;

    public int GetTargetCostDragonUpgrades() => 0;

    public override string ToString() => $"[UpgradePredictor: Type={Type}]";
}
