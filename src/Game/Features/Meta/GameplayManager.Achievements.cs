/*
 * Carries the achievement records and the flag for their buttons between the save and the running
 * game; whatever one method reads, the other has to write, or it is lost on the next load.
 */
namespace Torvel;

// Achievements and their levels.
public sealed partial class GameplayManager
{
    private OrderedDictionary<AchievementTypes, DynamicAchievementData> achievementsDictionary = [];

    /// <summary>Enables the shop's button too.</summary>
    private bool showAchievements;

    private void LoadAchievements(SaveContainer save)
    {
        achievementsDictionary = save.achievementsDictionary.CopyRecords();
        showAchievements = save.showAchievements;
    }

    private void StoreAchievements(SaveContainer save)
    {
        save.achievementsDictionary = achievementsDictionary.CopyRecords();
        save.showAchievements = showAchievements;
    }
}
