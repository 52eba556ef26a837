namespace Torvel;

// What the long trials read of the running game. A save can't tell it: reading one puts wrong amounts right.
public sealed partial class GameplayManager
{
    /// <summary>Comes before the hit takes the boss's health.</summary>
    internal event Action<BossController, Hit>? OnBossHit;

    /// <summary>All that the player can spend.</summary>
    internal IEnumerable<(string Name, BigInteger Amount)> Balances =>
        [
            ("coins", coins),
            ("diamonds", diamonds),
            ("skulls", skulls),
            ("treasures", treasures),
            ("dragon upgrades", undistributedDragonUpgrades),
            .. ingredientAmountsDictionary.Select(entry => (entry.Key.ToString(), (BigInteger)entry.Value)),
        ];

    /// <summary>The monsters and projectiles that are out of their pools.</summary>
    internal IEnumerable<Component> FieldedEntities => [.. monstersList, .. allProjectilesList];

    internal BossController? FoughtBoss => RushingBoss;

    internal TutorialGroups? RunningTutorial => activeTutorial?.Group;

    internal bool CanBeReborn => IsRebornReady;

    internal bool CanExchangeTreasures => horseUnlocked && treasures >= GetMinimumTreasuresToConvert();

    /// <summary>The next purchases of the hero and of the powerups that he has won.</summary>
    internal IEnumerable<UpgradePredictor> UpgradeOffers => upgradePredictorsDictionary.Values;

    internal IEnumerable<DragonUpgradePredictor> DragonOffers => dragonUpgradePredictorsDictionary.Values;

    /// <summary>Fills a container as a save would, without the cost of writing it.</summary>
    internal void CopyStateTo(SaveContainer state) => Store(state);
}
