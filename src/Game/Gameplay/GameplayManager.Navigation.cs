namespace Torvel;

// Opening and closing sections, and leaving the game.
public sealed partial class GameplayManager
{
    /// <summary>Names the delayed call that asks the player to leave the map.</summary>
    private const string CloseMapTutorialCall = "closeMapTutor";

    private bool quitConfirmIsShown;

    private UITopGUIOverlay Overlay => gui.TopGUIOverlay;

    private void WireNavigation()
    {
        gui.AdvancedSection.CloseButton.Clicked += HandleGUISectionsBackButtonOnClick;
        gui.AdvancedSection.ChangeLanguageButton.Clicked += HandleGUIAdvancedSectionChangeLanguageButtonOnClick;
        gui.AdvancedSection.OnPageNotAvailable += () => QueueSocialAnswer(Entries.PageNotAvailable);
    }

    /// <summary>Whether it is on the stack of sections, shown or covered by another.</summary>
    private bool IsOpen(SectionTypes section) => gui.GetIfSectionIsInQueue(section);

    /// <summary>Opens a section; without one, closes the topmost or all of them.</summary>
    internal void ChangeGUISection(
        SectionTypes? section,
        bool clearStackForNullSection = false,
        GameplayBarTypes? gameplayBarType = null
    )
    {
        gui.ChangeSection(section, clearStackForNullSection, HeroLevel);
        if (gameplayBarType is { } bar && bar != gui.CurrentGameplayBarType)
            gui.ChangeGameplayBarType(bar, instant: false);
    }

    /// <summary>Also brings the gameplay bar back.</summary>
    private void CloseAllSections() =>
        ChangeGUISection(null, clearStackForNullSection: true, GameplayBarTypes.Gameplay);

    private void HandleGUISectionsBackButtonOnClick() => ChangeGUISection(null);

    private void HandleGUITopBarMapButtonOnClick() =>
        OpenMapSection(forceCompleteAnimations: false, clearingKingdomLandsNow: false);

    private void HandleGUIMapSectionBackButtonOnClick()
    {
        ChangeGUISection(null);
        HideTutorial(TutorialGroups.CloseMap, TutorialTypes.CloseMap);
    }

    private void HandleGUIMapSectionAdvancedButtonOnClick()
    {
        gui.AdvancedSection.SetData();
        ShowMonstersHealthToDeveloper();
        ChangeGUISection(SectionTypes.Advanced);
    }

    /// <summary>Who leaves the map before being asked to needs no lesson in it.</summary>
    private void HandleGUIMapSectionOnDisable()
    {
        if (Tweens.Kill(CloseMapTutorialCall) > 0)
            MarkTutorialGroupComplete(TutorialGroups.CloseMap);
    }

    private void AskToQuit()
    {
        if (quitConfirmIsShown)
            return;

        quitConfirmIsShown = true;
        Overlay.EnqueueMiniMessage(
            UIMiniMessageWindow.Types.Quit,
            Entries.SureQuit.Text(),
            Entries.PlayOn.Text(),
            Entries.Quit.Text()
        );
    }

    private void HandleGUIAdvancedSectionChangeLanguageButtonOnClick() =>
        Overlay.EnqueueMiniMessage(
            UIMiniMessageWindow.Types.ChangeLanguage,
            Entries.ChangeLanguageConfirm.Text(),
            Entries.YesSure.Text(),
            Entries.NoThanks.Text(),
            critical: true
        );

    /// <summary>Quitting pauses first, and so saves.</summary>
    private void AnswerQuit(bool playOn)
    {
        Overlay.RemoveActiveParams();
        quitConfirmIsShown = false;
        if (!playOn)
            Engine.Device.Quit();
    }
}
