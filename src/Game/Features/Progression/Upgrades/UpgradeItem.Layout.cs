/*
 * Builds the fixed parts of an upgrade's row: icon, three lines of text, three markers and the
 * price button. SetData, in the class's other part, fills them at each refresh and then calls
 * LineUpMarkers, which needs the final damage text and the markers' visibility.
 */
namespace Torvel;

public sealed partial class UpgradeItem
{
    /// <summary>The size of the small pictures after the damage.</summary>
    private const float MarkerSize = 0.52f;

    private Sprite backgroundSprite = null!;
    private TextMesh nameAndLevelText = null!;
    private TextMesh propertyText = null!;
    private TextMesh descriptionText = null!;
    private PriceButton price = null!;
    private Sprite swordIcon = null!;
    private Sprite spearIcon = null!;
    private Sprite potionIcon = null!;

    public override Rect Bounds => backgroundSprite.Bounds;

    protected override void OnCreated()
    {
        backgroundSprite = AddBackground("row");
        AddIcon();
        nameAndLevelText = AddLine("", 44, 0.44f, TextWidth);
        // Leaves 3 × 0.52 = 1.56 of the line free, room for all three markers after a long damage
        // text.
        propertyText = AddLine("", Root.GlobalFonts.Legible(35), -0.03f, TextWidth - 3 * MarkerSize);
        descriptionText = AddLine(kind.Description?.Text() ?? "", Root.GlobalFonts.Legible(33), -0.47f, TextWidth);
        // A kind without a description, the cannon, gets its text from SetData with color codes of
        // its own, hence the white base.
        descriptionText.Color = kind.Description is null ? Color.White : Colors.Muted;
        swordIcon = AddMarker("sword_01");
        spearIcon = AddMarker("sp_01");
        potionIcon = AddMarker("potion_08");
        price = Node.AddPart(new PriceButton(), ButtonX, -0.02f);
        // BuyButton is read from the price part, so that part has to be added first.
        BuyButton.Down += () => OnBuyButtonClicked?.Invoke(AssociatedType);
    }

    private void AddIcon()
    {
        // The hero's icon stands on the aura's dial.
        if (!IsHero)
            Node.AddSprite("iconSocket", IconX);
        var icon = Node.AddChild("Icon", IconX, z: -0.1f).AddSprite(kind.Icon, scale: 0.8f);
        if (IsHero)
            EquipmentIcon.ShowSword(icon, kind.Icon, IconSize);
    }

    private TextMesh AddLine(string text, float size, float y, float maxWidth) =>
        Node.AddText(text, size, TextX, y, anchor: Anchor.MiddleLeft, maxWidth: maxWidth);

    private Sprite AddMarker(string picture)
    {
        // The sprite gets a parent of its own, which LineUpMarkers moves while the fitted sprite
        // stays as it is within it.
        var marker = Node.AddChild("Marker").AddSprite(picture);
        marker.FitInto(MarkerSize);
        marker.Visible = false;
        return marker;
    }

    /// <summary>
    /// Hidden markers take no room. With the sword hidden and the other two visible, the spear
    /// stands at the first place and the potion 0.52 to its right.
    /// </summary>
    private void LineUpMarkers()
    {
        var x = propertyText.Right + UIScreenOffset + MarkerSize / 2;
        foreach (var marker in (ReadOnlySpan<Sprite>)[swordIcon, spearIcon, potionIcon])
        {
            marker.Node.Parent!.LocalX = x;
            x += marker.Visible ? MarkerSize : 0;
        }
    }
}
