/*
 * Lays a diamond icon, an amount and a label onto an existing button, and Show switches between
 * the two looks, so one tag can serve a button whose price comes and goes.
 */
namespace Torvel;

/// <summary>Captions a button, either with a word alone or with a price in diamonds above the word.</summary>
public sealed class DiamondPriceTag(Button button, float labelSize)
{
    private const float PriceY = 0.33f;
    private const float PlainLabelY = 0.08f;
    private const float PricedLabelY = -0.22f;
    private const float PricedLabelShare = 0.85f;

    private readonly Sprite icon = button.Content.AddSprite("diamonds", y: PriceY, scale: 0.9f);
    private readonly TextMesh amount = button.Content.AddText("", 44, y: PriceY);

    public void Show(Entries label, BigInteger? price = null)
    {
        var priced = price.HasValue;
        // A priced label shrinks to make room: size 40 becomes 34.
        button.WithLabel(label.Text(), priced ? PricedLabelShare * labelSize : labelSize);
        button.Label.Node.LocalY = priced ? PricedLabelY : PlainLabelY;
        icon.Visible = amount.Visible = priced;
        // Without a price this writes 0 into a hidden text.
        amount.Text = Root.WrapBigInteger(price ?? 0);
        Placing.Row(0, 0.06f, icon, amount);
    }
}
