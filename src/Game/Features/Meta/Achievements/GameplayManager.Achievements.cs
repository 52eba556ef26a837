/*
 * Connects the achievement records to the rest of the game: progress comes in through
 * IncrementAchievement, and rewards go out through the rows' buttons. The first completion seen
 * here also reveals the achievements and shop buttons. Opening the section copies the current
 * state into its rows, and collecting a reward pays diamonds, plays the row's slide and moves the
 * record on. The records and the reveal flag are loaded from the save and stored back.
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

    /// <summary>
    /// Needs the section's rows to exist already, as it subscribes to each one. A second call on
    /// the same section would make every click run its handler twice.
    /// </summary>
    private void WireAchievements()
    {
        var section = gui.AchievementsSection;
        gui.TopBar.AchievementsButton.Clicked += HandleGUIGameplayBarAchievementsButtonOnClick;
        section.CloseButton.Clicked += HandleGUISectionsBackButtonOnClick;
        section.MissionItem.OnGetRewardButtonClicked += HandleGUIAchievementSectionMissionItemOnGetRewardButtonClicked;
        foreach (var row in section.AchievementItemsDictionary.Values)
            row.OnGetRewardButtonClicked += HandleGUIAchievementSectionAchievementItemOnGetRewardButtonClicked;
    }

    private void IncrementAchievement(AchievementTypes type, BigInteger increment)
    {
        var achievement = achievementsDictionary[type];
        // Remembered before the increment, so that the unlock is tracked only on the change to
        // completed and not on each later increment.
        var wasCompleted = achievement.LevelCompleted;
        achievement.IncrementValue(increment);
        ShowAchievementsMark();
        SetAchievementProgressBasedStatAndUpdateUI(type);
        if (!achievement.LevelCompleted)
            return;

        // Tested apart from wasCompleted, so a level that was already complete also reveals the
        // buttons.
        if (!showAchievements)
            RevealAchievements();
        if (!wasCompleted)
            TrackAchievementUnlocked(achievement);
    }

    private void RevealAchievements()
    {
        showAchievements = true;
        gui.TopBar.SetAchievementsEnabled(true);
        gui.GameplayBar.SetInAppsEnabled(true);
    }

    private void HandleGUIGameplayBarAchievementsButtonOnClick()
    {
        var section = gui.AchievementsSection;
        section.SetDiamondData(Root.WrapBigInteger(diamonds));
        foreach (var (type, row) in section.AchievementItemsDictionary)
            row.SetData(achievementsDictionary[type]);
        // Set before the sorting below, which leaves the first place free only if the mission row
        // is visible.
        section.SetMissionItemEnabled(activeMission.IsOpen);
        section.MissionItem.SetData(activeMission);
        ChangeGUISection(SectionTypes.Achievements);
        section.SortAchievementItems(achievementsDictionary);
        section.ResetAchievementsScrollBarPosition();
    }

    private void HandleGUIAchievementSectionAchievementItemOnGetRewardButtonClicked(
        Vector2 buttonPosition,
        AchievementTypes associatedType
    )
    {
        var section = gui.AchievementsSection;
        var row = section.AchievementItemsDictionary[associatedType];
        var achievement = achievementsDictionary[associatedType];
        // Read before the record moves on; afterwards TargetReward is that of the next level.
        var reward = achievement.TargetReward;
        CollectCurrencyByParts(
            new(CurrencyTypes.Diamonds, reward, "Achievements", new Vector3(buttonPosition, 0))
            {
                Delay = 0.5f,
                TargetOverridePosition = PoolFlight.InFrontOf(section.DiamondsPad.GetSpritePosition()),
                TargetParent = section,
                TweenID = UIAchievementsSection.RewardEffectsKey,
            }
        );
        // The order matters: the outgoing picture is taken from the old record, then the record
        // advances, then SetData fills the face that is sliding in.
        row.GetRewardWithEffects();
        achievement.TakeRewardAndGoToNextLevel();
        ShowAchievementsMark();
        row.SetData(achievement);
        // Comes after the record has advanced, so that the newly collected level can count.
        SetStatAndUpdateUI(StatTypes.AchievementsStars);
        TrackAchievementCollected(achievement, reward);
    }

    /// <summary>The event names the level before the one that was completed.</summary>
    private void TrackAchievementUnlocked(DynamicAchievementData achievement)
    {
        var levels = Balance.StaticAchievementsDataDictionary[achievement.Type].TargetValuesList;
        Track(
            "achievementUnlocked",
            ("achievementName", achievement.Type.ToString()),
            ("achievementLevel", achievement.CurrentLevel),
            ("totalAchievementUnlocked", levels.Count)
        );
        Root.Adjust.Track(AdjustEvents.achievementUnlocked);
    }

    /// <summary>
    /// Called after the record has moved on, so the level is the one just collected. The first
    /// level is therefore sent as 0 here, but as -1 when it was unlocked.
    /// </summary>
    private void TrackAchievementCollected(DynamicAchievementData achievement, BigInteger reward) =>
        Track(
            "achievementCollected",
            ("achievementName", achievement.Type.ToString()),
            ("achievementLevel", achievement.CurrentLevel),
            ("rewardAmount", Utils.ConvertBigIntegerToUlong(reward)),
            ("rewardType", nameof(CurrencyTypes.Diamonds)),
            ("totalAchievementCollected", Balance.StaticAchievementsDataDictionary[achievement.Type].RewardsList.Count)
        );

    /// <summary>
    /// The mark takes in the active mission as well as the achievements.
    /// </summary>
    private void ShowAchievementsMark() => gui.TopBar.SetNewAchievementsIcon(achievementsDictionary, activeMission);
}
