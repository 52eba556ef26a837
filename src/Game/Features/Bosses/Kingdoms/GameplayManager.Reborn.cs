/*
 * Decides whether the player gets into the armor section, and carries a purchase there through to
 * the reborn. The buttons of the bars and the map lead to the section once it is open, and to an
 * explanation before that. Inside it, an owned armor is put on at once, while the next one first
 * asks for confirmation. PlayRebornEffects then shows the armor as bought, and TravelToNextKingdom
 * writes the new state when the flash is full.
 */
namespace Torvel;

// The ways into the armor section, and what its buttons do.
public sealed partial class GameplayManager
{
    /// <summary>
    /// With the fade's one second after it, the journey begins about three seconds after the
    /// effects start.
    /// </summary>
    private const float RebornFlashDelay = 2;
    private const float RebornFlashSeconds = 1;

    /// <summary>
    /// Worked out anew at each read. If the table asks for 5, kingdom 5 counts only with its
    /// mega-boss at 0 lives, kingdom 6 with any number; without an armor left it is false.
    /// </summary>
    private bool IsRebornReady => RebornRules.IsReady(megaBossLevel, megaBoss.Lives, ArmorIndexToUnlock);

    /// <summary>
    /// A reborn raises worldLevel, so the section stays open afterwards even while the next reborn
    /// is not ready.
    /// </summary>
    private bool IsArmorSectionOpenToPlayer => IsRebornReady || worldLevel > 1 || Balance.ArmorAvailableFromStart;

    private void ShowWayToReborn()
    {
        // The flag is passed on either way, so a call after the reborn has ceased to be ready also
        // takes the marks down.
        gui.TopBar.SetMapExclamation(IsRebornReady);
        gui.GameplayBar.SetUpgradesExclamation(IsRebornReady);
        ShowRebornRows();
    }

    private void HandleGUIUpgradesBarOnNextWorldClicked()
    {
        if (IsArmorSectionOpenToPlayer)
            OpenArmorSection();
        else
            Overlay.EnqueueMessage(
                UIMessageWindow.Types.VariousWarnings,
                Entries.PrestigeInfo.Text(ghostsAndMegabossesToKillForReborn),
                Entries.Prestige.Text(),
                ["prestigeWindowIcon"],
                Entries.OK.Text()
            );
    }

    private void HandleGUIMapSectionArmorButtonOnClick()
    {
        if (IsArmorSectionOpenToPlayer)
            OpenArmorSection();
        else
            ExplainOnMap(Entries.ArmorLocked.Text());
    }

    private void HandleGUIMapRessurrectionCrossButtonOnClick() =>
        ExplainOnMap(Entries.ResurrectionCrossInfo.Text(ghostsAndMegabossesToKillForReborn));

    private void ExplainOnMap(string text) =>
        Overlay.EnqueueMiniMessage(UIMiniMessageWindow.Types.VariousWarnings, text, Entries.OK.Text());

    /// <summary>The section enables the button of the next armor only when the reborn is ready.</summary>
    private void HandleGUIArmorSectionOnArmorBuy(int index)
    {
        // Owned armors need no confirmation. The next one only queues the question here; nothing
        // is bought yet. A later index does nothing.
        if (index <= ArmorIndexLastUnlocked)
            WearArmor(index);
        else if (index == ArmorIndexToUnlock)
            Overlay.EnqueueMiniMessage(
                UIMiniMessageWindow.Types.Reborn,
                Entries.RebornConfirmation.Text(),
                Entries.Reborn.Text(),
                Entries.PlayOn.Text()
            );
    }

    /// <summary>Only the look changes: the bonuses are always those of the best armor owned.</summary>
    private void WearArmor(int index)
    {
        // Written before ShowArmorAsWorn, which reads it. The best armor owned goes to the player
        // separately from the worn one.
        equippedArmorIndex = index;
        player.EquipNewArmor(index, ArmorIndexLastUnlocked);
        UpdateTotalRewardMultiplier(updateGUI: true);
        ShowArmorAsWorn();
        RefreshUpgradesBarIfShown();
    }

    /// <summary>The flash stays white until the reset empties the pool.</summary>
    private void PlayRebornEffects()
    {
        ShowArmorAsBought();
        Sound.PlaySound(Sounds.SwordsRingsAndArmorBuy);
        Tweens
            .Fade(BorrowFlashOverSections(), 1, RebornFlashSeconds)
            .Delayed(RebornFlashDelay)
            .Eased(Ease.InQuad)
            .Completed(() => TravelToNextKingdom(forceReborn: true));
    }

    private void BuyNextArmor()
    {
        // With no armor left, the worn one and the purchase date stay as they are, and
        // RebornPreparation goes on.
        if (ArmorIndexToUnlock == -1)
            return;

        (equippedArmorIndex, lastArmorBoughtDate) = (ArmorIndexToUnlock, Time.UtcNow);
        Track("armorUnlocked", ("armorName", Root.ArmorDataList[equippedArmorIndex].NameData.GetName()));
        Root.Adjust.Track(AdjustEvents.armorUnlocked);
    }
}
