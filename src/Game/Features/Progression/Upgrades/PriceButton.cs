/*
 * Switches one button between two layouts. ShowPrice fills the currency and cost and places them
 * side by side, ShowCaption leaves them out, and both end in Show, which sets what is visible and
 * where the caption stands.
 */
namespace Torvel;

/// <summary>The buy button of a row: a price with its currency above a caption, or the caption alone.</summary>
public sealed class PriceButton : Component
{
    private const float FaceWidth = 2.26f;
    private const float PriceY = 0.31f;

    private Sprite currencySprite = null!;
    private TextMesh costText = null!;
    private Node captionPlace = null!;
    private TextMesh captionText = null!;

    public Button Button { get; private set; } = null!;

    public void ShowPrice(string currencyPicture, string price, Color color, string caption)
    {
        currencySprite.Show(currencyPicture);
        (costText.Text, costText.Color) = (price, color);
        // Placed after the picture and text are set, since the pair's widths depend on them.
        Placing.Row(0, 0.04f, currencySprite, costText);
        Show(caption, hasPrice: true);
    }

    public void ShowCaption(string caption) => Show(caption, hasPrice: false);

    protected override void OnCreated()
    {
        Button = Node.AddButton("BuyButton", Skin.Button);
        currencySprite = Button.Content.AddSprite("coin", y: PriceY, scale: 0.9f);
        // The price gets what the coin leaves of the face's 2.26, so the sprite has to be created
        // first.
        costText = Button.Content.AddText("", 44, y: PriceY, maxWidth: FaceWidth - currencySprite.Width);
        captionPlace = Button.Content.AddChild("Caption");
        captionText = captionPlace.AddText("", 30, maxWidth: FaceWidth);
    }

    private void Show(string caption, bool hasPrice)
    {
        currencySprite.Visible = costText.Visible = hasPrice;
        // Below the price the caption sits lower and smaller; alone it moves near the middle and
        // grows from 30 to 38.
        captionPlace.LocalY = hasPrice ? -0.2f : 0.08f;
        captionText.Text = caption;
        captionText.Node.Get<CustomTextMesh>()!.FontSize = Root.GlobalFonts.Legible(hasPrice ? 30 : 38);
    }
}
