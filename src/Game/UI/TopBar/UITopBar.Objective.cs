namespace Torvel;

// The middle of the bar: the objective's dial and name, the bosses' portraits, and the health of the present one.
public sealed partial class UITopBar
{
    private const float GlideSeconds = 0.2f;

    private ScrollWithTextWooden objectiveScroll = null!;
    private BossCarousel bossCarousel = null!;
    private ClippedSprite bossHealthBar = null!;
    private TextMesh bossHealthBarText = null!;
    private Sprite bossNumberUnderlay = null!;
    private TextMesh bossNumberText = null!;

    // The shares that the dial and the health bar are on their way to.
    private float objectiveShare;
    private float bossHealthShare;

    public Node ObjectiveContainer { get; private set; } = null!;
    public CooldownBar ObjectiveBar { get; private set; } = null!;

    /// <param name="enableBossCarousel">Shows the portraits and the health bar.</param>
    /// <param name="bossNumberMode">The badge on the present portrait.</param>
    /// <param name="objectiveTextYAlignment">Above 0 the plate lies on the dial's top edge, otherwise on its lower one.</param>
    public void SwitchObjectiveElementsLayout(
        bool enableBossCarousel,
        BossNumberModes bossNumberMode,
        int objectiveTextYAlignment
    )
    {
        bossCarousel.Visible = bossHealthBar.Node.Parent!.Active = enableBossCarousel;
        ObjectiveBar.SetStaticSpriteEnabled(!enableBossCarousel);
        bossNumberUnderlay.Visible = bossNumberMode != BossNumberModes.Hidden;
        bossNumberUnderlay.Show(bossNumberMode == BossNumberModes.MegaBoss ? "mebaBossCounter" : "bossCounter");

        // At the top, the plate shares its line with the mini coins' reward.
        var isOnTop = objectiveTextYAlignment > 0;
        objectiveScroll.CenterY = isOnTop ? ObjectiveBar.Top : ObjectiveBar.Bottom;
        objectiveScroll.Label.MaxWidth = isOnTop ? 2.65f : 4.6f;
        SetObjectiveString(objectiveScroll.Label.Text);
    }

    public void SetObjectiveCooldownValue(float objectivePercentage) => objectiveShare = objectivePercentage;

    public void SetObjectiveString(string objectiveString) => objectiveScroll.SetText(objectiveString);

    public void SetBossHealthBarValue(float percentageValue, string objectiveProgressBarTextString)
    {
        bossHealthShare = percentageValue;
        bossHealthBarText.Text = objectiveProgressBarTextString;
    }

    /// <param name="bossLevel">The number of the present or next boss within the kingdom, from 1.</param>
    /// <param name="bossesOrMegabossesKilled">The number on the badge.</param>
    /// <param name="getBossTypeByLevelCallback">The portrait for a boss level.</param>
    /// <param name="megaBossLevel">The kingdom.</param>
    /// <param name="megaBossLives">What is left of its mega-boss.</param>
    /// <param name="getMegabossTypeByLevelCallback">The portrait for a number of lives.</param>
    /// <param name="useAnimation">The portraits slide one place to the left.</param>
    /// <param name="previousKingdomLastMegabossLevel">The portrait of the last kingdom's mega-boss.</param>
    public void SetBossCarousel(
        int bossLevel,
        int bossesOrMegabossesKilled,
        Func<int, int> getBossTypeByLevelCallback,
        int megaBossLevel,
        int megaBossLives,
        Func<int, int> getMegabossTypeByLevelCallback,
        bool useAnimation,
        int previousKingdomLastMegabossLevel
    )
    {
        var order = new EncounterOrder(
            Balance.MegaBossRushInterval,
            GetInitialMegaBossLives(megaBossLevel),
            getBossTypeByLevelCallback,
            getMegabossTypeByLevelCallback,
            megaBossLevel > 1 ? previousKingdomLastMegabossLevel : null
        );
        bossCarousel.Show(order.Around(bossLevel, megaBossLives), useAnimation);
        bossNumberText.Text = $"{bossesOrMegabossesKilled}";
    }

    /// <summary>Slows down near the goal, but never so much that it fails to arrive.</summary>
    private static float Glide(float shown, float goal)
    {
        var step = (3 * MathF.Abs(goal - shown) + 0.01f) * Time.RealDelta / GlideSeconds;
        return Math.Clamp(goal, shown - step, shown + step);
    }

    private void GlideObjective()
    {
        ObjectiveBar.CooldownValue = Glide(ObjectiveBar.CooldownValue, objectiveShare);
        bossHealthBar.Fill = Glide(bossHealthBar.Fill, bossHealthShare);
    }
}
