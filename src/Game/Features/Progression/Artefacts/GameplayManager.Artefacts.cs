/*
 * Keeps the artefact levels and the skulls spent on them, moves both to and from the save, and
 * carries out a purchase. The rows' buy buttons lead to BuyArtefact, which checks, raises the
 * level, takes the skulls, applies the effect, refreshes the display and reports, in that order.
 */
namespace Torvel;

// Artefacts, bought with skulls.
public sealed partial class GameplayManager
{
    /// <summary>Has every artefact; 0 is not owned.</summary>
    private OrderedDictionary<ArtefactTypes, int> artefactLevelsDictionary = [];
    private BigInteger skullsSpentOnArtifact;

    private int ActiveArtefacts => artefactLevelsDictionary.Values.Count(level => level > 0);

    private void LoadArtefacts(SaveContainer save)
    {
        // Copied here and when storing, so that later purchases don't alter the save's own
        // dictionary.
        artefactLevelsDictionary = new(save.artefactLevelsDictionary);
        skullsSpentOnArtifact = save.skullsSpentOnArtifact;
    }

    private void StoreArtefacts(SaveContainer save)
    {
        save.artefactLevelsDictionary = new(artefactLevelsDictionary);
        save.skullsSpentOnArtifact = skullsSpentOnArtifact;
    }

    private int ArtefactLevel(ArtefactTypes type) => artefactLevelsDictionary[type];

    private bool HasArtefact(ArtefactTypes type) => ArtefactLevel(type) > 0;

    /// <summary>
    /// The level is tested first, so at the last level no price is looked up. Exactly enough skulls
    /// will do.
    /// </summary>
    private bool CanBuyArtefact(ArtefactTypes type)
    {
        var (data, level) = (Root.ArtefactsDataDictionary[type], ArtefactLevel(type));
        return level < data.TotalLevels && skulls >= data.UpgradePriceList[level];
    }

    private void BuyArtefact(ArtefactData artefactData)
    {
        var type = artefactData.Type;
        // Checked again because a row shows only what was true when it was last filled.
        if (!CanBuyArtefact(type))
            return;

        // Read before the level rises: at level 2 entry 2 is paid, and the level becomes 3.
        var price = artefactData.UpgradePriceList[ArtefactLevel(type)];
        var level = ++artefactLevelsDictionary[type];
        Spend(CurrencyTypes.Skulls, price, "Artefact");
        skullsSpentOnArtifact += price;
        // The stat concerns owned artefacts, whose number changes only with a first level.
        if (level == 1)
            SetStatAndUpdateUI(StatTypes.ActiveArtefacts);
        ApplyArtefactLevel(type, level);

        OnSkullsChangedUpdateUI(Time.Stamp());
        UpdateArtefactsExclamations(updateAtLeastOneArtefactIsAvailable: true, updateAfterSubtraction: true);
        gui.ArtefactsSection.ArtefactItemsDictionary[type].PlayBuyFX();
        Sound.PlaySound(Sounds.NewPotion);
        ReportArtefactPurchase(type, level, price);
    }

    private void ReportArtefactPurchase(ArtefactTypes type, int level, BigInteger price)
    {
        var (name, attribution) =
            level == 1
                ? ("artifactUnlocked", AdjustEvents.artifactUnlocked)
                : ("artifactUpgraded", AdjustEvents.artifactUpgraded);
        // Sends the running total, this purchase included, whereas the offers below get only the
        // price just paid.
        Track("skullsSpentOnArtifact", ("amount", Utils.ConvertBigIntegerToUlong(skullsSpentOnArtifact)));
        Track(name, ("artifactName", $"{type}"), ("artifactLevel", level));
        Root.Adjust.Track(attribution);
        ReportSpendingToOffers(CurrencyTypes.Skulls, price, "artifact");
    }
}
