namespace Torvel;

// Which tutorial step shows, and which groups wait.
public sealed partial class GameplayManager
{
    /// <summary>The next step of each group; its number of steps once it is finished.</summary>
    private OrderedDictionary<TutorialGroups, int> tutorialIndexesDictionary = [];
    private readonly List<TutorialGroups> activeTutorialGroupsList = [];
    private (TutorialGroups Group, int Step)? activeTutorial;

    /// <summary>Until the game has started, groups that are asked for wait in the set below.</summary>
    private bool enableTutorials;
    private readonly HashSet<TutorialGroups> earlyTutorialsHashset = [];

    private void LoadTutorial(SaveContainer save)
    {
        tutorialIndexesDictionary = new(save.tutorialIndexesDictionary);
    }

    private void StoreTutorial(SaveContainer save)
    {
        save.tutorialIndexesDictionary = new(tutorialIndexesDictionary);
    }

    private bool GetIfTutorialGroupIsComplete(TutorialGroups group) =>
        tutorialIndexesDictionary[group] >= TUTORIALS_BY_GROUP[group].Count;

    /// <summary>It is then never shown.</summary>
    private void MarkTutorialGroupComplete(TutorialGroups group) =>
        tutorialIndexesDictionary[group] = TUTORIALS_BY_GROUP[group].Count;
}
