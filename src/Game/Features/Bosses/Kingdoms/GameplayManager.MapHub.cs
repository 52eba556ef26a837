/*
 * Feeds the map and armor sections from the game's state and answers their buttons. WireKingdoms
 * must run first, since it initialises both sections and subscribes the handlers. OpenMapSection
 * then pushes hero, progress and button states into the map, switches to it, and only afterwards
 * plays what is pending: the beaten life and the armor highlight. The armor page takes its figures
 * as arguments, so that a purchase can be shown before the state records it.
 */
namespace Torvel;

// What the map and the armor section show of the game's state.
public sealed partial class GameplayManager
{
    private const float ClearingFlareScale = 10;

    /// <summary>A life just taken from the mega-boss, which the map has yet to show.</summary>
    private int? newMegaBossOrGhostBeaten;

    private void WireKingdoms()
    {
        var map = gui.MapSection;
        map.PostInit(megaBossLevel);
        gui.TopBar.MapButton.Clicked += HandleGUITopBarMapButtonOnClick;
        map.BackButton.Clicked += HandleGUIMapSectionBackButtonOnClick;
        map.AdvancedButton.Clicked += HandleGUIMapSectionAdvancedButtonOnClick;
        map.ArmorButton.Clicked += HandleGUIMapSectionArmorButtonOnClick;
        // The sign shares the armor button's handler, so both open the section or explain why it
        // is locked.
        map.PrestigeSignButton.Clicked += HandleGUIMapSectionArmorButtonOnClick;
        map.RessurrectionCrossButton.Clicked += HandleGUIMapRessurrectionCrossButtonOnClick;
        map.OnDisableCalled += HandleGUIMapSectionOnDisable;

        var armor = gui.ArmorSection;
        armor.PostInit(worldLevel, megaBossLevel, dragonUpgradeTypeToUnlockWithPrestige);
        armor.CloseButton.Clicked += HandleGUISectionsBackButtonOnClick;
        armor.OnArmorSelected += HandleGUIArmorSectionOnArmorSelected;
        armor.OnArmorBuy += HandleGUIArmorSectionOnArmorBuy;
        gui.UpgradesBar.NextWorldItem.OnNextKingdomClicked += HandleGUIUpgradesBarOnNextWorldClicked;
        gui.DragonsBar.NextWorldItem.OnNextKingdomClicked += HandleGUIUpgradesBarOnNextWorldClicked;
        // -1 stands for no armor left to buy.
        if (ArmorIndexToUnlock == -1)
            HideReborn();
    }

    /// <summary>No reborn follows the last armor, so no screen of its world promises one.</summary>
    private void HideReborn()
    {
        gui.MapSection.HideReborn();
        gui.ArmorSection.HideReborn();
        gui.UpgradesBar.HideReborn();
        gui.DragonsBar.HideReborn();
    }

    private void OpenMapSection(bool forceCompleteAnimations, bool clearingKingdomLandsNow)
    {
        DressHeroOnMap();
        // While the lands are being cleared the map gets 0 lives, whatever megaBoss.Lives holds by
        // then.
        ShowProgressOnMap(clearingKingdomLandsNow ? 0 : megaBoss.Lives, kingdomLandsCleared, clearingKingdomLandsNow);
        ShowArmorButtonOnMap();
        gui.MapSection.SetRatingAvailable(GetIfMajorStatsHasDifference());
        gui.MapSection.SetSocialFlare(availableFBFriendRewardsHashset.Count > 0);
        ChangeGUISection(SectionTypes.Map);
        // During the Stats tutorial the beaten life is not stamped; it stays in its field for a
        // later opening. With no active tutorial the comparison is true and the stamp plays.
        // HideTutorial comes last, so this check still sees the tutorial that led here.
        if (activeTutorial?.Group != TutorialGroups.Stats)
            StampBeatenLifeOnMap(forceCompleteAnimations);
        if (highlightArmor)
        {
            // Cleared first, so one request gives one highlight.
            highlightArmor = false;
            HighlightArmor();
        }
        HideTutorial(TutorialGroups.Stats, TutorialTypes.MapButton);
    }

    private void DressHeroOnMap() =>
        gui.MapSection.SetPlayerEquipment(player.EquippedArmorData, player.EquippedSwordData);

