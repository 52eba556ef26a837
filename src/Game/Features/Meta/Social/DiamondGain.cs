/*
 * Lays a plus, a diamond and an amount out in one row, which Show arranges anew for each amount,
 * since its width shifts the whole row; OnCreated must have made the parts before.
 */
namespace Torvel;

/// <summary>A plus, a diamond and an amount, centred on the node.</summary>
public sealed class DiamondGain : Component
{
    private const float TextSize = 42;

    private TextMesh plus = null!;
    private Sprite icon = null!;
    private TextMesh amountText = null!;

    public void Show(BigInteger amount)
    {
        amountText.Text = Root.WrapBigInteger(amount);
        Placing.Row(0, gap: 0.02f, plus, icon, amountText);
    }

    protected override void OnCreated()
    {
        plus = Node.AddText("+", TextSize);
        icon = Node.AddSprite("diamonds", scale: 0.85f);
        amountText = Node.AddText("", TextSize);
    }
}
