/*
 * Adds the chest section to the GUI; ChestSection is null until then.
 */
namespace Torvel;

public sealed partial class UIGui
{
    public UIChestSection ChestSection { get; private set; } = null!;

    private void BuildChestSection() => ChestSection = AddSection(SectionTypes.Chest, new UIChestSection());
}
