namespace Torvel;

/// <summary>The red rosette that says by how much a pack is cheaper.</summary>
internal sealed class DiscountBadge : Component
{
    private TextMesh label = null!;

    public void Show(double percent) => label.Text = Entries.XPercentOff.Text($"{percent:0}");

    protected override void OnCreated()
    {
        Node.AddSprite(ShopLook.Atlas, "discountBadge");
        label = Node.AddText("", 44, color: Colors.Title, maxWidth: 1.35f);
    }
}
