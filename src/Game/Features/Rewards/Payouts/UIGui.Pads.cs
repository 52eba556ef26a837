namespace Torvel;

// The sections' currency pads. A section needs no wiring for them: whichever it has are kept up to date.
public sealed partial class UIGui
{
    private readonly Dictionary<SectionTypes, UICurrencyPad[]> pads = [];

    /// <summary>Also reaches sections that another one covers.</summary>
    public void ShowOnOpenPads(CurrencyTypes currency, string amount)
    {
        foreach (var section in sectionsCallStack)
            PadOf(section, currency)?.SetText(amount);
    }

    /// <summary>Null when the section doesn't show this currency.</summary>
    public UICurrencyPad? PadOf(SectionTypes section, CurrencyTypes currency)
    {
        if (!pads.TryGetValue(section, out var own))
            pads[section] = own = [.. sections[section].Node.FindAll<UICurrencyPad>()];
        return Array.Find(own, pad => pad.Currency == currency);
    }
}
