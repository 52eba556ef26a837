/*
 * Lays out the daily bonus window and switches it between its faces through three SetData
 * overloads. All of them share the same seven tiles, three texts and one action button, so each
 * has to undo what an earlier face left behind. Place puts a tile back where it belongs, ShowOnly
 * leaves one chest or none, and ShowTexts blanks the lines it is not given. The window reports
 * nothing itself: its tiles and ActionButton are public for others to subscribe to.
 */
namespace Torvel;

/// <summary>The daily bonus, with three faces: the strip of seven days, the mission given, and the mission done.</summary>
public sealed class DailyMissionWindow : UIWindowBase
{
    private const float TextWidth = 9.2f;

    /// <summary>
    /// Two rows of three and one tile centred below. The index is the day less 1, and LayOut makes
    /// one tile for each entry, so a new place also needs a reward entry for its day.
    /// </summary>
    private static readonly Vector2[] TilePlaces =
    [
        new(-3, 3),
        new(0, 3),
        new(3, 3),
        new(-3, 0.35f),
        new(0, 0.35f),
        new(3, 0.35f),
        new(0, -2.75f),
    ];

    private TextMesh titleScrollAdditionalText = null!;
    private TextMesh messageText = null!;
    private TextMesh additionalMessageText = null!;

    public IReadOnlyList<DailyMissionButton> DailyMissionButtons { get; private set; } = [];
    public Button ActionButton { get; private set; } = null!;

    /// <summary>The strip, waiting for today's chest to be picked.</summary>
    public void SetData(int currentMissionDay)
    {
        ShowTexts($"{Entries.DailyBonusPlay7Days.Text()}\n{Entries.DailyBonusTapOnAChest.Text()}");
        ActionButton.Visible = false;
        // Index 0 is day 1: it takes the first place and the first reward. Placing each tile anew
        // also brings back a chest that an earlier pick had moved to the middle.
        foreach (var (i, tile) in DailyMissionButtons.Index())
        {
            Place(tile, TilePlaces[i]);
            tile.SetData(i + 1, currentMissionDay, DailyReward.Read(MissionRules.RewardOf(i + 1)));
        }
    }

    /// <summary>The picked chest moves to the middle, and the mission is told.</summary>
    public void SetData(DailyMissionButton targetButton, MissionData activeMission)
    {
        // Presses are turned off before the move starts, so no second chest can be picked while
        // the first is on its way.
        ShowOnly(targetButton);
        Tweens
            .MoveLocal(targetButton.Node, Vector3.Zero, 0.3f, Axes.X | Axes.Y)
            .Eased(Ease.InOutQuad)
            .Unscaled()
            .Completed(() =>
            {
                // Texts and button wait for the end of the move; for those 0.3 seconds the strip's
                // hint stays and there is nothing to confirm.
                ShowTexts(
                    Entries.DailyBonusAdditionalBonus.Text(),
                    Entries.MissionActive.Text(),
                    activeMission.GetTargetString()
                );
                ShowActionButton(Entries.OK);
            });
    }

    /// <summary>The mission is done, and its chest waits.</summary>
    public void SetData(int currentMissionDay, MissionData activeMission)
    {
        // Day 3 is tile 2. The day must lie between 1 and the number of tiles, or the lookup
        // throws.
        var tile = DailyMissionButtons[currentMissionDay - 1];
        Place(tile, Vector2.Zero);
        // Giving the same day twice makes the tile today's, with its flare and contents. That also
        // enables it, so ShowOnly has to come afterwards to shut it again. The amounts come from
        // the mission itself, not from the balance table.
        tile.SetData(currentMissionDay, currentMissionDay, DailyReward.Of(activeMission));
        ShowOnly(tile);
        ShowTexts(Entries.DailyBonusPlay7Days.Text(), Entries.MissionCompleted.Text());
        ShowActionButton(Entries.GetReward);
    }

    /// <summary>The chest goes too: its reward is flying out.</summary>
    public void HideActionButton()
    {
        // Touch goes first, so that the button takes no second press while it shrinks.
        ActionButton.Touchable = false;
        ActionButton.Node.ScaleTo(0, 0.1f).Eased(Ease.InOutQuad);
        ShowOnly(null);
    }

    protected override void LayOut()
    {
        var panel = AddPanel(10.4f, 12, y: 0.78f);
        Container.AddScroll(Entries.DailyBonus.Text(), 64, y: 6.55f, style: ScrollStyle.RedTitle, maxWidth: 7);
        var pictures = Engine.Resources.Sprites(DailyMissionButton.Collection);
        foreach (var side in (int[])[-1, 1])
        {
            // The heaps stand at -3.45 and 3.45; the right one is flipped to mirror the left.
            var heap = Container.AddSprite(pictures, "coinHeap", side * 3.45f, z: 0.8f);
            (heap.FlipX, heap.Bottom) = (side > 0, panel.Bottom + 0.3f);
        }

        titleScrollAdditionalText = Container.AddText("", 40, y: 5.1f, wrap: TextWidth);
        messageText = Container.AddText("", 56, y: 3.5f, color: Colors.Title, maxWidth: TextWidth);
        additionalMessageText = Container.AddText("", 46, y: 2.6f, maxWidth: TextWidth);
        DailyMissionButtons =
        [
            .. TilePlaces.Select((_, i) => Container.AddPart(new DailyMissionButton(), name: $"Day{i + 1}")),
        ];
        ActionButton = Container.AddButton(nameof(ActionButton), Skin.Button, y: -3.3f, scale: 1.3f).WithLabel("", 56);
    }

    private static void Place(DailyMissionButton tile, Vector2 place)
    {
        // A move still running would drag the tile away from the place it is given here.
        Tweens.Kill(tile.Node);
        tile.Node.PlaceAt(place.X, place.Y);
        tile.Visible = true;
    }

    /// <summary>The chest that stays takes no more presses.</summary>
    private void ShowOnly(DailyMissionButton? shown)
    {
        foreach (var tile in DailyMissionButtons)
        {
            // With null no tile matches, so the whole strip is shut and hidden.
            tile.ActivateButton(false);
            tile.Visible = tile == shown;
        }
    }

    private void ShowTexts(string hint, string status = "", string target = "") =>
        (titleScrollAdditionalText.Text, messageText.Text, additionalMessageText.Text) = (hint, status, target);

    private void ShowActionButton(Entries caption)
    {
        // The same button serves every face, and HideActionButton left it shrunk and untouchable,
        // so it is made ready again before it gets its caption.
        ActionButton.Node.Rest();
        ActionButton.Visible = ActionButton.Touchable = true;
        ActionButton.Label.Text = caption.Text();
    }
}
