namespace Torvel;

/// <summary>A market stall that sells one thing: a panel below an awning, with a name and a buy button.</summary>
/// <param name="title">Hangs on the awning.</param>
/// <param name="awning">The awning's picture; the stall is as wide as it.</param>
internal class Stall(Entries title, string awning) : Component, IHasBounds
{
    private const float PanelHeight = 7.39f;
    private const float AwningOverhang = 0.06f;
    private const float FlashBrightness = 3;

    private SlicedSprite background = null!;
    private Node goods = null!;
    private Sprite? diamond;

    public Button Button { get; private set; } = null!;
    public TextMesh Description { get; private set; } = null!;
    public Ribbon OfferMark { get; private set; } = null!;

    public Rect Bounds => background.Area;

    /// <summary>A wide stall has its picture at the left, and all else at the right.</summary>
    private bool IsWide => Bounds.Width > Screen.Width / 2;

    /// <summary>Sets the goods out, before turning rays.</summary>
    public void Display(string picture)
    {
        goods.AddFlare(IsWide ? 2.55f : 1.75f).Alpha = 0.45f;
        goods.AddSprite(ShopLook.Atlas, picture);
    }

    /// <summary>For a product that is bought only once.</summary>
    public void ShowPriceUnlessOwned(InAppBasePurchaseData product, bool owned)
    {
        Button.SetAvailable(!owned, ShopLook.StoreButton);
        Button.Label.Text = owned ? Entries.Purchased.Text() : product.PriceString;
    }

    public void ShowPriceInDiamonds(string price)
    {
        diamond ??= Button.Content.AddSprite("diamonds");
        Button.Label.MaxWidth = Button.Width - 2 * diamond.Width;
        Button.Label.Text = price;
        diamond.CenterY = Button.Label.CenterY;
        Placing.Row(0, 0.08f, diamond, Button.Label);
    }

    /// <summary>Ends a running flash, and starts a new one if asked to.</summary>
    public void Highlight(bool highlight)
    {
        Tweens.Complete(background);
        if (!highlight)
            return;

        var material = background.Material;
        material.Value = FlashBrightness;
        Tweens.Value(background, () => material.Value, value => material.Value = value, 1, 1).Eased(Ease.InQuad);
    }

    protected override void OnCreated()
    {
        var roof = Node.AddSprite(ShopLook.Atlas, awning, y: 3.3f, z: -0.2f);
        background = Node.AddShopPanel("stall", roof.Width - 2 * AwningOverhang, PanelHeight);
        background.Material = Material.Hsv.Copy();
        goods = IsWide ? Node.AddChild("Goods", -3.55f, -0.4f) : Node.AddChild("Goods", y: 1.1f);
        Node.AddScroll(title.Text(), IsWide ? 50 : 44, y: 3.5f, z: -0.3f, maxWidth: Bounds.Width - 1.4f);
        OfferMark = Node.AddPart(Ribbon.ForOffers(), Bounds.X + 1.55f, 2.3f, z: -0.3f);
        OfferMark.Visible = false;
        if (IsWide)
        {
            Description = Node.AddText("", 42, 2.45f, 0.7f, wrap: 6.2f);
            Button = Node.AddButton("BuyButton", ShopLook.StoreButton, 2.45f, -2.32f, scale: 1.35f).WithLabel("", 62);
        }
        else
        {
            Description = Node.AddText("", Root.GlobalFonts.Legible(36), y: -1, z: -0.1f, wrap: 5.2f);
            Button = Node.AddButton("BuyButton", ShopLook.StoreButton, y: -2.5f, scale: 1.2f).WithLabel("", 54);
        }
    }
}
