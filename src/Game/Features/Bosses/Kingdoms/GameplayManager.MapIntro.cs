namespace Torvel;

public sealed partial class GameplayManager
{
    /// <summary>Opens the map for a hero who has yet to set out.</summary>
    private Routine StartMapIntro()
    {
        DressHeroOnMap();
        ShowProgressOnMap(GetInitialMegaBossLives(megaBossLevel), landsCleared: false, clearingNow: false);
        ChangeGUISection(SectionTypes.Map);
        return StartRoutine(gui.MapSection.ShowIntroCoroutine());
    }

    /// <summary>Every start passes here, with an intro or without.</summary>
    private void EndMapIntro()
    {
        introShown = true;
        CloseAllSections();
        gui.MapSection.CleanUpIntro();
    }
}
