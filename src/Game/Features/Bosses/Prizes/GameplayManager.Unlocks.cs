/*
 * Tells whether a feature is unlocked, and finishes the unlocking of one. LandUnlockable calls
 * CompleteUnlockingUnlockableUniversal, which first points the gameplay bar at the next powerup
 * and then hands the feature to the method for its kind. Powerups go on to
 * CompleteUnlockingPowerup for their upgrade item and tutorials.
 */
namespace Torvel;

// Handing a feature to its topic when its flare has landed.
public sealed partial class GameplayManager
{
    /// <summary>
    /// The last arm takes a powerup for granted: a feature with neither a case of its own nor a
    /// powerup would throw on Value.
    /// </summary>
    private bool IsUnlocked(UnlockableTypes unlockable) =>
        unlockable switch
        {
            UnlockableTypes.EquipmentSection => equipmentIsAvailable,
            UnlockableTypes.PotionsSection => potionsAreAvailable,
            UnlockableTypes.Horse => horseUnlocked,
            _ => powerupManager.GetIfPowerupIsUnlocked(ConvertUnlockableToPowerup(unlockable)!.Value),
        };

    private void CompleteUnlockingUnlockableUniversal(UnlockableTypes unlockable)
    {
        var (next, bossesToGo) = GetNextPowerup(bossLevel + 1);
        gui.GameplayBar.SetNextPowerupData(next, bossesToGo, initialCall: false);

        if (ConvertUnlockableToPowerup(unlockable) is { } powerup)
            CompleteUnlockingPowerup(powerup);
        else if (unlockable == UnlockableTypes.EquipmentSection)
            UnlockEquipment();
        else if (unlockable == UnlockableTypes.PotionsSection)
            UnlockPotions();
        else
            UnlockHorse();
    }

    private void CompleteUnlockingPowerup(PowerupTypes powerup)
    {
        if (PowerupPrize.UpgradeOf(powerup) != null)
            gui.UpgradesBar.SetUpgradeItemsEnabledAndReposition(upgradeLevelsDictionary);
        if (powerup == PowerupTypes.Cannon)
        {
            cannon.SetEnabled(true);
            ShowTutorialGroup(TutorialGroups.UseSecondPowerup);
        }
        // If Cannon is also the first powerup of this mega-boss level, both tutorial groups are
        // asked for, this one second.
        if (powerup == Balance.GetFirstUnlockablePowerup(actualMegabossLevel))
            ShowTutorialGroup(TutorialGroups.UseFirstPowerup);
    }
}
