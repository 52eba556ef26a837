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
    private readonly OrderedDictionary<UpgradeTypes, UpgradePredictor> upgradePredictorsDictionary = [];

    /// <summary>The upgrades whose next purchase the coins cover.</summary>
    private readonly HashSet<UpgradeTypes> availableUpgradesHashset = [];

    private int HeroLevel => upgradeLevelsDictionary[UpgradeTypes.Hero];
    private bool HeroUpgradeIsAvailable => availableUpgradesHashset.Contains(UpgradeTypes.Hero);

    /// <summary>The hero's strongest strike, without any bonus.</summary>
    private BigInteger HeroBaseDamage => player.GetActualDamage(PlayerController.FullDamage, includingEquipment: false);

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

    private void UnlockUpgrades()
    {
        showUpgrades = true;
        gui.GameplayBar.SetUpgradesEnabled(true);
    }

    /// <summary>Gives it at its first level. The offset is the number of entries of its curves that it skips.</summary>
    private void StartUpgrade(UpgradeTypes type, int offset = 0) =>
        (upgradeLevelsDictionary[type], upgradeOffsetsDictionary[type]) = (offset + 1, offset);

    /// <summary>Only the dragons keep their levels.</summary>
    private void GiveUpUpgrades()
    {
        foreach (var table in new[] { upgradeLevelsDictionary, upgradeOffsetsDictionary })
            table.RemoveWhere((type, _) => type != UpgradeTypes.Hero && !GetIfUpgradeIsHelperDragon(type));
        StartUpgrade(UpgradeTypes.Hero);
    }

    private void CreateUpgradePredictor(UpgradeTypes type)
    {
        var predictor = new UpgradePredictor(type);
        upgradePredictorsDictionary.Add(type, predictor);
        predictor.OnStateChanged += HandleUpgradePredictorStateChanged;
        predictor.SetCoins(coins, updateState: false);
        predictor.SetTargetBuys(upgradesMultiplier, updateState: false);
        predictor.SetCurrentLevelAndOffset(
            upgradeLevelsDictionary[type],
            upgradeOffsetsDictionary[type],
            updateState: true
        );
    }

    /// <summary>The buttons follow the coins that the counter shows, so those in the air buy nothing yet.</summary>
    private void GiveCoinsToUpgradePredictors(BigInteger shownCoins)
    {
        foreach (var (_, predictor) in upgradePredictorsDictionary)
            predictor.SetCoins(shownCoins, updateState: true);
    }

    /// <summary>The purchase of both bars.</summary>
    private void HandleGUIUpgradesBarOnUpgradeButtonClicked(UpgradeTypes upgradeType)
    {
        IUpgradePredictor predictor = GetIfUpgradeIsHelperDragon(upgradeType)
            ? dragonUpgradePredictorsDictionary[upgradeType]
            : upgradePredictorsDictionary[upgradeType];

        // The buttons of a bar that is sliding out no longer follow what the player has.
        if (!predictor.GetIfTargetBuysAreAvailable())
            return;

        if (predictor is DragonUpgradePredictor dragon)
            BuyDragonLevel(dragon);
        else
            BuyLevels((UpgradePredictor)predictor);

        Sound.PlaySound(Sounds.UpgradeBuy1);
        IncrementAchievement(AchievementTypes.TapXTimes, 1);
    }

    /// <summary>The predictor still has the price of this purchase, until its state is updated.</summary>
    private void RaiseLevel(IUpgradePredictor predictor)
    {
        var level = upgradeLevelsDictionary[predictor.Type] += predictor.GetTargetBuys();
        predictor.SetCurrentLevelAndOffset(level, upgradeOffsetsDictionary[predictor.Type], updateState: false);
    }

    private void BuyLevels(UpgradePredictor predictor)
    {
        var price = predictor.GetTargetCostCoins();
        var isHero = predictor.Type == UpgradeTypes.Hero;
        RaiseLevel(predictor);
        if (isHero)
            ApplyNewHeroLevel();
        if (!price.IsZero)
        {
            Spend(CurrencyTypes.Coins, price, "Upgrades");
            OnCoinsChangedUpdateUI(Time.Stamp());
        }

        // The coins shown may be the same as before, when as many were still in the air.
        predictor.UpdateState();
        gui.UpgradesBar.UpgradeItemsDictionary[predictor.Type].PlayBuyFX();
        if (isHero && !HeroUpgradeIsAvailable)
        {
            HideTutorial(TutorialGroups.BossGone, TutorialTypes.TapDamageUpgrade);
            HideTutorial(TutorialGroups.BossDead, TutorialTypes.TapDamageUpgrade);
            HideTutorial(TutorialGroups.UpgradesReminder, TutorialTypes.TapDamageUpgrade);
        }
    }

    private void ApplyNewHeroLevel()
    {
        player.SyncLevel(HeroLevel);
        IncrementAchievement(AchievementTypes.UpgradePlayerLevelXTimes, 1);
        miniPool.CreatePlayerUpgradeLevelEffect(new Vector3(player.GetCollisionBounds().Center, -7));
        if (auraExplosionInterval <= 0)
        {
            RestartAura();
            BurstPlayerAura();
        }

        maxHeroLevelInAllKingdoms = Math.Max(maxHeroLevelInAllKingdoms, HeroLevel);
        if (TryUnlockRings())
            ShowTutorialGroup(TutorialGroups.EquipmentRings);

        foreach (var dragon in dragonUpgradePredictorsDictionary.Values)
            dragon.SetBaseDamage(HeroBaseDamage, updateState: false);
    }

    private void RestartAura()
    {
        auraExplosionInterval = Balance.AuraExplosionInterval;
        ShowAuraCooldown();
    }

    private void CountDownAura()
    {
        if (auraExplosionInterval > 0)
            auraExplosionInterval--;
        if (UpgradesBarIsShown)
            ShowAuraCooldown();
    }
}
