/*
 * Draws the daily mission's row and refills it from the mission. OnCreated lays out the fixed
 * parts from both edges inwards, leaving the middle to the description. SetData then writes the
 * texts, progress and button state, and has to come after that. The reward's pictures and amounts
 * get their horizontal places only in ShowReward, since these depend on the text widths. A click
 * is passed on through the event, and the row itself pays nothing.
 */
namespace Torvel;

/// <summary>The mission's row, above the achievements: what is left to do, and what it pays.</summary>
public sealed class DailyMissionAchievementItem : Component, IHasBounds
{
    /// <summary>The gaps between the row's columns, as a share of its width.</summary>
    private const float GapShare = 0.025f;
    /// <summary>
    /// Shared by the reward's label, pictures and amounts, which keeps them on one line.
    /// </summary>
    private const float RewardY = -0.6f;

    private Sprite backgroundSprite = null!;
    private TextMesh descriptionText = null!;
    private TextMesh rewardText = null!;
    private Sprite diamondsSprite = null!;
    private TextMesh diamondsRewardText = null!;
    private Sprite ingredientsSprite = null!;
    private Sprite skullSprite = null!;
    private TextMesh skullsRewardText = null!;
    private CustomProgressBar progressBar = null!;

    public event Action? OnGetRewardButtonClicked;

    public Button GetRewardButton { get; private set; } = null!;
    public Rect Bounds => backgroundSprite.Area;

    public void SetData(MissionData activeMission)
    {
        descriptionText.Text = Describe(activeMission);
        ShowReward(DailyReward.Of(activeMission));
        progressBar.SetValue(activeMission.Progress, forceSet: true);
        GetRewardButton.SetAvailable(activeMission.RewardWaits);
    }

    protected override void OnCreated()
    {
        backgroundSprite = Node.AddSprite("rowGold", z: 1);
        // Stretched in width only, to fill the screen; the picture keeps its own height.
        backgroundSprite.Scale = new Vector2(Screen.Width / backgroundSprite.Width, 1);
        backgroundSprite.CenterX = 0;
        var gap = GapShare * Screen.Width;

        var pictures = Engine.Resources.Sprites(DailyMissionButton.Collection);
        var icon = Node.AddSprite(pictures, "missionIcon");
        icon.Left = backgroundSprite.Left + gap;
        GetRewardButton = Node.AddButton(nameof(GetRewardButton), Skin.Button, y: -0.26f)
            .WithLabel(Entries.GetReward.Text(), 36);
        GetRewardButton.Right = backgroundSprite.Right - gap;
        GetRewardButton.Clicked += () => OnGetRewardButtonClicked?.Invoke();
        progressBar = Node.AddPart(new CustomProgressBar(Colors.Diamond), GetRewardButton.CenterX, 0.76f);
        progressBar.SetDimensions(264, 46);

        var left = icon.Right + gap;
        // What is left between icon and button, with one gap on either side; both have to be in
        // place before this.
        var width = GetRewardButton.Left - gap - left;
        descriptionText = Node.AddText("", 40, left, 0.36f, anchor: Anchor.MiddleLeft, maxWidth: width);
        rewardText = Node.AddText(Entries.Reward, 34, left, RewardY, anchor: Anchor.MiddleLeft, color: Colors.Title);
        diamondsSprite = Node.AddSprite("diamonds", y: RewardY);
        diamondsRewardText = Node.AddText("", 40, y: RewardY);
        ingredientsSprite = Node.AddSprite(pictures, "blackIngredients", y: RewardY);
        skullSprite = Node.AddSprite("skulls", y: RewardY);
        skullsRewardText = Node.AddText("", 40, y: RewardY);
    }

    private static string Describe(MissionData mission)
    {
        // A mission with a single step is either done or not, so it gets no line for what is left.
        if (mission.TargetValue <= 1)
            return mission.GetTargetString();

        // Stops at zero when the counter overshoots: a target of 20 with 23 done shows 0 left, not
        // -3.
        var left = BigInteger.Max(mission.TargetValue - mission.CurrentValue, 0);
        return $"{mission.GetTargetString()}\n{Entries.XLeft.Text(Root.WrapBigInteger(left))}";
    }

    private void ShowReward(DailyReward reward)
    {
        const float Apart = 0.35f;
        const float Close = 0.05f;
        // Both amounts are set before anything is placed, because each part below starts at the
        // right edge of the one before it.
        diamondsRewardText.Text = Root.WrapBigInteger(reward.Diamonds);
        skullsRewardText.Text = Root.WrapBigInteger(reward.Skulls);
        ingredientsSprite.Visible = reward.Ingredients;
        // A reward without skulls hides both the picture and its amount.
        skullSprite.Visible = skullsRewardText.Visible = reward.Skulls > 0;

        diamondsSprite.Left = rewardText.Right + Apart;
        diamondsRewardText.Left = diamondsSprite.Right + Close;
        ingredientsSprite.Left = diamondsRewardText.Right + Apart;
        // Hidden ingredients still have a place, so the skull starts from the diamonds' amount
        // instead and leaves no hole in the line.
        skullSprite.Left = (reward.Ingredients ? ingredientsSprite.Right : diamondsRewardText.Right) + Apart;
        skullsRewardText.Left = skullSprite.Right + Close;
    }
}
