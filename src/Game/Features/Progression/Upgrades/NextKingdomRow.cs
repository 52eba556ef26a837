/*
 * Builds the parts common to the rows that lead to the reborn: background, icon, text and button.
 * Subclasses fill them through ShowIcon and ShowGoal, which need OnCreated to have run, and a
 * click leaves through OnNextKingdomClicked.
 */
namespace Torvel;

/// <summary>The last row of a bar, which leads to the reborn.</summary>
public abstract class NextKingdomRow : BarRow
{
    private static readonly Color GoalColor = Color.FromHex("F2CBA6");

    private Sprite backgroundSprite = null!;
    private Sprite iconSprite = null!;
    private TextMesh descriptionText = null!;
    private Sprite actionButtonExclamation = null!;

    public event Action? OnNextKingdomClicked;

    public override Rect Bounds => backgroundSprite.Bounds;

    protected override void OnCreated()
    {
        backgroundSprite = AddBackground("row");
        iconSprite = Node.AddSprite("rebornIcon", IconX);
        descriptionText = Node.AddText(
            "",
            Root.GlobalFonts.Legible(32),
            TextX,
            anchor: Anchor.MiddleLeft,
            wrap: TextWidth
        );
        var actionButton = Node.AddButton("RebornButton", "btnGreen", ButtonX).WithLabel(Entries.Prestige.Text(), 38);
        actionButton.Clicked += () => OnNextKingdomClicked?.Invoke();
        actionButtonExclamation = actionButton.AddMark();
    }

    protected void ShowIcon(string picture)
    {
        iconSprite.Show(picture);
        iconSprite.FitInto(IconSize + 0.2f);
    }

    protected void ShowGoal(string description, bool rebornIsReady)
    {
        // The color code only leads the text, so a description may switch color further on, as
        // UpgradeNextKingdomItem does for its second line.
        descriptionText.Text = GoalColor.Code() + description;
        // Only the mark depends on readiness. The button raises its event either way, so a
        // listener can't take a click as proof that the reborn is ready.
        actionButtonExclamation.Visible = rebornIsReady;
    }
}
