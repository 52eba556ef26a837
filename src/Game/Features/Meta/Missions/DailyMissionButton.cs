/*
 * Shows one day's reward on a chest and turns presses on it into an event. OnCreated builds the
 * nodes, so it has to run before SetData, which fills them. SetData compares the tile's day with
 * the current one to choose between a ticked chest, today's flaring one and one still to come,
 * then leaves the amounts to ShowReward. A press raises OnMainButtonClick with the button itself,
 * and the subscriber decides what follows.
 */
namespace Torvel;

/// <summary>The chest of one day on the bonus strip. Only today's can be picked.</summary>
public sealed class DailyMissionButton : Component
{
    public const string Collection = "MissionsAtlas";

    private const float AmountSize = 46;

    private SpriteCollection pictures = null!;
    private Node chest = null!;
    private Sprite backgroundSprite = null!;
    private TouchItem mainButton = null!;
    private Sprite flareSprite = null!;
    private Sprite doneSprite = null!;
    private Node contents = null!;
    private Sprite diamondsSprite = null!;
    private TextMesh diamondsText = null!;
    private Sprite ingredientsSprite = null!;
    private Sprite skullSprite = null!;
    private TextMesh skullText = null!;
    private ScrollWithText descriptionScroll = null!;

    public event Action<DailyMissionButton>? OnMainButtonClick;

    /// <summary>Both days count from 1.</summary>
    public void SetData(int missionDay, int currentMissionDay, DailyReward reward)
    {
        // With current day 3, days 1 and 2 are ticked and lose their contents, day 3 flares and
        // takes presses, and day 4 shows its reward but stays shut.
        var isPast = missionDay < currentMissionDay;
        backgroundSprite.Set(pictures, isPast ? "missionBgr2" : "missionBgr");
        (doneSprite.Visible, contents.Active) = (isPast, !isPast);
        flareSprite.Visible = missionDay == currentMissionDay;
        ActivateButton(flareSprite.Visible);
        ShowReward(reward);
        var label = missionDay >= BonusDay.StripLength ? Entries.DayXPlus : Entries.DayX;
        descriptionScroll.SetText(label.Text(missionDay));
    }

    /// <summary>The chest throbs while it takes presses.</summary>
    public void ActivateButton(bool activate)
    {
        // Touch and throb change together here, but the flare does not: a chest that is shut after
        // SetData keeps its flare.
        mainButton.Enabled = activate;
        if (activate)
            chest.Pulse(1.07f);
        else
            chest.Rest();
    }

    protected override void OnCreated()
    {
        pictures = Engine.Resources.Sprites(Collection);
        // The flare hangs on the root node, outside the chest that throbs.
        flareSprite = Node.AddFlare(radius: 2.3f, z: 0.5f);
        chest = Node.AddChild("Chest");
        backgroundSprite = chest.AddSprite(pictures, "missionBgr");
        doneSprite = chest.AddSprite("tick", scale: 1.25f);
        descriptionScroll = chest.AddScroll("", 32, y: -0.97f, maxWidth: 1.7f);

        contents = chest.AddChild("Contents");
        diamondsSprite = contents.AddSprite("diamonds");
        diamondsText = contents.AddText("", AmountSize, maxWidth: 1.2f);
        ingredientsSprite = contents.AddSprite(pictures, "blackIngredients", y: -0.32f);
        skullSprite = contents.AddSprite("skulls", y: -0.32f, scale: 0.92f);
        skullText = contents.AddText("", AmountSize, y: -0.32f, maxWidth: 1.2f);

        // The touch area takes its size from the background, so the sprite must exist first.
        mainButton = Node.AddTouchArea("MainButton", backgroundSprite.Bounds);
        mainButton.Clicked += () => OnMainButtonClick?.Invoke(this);
    }

    /// <summary>The diamonds make one line, all else a second.</summary>
    private void ShowReward(DailyReward reward)
    {
        diamondsText.Text = Root.WrapBigInteger(reward.Diamonds);
        skullText.Text = Root.WrapBigInteger(reward.Skulls);
        ingredientsSprite.Visible = reward.Ingredients;
        // A skull amount of 0 still gets its text, but is hidden. Visibility has to be settled
        // before the extras are gathered, because they are filtered by it.
        skullSprite.Visible = skullText.Visible = reward.Skulls > 0;

        Component[] extras =
        [
            .. new Component[] { ingredientsSprite, skullSprite, skullText }.Where(part => part.Visible),
        ];
        // With a second line below at -0.32, the diamonds move up to 0.28; alone they sit in the
        // middle at 0.
        diamondsSprite.Node.LocalY = diamondsText.Node.LocalY = extras.Length > 0 ? 0.28f : 0;
        Placing.Row(0, 0.04f, diamondsSprite, diamondsText);
        Placing.Row(0, 0.04f, extras);
    }
}
