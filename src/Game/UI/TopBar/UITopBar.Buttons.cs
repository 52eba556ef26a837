namespace Torvel;

// The buttons in the right corner with their marks, and the taps per second below them.
public sealed partial class UITopBar
{
    /// <summary>The colours of the multipliers from 1 on.</summary>
    private static readonly string[] TapMultiplierColors =
    [
        Colors.Gain.Code(),
        Color.FromHex("FCE754").Code(),
        Color.FromHex("FE0000").Code(),
    ];

    private Sprite newAchievementSprite = null!;
    private Sprite statStarSprite = null!;
    private Sprite mapExclamation = null!;
    private TextMesh tapsPerSecondText = null!;

    public Button MapButton { get; private set; } = null!;

    public Button AchievementsButton { get; private set; } = null!;

    /// <summary>The dial on the achievements button; off until it is made visible.</summary>
    public CooldownBar MissionProgressBar { get; private set; } = null!;

    /// <summary>Off until it is made visible.</summary>
    public Button DailyMissionButton { get; private set; } = null!;

    public void SetAchievementsEnabled(bool achievementsEnabled) => AchievementsButton.Visible = achievementsEnabled;

    /// <summary>Marks the achievements button while a reward waits behind it.</summary>
    public void SetNewAchievementsIcon(
        IReadOnlyDictionary<AchievementTypes, DynamicAchievementData> achievementsDictionary,
        MissionData activeMission
    )
    {
        var rewardWaits =
            activeMission.RewardWaits
            || achievementsDictionary.Values.Any(achievement =>
                achievement is { LevelCompleted: true, RewardTaken: false }
            );
        newAchievementSprite.Announce(rewardWaits, Node, Sounds.New);
    }

    /// <summary>Nothing calls it.</summary>
    public void CreateReverseAura(Vector3 position) => Attention.CreateReverseAura(Node, position);

    public void SetStatsStarAvailable(bool available) => statStarSprite.Visible = available;

    public void SetMapExclamation(bool rebornIsReady) => mapExclamation.Visible = rebornIsReady;

    /// <summary>Lifts the button in front of a node, where it takes no presses, or puts it back.</summary>
    public void SetAchievementsButtonTutorialMode(bool tutorialMode, Node? overrideParent)
    {
        AchievementsButton.Touchable = !tutorialMode;
        AchievementsButton.Node.LiftOver(tutorialMode ? overrideParent : null, ButtonDepth);
    }

    /// <summary>A multiplier other than 1, 2 or 3 changes nothing.</summary>
    public void SetTapsPerSecond(int tapsPerSecond, int multiplier)
    {
        if (TapMultiplierColors.ElementAtOrDefault(multiplier - 1) is { } color)
            tapsPerSecondText.Text = Entries.TapsPerSecond.Text(Color.White.Code(), tapsPerSecond, color, multiplier);
    }
}
