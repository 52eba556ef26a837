/*
 * Builds the potion section and keeps it; PotionSection is null until then.
 */
namespace Torvel;

public sealed partial class UIGui
{
    public UIPotionSection PotionSection { get; private set; } = null!;

    private void BuildPotionSection() => PotionSection = AddSection(SectionTypes.Potions, new UIPotionSection());
}
