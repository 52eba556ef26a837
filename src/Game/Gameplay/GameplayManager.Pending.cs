namespace Torvel;

// What the game calls of features that aren't built yet. Without a body the call vanishes. A feature that brings a
// method takes its line out of here; the file goes with the last one.
public sealed partial class GameplayManager
{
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
