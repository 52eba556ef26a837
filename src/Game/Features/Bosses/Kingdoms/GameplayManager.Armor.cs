namespace Torvel;

// Armors: buying the next one is the reborn.
public sealed partial class GameplayManager
{
    private int equippedArmorIndex;

    /// <summary>The map points out the armor button when it next opens.</summary>
    private bool highlightArmor;
    private DateTime lastArmorBoughtDate;

    /// <summary>The armor that the next reborn buys; -1 when all are owned.</summary>
    private int ArmorIndexToUnlock => worldLevel < Root.ArmorDataList.Count ? worldLevel : -1;

    private int ArmorIndexLastUnlocked => Math.Clamp(worldLevel - 1, 0, Root.ArmorDataList.Count - 1);

    private void LoadArmor(SaveContainer save)
    {
        equippedArmorIndex = save.equippedArmorIndex;
        highlightArmor = save.highlightArmor;
        lastArmorBoughtDate = save.lastArmorBoughtDate;
    }

    private void StoreArmor(SaveContainer save)
    {
        save.equippedArmorIndex = equippedArmorIndex;
        save.highlightArmor = highlightArmor;
        save.lastArmorBoughtDate = lastArmorBoughtDate;
    }
}
