/*
 * Shows either a currency's picture and formatted amount or a count of dragon upgrades; both
 * public methods end in the private Show, which refills the same two parts and activates the node.
 */
namespace Torvel;

/// <summary>An icon and its amount on a card.</summary>
public sealed class RewardSlot : Component
{
    private const float IconHeight = 0.84f;

    private Sprite icon = null!;
    private TextMesh amount = null!;

    public void Show(CurrencyTypes currency, BigInteger value)
    {
        var look = CurrencyLook.Of(currency);
        Show(look.LargePicture, Root.WrapBigInteger(value), look.Color);
    }

    public void ShowDragonUpgrades(int count) => Show("manaBottle", $"{count}", Color.White);

    protected override void OnCreated()
    {
        Node.AddSliced("card", 3.8f, 1.4f);
        icon = Node.AddPart(new Sprite(), y: 0.03f);
        amount = Node.AddText("", 62, maxWidth: 2.4f);
    }

    private void Show(string picture, string text, Color color)
    {
        icon.Show(picture);
        // Multiplies the scale by wanted over present height: an icon 1.68 high gets the factor
        // 0.5.
        icon.Scale *= IconHeight / icon.Height;
        (amount.Text, amount.Color) = (text, color);
        Placing.Row(0, gap: 0.1f, icon, amount);
        Node.Active = true;
    }
}
