/*
 * Gives the attribution events their tokens as compile-time constants. Each value comes from
 * nameof, so a token equals its identifier, letter for letter, and renaming a constant also
 * renames the event that the service receives. To keep a token while renaming, replace nameof with
 * the old text. AdjustCustomWrapper passes such a token on and uses it as the key of its cache.
 */
namespace Torvel;

/// <summary>
/// The tokens of the attribution events. Until a service assigns tokens, each is the name of its event.
/// </summary>
public static class AdjustEvents
{
    /// <summary>
    /// The leading underscore is part of the token, here and in the next one.
    /// </summary>
    public const string _gameStarted = nameof(_gameStarted);
    public const string _gameUpdated = nameof(_gameUpdated);
    public const string achievementUnlocked = nameof(achievementUnlocked);
    public const string armorUnlocked = nameof(armorUnlocked);
    /// <summary>
    /// Spelt with an i in the token, though methods elsewhere in the game say Artefacts; a search
    /// for one spelling misses the other.
    /// </summary>
    public const string artifactUnlocked = nameof(artifactUnlocked);
    public const string artifactUpgraded = nameof(artifactUpgraded);
    public const string bossAttack = nameof(bossAttack);
    public const string bossKilled = nameof(bossKilled);
    public const string chestsSpent = nameof(chestsSpent);
    public const string dailyBonusCollected = nameof(dailyBonusCollected);
    public const string firstPurchase = nameof(firstPurchase);
    public const string ghostAttack = nameof(ghostAttack);
    public const string ghostKilled = nameof(ghostKilled);
    public const string goldenRainSummoned = nameof(goldenRainSummoned);
    public const string helperUnlocked = nameof(helperUnlocked);
    public const string ingredientCrafted = nameof(ingredientCrafted);
    public const string ingredientPurchased = nameof(ingredientPurchased);
    /// <summary>
    /// The same text as the player attribute in LeanplumCustomWrapper, but declared separately:
    /// renaming one leaves the other as it is.
    /// </summary>
    public const string isTutorialComplete = nameof(isTutorialComplete);
    public const string kingdomChanged = nameof(kingdomChanged);
    public const string kingdomFreed = nameof(kingdomFreed);
    public const string megabossAttack = nameof(megabossAttack);
    public const string megabossKilled = nameof(megabossKilled);
    public const string potionResearchSkipped = nameof(potionResearchSkipped);
    public const string potionRoomUnlocked = nameof(potionRoomUnlocked);
    public const string potionUsed = nameof(potionUsed);
    public const string purchaseFreeCurrency = nameof(purchaseFreeCurrency);
    /// <summary>
    /// The token of every purchase that is tracked with a price and a transaction, so a rename
    /// affects all of that revenue data.
    /// </summary>
    public const string purchaseIAP = nameof(purchaseIAP);
    public const string ratingShared = nameof(ratingShared);
    public const string ratingStarUnlocked = nameof(ratingStarUnlocked);
    public const string showAchievementsMenu = nameof(showAchievementsMenu);
    public const string showArmorShopMenu = nameof(showArmorShopMenu);
    public const string showArtifactsMenu = nameof(showArtifactsMenu);
    public const string showChestMenu = nameof(showChestMenu);
    public const string showGoblinsMenuSwordsMenu = nameof(showGoblinsMenuSwordsMenu);
    public const string showLeaderboard = nameof(showLeaderboard);
    public const string showMainMenu = nameof(showMainMenu);
    public const string showMapMenu = nameof(showMapMenu);
    public const string showMoreOptionsMenu = nameof(showMoreOptionsMenu);
    public const string showNotEnoughPopup = nameof(showNotEnoughPopup);
    public const string showPotionsMenu = nameof(showPotionsMenu);
    public const string showRatingsMenu = nameof(showRatingsMenu);
    public const string showRouletteMenu = nameof(showRouletteMenu);
    public const string showShopMenu = nameof(showShopMenu);
    public const string showSocialMenu = nameof(showSocialMenu);
    public const string swordPurchased = nameof(swordPurchased);
    public const string swordRoomUnlocked = nameof(swordRoomUnlocked);
    /// <summary>
    /// Also the beginning of the more specific tokens below. Compare whole tokens, since a prefix
    /// match would count those as well.
    /// </summary>
    public const string watchVideoAd = nameof(watchVideoAd);
    public const string watchVideoAdAutoTapHelper = nameof(watchVideoAdAutoTapHelper);
    public const string watchVideoAdChestDoubleUp = nameof(watchVideoAdChestDoubleUp);
    public const string watchVideoAdFreeInApp = nameof(watchVideoAdFreeInApp);
    public const string watchVideoAdGetIngredients = nameof(watchVideoAdGetIngredients);
    public const string watchVideoAdGoldenDragon = nameof(watchVideoAdGoldenDragon);
    public const string watchVideoAdMultiplierWheel = nameof(watchVideoAdMultiplierWheel);
    public const string watchVideoAdRageMode = nameof(watchVideoAdRageMode);
    public const string watchVideoAdShortMegaRewardBoost = nameof(watchVideoAdShortMegaRewardBoost);
    /// <summary>
    /// Has no "Ad" after "watchVideo", so a filter on "watchVideoAd" leaves it out.
    /// </summary>
    public const string watchVideoHorseSpeedUp = nameof(watchVideoHorseSpeedUp);
    /// <summary>
    /// The spelling is part of the token, so correcting it would begin a new event.
    /// </summary>
    public const string wheelSpinned = nameof(wheelSpinned);

    // Nothing sends these.
    public const string manaRefreshed = nameof(manaRefreshed);
    /// <summary>
    /// Having a constant here sends nothing by itself; a caller must pass it to Track.
    /// </summary>
    public const string showMegaBossMenu = nameof(showMegaBossMenu);
    public const string showTropheysMenu = nameof(showTropheysMenu);
    public const string watchVideoAdUpgradesCoins = nameof(watchVideoAdUpgradesCoins);
}
