/*
 * Stacks three blocks in one scrolling list: the stalls, the rows of diamond packs and the last
 * items, with two currency pads in the top line. LayOut builds them from top to bottom, and
 * HandleBestItemsOnSizeChanged places the lower two and sets the scroll length, at first and
 * whenever the stalls report a new height. The data methods pass their work on to the pads and
 * blocks, so they need LayOut to have run. Clicks on products are not handled here but raised by
 * the blocks' own events.
 */
using static Torvel.BillingConstants;

namespace Torvel;

/// <summary>The shop: the stalls, the packs of diamonds and the last items, in one list.</summary>
public sealed class UIInAppPurchasesSection : UISection
{
    private const float BlockGap = 0.75f;
    private const float FirstRowY = -2.1f;
    /// <summary>
    /// Fits six rows: the last stands at -2.1 - 5 * 2 = -12.1, and half a row more ends at -13.1.
    /// Another row needs this lowered by 2.
    /// </summary>
    private const float DiamondsLowerPoint = -13.2f;

    private readonly OrderedDictionary<string, InAppPurchaseItemDiamonds> diamondRows = [];
    private UICurrencyPad coinsPad = null!;
    private UICurrencyPad diamondsPad = null!;
    private ScrollList list = null!;
    private Node diamondsBlock = null!;

    public InAppPurchaseBestItems InAppPurchaseBestItemsContainer { get; private set; } = null!;
    public InAppPurchaseNotSoBestItems InAppPurchaseNotSoBestItemsContainer { get; private set; } = null!;

    /// <summary>By the store's identifiers.</summary>
    public IReadOnlyDictionary<string, InAppPurchaseItemDiamonds> InAppPurchaseDiamondItemsDictionary => diamondRows;

    public void SetCoinsData(string coinsString) => coinsPad.SetText(coinsString);

    public void SetDiamondData(string diamondsString) => diamondsPad.SetText(diamondsString);

    /// <summary>Shows every product of the store anew.</summary>
    public void SetInAppsData()
    {
        foreach (var row in diamondRows.Values)
            row.SetData();
        var stalls = InAppPurchaseBestItemsContainer;
        stalls.SetPermanent3xData();
        // May raise OnSizeChanged and so move the blocks below.
        stalls.SetStarterPackData();
        stalls.SetMegaPackData();
        stalls.SetDamageMultiplierSmallData();
        stalls.SetDamageMultiplierLargeData();
        InAppPurchaseNotSoBestItemsContainer.SetRemoveAdsData();
    }

    public void SetInternalPurchasesData(BigInteger miniCoinsReward)
    {
        InAppPurchaseBestItemsContainer.SetGoldenRainData(miniCoinsReward);
        InAppPurchaseBestItemsContainer.SetFreeDiamondsData();
    }

    /// <summary>
    /// Golden rain hangs in the first row, so the list goes back to its start.
    /// </summary>
    public void PrepareToHighlightGoldenRain() => list.Scroll.Value = 0;

    protected override SectionFrame LayOut()
    {
        var frame = new SectionFrame(Node, "");
        LayOutTopLine(frame);
        list = Node.AddList(frame.Body);
        InAppPurchaseBestItemsContainer = list.Content.AddPart(new InAppPurchaseBestItems(), y: frame.Body.Top - 0.2f);
        InAppPurchaseBestItemsContainer.OnSizeChanged += HandleBestItemsOnSizeChanged;
        LayOutDiamonds();
        InAppPurchaseNotSoBestItemsContainer = list.Content.AddPart(new InAppPurchaseNotSoBestItems());
        // Reads all three blocks, so it runs once they are built.
        HandleBestItemsOnSizeChanged();
        return frame;
    }

    /// <summary>The two pads take the title's place, so the shop's bag names the section.</summary>
    private void LayOutTopLine(SectionFrame frame)
    {
        coinsPad = frame.AddPad(CurrencyTypes.Coins);
        coinsPad.CenterX = -0.2f * Screen.Width;
        diamondsPad = frame.AddPad(CurrencyTypes.Diamonds);
        diamondsPad.CenterX = 0.15f * Screen.Width;
        frame.Title.Visible = false;
        Node.AddSprite(ShopLook.Atlas, "shopSign", Screen.Left + 0.95f, frame.CloseButton.CenterY, z: -6);
    }

    private void LayOutDiamonds()
    {
        diamondsBlock = list.Content.AddChild("Diamonds");
        diamondsBlock.AddScroll(Entries.BuyDiamonds.Text(), 56, y: -0.52f, z: -0.1f, style: ScrollStyle.Title);
        // Counts on the enum values between these two being consecutive and in display order.
        for (var type = IAPTypes.Diamonds01; type <= IAPTypes.Diamonds06; type++)
        {
            Entries? recommendation = type switch
            {
                IAPTypes.Diamonds03 => Entries.Popular,
                IAPTypes.Diamonds06 => Entries.BestValue,
                _ => null,
            };
            // The count before adding is the row's index: the third row gets -2.1 - 2 * 2 = -6.1.
            var y = FirstRowY - diamondRows.Count * InAppPurchaseItemDiamonds.RowHeight;
            var row = diamondsBlock.AddPart(new InAppPurchaseItemDiamonds(type, recommendation), y: y, name: $"{type}");
            // Add throws on a second row with the same identifier.
            diamondRows.Add(row.AssociatedType, row);
        }
    }

    private void HandleBestItemsOnSizeChanged()
    {
        var (first, last) = (InAppPurchaseBestItemsContainer, InAppPurchaseNotSoBestItemsContainer);
        // With the starter pack and no timer the stalls end at -42.1, so this block begins 42.85
        // below their node.
        diamondsBlock.LocalY = first.Node.LocalY + first.GetLowerPoint() - BlockGap;
        last.Node.LocalY = diamondsBlock.LocalY + DiamondsLowerPoint - BlockGap;
        // The length runs from the view's top down to the last block's lower edge, plus
        // UIScreenOffset; y falls downwards, hence the subtraction.
        list.Scroll.ContentLength = list.View.Top - (last.Node.LocalY + last.GetLowerPoint() - UIScreenOffset);
    }
}
