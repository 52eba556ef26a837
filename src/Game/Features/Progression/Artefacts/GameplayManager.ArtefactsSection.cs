/*
 * Fills the artefact rows from levels and skulls, and keeps one mark per group for artefacts
 * within the player's means. The same array feeds the tabs' marks and the flare on the gameplay
 * bar. UpdateAtLeastOneArtefactIsAvailable works the marks out, and ShowArtefactsExclamations
 * clears the one in view and displays the rest. Rows are refreshed only while the section is open,
 * since the button that opens it fills them first.
 */
namespace Torvel;

// The artefacts section, and the marks that tell of artefacts the player can pay for.
public sealed partial class GameplayManager
{
    /// <summary>By group: the player can pay for one of its artefacts, and hasn't looked at it since.</summary>
    private readonly bool[] atLeastOneArtefactIsAvailableList = new bool[Root.ArtefactGroupsList.Count];

    private bool ShowArtefactsExclamation => atLeastOneArtefactIsAvailableList.Contains(true);

    private void WireArtefacts()
    {
        var section = gui.ArtefactsSection;
        // False makes it test each group, as there are no earlier marks to respect yet.
        UpdateAtLeastOneArtefactIsAvailable(updateAfterSubtraction: false);
        gui.GameplayBar.ArtefactsButton.Clicked += HandleGUIMapSectionArtefactsButtonOnClick;
        section.CloseButton.Clicked += HandleGUISectionsBackButtonOnClick;
        // Changing the tab clears the mark of the group that comes into view.
        section.OnIndexChanged += _ => ShowArtefactsExclamations();
        foreach (var row in section.ArtefactItemsDictionary.Values)
            row.OnBuyButtonClicked += BuyArtefact;
        // Handed over as a pair, so that the handler can be taken off Root's event again.
        outside.Add(
            () => Root.OnArtefactsChanged += HandleMainManagerOnArtefactsChanged,
            () => Root.OnArtefactsChanged -= HandleMainManagerOnArtefactsChanged
        );
    }

    private void HandleGUIMapSectionArtefactsButtonOnClick()
    {
        ShowSkullsInArtefactsSection(skulls);
        ChangeGUISection(SectionTypes.Artefacts);
        // Comes after the change of section, because a tab counts as seen only while the section
        // is open.
        ShowArtefactsExclamations();
        HideTutorial(TutorialGroups.FirstArtefactBuy, TutorialTypes.ArtefactButton);
        ShowTutorialGroup(TutorialGroups.Megaboss);
    }

    /// <summary>New remote values have changed the prices.</summary>
    private void HandleMainManagerOnArtefactsChanged()
    {
        if (IsOpen(SectionTypes.Artefacts))
            ShowSkullsInArtefactsSection(skulls);
        // The marks matter even with the section closed. False lets a lower price mark a group
        // that was already seen.
        UpdateArtefactsExclamations(updateAtLeastOneArtefactIsAvailable: true, updateAfterSubtraction: false);
    }

    private void ShowSkullsInArtefactsSection(BigInteger shownSkulls)
    {
        gui.ArtefactsSection.SetSkullsData(shownSkulls);
        foreach (var type in gui.ArtefactsSection.ArtefactItemsDictionary.Keys)
            FillArtefactItem(type, shownSkulls);
    }

    private void RefreshArtefactItem(ArtefactTypes type)
    {
        if (IsOpen(SectionTypes.Artefacts))
            FillArtefactItem(type, skulls);
    }

    /// <summary>
    /// Each row gets the same totals, though only the texts of IncreaseMaxTreasures and
    /// ExtendedPotionTime use them.
    /// </summary>
    private void FillArtefactItem(ArtefactTypes type, BigInteger shownSkulls) =>
        gui
            .ArtefactsSection.ArtefactItemsDictionary[type]
            .SetData(ArtefactLevel(type), shownSkulls, new ArtefactTotals(maxTreasures, GetTotalPotionDuration()));

    /// <summary>
    /// The sample potion's own duration plus the bonus at the level now held.
    /// </summary>
    private int GetTotalPotionDuration() =>
        Root.PotionsDataDictionary[ArtefactTexts.SamplePotion].Duration
        + GetPotionTimeBonus(ArtefactTexts.SamplePotion, ArtefactLevel(ArtefactTypes.ExtendedPotionTime));

    private void UpdateArtefactsExclamations(bool updateAtLeastOneArtefactIsAvailable, bool updateAfterSubtraction)
    {
        if (updateAtLeastOneArtefactIsAvailable)
            UpdateAtLeastOneArtefactIsAvailable(updateAfterSubtraction);
        ShowArtefactsExclamations();
    }

    /// <summary>Spending can take a group's mark away, but never gives one back to a group that was seen.</summary>
    private void UpdateAtLeastOneArtefactIsAvailable(bool updateAfterSubtraction)
    {
        foreach (var (group, types) in Root.ArtefactGroupsList.Index())
        {
            // With marks true and false, a purchase tests only the first group again; the second
            // stays false even if one of its artefacts is affordable.
            if (!updateAfterSubtraction || atLeastOneArtefactIsAvailableList[group])
                atLeastOneArtefactIsAvailableList[group] = types.Any(CanBuyArtefact);
        }
    }

    /// <summary>The tab in view counts as seen.</summary>
    private void ShowArtefactsExclamations()
    {
        if (IsOpen(SectionTypes.Artefacts))
        {
            // Cleared before the marks are passed on, so that neither the tab nor the bar shows
            // it.
            atLeastOneArtefactIsAvailableList[gui.ArtefactsSection.CurrentIndex] = false;
            gui.ArtefactsSection.SetExclamations(atLeastOneArtefactIsAvailableList);
        }
        // Outside the condition, as the bar has to follow while the section is closed too.
        gui.GameplayBar.SetArtefactsFlareAndExclamation(ShowArtefactsExclamation);
    }
}
