/*
 * Adds the map and armor sections to the interface; each property stays null until its build
 * method has run.
 */
namespace Torvel;

public sealed partial class UIGui
{
    public UIMapSection MapSection { get; private set; } = null!;
    public UIArmorSection ArmorSection { get; private set; } = null!;

    private void BuildMapSection() => MapSection = AddSection(SectionTypes.Map, new UIMapSection());

    private void BuildArmorSection() => ArmorSection = AddSection(SectionTypes.Armor, new UIArmorSection());
}
