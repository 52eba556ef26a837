/*
 * Keeps which swords and rings are owned and worn, and carries that to and from the save.
 * UnlockEquipment opens the section, while the rings depend on the hero's best level.
 * TryUnlockRings returns true only for the call that opens them, so its callers deal with the ring
 * tutorial once.
 */
namespace Torvel;

// Swords and rings.
public sealed partial class GameplayManager
{
    private bool equipmentIsAvailable;
    private bool equipmentRingsAvailable;
    private OrderedDictionary<string, OwnedEquipmentData> ownedEquipmentDictionary = [];
    private OrderedDictionary<EquipmentTypes, string> equippedEquipmentIDsDictionary = [];

    /// <summary>While false, the section's button flares.</summary>
    private bool openedEquipmentSectionAfterUnlock = true;

    private void LoadEquipment(SaveContainer save)
    {
        equipmentIsAvailable = save.equipmentIsAvailable;
        equipmentRingsAvailable = save.equipmentRingsAvailable;
        ownedEquipmentDictionary = save.ownedEquipmentDictionary.CopyRecords();
        // A copy, so equipping later doesn't change the save until StoreEquipment runs.
        equippedEquipmentIDsDictionary = new(save.equippedEquipmentIDsDictionary);
    }

    private void StoreEquipment(SaveContainer save)
    {
        save.equipmentIsAvailable = equipmentIsAvailable;
        save.equipmentRingsAvailable = equipmentRingsAvailable;
        save.ownedEquipmentDictionary = ownedEquipmentDictionary.CopyRecords();
        save.equippedEquipmentIDsDictionary = new(equippedEquipmentIDsDictionary);
    }

    private void UnlockEquipment()
    {
        (equipmentIsAvailable, openedEquipmentSectionAfterUnlock) = (true, false);
        gui.GameplayBar.SetEquipmentEnabled(true, true);
        // Rings that open together with the section get no tutorial of their own; the one for
        // swords is shown.
        if (TryUnlockRings())
            MarkTutorialGroupComplete(TutorialGroups.EquipmentRings);
        ShowTutorialGroup(TutorialGroups.EquipmentSwords);
    }

    /// <returns>Whether they have opened just now.</returns>
    private bool TryUnlockRings()
    {
        if (equipmentRingsAvailable || maxHeroLevelInAllKingdoms < Balance.EquipmentRingsLevelToOpen)
            return false;

        equipmentRingsAvailable = true;
        // Sets the same tab again, which frees the locked ring tab and puts the ring beside the
        // hero.
        gui.EquipmentSection.SetCurrentSection(gui.EquipmentSection.CurrentEquipmentSection, ringsAvailable: true);
        return true;
    }
}
