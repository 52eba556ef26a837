/*
 * Builds a stall that presents the starter pack's contents beside a price comparison. LayOut
 * creates the fixed parts once, while SetData fills in whatever depends on the catalogue and so
 * has to run after it. Both buttons only raise OnClose; the window neither buys anything nor
 * closes itself.
 */
using static Torvel.BillingConstants;

namespace Torvel;

/// <summary>Advertises the starter pack. The game answers its buttons, but has no occasion on which it opens it.</summary>
public sealed class UIBannerWindow : UIWindowBase
{
    /// <summary>
    /// A fixed percentage for the badge; it isn't computed from the two prices on the button, so it
    /// doesn't follow them when they change.
    /// </summary>
    private const int AdvertisedDiscount = 50;

    private PackContents contents = null!;
    private Button buyButton = null!;
    private SlicedSprite cross = null!;
    private Sprite? backdrop;

    /// <summary>True from the buy button, false from the close button.</summary>
    public event Action<bool>? OnClose;

    public void SetData()
    {
        var pack = Root.Product<InAppPackPurchaseData>(IAPTypes.StarterPack);
        var comparison = Root.Product<InAppBasePurchaseData>(IAPTypes.Diamonds03);
        contents.Show(pack);
        // The first line is the pack's own price, the second that of Diamonds03. The cross strikes
        // the second line, so the order of the two matters.
        buyButton.Label.Text = $"{pack.PriceString}\n{comparison.PriceString}";
        cross.StrikeSecondLine(buyButton.Label);

        // The picture is large, so it isn't loaded before the window is wanted.
        backdrop ??= Container.AddSprite(Engine.Resources.Sprites("BannerAtlas"), "hoard", z: 2);
        // Set at every call, not only when the picture is created, so the picture is aligned to
        // the present bottom of the screen.
        backdrop.Bottom = Screen.Bottom;
    }

    protected override void LayOut()
    {
        var close = Container.AddButton("CloseButton", Skin.CloseButton, z: -1);
        close.Right = Screen.Right - UIScreenOffset;
        close.Top = Screen.Top - UIScreenOffset;
        close.Clicked += () => OnClose?.Invoke(false);

        var panel = Container.AddShopPanel("stall", 12.28f, 9.29f);
        // The panel hangs below the close button, so that button must be placed first.
        panel.Top = close.Bottom - UIScreenOffset;
        var stall = panel.Node;
        stall.AddSprite(ShopLook.Atlas, "awningWideViolet", y: 4.25f);
        stall.AddScroll(Entries.StarterPackName.Text(), 64, y: 4.45f, style: ScrollStyle.RedTitle, maxWidth: 7);
        contents = stall.AddPart(new PackContents(), y: -0.75f);
        contents.Node.Scale = new Vector2(1.4f);

        var button = new Button(ShopLook.StoreButton) { Size = new Vector2(5.6f, 2.1f) };
        buyButton = stall.AddPart(button, y: -3.15f, name: "BuyButton").WithLabel("", 60);
        buyButton.Clicked += () => OnClose?.Invoke(true);
        cross = buyButton.Content.AddCross();
        var badge = stall.AddPart(new DiscountBadge(), 3.7f, -3.1f, -0.5f);
        badge.Node.Scale = new Vector2(1.25f);
        badge.Show(AdvertisedDiscount);
    }
}
