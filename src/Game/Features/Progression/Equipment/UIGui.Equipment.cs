/*
 * Adds the equipment section to the interface; the controller must implement IGameplayManager, or
 * the cast throws.
 */
namespace Torvel;

public sealed partial class UIGui
{
    public UIEquipmentSection EquipmentSection { get; private set; } = null!;

    private void BuildEquipmentSection() =>
        EquipmentSection = AddSection(SectionTypes.Equipment, new UIEquipmentSection((IGameplayManager)Controller));
}
