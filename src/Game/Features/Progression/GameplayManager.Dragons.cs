namespace Torvel;

// Winning, hatching and upgrading the helper dragons.
public sealed partial class GameplayManager
{
    private bool showDragons;
    private BigInteger monstersLeftForNextDragonUnlock;

    /// <summary>Levels that were granted and not yet spent.</summary>
    private int undistributedDragonUpgrades;

    /// <summary>The amends for the dragons that version 1.54 took: -1 not owed, 0 owed, 1 paid.</summary>
    private int dragon154RewardCollected;

    /// <summary>The first dragon, while it waits for its kills.</summary>
    private UpgradeTypes? dragonUpgradeTypeToUnlockWithMonsters;

    /// <summary>The dragon that the next reborn gives.</summary>
    private UpgradeTypes? dragonUpgradeTypeToUnlockWithPrestige;
    private readonly HashSet<UpgradeTypes> availableDragonUnlocksHashset = [];
    private int availableDragonSummonMask;
    private bool repositionDragons = true;

    private void LoadDragons(SaveContainer save)
    {
        showDragons = save.showDragons;
        monstersLeftForNextDragonUnlock = save.monstersLeftForNextDragonUnlock;
        undistributedDragonUpgrades = save.undistributedDragonUpgrades;
        dragon154RewardCollected = save.dragon154RewardCollected;
        FindDragonsToUnlock();
    }

    private void StoreDragons(SaveContainer save)
    {
        save.showDragons = showDragons;
        save.monstersLeftForNextDragonUnlock = monstersLeftForNextDragonUnlock;
        save.undistributedDragonUpgrades = undistributedDragonUpgrades;
        save.dragon154RewardCollected = dragon154RewardCollected;
    }

    /// <summary>Earned, but still in its egg.</summary>
    private bool IsUnhatched(UpgradeTypes dragon) =>
        upgradeLevelsDictionary.GetValueOrDefault(dragon) == 1
        && upgradeOffsetsDictionary.GetValueOrDefault(dragon) == 0;

    private void FindDragonsToUnlock()
    {
        var dragons = Balance.DragonHelpersUnlockList.Select(GetUpgradeTypeForHelper).ToList();
        var firstNotEarned = dragons.FindIndex(dragon => !upgradeLevelsDictionary.ContainsKey(dragon));
        dragonUpgradeTypeToUnlockWithPrestige = firstNotEarned < 0 ? null : dragons[firstNotEarned];
        if (dragons is not [var first, ..] || !IsUnhatched(first))
            return;

        dragonUpgradeTypeToUnlockWithMonsters = first;
        if (monstersLeftForNextDragonUnlock < 0 || monstersLeftForNextDragonUnlock > Balance.KillMonstersToUnlockDragon)
            monstersLeftForNextDragonUnlock = Balance.KillMonstersToUnlockDragon;
    }
}
