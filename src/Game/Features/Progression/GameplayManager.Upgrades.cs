namespace Torvel;

// The levels of the hero and his powerups, bought with coins.
public sealed partial class GameplayManager
{
    /// <summary>Dragons too. What has no entry isn't owned.</summary>
    private OrderedDictionary<UpgradeTypes, int> upgradeLevelsDictionary = [];
    private OrderedDictionary<UpgradeTypes, int> upgradeOffsetsDictionary = [];

    /// <summary>The levels that one purchase buys.</summary>
    private int upgradesMultiplier;
    private int maxHeroLevelInAllKingdoms;

    /// <summary>The upgrades button is enabled; fast taps count only from then on.</summary>
    private bool showUpgrades;

    /// <summary>Seconds until a new level bursts the aura again.</summary>
    private float auraExplosionInterval;
    private readonly HashSet<UpgradeTypes> availableUpgradesHashset = [];
    private bool heroUpgradeIsAvailable;
    private bool repositionUpgrades = true;

    private int HeroLevel => upgradeLevelsDictionary[UpgradeTypes.Hero];

    private void LoadUpgrades(SaveContainer save)
    {
        upgradeLevelsDictionary = new(save.upgradeLevelsDictionary);
        upgradeOffsetsDictionary = new(save.upgradeOffsetsDictionary);
        upgradesMultiplier = save.upgradesMultiplier;
        maxHeroLevelInAllKingdoms = save.maxHeroLevelInAllKingdoms;
        showUpgrades = save.showUpgrades;
    }

    private void StoreUpgrades(SaveContainer save)
    {
        save.upgradeLevelsDictionary = new(upgradeLevelsDictionary);
        save.upgradeOffsetsDictionary = new(upgradeOffsetsDictionary);
        save.upgradesMultiplier = upgradesMultiplier;
        save.maxHeroLevelInAllKingdoms = maxHeroLevelInAllKingdoms;
        save.showUpgrades = showUpgrades;
    }

    private void RefreshUpgradesBarIfShown()
    {
        if (gui.CurrentGameplayBarType == GameplayBarTypes.Upgrades)
            UpdateGUIUpgradesBar();
    }

    private void CountDownAura()
    {
        if (auraExplosionInterval > 0)
            auraExplosionInterval--;
        if (gui.CurrentGameplayBarType == GameplayBarTypes.Upgrades)
            ShowAuraCooldown(1 - auraExplosionInterval / Balance.AuraExplosionInterval);
    }
}
