/*
 * Plays the freeing of a kingdom and then moves the game on. The check queues two blocks on the
 * overlay: the first brings up the map, the second plays a white flash that hides the change of
 * the map. When the time is up, FreeKingdom travels to the next kingdom or, after the last one,
 * marks the lands as cleared and shows the way to the reborn.
 */
namespace Torvel;

// Freeing a kingdom whose mega-boss has no life left. Every start looks for one, so an interrupted clearing runs again.
public sealed partial class GameplayManager
{
    private const float PauseBeforeClearing = 0.75f;
    private const float ClearingFlashSeconds = 1;
    private const float ClearingFadeSeconds = 2;

    /// <summary>How long the freed land is seen before the hero leaves it.</summary>
    private const float FarewellSeconds = 1;

    private bool IsLastKingdom => megaBossLevel >= MAX_MEGABOSSES;

    private void CheckAndPerformAutoClearLandsIfNeeded()
    {
        if (megaBoss.Lives > 0 || kingdomLandsCleared)
            return;

        // 1 + 2 + 1 = 4 seconds, or 3 in the last kingdom, where no travel follows.
        var length = ClearingFlashSeconds + ClearingFadeSeconds + (IsLastKingdom ? 0 : FarewellSeconds);
        Overlay.EnqueueBlock(PauseBeforeClearing, onActivate: BringUpMapForClearing);
        Overlay.EnqueueBlock(length + ShortBlock, onActivate: () => PlayClearing(length));
    }

    private void BringUpMapForClearing()
    {
        if (!gui.GetIfSectionIsShownNow(SectionTypes.Map))
            OpenMapSection(forceCompleteAnimations: true, clearingKingdomLandsNow: true);
    }

    private void PlayClearing(float length)
    {
        var flash = BorrowFlashOverSections();
        FlareUpLastMarker(ClearingFlashSeconds);
        // The map is redrawn between the two fades, when the flash is fully opaque, so the player
        // does not see it jump.
        Tweens
            .Sequence()
            .Append(Tweens.Fade(flash, 1, ClearingFlashSeconds).Eased(Ease.InQuad))
            .Append(() => ShowProgressOnMap(lives: 0, landsCleared: true, clearingNow: true))
            .Append(Tweens.Fade(flash, 0, ClearingFadeSeconds).Eased(Ease.InQuad));
        // Runs beside the sequence and outlasts it by the farewell, so the flash is returned only
        // after it has faded out.
        Tweens.Call(
            length,
            () =>
            {
                Root.Pool.FinishUsingSprite(flash);
                FreeKingdom();
            }
        );
    }

    /// <summary>White, as large as the screen, and still invisible.</summary>
    private Sprite BorrowFlashOverSections()
    {
        var flash = Root.Pool.GetNextDynamicSprite(Skin.Plain, gui.Node, (Depths.Sections - 20) * Vector3.UnitZ);
        flash.Scale = Screen.Size / flash.Bounds.Size;
        flash.Alpha = 0;
        return flash;
    }

    private void FreeKingdom()
    {
        Track("kingdomFreed");
        Root.Adjust.Track(AdjustEvents.kingdomFreed);
        var opensFirstReborn = worldLevel == 1 && megaBossLevel == Balance.ResetAvailableAfterMegabosses;
        if (!IsLastKingdom)
        {
            // Or-ed in, so a highlight that is already waiting is kept. It is set before the
            // travel because this branch returns right after it.
            highlightArmor |= opensFirstReborn;
            TravelToNextKingdom(forceReborn: false);
            return;
        }

        // The hero stays in this kingdom and its mega-boss has no lives, so this saved flag is
        // what keeps the check from clearing the lands again.
        kingdomLandsCleared = true;
        ShowArmorButtonOnMap();
        if (opensFirstReborn)
            HighlightArmor();
        ShowWayToReborn();
        ReturnToKingdomRoad();
    }
}
