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
}
