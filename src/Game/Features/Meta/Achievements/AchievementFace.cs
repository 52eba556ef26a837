/*
 * Draws the contents of one achievement row and refills them from a progress record. OnCreated
 * builds the sprites, texts and button once, with only the icon depending on the type; Show then
 * sets everything that changes with the record, and needs those parts to exist. AchievementItem
 * moves the face as a whole, and adds a second one for the level that slides out.
 */
namespace Torvel;

/// <summary>All of an achievement's row that slides: icon, target, stars, progress and the reward's button.</summary>
public sealed class AchievementFace(AchievementTypes type) : Component
{
    private const float StarStep = 0.66f;
    private const float Margin = 0.32f;

    private readonly List<Sprite> starSprites = [];
    private Sprite iconSprite = null!;
    private TextMesh descriptionText = null!;
    private TextMesh progressText = null!;
    private CustomProgressBar progressBar = null!;
    private TextMesh getRewardText = null!;
    private Sprite rewardSprite = null!;
    private TextMesh rewardAmountText = null!;

    public Button GetRewardButton { get; private set; } = null!;
    public Vector2 IconPosition => new(iconSprite.Node.X, iconSprite.Node.Y);

    /// <summary>
    /// Two types borrow another type's picture through a second call. The others use their enum
    /// number padded to two digits, so a value of 3 gives achievementIcon_03.
    /// </summary>
    public static string IconOf(AchievementTypes type) =>
        type switch
        {
            AchievementTypes.CompleteXKingdoms => IconOf(AchievementTypes.KillXBosses),
            AchievementTypes.WalkXKMs => IconOf(AchievementTypes.UpgradePlayerLevelXTimes),
            _ => $"achievementIcon_{(int)type:00}",
        };

    public void Show(DynamicAchievementData achievement)
    {
        var (current, target) = (achievement.CurrentValue, achievement.TargetValue);
        descriptionText.Text = achievement.GetTargetString();
        // CurrentLevel counts from 0 and is -1 before the first collection, so adding one gives
        // the number of stars: -1 lights none, 2 lights three.
        MeritStars.LightFirst(starSprites, achievement.CurrentLevel + 1);
        progressText.Text = $"{Root.WrapBigInteger(current)} / {Root.WrapBigInteger(target)}";
        progressBar.SetValue(Utils.GetBigIntegerPercentage(target, current));
        ShowReward(achievement);
    }

    protected override void OnCreated()
    {
        iconSprite = Node.AddSprite(IconOf(type));
        iconSprite.Left = Screen.Left + Margin;
        // The button comes before the texts, because its left edge limits how wide they may get.
        AddButton();

        var left = iconSprite.Right + Margin;
        var right = GetRewardButton.Left - Margin / 2;
        descriptionText = Node.AddText("", 40, left, 0.42f, anchor: Anchor.MiddleLeft, wrap: right - left);
        for (var i = 0; i < MAX_ACHIEVEMENT_LEVEL; i++)
            starSprites.Add(Node.AddSprite(MeritStars.Picture, left + (i + 0.45f) * StarStep, -0.5f, scale: 0.8f));

        // The progress text starts after the last star, so the list needs at least one star by
        // now.
        var afterStars = starSprites[^1].Right + UIScreenOffset;
        progressText = Node.AddText(
            "",
            34,
            afterStars,
            -0.53f,
            anchor: Anchor.MiddleLeft,
            color: Colors.Muted,
            maxWidth: right - afterStars
        );
    }

    private void AddButton()
    {
        GetRewardButton = Node.AddButton("GetRewardButton", Skin.Button, y: -0.26f);
        GetRewardButton.Right = Screen.Right - Margin;
        rewardSprite = GetRewardButton.Content.AddSprite("diamonds", y: 0.27f);
        rewardAmountText = GetRewardButton.Content.AddText("", 44, y: 0.25f);
        getRewardText = GetRewardButton.WithLabel("", 30).Label;

        // Centred over the button, so the button's right edge has to be set first.
        progressBar = Node.AddPart(new CustomProgressBar(Colors.Diamond), GetRewardButton.CenterX, 0.76f);
        progressBar.SetDimensions(264, 42);
    }

    private void ShowReward(DynamicAchievementData achievement)
    {
        var finished = achievement.AllLevelsCompleted;
        // The button works only while a completed level waits to be collected. Once all levels are
        // collected RewardTaken stays true and keeps it off.
        GetRewardButton.SetAvailable(achievement.LevelCompleted && !achievement.RewardTaken);
        getRewardText.Text = (finished ? Entries.Completed : Entries.GetReward).Text();
        // With the reward hidden below, the label moves up into the room that it leaves.
        getRewardText.Node.LocalY = finished ? 0.08f : -0.22f;
        rewardAmountText.Text = Root.WrapBigInteger(achievement.TargetReward);
        // Lined up after the amount is set, since the row depends on how wide that text is.
        Placing.Row(0, gap: 0.04f, rewardSprite, rewardAmountText);
        rewardSprite.Visible = rewardAmountText.Visible = !finished;
    }
}
