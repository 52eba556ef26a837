namespace Torvel;

/// <summary>Sells a damage booster, whose factor stands beside its sword.</summary>
internal sealed class BoosterStall(Entries title, string awning) : Stall(title, awning)
{
    private TextMesh multiplierText = null!;

    /// <param name="booster">The catalogue's record.</param>
    /// <param name="description">Takes the factor and the duration.</param>
    /// <param name="duration">In the unit that the description names.</param>
    public void Show(InAppDamageMultiplierPurchaseData booster, Entries description, double duration)
    {
        Button.Label.Text = booster.PriceString;
        Description.Text = description.Text(booster.Multiplier, $"{Colors.Gain.Code()}{duration:0}");
        multiplierText.Text = booster.Amount($"{booster.Multiplier}x", $"{booster.MultiplierWithoutOffer}x");
        OfferMark.ShowOffer(booster.SpecialOffer);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        multiplierText = Node.AddText("", 84, 1.6f, 0.55f, -0.1f, color: Colors.Title, maxWidth: 2.2f);
    }
}
