namespace Torvel;

// What the game calls of features that aren't built yet. Without a body the call vanishes. A feature that brings a
// method takes its line out of here; the file goes with the last one.
public sealed partial class GameplayManager
{
    // Wheels and missions

    /// <summary>Gives the wheel's section <c>videoAdsAvailable</c>; called while it is on the stack.</summary>
    partial void ShowRouletteVideoAvailability();

    /// <summary>
    /// Pays the wheel's video: the section's PrepareToWatchVideo (a late reward finds it reset), then its
    /// VideoWatchedSuccessfully.
    /// </summary>
    partial void SpinRouletteForVideo();

    /// <summary>Gives the wheel's section its buttons back; called when a currency prize has been taken.</summary>
    partial void ResetRouletteAfterVideo();

    /// <summary>Fills and subscribes to both wheels and the button that opens the first.</summary>
    partial void WireWheels();

    /// <summary>Queues the window again for a currency prize that was won and not taken.</summary>
    partial void QueueOwedRoulettePrize();

    /// <summary>Gives the wheel's section the multiplier in force when it is on the stack.</summary>
    partial void RefreshRouletteReward();

    /// <summary>On resume: an open wheel at rest gets its free spin once a day has passed since the last.</summary>
    partial void OfferFreeSpinIfDue();

    /// <summary>Fills the top bar's mission bar; subscribes to the bonus button and its window.</summary>
    partial void WireMissions();

    partial void IncrementMission(
        EnemyTypes enemyType,
        DamageTypes damageType,
        bool enemyIsPoisoned,
        bool enemyIsFrozen,
        bool enemyIsOnFire
    );

    partial void UpdateTimeAffectedPanel();

    // Tutorial

    /// <summary>Subscribes to skipping, to taps on the fade and to changes of the bottom bar.</summary>
    partial void WireTutorial();

    partial void RestoreTutorialStates();

    partial void ShowTutorialGroup(TutorialGroups group);

    partial void HideTutorial(TutorialGroups group, TutorialTypes type);

    partial void TryToShowAnyTutorial();

    // Achievements, statistics and friends

    /// <summary>Gives the map, as it opens, its rating star and the flare of a waiting friend's reward.</summary>
    partial void ShowRatingAndFriendsOnMap();

    /// <summary>Gives the social section its login state anew; called while it is on the stack.</summary>
    partial void ShowLoginBonusAsCollected();

    /// <summary>Subscribes to the section and its button.</summary>
    partial void WireAchievements();

    /// <summary>Shows the top bar's star if it is due; subscribes to the rating section and the rating window.</summary>
    partial void WireStatistics();

    /// <summary>Subscribes to the friends' records and syncs them, then to the section and the social service.</summary>
    partial void WireSocial();

    partial void IncrementAchievement(AchievementTypes type, BigInteger increment);

    partial void SetStatAndUpdateUI(StatTypes type);
}
