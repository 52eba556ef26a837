/*
 * Builds the page: the frame with its diamonds pad, the panel of the total rating, and two columns
 * of statistic rows. LayOut calls the builders in a fixed order, because the last two buttons are
 * placed by a row that has to exist by then. The texts, sprites and rows are kept in fields and in
 * statItems, through which the other half of the class fills and animates them.
 */
namespace Torvel;

public sealed partial class UIRatingSection
{
    private const int SlotsPerLine = 15;
    private const float SlotStep = 0.78f;
    private const float ColumnX = 3.17f;
    /// <summary>
    /// The twelve entries of RowOrder make two columns of six. AddRows spreads its rows over just
    /// two columns, so a thirteenth entry would need a new layout.
    /// </summary>
    private const int RowsPerColumn = 6;
    private const float RowStep = 2.5f;

    /// <summary>Down the left column, along which the tutorial's finger wipes, then down the right one.</summary>
    private static readonly StatTypes[] RowOrder =
    [
        StatTypes.HeroUpgrades,
        StatTypes.MonstersKilled,
        StatTypes.StrongMonstersKilled,
        StatTypes.BossesKilled,
        StatTypes.MegabossesKilled,
        StatTypes.DistanceWalked,
        StatTypes.IngredientsCollected,
        StatTypes.PotionsCrafted,
        StatTypes.AchievementsStars,
        StatTypes.ActiveArtefacts,
        StatTypes.MinutesPlayed,
        StatTypes.FairiesSaved,
    ];

    private readonly List<Sprite> ratingStars = [];
    private UICurrencyPad diamondsPad = null!;
    private TextMesh ratingText = null!;
    private TextMesh ratingSubText = null!;
    private TextMesh ratingNextStarText = null!;
    private Node nextReward = null!;
    private TextMesh rewardCaption = null!;
    private Sprite ratingNextStarRewardSprite = null!;
    private TextMesh ratingNextStarRewardText = null!;

    protected override SectionFrame LayOut()
    {
        var frame = new SectionFrame(Node, Entries.PersonalStats.Text());
        diamondsPad = frame.AddPad(CurrencyTypes.Diamonds);
        AddRatingPanel(Node.AddChild("Rating", y: 6.66f));
        AddRows();
        // Looks the row up in statItems, so AddRows must come first. The row is hidden, not
        // removed, and Init goes on filling it like the others.
        AddButtonsInPlaceOf(statItems[StatTypes.FairiesSaved]);
        return frame;
    }

    private void AddRatingPanel(Node panel)
    {
        panel.AddSliced("ratingPanel", 12.46f, 5.2f);
        ratingText = panel.AddChild("Total", y: 1.68f).AddText("", 112, cut: FontCut.Big, maxWidth: 11);
        ratingSubText = panel.AddText("", 38, y: 0.78f);
        // One slot for each threshold, so an index into ratingStars is also an index into
        // RatingScoresForStars.
        for (var i = 0; i < Balance.RatingScoresForStars.Count; i++)
        {
            var (line, place) = Math.DivRem(i, SlotsPerLine);
            ratingStars.Add(
                panel.AddSprite(
                    MeritStars.Picture,
                    Placing.Spread(place, SlotsPerLine, SlotStep),
                    0.06f - line * SlotStep,
                    scale: 0.92f
                )
            );
        }

        ratingNextStarText = panel.AddText("", 38, y: -1.46f, maxWidth: 11);
        // The caption, picture and amount share a node, so that they can be switched off together
        // once no star is left to earn.
        nextReward = panel.AddChild("NextReward", y: -2.01f);
        rewardCaption = nextReward.AddText(Entries.Reward, 38);
        ratingNextStarRewardSprite = nextReward.AddSprite("diamonds", scale: 0.9f);
        ratingNextStarRewardText = nextReward.AddText("", 38);
    }

    private void AddRows()
    {
        // The tutorial's text stands at a fixed height above this node.
        StatItemsContainer = Node.AddChild("StatItems", y: -1.4f);
        foreach (var (index, type) in RowOrder.Index())
        {
            var (column, line) = Math.DivRem(index, RowsPerColumn);
            // A row's card lies OriginX to the left of its node, so adding OriginX puts the card's
            // middle on the column.
            var x = Placing.Spread(column, 2, 2 * ColumnX) + StatItem.OriginX;
            statItems[type] = StatItemsContainer.AddPart(
                new StatItem(type),
                x,
                4.12f - line * RowStep,
                name: $"{type}"
            );
        }
    }

    private void AddButtonsInPlaceOf(StatItem row)
    {
        row.Visible = false;
        // The buttons hang on the page and the row on the container, so the container's height is
        // added: -1.4 - 8.38 = -9.78.
        var y = StatItemsContainer.LocalY + row.Node.LocalY;
        LeaderboardButton = AddTile("LeaderboardButton", "gsLogo", Entries.Leaderboard, 1.6f);
        FacebookShareButton = AddTile("FacebookShareButton", "shareBtn", Entries.FacebookShare, 4.74f);

        Button AddTile(string name, string picture, Entries caption, float x)
        {
            var button = Node.AddButton(name, picture, x, y).WithLabel(caption.Text(), 34);
            button.Label.Node.LocalY = -0.6f;
            return button;
        }
    }
}
