/*
 * Captures the daily bonus strip and the row of a finished mission. Open starts a game on a chosen
 * day of the strip and opens its window, and the caller then presses that day's node. The mission
 * row needs another save, which CompleteMission fills, and is reached through the achievements
 * button.
 */
namespace Torvel.Playtest;

/// <summary>The fourth day of the bonus strip, before and after its chest is picked, and a mission that is done.</summary>
internal sealed class DailyBonusStop : TourStop
{
    public override void Visit(Studio studio)
    {
        var game = Open(studio, day: 4);
        studio.Shot("daily-mission");
        // The node's name carries the day, so it must match the day given to Open.
        game.PressAndWait(game.FindNode("Day4"));
        studio.Shot("daily-mission-picked");

        game = studio.Start(CompleteMission);
        game.PressAndWait(game.Find<UITopBar>().AchievementsButton);
        studio.Shot("daily-mission-row");
        game.PressAndWait(game.Find<DailyMissionAchievementItem>().GetRewardButton);
        studio.Shot("daily-mission-done");
    }

    public override void Film(Studio studio)
    {
        var game = Open(studio, day: 6);
        game.PressAndWait(game.FindNode("Day6"));
        game.Press(game.Find<DailyMissionWindow>().ActionButton);
        studio.Film("daily-bonus-paid", pictures: 8, seconds: 0.2f, area: Screen);
    }

    /// <summary>With every kind of reward at once, which takes the most room.</summary>
    private static void CompleteMission(SaveContainer save)
    {
        StartingSaves.Middle(save);
        save.activeMissionTargetType = MissionData.TargetTypes.Monsters;
        save.activeMissionTargetWeaponType = MissionData.TargetWeaponTypes.Cannon;
        // Target and current value are equal, 50 of 50, which makes the mission complete.
        save.activeMissionTargetValue = save.activeMissionCurrentValue = 50;
        save.activeMissionRewardDiamonds = save.activeMissionRewardSkulls = 25;
        (save.activeMissionRewardIngredients, save.activeMissionRewardTaken) = (true, false);
    }

    private static GameDriver Open(Studio studio, int day)
    {
        // Stores the day before the wanted one, assigned yesterday by local date, so that the game
        // itself moves on. For day 4 the save holds day 3.
        var game = studio.Start(save =>
        {
            StartingSaves.Middle(save);
            (save.currentMissionDay, save.lastMissionAssignDate) = (day - 1, Time.LocalNow.Date.AddDays(-1));
            save.activeMissionTargetType = MissionData.TargetTypes.Monsters;
        });
        game.PressAndWait(game.Find<UITopBar>().DailyMissionButton);
        return game;
    }
}
