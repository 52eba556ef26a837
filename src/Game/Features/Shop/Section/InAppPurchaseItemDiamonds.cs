/*
 * Draws one row with the pack's picture, amount, bonus and price, and passes a click on with the
 * store's identifier. OnCreated places the pieces inwards from the screen's two edges and leaves
 * the texts empty; SetData fills them and may be called again when the record changes. The record
 * must be there at creation too, since the icon's picture comes from its name.
 */
using static Torvel.BillingConstants;

namespace Torvel;

/// <summary>The shop's row for one pack of diamonds.</summary>
/// <param name="type">The pack.</param>
/// <param name="recommendation">Stands on a tag beside the price.</param>
public sealed class InAppPurchaseItemDiamonds(IAPTypes type, Entries? recommendation) : Component
{
    public const float RowHeight = 2;

    private const float Margin = 0.32f;

    private TextMesh nameAndDescriptionText = null!;
    private TextMesh bonusText = null!;
    private Button buyButton = null!;
    private Ribbon offerMark = null!;
    private SlicedSprite cross = null!;

    /// <summary>Carries <see cref="AssociatedType"/>.</summary>
    public event Action<string>? OnBuyButtonClicked;

    /// <summary>The store's identifier of the pack.</summary>
    public string AssociatedType => INAPPS_IDS[type];

    /// <summary>
    /// Looked up anew on each use, so SetData shows the current record.
    /// </summary>
    private InAppDiamondsPurchaseData Pack => Root.Product<InAppDiamondsPurchaseData>(type);

    public void SetData()
    {
        var pack = Pack;
        var onOffer = cross.Visible = pack.SpecialOffer != null;
        buyButton.Label.Text = pack.PriceString;
        bonusText.Text = Entries.XMoreDiamonds.Text(pack.BonusPercentage);
        // During an offer the amount has two lines, so the bonus moves further down.
        bonusText.Node.LocalY = onOffer ? -0.6f : -0.36f;

        // The smallest pack is the measure of the others, and has nothing to boast of.
        bonusText.Visible = pack.BonusPercentage > 0;
        // Without a bonus below it, the amount is centred on the row.
        nameAndDescriptionText.Node.LocalY = bonusText.Visible ? 0.25f : 0;
        nameAndDescriptionText.Text = pack.Amount(Name(pack.Diamonds), Name(pack.DiamondsWithoutOffer));
        offerMark.ShowOffer(pack.SpecialOffer);
        // Comes after the text and its height are set, because the strike is placed by both.
        if (onOffer)
            cross.StrikeSecondLine(nameAndDescriptionText);

        static string Name(BigInteger diamonds) => Entries.BuyXDiamonds.Text(Root.WrapBigInteger(diamonds));
    }

    protected override void OnCreated()
    {
        var ground = Node.AddSprite("row");
        // Stretches the picture to the screen's width and to RowHeight.
        ground.Scale = new Vector2(Screen.Width / ground.Width, RowHeight / ground.Height);
        var icon = Node.AddSprite(Pack.Name);
        icon.Left = Screen.Left + Margin;
        offerMark = Node.AddPart(Ribbon.ForOffers(), icon.CenterX, -0.62f);

        buyButton = Node.AddButton("BuyButton", ShopLook.StoreButton).WithLabel("", 48);
        buyButton.Right = Screen.Right - Margin;
        buyButton.Clicked += () => OnBuyButtonClicked?.Invoke(AssociatedType);

        var left = icon.Right + Margin;
        // The texts may reach to the tag, or to the button if there is no tag, less a gap of 0.1.
        // The tag is placed from the button, so the button must exist by now.
        var room = (AddRecommendation()?.Left ?? buyButton.Left) - left - 0.1f;
        nameAndDescriptionText = Node.AddText("", 46, left, anchor: Anchor.MiddleLeft, maxWidth: room);
        bonusText = Node.AddText(
            "",
            Root.GlobalFonts.Legible(32),
            left,
            anchor: Anchor.MiddleLeft,
            color: Colors.Green,
            maxWidth: room
        );
        cross = Node.AddCross();
    }

    private Ribbon? AddRecommendation()
    {
        if (recommendation is not { } entry)
            return null;

        var tag = Node.AddPart(new Ribbon(34, maxWidth: 1.9f)).WithText(entry.Text());
        tag.Right = buyButton.Left - 0.2f;
        tag.Node.Rotation = 7;
        return tag;
    }
}
