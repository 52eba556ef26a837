/*
 * Keeps the active mission and the bonus day that gave it, moves them to and from the save, and
 * counts kills. LoadMissions has to run first, since activeMission is null until then and the
 * other methods read it. IncrementMission asks MissionRules whether a kill fits, and
 * ShowMissionProgress brings the top bar into line after a change.
 */
namespace Torvel;

// The daily mission, and the day of the bonus that gave it.
public sealed partial class GameplayManager
{
    private MissionData activeMission = null!;

    /// <summary>A local date.</summary>
    private DateTime lastMissionAssignDate;

    /// <summary>The day on the bonus strip, from 1.</summary>
    private int currentMissionDay;
    private int sequentialMissionDays;

    private void LoadMissions(SaveContainer save)
    {
        lastMissionAssignDate = save.lastMissionAssignDate;
        currentMissionDay = save.currentMissionDay;
        sequentialMissionDays = save.sequentialMissionDays;
        // The arguments go by position, so their order must follow the constructor's.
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
        // Mirrors LoadMissions field by field; a value added to only one of them would not survive
        // a save and load.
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

    private void IncrementMission(
        EnemyTypes enemyType,
        DamageTypes damageType,
        bool enemyIsPoisoned,
        bool enemyIsFrozen,
        bool enemyIsOnFire
    )
    {
        // Target and weapon must both fit. For a mission of monsters by poison, a strong monster
        // killed with the spear counts if it was poisoned at the time, while a boss does not.
        if (
            !MissionRules.IsTarget(activeMission.TargetType, enemyType)
            || !MissionRules.IsWeapon(
                activeMission.TargetWeaponType,
                damageType,
                enemyIsPoisoned,
                enemyIsFrozen,
                enemyIsOnFire
            )
        )
            return;

        activeMission.CurrentValue++;
        ShowMissionProgress();
    }

    private void ShowMissionProgress()
    {
        // The bar shows only while the mission is open; the achievements mark is renewed either
        // way.
        gui.TopBar.MissionProgressBar.Visible = activeMission.IsOpen;
        gui.TopBar.MissionProgressBar.CooldownValue = activeMission.Progress;
        ShowAchievementsMark();
    }
}
