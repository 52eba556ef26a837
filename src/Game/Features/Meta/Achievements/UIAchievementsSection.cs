namespace Torvel;

/// <summary>The list of achievements, below the row of the daily mission.</summary>
public sealed class UIAchievementsSection : UISection
{
    /// <summary>Names the slides of the rows and the flights of their diamonds.</summary>
    public const string RewardEffectsKey = "achRewFX";

    /// <summary>Keeps the first row clear of the top line's fringe.</summary>
    private const float TopPadding = 0.24f;

    private readonly Dictionary<AchievementTypes, AchievementItem> rows = [];
    private ScrollList list = null!;

    public IReadOnlyDictionary<AchievementTypes, AchievementItem> AchievementItemsDictionary => rows;
    public UICurrencyPad DiamondsPad { get; private set; } = null!;
    public DailyMissionAchievementItem MissionItem { get; private set; } = null!;

    public void SetDiamondData(string diamondsString) => DiamondsPad.SetText(diamondsString);

    /// <summary>The other rows make room or close up when they are sorted next.</summary>
    public void SetMissionItemEnabled(bool isEnabled) => MissionItem.Visible = isEnabled;

    /// <summary>The latest completion comes first.</summary>
    public void SortAchievementItems(
        IReadOnlyDictionary<AchievementTypes, DynamicAchievementData> achievementsDictionary
    )
    {
        var place = MissionItem.Visible ? 1 : 0;
        foreach (
            var type in rows
                .Keys.OrderByDescending(type => achievementsDictionary[type].LastUpdatedDate)
                .ThenBy(type => type)
        )
            rows[type].Node.LocalY = MissionItem.Node.LocalY - place++ * AchievementItem.RowHeight;
        list.Scroll.ContentLength = TopPadding + place * AchievementItem.RowHeight;
    }

    public void ResetAchievementsScrollBarPosition() => list.Scroll.Value = 0;

    protected override SectionFrame LayOut()
    {
        var frame = new SectionFrame(Node, Entries.Achievements.Text());
        DiamondsPad = frame.AddPad(CurrencyTypes.Diamonds);
        list = Node.AddList(frame.Body);
        list.Scroll.ContentLength = TopPadding;
        MissionItem = list.AddRow("Mission", AchievementItem.RowHeight).Add(new DailyMissionAchievementItem());
        MissionItem.Visible = false;
        foreach (var type in Balance.StaticAchievementsDataDictionary.Keys.Except([AchievementTypes.SaveXFairies]))
            rows[type] = list.AddRow($"{type}", AchievementItem.RowHeight).Add(new AchievementItem(type));
        return frame;
    }

    protected override void OnDisabled() =>
        Root.FrameDelayedCall($"achIt{Id}", () => Tweens.Complete(RewardEffectsKey));
}
