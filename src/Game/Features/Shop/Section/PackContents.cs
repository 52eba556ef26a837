/*
 * Shows what a pack holds: OnCreated lays out the pictures with empty texts, and Show writes the
 * amounts into them. The ingredient texts are kept by group, so Show can match each to its count
 * without knowing its place in the row. Show needs OnCreated to have run, and can be repeated when
 * the record changes.
 */
namespace Torvel;

/// <summary>A pack's three currencies above its ingredients, which lie in a row at the node.</summary>
internal sealed class PackContents : Component
{
    private const float CurrencyStep = 2.15f;
    private const float IngredientStep = 1.68f;

    private readonly Dictionary<IngredientGroups, TextMesh> ingredientTexts = [];
    private TextMesh coinsText = null!;
    private TextMesh diamondsText = null!;
    private TextMesh skullsText = null!;

    /// <param name="pack">The catalogue's record.</param>
    /// <param name="skullsNote">The sign that points from the skulls to a footnote.</param>
    public void Show(InAppPackPurchaseData pack, string skullsNote = "")
    {
        coinsText.Text = Amount(pack.Coins, pack.CoinsWithoutOffer);
        diamondsText.Text = Amount(pack.Diamonds, pack.DiamondsWithoutOffer);
        skullsText.Text = Amount(pack.Skulls, pack.SkullsWithoutOffer, skullsNote);
        // Walks the texts and not the pack, so a group in INGREDIENT_GROUPS needs its count in the
        // record.
        foreach (var (group, text) in ingredientTexts)
            text.Text = $"x{pack.Ingredients[group]}";

        // The note goes on both lines of an offer, so 20 over 10 with an asterisk reads 20* over
        // 10*.
        string Amount(BigInteger now, BigInteger withoutOffer, string note = "") =>
            pack.Amount(Root.WrapBigInteger(now) + note, Root.WrapBigInteger(withoutOffer) + note);
    }

    protected override void OnCreated()
    {
        coinsText = AddCurrency(CurrencyTypes.Coins, -CurrencyStep);
        diamondsText = AddCurrency(CurrencyTypes.Diamonds, 0);
        skullsText = AddCurrency(CurrencyTypes.Skulls, CurrencyStep);
        foreach (var (index, group) in INGREDIENT_GROUPS.Index())
        {
            var x = Placing.Spread(index, INGREDIENT_GROUPS.Count, IngredientStep);
            Node.AddSprite(GetIngredientGroupSpriteName(group), x - 0.08f, 0.05f, scale: 0.72f);
            ingredientTexts[group] = Node.AddText("", 42, x + 0.5f, -0.55f, maxWidth: 0.8f);
        }
    }

    private TextMesh AddCurrency(CurrencyTypes currency, float x)
    {
        Node.AddFlare(0.85f, x, 2.4f).Alpha = 0.45f;
        Node.AddSprite(CurrencyLook.Of(currency).LargePicture, x, 2.4f).FitInto(1);
        // 2.15 less 0.15 leaves a text 2 units, which keeps neighbours apart.
        return Node.AddText("", 46, x, 1.36f, maxWidth: CurrencyStep - 0.15f);
    }
}