    /// <summary>
    /// Lives and land state are arguments because the intro shows a full set of lives and a
    /// clearing shows none.
    /// </summary>
    private void ShowProgressOnMap(int lives, bool landsCleared, bool clearingNow) =>
        gui.MapSection.SetPlayerProgress(
            bossLevel,
            megaBossLevel,
            GetInitialMegaBossLives(megaBossLevel),
            lives,
            landsCleared,
            clearingNow,
            worldLevel,
            MegaBossSkullsBonus
        );

    private void ShowArmorButtonOnMap() => gui.MapSection.SetArmorAvailable(IsArmorSectionOpenToPlayer, IsRebornReady);

    /// <summary>
    /// Takes a copy of the count, so the map can show this loss even if megaBoss.Lives changes
    /// before it opens.
    /// </summary>
    private void KeepBeatenLifeForMap() => newMegaBossOrGhostBeaten = megaBoss.Lives;

    private void StampBeatenLifeOnMap(bool forceCompleteAnimations)
    {
        if (newMegaBossOrGhostBeaten is not { } lives)
            return;

        // Emptied before the effects start, so reopening the map doesn't repeat them.
        newMegaBossOrGhostBeaten = null;
        gui.MapSection.OnMegaBossKilledEffects(
            megaBossLevel,
            GetInitialMegaBossLives(megaBossLevel),
            lives,
            forceCompleteAnimations
        );
    }

    private void HighlightArmor() =>
        Attention.CreateReverseAura(
            gui.MapSection.Node,
            PoolFlight.InFrontOf(gui.MapSection.ArmorButton.Node.Position)
        );

    /// <summary>
    /// Grows a pooled flare from nothing to ClearingFlareScale at an even pace. The small positive
    /// z puts it just behind the marker, as lower z is nearer the viewer here. The sprite goes back
    /// to the pool when the tween completes.
    /// </summary>
    private void FlareUpLastMarker(float seconds)
    {
        var flare = Root.Pool.GetNextDynamicSprite("flareYellow", gui.MapSection.Node);
        flare.Node.Position =
            gui.MapSection.GetCurrentMegabossItem(megaBossLevel).Node.Position + 0.01f * Vector3.UnitZ;
        flare.Node.Scale = Vector2.Zero;
        Tweens
            .Scale(flare.Node, new Vector2(ClearingFlareScale), seconds)
            .Eased(Ease.Linear)
            .Completed(() => Root.Pool.FinishUsingSprite(flare));
    }

    private void OpenArmorSection()
    {
        gui.ArmorSection.EnableExclamation(IsRebornReady, ArmorIndexToUnlock);
        ChangeGUISection(SectionTypes.Armor);
        // A ready reborn opens the page of the armor on offer instead of the worn one: wearing 2
        // with 3 to unlock, the section opens at 3.
        gui.ArmorSection.SetEquippedArmorIndex(
            IsRebornReady ? ArmorIndexToUnlock : equippedArmorIndex,
            newPurchase: false
        );
    }

    private void HandleGUIArmorSectionOnArmorSelected(int index) =>
        ShowArmorPage(index, equipped: index == equippedArmorIndex, ArmorIndexLastUnlocked);

    /// <summary>
    /// An armor counts as bought up to and including bestOwned: with bestOwned 3, pages 0 to 3 are
    /// bought and 4 is not.
    /// </summary>
    private void ShowArmorPage(int index, bool equipped, int bestOwned) =>
        gui.ArmorSection.SetArmorData(
            index,
            bought: index <= bestOwned,
            equipped,
            worldLevel,
            IsRebornReady,
            ArmorIndexToUnlock,
            bestOwned,
            ghostsAndMegabossesToKillForReborn
        );

    private void ShowArmorAsWorn()
    {
        gui.ArmorSection.SetEquippedArmorIndex(equippedArmorIndex, newPurchase: false);
        // A closed map needs no update, because OpenMapSection dresses the hero each time.
        if (IsOpen(SectionTypes.Map))
            DressHeroOnMap();
    }

    /// <summary>
    /// Shows the purchase ahead of the state: BuyNextArmor runs only once the reborn flash has
    /// ended, so the new index is passed as both worn and best owned.
    /// </summary>
    private void ShowArmorAsBought()
    {
        gui.ArmorSection.SetEquippedArmorIndex(ArmorIndexToUnlock, newPurchase: true);
        ShowArmorPage(ArmorIndexToUnlock, equipped: true, bestOwned: ArmorIndexToUnlock);
        gui.ArmorSection.DisableExclamation();
    }
}
