/*
 * Builds the reward window once and fits it to its content at each filling. LayOut creates the
 * slots and texts, while Arrange sets the panel's size and the heights. Arrange reads which items
 * are visible, so the SetData overloads call it last.
 */
namespace Torvel;

public sealed partial class AdvancedRewardWindow
{
    private const float PanelWidth = 10.8f;
    private const float SlotX = 2.05f;
    private const float SlotRow = 1.65f;
    private const float IngredientsRow = 2.75f;

    /// <summary>The panel's height above and below the reward's rows.</summary>
    private const float Head = 3.6f;
    private const float Foot = 3.2f;

    private SlicedSprite backgroundSprite = null!;
    private TextMesh titleText = null!;
    private TextMesh descriptionText = null!;
    private RewardSlot diamondsSlot = null!;
    private RewardSlot coinsSlot = null!;
    private RewardSlot skullsSlot = null!;
    private IngredientBlock ingredients = null!;

    protected override void LayOut()
    {
        backgroundSprite = AddPanel(PanelWidth, Head + Foot);
        titleText = AddTitle("", y: 0, maxWidth: 9);
        descriptionText = Container.AddText("", 42, wrap: 9.2f);
        diamondsSlot = Container.AddPart(new RewardSlot());
        coinsSlot = Container.AddPart(new RewardSlot());
        skullsSlot = Container.AddPart(new RewardSlot());
        ingredients = Container.AddPart(new IngredientBlock());
        AddOkButton(y: 0);
    }

    /// <summary>Three slots stand in a triangle, two side by side. The panel is as high as what it holds.</summary>
    private void Arrange()
    {
        // The skulls' slot alone decides between triangle and pair.
        var hasThreeSlots = skullsSlot.Visible;
        var slotsHeight = (hasThreeSlots ? 2 : 1) * SlotRow;
        // With three slots and ingredients the height is 3.6 + 3.3 + 2.75 + 3.2 = 12.85; with two
        // slots alone it is 3.6 + 1.65 + 3.2 = 8.45.
        var height = Head + slotsHeight + (ingredients.Visible ? IngredientsRow : 0) + Foot;
        backgroundSprite.Size = Placing.Pixels(PanelWidth, height);

        var top = height / 2;
        titleText.Node.LocalY = top - 1.2f;
        descriptionText.Node.LocalY = top - 2.5f;
        // At a height of 12.85, top is 6.425 and this is -0.475. The pair then stands at 0.35, the
        // coins at 2 and the ingredients at -1.85.
        var slotsBottom = top - Head - slotsHeight;
        var pairY = slotsBottom + SlotRow / 2;
        diamondsSlot.Node.PlaceAt(-SlotX, pairY);
        skullsSlot.Node.PlaceAt(SlotX, pairY);
        coinsSlot.Node.PlaceAt(hasThreeSlots ? 0 : SlotX, hasThreeSlots ? pairY + SlotRow : pairY);
        ingredients.Node.LocalY = slotsBottom - IngredientsRow / 2;
        OkButton.Node.LocalY = -top + 1.8f;
    }
}
