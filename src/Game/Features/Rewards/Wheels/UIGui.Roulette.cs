/*
 * Adds the roulette section under its type; RouletteSection is null before that.
 */
namespace Torvel;

public sealed partial class UIGui
{
    public UIRouletteSection RouletteSection { get; private set; } = null!;

    private void BuildRouletteSection() => RouletteSection = AddSection(SectionTypes.Roulette, new UIRouletteSection());
}
