namespace Torvel;

// The daily bonus and its mission.
public sealed partial class GameplayManager
{
    private MissionData activeMission = null!;

    /// <summary>A local date.</summary>
    private DateTime lastMissionAssignDate;

    /// <summary>The day on the bonus strip, from 1.</summary>
    private int currentMissionDay;
    private int sequentialMissionDays;
    private bool timeAffectedPanelShowDailyMission;

    private void LoadMissions(SaveContainer save)
    {
        lastMissionAssignDate = save.lastMissionAssignDate;
        currentMissionDay = save.currentMissionDay;
        sequentialMissionDays = save.sequentialMissionDays;
        activeMission = new MissionData(
            save.activeMissionTargetType,
            save.activeMissionTargetWeaponType,
            save.activeMissionTargetValue,
            save.activeMissionCurrentValue,
            save.activeMissionRewardDiamonds,
            save.activeMissionRewardSkulls,
            save.activeMissionRewardIngredients,
            save.activeMissionRewardTaken
        );
    }

    private void StoreMissions(SaveContainer save)
    {
        save.lastMissionAssignDate = lastMissionAssignDate;
        save.currentMissionDay = currentMissionDay;
        save.sequentialMissionDays = sequentialMissionDays;
        save.activeMissionTargetType = activeMission.TargetType;
        save.activeMissionTargetWeaponType = activeMission.TargetWeaponType;
        save.activeMissionTargetValue = activeMission.TargetValue;
        save.activeMissionCurrentValue = activeMission.CurrentValue;
        save.activeMissionRewardDiamonds = activeMission.RewardDiamonds;
        save.activeMissionRewardSkulls = activeMission.RewardSkulls;
        save.activeMissionRewardIngredients = activeMission.RewardIngredients;
        save.activeMissionRewardTaken = activeMission.RewardTaken;
    }
}
