/*
 * Shows the state of the research that GameplayManager hands to SetData, and decides nothing about
 * its course. SetData picks one of the states, and the private Show writes the text, the button's
 * availability and its caption together, so nothing lingers from the state before. The countdown
 * moves only when SetData is called again.
 */
namespace Torvel;

/// <summary>The last row of the recipe list: kills left, the offer to start a research, or its countdown.</summary>
public sealed class PotionResearchItem : RecipeRow
{
    private TextMesh descriptionText = null!;
    private DiamondPriceTag caption = null!;
    private ParticleEmitter researchBubbleParticles = null!;

    /// <summary>
    /// Gets no click handler here; whoever owns the row has to attach one.
    /// </summary>
    public Button ResearchButton { get; private set; } = null!;

    /// <param name="researchCounter">Kills left until a research may start.</param>
    /// <param name="researchStarted">Whether one runs; only then the next two count.</param>
    /// <param name="researchTimeLeft">Until it ends.</param>
    /// <param name="researchSkipPrice">Diamonds.</param>
    /// <param name="potionsUnlocked">The number of known recipes.</param>
    public void SetData(
        int researchCounter,
        bool researchStarted,
        TimeSpan researchTimeLeft,
        BigInteger researchSkipPrice,
        int potionsUnlocked
    )
    {
        // A counter of 0 or below allows the start, 1 still asks for a kill. A running research
        // rules it out whatever the counter says.
        var canStart = !researchStarted && researchCounter < 1;
        NewMark.Visible = canStart;
        researchBubbleParticles.Visible = researchStarted;

        if (researchStarted)
        {
            var countdown = $"{Entries.Researching.Text()}\n{Colors.Gold.Paint(Root.GetClockString(researchTimeLeft))}";
            // Skipping is offered once more recipes than the minimum are known, or at any number
            // if the balance flag allows it. Otherwise the countdown runs beside a locked button
            // without a price.
            if (potionsUnlocked > MIN_SLOTS_FOR_POTION_RESEARCH_SKIP || Balance.SecondPotionResearchSkipAvailable)
                Show(countdown, Entries.Skip, available: true, researchSkipPrice);
            else
                Show(countdown, Entries.Locked, available: false);
        }
        else if (canStart)
            Show(Entries.ResearchNewPotion.Text(), Entries.StartResearch, available: true);
        else
            Show(Entries.ResearchAfterKillingXMonsters.Text(researchCounter), Entries.Unavailable, available: false);
    }

    /// <summary>
    /// Creates the parts that SetData writes to, so the row must have been created before its first
    /// data arrives.
    /// </summary>
    protected override void OnCreated()
    {
        AddBand("potionUnknown");
        researchBubbleParticles = Icon.Node.AddPart(
            new ParticleEmitter(ScreenParticles.ResearchBubbles) { Emitting = true },
            y: -0.1f,
            z: -0.1f
        );
        descriptionText = Node.AddText("", 42, Screen.Left + TextInset, anchor: Anchor.MiddleLeft, wrap: 7.8f);
        ResearchButton = Node.AddButton(nameof(ResearchButton), Skin.Button, z: -0.1f);
        ResearchButton.Right = Screen.Right - 0.3f;
        caption = new DiamondPriceTag(ResearchButton, labelSize: 40);
    }

    private void Show(string description, Entries label, bool available, BigInteger? price = null)
    {
        descriptionText.Text = description;
        ResearchButton.SetAvailable(available);
        // A null price, as in the states other than a skippable research, leaves the word alone on
        // the button.
        caption.Show(label, price);
    }
}
