/*
 * Adds a pack's contents to a stall, and fills price, contents and offer mark from one record.
 */
namespace Torvel;

/// <summary>Sells the starter pack or the mega pack.</summary>
internal sealed class PackStall(Entries title, string awning) : Stall(title, awning)
{
    private PackContents contents = null!;

    public void Show(InAppPackPurchaseData pack)
    {
        Button.Label.Text = pack.PriceString;
        contents.Show(pack, skullsNote: "*");
        OfferMark.ShowOffer(pack.SpecialOffer);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Shares its x of 2.45 with a wide stall's description and button.
        contents = Node.AddPart(new PackContents(), 2.45f, -0.5f);
    }
}
