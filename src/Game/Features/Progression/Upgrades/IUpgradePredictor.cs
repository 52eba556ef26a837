namespace Torvel;

/// <summary>What a purchase needs to know of the thing that gains levels, be it the hero, a powerup or a dragon.</summary>
public interface IUpgradePredictor
{
    UpgradeTypes Type { get; }

    /// <summary>The levels that one purchase buys.</summary>
    int GetTargetBuys();

    bool GetIfTargetBuysAreAvailable();

    BigInteger GetTargetCostCoins();

    int GetTargetCostDragonUpgrades();

    void SetCurrentLevelAndOffset(int currentLevel, int levelOffset, bool updateState);
}
