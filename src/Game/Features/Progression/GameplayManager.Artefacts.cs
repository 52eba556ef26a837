/*
 * Holds the artefacts' levels, copies them to and from the save and answers which ones the player
 * owns.
 */
namespace Torvel;

// Artefacts, bought with skulls.
public sealed partial class GameplayManager
{
    /// <summary>Has every artefact; 0 is not owned.</summary>
    private OrderedDictionary<ArtefactTypes, int> artefactLevelsDictionary = [];
    private BigInteger skullsSpentOnArtifact;

    /// <summary>By group: the player can pay for one of its artefacts.</summary>
    private readonly bool[] atLeastOneArtefactIsAvailableList = new bool[Root.ArtefactGroupsList.Count];
    private bool showArtefactsExclamation;

    /// <summary>
    /// An entry alone doesn't count: levels 0, 2 and 5 make two active artefacts.
    /// </summary>
    private int ActiveArtefacts => artefactLevelsDictionary.Values.Count(level => level > 0);

    private void LoadArtefacts(SaveContainer save)
    {
        // The copy keeps later changes out of the save until StoreArtefacts runs.
        artefactLevelsDictionary = new(save.artefactLevelsDictionary);
        skullsSpentOnArtifact = save.skullsSpentOnArtifact;
    }

    private void StoreArtefacts(SaveContainer save)
    {
        save.artefactLevelsDictionary = new(artefactLevelsDictionary);
        save.skullsSpentOnArtifact = skullsSpentOnArtifact;
    }

    /// <summary>
    /// Throws for a type without an entry, so an artefact not owned must still be in the table with
    /// 0.
    /// </summary>
    private int ArtefactLevel(ArtefactTypes type) => artefactLevelsDictionary[type];

    private bool HasArtefact(ArtefactTypes type) => ArtefactLevel(type) > 0;
}
