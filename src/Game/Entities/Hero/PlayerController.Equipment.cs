/*
 * Stores the sword, ring and armor that the damage formula reads, and keeps the pictures of the
 * hero and the ghost sword in line with them. Changes of sword and of spear mode both end in
 * ShowWeapon, which needs AutoAttackHelper to exist already.
 */
namespace Torvel;

// What the hero wears and holds.
public sealed partial class PlayerController
{
    public EquipmentData? EquippedSwordData { get; private set; }
    public EquipmentData? EquippedRingData { get; private set; }

    /// <summary>The look of the equipped armor with the bonuses of the best one owned.</summary>
    public ArmorData EquippedArmorData { get; } =
        new(
            "",
            "",
            new NoNameData(),
            new Dictionary<EquipmentAffectedPropertyTypes, BigInteger>(),
            rewardMultiplierBonus: 0,
            unlockWorld: 0,
            level: 0
        );

    /// <summary>The spear has twice the reach, a second target and more damage.</summary>
    public bool SpearModeIsActive { get; private set; }

    public void EquipNewItem(EquipmentTypes type, EquipmentData item)
    {
        if (type == EquipmentTypes.Rings)
        {
            EquippedRingData = item;
        }
        else if (type == EquipmentTypes.Swords)
        {
            // In spear mode the new sword counts for bonuses at once, but its picture appears only
            // when the mode ends.
            EquippedSwordData = item;
            ShowWeapon();
        }
    }

    public void EquipNewArmor(int equippedArmorIndex, int armorIndexLastUnlocked)
    {
        // Both merges write into the one lasting ArmorData object. With indexes 1 and 4, he looks
        // like armor 1 and has the mechanics of armor 4.
        EquippedArmorData.MergeAppearanceAndUtilityData(Root.ArmorDataList[equippedArmorIndex]);
        EquippedArmorData.MergeMechanics(Root.ArmorDataList[armorIndexLastUnlocked]);
        look.Dress(EquippedArmorData.SpriteType);
    }

    public void SetSpearModeActive(bool active)
    {
        SpearModeIsActive = active;
        ShowWeapon();
        if (active)
            Sound.PlaySound(Sounds.SpearUse);
    }

    private void ShowWeapon()
    {
        var picture = SpearModeIsActive ? HeroLook.Spear : HeroLook.SwordPicture(EquippedSwordData);
        look.Weapon.Picture = picture;
        AutoAttackHelper.ChangeWeaponSprite(picture);
    }
}
