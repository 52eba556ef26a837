/*
 * Builds the widgets of the armor section and wires them to the handlers in the other half of the
 * class. LayOut makes the frame, the texts, the rewards card and the buy button, and
 * LayOutCarousel adds the scroll bar with its page and equip buttons. Whatever changes later is
 * kept in a field. Texts created empty here get their words from PostInit and SetArmorData.
 */
namespace Torvel;

public sealed partial class UIArmorSection
{
    private const float NameY = 4.5f;
    /// <summary>
    /// Shared by the equip button and the label. They can stand in one place because ShowButtons
    /// never shows both.
    /// </summary>
    private const float LabelY = -2.75f;
    private const float BuyButtonY = -8.4f;

    private SpriteCollection pictures = null!;
    private ScrollWithText title = null!;
    private TextMesh instructionsText = null!;
    private Node rewardsBlock = null!;
    private UIHorizontalScrollBar armorScrollBar = null!;
    private (Button Button, Sprite Arrow) previous;
    private (Button Button, Sprite Arrow) next;
    private ScrollWithText nameScroll = null!;
    private ScrollWithText equippedLabel = null!;
    private Button equipButton = null!;
    private TextMesh propertiesText = null!;
    private TextMesh unlockArmorText = null!;
    private Button buyArmorButton = null!;
    private Sprite buyArmorButtonFlare = null!;
    private TextMesh rebornText = null!;

    protected override SectionFrame LayOut()
    {
        // Loaded before LayOutCarousel, which draws the alcove and the arrows from it; PostInit
        // later hands it to each stand.
        pictures = Engine.Resources.Sprites("ArmorAtlas");
        var frame = new SectionFrame(Node, Entries.Prestige.Text());
        title = frame.Title;
        instructionsText = Node.AddText(
            Entries.ArmorInstructions,
            Root.GlobalFonts.Legible(36),
            y: 8.75f,
            maxWidth: 12
        );
        // One node holds the card and all that ShowRewards puts on it later, so HideReborn can
        // switch off the lot at once.
        rewardsBlock = Node.AddChild("Rewards", y: 6.75f, z: -1);
        rewardsBlock.AddSliced("card", 12, 2.7f);
        LayOutCarousel();

        Node.AddSliced("recess", 10.4f, 2.1f, y: -4.75f, z: 1);
        propertiesText = Node.AddText("", 42, y: -4.75f, maxWidth: 9.8f);
        buyArmorButtonFlare = Node.AddFlare(2.9f, y: BuyButtonY, z: 2);
        unlockArmorText = Node.AddText("", 44, y: -6.55f, color: Colors.Title, maxWidth: 12);
        buyArmorButton = Node.AddButton("BuyArmorButton", "btnRed", y: BuyButtonY, scale: 1.5f)
            .WithLabel(Entries.GoPrestige.Text(), 50);
        buyArmorButton.Clicked += RaiseArmorBuy;
        rebornText = Node.AddText("", Root.GlobalFonts.Legible(34), y: -10.5f, color: Colors.Muted);
        return frame;
    }

    private void LayOutCarousel()
    {
        Node.AddSprite(pictures, "armorAlcove", y: -1.3f, z: 9);
        armorScrollBar = Node.AddPart(new UIHorizontalScrollBar(new Rect(Screen.Left, 0, Screen.Width, 5)), y: -1.9f);
        // Both handlers must be attached before PostInit calls SetIndex, since that first call
        // dims the page buttons and sizes the stands through them.
        armorScrollBar.OnIndexChanged += HandleArmorScrollBarOnIndexChanged;
        armorScrollBar.OnScroll += HandleArmorScrollBarOnScroll;

        nameScroll = Node.AddScroll("", 50, y: NameY, z: -3, style: ScrollStyle.Title, maxWidth: 6.8f);
        previous = AddPageButton("PreviousArmorButton", step: -1);
        next = AddPageButton("NextArmorButton", step: 1);
        equippedLabel = Node.AddScroll("", 42, y: LabelY, z: -3);
        equipButton = Node.AddButton("EquipButton", Skin.Button, y: LabelY, z: -3).WithLabel(Entries.Equip.Text(), 44);
        // The same handler as the buy button's: listeners get only the index and must tell buying
        // from equipping by whether that armor is owned.
        equipButton.Clicked += RaiseArmorBuy;
    }

    /// <summary>
    /// The step is also the side: -1 puts the button at x = -5.3 with its arrow mirrored, 1 puts it
    /// at 5.3.
    /// </summary>
    private (Button, Sprite) AddPageButton(string name, int step)
    {
        var button = Node.AddButton(name, "hubBtn", step * 5.3f, NameY, z: -3, scale: 0.7f);
        button.Clicked += () => TurnPage(step);
        var arrow = button.Content.AddSprite(pictures, "pageArrow", y: 0.07f);
        arrow.FlipX = step < 0;
        return (button, arrow);
    }

    private void AddAmount(string currency, BigInteger amount, float x)
    {
        const float RowY = -0.4f;
        var icon = rewardsBlock.AddSprite(currency, y: RowY);
        icon.FitInto(0.9f);
        Placing.Row(x, 0.12f, icon, rewardsBlock.AddText($"{amount}", 52, y: RowY));
    }

    /// <summary>
    /// Stands right of the amounts, which ShowRewards moves left to make room when there is an egg.
    /// </summary>
    private void AddEgg(string picture)
    {
        const float EggX = 4.2f;
        rewardsBlock.AddFlare(1.3f, EggX);
        rewardsBlock.AddSprite(picture, EggX, scale: 1.1f);
    }
}
